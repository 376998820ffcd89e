/*
 * Plays the CameraTrail level, in which each named station uses the camera in its own way. Open
 * switches on the players, loads the scene and takes over the heroes' input, so it has to come
 * first; GoTo then brings them to a station. Film runs frames, records the camera in the shared
 * list and fails at the first jerk. AssertFollows is the common check that a scene has given the
 * camera back.
 */
using Brondelix.Content;

/// Heroes walk the trail that shows everything a level can do with the camera.
public class CameraTrailTests : GameTest
{
    /// <summary>
    /// One camera place for each filmed frame, without shakes. It is emptied while the screen is
    /// black, so it may hold fewer frames than were run.
    /// </summary>
    readonly List<Vector3> film = new();

    static ReadOnlyView<Custom2DController> Heroes => PlayerNetSpawner.SpawnedPlayers;
    static PlayerCamera Rig => PlayerCamera.singleton;
    static YardGuide Guide => Scenes.FindFirst<YardGuide>();

    /// <summary>
    /// The slots must be active before the scene is loaded, so that the heroes are there
    /// afterwards. Their PlayerInput is removed so that only the test's own values steer them.
    /// </summary>
    static void Open(int players)
    {
        for (int i = 0; i < players; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Scenes.Load("CameraTrail");
        GameLoop.RunFrames(30, 1 / 60.0);
        foreach (var hero in Heroes) hero.PlayerInput = null;
    }

    /// <summary>
    /// Returns where the first hero stands after a second at the station; callers measure their
    /// places from this X.
    /// </summary>
    static float GoTo(string station)
    {
        Guide.GoTo(Array.IndexOf(Guide.names, station));
        GameLoop.RunFrames(60, 1 / 60.0);
        return Heroes[0].GetPosition().X;
    }

    /// <summary>
    /// A jump is pressed only on the ground, while the hold lasts as long as jumps is true, so the
    /// hero hops high again and again.
    /// </summary>
    static void Steer(Custom2DController hero, float way, bool jumps = false)
    {
        hero.inputHandler.SetInputValue(InputType.horizontal, way);
        hero.inputHandler.SetInputValue(InputType.jump, jumps && hero.IsGrounded);
        hero.inputHandler.SetInputValue(InputType.jumpHold, jumps);
    }

    /// No frame may move the camera much more or less than the frames before and after it do.
    /// Shakes don't count, nor do cuts while the screen is black.
    void Film()
    {
        GameLoop.RunFrame(1 / 60.0);
        film.Add(Camera.Main.Transform.Position - ShakeCam.ShakeCamInstance.Transform.LocalPosition);
        // A cut behind a black screen is allowed. Without the emptying, the leap in place would
        // count as a jerk once the picture returns.
        if (Rig.fadeInActivable is CameraFade { veil.alpha: 1 }) film.Clear();
        if (film is not [.., var a, var b, var c, var d]) return;
        // Compares the middle step with the mean of the steps before and after it. Places 0, 1, 2,
        // 3 give 0, as does steady acceleration; places 0, 1, 3, 4 give 2 - 1 = 1.
        float jerk = (c - b - (b - a + d - c) / 2).Length();
        // The limit grows with the view: for a width of 96 it is 96 / 60 / 4 = 0.4 units.
        Assert.True(jerk < Rig.ViewportSize.X / 60 / 4, $"it jerks by {jerk} at {c}");
    }

    void Film(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++) Film();
    }

