using Tavik.Helpers;
using static Tavik.Helpers.EventManager;

public class GameFlowTests : FlowTest
{
    [Fact]
    public void Logos_lead_to_the_title_and_on_into_levels()
    {
        GlobalParam.GlobalGameParam = null;
        Scenes.Load("Boot");
        GameLoop.RunFor(2.4);
        Assert.NotNull(Scenes.FindObject("Publisher"));
        GameLoop.RunFor(0.2);
        Assert.Null(Scenes.FindObject("Publisher"));
        Assert.NotNull(Scenes.FindObject("Studio"));
        GameLoop.RunFor(1.5);
        Assert.NotNull(Scenes.FindObject("Character"));
        Assert.True(GameLoop.RunUntil(() => IsAt(Title), 0.9), "the menu takes more than a second after the last logo");
        Arrive(Title);

        Press(KeyCode.Space);
        EnterOrchard();
        AwaitHeroes();
        Press(KeyCode.P);
        GameLoop.RunFor(0.2);
        Press(KeyCode.Up);                          // from the first menu button up to the last one
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.5);
        Press(KeyCode.Enter);
        Arrive(Title);
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void Players_can_go_home_to_the_title_and_leave_again()
    {
        Boot();
        for (int i = 0; i < 2; i++)
        {
            Visit("Clearing");                        // the Clearing's exit is open from the start, unlike the Orchard's
            AwaitHeroes();
            PlayerNetSpawner.SpawnedPlayers[0].SetPosition(Scenes.FindFirst<TransitionPoint>().Transform.Position + Vector3.UnitX);
            LevelEndTest.AwaitScreen();
            GoHome();
        }
    }

    [Fact]
    public void Leaving_a_cutscene_for_the_title_frees_the_heroes()
    {
        Boot();
        for (int i = 0; i < 2; i++)
        {
            Visit("Clearing");
            AwaitHeroes();
            var scene = new SceneObject("Scene").Add<Cutscene>();
            scene.length = 60;
            CinematicManager.StartCinematic(scene, new SceneObject("Camera").Add<Camera>(), false, false, 1, 1, null, null, true, true, null, true);
            Press(KeyCode.Backspace);
            GameLoop.RunFor(0.5);
            var hero = PlayerNetSpawner.hardwareController[0].spawnedPlayer;
            Assert.Equal((true, true, 4), (hero.WillNeverMove, CinematicManager.singleton.skipButtonRoot.Active, Clock.Scale));
            Press(KeyCode.P);
            GameLoop.RunFor(0.2);
            Press(KeyCode.Up);
            Press(KeyCode.Enter);
            GameLoop.RunFor(0.5);
            Press(KeyCode.Enter);
            Arrive(Title);
            Assert.Equal((false, true, 1, 1), (CinematicManager.isInCinematic, PlayerNetSpawner.canSpawnPlayer, Clock.Scale, Audio.Mixer.Get("MusicPitch")));
        }
    }

