/*
 * Defines Pellwin's poses, his blows and his dodges. The static poses are a small family: a few
 * are built on ToolLifted or Stand, and others are copies of these with some values changed. Blows
 * and Dodges then pass them, often with further changes, to helpers that turn poses into motions,
 * or key them by hand. C# sets static fields from top to bottom, so a pose has to stand below the
 * one it copies, as planting does below kneeling and swooping below cloakSpread.
 */
using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// Wide strokes from a body that stays upright: the staff leads, and the face hardly changes.
public partial class Pellwin
{
    /// <summary>
    /// Hooked is a copy of this, and Stand1, Stand3 and StandHeavy draw back from it, so a change
    /// here shows in all of them.
    /// </summary>
    static readonly Pose ready =
        ToolLifted with { X = -20, Y = -22, Lean = -10, Twist = -1, Nod = 2, NearArm = (30, 60), FarArm = (100, 50), NearFoot = (-60, 0), FarFoot = (50, 0, 12) };
    /// <summary>
    /// The base of swung, thrust and kneeling, and of the whole Moving blow. They inherit what they
    /// don't set, such as Twist = 1.
    /// </summary>
    static readonly Pose stepped =
        ToolLifted with { X = 30, Y = -60, Lean = 16, Bend = 4, Twist = 1, Nod = 8, NearArm = (-60, 20), FarArm = (70, 10), NearFoot = (-110, 0, -50), FarFoot = (120, 0), Tool = 90 };
    /// <summary>
    /// Stand1 strikes with the Tool at 92 and settles at 78. Stand2 names the plain pose, at 84, as
    /// the one it comes after.
    /// </summary>
    static readonly Pose tap =
        ToolLifted with { X = 14, Y = -10, Lean = 6, Nod = 8, NearArm = (-40, 70), FarArm = (72, 10), NearFoot = (-40, 0, -20), FarFoot = (70, 0), Tool = 84, Grip = 30 };
    /// <summary>
    /// Stand2 ends here, Stand3 comes after it, and Stand4 draws back from it: three blows of the
    /// chain hang on this pose.
    /// </summary>
    static readonly Pose hooked =
        ready with { X = -30, Y = -56, Lean = -20, NearArm = (-70, 30), FarArm = (10, 80), NearFoot = (-80, 0), FarFoot = (110, 0, 20), Tool = 74, Grip = 110 };
    /// <summary>
    /// Both hands hold the staff. Stand3 passes through 92 to the 104 given here, while StandHeavy
    /// sets its own angles of 76 and 84.
    /// </summary>
    static readonly Pose swung =
        stepped with { Y = -92, Lean = 24, Bend = 8, Nod = 12, NearArm = (50, 30), FarArm = (64, 14), NearFoot = (-140, 0, -60), FarFoot = (140, 0), Tool = 104, BothHands = 1, Grip = -30, Billow = 0.3f };
    /// <summary>
    /// The longest reach of the chain, with the feet 390 apart and Grip at -190. Stand4 follows it
    /// with an eased copy: X back to 60, Stretch to 0 and Grip to -160.
    /// </summary>
    static readonly Pose thrust =
        stepped with { X = 70, Y = -128, Lean = 40, Stretch = 0.1f, Nod = 4, NearArm = (-100, 0), FarArm = (88, 0), NearFoot = (-190, 0, -76), FarFoot = (200, 0), Tool = 90, Grip = -190 };
    /// <summary>
    /// The low start for Up, UpHeavy, the wind-up and PowerUp, and the base of planting. It
    /// inherits Tool = 90 from stepped, so a user who wants the staff elsewhere must say so.
    /// </summary>
    static readonly Pose kneeling = stepped with { X = 0, Y = -140, Lean = 20, Nod = 16, FarArm = (50, 30), NearFoot = (-130, 0, -70), FarFoot = (90, 0) };
    /// <summary>
    /// The Up blow swings through it, with the Tool at 26 and then 8, on either side of the 12
    /// given here.
    /// </summary>
    static readonly Pose lifting =
        ToolLifted with { Y = 14, Lean = -6, Bend = -4, Stretch = 0.08f, Nod = -18, NearArm = (-50, 70), FarArm = (122, 10), NearFoot = (-40, 0, -50), FarFoot = (30, 0, -40), Tool = 12, Grip = -90, Eyes = "eye-happy" };
    /// <summary>
    /// The starting point of what he does in the air, blows and dashes alike. It leaves Y to
    /// ToolLifted, since the feet alone carry the lift.
    /// </summary>
    static readonly Pose afloat =
        ToolLifted with { Lean = 4, Nod = 6, NearArm = (-70, 20), FarArm = (86, 4), NearFoot = (-70, 70, -60), FarFoot = (60, 130, -20), Billow = 0.4f };
    /// <summary>
    /// Planted = 1 and PlantX = 170 fix the staff to a spot, and Tool = 0 replaces the 90 that
    /// kneeling brings. Crush, Release and HeavyDown vary Y around it, from -160 at the impact to
    /// -30 when he rises.
    /// </summary>
    static readonly Pose planting =
        kneeling with { Y = -110, Lean = 12, NearArm = (60, 40), FarArm = (70, 30), Tool = 0, Planted = 1, PlantX = 170, Grip = -50, BothHands = 1, Billow = 0.15f, Eyes = "eye-closed" };
    /// <summary>
    /// Staff overhead in both hands. Its users mostly shift Grip, from 60 in the plunge to -190 in
    /// UpHeavy, and so slide the staff through his hands instead of moving the arms.
    /// </summary>
    static readonly Pose raising = lifting with { NearArm = (110, 30), FarArm = (124, 20), Tool = 0, Grip = 20, BothHands = 1, Eyes = "eye-closed" };
    /// <summary>
    /// Sets Cloth to wings, which the plain afloat doesn't do, so AirHeavy and PowerUp show the
    /// cloak opening when they reach this pose.
    /// </summary>
    static readonly Pose cloakSpread =
        afloat with { Stretch = 0.08f, NearArm = (-112, 0), FarArm = (112, 0), NearFoot = (-20, 0, -76), FarFoot = (10, 10, -76), Tool = 30, Cloth = "wings", Eyes = "eye-angry" };
    /// <summary>
    /// Shared by SlideBlow and by the slide in Dodges, so that the blow can break out of the slide
    /// without his getting up.
    /// </summary>
    static readonly Pose sitting =
        ToolLifted with { Y = -190, Lean = -14, Bend = 8, Nod = 4, NearArm = (10, 70), FarArm = (50, 50), NearFoot = (200, 0, 50), FarFoot = (226, 14, 60), Tool = -30, Grip = -90, Billow = 0.4f };

