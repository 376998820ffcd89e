using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// One lump on four short legs. In his poses, Tool swings his nose ring.
public partial class Charger
{
    const float TossWindUp = 0.45f;

    static readonly Pose stand = new() { Y = -10, NearFoot = (104, 0), FarFoot = (168, 0), Tail = 6 };
    static readonly Pose lowered = stand with { X = -30, Y = -14, Lean = 8, Nod = 22, Tail = -60, Eyes = Angry, Mouth = Teeth, Sign = Alarm };
    static readonly Pose rearing =
        stand with { X = -20, Y = 26, Lean = -26, Nod = -16, NearFoot = (120, 120, 50), FarFoot = (200, 90, 30), NearArm = (20, 0), FarArm = (20, 0), Tail = -70, Eyes = Angry, Mouth = Shout };

    static readonly Gait plod = new(StepLength: 84, Ground: 0.56f, Lift: 30, ToeOff: 20, HeelDown: 6),
        gallop = new(StepLength: 150, Ground: 0.3f, Lift: 60, ToeOff: 40, HeelDown: 10);

    protected override float CrouchDepth => 24;
    protected override Pose Stand => stand;
    protected override Pose Threat => rearing;
    protected override Pose Asleep => stand with { Y = -62, Nod = 26, NearFoot = (150, 0), FarFoot = (210, 0), NearArm = (-50, 0), FarArm = (-50, 0), Tail = 20 };
    protected override Pose Curled =>
        stand with { Y = 10, Lean = 20, Nod = 60, NearFoot = (60, 40, -30), FarFoot = (110, 40, -30), NearArm = (60, 30), FarArm = (60, 30), Tail = -90 };
    protected override Pose Floored => stand with { Y = 20, Nod = -10, NearFoot = (110, 10), FarFoot = (190, 20), NearArm = (0, 20), FarArm = (20, 10), Spin = -172 };

    protected override Pose Flailing(float side) => Hurt with
    {
        Y = 10,
        NearFoot = (104 + 44 * side, 60 - 20 * side, 30 * side),
        FarFoot = (168 - 44 * side, 60 + 20 * side, -30 * side),
        NearArm = (50 * side, 50, 20),
        FarArm = (-50 * side, 50, -20),
        Tail = -60 + 30 * side,
        Tool = 40 * side,
    };

    // each hind foot goes with the front foot of the other side
    static Motion Trot(Gait gait, string name, float seconds, Pose body, float bob) => gait.MakeCycle(name, seconds, body, bob, 0, (pose, phase) => pose with
    {
        Lean = body.Lean + 3 * MathF.Sin(phase * 2 * MathF.Tau),
        Nod = body.Nod + 5 * gait.Bounce(phase - 0.1f),
        NearFoot = pose.NearFoot with { X = pose.NearFoot.X + 104 },
        FarFoot = pose.FarFoot with { X = pose.FarFoot.X + 168 },
        NearArm = ToArm(gait.At(phase + 0.5f)),
        FarArm = ToArm(gait.At(phase)),
        Tail = body.Tail + 14 * MathF.Sin(phase * MathF.Tau),
        Tool = 20 * MathF.Sin(phase * 2 * MathF.Tau),
    });

    static Arm ToArm(Foot foot) => new(foot.X, foot.Lift, foot.Pitch);

    static Motion Plod => Trot(plod, "Walk", 0.62f, stand with { Y = -14 }, bob: 5);

