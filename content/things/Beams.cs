namespace Brondelix.Content;

/// Beams of light, and the lenses that send them. A burning beam ends at the first thing in its way, even at a hero: others are safe behind him.
public static class Beams
{
    const float Width = 2.6f;                           // units: a burning beam, with its soft rims
    const float BiteDepth = 1.2f;                       // units that a beam reaches into what it meets
    const float WarmUpTime = 1;                         // seconds for which a new beam shines before it burns
    const float Down = 0.75f;                           // share of a full turn: straight down

    [KeepOnReset] static readonly Material hotMaterial = MaterialOf("beams/ray"), friendlyMaterial = MaterialOf("beams/ribbon");

    static readonly LayerMask blockingLayers = LayerMask.Of(Layers.Ground, Layers.SecondaryGround, Layers.Player);

    static Material MaterialOf(string art) => new("Sprite") { Name = art, Texture = Drawings.Art(art).texture };

    /// A lens that hangs under a ceiling and swings to and fro for ever, by `sweep` degrees to either side. Its origin is its middle.
    public static SceneObject CeilingLens(float sweep = 36, float seconds = 3.5f) => Burning("CeilingLens", sweep, seconds, lens => lens
        .Child("Art", o => o.Turned(180).At(0, 0, -0.1f).Drawn("beams/lens")));

    /// A swinging lens that sleeps until a hero comes within `near` units. Its origin is its joint.
    public static SceneObject HotSpot(float sweep = 36, float seconds = 3.5f, float near = 50) => Burning("HotSpot", sweep, seconds, lens => lens
        .Child("Asleep", o => o.Turned(180).At(0, 0, -0.1f).Drawn("beams/hot-spot"))
        .Child("Awake", o => o.Turned(180).At(0, 0, -0.1f).Drawn("beams/hot-spot-on").Off()))
        .Tuned<ThrowLaser>(t => (t.laserBehavior, t.maxPlayerDistance) = (ThrowLaser.LaserBehavior.loopWhenPlayerNear, near));

    /// A cardboard tree that stands on the ground. It stops beams, so heroes behind it are safe.
    /// The level has to move it.
    public static SceneObject CardboardFlat() => Template("Flat").OnLayer(Layers.SecondaryGround)
        .With<BoxCollider>(c => (c.size, c.offset) = (new(9, 14.5f), new(0, 7.3f)))
        .Child("Art", o => o.At(0, 0, 0.35f).Drawn("beams/flat-tree").Sways(degrees: 2, seconds: 0.7f));

    /// The angle of a beam that swings there and back. With `turnedRound`, it starts on the other side.
    public static Curve Sweep(float degrees, bool turnedRound = false)
    {
        float aside = (turnedRound ? -degrees : degrees) / 360;
        return new(new CurveKey(0, Down - aside), new(0.5f, Down + aside), new(1, Down - aside));
    }