    /// <summary>
    /// Builds a new array whenever it is read. In Stand1 to Stand4 the argument after names the
    /// pose in which the previous blow ends: tap, hooked, swung. Whoever changes one end pose must
    /// change the next blow too. Turn and Tool count on past a full circle: Moving turns 0, 180,
    /// 360, and Air1 takes the staff from -50 through 110 to 340, while Air2 spins the other way,
    /// from 50 to -340. WindUp ends in the raising pose with Grip -120, with which Release begins.
    /// PowerUp keeps Turn at 360 to the end, or he would whirl back.
    /// </summary>
    protected override Motion[] Blows =>
    [
        // tap, hook, lantern swing, and one long thrust
        BlowMotion("Stand1", new(Arc, 270, 360, 620, 620, 8), ready with { Y = -6, NearArm = (-30, 70), FarArm = (80, 50), Tool = 4, Grip = 30 },
            tap with { Tool = 92 }, tap with { Tool = 78 }, step: 35),
        BlowMotion("Stand2", new(Arc, 260, 200, 760, -360, -6), stepped with { Y = -80, FarArm = (56, 10), Tool = 102, Grip = -40 },
            stepped with { FarArm = (76, 10), Tool = 92, Grip = -30 }, hooked, after: tap, step: 40),
        BlowMotion("Stand3", new(Arc, 130, 340, 980, 860, 10),
            ready with { Lean = -18, NearArm = (120, 40), FarArm = (150, 30), Tool = -84, BothHands = 1, Grip = -30 }, swung with { Tool = 92 }, swung,
            after: hooked, step: 70, swing: 0.09f),
        BlowMotion("Stand4", new(Streak, 480, 215, 860, 260), hooked with { NearArm = (70, 20), FarArm = (-40, 90), Tool = 90, Grip = 100 }, thrust,
            thrust with { X = 60, Stretch = 0, Grip = -160 }, after: swung, step: 110, swing: 0.06f),

        // a sweep of the cloak, knee high
        BlowMotion("Moving", new(Ring, 110, 130, 980, 320, 3, 0.18f), stepped with { NearArm = (60, 70), FarArm = (40, 60), Tool = 20 },
            stepped with { Turn = 180, Y = -84, Lean = 30, NearArm = (-80, 0), Tool = 14, Billow = 0.3f },
            stepped with { Turn = 360, Y = -90, Lean = 24, NearArm = (-90, 0), FarFoot = (190, 0, 20), Tool = 20, Billow = 0.3f }, step: 420,
            swing: 0.07f),

        // the lantern lifts the foes, politely
        BlowMotion("Up", new(Spray, 250, 480, 820, 520, 86), kneeling with { Y = -100, Tool = 96, Grip = 20 }, lifting with { Tool = 26 },
            lifting with { Tool = 8 }, step: 20, swing: 0.07f),

        // the staff spins like a wheel
        BlowMotion("Air1", new(Ring, 170, 370, 720, 720, 0, 0.17f), afloat with { FarArm = (60, 60), Tool = -50 }, afloat with { Tool = 110 },
            afloat with { Tool = 340 }),
        BlowMotion("Air2", new(Ring, 150, 280, 880, -560, -24, 0.17f), afloat with { Lean = -8, FarArm = (110, 20), Tool = 50 },
            afloat with { Lean = 24, FarArm = (56, 4), Tool = -110, NearFoot = (-170, 130, -90) },
            afloat with { Lean = 18, FarArm = (60, 4), Tool = -340, NearFoot = (-150, 110, -90) }, after: afloat),

        // he plunges and plants his staff, which rings like a bell
        .. Crush(raising.Raised(40) with { NearFoot = (-40, 160, -50), FarFoot = (50, 180, -30) },
            raising with { Stretch = 0.12f, Nod = 14, NearArm = (50, 40), FarArm = (60, 30), Grip = 60, NearFoot = (-10, 0, -76), FarFoot = (20, 110, -60), Billow = 0.2f },
            planting with { Y = -150, Stretch = -0.1f },
            planting with { Y = -30, Lean = 2, Nod = 4, BothHands = 0.3f, NearFoot = (-50, 0, -20), FarFoot = (50, 0), Billow = 0 },
            trail: new(Streak, 60, 380, 1000, 620, -90), impact: new(Star, 70, 50, 1100, 300, 0, 0.22f)),

        // he plants the lantern: a ring of light
        WindUp(kneeling with { Y = -60, Tool = 20 }, raising with { Grip = -120 }),
        Release(new(Star, 150, 340, 1800, 1800, 0, 0.36f), raising with { Grip = -120 }, planting, planting with { Y = -100, Nod = 4 },
            planting with { Y = -40, Lean = 4, Nod = 0, Billow = 0, Eyes = "eye-happy" })
            .Moving(0, 700, 0).Moving(0.4f, 0, 0),

        // he sits on his cloak and hooks ankles
        BlowMotion("SlideBlow", new(Arc, 290, 170, 820, 360), sitting with { FarArm = (110, 30), Tool = 0, Grip = -40 },
            sitting with { Lean = 20, FarArm = (74, 6), Tool = 84, Grip = -90 }, sitting with { Lean = -4, FarArm = (30, 60), Tool = 80, Grip = 20 }),

        // he spreads his cloak like a bat
        BlowMotion("AirHeavy", new(Star, 0, 360, 1100, 860, 0, 0.24f),
            afloat with { Lean = 24, Bend = 16, Stretch = -0.1f, Nod = 30, NearArm = (40, 90), FarArm = (30, 90), NearFoot = (20, 150, -30), Billow = -0.3f, Cloth = null },
            cloakSpread with { Stretch = 0.16f }, cloakSpread),

        // heavy blows: the staff swings like a great bell
        BlowMotion("StandHeavy", new(Spray, 620, 300, 760, 860, 0, 0.24f),
            ready with { Lean = -22, NearArm = (130, 40), FarArm = (160, 30), Tool = -100, BothHands = 1 }, swung with { Tool = 76 },
            swung with { Tool = 84 }, swing: 0.1f),
        BlowMotion("UpHeavy", new(Spray, 170, 720, 1000, 1000, 90, 0.24f), kneeling with { Tool = 92, BothHands = 1 },
            raising.Raised(30) with { Grip = -190 }, raising with { Grip = -170, Tool = -6 }, swing: 0.1f),
        BlowMotion("HeavyDown", new(Star, 150, 70, 1500, 420, 0, 0.24f), raising.Raised(50) with { Grip = -100 }, planting with { Y = -160 },
            planting with { Y = -140 }, swing: 0.06f),
        BlowMotion("AirUp", new(Arc, 40, 560, 720, -960, 84), afloat with { FarArm = (50, 10), Tool = 110 },
            afloat with { Lean = -10, Nod = -20, FarArm = (130, 10), Tool = 10, Grip = -90 },
            afloat with { Lean = -20, Nod = -24, FarArm = (170, 10), Tool = -60, Grip = -90 }, swing: 0.06f),

        // moss and cloak close over him
        Voiced("PowerUp", 0.8f, 0.15f).Moving(0, 0, -500).Call(0.5f, "Start_PowerUp_FX").Call(0.5f, "SpawnFX", HeroEffects.GreatBlow)
            .Smearing(0.5f, new(Star, 0, 330, 1100, 1100, 0, 0.22f))
            .At(0, ToolLifted)
            .At(0.15f, kneeling with { Tool = 10 })
            .At(0.28f, cloakSpread.Raised(30))
            .At(0.4f, wrung with { Turn = 180 })
            .At(0.52f, cloakSpread.Raised(40) with { Turn = 360, Stretch = 0.16f })
            .At(0.8f, Stand with { Turn = 360 }),
    ];

