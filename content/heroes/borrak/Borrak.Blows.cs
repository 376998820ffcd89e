using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// He strikes with his weight, and with whatever part of him is nearest. In his poses, `Open` enlarges the hand in front, and `Billow` enlarges his belly.
public partial class Borrak
{
    static readonly Pose angry = Stand with { Eyes = "eye-angry", NearHand = "hand-open", FarHand = "hand-open" };
    static readonly Pose fists = angry with { NearHand = "hand-fist", FarHand = "hand-fist", Mouth = "mouth-4" };
    static readonly Pose rearing = angry with { X = -30, Y = 0, Lean = -16, Stretch = 0.08f, Nod = -8, FarFoot = (84, 30, 24) };
    static readonly Pose heaved =
        angry with { X = 40, Y = -26, Lean = 26, Stretch = -0.04f, Nod = 12, NearFoot = (-84, 0, -34), FarFoot = (124, 0), Mouth = "mouth-5" };
    static readonly Pose hunched =
        fists with { X = -20, Y = -46, Lean = 26, Bend = 8, Stretch = -0.18f, HeadStretch = -0.08f, Nod = 20, NearArm = (-60, 40), FarArm = (-10, 40), NearFoot = (-86, 0), FarFoot = (92, 0) };
    static readonly Pose farSlap = heaved with { Twist = -2, NearArm = (-110, 20), FarArm = (80, 0, 20) };
    static readonly Pose nearSlap = heaved with { Lean = 34, Bend = 8, Twist = 6, Nod = 0, HeadForward = -30, NearArm = (84, 0, 20), FarArm = (-70, 20) };
    static readonly Pose belly =
        angry with { X = 90, Y = 4, Lean = -34, Bend = -8, Nod = -16, NearArm = (-90, 10), FarArm = (-50, 10), NearFoot = (-50, 0, -50), FarFoot = (110, 0, -30), Billow = 1, Eyes = "eye-happy", Mouth = "mouth-2" };
    static readonly Pose butting =
        fists with { X = 60, Y = -10, Lean = 58, Bend = 10, Stretch = 0.16f, Nod = 76, HeadForward = 10, NearArm = (-110, 0), FarArm = (-80, 0), NearFoot = (-110, 30, -70), FarFoot = (70, 0, -40), Eyes = "eye-hurt" };
    static readonly Pose barging =
        fists with { X = 30, Y = -26, Lean = 42, Twist = 3, Stretch = 0.1f, Nod = 34, NearArm = (30, 100), FarArm = (-60, 30), NearFoot = (-130, 10, -60), FarFoot = (90, 30, 10) };
    static readonly Pose uppercut =
        fists with { X = 30, Y = 24, Lean = -14, Twist = -2, Stretch = 0.2f, Nod = -26, HeadForward = -20, NearArm = (-50, 30), FarArm = (150, 16), NearFoot = (-60, 10, -60), FarFoot = (70, 0, -50), Open = 0.7f, Mouth = "mouth-5" };
    static readonly Pose swimming = angry with { Y = 30, Lean = 62, Nod = 6, NearFoot = (-150, 130, -100), FarFoot = (-60, 50, -80), Mouth = "mouth-3" };
    static readonly Pose ball =
        fists with { Lean = 30, Bend = 26, Stretch = -0.2f, Nod = 60, NearArm = (20, 80), FarArm = (10, 70), NearFoot = (10, 60, 10), FarFoot = (90, 70, 20), Billow = 0.5f, Eyes = "eye-hurt" };
    static readonly Pose seated =
        angry with { Y = -74, Lean = -10, Stretch = -0.08f, Nod = 4, NearArm = (-100, 10), FarArm = (110, 10), NearFoot = (70, 0, 70), FarFoot = (190, 0, 70), Billow = 0.4f };
    static readonly Pose full =
        angry with { X = -24, Y = 10, Lean = -20, Stretch = 0.16f, HeadStretch = -0.2f, Nod = -22, NearArm = (-70, 30), FarArm = (80, 20), Billow = 1.1f, Eyes = "eye-hurt", Mouth = "mouth-3" };
    static readonly Pose burping =
        heaved with { Lean = 30, Nod = -14, HeadForward = 40, HeadStretch = 0.16f, NearArm = (-100, 0), FarArm = (-40, 10), Billow = -0.2f, Eyes = "eye-closed" };
    static readonly Pose sumo =
        angry with { X = -44, Y = 6, Lean = -26, Stretch = 0.1f, Nod = 4, NearArm = (-110, 30), FarArm = (140, 20), NearFoot = (-90, 0), FarFoot = (170, 190, 60), Mouth = "mouth-4" };
    static readonly Pose stamped =
        hunched with { X = 24, Y = -54, Lean = 16, NearArm = (-70, 90), FarArm = (70, -40), NearFoot = (-100, 0), FarFoot = (160, 0), Billow = 0.4f, Mouth = "mouth-5" };
    static readonly Pose prone =
        angry with { Y = -40, Lean = 76, Stretch = 0.12f, Nod = 4, HeadForward = -30, NearArm = (-104, 0), FarArm = (100, 0), NearFoot = (-150, 130, -120), FarFoot = (-110, 50, -110), Billow = 0.3f, Eyes = "eye-happy", Mouth = "mouth-2" };

