namespace Brondelix.Content.Puppets;

// Motions of Long Fingers' tongs. They creak, they snip, and they are sorry for nothing.
public partial class LongTongs
{
    static readonly Pose stand = new();
    static readonly Pose drawnBack = stand with { X = -260, Tool = 14, Open = 1, Tail = -20 };
    static readonly Pose struck = stand with { X = 560, Tool = -10, Open = 0 };
    static readonly Pose away = stand with { X = -5600 };

    protected override Pose Stand => stand;
    protected override Pose Threat => drawnBack;
    protected override Pose Floored => struck;
    protected override Pose Curled => away;
    protected override Pose Flailing(float side) => stand with { Tool = 30 * side, Billow = 1, Open = 0.6f };

    static Motion Looped(string name, float seconds, Func<float, Pose> pose) => new Motion(name, seconds, loops: true).Cycle(pose);
    static float Sine(float phase, float times = 1) => MathF.Sin(times * phase * MathF.Tau);

    protected override Motion[] OwnMotions =>
    [
        Looped("Idle", 2, _ => away), Looped("Walk", 2, _ => away), Looped("Run", 2, _ => away), Looped("WalkBack", 2, _ => away),
        new Motion("Joke", 1).At(0, away).At(1, away), new Motion("Taunt", 1).At(0, away).At(1, away),

        // the tongs open and shut while they aim at a hero
        Looped("Aiming", 0.8f, phase => drawnBack with { X = -190 - 70 * Sine(phase), Open = 0.5f + 0.6f * MathF.Abs(Sine(phase)), Sign = Alarm })
            .Call(0.05f, "Sound", "Fingers_Creak").Call(0.4f, "Sound", "Fingers_Snip"),
        new Motion("Attack", 0.32f).WithSnappiness(6).Call(0, "Sound", "Fingers_Lash").Call(0.14f, "Sound", "Fingers_Snap").Call(0.24f, "AttackColOff")
            .At(0, drawnBack with { X = -420 })
            .At(0.05f, drawnBack with { X = -420 })
            .At(0.15f, struck)
            .At(0.32f, struck),
        Looped("Stuck", 1.2f, phase => struck with { X = struck.X - 26 * Sine(phase, 4), Billow = 0.35f }).Call(0.1f, "Sound", "Fingers_Creak")
            .Call(0.7f, "Sound", "Fingers_Creak"),
        new Motion("PullOut", 0.5f).WithSnappiness(3).Call(0.05f, "Sound", "Fingers_Snip").At(0, struck).At(0.12f, struck with { X = 620 }).At(0.5f, away),

        new Motion("StepChange", 1.6f).WithSnappiness(1.6f).Call(0, "Sound", "Fingers_Snap")
            .At(0, struck)
            .At(0.3f, stand with { Tool = 60, Billow = 1.6f, Open = 1 })
            .At(0.7f, stand with { X = -500, Tool = -60, Billow = 1.8f, Open = 1 })
            .At(1.6f, away),
        new Motion("Falling down", 1.4f).WithSnappiness(4).Call(0, "Sound", "Fingers_Lash").Call(0.92f, "Sound", "Fingers_Snap").Call(1, "AttackColOff")
            .Call(0.95f, "SpawnFX", FightEffects.Burrow)
            .At(0, stand with { Billow = 0.8f, Open = 1 })
            .At(0.85f, stand with { Billow = 0.5f, Open = 1 })
            .At(0.95f, stand with { X = 140, Open = 0 })
            .At(1.4f, stand with { X = 120 }),
        Looped("Dizzy", 2.4f, phase => stand with { X = 120, Billow = 0.5f, Tool = 8 * Sine(phase, 3), Sign = Dizzy }),

        Looped("Looking for you", 1, phase => stand with { Tool = 6 * Sine(phase), Open = 0.9f + 0.3f * Sine(phase, 2), Sign = Alarm })
            .Call(0.3f, "Sound", "Fingers_Snip"),
        new Motion("Catching", 0.4f).WithSnappiness(5).Call(0.05f, "Sound", "Fingers_Snap").At(0, stand with { Open = 1.2f })
            .At(0.12f, stand with { Open = 0.1f }).At(0.4f, stand with { Open = 0.15f }),
        Looped("Holding", 0.6f, phase => stand with { Tool = 8 * Sine(phase), Open = 0.15f, Billow = 0.3f }).Call(0.1f, "Sound", "Fingers_Creak"),
        new Motion("Letting go", 0.5f).WithSnappiness(3).Call(0, "Sound", "Fingers_Snip").At(0, stand with { Open = 0.2f })
            .At(0.1f, stand with { Open = 1.4f, X = -60 }).At(0.5f, stand with { Open = 1, X = -300 }),
        new Motion("Away", 0.9f).WithSnappiness(2).At(0, stand).At(0.9f, away),

        Looped("Coming over", 1, phase => stand with { Billow = 0.4f, Open = 0.3f }),
        new Motion("Shaking out", 1.8f).WithSnappiness(2).Call(0.5f, "Sound", "Fingers_Creak").Call(1, "SpawnProjectile", "0").Call(0.95f, "Sound", "Fingers_Snip")
            .At(0, stand)
            .At(0.4f, stand with { X = -200, Billow = 0.8f, Sign = Alarm })
            .At(0.9f, stand with { X = -320, Billow = 1.4f, Sign = Alarm })
            .At(1, stand with { X = 60, Open = 1.4f })
            .At(1.8f, stand with { Open = 0.8f }),

        new Motion("Giving up", 0.9f).WithSnappiness(2).Call(0, "Sound", "Fingers_Snap").At(0, struck)
            .At(0.3f, stand with { Tool = -60, Billow = 1.4f, Open = 1 }).At(0.9f, away),
        Looped("Panting", 1.4f, phase => stand with { Tool = 8 + 6 * Sine(phase), Open = 0.3f + 0.2f * Sine(phase, 2), Sign = Dizzy }),
    ];
}
