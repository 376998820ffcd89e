using Tavik.Visual;

namespace Brondelix.Content;

/// The lighting of places. A level has one of these looks as its own, and others in zones: `Ambience.Zone(Ambience.Grove, 460, 10, reach: 60)`.
public static class Ambience
{
    /// The orchard's evening, in the colours of the drawings. The background is slightly blurred.
    public static readonly ArtSetting Dusk = MakeLook("Dusk", a => (a.backBlurIteration, a.backBlurOffset) = (2, 0.4f));

    /// Under a roof, half in the dark: blue, which makes lamps look warmer.
    public static readonly ArtSetting Rafters = MakeLook("Half-dark rafters", a =>
    {
        (a.skyColor, a.topColor) = (Color.Hex("#0f3452"), Color.Hex("#0a1a3a50"));
        a.hotspotColor = Color.Hex("#ffe0a014");
        (a.backBlurIteration, a.backBlurOffset) = (2, 0.6f);
    });

    /// Blue, under a moon that stays off screen.
    public static readonly ArtSetting Night = MakeLook("Night", a =>
    {
        a.lutTexture = new ColorGrade("Night") { Dark = "#060a26", Middle = "#3a4a86", Bright = "#dcebff", Saturation = 0.7f, StrongColorsKept = 0.75f }.MakeTexture();
        (a.topColor, a.hotspotColor) = (Color.Hex("#0a0e3a80"), Color.Hex("#7fa0e03c"));
        (a.backBlurIteration, a.backBlurOffset) = (3, 0.8f);
    }, ("#1c2a6a00", 0), ("#24357a66", 0.3f), ("#2c3f8a99", 1));

    /// Under leaves: green, dim, with spots of sun that wander.
    public static readonly ArtSetting Grove = MakeLook("Grove", a =>
    {
        a.lutTexture = new ColorGrade("Grove") { Dark = "#04140f", Middle = "#5f8568", Bright = "#f4ffd0", Saturation = 0.85f }.MakeTexture();
        a.bottomColor = Color.Hex("#06281c70");
        AddCloudShadows(a, "#2f5a48", 2.2f, -0.55f, new(0.008f, 0.003f));
        (a.backBlurIteration, a.backBlurOffset) = (3, 0.9f);
    }, ("#7fb08000", 0), ("#86b88a59", 0.3f), ("#a8cf9680", 1));

    /// The dark grove of the orchard: a breath of green in the black, which makes lamps look warmer.
    public static readonly ArtSetting Glimmer = MakeLook("Glimmer", a =>
    {
        a.lutTexture = new ColorGrade("Glimmer") { Dark = "#020510", Middle = "#6c8a90", Bright = "#fffbe6", Saturation = 1.08f, StrongColorsKept = 1 }.MakeTexture();
        (a.backBlurIteration, a.backBlurOffset) = (3, 0.8f);
    });

    /// Behind panes that the rain runs down: pale, cool, and nothing far off is clear.
    public static readonly ArtSetting Rain = MakeLook("Rain on glass", a =>
    {
        a.lutTexture = new ColorGrade("Rain on glass") { Dark = "#10242a", Middle = "#66968f", Bright = "#f4fbee", Saturation = 0.6f, StrongColorsKept = 0.9f }.MakeTexture();
        a.topColor = Color.Hex("#8fc0c838");
        AddCloudShadows(a, "#7fa6ae", 1.8f, -0.4f, new(0.004f, 0.05f));
        (a.backBlurIteration, a.backBlurOffset) = (6, 1.5f);
    }, ("#6e939e00", 0), ("#6e939e99", 0.25f), ("#7fa4acd9", 1));

    /// Late morning after rain, under glass: warm, wet and bright.
    public static readonly ArtSetting Morning = MakeLook("Morning under glass", a =>
    {
        (a.skyColor, a.hotspotColor) = (Color.Hex("#a8dcd8"), Color.Hex("#fff2b81e"));
        (a.backBlurIteration, a.backBlurOffset) = (2, 0.5f);
    });