    protected override Motion[] Blows =>
    [
        // slap, slap, belly, and a headbutt
        BlowMotion("Stand1", new(Arc, 250, 250, 700, 600), rearing with { Twist = 1.6f, NearArm = (-30, 60), FarArm = (142, 10) }, farSlap with { Open = 0.7f },
            farSlap with { FarArm = (40, 0), Lean = 30, Open = 0.1f }, step: 45),
        BlowMotion("Stand2", new(Arc, 160, 200, 880, -440, 6), rearing with { Twist = -1.6f, NearArm = (-120, -10), FarArm = (30, 70) },
            nearSlap with { Open = 0.8f }, nearSlap with { NearArm = (108, 20), Open = 0.2f }, after: farSlap, step: 55),
        BlowMotion("Stand3", new(Star, 290, 220, 620, 600), hunched with { X = -50, NearArm = (50, 30), FarArm = (70, 20), Billow = -0.4f },
            belly with { Billow = 1.5f }, belly with { X = 70, Lean = -26, Billow = 0.6f }, after: nearSlap, step: 110, swing: 0.06f),
        BlowMotion("Stand4", new(Streak, 350, 190, 620, 460, -10),
            rearing with { Lean = -32, Nod = -44, NearArm = (50, 60), FarArm = (90, 50), Mouth = "mouth-4" }, butting with { HeadStretch = 0.2f },
            butting with { Lean = 50, Stretch = -0.08f, HeadStretch = -0.14f, Nod = 60 }, after: belly, step: 120, swing: 0.06f),

        // shoulder first, and he cannot stop
        BlowMotion("Moving", new(Streak, 140, 210, 820, 500), hunched with { Y = -24, Lean = 10, Twist = -1 }, barging with { Open = 0.3f },
            angry with { X = 40, Y = 0, Lean = 44, Nod = 10, NearArm = (-150, 0), FarArm = (140, 0), NearFoot = (-110, 110, -90), FarFoot = (80, 0, -30), Eyes = "eye-open", Mouth = "mouth-3" },
            step: 540),

        BlowMotion("Up", new(Arc, 170, 350, 600, -780, 10), hunched with { Twist = 1.4f, FarArm = (-30, 70) }, uppercut,
            uppercut with { Y = 14, FarArm = (166, 10), Open = 0.2f }, step: 30),

        // he swims through the air
        BlowMotion("Air1", new(Arc, 240, 220, 680, 640), swimming with { NearArm = (-40, 10), FarArm = (200, 10) },
            swimming with { NearArm = (-100, 10), FarArm = (94, 0), Open = 0.7f },
            swimming with { NearArm = (-130, 10), FarArm = (20, 10), NearFoot = (-140, 60, -80), FarFoot = (-80, 120, -110) }),
        BlowMotion("Air2", new(Arc, 180, 240, 780, 700, 14), swimming with { NearArm = (-160, 0), FarArm = (-10, 10) },
            swimming with { Twist = 4, NearArm = (-262, 0), FarArm = (-70, 10), Open = 0.8f, NearFoot = (-140, 60, -80), FarFoot = (-80, 120, -110) },
            swimming with { Twist = 3, NearArm = (-330, 0), FarArm = (-100, 10) }, after: swimming with { NearArm = (-130, 10) }),

        // he drops onto foes and sits on them
        .. Crush(ball.Raised(50) with { Spin = -30 },
            seated with { Y = -20, Stretch = 0.14f, NearArm = (-160, 0), FarArm = (160, 0), NearFoot = (70, 110, 70), FarFoot = (190, 130, 70), Eyes = "eye-closed" },
            seated with { Y = -90, Stretch = -0.28f, HeadStretch = -0.18f, Billow = 0.9f, Eyes = "eye-hurt", Mouth = "mouth-4" },
            seated with { Y = -50, Lean = 14, NearArm = (-40, 20), FarArm = (50, 20), NearFoot = (-20, 0, 20), FarFoot = (130, 0, 20), Eyes = "eye-happy", Mouth = "mouth-2" },
            trail: new(Streak, 20, 330, 820, 700, -90), impact: new(Star, 20, 70, 1250, 340, 0, 0.2f)),

        // he breathes in, and burps seeds
        WindUp(hunched with { Mouth = "mouth-5", Eyes = "eye-closed" }, full),
        Release(new(Spray, 880, 320, 1400, 950, 0, 0.38f), full, burping, burping with { X = 10, Lean = 22, HeadStretch = 0.06f },
            Stand with { Look = -1, FarArm = (70, 100), FarHand = "hand-open", Mouth = "mouth-3" })
            .Moving(0, 900, 0).Moving(0.4f, 0, 0).Travel(0, 0, 0).Travel(0.26f, -90, 0).Call(0.16f, "SpawnFX", HeroEffects.Blow),

        // he rolls into foes like a ball
        BlowMotion("SlideBlow", new(Ring, 70, 230, 700, 560, 0, 0.18f), ball.Raised(-20) with { Spin = -20 }, ball.Raised(50) with { Spin = 110 },
            ball.Raised(-20) with { Spin = 350 }),
        BlowMotion("AirHeavy", new(Ring, 20, 220, 640, 640, 0, 0.3f), angry with { Stretch = 0.14f, NearArm = (-150, 0), FarArm = (150, 0) },
            ball with { Spin = 80 }, ball with { Spin = 700 })
            .Smearing(0.09f, new(Streak, -120, 220, 800, 420, 0, 0.3f)),

        // great stamps
        BlowMotion("StandHeavy", new(Spray, 480, 170, 700, 520, 10, 0.22f), sumo, stamped with { X = 50 }, stamped with { Y = -40, Lean = 24 },
            swing: 0.05f)
            .Call(0.26f, "ShakeCamera", "0"),
        BlowMotion("UpHeavy", new(Spray, 230, 460, 960, 620, 88, 0.22f), sumo with { NearArm = (-40, 60), FarArm = (20, 80) },
            stamped with { NearArm = (-160, 0), FarArm = (160, 0), Nod = -24 }, uppercut with { NearArm = (-160, 0), Open = 0 }, swing: 0.05f)
            .Call(0.26f, "ShakeCamera", "0"),
        BlowMotion("HeavyDown", new(Star, 20, 80, 1500, 400, 0, 0.22f), ball.Raised(190) with { Nod = 10, NearArm = (-160, 0), FarArm = (160, 0) },
            stamped with { X = 0, Stretch = -0.3f, Billow = 0.8f }, stamped with { X = 0 }, swing: 0.06f)
            .Call(0.26f, "ShakeCamera", "1"),
        BlowMotion("AirUp", new(Star, 40, 560, 820, 700), ball,
            uppercut with { Lean = 0, NearArm = (172, 10), FarArm = (186, 0), Open = 0.4f, NearHand = "hand-open", FarHand = "hand-open" },
            uppercut with { NearArm = (200, 10), FarArm = (150, 0), Open = 0 }),

        // he puffs himself up
        Voiced("PowerUp", 0.8f, 0.15f).Call(0.5f, "Start_PowerUp_FX").Call(0.5f, "SpawnFX", HeroEffects.GreatBlow)
            .Smearing(0.5f, new(Star, 0, 240, 1100, 1000, 0, 0.22f))
            .At(0, Stand)
            .At(0.15f, hunched)
            .At(0.3f, full with { Billow = 0.7f })
            .At(0.38f, full with { Stretch = 0, Billow = 0.5f })
            .At(0.52f, full.Raised(40) with { HeadStretch = -0.3f, NearArm = (-110, 0), FarArm = (110, 0), Billow = 2 })
            .At(0.8f, Stand),
    ];

