/*
 * Holds the key poses and the motion tables for Yestin's strokes and dodges. The named poses grow
 * out of one another through "with", so a value set in aloof, bowed or pointe passes to the poses
 * made from it unless they set it again. Blows and Dodges vary these poses in place and give them
 * to motion builders, together with the stroke to draw and the movement. GreatWhirl writes its own
 * timeline instead, spaced by two constants. Her changes of shape use furled and pointe too, so
 * edits to those two show there as well.
 */
using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// Curved strokes, made without looking. The fan is shut at Open = -1.
public partial class Yestin
{
    /// <summary>
    /// Must stay above the poses that start from it: static fields are set in the order they are
    /// written, and bowed or pointe would otherwise copy a pose that is not there yet. Stand is a
    /// property and can be read at any time.
    /// </summary>
    static readonly Pose aloof = Stand with { Eyes = "eye-closed" };
    /// <summary>
    /// The far end of a wide swing: Stand1 goes from FarArm = -106 and Tool = -100 here to 84 and
    /// 92, about 190 for each.
    /// </summary>
    static readonly Pose drawnBack =
        Stand with { X = -24, Y = -14, Lean = -22, Bend = -10, Twist = 1.4f, Nod = 0, NearArm = (50, 30), FarArm = (-106, -10), NearFoot = (-60, 0, -40), FarFoot = (60, 30, -50), Tool = -100, Eyes = "eye-angry" };
    /// <summary>
    /// Keeps the closed eyes of aloof, as do the strokes made from it, unless they set Eyes again
    /// as presenting does.
    /// </summary>
    static readonly Pose bowed =
        aloof with { X = 36, Y = -70, Lean = 26, Bend = 14, Twist = -2, Stretch = 0.06f, Nod = -4, NearArm = (-116, 4), FarArm = (66, 0), NearFoot = (-150, 0, -70), FarFoot = (120, 0, -20), Tool = 112, Billow = 0.2f };
    /// <summary>
    /// She stands on the far foot, at height 0, while the near one is 170 up and 210 behind.
    /// </summary>
    static readonly Pose arabesque =
        aloof with { X = 30, Y = 6, Lean = 24, Bend = -26, Twist = -2, Stretch = 0.08f, Nod = -18, NearArm = (-84, 4), FarArm = (112, 0), NearFoot = (-210, 170, -120), FarFoot = (40, 0, -60), Tool = 56 };
    /// <summary>
    /// Both feet stay at height 0 while Y drops by 120, so the knees take the bend. Crush and
    /// HeavyDown push it down to -160.
    /// </summary>
    static readonly Pose curtsy =
        aloof with { Y = -120, Lean = 20, Bend = 16, Stretch = -0.08f, Nod = 22, NearArm = (-70, 10), FarArm = (44, 20), NearFoot = (-110, 0, -60), FarFoot = (60, 0, -20), Tool = 104, Billow = 0.4f };
    /// <summary>
    /// Sets Cloth to "wide", which passes on to the poses made from it. Those that want the plain
    /// cloth must set null, as furled and the dive in Crush do.
    /// </summary>
    static readonly Pose pointe =
        aloof with { Y = 22, Lean = 0, Bend = 0, Stretch = 0.08f, Nod = -8, NearArm = (-92, 0), FarArm = (92, 0), NearFoot = (-10, 110, -80), FarFoot = (0, 0, -74), Tool = 90, Billow = 0.3f, Cloth = "wide" };
    /// <summary>
    /// Starts from pointe but shuts the fan and takes back the wide cloth. The motions that turn
    /// her into petals or a plane name their own Cloth on top of this.
    /// </summary>
    static readonly Pose furled =
        pointe with { Y = -50, Stretch = -0.06f, Nod = 14, NearArm = (30, 100), FarArm = (10, 110), NearFoot = (-30, 0, -50), Tool = 0, Open = -1, Billow = -0.2f, Cloth = null };
    /// <summary>
    /// The head goes back with the body (Nod = -34, HeadForward = -14), as this pose serves the
    /// upward blows, often lifted further with Raised.
    /// </summary>
    static readonly Pose wafting =
        aloof with { Y = 24, Lean = -16, Bend = -16, Stretch = 0.14f, Nod = -34, HeadForward = -14, NearArm = (-50, 0), FarArm = (128, 0), NearFoot = (-70, 40, -80), FarFoot = (10, 0, -74), Tool = 24, Open = 0.4f, Mouth = "mouth-3" };
    /// <summary>
    /// Both feet are off the ground, at 170 and 150. The fan is mostly shut, so the dodges that end
    /// in this pose set Open back to 0.
    /// </summary>
    static readonly Pose leaping =
        Stand with { Lean = 14, Bend = 8, Twist = -2, Nod = 4, NearArm = (-120, 0), FarArm = (70, 0), NearFoot = (-210, 170, -110), FarFoot = (190, 150, -10), Tool = 120, Open = -0.6f, Eyes = "eye-angry" };
    /// <summary>
    /// Takes all but the feet and the fan from drawnBack, so a change there also reaches the blows
    /// in the air.
    /// </summary>
    static readonly Pose folded = drawnBack with { NearFoot = (-40, 110, -70), FarFoot = (40, 140, -60), Open = -0.6f };
    /// <summary>
    /// Sets Eyes again, or the closed eyes would come down from aloof through bowed.
    /// </summary>
    static readonly Pose presenting =
        bowed with { X = 50, Y = -50, Lean = 4, Bend = -12, Nod = -8, NearArm = (-150, -20), FarArm = (90, 0), Tool = 90, Open = 0.5f, Eyes = "eye-angry", Mouth = "mouth-2" };
    /// <summary>
    /// Serves the slide, the blow out of it and the gliding blow, so its low lean ties the three
    /// together.
    /// </summary>
    static readonly Pose skating =
        aloof with { Y = -30, Lean = 50, Bend = -26, Nod = -4, NearArm = (-100, 4), FarArm = (70, 10), NearFoot = (-230, 210, -120), FarFoot = (30, 0, -10), Tool = 70 };

