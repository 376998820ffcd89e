using Brondelix.Content;
using Tavik.Visual;
using Plane = Brondelix.Content.Plane;
using static Brondelix.Content.SceneBuilding;

/// The light on screen depends on where the camera is. An `ArtSetting` can also change the light for a while.
public class LightOfPlaces : GameTest
{
    const float ZoneRadius = 90;                    // units: a zone's radius; in the inner third, its look counts fully

    readonly SceneObject eye = new SceneObject("Eye").At(0, 0, Plane.CameraZ);
    readonly Camera camera;
    readonly ArtSetting plain = Look("Plain", new(0, 0, 0, 1));

    public LightOfPlaces()
    {
        camera = LevelCamera.AddCamera(eye);
        Place("Look").With<ArtSettingScene>(s => s.defaultArtSetting = plain).With<ArtSettingManager>();
    }

    /// A look with its own sky colour. The colour on screen tells tests how strongly the look shows.
    /// With `covers`, the look completely hides the looks behind it.
    static ArtSetting Look(string name, Color sky, bool covers = false, Action<ArtSetting> set = null) => Template(name).With<ArtSetting>(a =>
    {
        (a.skyColor, a.enableSkybox, a.duration) = (sky, true, 1);
        if (covers) a.enableLensFilter = a.enableHotspot = a.enableExposure = a.enableLUT = a.enableShadow = a.enableBlur = a.enableFluid2D = a.enableCameraShake = true;
        set?.Invoke(a);
    }).With<FogSetting>(f => f.enableFog = covers).Get<ArtSetting>();

    static ArtSettingSphere Zone(ArtSetting look, float x, float z = 0) =>
        Place(look.Name, x, 0, z).Add<ArtSettingSphere>(zone => (zone.artsetting, zone.main, zone.blend) = (look, ZoneRadius / 3, ZoneRadius * 2 / 3));

    Color SkyAt(float x)
    {
        eye.At(x, 0, Plane.CameraZ);
        GameLoop.RunFrames(2);
        return camera.background;
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(ZoneRadius / 3, 1)]
    [InlineData(ZoneRadius * 2 / 3, 0.5f)]          // halfway between the inner third and the rim
    [InlineData(ZoneRadius, 0)]
    public void AZoneFadesTowardsItsRim(float x, float share)
    {
        Zone(Look("Red", Color.Red), 0);
        Assert.Equal(share, SkyAt(x).R, 0.001f);
    }

    [Fact]
    public void OfTwoZonesTheFrontmostCountsMost()
    {
        Zone(Look("Blue", Color.Blue, covers: true), 0, z: 5);
        var front = Zone(Look("Red", Color.Red), 0, z: -5);
        front.intensity = 0.75f;
        var both = SkyAt(0);
        Assert.Equal((0.75f, 0.25f), (both.R, both.B));
    }

    // Sky, blur, lens effects and the parts that are switched on with them: nothing jumps while the camera moves from one light into the next.
    [Fact]
    public void LightChangesSmoothlyFromZoneToZone()
    {
        const float step = 0.25f, most = 0.02f;     // units; the largest change in one step
        foreach (var (look, x) in new[] { (Ambience.Night, 0f), (Ambience.Rain, 100), (Ambience.Stage, 170) }) Zone(look, x);
        Zone(Look("Blurred", Color.Green, set: a => (a.enableBlur, a.blurAll, a.blurMultiplier) = (true, true, 0.3f)), 250, z: -1);
        float[] last = null;
        SkyAt(-120);
        for (float x = -120; x < 350; x += step)
        {
            var sky = SkyAt(x);
            var (lens, blur, scene) = (eye.Get<LensFilter>(), eye.Get<DepthOfField>().backgroundCamera.Get<BlurPostProcess>(), ArtSettingScene.Current);
            float[] now = [sky.R, sky.G, sky.B, lens.topColor.A, lens.bottomColor.A, lens.hotspotColor.A, blur.Width / 8, scene.blurAllShare, scene.globalBlur];
            for (int i = 0; last is not null && i < now.Length; i++) Assert.True(MathF.Abs(now[i] - last[i]) < most, $"value {i} jumps from {last[i]} to {now[i]} at {x}");
            last = now;
        }
    }