    protected override Motion[] Dodges =>
    [
        Sliding(seated with { Lean = -24, Eyes = "eye-open", Mouth = "mouth-2" }),

        // he slides on his belly
        Voiced("Dash", 0.4f).Moving(0, 1800, 0).Call(0.12f, "SpawnGroundFX", "Land").Call(0.22f, "SpawnGroundFX", "Jump")
            .Smearing(0.1f, new(Streak, -200, 90, 640, 200, 0, 0.2f))
            .At(0, hunched)
            .At(0.06f, prone.Raised(40) with { Lean = 56 })
            .At(0.13f, prone with { Y = -54, Billow = 0.7f })
            .At(0.3f, prone)
            .At(0.4f, hunched with { X = 10, Y = -30, Eyes = "eye-open" }),

        // a puff of seeds drives him ahead
        QuickMotion("AirDash", 0.35f).Moving(0, 2000, 1).Smearing(0.03f, new(Spray, -380, 170, 560, 480, 180, 0.24f))
            .At(0, ball)
            .At(0.06f, rocket)
            .At(0.26f, rocket with { Stretch = 0.06f, Look = -1 })
            .At(0.35f, angry with { Lean = 20, NearArm = (-130, 10), FarArm = (130, 10), NearFoot = (-96, 44, -30), FarFoot = (80, 40, 0) }),
        QuickMotion("MiniDash", 0.22f).Moving(0, 1500, 1).Smearing(0.03f, new(Spray, -250, 150, 300, 280, 190))
            .At(0, ball).At(0.07f, rocket with { Lean = 40 }).At(0.22f, rocket with { Lean = 24, Stretch = 0, FarArm = (110, 10), FarFoot = (60, 40, -20) }),
    ];

    static readonly Pose rocket = swimming with { Stretch = 0.2f, NearArm = (-80, 0), FarArm = (-60, 0), Eyes = "eye-open" };
}
