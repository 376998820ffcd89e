namespace Brondelix.Content.Puppets;

// In his poses, Open lets a wave run through his feet, and Tool turns the wheel that he becomes.
public partial class Roller
{
    const float Circumference = 1080;              // drawing units, round the wheel

    static readonly Pose stand = new();
    static readonly Pose balled = new() { Cloth = Wheel, Eyes = Angry, Mouth = Teeth };
    static readonly Pose tucking = stand with { Y = -6, Stretch = 0.08f, Squash = -0.12f, Nod = 60, Eyes = Shut, Mouth = Teeth };

    protected override float CrouchDepth => 14;
    protected override Pose Stand => stand;
    protected override Pose Threat => stand with { Y = 10, Lean = -14, Nod = -24, Open = 0.6f, Eyes = Angry, Mouth = Shout };
    protected override Pose Curled => balled with { Eyes = Shut };
    protected override Pose Floored => stand with { Nod = -12, Open = 1.2f, Spin = -180 };
    protected override Pose Asleep => stand with { Y = -26, Nod = 34 };
    protected override Pose Flailing(float side) => Hurt with { Y = 12, Lean = 8 * side, Nod = -20, Open = 1.5f };

    static Motion Scurry(string name, float seconds, float pace, Pose body) => new Motion(name, seconds, loops: true).Striding(pace).Cycle(phase => body with
    {
        Y = body.Y + 3 * MathF.Sin(phase * 2 * MathF.Tau),
        Lean = body.Lean + 1.5f * MathF.Sin(phase * MathF.Tau),
        Nod = body.Nod + 5 * MathF.Sin(phase * 2 * MathF.Tau),
        Open = 1,
    });

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 2, stand, stand with { Y = -6, Stretch = -0.04f, Nod = 7 }).Blink(0.9f),
        Scurry("Walk", 0.44f, 500, stand),
        WalkingBackwards(Scurry("Walk", 0.44f, 500, stand), pose => pose with { Nod = 10, Eyes = Angry }),
        Scurry("Run", 0.44f, 900, stand with { Lean = 3, Nod = 8, Eyes = Angry }),

        // he dozes off, rolls up by habit, and wakes with his feet in the air
        new Motion("Joke", 3.4f).WithSnappiness(1.8f).Call(0.3f, "Sound", SoundOf(Kind, Cry.Snore)).Call(1.7f, "Sound", SoundOf(Kind, Cry.Ouch))
            .Call(2.5f, "SpawnGroundFX", "Land")
            .At(0, stand)
            .At(0.4f, stand with { Nod = 30, Eyes = Shut, Sign = Snore })
            .At(0.8f, tucking with { Mouth = Oh, Sign = Snore })
            .At(0.86f, balled with { Eyes = Shut, Mouth = Oh, Squash = 0.12f, Sign = Snore })
            .At(1.6f, balled with { X = 60, Tool = 180, Eyes = Shut, Mouth = Oh, Sign = Snore })
            .At(1.7f, balled with { X = 60, Tool = 180, Eyes = null, Mouth = Oh, Squash = -0.06f })
            .At(2, balled with { X = 60, Tool = 186, Eyes = null, Mouth = Teeth }).At(2.4f, balled with { Tool = 0, Eyes = Wince, Mouth = Teeth })
            .At(2.5f, tucking with { Squash = 0.12f })
            .At(2.7f, stand with { Nod = -10, Look = -1, Mouth = Oh }).At(3, stand with { Nod = -4, Look = 1 }).At(3.4f, stand),

        // he drums with his feet, as people drum with their fingers
        Voiced("Taunt", 1.1f, Cry.Jeer, 0.1f).WithSnappiness(2.4f).Call(0.3f, "Sound", "Roller_Drum")
            .At(0, stand).At(0.2f, Threat).At(0.5f, Threat with { Open = 1.3f, Mouth = Grin }).At(0.8f, Threat with { Open = 1.3f }).At(1.1f, stand),

        Winding(),

        new Motion("ChargeAttackLoop", 0.6f, loops: true).WithSnappiness(2).Striding(Circumference / 0.6f).Call(0.05f, "SpawnGroundFX", "Run")
            .Call(0.35f, "SpawnGroundFX", "Run")
            .Cycle(phase =>
                balled with { Y = 8 * MathF.Abs(MathF.Sin(phase * MathF.Tau)), Tool = 360 * phase, Squash = -0.05f * MathF.Sin(phase * 2 * MathF.Tau) }),

        // on his back, with all his feet out of step
        new Motion("Stunned", 1.1f, loops: true)
            .Cycle(phase =>
                Floored with { Spin = -180 + 9 * MathF.Sin(phase * MathF.Tau), Nod = 14 * MathF.Cos(phase * MathF.Tau), Eyes = RollingEyes, Mouth = Tongue, Sign = Dizzy }),
        new Motion("LightHit", 0.2f).WithSnappiness(3).At(0, Floored with { Squash = 0.14f, Open = 1.6f, Eyes = Wince, Mouth = Shout })
            .At(0.2f, Floored with { Eyes = RollingEyes, Mouth = Tongue, Sign = Dizzy }),

        // he rocks on his back until he tips over onto his feet
        Voiced("ChargeStunOut", 0.9f, Cry.Effort, 0.3f).WithSnappiness(2.4f).Call(0.66f, "SpawnGroundFX", "Land")
            .At(0, Floored with { Eyes = Wince, Mouth = Teeth })
            .At(0.16f, Floored with { Spin = -205, Mouth = Teeth })
            .At(0.34f, Floored with { Spin = -140, Mouth = Teeth })
            .At(0.5f, stand with { Y = 70, Spin = -50, Open = 1.2f, Eyes = Wince, Mouth = Shout })
            .At(0.66f, stand with { Y = -16, Squash = 0.16f, Eyes = Shut }).At(0.9f, stand with { Eyes = Angry }),
    ];

    // He takes his time: he sees you, tucks himself in, and turns on the spot, faster and faster.
    Motion Winding()
    {
        var motion = Voiced("EnterChargeLoop", 2.5f, Cry.Warning).WithSnappiness(2).Call(0.5f, "Sound", "Roller_Tuck")
            .At(0, Threat with { Sign = Alarm })
            .At(0.3f, Threat with { X = -20, Sign = Alarm })
            .At(0.48f, tucking with { Sign = Alarm })
            .At(0.52f, balled with { Squash = 0.18f, Sign = Alarm })
            .At(0.7f, balled with { Squash = -0.05f, Sign = Alarm });
        float turned = 0;
        for (float time = 0.8f; time < 2.45f; time += 0.1f)
        {
            turned += 95 * (time - 0.6f);
            motion.At(time, balled with { X = -24 * (time - 0.7f), Tool = turned, Squash = 0.04f + 0.03f * MathF.Sin(time * 40), Sign = Alarm });
            if ((int)(time * 10 + 0.5f) % 3 == 0) motion.Call(time, "SpawnGroundFX", "Run").Call(time, "Sound", "Foe_Scrape");
        }
        return motion.At(2.5f, balled with { X = -30, Tool = turned + 60, Squash = 0.16f });
    }
}
