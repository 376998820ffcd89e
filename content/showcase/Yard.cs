namespace Brondelix.Content;

/// A showground that places its stations from left to right by itself. The page down key leads to the next.
public abstract class Yard(string sceneName) : Showground(sceneName)
{
    protected const string LevelOfPickups = "Orchard"; // pips and keys here count as that level's

    protected float length;                         // units that the stations take so far
    protected readonly List<List<(float x, float y)>> land = [[(-120, 0)]];     // the ground so far; stations may add hills and pits to it

    /// The stations from left to right. Each is a method that begins by calling `Station`.
    protected abstract Action[] Stations { get; }

    protected override void Make()
    {
        Managers.Make().Get<StandaloneStart>().levelOfPickups = LevelOfPickups;
        Place("Skills").With<AllPowersLearned>();
        foreach (var station in Stations) station();
        Background(length);
        land[^1].Add((length + 80, 0));
        Lawn([.. land.Select(stretch => stretch.ToArray())]);
        Fence(-30, 0);
        Fence(length, 0);
        SetUpTour(length);
    }

    /// Adds a station on the next stretch of the yard, and returns the x where that stretch begins.
    protected virtual float Station(float width, string title, string hint)
    {
        float x = length;
        length += width;
        Station(x, 0, title, hint);
        return x;
    }

    /// A lamp that is lit while it is activated. With a `burnTime`, it goes out by itself, so that it flashes at each activation.
    protected SignalLamp Lamp(float x, float y = 17, string name = "Lamp", float burnTime = 0)
    {
        back.Band("things/rope", $"M{X(x)} {Y(y + 40)}V{Y(y)}", 0.25f);
        var lamp = At(name, x, y, 0.8f);
        var glow = new SceneObject("Glow", lamp.Transform).At(0, -2.6f).Scaled(0, 0)
            .Child("Light", o => o.Scaled(1.9f, 1.9f)
                .With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial) = (Drawings.Art("orchard/things/glow"), FarScenery.Shine(1))));
        var skin = new SceneObject("Skin", lamp.Transform).At(0, 0, -0.01f).Scaled(0.72f, 0.72f).Drawn("orchard/things/lantern", Heroes.Unlit);
        return lamp.Add<SignalLamp>(l =>
            (l.skin, l.glow, l.dark, l.burnTime, l.sound) = (skin.Get<SpriteRenderer>(), glow.Transform, Heroes.Unlit, burnTime, "Lever_Switch"));
    }

    /// A word that hangs in the air.
    protected static void Caption(float x, float y, string words) =>
        At("Caption", x, y, 0.5f).With<Text>(t => (t.text, t.size, t.color) = (words, 1.5f, Color.Hex("#fff3cf")));

    /// Switches its targets on and off. They begin off.
    protected static EnableActivable Enabler(params EngineObject[] targets) => Place("Enabler").Add<EnableActivable>(e => e.references = targets);

    /// Makes a prop blink after a while, and then vanish.
    protected static SceneObject Fleeting(SceneObject prop) => prop.With<DisablerByTime>(d =>
    {
        (d.toRelease, d.toDisable, d.fxOnRelease) = (d.Object, [d.Transform.Find("Art").Object], FightEffects.Knock);
        (d.firstDisableTime, d.releaseAfter) = (2, 4);
        (d.disableDuration, d.disableEveryDisableDuringTime) = (0.1f, Curve.Line(0, 0.4f, 1, 0.05f));
    });

    /// A star slice that can hop, and that rocks while its animator's parameter is on.
    protected static SceneObject AnimatedAppleSlice(float x)
    {
        var graph = new AnimatorGraph { Name = "Slice" }.Bool("Rocks");
        var layer = graph.Layer("Base");
        layer.State("Rest", new ObjectClip("Rest", 1).Turn("Art", (0, 0)).Place("Art", (0, 0, 0))).To("Rock").When("Rocks");
        layer.State("Rock", new ObjectClip("Rock", 0.6f, true).Turn("Art", (0, 0), (0.15f, 40), (0.45f, -40), (0.6f, 0))).To("Rest").When("Rocks", false);
        layer.State("Hop", new ObjectClip("Hop", 0.7f).Place("Art", (0, 0, 0), (0.35f, 0, 9), (0.7f, 0, 0))).To("Rest").AtEnd();
        return At("Slice", x, 2.4f, 0.5f).Child("Art", o => o.Drawn("orchard/things/star-slice")).With<Animator>(a => a.graph = graph);
    }
}