    static SceneObject Burning(string name, float sweep, float seconds, Action<SceneObject> looks)
    {
        var lamp = Template(name);
        var beam = lamp.Beam(width: 0, hotMaterial, Color.White, heat => heat.OnLayer(Layers.DamageToPlayer).Off()
            .With<DamageTrigger>(t => (t.layers, t.targetType, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), DamageTrigger.TargetType.Players, 4)));
        beam.laserSizeOffset = BiteDepth;
        beam.target.Object.Child("Burns", Burning);
        looks(lamp.Transform.Find("Lens").Object.Turned(180));          // points down until its beam turns it
        lamp.Transform.Find("Light").Object.Off();
        bool sleeps = lamp.Transform.Find("Lens/Asleep") != null;
        Clip wakes = Waking(sleeps), goesOut = GoingOut(sleeps);
        return lamp.With<ClipPlayer>(p => (p.clips, p.autoplay) = ([wakes, goesOut], false)).With<ThrowLaser>(t =>
        {
            (t.adaptLaser, t.toEnable) = (beam, lamp.Transform.Find("Light").Object);
            (t.raycastMask, t.checkOneWay, t.maxLaserDistance) = (blockingLayers, true, 70);
            (t.angleDuringTime, t.duration) = (Sweep(sweep), seconds);
            (t.toPlayAnim, t.animOnEnable, t.animOnDisable) = (lamp.Get<ClipPlayer>(), wakes.Name, goesOut.Name);
        });
    }

    static void Burning(SceneObject o) => o.Off().With<ParticleSystem>(p =>
    {
        (p.inWorldSpace, p.shape, p.radius, p.rate) = (true, ParticleShape.Circle, 0.8f, 26);
        (p.startSpeed, p.gravity, p.drag) = (new(5, 16), new(0, 16, 0), 2.5f);
        (p.lifetime, p.startSize, p.startColor, p.otherColor) = (new(0.3f, 0.7f), new(0.4f, 0.9f), Color.Hex("#ffd76a"), Color.Hex("#ff6a3a"));
        (p.sprites, p.sizeOverLife, p.order) = ([Drawings.Art("souls/spark")], Curve.Line(0, 1, 1, 0), 3);
    });

    // A new beam is thin: it shows for a second before it burns.
    static ObjectClip Waking(bool sleeps)
    {
        var clip = new ObjectClip("Wakes", WarmUpTime + 0.2f).Switch("Lens/Heat", (0, false), (WarmUpTime, true)).Switch("Light/End/Burns", (0, false), (WarmUpTime, true))
            .Field<LineRenderer>("Lens", "width", (0, 0.2f), (0.8f * WarmUpTime, 0.8f), (WarmUpTime, 1.4f * Width), (WarmUpTime + 0.2f, Width))
            .Scale("Light/End", (0, 0.3f, 0.3f), (0.8f * WarmUpTime, 0.4f, 0.4f), (WarmUpTime, 1.3f, 1.3f), (WarmUpTime + 0.2f, 0.9f, 0.9f));
        return sleeps ? clip.Switch("Lens/Asleep", (0, false)).Switch("Lens/Awake", (0, true)) : clip;
    }

    static ObjectClip GoingOut(bool sleeps)
    {
        var clip = new ObjectClip("GoesOut", 0.25f).Switch("Lens/Heat", (0, false)).Field<LineRenderer>("Lens", "width", (0, Width), (0.2f, 0))
            .Switch("Light", (0.2f, false));
        return sleeps ? clip.Switch("Lens/Asleep", (0, false), (0.2f, true)).Switch("Lens/Awake", (0, true), (0.2f, false)) : clip;
    }

    /// Friendly light that comes out of an object. `heat` sets what it does to those it touches.
    public static ThrowLaser Ribbon(this SceneObject o, float width, float length, Color color, Action<SceneObject> heat)
    {
        var beam = o.Beam(width, friendlyMaterial, color, heat);
        return o.Add<ThrowLaser>(t =>
        {
            (t.laserBehavior, t.adaptLaser, t.toEnable) = (ThrowLaser.LaserBehavior.AngleSet, beam, o.Transform.Find("Light").Object);
            (t.raycastMask, t.maxLaserDistance) = (LayerMask.Of(Layers.Ground), length);
        });
    }

    // A beam begins at "Lens" and burns along "Heat". "Light", with its "End", is on while the beam shines.
    static AdaptLaser Beam(this SceneObject o, float width, Material paint, Color color, Action<SceneObject> heat)
    {
        var lens = new SceneObject("Lens", o.Transform).With<LineRenderer>(l =>
        {
            (l.inWorldSpace, l.Count, l.width, l.order) = (false, 2, width, 1);
            (l.SharedMaterial, l.color) = (paint, new(new ColorStop(0, color), new ColorStop(1, color)));
        });
        var hot = new SceneObject("Heat", lens.Transform).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(0.35f * (width > 0 ? width : Width), 1), true));
        heat(hot);
        var end = new SceneObject("Light", o.Transform)
            .Child("End", at => at.Scaled(0.9f, 0.9f)
                .With<SpriteRenderer>(s => (s.sprite, s.order, s.color) = (Drawings.Art("fight/spark"), 3, color))).Transform.Find("End");
        return o.Add<AdaptLaser>(a => (a.startTransform, a.target, a.laserCollider) = ([lens.Transform], end, hot.Get<BoxCollider>()));
    }
}