    /// <summary>
    /// Planted = 0 frees the staff from the ground, because he turns and leaves the spot while the
    /// cloak is folded. PowerUp and Dash both pass through this pose.
    /// </summary>
    static readonly Pose wrung = Stand with { Planted = 0, Y = 20, Cloth = "folded" };
    /// <summary>
    /// Lies almost flat, with Lean 66 and the feet trailing far behind. AirDash changes just the
    /// Bend.
    /// </summary>
    static readonly Pose swooping =
        cloakSpread with { Lean = 66, Nod = 14, NearArm = (-110, 0), FarArm = (86, 0), NearFoot = (-280, 160, -110), FarFoot = (-250, 130, -100), Tool = 88, Grip = 90 };

    /// <summary>
    /// A new array on each reading, like Blows. In Dash the folded pose at 0.3 and Stand at 0.31
    /// are 0.01 s apart, so the cloak opens in a blink, and both hold Turn at 360 so that he
    /// doesn't turn back. In AirDash, Bend goes -30, -6, -34, which makes the beat of the wings.
    /// MiniDash is shorter, has no beat, and like AirDash ends in a leaning copy of afloat, ready
    /// for the fall.
    /// </summary>
    protected override Motion[] Dodges =>
    [
        Sliding(sitting),

        // the cloak folds, and he stands elsewhere
        Voiced("Dash", 0.4f).Moving(0, 500, 0).Call(0.04f, "SpawnFX", HeroEffects.Trail).Smearing(0.04f, new(Streak, -240, 300, 620, 200, 0, 0.24f))
            .At(0, Stand with { Planted = 0, Y = -30, Lean = 12, NearArm = (60, 90), Eyes = "eye-closed" }).At(0.05f, wrung with { Spin = 8 })
            .At(0.2f, wrung with { Stretch = 0.25f, Spin = 24, Turn = 180 })
            .At(0.3f, wrung with { Stretch = -0.14f, Spin = -6, Turn = 360 })
            .At(0.31f, Stand with { Y = -30, Billow = 0.5f, Turn = 360, Eyes = "eye-closed" }).At(0.4f, Stand with { Turn = 360 }),

        // he flies like a bat
        QuickMotion("AirDash", 0.35f).Moving(0, 2000, 1).Smearing(0.03f, new(Streak, -300, 320, 700, 200, 0, 0.26f))
            .At(0, afloat)
            .At(0.05f, swooping with { Bend = -30 })
            .At(0.15f, swooping with { Bend = -6 })
            .At(0.26f, swooping with { Bend = -34 })
            .At(0.35f, afloat with { Lean = 14, Tool = 20 }),
        QuickMotion("MiniDash", 0.22f).Moving(0, 1800, 1).Smearing(0.03f, new(Streak, -190, 300, 480, 170))
            .At(0, afloat).At(0.08f, afloat with { Lean = 34, Tool = 80, NearFoot = (-220, 110, -90), FarFoot = (170, 110, 0) })
            .At(0.22f, afloat with { Lean = 12, Tool = 24 }),
    ];
}