    /// <summary>
    /// Built anew on each read. The standing combo steps further with each blow, 45, 55, 70 and 90,
    /// while "Moving" carries her 460. Often the fan opens widest in the second pose and closes a
    /// little in the third, as in StandHeavy: 0.8, 1.3, 0.6. Turn and Spin run on past 360 rather
    /// than starting over, and where a spin has to end in the normal view the last value is a whole
    /// number of turns: 720 in Stand4, Spin = 360 in Crush. WindUp ends at 1080, three turns, so
    /// Release can start from the same pose at 0.
    /// </summary>
    protected override Motion[] Blows =>
    [
        // fan left, fan right, snap open, and a pirouette
        BlowMotion("Stand1", new(Arc, 160, 300, 860, 600, -10), drawnBack, bowed with { FarArm = (84, 0), Tool = 92, Open = 0.25f },
            bowed with { FarArm = (40, 0), Tool = 150 }, step: 45),
        BlowMotion("Stand2", new(Arc, 170, 340, 820, -660, 10), curtsy with { Y = -70, FarArm = (-40, 0), Tool = 250 },
            arabesque with { FarArm = (96, 0), Tool = 80, Open = 0.25f }, arabesque with { FarArm = (124, 6), Tool = 30 }, after: bowed, step: 55),
        BlowMotion("Stand3", new(Spray, 450, 300, 520, 720), drawnBack with { FarArm = (10, 120), NearArm = (20, 90), Tool = 70, Open = -1 },
            presenting with { Open = 1.1f }, presenting, after: arabesque, step: 70),
        BlowMotion("Stand4", new(Ring, 0, 290, 1140, 420, -6, 0.22f), furled, pointe with { Turn = 360, Open = 0.4f },
            pointe with { Turn = 720, NearArm = (-140, -20), FarArm = (110, 0), Tool = 60 }, after: presenting, step: 90, swing: 0.11f),

        // she glides in behind the fan
        BlowMotion("Moving", new(Streak, 230, 280, 900, 480), drawnBack with { Lean = 6, FarArm = (20, 110), Tool = 40, Open = -0.6f },
            skating with { FarArm = (88, 0), Tool = 90, Open = 0.9f, Eyes = "eye-angry" },
            skating with { Lean = 40, FarArm = (92, 0), Tool = 80, Open = 0.6f }, step: 460),

        // a gust from below
        BlowMotion("Up", new(Spray, 210, 420, 780, 520, 82), curtsy, wafting, wafting with { Y = 14, FarArm = (142, 0), Tool = -6, Open = 0.1f }, step: 20),

        // leaf cuts, crosswise
        BlowMotion("Air1", new(Arc, 170, 290, 900, 380, -32), folded, leaping, leaping with { FarArm = (36, 0), Tool = 160, Lean = 22 }),
        BlowMotion("Air2", new(Arc, 170, 330, 900, -380, 32), folded with { Lean = 24, Bend = 14, FarArm = (-10, 0), Tool = 200 },
            leaping with { Lean = -14, Bend = -14, Nod = -16, NearArm = (-60, 0), FarArm = (112, 0), NearFoot = (-130, 170, -130), FarFoot = (-20, 10, -80), Tool = 56 },
            leaping with { Lean = -22, Bend = -18, Nod = -22, NearArm = (-50, 0), FarArm = (134, 0), NearFoot = (-150, 200, -140), FarFoot = (-50, 10, -90), Tool = 20, Eyes = "eye-closed" },
            after: leaping),

        // the closed fan dives like a dart
        .. Crush(folded with { Spin = -24, FarArm = (130, 10), Tool = 20, Open = -1 },
            pointe.Raised(90) with { Spin = 176, Stretch = 0.16f, Nod = -4, HeadForward = -20, NearArm = (-10, 0), FarArm = (150, 10), NearFoot = (-14, 0, -84), Tool = 6, Open = -1, Billow = -0.4f, Cloth = null, Eyes = "eye-angry" },
            curtsy with { Y = -160, Lean = 40, NearArm = (-130, 0), FarArm = (60, 0), NearFoot = (-190, 0, -80), Tool = 122, Open = -1, Spin = 360, Billow = 0.6f },
            pointe with { Spin = 360, FarArm = (70, 50), NearArm = (-60, 10), Tool = 30, Cloth = null },
            trail: new(Streak, 0, 330, 900, 420, -90), impact: new(Ring, 40, 50, 1000, 240, 0, 0.2f)),

        // special blow: she winds it up by spinning, then throws her fan open
        WindUp(pointe, furled with { Y = 10, Turn = 1080 }).Smearing(0.04f, new(Ring, 0, 260, 760, 280, 0, 0.3f))
            .Smearing(0.16f, new(Star, 0, 330, 760, 720, 0, 0.42f)),
        Release(new(Star, 0, 320, 1800, 1600, 0, 0.34f), furled,
            pointe.Raised(40) with { NearArm = (-124, 0), FarArm = (120, 0), NearFoot = (-150, 110, -100), Tool = 56, Nod = -20, Open = 0.9f, Billow = 0.6f, Mouth = "mouth-2" },
            pointe.Raised(24) with { NearArm = (-110, 0), FarArm = (110, 0), NearFoot = (-130, 110, -100), Tool = 60, Open = 0.3f },
                curtsy with { Y = -70 })
            .Moving(0, 0, -700).Moving(0.4f, 0, 0),

        BlowMotion("SlideBlow", new(Arc, 230, 150, 900, 340), skating with { FarArm = (-80, 0), Tool = -100, Eyes = "eye-angry" },
            skating with { Y = -90, Lean = 60, FarArm = (66, 0), Tool = 92, Open = 0.25f },
            skating with { Y = -100, Lean = 56, FarArm = (84, 0), Tool = 80 }),

        // she whirls like paper
        BlowMotion("AirHeavy", new(Ring, 0, 330, 900, 760, 24, 0.3f), folded, pointe with { Spin = 30, Turn = 180, Open = 0.5f },
            pointe with { Spin = -20, Turn = 720 }),

        // heavy blows: great breezes
        BlowMotion("StandHeavy", new(Spray, 480, 300, 800, 760, 0, 0.22f), drawnBack with { Lean = -34, Y = -40, Open = 0.8f },
            bowed with { Y = -40, FarArm = (92, 0), Tool = 80, Open = 1.3f }, bowed with { FarArm = (70, 0), Tool = 110, Open = 0.6f }, swing: 0.07f),
        BlowMotion("UpHeavy", new(Spray, 110, 560, 1100, 800, 88, 0.22f), curtsy with { Y = -130, Tool = 80, Open = 0.3f },
            wafting.Raised(50) with { Turn = 360, Open = 1.3f }, wafting.Raised(70) with { Turn = 360, FarArm = (146, 0), Tool = 0, Open = 0.6f },
            swing: 0.1f),
        BlowMotion("HeavyDown", new(Ring, 0, 80, 1300, 320, 0, 0.22f), wafting with { Open = 0.9f },
            curtsy with { Y = -160, FarArm = (84, 0), Tool = 56, Open = 1.1f, Cloth = "wide" },
            curtsy with { Y = -150, FarArm = (76, 0), Tool = 70, Open = 0.5f }, swing: 0.07f),
        BlowMotion("AirUp", new(Arc, 20, 520, 560, -820, 84), folded with { FarArm = (30, 0), Tool = 150 }, wafting with { NearFoot = (-110, 130, -110) },
            wafting with { Lean = -30, FarArm = (210, 0), Tool = -60, NearFoot = (-130, 150, -120), Open = 0 }),

        GreatWhirl(),
    ];

