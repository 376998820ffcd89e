using Tavik.Visual;

namespace Brondelix.Content;

/// The camera through which a level is seen and heard: it follows the heroes, with glow and a soft foreground.
public static partial class LevelCamera
{
    public const float HeightOverHeroes = 11.5f;    // units from a hero's feet to the middle of the screen
    const float LookAhead = 24;                     // units ahead of a runner at which the camera aims. While he runs, the camera gets only about half as far ahead

    /// The camera starts at this place, in level coordinates. The path leads from the level's start to its end: the hero farthest along it is the leader.
    public static SceneObject Place(float x, float y, string music, params (float x, float y)[] path)
    {
        SceneBuilding.Place("Camera path").With<CameraPath>(p => p.pathPoints = [.. Subdivide([.. path.Select(LevelPart.World)])]);
        return SetUpRig(LevelPart.At("Camera", x, y, Plane.CameraZ), music);
    }

    // Adds points to the path, because the point nearest to a hero tells how far along he is.
    // If the points were far apart, the nearest one might lie on another storey.
    static IEnumerable<Vector2> Subdivide(Vector2[] corners)
    {
        const float apart = 20;                     // units
        for (int i = 1; i < corners.Length; i++)
        {
            int steps = (int)MathF.Ceiling(Vector2.Distance(corners[i - 1], corners[i]) / apart);
            for (int step = 0; step < steps; step++) yield return Vector2.Lerp(corners[i - 1], corners[i], (float)step / steps);
        }
        if (corners.Length > 0) yield return corners[^1];
    }

    /// A camera for scenes in which nobody plays, such as the title. Only menus that fill the screen move the camera, and they put it back afterwards.
    public static SceneObject PlaceFixed(string music) => SetUpRig(SceneBuilding.Place("Camera", 0, 0, Plane.CameraZ), music);

    static SceneObject SetUpRig(SceneObject rig, string music)
    {
        rig.Tagged("CameraHandler").With<AudioListener>().With<PlaylistController>(m => m.playlist = music).With<PlayerCamera>(Tune);
        var camera = rig.Get<PlayerCamera>();
        camera.multiPlayerEffectsHandler = AddChild(rig.Transform, "Heroes apart");
        camera.zoomDezoomHandler = AddChild(camera.multiPlayerEffectsHandler, "Far up and down");
        camera.cameraZoomHandler = AddChild(camera.zoomDezoomHandler, "Frames");
        camera.toolAndCineOffsetHandler = AddChild(camera.cameraZoomHandler, "Cutscenes");
        var fight = AddChild(camera.toolAndCineOffsetHandler, "Fight zoom").Object.With<FightZoom>(z => z.fightCameraEffectHandler = z.Object);
        var shake = AddChild(fight.Transform, "Shake").Object.With<ShakeCam>(Tune);
        camera.cameraRandomMove = AddChild(shake.Transform, "Drift").Object.Add<BrownianMotion>(b => (b.always, b.move._enablePositionNoise) = (true, false));
        camera.tremble = AddChild(camera.cameraRandomMove.Transform, "Tremble").Object.Add<CameraTremble>(t => t.Enabled = false);
        camera.cameraComp = camera.cameraCompPlayground = camera.foregroundCam = AddCamera(AddChild(camera.tremble.Transform, "Eye").Object);
        camera.cameraRatioChange = camera.cameraComp.Object.Add<CameraRatioChange>();
        camera.cameraComp.Get<DepthOfField>().backgroundCamera.Object.With<BrownianMotionReference>(drift => drift.brownianMotion = camera.cameraRandomMove);
        camera.noRandomCamArtSetting = new SceneObject("Stillness", rig.Transform).Add<ArtSetting>(a => (a.enableCameraShake, a.duration) = (true, 0.5f));
        SceneBuilding.Place("Look").With<ArtSettingScene>(scene => Ambience.Tune(scene, Ambience.Dusk))
            .With<ArtSettingManager>(m => (m.shadowSpeed, m.shadowDistorsion) = (0.6f, 0.12f));
        AddChild(rig.Transform, "Switching").Object.Tagged("RootCamera").With<CameraSwitching>();
        camera.blackDirectArtSetting = Darkness(rig, "Darkness").With<CanvasGroup>().Plays(Dimming)
            .With<Afterimage>(a => (a.seconds, a.drift) = (0.35f, default));
        AddFades(camera);
        camera.warningPlayerOutOfCamIconPrefab = away;
        camera.onTeleportPlayer = HeroSpawnLights.Twinkle;
        return rig;
    }

    static readonly SceneObject away = Template("Away")
        .Child("Number", o => o.At(0, 0, -3).With<Text>(t => (t.size, t.outlineColor, t.outlineWidth) = (3.6f, Color.Hex("#2a1b42"), 0.2f)));

