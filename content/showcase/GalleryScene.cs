using Tavik.Visual;
using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Heroes or creatures side by side on three shelves of turf, at three sizes: close by, as in play, and as small as they ever get.
public sealed class GalleryScene : ContentPart
{
    static readonly (float y, float size)[] shelves = [(1000, 2), (540, 1.1f), (300, 0.4f)];

    const int PerRow = 10;                          // creatures on a shelf; the others come when somebody presses the down button

    /// Tall and small creatures take turns. Those not named here stand at the end.
    static readonly string[] creatures = ["Beetle", "Fry", "Snail", "FryStriped", "Guard", "Wasp", "Thistle", "FryDotted", "Caller"];

    public override void Add(Pack pack)
    {
        pack.Scene("Gallery", () => Make(Cast.Heroes));
        pack.Scene("CreatureGallery", () => Make([.. creatures.Union(Cast.Creatures)]));
    }

    static void Make(string[] names)
    {
        FarScenery.Sky();
        foreach (var (y, size) in shelves) Shelf(y, 0.2f + 0.16f * size);
        Place("Managers").With<DelayableManager>();
        var label = Place("Label", 0, 25).With<Text>(t =>
        {
            t.size = 2.4f;
            (t.color, t.outlineColor, t.outlineWidth) = (Color.Hex("#fff6d8"), Color.Hex("#2a1b42"), 0.14f);
        });
        var gallery = Place("Gallery").With<AnimationGallery>(g =>
        {
            g.clips = [.. names.SelectMany(name => Cast.Make(name).Motions).Select(motion => motion.Name).Distinct()];
            g.label = label.Get<Text>();
        });
        var plane = new Plane("Folk", 0);
        foreach (string[] company in names.Chunk(PerRow))
            gallery.Child("Company", together =>
            {
                if (company[0] != names[0]) together.Off();
                foreach (var (y, size) in shelves)
                    foreach (var (i, name) in company.Index())
                    {
                        var at = plane.ToWorld(150 + i * 1600f / (company.Length - 1), y + 2);
                        together.Child(name, o => o.At(at.X, at.Y, -0.1f * i).Scaled(size, size).Shows(name).With<GalleryFigure>());
                    }
            });
        Place("Camera", 0, 0, Plane.CameraZ).Tagged("MainCamera")
            .With<Camera>(c => (c.fieldOfView, c.near, c.far) = (Plane.FieldOfView, 1, 5000))
            .With<RenderFinalComposition>();
    }

    static void Shelf(float y, float size)
    {
        var earth = new Plane("Shelf", 0.6f);
        float thick = 90 * size;
        earth.Fill("ground/fill", earth.Area($"M-40 {y}H1960V{y + thick}H-40Z"), size);
        earth.Band("ground/under", $"M-40 {y + thick}H1960", size);
        earth.Band("ground/top", $"M-40 {y}H1960", size);
    }
}