    [Theory]
    [InlineData(1, 16, 9), InlineData(4, 16, 9), InlineData(4, 4, 3), InlineData(2, 21, 9)]
    public void TheTrailCanBeWalkedWithoutAJerkOrALostHero(int players, int width, int height)
    {
        (Screen.Width, Screen.Height) = (width * 90, height * 90);
        Open(players);
        float pit = Scenes.FindFirst<DisableCameraFrameSideIfCameraIn>().triggerPosition.Position.X, end = Guide.stations[^1].X + 30;
        for (int frame = 0; Heroes.Exists(hero => hero.GetPosition().X < end); frame++)
        {
            // The hindmost hero sets the pace; those too far ahead wait for him.
            float last = Heroes.Min(hero => hero.GetPosition().X);
            for (int i = 0; i < players; i++)
            {
                float x = Heroes[i].GetPosition().X;
                // Hero i sets out 15 * i frames late and waits when he is more than 35 ahead of
                // the last. Within 20 of the pit he doesn't wait for that reason, so nobody stops
                // where he has to jump.
                bool jumps = x - pit is > -9 and < 5, waits = frame < 15 * i || x > last + 35 && MathF.Abs(x - pit) > 20;
                Steer(Heroes[i], waits ? 0 : 1, jumps);
            }
            Film();
            Assert.All(Heroes, hero => Assert.True(PlayerCamera.IsInCamera(hero.GetPosition()), $"lost at {hero.GetPosition()}, the view is {Rig.CurrentView}"));
            // 90 seconds of play, so that a hero who gets stuck ends the test instead of looping
            // without end.
            Assert.True(frame < 90 * 60, $"stuck at {Heroes[0].GetPosition()}");
        }
        Film(4);
        // By the end of the trail the stations must have undone their changes: no influence is
        // left, and the camera is back at its place in the rig.
        Assert.True(Rig is { GetCamTargetInUpdate: true, CanDezoom: true, SafeZoneSizeRatio: 1 } && Rig.InfluencesCount() == 0 && Rig.GetCameraCompLocalPosition().Length() < 0.01f);
    }

    /// <summary>
    /// Both places are measured from the station. In the two Frame rows the hero stands at 25 and
    /// at 70 but the picture rests at 45, so the frame holds it and not the hero.
    /// </summary>
    [Theory]
    [InlineData("Frame", 25, 45, 1), InlineData("Frame", 70, 45, 1), InlineData("Box", 20, 37, 0.5f), InlineData("Rail", 50, 50, 0.5f), InlineData("Sight", 20, 35, 7)]
    public void TheCameraComesToRestWhenTheHeroStands(string station, float heroAt, float pictureAt, float within)
    {
        Open(1);
        float x = GoTo(station);
        Heroes[0].SetPosition(Heroes[0].GetPosition() with { X = x + heroAt });
        Film(3.5f);
        Assert.InRange(film[^1].X - x, pictureAt - within, pictureAt + within);
        // Half a second lies between these two places, in which the camera may drift by 0.15 at
        // most.
        Assert.InRange(Vector3.Distance(film[^30], film[^1]), 0, 0.15f);
    }

    [Theory]
    [InlineData("Lock", false), InlineData("Steps", false), InlineData("Lent camera", true), InlineData("Cut back", true), InlineData("Second camera", true)]
    public void ASceneThatTakesTheCameraAwayBringsItBack(string station, bool freezes)
    {
        Open(1);
        GoTo(station);
        StepOnPlate();
        Film(1.5f);
        Assert.Equal(freezes, Heroes[0].WillNeverMove);
        Film(7);
        Assert.Contains(film.Append(default), place => MathF.Abs(place.X - Heroes[0].GetPosition().X) > 15);
        AssertFollows();
    }

    /// <summary>
    /// Shifts the first hero from where GoTo left him; the plate then starts the station's scene.
    /// </summary>
    static void StepOnPlate() => Heroes[0].SetPosition(Heroes[0].GetPosition() + new Vector3(18, 8.8f, 0));

    /// <summary>
    /// The camera is free again when no cinematic runs, the rig's own camera is the main one, the
    /// picture lies within 7 units of the hero and its offset, and its size has settled at the
    /// normal width.
    /// </summary>
    void AssertFollows()
    {
        Assert.False(CinematicManager.isInCinematic || Heroes[0].WillNeverMove);
        Assert.Same(Rig.cameraComp, Camera.Main);
        Assert.InRange(Vector2.Distance(Rig.CurrentView.Center, Heroes[0].GetPosition().Flat() + Rig.centerOffset), 0, 7);
        Assert.InRange(Vector2.Distance(Rig.CurrentView.Size, Rig.ViewportSize), 0, 0.1f);
        Assert.InRange(Rig.ViewportSize.X, 84, 97);
    }