    static Transform AddChild(Transform above, string name) => new SceneObject(name, above).Transform;

    static SceneObject Darkness(SceneObject rig, string name)
    {
        var dark = new SceneObject(name, rig.Transform).Off().With<Canvas>();
        return dark.Child("Black", o => o.With<CanvasRect>(r => r.FillParent()).With<Image>(i => i.color = Palette.Night));
    }

    static Clip Dimming => new ObjectClip("Dim", 0.4f).Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 0), (0.4f, 1));

    static void AddFades(PlayerCamera camera)
    {
        var veil = Darkness(camera.Object, "Veil").Add<CanvasGroup>(g => (g.alpha, g.blocksInput) = (0, false));
        var fades = AddChild(camera.Transform, "Fades").Object;
        CameraFade Fade(bool darkens, bool clears, float hold = 0) =>
            fades.Add<CameraFade>(f => (f.veil, f.darkens, f.clears, f.holdTimeFactor) = (veil, darkens, clears, hold));
        (camera.fadeInActivable, camera.fadeOutActivable) = (Fade(darkens: true, clears: false), Fade(darkens: false, clears: true));
        camera.fadeOutThenInActivable = Fade(true, true, hold: 1.6f);       // the camera moves to another place two fade times after this fade begins, and the screen must still be dark then
        camera.longFadeOutThenInActivable = Fade(true, true, hold: 5);
    }

    // A jolt that dies away before players have to react to the next blow.
    static void Tune(ShakeCam s)
    {
        (s.xChange, s.yChange, s.zChange) =
            (Tremble.Of(swings: 20, 0.15f, seed: 1), Tremble.Of(swings: 15, 0.11f, seed: 2), Tremble.Of(swings: 12, 0.5f, seed: 3));
        (s.envelope, s.zRatioIntensity) = (Curve.Through(new(0, 1), new(0.25f, 0.4f), new(0.6f, 0.08f), new(1, 0)), 0.15f);
    }

    static void Tune(PlayerCamera c)
    {
        (c.centerOffset, c.leftOffset, c.rightOffset) = (new(0, HeightOverHeroes), new(-LookAhead, HeightOverHeroes), new(LookAhead, HeightOverHeroes));
        (c.topOffset, c.bottomOffset, c.fallingOffset) = (new(0, HeightOverHeroes + 11), new(0, HeightOverHeroes - 19), new(0, HeightOverHeroes - 23));
        (c.switchOffsetSpeed, c.centerswitchOffsetSpeed, c.topBottomSwitchOffsetSpeed) = (4, 3, 3);
        (c.timeBeforeLookAhead, c.singlePlayerSafeZoneWidth) = (0.22f, 0.075f);
        (c.singlePlayerCloseUp, c.singlePlayerZoomSpeed, c.glideZOffset) = (8, 11, 24);
        (c.timeInSecondsForTopCamera, c.timeInSecondsForBottomCamera) = (0.8f, 0.8f);
        (c.minimumXFromCenter, c.minimumYFromCenter) = (0, 0.13f);
        (c.springStrength, c.maxAcceleration) = (new(0.24f, 0.28f), 320);
        (c.speedDependingOnDistX, c.speedDependingOnDistY) = (Curve.Line(0, 0.85f, 0.5f, 1), Curve.Line(0, 0.55f, 0.6f, 1));

        // The camera aims between the heroes, but closer to the leader. `PlayerCamera` gives him a weight of 3 or more, and each other hero
        // only `notFarthestPlayerWeight`. So if somebody has to leave the view, it is a hero who fell behind.
        (c.notFarthestPlayerWeight, c.changePlayerWeightSpeed, c.maxGroupLowering) = (1.65f, 2, 7);
        (c.screenRatioMultiPlayerDezoom, c.screenRatioMultiplayerZoom) = (0.42f, 0.26f);
        (c.multiplayerDezoomBaseSpeed, c.multiplayerZoomBaseSpeed) = (8, 2.6f);
        c.minimumYFromCenterDezoom = 0.6f;
        (c.maxDezoomIfYFar, c.speedDezoomIfYFar, c.speedZoomIfYFar) = (-10, 4, 2.5f);
        (c.speedDependingOnDistZ, c.maxZoomAcceleration) = (Curve.Constant(1), 120);

        // If heroes enter an arena far apart from each other, the camera closes in until the view fits the arena's frame.
        // Once no frame is on any more, the camera moves back without a pause, or it would stay too close.
        (c.cameraFrameZoomSpeed, c.cameraFrameDezoomSpeed, c.cameraFrameZoomMinTimeBeforeDezoom) = (4, 6, -1);
    }
}