    // a storm of petals that strikes four times
    Motion GreatWhirl()
    {
        // The gusts start at 0.36, 0.60, 0.84 and 1.08, and the last is over at 1.32. The later
        // keys and the stop at 1.34 are plain numbers, so they must be moved by hand when either
        // constant changes.
        const float Begins = 0.36f, Gust = 0.24f;
        var flying = pointe.Raised(70) with { Open = 0.8f, Billow = 0.6f };
        // She turns back to -40 first, then spins from 180 to 2160 in 0.9 seconds, five and a half
        // turns. As 2160 is six whole turns, the end looks like Stand, and the last keys keep the
        // value so that she does not unwind.
        var whirl = Voiced("PowerUp", 1.75f, 0.15f).Moving(0, 0, -300).Moving(Begins, 0, -900).Moving(1.34f, 0, 0).Call(Begins, "Start_PowerUp_FX")
            .At(0, Stand).At(0.15f, curtsy).At(0.28f, furled with { Y = -110, Turn = -40 }).At(Begins + 0.06f, flying with { Turn = 180 })
            .At(Begins + 4 * Gust, flying.Raised(40) with { Turn = 2160, NearArm = (-130, 0), FarArm = (124, 0), Tool = 50, Mouth = "mouth-2" })
            .At(1.52f, curtsy with { Turn = 2160 }).At(1.75f, Stand with { Turn = 2160 });
        for (int i = 0; i < 4; i++)
        {
            float time = Begins + i * Gust;
            // Each gust lasts until the next begins. The ring's fifth value falls from 1000 to 580
            // while the star's third grows from 900 to 1500, and the ring tilts 12 one way, then
            // the other.
            whirl.Hitting(time, new(Ring, 0, 380, 1700, 1000 - 140 * i, i % 2 == 0 ? 12 : -12, Gust))
                .Smearing(time, new(Star, 0, 380, 900 + 200 * i, 800 + 140 * i, 18 * i, Gust))
                .Call(time, "SpawnFX", HeroEffects.GreatBlow);
        }
        return whirl;
    }