    // all four feet in the air, then all four under him
    static Motion Gallop(string name, float seconds, Pose body) => new Motion(name, seconds, loops: true).WithSnappiness(2).Striding(gallop.Stride / seconds)
        .Cycle(phase =>
    {
        float up = MathF.Sin(phase * MathF.Tau), reach = MathF.Cos(phase * MathF.Tau);
        return body with
        {
            Y = body.Y + 30 * up,
            Lean = body.Lean - 9 * reach,
            Stretch = -0.05f * up,
            Squash = -0.05f * up,
            Nod = body.Nod + 8 * reach,
            NearFoot = (120 + 90 * reach, 24 + 40 * up, -40 * reach),
            FarFoot = (186 + 90 * reach, 20 + 40 * up, -40 * reach),
            NearArm = (-80 * reach, 24 + 40 * up, 40 * reach),
            FarArm = (-80 * reach + 16, 20 + 40 * up, 40 * reach),
            Tail = -70 + 16 * up,
            Tool = -50 + 20 * reach,
        };
    });

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 1.8f, stand, stand with { Y = -16, Stretch = -0.03f, Nod = 4, Tail = 16, Tool = 8 }).Blink(1.1f),
        Plod,
        WalkingBackwards(Plod, pose => pose with { Nod = 12, Eyes = Angry }),
        Trot(plod with { Lift = 44, Ground = 0.44f }, "Run", 0.4f, stand with { Y = -12, Lean = 4, Nod = 10, Eyes = Angry }, bob: 9),

        // a butterfly sits down on his horn: he loves it, until he has to sneeze
        new Motion("Joke", 3).WithSnappiness(1.6f).Call(1.9f, "Sound", "Charger_Sneeze")
            .At(0, stand)
            .At(0.3f, stand with { Nod = -8, LookUp = 1 })
            .At(0.7f, stand with { Y = -14, Nod = -14, LookUp = 1, Mouth = Oh })
            .At(1.1f, stand with { Y = -12, Nod = -14, Eyes = Glad, Mouth = Grin, Tail = -30 })
            .At(1.4f, stand with { Nod = -22, Eyes = Shut, Mouth = Oh, Tail = -40 })
            .At(1.7f, stand with { X = -20, Y = 0, Lean = -10, Nod = -46, Eyes = Shut, Mouth = Shout, Squash = -0.06f })
            .At(1.9f, stand with { X = 16, Y = -34, Lean = 12, Nod = 44, Eyes = Wince, Mouth = Teeth, Squash = 0.1f, Tool = 90 })
            .At(2.1f, stand with { Y = -20, Nod = 26, Eyes = Wince, Mouth = Teeth, Tool = -40 })
            .At(2.4f, stand with { Nod = -12, LookUp = 1, Look = -1, Mouth = Oh }).At(2.7f, stand with { Nod = 16 }).At(3, stand),

        Voiced("Taunt", 1.1f, Cry.Jeer, 0.1f).WithSnappiness(2.4f).Call(0.62f, "SpawnGroundFX", "Land")
            .At(0, stand)
            .At(0.14f, stand with { Y = -30, Squash = 0.06f })
            .At(0.34f, rearing)
            .At(0.5f, rearing with { NearFoot = (150, 90, 20), FarFoot = (200, 130, 60) })
            .At(0.64f, lowered with { Squash = 0.1f, Sign = null }).At(0.84f, lowered with { Nod = 20, Sign = null }).At(1.1f, stand),

        // he gets both horns under a hero, and tosses him up
        Attack(TossWindUp, 1.1f).Hitting(TossWindUp, new(Spray, 330, 240, 420, 420, 30, 0.16f)).Call(TossWindUp, "SpawnGroundFX", "Land")
            .At(0, stand with { Nod = 16, Eyes = Angry, Sign = Alarm }).At(0.2f, lowered with { Nod = 34 })
            .At(TossWindUp - 0.05f, lowered with { X = -40, Nod = 40, Squash = 0.08f, Sign = null })
            .At(TossWindUp + 0.06f, rearing with { X = 20, Nod = -44 })
            .At(TossWindUp + 0.2f, rearing with { Nod = -50 })
            .At(0.85f, stand with { Nod = 14, Eyes = Glad, Mouth = Grin })
            .At(1.1f, stand),

        Scraping(),

        // he rises on his hind legs, and then charges
        new Motion("EnterChargeAttack", 0.3f).WithSnappiness(3).Call(0, "Sound", SoundOf(Kind, Cry.Effort)).Call(0.24f, "SpawnGroundFX", "Jump")
            .At(0, lowered with { X = -50, Squash = 0.1f, Sign = null }).At(0.14f, rearing with { X = -40, Nod = 10 })
            .At(0.3f,
                lowered with { X = 0, Y = 0, NearFoot = (170, 20, 20), FarFoot = (220, 20, 20), NearArm = (-40, 0, -30), FarArm = (-30, 0, -30), Sign = null }),

        Charging(),

        // he brakes with all four feet, and still slides too far
        new Motion("ExitChargeAttack", 0.8f).WithSnappiness(2.4f).Call(0.05f, "SpawnGroundFX", "Land").Call(0.25f, "SpawnGroundFX", "Run").Travel(0, 0, 0)
            .Travel(0.35f, 300, 0).Travel(0.5f, 330, 0)
            .At(0, lowered with { Sign = null })
            .At(0.12f,
                stand with { X = -40, Y = -36, Lean = -16, Nod = -20, NearFoot = (190, 0, 30), FarFoot = (240, 0, 30), NearArm = (40, 0), FarArm = (40, 0), Eyes = Wince, Mouth = Shout, Tool = 70 })
            .At(0.42f,
                stand with { X = -30, Y = -36, Lean = -12, Nod = -10, NearFoot = (190, 0, 20), FarFoot = (240, 0, 20), Eyes = Wince, Mouth = Teeth })
            .At(0.6f, stand with { Lean = 6, Nod = 10, Eyes = Shut }).At(0.8f, stand),

        // flat as a pancake for a moment, then he sits down
        Voiced("ChargeAttackHitWall", 0.7f, Cry.Ouch).WithSnappiness(3).Call(0, "Sound", "Charger_Thud").Call(0.4f, "SpawnGroundFX", "Land")
            .At(0, Flat).At(0.08f, Flat with { X = 34 })
            .At(0.22f, Hurt with { X = -10, Y = 30, Lean = -30, Nod = -40, NearFoot = (130, 110, 40), FarFoot = (190, 90, 30), Mouth = Shout })
            .At(0.42f, Sitting(0) with { Squash = 0.12f }).At(0.7f, Sitting(0)),

        new Motion("Stunned", 0.9f, loops: true).Cycle(phase => Sitting(MathF.Sin(phase * MathF.Tau)) with { Tool = 24 * MathF.Cos(phase * MathF.Tau) }),
        new Motion("LightHit", 0.2f).WithSnappiness(3).At(0, Sitting(-1.6f) with { Squash = 0.1f, Eyes = Wince, Mouth = Shout }).At(0.2f, Sitting(0)),

        // shakes the stars out of his ears
        new Motion("ChargeStunOut", 0.7f).WithSnappiness(3).Call(0.1f, "Sound", SoundOf(Kind, Cry.Jeer))
            .At(0, Sitting(0)).At(0.14f, stand with { Y = -30, Nod = 34, Look = 1, Eyes = Shut, Tool = 60 })
            .At(0.22f, stand with { Y = -30, Nod = 34, Look = -1, Eyes = Shut, Tool = -60 })
            .At(0.3f, stand with { Y = -26, Nod = 34, Look = 1, Eyes = Shut, Tool = 60 })
            .At(0.38f, stand with { Y = -20, Nod = 30, Look = -1, Eyes = Shut, Tool = -60 })
            .At(0.54f, stand with { Nod = -10, Eyes = Angry })
            .At(0.7f, stand with { Eyes = Angry }),
    ];

    Pose Flat =>
        Hurt with { X = 40, Y = -6, Lean = 4, Nod = 4, Stretch = 0.2f, HeadStretch = 0.3f, Squash = -0.3f, NearFoot = (150, 10, -20), FarFoot = (190, 30, 30), Tail = -40, Mouth = Teeth };

    static Pose Sitting(float sway) => stand with
    {
        X = -20,
        Y = -40,
        Lean = -36 + 2 * sway,
        Nod = 4 + 12 * sway,
        NearFoot = (96, 40, 20),
        FarFoot = (160, 40, 20),
        NearArm = (70, 0, 20),
        FarArm = (80, 0, 20),
        Tail = 40 + 6 * sway,
        Eyes = RollingEyes,
        Mouth = Tongue,
        Sign = Dizzy,
    };

    // one hoof scrapes, and steam comes out of his ears
    Motion Scraping()
    {
        var motion = Voiced("EnterChargeLoop", 0.6f, Cry.Warning).WithSnappiness(2.6f).Call(0.02f, "SpawnFX", FightEffects.Steam)
            .Call(0.1f, "Sound", "Charger_Snort").At(0, stand with { Y = 4, Lean = -8, Nod = -16, Eyes = Angry, Sign = Alarm });
        foreach (float start in new[] { 0.06f, 0.24f, 0.42f })
            motion.Call(start + 0.06f, "Sound", "Foe_Scrape").Call(start + 0.1f, "SpawnGroundFX", "Run")
                .At(start, lowered with { NearFoot = (150, 34, 20) }).At(start + 0.05f, lowered with { NearFoot = (150, 0, 0) })
                .At(start + 0.12f, lowered with { Lean = 15, NearFoot = (40, 6, -50) });
        return motion.At(0.6f, lowered with { X = -44 });
    }

    static Motion Charging()
    {
        var body = stand with { Y = 34, Lean = 5, Nod = 18, Eyes = Angry, Mouth = Teeth };
        return Gallop("ChargeAttackLoop", 0.3f, body).Call(0.05f, "SpawnGroundFX", "Run").Call(0.05f, "Sound", "Charger_Hoof")
            .Call(0.17f, "Sound", "Charger_Hoof");
    }
}
