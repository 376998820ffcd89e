using Brondelix.Content;

/// How a cinematic takes over the heroes, and the many ways in which it can end.
public class Cinematics() : StoryTest("Cinema")
{
    readonly List<string> heard = new();

    static CinematicManager Manager => CinematicManager.singleton;
    static CinematicZoneTrigger Supper => Scenes.FindFirst<CinematicZoneTrigger>();
    static FastCineTrigger Sights => Scenes.FindFirst<FastCineTrigger>();
    static bool IsPromptShown => Manager.skipButtonRoot.Active;

    static void BeginSupper()
    {
        GoTo(26);
        Until(() => CinematicManager.isInCinematic);
    }

    static void BeginSights()
    {
        Scenes.FindFirst<YardGuide>().GoTo(1);
        Wait(0.5f);
        Hero.SetPosition(Sights.Transform.Position);
    }

    static void AssertFree()
    {
        Assert.Equal((false, false, true, true, false), (CinematicManager.isInCinematic, Hero.WillNeverMove, Hero.EnableInputs, PlayerNetSpawner.canSpawnPlayer, Hero.Invisible));
        Assert.Equal((1, 1), (Clock.Scale, Audio.Mixer.Get("MusicPitch")));
        Wait(4);
        Assert.InRange(Vector2.Distance(PlayerCamera.singleton.CurrentView.Center, Hero.GetPosition().Flat() + PlayerCamera.singleton.centerOffset), 0, 8);
        Assert.Equal((PlayerCamera.singleton.cameraComp, false), (Camera.Main, IsPromptShown));
    }

    [Fact]
    public void APressSpeedsACinematicUpUntilTheNextPress()
    {
        Audio.EventFired += (name, _, _) => heard.Add(name);
        int Times(string name) => heard.Count(each => each == name);

        BeginSupper();
        Wait(1.2f);
        Assert.Equal((1, true), (Clock.Scale, IsPromptShown));
        Hands.Together((Input.Keyboard, (int)KeyCode.Backspace), (Hands.PlugPad(), (int)PadElement.East));
        Assert.Equal((4, 4, 1), (Clock.Scale, Audio.Mixer.Get("SFXPitch"), Times("UI_Cine_FX_Skip_On")));
        PauseFor(0.5f, () => Assert.Equal((0, 1, false), (Clock.Scale, Audio.Mixer.Get("SFXPitch"), IsPromptShown)));
        Wait(0.2f);
        Assert.Equal((4, true), (Clock.Scale, IsPromptShown));
        Hands.Tap(KeyCode.Backspace);
        Assert.Equal((1, 1), (Clock.Scale, Times("UI_Cine_FX_Skip_Off")));
        Hands.Tap(KeyCode.Backspace);
        Until(() => !CinematicManager.isInCinematic, 9);
        Assert.Equal(2, Times("UI_Cine_FX_Skip_Off"));
        AssertFree();
    }

    [Fact]
    public void ClosingThePauseDoesntSpeedACinematicUp()
    {
        BeginSupper();
        Wait(0.5f);
        Hands.Tap(KeyCode.Escape);
        Wait(0.5f);
        Hands.Tap(KeyCode.Backspace);
        Wait(0.5f);
        Assert.Equal((false, 1), (PauseManager.IsPaused, Clock.Scale));
    }

