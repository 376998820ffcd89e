namespace Brondelix.Content.Puppets;

// Motions of the Centipede's tail. It can't see or speak, and it wears a ribbon. It thinks that it is the front.
public partial class CentipedeTail
{
    static readonly Pose stand = new();
    static readonly Pose drawnBack = stand with { X = 260, Tool = -14, Open = 1, Tail = -20 };
    static readonly Pose struck = stand with { X = -640, Tool = 16, Open = -0.2f, Tail = 24 };
    static readonly Pose away = stand with { X = 6200 };

    protected override Pose Stand => stand;
    protected override Pose Threat => drawnBack;
    protected override Pose Floored => struck;
    protected override Pose Curled => away;
    protected override Pose Flailing(float side) => stand with { Tool = 30 * side, Billow = 1, Open = 0.6f };

    static Motion Looped(string name, float seconds, Func<float, Pose> pose) => new Motion(name, seconds, loops: true).Cycle(pose);

    static float Sine(float phase, float times = 1) => MathF.Sin(times * phase * MathF.Tau);

    protected override Motion[] OwnMotions =>
    [
        Looped("Idle", 2, _ => stand),
        Looped("Walk", 2, _ => stand), Looped("Run", 2, _ => stand), Looped("WalkBack", 2, _ => stand),
        new Motion("Joke", 1).At(0, stand).At(1, stand), new Motion("Taunt", 1).At(0, stand).At(1, stand),

        // leaves rustle, and the closed hooks clap twice like a beak
        Looped("Aiming", 0.9f,
            phase => drawnBack with { X = 180 + 90 * Sine(phase), Open = -0.3f + 0.8f * MathF.Max(0, Sine(phase, 2)), Tail = 16 * Sine(phase, 2) })
            .Call(0.05f, "Sound", "Centipede_Leaves").Call(0.45f, "Sound", "Centipede_Clap"),

        // strikes where the hero has just been
        new Motion("Attack", 0.34f).WithSnappiness(6).Call(0, "Sound", "Centipede_Lash").Call(0.14f, "Sound", "Centipede_Stamp").Call(0.24f, "AttackColOff")
            .At(0, drawnBack with { X = 420 }).At(0.05f, drawnBack with { X = 420 }).At(0.15f, struck).At(0.34f, struck),
        Looped("Stuck", 1.8f,
            phase => struck with { X = struck.X + 30 * Sine(phase, 4), Billow = 0.35f, Sway = 1, Open = -0.2f, Tail = 20 * Sine(phase, 4) })
            .Call(0.1f, "Sound", "Centipede_March").Call(0.7f, "Sound", "Centipede_March"),
        new Motion("PullOut", 0.55f).WithSnappiness(3).Call(0.05f, "Sound", "Centipede_Leaves").At(0, struck).At(0.15f, struck with { X = -700 }).At(0.55f, away),

        // the tail ties itself in a knot, and has to go behind the hedge to undo it
        new Motion("StepChange", 1.9f).WithSnappiness(1.6f).Call(0, "Sound", "Centipede_Hurt").Call(1, "Sound", "Centipede_March")
            .At(0, struck)
            .At(0.3f, stand with { Tool = -70, Billow = 2, Open = 1, Twist = 1 })
            .At(0.6f, stand with { X = 300, Tool = 80, Billow = 2.4f, Open = 1, Twist = -1 })
            .At(0.9f, stand with { X = 600, Tool = -60, Billow = 2 })
            .At(1.9f, away),
        new Motion("Falling down", 1.5f).WithSnappiness(4).Call(0, "Sound", "Centipede_Lash").Call(0.92f, "Sound", "Centipede_Stamp").Call(1, "AttackColOff")
            .Call(0.95f, "SpawnFX", FightEffects.Burrow)
            .At(0, stand with { Billow = 1, Open = 1, Twist = 1 })
            .At(0.85f, stand with { Billow = 0.6f, Open = 1 })
            .At(0.95f, stand with { X = -160, Tool = 6, Open = -0.2f })
            .At(1.5f, stand with { X = -120, Tool = 2 }),
        Looped("Dizzy", 2.5f, phase => stand with { X = -120, Billow = 0.6f, Tool = 8 * Sine(phase, 3), Sway = 1, Tail = 20 * Sine(phase, 3), Sign = Dizzy }),

        // right over the hero's head, with the hooks as wide open as they go
        Looped("Looking for you", 1,
            phase => stand with { Tool = 7 * Sine(phase), Open = 1.3f + 0.2f * Sine(phase, 2), Tail = 14 * Sine(phase, 2) })
            .Call(0.3f, "Sound", "Centipede_Clap"),
        new Motion("Catching", 0.4f).WithSnappiness(5).Call(0.05f, "Sound", "Centipede_Snap").At(0, stand with { Open = 1.2f })
            .At(0.12f, stand with { Open = 0.1f }).At(0.4f, stand with { Open = 0.15f }),
        Looped("Holding", 0.6f, phase => stand with { Tool = 9 * Sine(phase), Open = 0.15f, Billow = 0.4f, Tail = 24 * Sine(phase) })
            .Call(0.1f, "Sound", "Centipede_Leaves"),
        new Motion("Letting go", 0.5f).WithSnappiness(3).Call(0, "Sound", "Centipede_Clap").At(0, stand with { Open = 0.2f })
            .At(0.1f, stand with { Open = 1.4f, X = 60 }).At(0.5f, stand with { Open = 1, X = 300 }),
        new Motion("Away", 0.9f).WithSnappiness(2).At(0, stand).At(0.9f, away),

        // hangs over the heroes, and shakes fry or gooseberries down on them
        Looped("Coming over", 1, phase => stand with { Billow = 0.5f, Open = 0.3f, Tail = 14 * Sine(phase) }),
        new Motion("Shaking out", 1.8f).WithSnappiness(2).Call(0.5f, "Sound", "Centipede_Leaves").Call(1, "SpawnProjectile", "0").Call(0.95f, "Sound", "Centipede_Clap")
            .At(0, stand)
            .At(0.4f, stand with { X = 200, Billow = 1, Open = -0.2f, Sign = Alarm })
            .At(0.9f, stand with { X = 320, Billow = 1.6f, Open = -0.2f, Sign = Alarm })
            .At(1, stand with { X = -60, Open = 1.4f })
            .At(1.8f, stand with { Open = 0.8f }),

        // the tail is beaten, with all its feet in a tangle
        new Motion("Giving up", 0.9f).WithSnappiness(2).Call(0, "Sound", "Centipede_Hurt").At(0, struck)
            .At(0.3f, stand with { Tool = 60, Billow = 1.6f, Open = 1 }).At(0.9f, away),
        Looped("Panting", 1.4f,
            phase =>
                stand with { Tool = 10 + 6 * Sine(phase), Open = 0.3f + 0.2f * Sine(phase, 2), Sway = 1, Tail = 10 * Sine(phase), Sign = Dizzy }),
    ];
}
