namespace Brondelix.Content.Puppets;

// How it guards, reels and falls.
public partial class Beetle
{
    static Pose Hurt => stand with { Eyes = "eye-hurt", Mouth = "mouth-3" };
    static Pose Guard => stand with { X = -8, Y = -18, Lean = 16, Nod = 14, Near = (40, 70), Far = (70, 20), NearFoot = (-50, 0), FarFoot = (50, 0), Eyes = "eye-angry" };
    static Pose Flailing(float side) => Hurt with { Near = (110 + 30 * side, 10), Far = (120 - 30 * side, 10), NearFoot = (-10, 24 + 16 * side, 20), FarFoot = (60, 30 - 16 * side, 30), Open = 0.8f };

    static IEnumerable<Motion> Wounds =>
    [
        new Motion("LightHit", 0.24f).Quick(2.4f)
            .At(0, stand with { X = -6, Y = -12, Stretch = -0.1f, Nod = -6, Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(0.24f, stand with { Eyes = "eye-angry" }),

        new Motion("Tumble", 0.5f).Quick(2)
            .At(0, Flailing(1) with { Stretch = 0.14f, Nod = -35, Spin = -12 })
            .At(0.25f, Flailing(-1) with { Nod = -20, Spin = -42 })
            .At(0.5f, Flailing(1) with { Nod = 0, Spin = -55 }),

        new Motion("GetUp", 0.4f).Quick(2.2f)
            .At(0, Hurt with { Y = -34, Lean = -20, Stretch = -0.2f, Near = (80, 10), Far = (100, 10), Open = 0.5f })
            .At(0.2f, stand with { Y = -20, Lean = 26, Nod = 24, Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(0.4f, stand with { Eyes = "eye-angry" }),

        // over it goes, legs in the air
        new Motion("Death", 0.7f).Quick(2)
            .At(0, Flailing(1) with { Stretch = 0.14f, Nod = -40, Spin = -10 })
            .At(0.25f, Flailing(-1) with { Spin = -70 })
            .At(0.45f, Flailing(1) with { Spin = -95, Eyes = "eye-closed" })
            .At(0.7f, Flailing(-1) with { Spin = -90, Eyes = "eye-closed" }),

        // little life left: it hangs and pants
        new Motion("Spent", 0.6f, loops: true)
            .At(0, Hurt with { Y = -16, Lean = 30, Nod = 34, Near = (14, 4), Far = (26, 4), Mouth = "mouth-2" })
            .At(0.3f, Hurt with { Y = -24, Lean = 38, Stretch = -0.07f, Nod = 44, Near = (22, 0), Far = (34, 0) }),

        new Motion("Defend", 1.2f, loops: true).Blink(0.8f).At(0, Guard).At(0.6f, Guard with { Y = -22, Stretch = -0.03f }),

        new Motion("BreakDefend", 0.9f).Quick(2)
            .At(0, Hurt with { X = -16, Lean = -20, Nod = -30, Near = (130, 10), Far = (170, 0), Open = 0.6f })
            .At(0.6f, Hurt with { X = -10, Y = -8, Lean = -8, Nod = -10, Near = (100, 30), Far = (150, 10), Mouth = "mouth-2" })
            .At(0.9f, stand with { Eyes = "eye-angry" }),
    ];
}