    /// Blue and dim, as deep under water. The view sways a little.
    public static readonly ArtSetting BlueDepth = MakeLook("Blue depth", a =>
    {
        a.lutTexture = new ColorGrade("Blue depth") { Dark = "#021030", Middle = "#2c7c98", Bright = "#d8fff6", Saturation = 0.8f, StrongColorsKept = 0.7f }.MakeTexture();
        (a.topColor, a.bottomColor) = (Color.Hex("#4fd0d038"), Color.Hex("#020c3aa0"));
        AddCloudShadows(a, "#4f8fb8", 2.6f, -0.8f, new(0.02f, -0.01f));
        (a.backBlurIteration, a.backBlurOffset) = (5, 1.3f);
        a.positionMoveParams = new() { _positionAmplitude = 0.5f, _positionFrequency = 0.12f, _positionScale = new(1, 0.7f, 0) };
    }, ("#0c4a7800", 0), ("#0c4a78a6", 0.3f), ("#0a3a6ae0", 1));

    /// Under the roots, in the colours of the drawings: a friendly dark, in which only distant things turn blue.
    public static readonly ArtSetting UnderRoots = MakeLook("Under the roots", a =>
    {
        a.skyColor = Color.Hex("#0e1f4a");
        a.bottomColor = Color.Hex("#0a0e3a48");
        (a.backBlurIteration, a.backBlurOffset) = (2, 0.5f);
    }, ("#1c4a8000", 0), ("#1c4a8028", 0.2f), ("#1c4a8018", 1));

    /// Under the roots, once a great lantern has woken there.
    public static readonly ArtSetting WokenRoots = MakeLook("Woken roots", a =>
    {
        a.skyColor = Color.Hex("#3a2a4a");
        a.lutTexture = new ColorGrade("Woken roots") { Dark = "#1c0a2c", Middle = "#b08a62", Bright = "#fff8d8", Saturation = 0.9f, StrongColorsKept = 0.8f }.MakeTexture();
        a.hotspotColor = Color.Hex("#ffcf6b50");
        (a.backBlurIteration, a.backBlurOffset, a.duration) = (2, 0.5f, 2.5f);
    });

    /// By the light of coals.
    public static readonly ArtSetting Embers = MakeLook("Ember glow", a =>
    {
        a.lutTexture =
            new ColorGrade("Ember glow") { Dark = "#160514", Middle = "#8a5648", Bright = "#fff0c4", Saturation = 0.8f, Contrast = 1.05f, StrongColorsKept = 0.5f }.MakeTexture();
        (a.topColor, a.bottomColor) = (Color.Hex("#1a0418a0"), Color.Hex("#ff6a2438"));
        a.hotspotColor = Color.Hex("#ff8a3c38");
        (a.backBlurIteration, a.backBlurOffset) = (3, 1);
    }, ("#5a1c2400", 0), ("#6a222680", 0.3f), ("#8a3024b3", 1));

    /// Night over glowing coals: dark above, with an orange glow from below. The drawings keep their own colours.
    public static readonly ArtSetting Coals = MakeLook("Night over coals", a =>
    {
        a.skyColor = Color.Hex("#0e2029");
        (a.topColor, a.bottomColor) = (Color.Hex("#0a143030"), Color.Hex("#ff8a2e1c"));
        (a.backBlurIteration, a.backBlurOffset) = (2, 0.5f);
    });

    /// One light from above, and the hall in the dark.
    public static readonly ArtSetting Stage = MakeLook("Stage light", a =>
    {
        a.lutTexture = new ColorGrade("Stage light") { Dark = "#12041e", Middle = "#8a6080", Bright = "#fff6d8", Contrast = 1.15f, StrongColorsKept = 0.6f }.MakeTexture();
        (a.topColor, a.bottomColor) = (Color.Hex("#ffe9a030"), Color.Hex("#1a062ca0"));
        a.hotspotColor = Color.Hex("#ffdc8c78");
        (a.backBlurIteration, a.backBlurOffset) = (5, 1.4f);
    }, ("#2a0c3c00", 0), ("#2a0c3ca0", 0.2f), ("#200a30e6", 1));

    /// Behind the scenery: a clear dark blue, in which lamps keep their warm colours.
    public static readonly ArtSetting Backstage = MakeLook("Behind the scenery", a =>
    {
        (a.skyColor, a.topColor) = (Color.Hex("#0e0c2c"), Color.Hex("#0a082670"));
        (a.backBlurIteration, a.backBlurOffset) = (1, 0.3f);
    });

