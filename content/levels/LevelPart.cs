namespace Brondelix.Content;

/// The tools that levels are laid out with. Places are in units: x along the way, y above the ground at its start.
public abstract partial class LevelPart(string scene) : ContentPart
{
    public string Scene => scene;

    public const float PixelsPerUnit = 20, Horizon = 850;   // pixels in a unit; pixels from the top of a drawing down to the ground at the level's start

    protected Plane back, things, front;                    // behind the heroes, among them, in front of them
    protected Plane ropes;                                  // between trunks and leaves: their ends are hidden in the crowns

    /// World position of the middle of the picture that the level is laid out on, 1920 x 1080 pixels large.
    /// A boss arena sets another middle while its parts are laid out.
    public static Vector2 SceneryMiddle { get; protected set; }

    public static float X(float x) => 960 + x * PixelsPerUnit;
    public static float Y(float y) => Horizon - y * PixelsPerUnit;
    public static Vector2 World(float x, float y) => SceneryMiddle + new Vector2(x, y + 27 - Horizon / PixelsPerUnit);
    public static Vector2 World((float x, float y) place) => World(place.x, place.y);

    public sealed override void Add(Pack pack) => pack.Scene(scene, () =>
    {
        terrains.Clear();
        MakePlanes();
        Make();
        FinishLayout();
        ListOptionalArt();
        if (Scenes.FindFirst<CheckPoint>() != null) BuildAIWays(pack);
    });

    /// Lays the level out.
    protected abstract void Make();

    // Lists decoration that the level can do without, such as far land, leaves close to the camera and fireflies. Developer tools can hide it.
    static void ListOptionalArt()
    {
        SceneObject[] floating =
            [.. Scenes.FindAll<ParticleSystem>().Select(drift => drift.Object)
                .Where(thing => thing.Transform.Parent == null && thing.GetAll<Component>().Length == 2)];
        Place("Luxuries").With<OptionalArtList>(l => l.optionalGO = [.. Plane.OptionalArt, .. floating]);
    }

    // Builds the paths for foes and for heroes without a player. Between the first and the last safe place they should get everywhere.
    static void BuildAIWays(Pack pack)
    {
        const float tall = 100;                             // units above the highest safe place: nobody needs a way to anything higher, such as the top of a fence
        foreach (var curve in Scenes.FindAll<QuorCurveToBoxCollider>(true)) curve.BeforeStoring();       // this makes the ground of the curve
        var ways = new WayBuilder([.. Puppets.Cast.Heroes]);
        ways.ConnectSpots();
        ways.AddToScene();
        var safe = Scenes.FindFirst<RespawnPath>().pathPoints;
        var ridden = Scenes.FindAll<Kennel>(true).Select(post => post.Transform.Position.Flat());             // heroes ride to these posts on a beast, and go on from there on foot
        var missed = ways.Unreached([safe[0], .. ridden])
            .Where(at => at.X > safe.Min(place => place.X) && at.X < safe.Max(place => place.X) && at.Y < safe.Max(place => place.Y) + tall);
        pack.ReportUnreachable(Scenes.Active.Name, [.. missed.Select(at => at - World(0, 0))]);
    }

    /// Called once the whole level is laid out.
    protected virtual void FinishLayout() { }

    protected virtual void MakePlanes()
    {
        ropes = new("Ropes", 2.6f, true);
        (back, things, front) = (new("Behind", 0.9f, true), new("Things", 0.2f, true), new("Before", -0.6f, true));
        foreach (var plane in new[] { back, things, front }) plane.AddRimLight("#ff9a5a", 0.5f, -2, -2);
    }

    public static SceneObject At(string name, float x, float y = 0, float z = 0) => Place(name, World(x, y).X, World(x, y).Y, z);

    /// Puts a copy of a template into the level, at the same depth as the heroes.
    public static SceneObject Put(SceneObject template, float x, float y = 0)
    {
        var thing = EngineObject.Copy(template, World(x, y).WithZ(Plane.PlayDepth), Quaternion.Identity);
        thing.Name = template.Name;
        return thing;
    }

    /// Whether the lanterns in this level's trees stay dark until a light near them is lit.
    protected virtual bool IsDark => false;

    protected Tree GrowTree(float x, float y, bool twisted = false, bool flip = false, int storeys = 4) => new(ropes, x, y, twisted, flip, storeys, IsDark);

    public static SceneObject Solid(string name, float x, float y, float width, float height, int layer = Layers.Ground)
    {
        var at = World(x, y);
        return Place(name, at.X, at.Y).OnLayer(layer).With<BoxCollider>(c => c.size = new(width, height));
    }

    /// A fence that nobody can climb, for the end of the level.
    protected void Fence(float x, float y)
    {
        Solid("Fence", x, 200, 3, 600).Tagged(GroundTags.NotWall);
        for (int i = -1; i < 2; i++) things.Put("things/gate", X(x + i), Y(y - 0.2f));
    }

    /// Brightens heroes in a stretch where they are seen against the night.
    protected static void BrightenHeroes(float from, float to) => Place("Dark stretch").With<DarkStretch>(d => (d.from, d.to) = (from, to));

    protected const float VeilFadeLength = 20;  // units over which a veil thins out, at its ends and at its top

    /// Coloured air over a stretch of the way. Add a `Gloom` component to the object, and heroes and lamps light up the air around them.
    protected static SceneObject Veil(string name, float z, float from, float to, float top, string color, float thick)
    {
        const float bottom = -60;               // units
        var air = new Material("Gloom") { Name = name, Color = Color.Hex(color).WithAlpha(thick) };
        air.Set("_Stretch", new Vector4(from, to, World(0, top).Y, VeilFadeLength));
        var plane = new Plane(name, z, true);
        return plane.Fill("ground/fill", plane.Area($"M{X(from)} {Y(top)}H{X(to)}V{Y(bottom)}H{X(from)}Z"), own: air);
    }

    public static SceneObject Zone(string name, float x, float y, float width, float height)
    {
        var zone = Solid(name, x, y, width, height, Layers.LevelDesign);
        zone.Get<BoxCollider>().IsTrigger = true;
        return zone;
    }

    /// A shelf to stand on, to jump through and to drop down from. Its ends stop nobody.
    public static SceneObject Shelf(string name, float x, float y, float width) =>
        Solid(name, x, y - 0.4f, width, 0.8f).With<PlatformEffector>(p => p.arc = 150).With<GroundFXInfo>(g => g.type = "Wood");

    /// Adds a drawing that goes wherever the object does.
    protected SceneObject WithArt(SceneObject by, string art, float x, float y, float size = 0.5f, bool flip = false, float angle = 0)
    {
        front.Put(art, X(x), Y(y), size, flip, angle).Transform.SetParent(by.Transform);
        return by;
    }

    protected static SceneObject Moving(SceneObject thing, Vector2 way, float seconds, float wait = 1, float delay = 0) => thing
        .With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true))
        .With<Shuttle>(s => (s.way, s.outwardTime, s.back, s.waitAtEnd, s.waitAtStart, s.delay) = (way, seconds, seconds, wait, wait, delay));

    /// A moving shelf that takes along whoever stands on it.
    protected static SceneObject Ferry(float x, float y, float width, Vector2 way, float seconds) =>
        Moving(Shelf("Ferry", x, y, width).Tagged(GroundTags.MovingPlatform), way, seconds).With<RegisterControllers>()
            .With<ApplySimilarForces>(a => a.preventsSlipping = true);
}
