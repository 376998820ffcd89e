/*
 * Drives a LoadingScreen through whole loads and checks when its picture, panel and little scene
 * come and go. The constructor builds the screen with a ScenesLoader that is disabled, so the
 * tests themselves announce the finished load by sending AllScenesLoaded. The screen answers with
 * EndOfLoading, whose time the listener keeps in endedAt. The waits rest on a fade time of one
 * second, set before anything else. A last test leaves the screen aside and checks how a key makes
 * a hero on the panel run.
 */
using Tavik.Helpers;

public class LoadingScreenTests : GameTest
{
    readonly LoadingScreen screen;
    readonly Image picture;
    readonly SceneObject panel;
    double endedAt;

    public LoadingScreenTests()
    {
        GlobalGameParam.singleton.loadingFadeTime = 1;
        GlobalParam.LevelDescriptorList = new();
        new SceneObject("Managers").Add<DelayableManager>();
        new SceneObject("Loader").Add<ScenesLoader>().m_GameIsFirstLaunching = false;
        ScenesLoader.singleton.Enabled = false;
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        // The object stays inactive until the screen has its panels and default settings, and is
        // switched on last, so it never runs half configured.
        var shown = new SceneObject("Screen", canvas.Transform) { Active = false };
        picture = shown.Add<Image>();
        picture.Enabled = false;
        screen = shown.Add<LoadingScreen>();
        panel = new SceneObject("Panel", shown.Transform) { Active = false };
        screen.allPopulateUI = [new() { Name = "Heroes", associedGo = panel }];
        screen.DefaultSettings.newPopulateUIObject = "Heroes";
        screen.isHiden = true;
        shown.Active = true;
        EventManager.AddListener(CustomMessage.EndOfLoading, _ => endedAt = Clock.WallTime);
    }

    /// <summary>
    /// Builds a template for the little scene: a minimum duration in seconds, and a child that is
    /// recognised by its tag.
    /// </summary>
    static SceneObject Stage(float atLeast)
    {
        var stage = SceneObject.Template("Stage");
        stage.Add<MinimumLoadingTime>().minimumLoadingTime = atLeast;
        new SceneObject("Holder", stage.Transform).Tag = "AllObjectsHolder";
        return stage;
    }

    [Fact]
    public void A_panel_follows_the_picture_and_ends_with_the_load()
    {
        screen.ConfigureLoadingScreen("Clearing");
        screen.Show();
        // Right after Show the picture is enabled but fully transparent, and the panel waits for
        // the fade of one second. That is why 1.1 s is enough to see it.
        Assert.Equal((0, true, false), (picture.color.A, picture.Enabled, panel.Active));
        GameLoop.RunFor(1.1);
        Assert.True(panel.Active);
        GameLoop.RunFor(2.1);
        Assert.Equal((1, true), (picture.color.A, picture.Enabled));

        double loaded = Clock.WallTime;
        EventManager.SendMessage(CustomMessage.AllScenesLoaded);
        GameLoop.RunFor(3.2);
        // The end comes about 3 s after the load is announced. At 3.2 s the fade-out is therefore
        // some 0.2 s old, which leaves the picture just a little transparent.
        Assert.InRange(endedAt - loaded, 2.9, 3.1);
        Assert.False(panel.Active);
        Assert.False(screen.IsUp);
        Assert.InRange(picture.color.A, 0.8, 0.99);
        GameLoop.RunFor(2);
        Assert.False(picture.Enabled);
    }

    [Fact]
    public void A_little_scene_plays_as_long_as_it_needs()
    {
        GlobalParam.LevelDescriptorList.levels.Add(new("Clearing", new() { loadingData = new() { newParams = new(null, "", Stage(5)) } }));
        screen.ConfigureLoadingScreen("Clearing");
        double begun = Clock.WallTime;
        screen.Show();
        var holder = screen.instantiatedObjectsHolder.Object;
        Assert.False(holder.Active);
        GameLoop.RunFor(1.1);
        Assert.True(holder.Active);
        // The holder stands far from the origin, at -3000 on both axes.
        Assert.Equal(new(-3000, -3000, 0), holder.Transform.Position);

        EventManager.SendMessage(CustomMessage.AllScenesLoaded);
        GameLoop.RunFor(12.2);
        // The load is announced after 1.1 s, yet the end waits for the scene's 5 s plus 3 s on
        // either side, 11 s in all. The test runs 13.3 s, which leaves time for the fade-out.
        Assert.InRange(endedAt - begun, 5 + 3 + 3, 5 + 3 + 3 + 0.2);
        // A destroyed engine object compares equal to null although the variable still holds a
        // reference, hence == instead of Assert.Null.
        Assert.True(screen.instantiatedPrefab == null && holder == null);
        Assert.False(picture.Enabled);
    }

    [Fact]
    public void The_little_scene_of_a_replaced_load_ends()
    {
        screen.CurrentSettings.objectToInstantiate = Stage(0);
        screen.Show();
        var first = screen.instantiatedPrefab;
        screen.Hide();
        Assert.True(GameLoop.RunUntil(() => !screen.IsUp));
        // The second Show begins soon after the first load has ended, so the old scene must be
        // gone while the new one stays.
        screen.Show();
        GameLoop.RunFor(1);
        Assert.True(first == null && screen.instantiatedPrefab != null);
    }

    [Fact]
    public void The_last_level_can_choose_how_the_next_load_looks()
    {
        screen.SetNewLoadingScreenParam(new LoadingScreen.ChangeLoadingScreenParam { changeObjectToInstantiate = true, newObjectToInstantiate = Stage(0) });
        // The override is used up by one load: the first ConfigureLoadingScreen takes it, the one
        // after Show no longer finds it. The level list is empty here, so the object can't come
        // from a level.
        screen.OverrideNextLoading();
        screen.ConfigureLoadingScreen("Clearing");
        Assert.NotNull(screen.CurrentSettings.objectToInstantiate);
        screen.Show();
        screen.ConfigureLoadingScreen("Clearing");
        Assert.Null(screen.CurrentSettings.objectToInstantiate);
    }

    [Fact]
    public void Holding_a_button_makes_a_hero_run()
    {
        var skeleton = Brondelix.Content.Puppets.Characters.SkeletonOf("Rasko");
        var hero = new SceneObject("Hero", panel.Transform).Add<SkeletonGraphic>();
        hero.skeleton = skeleton;
        panel.Add<LoadingPopulate>().allPopulate = [new() { skeleton = hero, idle = "Idle", toPlay = "Run", allActions = [ActionId.Jump] }];
        panel.Active = true;
        var player = hero.Get<ClipPlayer>();
        GameLoop.RunFrames(2);
        Assert.True(player.IsPlayingClip("Idle"));

        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFrames(2);
        Input.Keyboard.Release(KeyCode.Space);
        // The run outlasts the key: 0.7 s after the release it still plays, and by 0.9 s the hero
        // is idle again.
        GameLoop.RunFor(0.7);
        Assert.True(player.IsPlayingClip("Run"));
        GameLoop.RunFor(0.2);
        Assert.True(player.IsPlayingClip("Idle"));

        // Once the scenes are loaded, the same key must no longer start the run.
        EventManager.SendMessage(CustomMessage.AllScenesLoaded);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFrames(3);
        Assert.True(player.IsPlayingClip("Idle"));
    }
}
