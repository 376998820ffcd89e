namespace Brondelix.Content;

// A dark cupboard. The game makes heroes run through it, and they aren't alone in there.
public sealed partial class PostTower
{
    const float In = 150, Out = 210;            // x of the cupboard's doors
    const float CupboardHeight = 35;

    void Cupboard()
    {
        const float middle = (In + Out) / 2;
        Zone("Passage", middle, BenchHeight + 20, Out - In - 4, 40)
            .With<FastRunTransition>(p =>
                (p.leftTarget, p.rightTarget, p.speedRatio) = (At("Left", In - 4, BenchHeight).Transform, At("Right", Out + 4, BenchHeight).Transform, 0.7f));
        Solid("Lid", middle, BenchHeight + CupboardHeight + 40, Out - In + 5, 80).Tagged(GroundTags.NotWall);
        Coats();
        OnlyEyes(middle);
        pips.Arc(4, (170, BenchHeight), (194, BenchHeight)).Large(202, BenchHeight + 5);
        Put(Refills.Heart(), 216, BenchHeight + 4);
        Heroes.Lantern(1, 222, BenchHeight);
    }

    static void Coats()
    {
        var cupboard = new Plane("Cupboard", 2.4f, true, "glasshouse");
        cupboard.Put("post/cupboard", X(In - 2.5f), Y(BenchHeight), 1);
        cupboard.Put("post/cupboard-inside", X(In), Y(BenchHeight + CupboardHeight), 1);
        var coats = new Plane("Coats", 1.6f, true, "glasshouse");
        foreach (var (coat, x, tint) in new[]
        {
            (2, 156f, "#3a2c50"), (4, 163.5f, "#4a3a58"), (1, 171, "#3a3458"), (3, 186, "#4a3c68"), (2, 194, "#6a4a60"), (1, 199.5f, "#7a8aa0"),
            (3, 206, "#b8a8c0"),
        })
            coats.Put("post/coat-" + coat, X(x), Y(BenchHeight + 30.5f), 0.6f).Tuned<SpriteRenderer>(s => s.color = Color.Hex(tint))
                .With<Sway>(s => (s.degrees, s.seconds) = (7, 2.2f));
        var doors = new Plane("Doors", 0.5f, true, "glasshouse");
        doors.Put("post/cupboard-door-open", X(In - 1), Y(BenchHeight), 0.62f, flip: true);
        doors.Put("post/cupboard-door-open", X(Out + 1), Y(BenchHeight), 0.62f);
    }

    // Only eyes are seen in the dark. There is one pair too many, and it sneezes.
    static void OnlyEyes(float middle)
    {
        var dark = new Plane("Dark", -0.9f, true, "glasshouse");
        dark.Put("post/dark", X(In), Y(BenchHeight), 1);
        string[] heroes = ["rasko/eye-open", "yestin/eye-open", "borrak/eye-angry", "pellwin/eye-open"];
        var cupboard = At("Cupboard", middle, BenchHeight);
        SceneObject[] eyes = [.. heroes.Select(pair => At("Eyes", middle, BenchHeight, -1.1f).Child("Pair", o => o.Drawn("heroes/" + pair)).Off())];
        cupboard.With<DarkCupboard>(d => (d.width, d.eyes) = (Out - In, eyes));

        var stranger = At("Stranger", 184, BenchHeight + 11, -1.1f).Child("Eyes", o => o.Drawn("glasshouse/post/strange-eyes"))
            .Child("Sneeze", o => o.At(-5, -4).Drawn("glasshouse/post/sneeze").Off());
        var sneezing = new ObjectClip("On", 4)
            .Scale("Eyes", (0, 1, 1), (0.15f, 1, 0.1f), (0.3f, 1.2f, 1.2f), (0.55f, 1.25f, 1.25f), (0.6f, 1, 0.1f), (1, 1, 0.1f), (1.1f, 1, 1),
                (2.4f, 1, 1), (2.5f, 1, 0.1f), (2.6f, 1, 1), (4, 1, 1))
            .Place("Eyes", (0, 0, 0), (0.55f, 0, 1.4f), (0.65f, -1.6f, -1.6f), (1, 0, 0)).Switch("Sneeze", (0, false), (0.6f, true), (1.2f, false));
        When(Reached(Zone("He sneezes", 172, BenchHeight + 10, 4, 20)))
            .Then(stranger.WithOnOffClips(sneezing, "Potman_Sneeze", new ObjectClip("Off", 0.1f), ""), stays: true);
    }
}
