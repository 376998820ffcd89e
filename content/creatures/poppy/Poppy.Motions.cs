namespace Brondelix.Content.Puppets;

// It holds its breath at whatever it sees. In its poses, the ember runs down the stalk as `Grip` grows. At 1, there is no ember any more.
// A negative Small swells the poppy.
public partial class Poppy
{
    const float FuseTime = 2, BeatenFuseTime = 0.55f; // seconds until it bursts: once lit; once beaten

    static readonly Pose stand = new();
    static readonly Pose sulking = new() { Squash = 0.1f, Tail = -34, Grip = 1, Eyes = Shut };
    static readonly Pose blown = new() { Small = -0.3f, Squash = -0.03f, Grip = 0.8f, Cloth = Swollen, Eyes = Angry, Mouth = Teeth };

    protected override float CrouchDepth => 8;
    protected override Pose Stand => stand;
    protected override Pose Threat => stand with { Y = 10, Lean = -8, Squash = -0.12f, Small = -0.08f, Tail = 20, Eyes = Angry, Mouth = Shout };
    protected override Pose Floored => stand with { Y = 20, Spin = -120, Tail = 30, Grip = 1 };
    protected override Pose Asleep => stand with { Y = -30, Lean = -8, Tail = -20, Grip = 1 };

    // it steps on one half of its crown, then on the other
    static Motion Patter(string name, float seconds, float pace, float hop, Pose body) => new Motion(name, seconds, loops: true).WithSnappiness(2)
        .Striding(pace).Cycle(phase => Pattering(phase, hop, body));

