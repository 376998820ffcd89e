using static Bot;
using static Thumbs;

/// The thirteenth level, played from its first lantern to its door.
public class KilnTests : GameTest
{
    const int Yestin = 1;

    readonly Bot bot = new(0, new());

    void Play(float seconds, Steps[] way, Action eachFrame = null) => Bot.Play([bot], _ => way, seconds, eachFrame);

    static void Begin(float? x = null) => Bot.Open("Kiln", x);

    static int Keys => SaveManager.GetSavedData().savedGameValues.keyCount;

    [Fact]
    public void ABotRidesOutAndRunsBackOverTheRoofsToTheDoor()
    {
        Begin();
        Play(400, [.. KilnWay.Outward(bot), .. KilnWay.Homeward(bot), .. KilnWay.Back(bot), .. KilnWay.WinLastFight(bot)]);
        Assert.True(Keys >= 2, $"{Keys} keys");             // one for never being bitten, and one for winning
        Assert.Equal(4, SaveManager.GetSavedData().savedGameValues.checkPointID);
    }

    [Fact]
    public void EveryCountedPipIsPlacedOnce()
    {
        Begin();
        var hung = Scenes.FindAll<CoinCollectible>(true).Where(find => find.IsCoin && find.index < Brondelix.Content.PickupCatalogue.FirstWebPip).Select(find => find.index);
        var kept = Scenes.FindAll<SpawnCoinsOnDestruction>(true).Select(pot => pot.coinIndex);
        Assert.Equal(Enumerable.Range(0, 100), hung.Concat(kept).Order());
    }

    [Theory, InlineData(1, 530), InlineData(2, 44), InlineData(3, 246), InlineData(5, 170)]
    public void EachKeyOfTheRoadCanBeFoundAlone(int key, float from)
    {
        if (key == 3) PlayerNetSpawner.hardwareController[0].playerprefabIndex = Yestin;        // this key needs a paper swallow, and only Yestin can throw one
        Begin(from);
        Play(60, KilnWay.ToKey(bot, key));
        Assert.Equal(1, Keys);
    }

    [Fact]
    public void ThePotmansFistBringsDownTheShelfAndItsPips()
    {
        Begin();
        Play(60, [.. KilnWay.Outward(bot)[..4], KilnWay.Door(bot, 596)]);
        GameLoop.RunFor(1.5, Frame);
        var shelf = Scenes.FindAll<MightyBlowSwitchCondition>().Single(each => each.Name == "KilnShelf");
        Assert.True(shelf.Transform.Find("Fallen").Object.Active);
        Assert.Equal(3, Scenes.FindAll<CoinCollectible>().Count(pip => MathF.Abs(pip.Transform.Position.X - shelf.Transform.Position.X) < 12));
    }

    /// The bridge folds up a few seconds after a hero has left one of the plates.
    [Fact]
    public void RunningOnFromThePlatesGetsAcrossTheBridge()
    {
        Begin(301);
        var held = Scenes.FindAll<ToggleActivable>().Single(each => each.Name == "Held");
        held.Activate();
        GameLoop.RunFor(1, Frame);
        held.Deactivate();
        GameLoop.RunFor(0.7, Frame);                        // seconds of running from the plates to the bridge
        Play(5, [Until(() => bot.Place.X < 258 || bot.Place.Y < -4, Buttons.Left)]);
        Assert.True(bot.Place.Y > -1, $"He is at {bot.Place}");
    }

    // The hero stands beside the Potman at the right end of the bridge, and both plates are down.
    void BeginAtTheBridge()
    {
        Begin(302);
        GameLoop.RunFor(1.5, Frame);
        Scenes.FindAll<ToggleActivable>().Single(each => each.Name == "Held").Activate();
        foreach (var body in new Custom2DController[] { Potman, bot.Hero }) body.SetPosition(Brondelix.Content.LevelPart.World(303, 1).WithZ(0));
        GameLoop.RunFor(1.5, Frame);
    }

    static AI2DController Potman => Scenes.FindFirst<Companion>().Body;

