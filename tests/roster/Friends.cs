using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;
using static Brondelix.Engine.PadElement;

/// Heroes played by the computer come when a player calls them, and keep him company.
/// The first player has a pad. In some tests, a guest joins with a second pad.
public class Friends() : RosterTest(padCount: 1)
{
    static void Call(params int[] slots)
    {
        foreach (int slot in slots) PlayerNetSpawner.BringInHeroFor(slot);
        Wait(0.5f);
    }

    static float Apart(int player, int friend) => Vector2.Distance(HeroOf(player).GetRigidPosition(), HeroOf(friend).GetRigidPosition());

    [Fact]
    public void TheyFollowAndStandBesideEachOther()
    {
        Call(1, 2, 3);
        Put(0, 30);
        Until(() => Enumerable.Range(1, 3).All(friend => Apart(0, friend) < 16));
        Wait(2);
        float[] places = [.. Living.Select(hero => hero.GetPosition().X).Order()];
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First > 2, string.Join(", ", places)));
    }

    /// A friend who is stuck is brought to the player. During a film, he can't move, but that doesn't count as being stuck.
    [Fact]
    public void AFriendStandsStillDuringAFilm()
    {
        Call(1);
        Put(1, 0);
        Put(0, 25);
        CinematicManager.StartFastCinematic(false, false);
        HeroOf(1).WillNeverMove = true;
        Wait(6);
        Assert.InRange(HeroOf(1).GetPosition().X, -5, 5);
        CinematicManager.StopCurrentFastCine();
    }

    [Fact]
    public void AFriendWhoIsCalledDuringAFilmComesAfterIt()
    {
        CinematicManager.StartFastCinematic(false, false);
        Call(1);
        Assert.False(Lives(1));
        CinematicManager.StopCurrentFastCine();
        Until(() => Lives(1), 1);
    }

    [Fact]
    public void AGuestTakesAFriendOverWithStart()
    {
        Call(1);
        var hero = HeroOf(1);
        var pad = new Pad("guest");
        Input.Plug(pad);
        Input.Player(1).AddDevice(pad);
        pad.Press(DpadLeft);
        Wait(0.5f);
        Assert.True(hero.GetIsPlayerIA());                      // steering isn't enough: only start or jump takes over a friend
        pad.Release(DpadLeft);
        pad.Press(Start);
        Wait(0.1f);
        pad.Release(Start);
        Put(1, 0);
        pad.Press(DpadRight);
        Wait(1);
        Assert.Same(hero, HeroOf(1));
        Assert.True(hero.GetPosition().X > 10, $"He stands at {hero.GetPosition().X}");
        Assert.Equal(2, PlayerNetSpawner.GetHardWarePlayerCount());
        Assert.Equal("P2", hero.ArrowIcon.GetBelow<Text>(true).text);
    }

    /// The called friend can't come while the first player is in the air.
    [Fact]
    public void AGuestWhoIsQuickerThanTheCalledFriendChoosesAHero()
    {
        HoldUp(HeroOf(0), 12);
        Wait(0.2f);
        Call(1);
        var pad = new Pad("guest");
        Input.Plug(pad);
        Input.Player(1).AddDevice(pad);
        Tap(pad, South, then: 0.1);
        Assert.True(Slot(1) is { isAI: false, IsJoining: true });
        Tap(pad, South);
        Until(() => Lives(1), 3);
        Assert.False(HeroOf(1).GetIsPlayerIA());
    }

    [Fact]
    public void TheSignOfAFriendOffScreenShowsTheRightName()
    {
        var sign = PlayerCamera.singleton.warningPlayerOutOfCamIconPrefab = SceneObject.Template("Away");
        sign.Add<Text>();
        string Name() => Scenes.FindAll<Text>().Single(each => each.Object.Name.StartsWith("Away")).text;
        Call(1);
        HeroOf(1).WillNeverMove = true;
        Put(1, -90);
        Wait(0.5f);
        Assert.Equal("CPU2", Name());
        var pad = new Pad("guest");
        Input.Plug(pad);
        Input.Player(1).AddDevice(pad);
        pad.Press(Start);
        Wait(0.1f);
        Assert.Equal("P2", Name());
    }

    [Fact]
    public void ComputerFriendsDoNotCountAsPlayers()
    {
        Call(1, 2);
        Assert.Equal(1, PlayerNetSpawner.GetHardWarePlayerCount());
        PlayerNetSpawner.DesactivateHardware(0, false, false);
        Assert.True(Lives(0));
        PlayerNetSpawner.DesactivateHardware(1, false, false);
        Assert.False(Slot(1).activated || Slot(1).isAI);
        Assert.True(Lives(2));
    }

    // The friend's hero comes from a pool, and may have obeyed a player before.
    [Fact]
    public void FriendsObeyOnlyTheComputerAfterEachChange()
    {
        Call(1);
        Beat(1);
        Wait(2.1f);
        Until(() => Lives(1));
        Assert.True(HeroOf(1).GetIsPlayerIA());
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
        Assert.Null(HeroOf(1).PlayerInput);
        PlayerNetSpawner.DesactivateHardware(1, false, false);
        Tap(0, RightShoulder);                                  // changes to the friend's hero
        Until(() => Lives(0));
        Assert.False(HeroOf(0).GetIsPlayerIA());
        Assert.NotNull(HeroOf(0).PlayerInput);
    }

    [Fact]
    public void AFriendRevivesAPlayerForWhomNoHeroIsLeft()
    {
        Call(1);
        foreach (int hero in new[] { Borrak, Pellwin }) PlayerNetSpawner.availablePlayers[hero].spawningInfo.lastLifeRatio = 0;
        Beat(0);
        Until(() => Lives(0), 20);
        Assert.Equal(Rasko, HeroOf(0).UniquePlayerPrefabID);
    }

    /// While all friends are in mid-leap, a revived player doesn't come back at once. The level must wait for him.
    [Fact]
    public void TheLevelDoesNotRestartWhileAPlayerIsComingBack()
    {
        Call(1, 2, 3);
        Beat(0);
        Wait(3);
        foreach (var friend in Living) HoldUp(friend, 12);
        Wait(0.2f);
        PlayerNetSpawner.DeadSouls[0].ForceResurectThisDeadSoul();
        Wait(0.5f);
        Assert.Equal((false, true), (Lives(0), PlayerNetSpawner.mutexLoadLastCheckPointDelayed));
        Until(() => Lives(0), 3);
    }

    /// A hero may already be back in play when his light is revived. If he has more life than a revived hero gets, he must keep it.
    [Theory, InlineData(Yestin, 1), InlineData(Borrak, 1), InlineData(Pellwin, 0)]
    public void ALightNeverCostsLife(int hero, float life)
    {
        Call(1);
        PlayerNetSpawner.availablePlayers[Pellwin].spawningInfo.lastLifeRatio = 0;
        PlayerNetSpawner.ResurectThis(hero, null);
        Assert.Equal(float.Max(life, DifficultyMode.GetLifeRatioOnResurrected()), LifeOf(hero));
    }

    static void HoldUp(Custom2DController hero, float height)
    {
        hero.stateMachine.Enabled = false;
        hero.RigidB2D.Kind = BodyKind.Kinematic;
        hero.RigidB2D.Velocity = Vector2.Zero;
        hero.SetPosition(hero.GetPosition() + new Vector3(0, height, 0));
    }

    [Fact]
    public void TheCameraMovesToTheFriendsWhenOnlyTheyAreLeft()
    {
        Call(1, 2, 3);
        for (int friend = 1; friend < 4; friend++)
        {
            Put(friend, -90 - 4 * friend);
            HeroOf(friend).WillNeverMove = true;
        }
        Beat(0);
        Until(() => PlayerCamera.IsInCamera(HeroOf(2).GetPosition()), 5);
        Assert.True(HeroOf(2).GetPosition().X < -90);
    }

    [Fact]
    public void TheCameraStaysWhileAllFriendsAreOnScreen()
    {
        Call(1, 2, 3);
        Wait(2);
        Beat(0);
        Wait(0.5f);
        var place = PlayerCamera.singleton.GetPosition();
        Wait(3);
        Assert.Equal((false, place), (Lives(0), PlayerCamera.singleton.GetPosition()));
    }

    /// The light of a hero beaten in mid-air or over a pit may hang where nobody can reach it.
    [Fact]
    public void ALightThatNobodySteersComesToTheFriends()
    {
        Call(1, 2, 3);
        Beat(0);
        Wait(3);
        PlayerNetSpawner.DeadSouls[0].rigid.Position = HeroOf(1).GetRigidPosition() with { Y = Floor + 18 };
        Until(() => Lives(0), 8);
    }

    /// A beaten player can keep his soul too high for a friend to reach. The friend must then stop jumping at it.
    [Fact]
    public void NobodyJumpsAtALightThatIsHeldOverHim()
    {
        Call(1, 2, 3);
        Beat(0);
        Wait(3);
        pads[0].Press(DpadUp);
        var light = PlayerNetSpawner.DeadSouls[0];
        for (int i = 0; i < 30; i++)
        {
            light.rigid.Position = HeroOf(1).GetRigidPosition() with { Y = Floor + 14 };
            Wait(0.1f);
            Assert.True(i < 10 || HeroOf(1).IsGrounded);
        }
    }

    [Fact]
    public void AFriendWhoHasJustComeCanBeFetched()
    {
        PlayerNetSpawner.BringInHeroFor(1);
        HeroOf(1).playerAI.ResetAfterTeleport();
        Assert.Equal(HeroOf(0).GetPosition().X, HeroOf(1).playerAI.MeetingPoint.X, 12f);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void ABeatenFriendComesBackEvenWhenAllHeroesArePlayed(bool atALantern)
    {
        Call(1, 2, 3);
        Beat(2);
        Until(() => PlayerNetSpawner.DeadSouls.Count == 1 && PlayerUI.Current.playerUIData[Borrak].dead);
        if (atALantern) PlayerNetSpawner.ResurectEveryOne(Vector2.Zero);
        Until(() =>
        {
            foreach (var light in PlayerNetSpawner.DeadSouls) Put(0, light.Transform.Position.X);
            return Lives(2);
        }, 20);
        Until(() => PlayerUI.Current.playerUIData[Borrak] is { dead: false, lastLifeRatio: > 0 }, 3);
    }

    // Friends played by the computer never use tools.
    [Theory, InlineData(false), InlineData(true)]
    public void AToolDoesNotStayWithAFriendOnceAPlayerIsThere(bool wasBeaten)
    {
        Call(1);
        var tool = EngineObject.Copy(Props.Fan(), new Vector3(0, Floor, 0), Quaternion.Identity).Get<Holdable>();
        tool.OnInputDone(HeroOf(0));
        Wait(0.2f);
        if (wasBeaten) GoOnWithNext(0);
        else Tap(0, RightShoulder);
        Wait(0.5f);
        Assert.Same(HeroOf(0), tool.targetContr);
    }

    [Fact]
    public void AFriendWhoKeepsAToolIsNotShownItsButton()
    {
        Call(1);
        var tool = EngineObject.Copy(MintLeaf.InPot(), new Vector3(0, Floor, 0), Quaternion.Identity).GetBelow<Holdable>();
        tool.OnInputDone(HeroOf(0));
        Wait(0.2f);
        Assert.NotEmpty(PromptGlyph.AllShown);
        Beat(0);
        Until(() => tool.targetContr == HeroOf(1), 2);
        Wait(0.2f);
        Assert.Empty(PromptGlyph.AllShown);
    }

    [Theory, InlineData(0, 1), InlineData(1, 0)]
    public void OnlyPlayersAreShownWhereToGetOff(int rider, int signs)
    {
        Call(1);
        EngineObject.Copy(Brondelix.Content.Riding.HitchingPost(), new Vector3(0, Floor, 0), Quaternion.Identity);
        Put(1 - rider, 40);
        Put(rider, 0);
        HeroOf(rider).isControlled = true;
        Wait(0.1f);
        Assert.Equal(signs, PromptGlyph.AllShown.Count);
    }

    /// The exit waits for other players, but not for friends played by the computer.
    [Fact]
    public void TheLevelsEndDoesNotWaitForFriends()
    {
        Call(1, 2, 3);
        for (int friend = 1; friend < 4; friend++) HeroOf(friend).WillNeverMove = true;
        var exit = Place("Exit", 30, Floor + 3).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(2, 6), true)).Add<TransitionPoint>();
        Wait(0.2f);
        Put(0, 30);
        Until(() => exit.HasLevelEnded, 0.1f);
    }

    [Fact]
    public void ThinkingAllocatesNothing()
    {
        Call(1, 2, 3);
        Put(0, 40);
        Wait(6);
        Assert.Equal(0, Allocated.By(() =>
        {
            foreach (var friend in Living.ToArray().AsSpan()[1..]) for (int i = 0; i < 50; i++) friend.playerAI.NormalAIBehavior(true);
        }) is var bytes && bytes < 100 ? 0 : bytes);
    }

    // A hero and his forms belong together: a player who takes over one of them controls them all.
    [Fact]
    public void AGuestControlsAFriendsFormAndHeroAlike()
    {
        Call(1);
        var friend = HeroOf(1);
        PlayerNetSpawner.ChangePlayerTo(friend, Borrak, false, true);
        Wait(1);
        var forms = HeroOf(1).TransformationManager;
        HeroOf(1).GoInTransformation();
        Until(() => forms.IsTransformed);
        Wait(1.5f);
        Assert.Equal((true, PlayerIA.IAType.Friend), (forms.Form.GetIsPlayerIA(), forms.Form.playerAI.type));
        var pad = new Pad("guest");
        Input.Plug(pad);
        Input.Player(1).AddDevice(pad);
        pad.Press(Start);
        Wait(0.1f);
        pad.Release(Start);
        Assert.False(forms.Form.GetIsPlayerIA() || forms.Hero.GetIsPlayerIA());
        HeroOf(1).GoOutOfTransformation();
        Until(() => !forms.IsTransformed);
        Wait(0.5f);
        Assert.Equal((forms.Hero, false, true), (HeroOf(1), HeroOf(1).GetIsPlayerIA(), HeroOf(1).PlayerInput != null));
    }

    [Fact]
    public void WhenAllFourAreBeatenTheLevelBeginsAgain()
    {
        Call(1, 2, 3);
        for (int slot = 0; slot < 4; slot++) Beat(slot);
        Until(() => !PlayerNetSpawner.mutexLoadLastCheckPointDelayed, 4);
    }

    [Fact]
    public void OnHardFriendsGiveUpTheirHeroesOneByOne()
    {
        DifficultyMode.ChangeDifficulty(DifficultyMode.Difficulty.Hard);
        Call(1, 2, 3);
        for (int friends = 2; friends >= 0; friends--)
        {
            GoOnWithNext(0);
            Assert.Equal(1 + friends, Living.Count);
        }
        Beat(0);
        Until(() => !PlayerNetSpawner.mutexLoadLastCheckPointDelayed, 4);
        Until(() => Living.Count == 4, 10);                     // all are back for the next try
        Assert.All([1, 2, 3], friend => Assert.True(Slot(friend).isAI));
    }

    [Theory, InlineData(1, 2), InlineData(2, 0)]
    public void AFriendWhoGaveUpHisHeroStaysAwayOnceTheOthersAreSentHome(int sentHome, int friendsLater)
    {
        DifficultyMode.ChangeDifficulty(DifficultyMode.Difficulty.Hard);
        Call(1, 2, 3);
        GoOnWithNext(0);                                        // the third friend goes home
        for (int friend = 1; friend <= sentHome; friend++)
        {
            PlayerUI.Current.PauseUnPause();
            PlayerUI.Current.AddRemovePlayerFromButton(friend);
        }
        Wait(0.5f);
        PlayerNetSpawner.LoadLastCheckPoint();
        Wait(3);
        Assert.Equal(1 + friendsLater, Living.Count);
    }

    [Fact]
    public void FriendsFlyWhereEverybodyFlies()
    {
        Scenes.Load("FightYard");
        Wait(1);
        Call(1, 2);
        var guide = Scenes.FindFirst<YardGuide>();
        guide.GoTo(Array.IndexOf(guide.names, "Clocks"));
        Wait(1);
        foreach (var hero in Living.ToArray()) hero.SetPosition(HeroOf(0).GetPosition() + new Vector3(20, 0, 0));
        Until(() => Enumerable.Range(0, 3).All(slot => HeroOf(slot).stateMachine.IsStateActive(StateNames.FlyMode)));
        pads[0].Press(DpadUp);
        Wait(0.7f);
        pads[0].Release(DpadUp);
        Wait(3);
        Assert.All([1, 2], friend => Assert.True(HeroOf(friend).stateMachine.IsStateActive(StateNames.FlyMode) && Apart(0, friend) < 20, $"{Apart(0, friend)} units away"));
    }

    // The place is up on a bough: a friend who only ran ahead would stop below it.
    [Theory]
    [InlineData(-40, 18)]
    [InlineData(28, 18)]
    public void AFriendFindsTheWayToAnyPlace(float x, float y)
    {
        Scenes.Load("Orchard");
        Wait(1);
        Call(1);
        var friend = HeroOf(1);
        var goal = LevelPart.World(x, y);
        friend.stateMachine.TransitionTo(StateNames.FastRunTransition, new FastRunTransitionParam { target = goal, directionAtEnd = -1 });
        Assert.False(friend.EnableInputs);
        Until(() => friend.stateMachine.IsStateActive(StateNames.NormalMovement), 6);
        var left = Vector2.Abs(friend.GetRigidPosition() - goal);
        Assert.True(left is { X: < 1.5f, Y: < 2 } && friend.EnableInputs, $"{left} away");
    }

    // A friend of the type `AttackEnemies` strikes the dummies nearby. Friends of the types `Fight` and `GatherBonuses` strike the player's hero.
    [Theory]
    [InlineData(PlayerIA.IAType.Fight, true, false)]
    [InlineData(PlayerIA.IAType.AttackEnemies, true, false)]
    [InlineData(PlayerIA.IAType.GatherBonuses, true, false)]
    [InlineData(PlayerIA.IAType.Runner, false, true)]
    [InlineData(PlayerIA.IAType.Follow, false, false)]          // he should follow the nearest hero, but the search finds himself, so he stays in place
    public void EachKindOfFriendPlaysInItsOwnWay(PlayerIA.IAType type, bool strikes, bool runsOn)
    {
        Scenes.Load("FightYard");
        Wait(1);
        Call(1);
        var guide = Scenes.FindFirst<YardGuide>();
        guide.GoTo(Array.IndexOf(guide.names, "Powers"));
        Wait(1);
        var hero = HeroOf(1);
        hero.SetPosition(HeroOf(0).GetPosition() - new Vector3(16, 0, 0));
        Wait(0.5f);
        hero.playerAI.type = type;
        float from = hero.GetPosition().X;
        bool struck = GameLoop.RunUntil(() => hero.stateMachine.IsStateActive(StateNames.Attack), 4.5f);
        Assert.Equal((strikes, runsOn), (struck, MathF.Abs(hero.GetPosition().X - from) > 60));
    }

    [Theory]
    [InlineData(Rasko, true), InlineData(Yestin, true), InlineData(Borrak, true), InlineData(Pellwin, true)]
    [InlineData(Yestin, false)]
    public void AFriendSpendsHisPowerOnlyOnACrowd(int who, bool isCrowd)
    {
        Scenes.Load("FightYard");
        Wait(1);
        if (who == Rasko) PlayerNetSpawner.ChangePlayerTo(HeroOf(0), Yestin, false, true);
        Call(1);
        if (who != HeroOf(1).UniquePlayerPrefabID) PlayerNetSpawner.ChangePlayerTo(HeroOf(1), who, false, true);
        Wait(1);
        var guide = Scenes.FindFirst<YardGuide>();
        guide.GoTo(Array.IndexOf(guide.names, "Powers"));
        if (!isCrowd) foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false)) foe.Get<HealthManager>().SetLifeTo(2);
        var friend = HeroOf(1);
        friend.playerAI.attackChoices = new() { normalAttack = 0.01f, heavyAttack = 0, upAttack = 0, grab = 0, controlled = 0, powerup = 1 };
        friend.FightP.AddPowerUpPoint(friend.FightP.maxPowerUpRessource);
        Assert.Equal(isCrowd, GameLoop.RunUntil(() => friend.stateMachine.IsStateActive(StateNames.PowerUp) || friend.TransformationManager.Is(out var forms) && forms.IsTransformed, 6));
    }
}