    [Fact]
    public void A_pad_can_do_all_that()
    {
        Boot();
        var pad = new Pad("Pad");
        Input.Plug(pad);
        Press(PadElement.DpadDown);
        Press(PadElement.DpadUp);
        Press(PadElement.South);
        Arrive(NewGame.OpeningScene);
        Visit("Clearing");
        AwaitHeroes();
        Press(PadElement.Start);
        Press(PadElement.East);
        Assert.False(PauseManager.IsPaused);
        GameLoop.RunFor(0.5);                       // a pause ignores presses that come too quickly after another
        Press(PadElement.Start);
        GameLoop.RunFor(0.2);
        Press(PadElement.DpadUp);
        Press(PadElement.South);
        GameLoop.RunFor(0.5);
        Press(PadElement.South);
        Arrive(Title);

        void Press(PadElement element)
        {
            pad.Press(element);
            GameLoop.RunFrames(2);
            pad.Release(element);
            GameLoop.RunFrames(2);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Losing_the_only_pad_in_a_load_pauses_unless_the_keyboard_is_used(bool playsOn)
    {
        Boot();
        var pad = new Pad("Pad");
        Input.Plug(pad);
        PlayTest.Tap(pad, PadElement.DpadDown);
        LevelLaunch.Start(new() { scene = "Clearing" });
        Assert.True(GameLoop.RunUntil(() => !ScenesLoader.GetIsLoaded(), 10));
        GameLoop.RunFrames(3);
        Input.Unplug(pad);
        Arrive("Clearing");
        AwaitHeroes();
        if (playsOn) HoldDown(KeyCode.D, 0.3f);
        GameLoop.RunFor(4);
        Assert.Equal(!playsOn, PauseManager.IsPaused);
    }

    [Fact]
    public void The_shortest_tap_moves_on_by_one()
    {
        Boot();
        Input.Keyboard.Press(KeyCode.Down);
        Input.Keyboard.Release(KeyCode.Down);
        GameLoop.RunFrames(2);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.2);
        Assert.True(PlayerUI.Current.MainMenuReference.inSubMenu);
    }

    [Fact]
    public void A_load_reports_its_steps_in_order_and_is_long_enough_to_see()
    {
        Boot();
        Heard.Clear();
        double begun = Clock.WallTime;
        double ended = 0;
        AddListener(CustomMessage.AllScenesLoaded, _ => ended = Clock.WallTime);
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Assert.True(ScenesLoader.LoadingInProgress);
        GameLoop.RunFor(1);
        Assert.NotNull(Scenes.FindObject("Lantern night(Clone)/Holder"));
        Arrive("Clearing");
        Assert.Equal([CustomMessage.BeforeSceneLoading, CustomMessage.StartLoadingAll, CustomMessage.SceneLoaded, CustomMessage.AllScenesLoaded, CustomMessage.EndOfLoading], Heard);
        Assert.InRange(ended - begun, 1.5, 4);
    }

    [Fact]
    public void Effects_of_footsteps_are_ready_before_anybody_runs()
    {
        Boot();
        Assert.True(GameLoop.RunUntil(() => !AssetBundleCustomManager.PoolingInProgress, 30));
        Assert.True(AssetBundleCustomManager.TryGetPrefab(AssetBundleCustomManager.AssetBundleType.Fx, "allfxs/stepdust", out var dust));
        Assert.True(PrefabPool.IsForPersistentPool(dust.Content));
        Assert.Equal(16, PrefabPool.GetInstance()["StepDust"].available.Count);
    }

    [Fact]
    public void Textures_are_read_behind_the_logos_and_shared_ones_only_once()
    {
        var read = new ReadTextures();
        Painter.Current = read;
        GlobalParam.GlobalGameParam = null;
        Scenes.Load("Boot");
        GameLoop.RunFor(3.9);
        Assert.Contains("orchard 1", read.Names);
        Arrive(Title);
        CustomSceneManager.StartLoadingScene("Orchard", true);
        Arrive("Orchard");
        Assert.Single(read.Names, "orchard 1");
    }

    sealed class ReadTextures : Painter
    {
        public readonly List<string> Names = new();

        public override void Prepare(Texture texture) => Names.Add(texture.Name);
    }

    [Fact]
    public void A_build_can_load_everything_at_once()
    {
        GlobalParam.GlobalGameParam = null;
        PlatformManager.Init();
        GlobalSettingsInfo.singleton.parallelLoading = LoadingType.Synchronous;
        Scenes.Load("SceneLoader");
        Arrive(Title);
        Assert.True(AssetBundleCustomManager.SynchronousLoading && ScenesLoader.singleton.SynchronousLoading);
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Arrive("Clearing");
    }

    [Theory]
    [InlineData("Clearing", "-skipScene", "Clearing")]
    [InlineData(Title, "-skipScene")]
    public void A_launch_command_leads_straight_into_a_level(string scene, params string[] arguments)
    {
        App.Arguments = arguments;
        Scenes.Load("SceneLoader");
        Arrive(scene);
        Assert.Equal(scene == Title, PlayerUI.Current.menuManager.currentMenu != null);                  // the title opens a menu, which waits for a press; a level opens none
        GameLoop.RunFor(0.5);
        Assert.Equal(scene == Title ? 0 : 1, PlayerNetSpawner.SpawnedPlayers.Count);
    }

    [Fact]
    public void A_load_that_fails_ends_at_the_title()
    {
        Boot();
        GlobalParam.PreLoadingDataPerMap.allMapping.Find(map => map.Name == "Clearing").fxPerMap = null;
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Arrive(Title);
        Assert.Single(Errors);
        Errors.Clear();
        CustomSceneManager.StartLoadingScene("Orchard", true);
        Arrive("Orchard");
    }

    [Fact]
    public void Only_the_last_level_requested_during_a_load_follows()
    {
        Boot();
        var loaded = new List<string>();
        AddListener(CustomMessage.SceneLoaded, _ => loaded.Add(Scenes.Active.Name));
        CustomSceneManager.StartLoadingScene("Clearing", true);
        GameLoop.RunFor(1);
        CustomSceneManager.StartLoadingScene(Title, true);
        CustomSceneManager.StartLoadingScene("Orchard", true);
        Arrive("Orchard");
        Assert.Equal(["Clearing", "Orchard"], loaded);
    }

    [Fact]
    public void A_level_being_left_doesnt_override_the_players_choice()
    {
        Boot();
        CustomSceneManager.StartLoadingScene("Clearing", true);
        GameLoop.RunFrames(2);
        CustomSceneManager.ReturnToMainMenu();
        Arrive("Clearing");
        Assert.True(IsAt("Clearing"));
    }

    [Fact]
    public void Ten_changes_of_level_leave_nothing_behind()
    {
        Boot();
        var (objects, memory) = Round(2);               // fills the object pools, so that later rounds add no objects to them
        var (objectsAfter, memoryAfter) = Round(9);
        Assert.Equal(objects, objectsAfter);
        Assert.InRange(memoryAfter - memory, long.MinValue, 2 << 20);

        (int, long) Round(int times)
        {
            for (int i = 0; i < times; i++)
                foreach (string level in new[] { "Clearing", "Orchard" })
                {
                    CustomSceneManager.StartLoadingScene(level, true);
                    Arrive(level);
                }
            CustomSceneManager.ReturnToMainMenu();
            Arrive(Title);
            GameLoop.RunFor(1);
            Resources.FreeUnused();
            return (Scenes.FindAll<Component>(inactiveToo: true).Length, GC.GetTotalMemory(true));
        }
    }
}