    /// Whatever his rider makes him do there. He asks only once whether it's over.
    [Fact]
    public void ThePotmanShutsHisEyesOnThePlanksAndOpensThemBeyond()
    {
        BeginAtTheBridge();
        var motions = Brondelix.Content.Puppets.Cast.Make("PotmanFriend").Motions.ToDictionary(motion => motion.Name);
        var words = Scenes.FindAll<LocalizedText>(true).Single(each => each.Term == "Kiln/Planks").Object;
        int asked = 0;
        bool wasAsking = false;
        Play(10, [bot.Mount(), Until(() => PlaceOf(Potman).X < 298, Buttons.Left)]);
        Play(30, [Hold(Buttons.Left, 300), Hold(Buttons.Right, 60), Hold(Buttons.Left, 40), Tap(Buttons.Heavy, 90), Hold(Buttons.None, 700), Until(() => PlaceOf(Potman).X < 264, Buttons.Left)], () =>
        {
            Assert.Contains(Eyes(), new[] { "eye-hurt", "eye-closed" });
            if (words.ActiveInHierarchy && !wasAsking) asked++;
            wasAsking = words.ActiveInHierarchy;
        });
        Assert.Equal(1, asked);
        Play(10, [bot.Dismount(), Hold(Buttons.None, 60)]);
        Assert.Equal(0, Potman.Animator.GetFloat(Brondelix.Content.Puppets.PotmanFriend.Fear));
        Play(10, [bot.Mount(), Until(() => PlaceOf(Potman).X < 256, Buttons.Left), Hold(Buttons.None, 30)]);
        Assert.Null(Eyes());

        string Eyes()
        {
            var motion = motions[Potman.GetCurrentAnimName()];
            return motion.PoseAt(Potman.CurrentStateInfo.NormalizedTime * motion.Length).Eyes;
        }
    }

    /// He is so slow there that the edges of the banks could trip him up.
    [Fact]
    public void ThePotmanWalksUprightOverTheBridgeAndBack()
    {
        BeginAtTheBridge();
        float lean = 0;
        Play(40, [bot.Mount(), Until(() => PlaceOf(Potman).X < 255, Buttons.Left), Until(() => PlaceOf(Potman).X > 303, Buttons.Right)],
            () => lean = MathF.Max(lean, MathF.Abs(Angles.ShortestTurn(Potman.Transform.Angle, 0))));
        Assert.InRange(lean, 0, 10);
    }