    /// <summary>
    /// The actions are lambdas because the rig and the camera switching exist only once the scene
    /// is loaded, long after this table is read.
    /// </summary>
    public static TheoryData<string, Action> Disturbances => new()
    {
        { "Second camera", () => CinematicManager.CameraSwitching.Enabled = false },
        { "Second camera", () => CinematicManager.CameraSwitching.SwitchFromCineToGameCut(false) },
        { "Lent camera", () => Rig.InitializeCamera() },
        { "Lent camera", () => new SceneObject("Action").Add<CinematicAction>().Activate() },
        { "Cut back", () => Rig.InitializeCamera() },
    };

    [Theory]
    [MemberData(nameof(Disturbances))]
    public void HeroesAreFreeEvenIfTheCamerasWayBackIsDisturbed(string station, Action disturb)
    {
        Open(1);
        GoTo(station);
        StepOnPlate();
        Film(3.2f);
        // Makes sure that the disturbance comes in the middle of a scene; after its end it would
        // prove nothing.
        Assert.True(CinematicManager.isInCinematic);
        disturb();
        // Plain frames and not Film, since a disturbed way back may jump; only where it ends
        // counts.
        GameLoop.RunFrames(180, 1 / 60.0);
        AssertFollows();
    }

    [Fact]
    public void ADistantSceneStaysStillWhileTheHeroStandsOnItsPlate()
    {
        Open(1);
        GoTo("Far away");
        StepOnPlate();
        GameLoop.RunFrames(120, 1 / 60.0);
        Assert.Equal(new(-3000, -3000), Rig.GetCameraCompPosition().Flat());
        // He landed 18 to the right, so 14 back takes him off the plate and ends the scene.
        Heroes[0].SetPosition(Heroes[0].GetPosition() - new Vector3(14, 0, 0));
        GameLoop.RunFrames(90, 1 / 60.0);
        AssertFollows();
    }

    [Fact]
    public void AHeroInThePitStaysOnScreenAndAFriendBringsHimBack()
    {
        Open(2);
        GoTo("Pit");
        var bottom = Scenes.FindFirst<DisableCameraFrameSideIfCameraIn>().triggerPosition.Position;
        Heroes[0].SetPosition(bottom + new Vector3(10, 26.2f, 0));
        Heroes[1].SetPosition(bottom + new Vector3(0, 26, 0));
        Film(3);
        Assert.All(Heroes, hero => Assert.True(PlayerCamera.IsInCamera(hero.GetPosition() + Vector3.UnitY * 3), $"{hero.GetPosition()} {Rig.CurrentView}"));
        // He walks without jumping, so a jump of his own can't be what brings the two together.
        Steer(Heroes[0], 1);
        Film(4.2f);
        Steer(Heroes[0], 0);
        Film(3);
        Assert.InRange(Vector3.Distance(Heroes[0].GetPosition(), Heroes[1].GetPosition()), 0, 40);
    }

    /// <summary>
    /// The frame blocks the view below on 4:3 only. The width stays 96 on all three screens, so the
    /// frame may not change the zoom either.
    /// </summary>
    [Theory]
    [InlineData(4, 3, true), InlineData(16, 9, false), InlineData(21, 9, false)]
    public void OneCameraFrameIsOnlyForTallScreens(int width, int height, bool holds)
    {
        (Screen.Width, Screen.Height) = (width * 90, height * 90);
        Open(2);
        float x = GoTo("Only on 4:3");
        foreach (var hero in Heroes) hero.SetPosition(hero.GetPosition() with { X = x + 50 });
        Film(3);
        Assert.Equal((holds, 96), (Rig.BlockedDown, MathF.Round(Rig.ViewportSize.X)));
    }
}