    /// <summary>
    /// Both feet trail far behind, at -296 and -256, for a body that lies almost flat. The two air
    /// dashes share it, one as a plane and one without.
    /// </summary>
    static readonly Pose swallowDive =
        Stand with { X = 26, Y = -4, Lean = 62, Stretch = 0.1f, Nod = 12, NearArm = (-84, 4), FarArm = (92, 4), NearFoot = (-296, 90, -96), FarFoot = (-256, 64, -92), Tool = 92, Billow = -0.2f, Eyes = "eye-angry" };

    /// <summary>
    /// Cloth is swapped between keys only 0.01 seconds apart, at nearly the same angle, so the
    /// change is not seen as a slow blend: the petals go between 0.29 and 0.3, the plane between
    /// 0.26 and 0.27. The dash ends at Spin = 360, which looks upright again. MiniDash repeats
    /// swallowDive at 0.06 and 0.14 to hold it.
    /// </summary>
    protected override Motion[] Dodges =>
    [
        Sliding(skating),

        // she turns into three petals
        Voiced("Dash", 0.4f).Moving(0, 900, 0).Call(0.04f, "SpawnFX", HeroEffects.Trail).Smearing(0.04f, new(Streak, -220, 300, 620, 240, 0, 0.24f))
            .At(0, furled with { Lean = 16 }).At(0.05f, furled with { Y = -20, Cloth = "petals" })
            .At(0.29f, furled with { Y = 20, Spin = 350, Cloth = "petals" })
            .At(0.3f, pointe with { Spin = 360, Lean = 14 }).At(0.4f, Stand with { Spin = 360, Lean = 4 }),

        // she turns into a paper plane
        QuickMotion("AirDash", 0.35f).Moving(0, 2000, 1).Smearing(0.04f, new(Streak, -380, 290, 620, 130, 0, 0.24f))
            .At(0, furled with { Y = 0, Lean = 40 }).At(0.04f, swallowDive with { Stretch = -0.2f, Spin = -8, Cloth = "plane" })
            .At(0.26f, swallowDive with { Stretch = 0, Spin = 4, Cloth = "plane" })
            .At(0.27f, swallowDive).At(0.35f, leaping with { Open = 0, FarArm = (110, 10), Tool = 40 }),
        QuickMotion("MiniDash", 0.22f).Moving(0, 1800, 1).Smearing(0.03f, new(Streak, -170, 300, 480, 170))
            .At(0, folded)
            .At(0.06f, swallowDive)
            .At(0.14f, swallowDive)
            .At(0.22f, leaping with { Open = 0, FarArm = (110, 10), Tool = 40 }),
    ];
}