    /// The Potman doesn't leave a friend behind who is still at the plates.
    [Theory, InlineData(575, "Carries", 413), InlineData(256, "Fetch", 163), InlineData(256, "Fetch", 163, 301f)]
    public void WhenAHintAsksForThePotmanHeWaitsAtTheLastPost(float from, string hint, float post, float? friendAt = null)
    {
        var pad = new Pad("Pad1");
        Input.Plug(pad);
        for (int i = 0; i < (friendAt == null ? 1 : 2); i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Begin(from);
        Bot friend = new(1, new(pad));
        if (friendAt is { } plates) friend.Hero.SetPosition(Brondelix.Content.LevelPart.World(plates, 1).WithZ(0));
        var company = Scenes.FindFirst<Companion>();
        Play(20, [Until(() => PlayerUI.Current.HintActive && PlayerUI.Current.hintText.NewestHint.Name == hint, Buttons.Left)],
            () => Assert.False(friend.Place.X > friendAt - 5 && PlaceOf(company.Body).X < friendAt));
        Assert.Equal(post, PlaceOf(company.Body).X, 3f);
    }

    /// A foe may push the hero back from the kiln. The hint must not blink then.
    [Fact]
    public void AHintStaysWhenTheHeroIsPushedBackFromTheLastKiln()
    {
        Begin(104);
        Play(5, [Until(() => PlayerUI.Current.HintActive, Buttons.Left)]);
        bot.Hero.SetPosition(Brondelix.Content.LevelPart.World(104, 1).WithZ(0));
        Play(1, [Hold(Buttons.None, 50)], () => Assert.True(PlayerUI.Current.IsShowingHint("Fetch")));
    }

    /// The hero has got off the Potman and run back for a key. The Potman must wait where he is.
    /// Back at his last post, he would have to pass an open window again.
    [Fact]
    public void ThePotmanStaysWhereTheHeroGotOff()
    {
        Begin(100);
        GameLoop.RunFor(0.5, Frame);
        var company = Scenes.FindFirst<Companion>();
        company.Body.SetPosition(Brondelix.Content.LevelPart.World(114, 1).WithZ(0));
        bot.Hero.SetPosition(Brondelix.Content.LevelPart.World(188, 1).WithZ(0));
        GameLoop.RunFor(2, Frame);
        Assert.Equal(114, PlaceOf(company.Body).X, 3f);
    }

    /// The Potman stops at an open window and says that it must be shut first. On a wide screen, the HUD would hide his words if they stood any higher.
    [Fact]
    public void ThePotmanStopsAtTheFirstWindowAndSaysWhyBelowThePanels()
    {
        (Screen.Width, Screen.Height) = (1720, 720);
        Begin(100);
        GameLoop.RunFor(1, Frame);
        Bot.SetDown(new(172, 1));
        Play(20, [bot.Mount(), Hold(Buttons.Left, 200)]);
        Assert.InRange(bot.Place.X, 145, 152);
        var words = Scenes.FindAll<LocalizedText>().Single(each => each.Term == "Kiln/Draught").Get<Text>();
        float top = Camera.Main.WorldToScreen(words.Transform.Position + new Vector3(0, words.PreferredSize.Y / 2, 0)).Y;
        Assert.InRange(top / Screen.Height, 0.7f, 0.82f);
    }

    [Fact]
    public void EmbersFromTheSecondKilnAreFriends()
    {
        Begin(352);
        GameLoop.RunFor(8, Frame);
        Assert.Equal(6, Scenes.FindAll<LavaMonsterBehavior>().Count(ember => ember.allyOfPlayer));
        Assert.Equal(1, bot.Hero.HealthManager.CurrentLifeRatio);
    }

    [Fact]
    public void AHeroWhoStandsStillOnTheRoofsIsCaughtAndTheNextDropsInAhead()
    {
        Begin(44);
        bool wasCaught = false;
        Play(40, [bot.Run(8), Until(() => bot.Place.Y > 52), bot.Run(40), Until(() => wasCaught && bot.Hero.IsGrounded)], () => wasCaught |= bot.Hero == null);
        var next = bot.Hero;
        GameLoop.RunFor(1, Frame);
        Assert.Same(next, bot.Hero);
        Play(60, [KilnWay.Flee(bot, 700)]);
    }

    /// The camera waits for the beaten hero, and friends played by the computer come to his light.
    [Fact]
    public void AHeroRevivedByComputerFriendsRunsOn()
    {
        Begin(44);
        for (int friend = 1; friend < 4; friend++) PlayerNetSpawner.BringInHeroFor(friend);
        Play(60, [bot.Run(8), Until(() => bot.Place.Y > 52), KilnWay.Flee(bot, 140)]);
        bot.Hero.Death(null);
        Assert.True(GameLoop.RunUntil(() => bot.Hero != null, 12));
        float from = bot.Place.X;
        bool isLostAgain = false;
        Play(12, [KilnWay.Flee(bot, from + 120)], () => isLostAgain |= bot.Hero == null);
        Assert.False(isLostAgain);
    }

    /// The other players run on, and the camera with them. The light must follow, because nobody could stay behind to revive the hero.
    [Theory, InlineData(2), InlineData(4)]
    public void TheLightOfALostHeroFollowsThePlayersWhoRunOn(int players)
    {
        Pad[] pads = [.. Enumerable.Range(1, players - 1).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        for (int i = 0; i < players; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Begin(44);
        for (int friend = players; friend < 4; friend++) PlayerNetSpawner.BringInHeroFor(friend);
        Bot[] team = [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(i < players - 1 ? pads[i] : null)))];
        Bot.Play(team, each => [each.Run(8), Until(() => each.Place.Y > 52), KilnWay.Flee(each, 140)], 60);
        var lost = team[^1];
        lost.Hero.Death(null);
        float beatenAt = Clock.Now, backAfter = 0;
        Bot.Play(team[..^1], each => [KilnWay.Flee(each, 400)], 30, () => backAfter = backAfter == 0 && Clock.Now > beatenAt + 1 && lost.Hero != null ? Clock.Now - beatenAt : backAfter);
        Assert.InRange(backAfter, 2, 9);
    }

    /// Each player starts later than the one before. Heroes who are caught drop in again, and all begin the last fight together.
    [Fact]
    public void FourRunOverTheRoofsTogether()
    {
        Pad[] pads = [.. Enumerable.Range(1, 3).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        for (int i = 0; i < 4; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Begin(44);
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(i < 3 ? pads[i] : null)))];
        Bot.Play(team, each => [Hold(Buttons.None, 30 * each.Player), each.Run(8), Until(() => each.Place.Y > 48), KilnWay.Flee(each, 824)], 90);
        Assert.All(team, each => Assert.True(each.Place.X > 800));
        Assert.Equal(4, PlayerNetSpawner.GetHardWarePlayerCount());
    }

