using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// Each of his tricks ends with a bow, and while he bows he sees nothing.
public partial class Moth
{
    public const float HatWindUp = 0.7f, StampWindUp = 0.6f, ShineWindUp = 1, FadeWindUp = 0.8f; // seconds of warning before each attack

    static readonly Pose stand = new() { NearArm = (-66, -92, -6), FarArm = (84, 44, 20), NearFoot = (-40, 0), FarFoot = (46, 0) };
    static readonly Pose tipping = stand with { Lean = -10, Nod = 8, FarArm = (150, 60, 10), FarHand = "glove-grip", Hat = 50, Eyes = Angry, Mouth = Grin };
    static readonly Pose thrown =
        stand with { X = 40, Lean = 18, Nod = -8, FarArm = (88, 4, 0), FarHand = "glove", NearArm = (-110, -20, 0), Grip = 1, Eyes = Angry, Mouth = Shout };
    static readonly Pose bowing =
        stand with { X = 30, Y = -70, Lean = 62, Nod = 22, NearArm = (-60, -20, 0), FarArm = (70, 60, 0), Hat = 20, Eyes = Shut, Mouth = Grin, Open = 0.8f };
    static readonly Pose great =
        stand with { Y = 30, Lean = -6, Nod = -10, NearArm = (-140, -20, 0), FarArm = (146, 20, 0), NearHand = "glove", FarHand = "glove", Open = -0.5f, Eyes = Angry, Mouth = Shout };
    static readonly Pose folded = stand with { NearArm = (-30, -70, 0), FarArm = (40, 80, 0), NearFoot = (-20, 0), FarFoot = (26, 0), Open = 1.5f, Mouth = Grin };
    static readonly Pose seated =
        stand with { Y = -330, Lean = -4, Nod = 18, NearArm = (-20, -40, 0), FarArm = (30, 60, 0), NearFoot = (150, 20, 30), FarFoot = (200, 16, 30), Open = 1.4f, Cloth = LampsOut, Eyes = Glad, Mouth = Grin };

    protected override float CrouchDepth => 70;
    protected override Pose Stand => stand;
    protected override Pose Threat => great;
    protected override Pose Floored => seated;
    protected override Pose Flailing(float side) =>
        Hurt with { NearArm = (-140 + 30 * side, -20), FarArm = (140 + 30 * side, 20), NearFoot = (-50, 40), FarFoot = (50, 30) };

    static Motion Float(string name, float seconds, float pace, Pose body) => new Motion(name, seconds, loops: true).Striding(pace).Cycle(phase => body with
    {
        Y = body.Y + 30 + 14 * MathF.Sin(phase * MathF.Tau),
        Lean = body.Lean + 3 * MathF.Cos(phase * MathF.Tau),
        Nod = body.Nod + 4 * MathF.Sin((phase - 0.2f) * MathF.Tau),
        NearFoot = (-60 + 20 * MathF.Sin(phase * MathF.Tau), 50, -30),
        FarFoot = (30 - 20 * MathF.Sin(phase * MathF.Tau), 36, -36),
    });

    static Motion Walk => Float("Walk", 0.9f, 400, stand with { Lean = 8 });