    /// A pause: the level goes out of focus.
    public static void Paused(ArtSetting a) => (a.enableBlur, a.blurAll, a.duration) = (true, true, 0.3f);

    /// While a page of a menu shows, the picture behind it has quieter colours.
    public static void Quiet(ArtSetting a)
    {
        (a.enableLUT, a.duration, a.blendFactor, a.priority) = (true, 0.3f, 0.7f, 1);
        a.lutTexture = quietColors;
    }

    /// For moments in which somebody listens for the heroes: everything turns blue.
    public static void Listening(ArtSetting a)
    {
        (a.enableLUT, a.duration, a.blendFactor, a.priority) = (true, 0.25f, 0.75f, 1);
        a.lutTexture = listeningColors;
    }

    /// After a level, when the harvest is in: warm lamplight.
    public static void Harvest(ArtSetting a)
    {
        (a.enableLUT, a.duration, a.lutTexture) = (true, 0.6f, harvestColors);
    }

    static readonly Texture quietColors = new ColorGrade("Quiet") { Dark = "#0a0824", Middle = "#6a6488", Bright = "#f0e8ff", Saturation = 0.6f }.MakeTexture(),
        listeningColors = new ColorGrade("Hush") { Dark = "#060a2c", Middle = "#4c5aa0", Bright = "#e4ecff", Saturation = 0.75f, StrongColorsKept = 0.55f }.MakeTexture(),
        harvestColors = new ColorGrade("Harvest") { Dark = "#12061c", Middle = "#8c7a74", Bright = "#fff8e0", Saturation = 1.08f }.MakeTexture();

    /// Makes a complete look, which hides all others where it has its full effect. The haze begins behind the heroes and is at its thickest 200 units farther back.
    static ArtSetting MakeLook(string name, Action<ArtSetting> set, params (string color, float at)[] haze) => Template(name)
        .With<ArtSetting>(a =>
        {
            a.enableLensFilter = a.enableHotspot = a.enableExposure = a.enableLUT = a.enableSkybox = a.enableShadow = a.enableBlur = a.enableFluid2D =
                a.enableCameraShake = true;
            (a.skyColor, a.duration) = (Color.Hex("#3c3784"), 1);
            set(a);
        })
        .With<FogSetting>(f =>
            (f.enableFog, f.fogZ) =
                (true, haze.Length == 0 ? null : new Gradient([.. haze.Select(stop => new ColorStop(stop.at, Color.Hex(stop.color)))])))
        .Get<ArtSetting>();

    // Clouds or leaves before the sun: under them the light is multiplied by a colour.
    static void AddCloudShadows(ArtSetting a, string under, float strength, float offset, Vector2 drift)
    {
        a.shadowGradient = Gradient.Between(Color.Hex(under), Color.White);
        (a.shadowIntensity, a.shadowIntensityOffset, a.scrollShadowSpeed) = (strength, offset, drift);
    }

    /// Makes a zone with this look. It has its full effect within a third of its reach, and none at its end. Where zones overlap, the frontmost counts most.
    public static SceneObject Zone(ArtSetting look, float x, float y, float reach, float z = 0) => LevelPart.At(look.Name, x, y, z).OnLayer(Layers.ArtSetting)
        .With<ArtSettingSphere>(zone => (zone.artsetting, zone.main, zone.blend) = (look, reach / 3, reach * 2 / 3));

    /// Gives the whole scene this look while the object is switched on.
    public static DirectArtSetting WithAmbience(this SceneObject o, Action<ArtSetting> look) => o.With(look)
        .Add<DirectArtSetting>(d => (d.directArtSetting, d.autoPlay, d.autoFadeOutOnDisable) = ([o.Get<ArtSetting>()], true, true));

    /// Sets the level's look outside all zones.
    public static void SetForLevel(ArtSetting look) => Place("Look of the level").With<ArtSettingScene>(scene => Tune(scene, look));

    internal static void Tune(ArtSettingScene scene, ArtSetting look) => (scene.defaultArtSetting, scene.foregroundDistance) = (look, -13);
}