    [Fact]
    public void APlayedLookStaysUntilItIsFadedOut()
    {
        var red = Look("Red", Color.Red);
        ArtSettingManager.AddDirectArtSetting(red, isFadeInOut: false);
        GameLoop.RunFor(0.4);
        float reached = camera.background.R;
        Assert.InRange(reached, 0.3f, 0.5f);
        ArtSettingManager.FadeOutDirectArtSetting(red);
        GameLoop.RunFrame(0.001);
        Assert.Equal(reached, camera.background.R, 0.05f);
        GameLoop.RunFor(reached + 0.1);
        Assert.Equal(0, camera.background.R);

        ArtSettingManager.AddDirectArtSetting(red, isFadeInOut: false);
        GameLoop.RunFor(5);
        Assert.Equal(1, camera.background.R);
        ArtSettingManager.RemoveEffectOfArtSetting(red);
        GameLoop.RunFrame(0.001);
        Assert.Equal(0, camera.background.R);
    }

    [Fact]
    public void ALookWithoutAFadeShowsAtOnce()
    {
        ArtSettingManager.AddDirectArtSetting(Look("Red", Color.Red, set: a => a.duration = 0), isFadeInOut: false);
        GameLoop.RunFrame(0.02);
        Assert.Equal(Color.Red, camera.background);
    }

    [Fact]
    public void AMenuThatCoversTheScreenSetsPlayedLooksAside()
    {
        var shown = new SceneObject("Storm").Add<ArtSetting>(a => (a.enableSkybox, a.skyColor) = (true, Color.Red));
        ArtSettingManager.AddDirectArtSetting(shown, isFadeInOut: false);
        GameLoop.RunFrame(0.02);
        ArtSettingManager.TemporaryResetDirectArtsetting();
        GameLoop.RunFrame(0.02);
        Assert.Equal(0, camera.background.R);
        ArtSettingManager.ReApplyTempResetDirectArtsetting();
        GameLoop.RunFrame(0.02);
        Assert.Equal(1, camera.background.R);
    }

    [Fact]
    public void ALevelMayHaveALookOfItsOwn()
    {
        Ambience.SetForLevel(Look("Green", Color.Green));
        Assert.Equal(Color.Green, SkyAt(0));
    }

    // Each lower preset leaves out one thing more, but never the colours or the sky.
    [Theory]
    [InlineData(4, true, true, true, true)]
    [InlineData(3, false, true, true, true)]
    [InlineData(2, false, false, true, true)]
    [InlineData(1, false, false, false, true)]
    [InlineData(0, false, false, false, false)]
    public void EachLowerPresetLeavesOneMoreThingOut(int preset, bool blur, bool mirrors, bool clouds, bool speed)
    {
        GraphicsQuality.Preset = preset;
        Zone(Ambience.Rain, 0);
        var sky = SkyAt(0);
        var depth = eye.Get<DepthOfField>();
        Assert.Equal((blur, blur), (depth.backgroundCamera.Enabled, depth.foreground.Get<Camera>().Enabled));
        Assert.Equal((mirrors, clouds, speed), (GraphicsQuality.HasMirrors, ArtSettingManager.HasClouds, GraphicsQuality.HasMotionBlur));
        Assert.Equal(Ambience.Rain.skyColor, sky);
        Assert.True(MathF.Max(camera.far, blur ? depth.backgroundCamera.far : 0) > 3500 - Plane.CameraZ);
    }

    // On a large screen, cameras draw a smaller picture than the window's. A finer background would take a weak graphics card most of its time.
    [Fact]
    public void TheBackgroundIsAsFineAsTheRestOfThePicture()
    {
        Screen.RenderScale = 0.5f;
        Zone(Ambience.Dusk, 0);
        SkyAt(0);
        Assert.Equal(Screen.Picture.Size, eye.Get<DepthOfField>().backgroundCamera.target.Size);
    }

    [Fact]
    public void AWalkThroughTheLightLeavesNoGarbage()
    {
        Zone(Ambience.Night, 0);
        Zone(Ambience.Rain, 80);
        ArtSettingManager.AddDirectArtSetting(Look("Red", Color.Red), isFadeInOut: false);
        float x = -60;
        void Walk() => GameLoop.RunFrames(100);
        eye.With<Glide>(g => (g.from, g.to) = (new(x, 0, Plane.CameraZ), new(120, 0, Plane.CameraZ)));
        Walk();
        Walk();
        Assert.Equal(0, Allocated.By(Walk));
    }
}
