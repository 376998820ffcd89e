namespace Brondelix.Content;

/// An evening meadow with a row of stations, at each of which something can be tried.
public abstract class Showground(string sceneName) : LevelPart(sceneName)
{
    protected readonly List<((float x, float y) place, string name)> stations = new();

    /// Adds a station: its sign, and the place to which the page down key brings heroes.
    protected void Station(float x, float y, string title, string hint)
    {
        stations.Add(((x, y), title));
        var sign = things.Put("things/sign", X(x - 5), Y(y));
        var at = World(x - 5, y + 6.3f);
        Place("Sign", at.X, at.Y, sign.Transform.Position.Z - 0.005f)
            .Child("Title", o => o.At(0, 0.75f).With<Text>(t =>
            {
                (t.text, t.size) = (title, 1.3f);
                (t.color, t.outlineWidth, t.smallestSize) = (Color.Hex("#573a6b"), 0, 1.3f);
            }))
            .Child("Hint", o => o.At(0, -0.95f).With<Text>(t =>
            {
                (t.text, t.size) = (hint, 0.95f);
                (t.color, t.outlineWidth) = (Color.Hex("#8a2450"), 0);
            }));
    }

    /// Adds a figure of a hero in one of his skins. When somebody walks up to it, that hero puts on the skin.
    protected void AddFigure(int hero, int skin, float x, float y)
    {
        string name = Puppets.Cast.Heroes[hero];
        var figure = back.PutCharacter(name, "Idle", X(x), Y(y)).With<SkinChanger>(s => (s.playerprefabIndex, s.allSkinData) = (hero, Skins.Of(name)));
        Zone("Wardrobe", x, 3, 3, 6).With<Wardrobe>(w => (w.figure, w.skin) = (figure.Get<SkinChanger>(), skin));
    }

    /// Heroes begin at the first station, and the page down key brings them to the next.
    protected void SetUpTour(float length)
    {
        AddGuide();
        LevelCamera.Place(0, LevelCamera.HeightOverHeroes, "Orchard", (-50, 0), (length, 0));
    }

    protected void AddGuide()
    {
        Heroes.Start(stations[0].place, [.. stations.Select(each => each.place)]);
        Place("Guide").With<YardGuide>(g => (g.stations, g.names) = ([.. stations.Select(each => World(each.place))], [.. stations.Select(each => each.name)]));
    }

    /// Adds wind in a box, with leaves that show it.
    protected static void WindBox(float x, float y, float width, float height, Vector2 way, float force)
    {
        var zone = Zone("Wind", x, y, width, height).With<Wind>(w =>
        {
            (w.direction, w.force) = (way, force);
            (w.massIndependent, w.disableInputOnPlayer) = (true, false);
        });
        zone.With<ParticleSystem>(p =>
        {
            (p.shape, p.shapeSize) = (ParticleShape.Box, new(width, height, 0));
            (p.prewarmed, p.duration) = (true, 2);
            (p.rate, p.lifetime) = (14, new(0.8f, 1.4f));
            (p.startSpeed, p.startSize) = (0, new(0.5f, 1.1f));
            p.gravity = way.WithZ(0) * 24;
            p.sizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.3f, 1), new CurveKey(0.7f, 1), new CurveKey(1, 0));
            p.sprites = [Drawings.Art("effects/leaf-1"), Drawings.Art("effects/leaf-2"), Drawings.Art("effects/leaf-3")];
        });
    }

    protected void Lantern(float x, float y)
    {
        back.Band("things/rope", $"M{X(x)} {Y(y + 40)}V{Y(y)}", 0.25f);
        back.Put("things/glow", X(x), Y(y - 3.5f), 0.8f);
        back.Put("things/lantern", X(x), Y(y), 0.42f).With<Sway>();
    }
}