    protected override Motion[] OwnMotions =>
    [
        new Motion("Idle", 2, loops: true).Blink(0.8f)
            .Cycle(phase =>
                stand with { Y = 4 + 6 * MathF.Sin(phase * MathF.Tau), Nod = 3 * MathF.Sin((phase - 0.15f) * MathF.Tau), FarArm = (84 + 6 * MathF.Sin(phase * MathF.Tau), 44, 20 + 14 * MathF.Sin(2 * phase * MathF.Tau)) }),
        Walk,
        WalkingBackwards(Walk, pose => pose with { Eyes = Angry }),
        Float("Run", 0.7f, 800, stand with { Lean = 18, Eyes = Angry }),

        // he waits for applause, with a hand at his ear
        new Motion("Joke", 2.6f).WithSnappiness(2)
            .At(0, stand)
            .At(0.4f, great with { Eyes = Glad, Mouth = Grin })
            .At(0.9f, stand with { Lean = 10, Nod = 10, FarArm = (150, 110, 0), FarHand = "glove", Look = -1 })
            .At(1.9f, stand with { Lean = 12, Nod = 12, FarArm = (150, 110, 0), FarHand = "glove", Look = -1, Mouth = Oh })
            .At(2.6f, stand),
        Voiced("Taunt", 1.3f, Cry.Jeer, 0.1f).WithSnappiness(2).At(0, stand).At(0.4f, great).At(0.9f, great with { Nod = -4 }).At(1.3f, stand),

        // he snaps two fingers, and his stagehands have to come and fight
        Voiced("Snap", 1.2f, Cry.Jeer, 0.4f).WithSnappiness(3).Call(0.5f, "Sound", "Moth_Snap").Call(0.6f, nameof(CallsHands.CallHands))
            .At(0, stand)
            .At(0.4f, stand with { NearArm = (-150, -20, 0), FarArm = (150, 20, 0), NearHand = "glove-point", FarHand = "glove-point", Eyes = Angry })
            .At(0.9f, stand with { NearArm = (-146, -30, 0), FarArm = (146, 30, 0), NearHand = "glove-point", FarHand = "glove-point", Mouth = Grin })
            .At(1.2f, stand),

        // he tips his hat, and off it flies
        Attack(HatWindUp, 1.2f).Call(HatWindUp, "SpawnProjectiles").Call(HatWindUp, "Sound", "Moth_Hat")
            .At(0, stand with { Sign = Alarm })
            .At(0.25f, tipping with { Sign = Alarm })
            .At(HatWindUp - 0.06f, tipping with { Lean = -18, Hat = 110 })
            .At(HatWindUp + 0.04f, thrown)
            .At(1.2f, thrown with { Lean = 12 }),

        // he stands still among his painted doubles. Only he blinks, which gives him away
        Still("Guess").Blink(0.3f).Blink(1.1f).Blink(1.9f), Still("Picture"),

        // in the break between two acts: his hungry lamps draw in the souls of beaten heroes
        new Motion("Rest", 2, loops: true).Blink(1.1f)
            .Cycle(phase =>
                great with { Y = 8 + 8 * MathF.Sin(phase * MathF.Tau), Lean = 4 * MathF.Sin(phase * MathF.Tau), Nod = 6 + 5 * MathF.Sin((phase - 0.2f) * MathF.Tau), Open = -0.5f + 0.35f * MathF.Sin(2 * phase * MathF.Tau), Eyes = Glad, Mouth = Oh }),

        // he shrinks to nothing in a tenth of a second; with the second motion, he comes back and grins
        new Motion("Vanish", 0.5f).WithSnappiness(4).Call(0, "Sound", "Moth_Gone").Call(0.05f, "SpawnGroundFX", FoeEffects.MothDust)
            .At(0, thrown)
            .At(0.06f, great with { Grip = 1, Small = 0.5f, Squash = -0.2f })
            .At(0.1f, great with { Grip = 1, Small = 0.98f })
            .At(0.5f, great with { Grip = 1, Small = 0.98f }),
        new Motion("Appear", 0.6f).WithSnappiness(4).Call(0, "SpawnGroundFX", FoeEffects.MothDust).At(0, great with { Grip = 1, Small = 0.7f })
            .At(0.1f, great with { Grip = 1, Squash = -0.1f }).At(0.6f, great with { Grip = 1, Eyes = Glad, Mouth = Grin }),

        // stamps twice, and vanishes through the boards of the stage
        Attack(StampWindUp, 0.95f, "Elbows").Call(0.15f, "Sound", "Moth_Stamp").Call(0.42f, "Sound", "Moth_Stamp")
            .Call(StampWindUp + 0.1f, "SpawnGroundFX", FoeEffects.MothDust)
            .At(0, stand with { Sign = Alarm })
            .At(0.1f, stand with { NearFoot = (-40, 120), Eyes = Angry, Sign = Alarm })
            .At(0.16f, stand with { Y = -20, Eyes = Angry, Sign = Alarm })
            .At(0.34f, stand with { NearFoot = (-40, 130), Eyes = Angry, Sign = Alarm })
            .At(0.42f, stand with { Y = -24, Eyes = Angry, Sign = Alarm })
            .At(StampWindUp, great).At(StampWindUp + 0.14f, great with { Small = 0.98f, Y = -200 }).At(0.95f, great with { Small = 0.98f, Y = -200 }),

        // light shines between the boards, then he bursts out of them
        new Motion("Lunge", 2.1f).WithSnappiness(4).Call(0, "SpawnGroundFX", FoeEffects.LightThroughBoards).Call(0, "Sound", "Moth_Creak")
            .Call(ShineWindUp, "Sound", SoundOf("moth", Cry.Effort)).Call(ShineWindUp, "SpawnGroundFX", FoeEffects.MothDust)
            .Hitting(ShineWindUp, new(Spray, 0, 400, 620, 800, 0, 0.3f))
            .At(0, great with { Small = 0.98f })
            .At(ShineWindUp - 0.02f, great with { Small = 0.98f })
            .At(ShineWindUp + 0.06f, great.Raised(260) with { Squash = -0.2f })
            .At(ShineWindUp + 0.3f, great.Raised(320))
            .At(ShineWindUp + 0.7f, stand with { Y = -60, Squash = 0.1f })
            .At(2.1f, stand with { Eyes = Glad }),

        // he bows deeply, to the left and to the right
        new Motion("Stunned", 1.2f, loops: true)
            .Cycle(phase => bowing with { X = 30 + 10 * MathF.Sin(phase * MathF.Tau), Nod = 22 + 8 * MathF.Sin(phase * MathF.Tau) }),
        Ruffled("Hit"), Ruffled("HitBehind"), Ruffled("LightHit"),
        new Motion("Landing", 0.3f).WithSnappiness(3).At(0, bowing).At(0.3f, stand),

        // his lamps go out, one by one
        Voiced("Fade", FadeWindUp, Cry.Jeer).WithSnappiness(2).Call(FadeWindUp - 0.1f, "Sound", "Moth_Gone")
            .At(0, stand with { Sign = Alarm })
            .At(0.3f, stand with { Cloth = LampsOut, Nod = 10, Sign = Alarm })
            .At(FadeWindUp - 0.1f, stand with { Cloth = LampsOut, Nod = 20 })
            .At(FadeWindUp, great with { Cloth = LampsOut, Small = 0.98f }),

        Voiced("Death", 3, Cry.Beaten, 0.2f).WithSnappiness(1.4f)
            .At(0, Hurt)
            .At(0.6f, seated with { Eyes = Wince, Mouth = Oh })
            .At(1.4f, seated with { Eyes = null, Mouth = Oh, Hat = 100 })
            .At(3, seated with { Hat = 0 }),
        Breathing("Sits", 2, seated, seated with { Y = -336, Nod = 24 }),
    ];

    static Motion Still(string name) => new Motion(name, 2.4f, loops: true).Cycle(phase => folded with { Lean = 2 * MathF.Sin(phase * MathF.Tau) });

    Motion Ruffled(string name) => Voiced(name, 0.3f, Cry.Ouch).WithSnappiness(3)
        .At(0, bowing with { X = -10, Squash = 0.08f, Lean = 50, Eyes = Wince, Mouth = Shout }).At(0.3f, bowing);
}