    static Pose Pattering(float phase, float hop, Pose body)
    {
        float side = MathF.Sin(phase * MathF.Tau), up = MathF.Abs(side);
        return body with
        {
            Y = body.Y + hop * up,
            Lean = body.Lean + 7 * side,
            Tail = body.Tail - 14 * MathF.Cos(phase * MathF.Tau),
            NearFoot = (60 * side, hop * up + 16 * MathF.Max(0, side)),
            FarFoot = (-60 * side, hop * up + 16 * MathF.Max(0, -side)),
        };
    }

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 1.5f, stand with { Squash = -0.02f, Tail = 4 }, stand with { Squash = 0.04f, Tail = -4 }).Blink(0.9f),
        Patter("Walk", 0.34f, 492, 8, stand with { Lean = 3 }),
        WalkingBackwards(Patter("Walk", 0.34f, 492, 6, stand), pose => pose with { Lean = -8, Mouth = Oh }),
        Patter("Run", 0.26f, 902, 18, stand with { Lean = 12, Tail = 20, Eyes = Angry, Mouth = Teeth }),

        // the poppy smells smoke, sees that its own stalk is burning, and tries to puff the fire out
        new Motion("Joke", 2.9f).WithSnappiness(2).Call(0.5f, "Sound", "Poppy_Sniff").Call(1.5f, "Sound", "Poppy_Puff").Call(1.95f, "Sound", "Poppy_Puff")
            .At(0, stand)
            .At(0.3f, stand with { Nod = -30, Look = -0.8f, Eyes = Shut })
            .At(0.5f, stand with { Nod = -40, Look = 0.4f, Eyes = Shut })
            .At(0.8f, stand with { Nod = -20, Look = -1, Mouth = Oh })
            .At(1.05f, stand with { Squash = -0.1f, LookUp = 1, Look = -0.2f, Mouth = Oh }).At(1.2f, Threat with { Eyes = null, LookUp = 1, Mouth = Oh })
            .At(1.45f, stand with { Small = -0.1f, Squash = -0.08f, LookUp = 1, Tail = -10, Eyes = Shut, Mouth = Teeth })
            .At(1.55f, stand with { Squash = 0.12f, LookUp = 1, Tail = 44, Grip = 0.1f, Eyes = Shut, Mouth = Oh })
            .At(1.9f, stand with { Small = -0.16f, Squash = -0.1f, LookUp = 1, Tail = -14, Eyes = Shut, Mouth = Teeth })
            .At(2, stand with { Squash = 0.16f, LookUp = 1, Tail = 60, Eyes = Shut, Mouth = Oh })
            .At(2.35f, stand with { Look = -1, Nod = 10 }).At(2.6f, stand with { Look = -1, Nod = 10 }).At(2.9f, stand),

        // puffs itself up again and again, like a countdown: ten, nine, eight
        Voiced("Taunt", 1, Cry.Jeer, 0.1f).WithSnappiness(2.4f)
            .At(0, stand)
            .At(0.18f, Threat)
            .At(0.32f, Threat with { Squash = 0.1f, Lean = 8 })
            .At(0.46f, Threat)
            .At(0.6f, Threat with { Squash = 0.1f, Lean = 8 })
            .At(0.8f, stand with { Eyes = Glad, Mouth = Grin })
            .At(1, stand),

        // fights never show this clip: a poppy bursts instead of striking
        Voiced("Attack", 0.6f, Cry.Effort).WithSnappiness(2.4f).At(0, Threat).At(0.2f, stand with { X = 30, Lean = 26, Eyes = Wince, Mouth = Teeth }).At(0.6f, stand),

        Swelling(),

        // it bursts, and only its crown and its two eyes are left
        Bang("Explosion", 0),
        Bang("Death", BeatenFuseTime),

        new Motion("Bouncing", 0.5f, loops: true).WithSnappiness(0)
            .Cycle(phase => stand with { Y = 30, Spin = 360 * phase, Small = -0.06f, Tail = 20, Eyes = Wince, Mouth = Shout }),
        new Motion("BouncingToIdle", 0.5f).WithSnappiness(2.4f).Call(0, "SpawnGroundFX", "Land")
            .At(0, stand with { Squash = 0.3f, Eyes = Shut, Mouth = Teeth })
            .At(0.12f, stand.Raised(60) with { Squash = -0.14f, Eyes = null, Mouth = Oh }).At(0.24f, stand with { Squash = 0.2f, Eyes = Shut })
            .At(0.36f, stand with { Tail = 20, Eyes = Angry }).At(0.5f, stand with { Eyes = Angry }),

        // its fuse is out: it sulks, and won't look at anybody
        new Motion("Stopped", 1.6f, loops: true).Call(0.02f, "Sound", "Poppy_Sigh").Cycle(phase =>
            sulking with { Squash = 0.1f + 0.03f * MathF.Sin(phase * MathF.Tau), Look = phase is > 0.4f and < 0.7f ? 0.6f : -0.8f, Eyes = phase is > 0.4f and < 0.7f ? Angry : Shut, Lean = 4 * MathF.Sin(phase * MathF.Tau) }),
        new Motion("StoppedFalling", 0.4f, loops: true)
            .Cycle(phase => sulking with { Lean = 14 * MathF.Sin(phase * MathF.Tau), Squash = -0.08f, Eyes = null, Mouth = Oh }),
        new Motion("Grabbed", 0.5f, loops: true)
            .Cycle(phase => sulking with { Y = 10, Lean = 8 * MathF.Sin(phase * MathF.Tau), Tail = -20, Eyes = Wince, Mouth = Oh }),
    ];

    // The ember burns its way down the fuse. Meanwhile, the poppy swells up in three jerks.
    static Motion Swelling()
    {
        float[] jerks = [0.9f, 1.3f, 1.65f];
        var swelling = new Motion("WaitingToExplose", FuseTime + 0.5f).WithSnappiness(2.6f).Striding(902).Call(0, "Sound", SoundOf("poppy", Cry.Warning))
            .Call(0.1f, "Sound", "Poppy_Fizz");
        foreach (float jerk in jerks) swelling.Call(jerk, "Sound", "Poppy_Swell");
        return swelling.Cycle(phase =>
        {
            float time = phase * (FuseTime + 0.5f), run = MathF.Min(1, time / FuseTime);
            int size = jerks.Count(jerk => time >= jerk);
            float since = size == 0 ? 1 : time - jerks[size - 1], jolt = MathF.Exp(-since * 11) * MathF.Cos(since * 34);
            var pose =
                Pattering(time * (4 + 2 * run) % 1, 8,
                    stand with { Lean = 8, Grip = 0.95f * run, Eyes = Angry, Mouth = Teeth, Sign = time < 0.5f ? Alarm : null });
            return size == 0 ? pose with { Squash = 0.03f * MathF.Sin(time * 40) } : pose with
            {
                Small = -0.11f * size - 0.06f * jolt,
                Squash = -0.05f * jolt + 0.02f * MathF.Sin(time * 60),
                Lean = 3 * MathF.Sin(time * 50),
                Cloth = Swollen,
                Eyes = size == 3 ? Wince : Angry,
            };
        });
    }

    // Beaten, it holds its breath first: there is time to get away.
    static Motion Bang(string name, float at)
    {
        var bang = new Motion(name, at + 1.1f).WithSnappiness(3).Call(at + 0.03f, "SpawnFX", FoeEffects.Burst);
        if (at > 0) bang.Call(0, "Sound", SoundOf("poppy", Cry.Beaten)).Call(0.1f, "Sound", "Poppy_Swell").Call(0.3f, "Sound", "Poppy_Swell")
            .At(0, blown with { Small = -0.1f, Squash = 0.12f, Eyes = null, Sign = Alarm })
            .At(0.1f, blown with { Small = -0.16f })
            .At(0.28f, blown with { Small = -0.18f, Lean = 8 })
            .At(0.36f, blown with { Lean = -8, Eyes = Wince })
            .At(at - 0.06f, blown with { Small = -0.38f, Lean = 5, Eyes = Wince });
        var rest = stand with { Grip = 1, Tail = 24, Cloth = Burst };
        return bang.At(at, blown with { Small = -0.45f, Eyes = Wince, Mouth = Shout })
            .At(at + 0.04f, rest with { Y = 10, Squash = -0.2f, Mouth = Oh }).At(at + 0.16f, rest with { Squash = 0.1f, Mouth = Oh })
            .At(at + 0.3f, rest with { Look = -1, Mouth = Oh })
            .At(at + 0.4f, rest with { Look = -1, Eyes = Shut, Mouth = Oh })
            .At(at + 0.48f, rest with { Look = -1, Mouth = Oh })
            .At(at + 0.6f, rest with { Look = 0.8f, Mouth = Oh })
            .At(at + 0.75f, rest with { Y = 20, Look = 0.8f, Mouth = Teeth }).At(at + 1.1f, rest with { Small = 0.97f });
    }
}
