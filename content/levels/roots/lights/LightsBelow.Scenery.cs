namespace Brondelix.Content;

// What is only looked at: who sleeps in the street, what its houses are from behind, and the wide lake.
public sealed partial class LightsBelow
{
    const float Journey = (End - Start) * Unit;

    void Scenery()
    {
        ThirdWorld.Light(Start, End);
        var watch = ThirdWorld.Depths(Journey, watchX: 900);
        ThirdWorld.Roots(Start - 60, 590, Floor);
        ThirdWorld.Roots(1120, End + 60, Floor);
        Evening.Pollen(Start - 60, End + 60, 20, 140);
        ThirdWorld.Roof((-140, 60), (60, 66), (140, 110), (200, 140), (432, 134), (600, 112), (700, 60), (1060, 60), (1300, 80));
        new Terrain(GroundKit.Roots, deepest: 1500).Lay(ground);
        Houses();
        Backs();
        Shore();
        // The town in the watch has its own hours.
        watch.Child("Thirteen", o => o.At(0, 0, -0.01f).Scaled(0.9f, 0.9f).Drawn("lights/watch-strikes").Off());
        When(Past(470)).Then(watch.Transform.Find("Thirteen").Object.Switched(), stays: true);
    }

    static readonly (string house, float x, float size)[] houses =
        [("bottle", 318, 0.56f), ("acorn", 337, 0.6f), ("cap", 353, 0.6f), ("thimble", 369, 0.6f), ("shell", 386, 0.66f), ("bottle", 404, 0.6f),
            ("thimble", 420, 0.5f)];

    void Houses()
    {
        Plane street = new("Houses", 3.2f, true, "lights"), signs = new("Signs", 1.6f, true, "lights");
        street.Mist("#2a4a9a", 0, 1, 0.14f, 0.14f);
        foreach (var (house, x, size) in houses) street.Put("houses/" + house, X(x), Y(Floor(x) - 0.5f), size);
        signs.Put("quiet-sign", X(323), Y(Floor(323)));
        signs.Put("washing", X(394), Y(Floor(394) + 13)).With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 4));
        foreach (float x in new[] { 318f, 404 }) signs.Put("smoke", X(x + 3), Y(Floor(x) + 26)).With<Sway>(s => (s.degrees, s.seconds) = (4, 5));
    }

    // All of it is cardboard, and somebody lives in it.
    static void Backs()
    {
        var flats = new Plane("Flats", 0.45f, true, "lights");
        flats.Mist("#1a1f5c", 0, 1, 0.25f, 0.25f);
        foreach (var (x, y) in new[] { (456f, -14f), (478, -12), (530, -14), (572, -12), (470, -46), (520, -46), (585, -46) })
            flats.Put("flat-back", X(x), Y(y), 0.5f, flip: x % 4 == 0);
    }

    static void Shore()
    {
        Plane posts = new("Rail posts", 0.9f, true, "lights"), lake = new("On the lake", 0.8f, true, "lights");
        posts.Rim("#9ff3dc", 0.5f, -3, 2);
        foreach (float x in new[] { 704f, 808, 900, 970, 1050 })
        {
            float tall = RailAt(x) - Lake + 1;
            posts.Put("rail-post", X(x), Y(RailAt(x)), 0.5f).Transform.LocalScale *= new Vector3(1, tall / 18.5f, 1);
        }
        foreach (float x in new[] { 770f, 940 }) lake.Put("nutshell-boat", X(x), Y(Lake)).With<Sway>(s => (s.degrees, s.lift, s.seconds) = (3, 0.3f, 4));
    }
}