    [Fact]
    public void AHeroRunsToHisPlaceEvenIfACrateFollowsHim()
    {
        Supper.LaunchCine(Hero.Object);
        Supper.LaunchCine(new SceneObject("Crate"));
        float goal = Supper.playersGoToThisTarget.Position.X;
        Until(() => float.Abs(Hero.GetPosition().X - goal) < 2, 4);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void MouseAndFingersCanPressThePrompt(bool byFinger)
    {
        BeginSupper();
        Wait(1.2f);
        Hands.Stroke(byFinger, Hands.On(Manager.skipButtonRoot.Get<CanvasRect>()));
        Wait(0.1f);
        Assert.Equal(4, Clock.Scale);
    }

    [Fact]
    public void SomeScenesCantBeHurried()
    {
        Supper.canSkip = false;
        BeginSupper();
        Wait(0.3f);
        Hands.Tap(KeyCode.Backspace);
        Wait(0.3f);
        Assert.Equal((1, false, false), (Clock.Scale, IsPromptShown, CinematicManager.IsSkippingCine()));
    }

    public static TheoryData<string, Action> Ends => new()
    {
        { "the scene changes", CinematicManager.StopCurrentCine },
        { "he leaves for the title", () =>
            {
                CustomSceneManager.CurrentMapType = CustomSceneManager.MapType.MainMenu;
                CinematicManager.StopCurrentCine();
            }
        },
        { "it is switched off", () =>
            {
                var told = Supper.cinematicToLaunch;
                (told.ElapsedTime > 0 ? told.Object : Sights.Object).Active = false;
            }
        },
        { "a lock takes the camera", () => PlayerCamera.singleton.Object.Add<LockCameraActivable>().Tuned(l => (l.target, l.timeToLock, l.timeToUnLock) = (CameraMarks.Viewpoint(0, 20), 0.1f, 0.1f)).Activate() },
        { "the manager has no switching", () => EngineObject.DestroyNow(CinematicManager.CameraSwitching) },
    };

    [Theory]
    [MemberData(nameof(Ends))]
    public void HeroesAreFreeHoweverACinematicEnds(string why, Action end)
    {
        foreach (var begin in new[] { BeginSupper, BeginSights })
        {
            if (why.Contains("switching") && begin == BeginSights) break;
            CustomSceneManager.CurrentMapType = CustomSceneManager.MapType.GameMap;
            begin();
            Wait(1.6f);
            Assert.True(CinematicManager.isInCinematic && Hero.WillNeverMove, why);
            end();
            if (why.Contains("lock")) Scenes.FindFirst<LockCameraActivable>().Deactivate();
            Until(() => !CinematicManager.isInCinematic, 25);
            if (why.Contains("switching")) Assert.False(Hero.WillNeverMove);
            else AssertFree();
        }
    }

    [Fact]
    public void ALostGameRestartsEvenDuringACinematic()
    {
        foreach (var hero in PlayerNetSpawner.availablePlayers) hero.spawningInfo.lastLifeRatio = 0;
        Hero.Death(null);
        Until(() => !PlayerNetSpawner.mutexLoadLastCheckPointDelayed);
        var old = Supper;
        old.Activate();
        Wait(1);
        Assert.True(CinematicManager.isInCinematic);
        Until(() => Supper != old && Hero != null);
        Wait(1);
        AssertFree();
    }

    [Fact]
    public void HeroesWhoDieInACinematicComeBackAfterIt()
    {
        BeginSupper();
        Hero.Death(null);
        Hands.Tap(KeyCode.Backspace);
        Until(() => !CinematicManager.isInCinematic, 9);
        Until(() => Hero.IsDead, 1);
        Wait(2.5f);
        Hands.Tap(KeyCode.Space);
        Until(() => Hero != null && !Hero.IsDead);
        Wait(1);
        AssertFree();
    }

    [Theory, InlineData(false), InlineData(true)]
    public void ATourShowsItsPlacesInTurnAndCutsOnlyInTheDark(bool jumps)
    {
        Sights.allTargets[1].teleportCam = jumps;
        BeginSights();
        var places = Sights.allTargets.Select(each => each.target.Position).ToList();
        var before = Camera.Main.Transform.Position;
        int seen = 0;
        Until(() => CinematicManager.isInCinematic);
        while (CinematicManager.isInCinematic)
        {
            GameLoop.RunFrame(1 / 60.0);
            var now = Camera.Main.Transform.Position;
            bool isDark = PlayerCamera.singleton.fadeInActivable is CameraFade { veil.alpha: 1 };
            Assert.True(isDark || Vector3.Distance(before, now) < 2.5f, $"it jumps from {before} to {now}");
            if (seen < places.Count && Vector2.Distance(now.Flat(), places[seen].Flat()) < 0.5f) seen++;
            before = now;
        }
        Assert.Equal(places.Count, seen);
        AssertFree();
    }
}