    /// The guard holds the cap up as a shield.
    [Fact]
    public void ThePotmansFistKnocksTheCapOutOfAGuardsHands()
    {
        Begin(352);
        Play(20, [bot.Mount()]);
        var guard = EnemiesManager.SpawnEnemy(AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, "guard"),
            bot.Hero.GetPosition() + new Vector3(-9, 0, 0), skipSpawningState: true).Get<AI2DController>();
        GameLoop.RunFor(1, Frame);
        guard.stateMachine.TransitionTo(StateNames.Defend);
        Play(5, [Hold(Buttons.Left, 2), Bot.Tap(Buttons.Heavy, 60)]);
        Assert.False(guard.Get<EnemyGroundStateMachine>().defend.HasShield);
    }

    /// Players who don't know yet that they have to run are pushed along and stay on screen. Those who run back aren't carried along for ever.
    [Theory, InlineData(Buttons.None, 15, 30), InlineData(Buttons.Left, -40, 0)]
    public void TheCentipedeAtFirstPushesSlowPlayersAlong(Buttons held, float from, float to)
    {
        Begin(44);
        Play(30, [bot.Run(8), Until(() => bot.Place.Y > 52), Until(() => Scenes.FindFirst<ChasesFromLeftEdge>() != null), Hold(held, 180)]);
        Assert.InRange(bot.Place.X, from, to);
    }

    /// Otherwise, he would stand over the heroes when play goes on, and bite them.
    [Fact]
    public void TheCentipedeStaysWhereHeIsWhilePlayersZoomIntoAPhoto()
    {
        Begin(44);
        Play(30, [bot.Run(8), Until(() => bot.Place.Y > 52), Until(() => Scenes.FindFirst<ChasesFromLeftEdge>() != null), Hold(Buttons.None, 60)]);
        var he = Scenes.FindFirst<ChasesFromLeftEdge>().Transform;
        var hud = PlayerUI.Current;
        hud.PauseUnPause();
        GameLoop.RunFor(0.5, Frame);
        float place = he.Position.X;
        hud.PhotoModeDone();
        for (int i = 0; i < 10; i++)
        {
            Input.Mouse.TurnWheel(1);
            GameLoop.RunFor(0.1, Frame);
        }
        Assert.Equal(place, he.Position.X);
        hud.photoMode.GoBack();
        GameLoop.RunFor(0.5, Frame);
        hud.PauseUnPause();
        GameLoop.RunFrames(2, Frame);
        Assert.InRange(he.Position.X - place, -1, 2);
    }

    /// He stays behind off screen, and his marker and his noise stop.
    [Fact]
    public void NothingOfTheCentipedeIsLeftBeyondTheLastRoof()
    {
        var heard = new List<string>();
        Audio.EventFired += (name, _, _) => heard.Add(name);
        Begin(44);
        Play(90, [bot.Run(8), Until(() => bot.Place.Y > 52), KilnWay.Flee(bot, 816)]);
        Assert.Contains(heard, name => name.StartsWith("Centipede"));
        GameLoop.RunFor(1.5, Frame);
        heard.Clear();
        GameLoop.RunFor(5, Frame);
        Assert.DoesNotContain(heard, name => name.StartsWith("Centipede"));
        Assert.Null(Scenes.FindFirst<ChasesFromLeftEdge>());
    }

    class PictureWatcher : Behaviour
    {
        public float far;                                   // units that the picture has moved at most

        public override void OnBeforeDraw() => far = MathF.Max(far, PlayerCamera.singleton.tremble.Transform.LocalPosition.Length());
    }

    /// It also does so after a pause. Only the picture moves, and not the view that tells which heroes are off screen.
    [Fact]
    public void ThePictureTremblesWithTheCentipedesStepsUntilHeIsOutrun()
    {
        Begin(44);
        var rig = PlayerCamera.singleton;
        var picture = rig.cameraComp.Object.Add<PictureWatcher>();
        Play(30, [bot.Run(8), Until(() => bot.Place.Y > 52), KilnWay.Flee(bot, 140)]);
        Assert.InRange(Movement(), 0.1f, 0.6f);
        PlayerUI.Current.PauseUnPause();
        Assert.Equal(0, Movement());
        PlayerUI.Current.PauseUnPause();
        Assert.InRange(Movement(), 0.1f, 0.6f);
        GameOption.CameraShake = 0;
        Assert.Equal(0, Movement());
        GameOption.CameraShake = 1;
        Play(60, [KilnWay.Flee(bot, 824)]);
        Assert.Equal(0, Movement());

        float Movement()
        {
            GameLoop.RunFrames(1, Frame);
            picture.far = 0;
            for (int i = 0; i < 40; i++)
            {
                GameLoop.RunFrames(1, Frame);
                Assert.Equal(rig.ViewportUpLeft.Y, rig.ViewportUpRight.Y, 1e-3f);           // the picture also rolls a little
            }
            return picture.far;
        }
    }

    /// The slow player is still on screen when the race begins, and is then left behind.
    [Fact]
    public void ASlowPlayerInTheChimneyStillReachesTheOthers()
    {
        var pad = new Pad("Pad1");
        Input.Plug(pad);
        for (int i = 0; i < 2; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Begin(52);
        Bot slow = new(1, new(pad));
        bool wasBeaten = false;
        int told = 0;                                       // frames in which an arrow told the players to run on
        Bot.Play([bot, slow], each => each == slow
            ? [Until(() => each.Place.Y > 45 || wasBeaten), KilnWay.Flee(each, 100)]
            : [each.Run(8), Until(() => each.Place.Y > 52), Hold(Buttons.None, 330), KilnWay.Flee(each, 100)], 30, () =>
            {
                wasBeaten |= PlayerNetSpawner.DeadPlayers.Count > 0;
                if (Scenes.FindFirst<ContinueArrowUI>() != null) told++;
            });
        Assert.False(wasBeaten);
        Assert.True(told > 180, $"{told} frames");
    }

    /// The race over the roofs begins while the friend is still below the roofs.
    [Fact]
    public void AComputerFriendGetsOverTheRoofsToo()
    {
        Begin(44);
        GameLoop.RunFor(1, Frame);
        PlayerNetSpawner.BringInHeroFor(1);
        bool wasBeaten = false;
        Play(60, [Until(() => PlayerNetSpawner.SpawnedPlayers.Count == 2), bot.Run(8), Until(() => bot.Place.Y > 48), KilnWay.Flee(bot, 824)],
            () => wasBeaten |= PlayerNetSpawner.DeadPlayers.Count > 0);
        Assert.False(wasBeaten);
    }

    /// The first hero who gets up to the roofs still sees the road, so the walls above it must not be there all at once.
    [Fact]
    public void The_walls_below_the_roofs_fade_in()
    {
        (StandaloneStart.startX, StandaloneStart.startBelow, GlobalParam.GlobalGameParam) = (8, 20, null);         // in the hot air that lifts heroes to the roofs
        Scenes.Load("Kiln");
        var wall = Scenes.FindAll<MeshRenderer>(true).First(each => each.Transform.Parent is { Name: "Fronts" });
        Assert.True(GameLoop.RunUntil(() => wall.IsInView, 10, Frame));
        Assert.InRange(wall.Opacity, 0, 0.2f);
        GameLoop.RunFor(1, Frame);
        Assert.Equal(1, wall.Opacity);
    }
}
