using Brondelix.Content;
using static SpecialRules.RuleType;

/// Prompts, rules and waves of foes, tried with the heroes of the real roster.
public class WithHeroes : RosterTest
{
    int pulses;

    static SpecialRules Rules => SpecialRules.singleton;

    static T Make<T>(Action<T> set, Action<SceneObject> more = null) where T : Component, new()
    {
        var thing = new SceneObject(typeof(T).Name).Off().At(HeroOf(0).GetPosition().X, Floor).OnLayer(Layers.LevelDesign);
        more?.Invoke(thing);
        var made = thing.Add(set);
        thing.Active = true;
        return made;
    }

    T Counted<T>(Action<T> set) where T : SwitchCondition, new()
    {
        var condition = Make(set, o => o.With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(30), true)));
        condition.ConditionChangedEvent += (_, status, _) => pulses += status ? 1 : 0;
        Wait(0.1f);
        return condition;
    }

    InputSwitchCondition Prompt() => Counted<InputSwitchCondition>(c =>
        (c.actionNeeded, c.collisionOptions, c.onlyActivateFirstTime, c.triggerReference) = (ActionId.Jump, CollisionOptions.Heroes, false, c.Object.Add<SimpleReference>()));

    bool Jumps()
    {
        pads[0].Press(PadElement.South);
        Wait(0.2f);
        pads[0].Release(PadElement.South);
        bool jumped = HeroOf(0).GetPosition().Y > Floor + 2;
        Wait(1.2f);
        return jumped;
    }

    [Theory]
    [InlineData(15)]
    [InlineData(60)]
    [InlineData(240)]
    public void EachHeroesPressIsReportedOnce(int framesASecond)
    {
        Join(1);
        Wait(2);
        var prompt = Prompt();
        foreach (var pad in pads[..2]) pad.Press(PadElement.South);
        GameLoop.RunFrames(framesASecond / 3, 1.0 / framesASecond);
        Assert.Equal((2, 2), (pulses, prompt.triggerReference.References.Count));
    }

    [Fact]
    public void APromptFollowsThePlayerToAnotherDevice()
    {
        var prompt = Prompt();
        (prompt.inputRenderer, prompt.textRenderer) = (prompt.Object.Add<SpriteRenderer>(), prompt.Object.Add<Text>());
        Hands.Tap(pads[0], PadElement.DpadUp);
        Assert.Equal("", prompt.textRenderer.text);
        Hands.Tap(KeyCode.W);
        Assert.Equal("Space", prompt.textRenderer.text);
    }

    [Fact]
    public void APromptThatIsSwitchedOffGivesTheButtonBack()
    {
        var prompt = Prompt();
        Assert.False(Jumps());
        prompt.ConditionChangedEvent += (_, _, _) => prompt.Object.Active = false;
        Assert.False(Jumps());
        Assert.True(Jumps());
    }

    [Fact]
    public void AHeroWhoLeavesOneOfTwoPromptsDoesNotGetTheButtonBack()
    {
        var prompt = Prompt();
        Prompt().Object.Active = false;
        Wait(0.1f);
        Assert.False(Jumps());
        prompt.Object.Active = false;
        Assert.True(Jumps());
    }

    [Fact]
    public void AZoneCanWaitForTheWholeTeam()
    {
        Join(1);
        Wait(2);
        float x = HeroOf(0).GetPosition().X;
        Put(1, x + 25);
        Counted<ContactSwitchCondition>(c => (c.options = CollisionOptions.Heroes).allPlayersMustBePresent = true);
        Assert.Equal(0, pulses);
        Put(1, x + 6);
        Wait(0.1f);
        Assert.Equal(1, pulses);
    }

    [Fact]
    public void TheNextHolderOfARuleTakesOverAndLoadingClearsIt()
    {
        var first = Make<SpecialRuleHolder>(h => (h.rule, h.parameters) = (SpecialRules.RuleType.AbilitySet, RuleValues.Without(AbilityType.Jump, AbilityType.DoubleJump)));
        Make<SpecialRuleHolder>(h => (h.rule, h.parameters) = (SpecialRules.RuleType.AbilitySet, RuleValues.Without(AbilityType.Dash)));
        Assert.False(Jumps());
        first.Enabled = false;
        Assert.True(Jumps());
        Assert.False(GlobalAbilitySet.IsAbilityAvailable(AbilityType.Dash));
        Rules.ClearRules(null);
        Wait(0.1f);
        Assert.True(GlobalAbilitySet.IsAbilityAvailable(AbilityType.Dash));
    }

    static readonly Dictionary<SpecialRules.RuleType, (SpecialRules.SpecialRuleParameters values, Func<bool> shows)> effects = new()
    {
        [AlwaysFlyMode] = (null, () => HeroOf(0).CanEnterFlyMode),
        [BlockPlayersRule] = (RuleValues.Blocking(PlayerPrefabType.Borrak), () => PlayerNetSpawner.availablePlayers[Borrak].locked),
        [OverideAbility] = (RuleValues.HowlInsteadOf(AbilityType.Grab), () => GlobalAbilitySet.IsAbilityOveride(AbilityType.Grab)),
        [SoulMode] = (null, () => !HeroOf(0).damageReceiverCollider.IsOnAndActive),
        [LavaMonsterNoTouchGround] = (null, () => Physics.AreLayersIgnored(Layers.Water, Layers.Ground)),
        [SpecialRules.RuleType.AlwaysHideUISpecialRule] = (null, () => PlayerUI.Current.InfoAlpha == 0),
        [SpecialRules.RuleType.HighFightZonesSpecialRule] = (null, () => EnemiesManager.singleton.maxDistanceIsHole != 5),
        [SpecialRules.RuleType.NoAnimSoundsSpecialRule] = (RuleValues.Of(NoAnimSoundsSpecialRule.SoundType.Players), () => !NoAnimSoundsSpecialRule.CanPlaySound(HeroOf(0))),
    };

    [Fact]
    public void EveryRulesEffectEndsWithTheRule()
    {
        foreach (var (rule, (values, shows)) in effects)
        {
            Rules.EnableNewRule(rule, values);
            Rules.EnableNewRule(rule, values);
            Assert.True(GameLoop.RunUntil(shows, 1), $"{rule} has no effect");
            Rules.DisableRule(rule);
            Assert.True(GameLoop.RunUntil(() => !shows(), 2), $"{rule} still has an effect after its end");
        }
    }

    [Fact]
    public void NobodyChangesHeroesWhereThatIsForbidden()
    {
        Rules.EnableNewRule(SpecialRules.RuleType.NoRespawnSpecialRule);
        Tap(0, PadElement.RightShoulder);
        Assert.Equal(Rasko, HeroOf(0).UniquePlayerPrefabID);
        Rules.DisableRule(SpecialRules.RuleType.NoRespawnSpecialRule);
        Tap(0, PadElement.RightShoulder);
        Assert.Equal(Yestin, HeroOf(0).UniquePlayerPrefabID);
    }

    [Fact]
    public void TheNextHeroComesWithoutAPress()
    {
        Rules.EnableNewRule(SpecialRules.RuleType.AutoResetSpecialRule);
        Beat(0);
        Wait(0.5f);
        Assert.False(PlayerNetSpawner.canSpawnPlayer);
        Until(() => Lives(0), 8);
        Assert.Equal(Yestin, HeroOf(0).UniquePlayerPrefabID);
    }

    [Theory]
    [InlineData(15, 9, true)]
    [InlineData(19, 9, false)]
    [InlineData(-8, 0, false)]
    public void TheFirstHeroStrikesAtWhatIsAhead(float x, float y, bool strikes)
    {
        var foe = EnemiesManager.SpawnEnemy(AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, "fry"), HeroOf(0).GetPosition() + new Vector3(x, 0, 0));
        Until(() => EnemiesManager.singleton.GetAllEnemies(false).Contains(foe));
        foe.Transform.Position = HeroOf(0).GetPosition() + new Vector3(x, y, 0);
        Rules.EnableNewRule(SpecialRules.RuleType.AutoAtkSpecialRule);
        Wait(0.05f);
        Assert.Equal(strikes, HeroOf(0).stateMachine.IsStateActive(StateNames.Attack));
    }

    static List<ObjectSpawnerActivable.ToSpawn> Fry(int count) => [new() { assetBundleName = "fry", quantity = count }];

    static EnemySpawnerActivable Burrow(int count, Action<EnemySpawnerActivable> set = null) => Make<EnemySpawnerActivable>(s =>
    {
        (s.toSpawn, s.quantityToSpawn, s.spawningSpeed, s.target) = (Fry(count), count, new(20, 20), new SceneObject("Goal").At(s.Transform.Position.X + 25, Floor).Transform);
        s.Object.At(s.Transform.Position.X + 30, Floor).Add<SpawnerReference>();
        set?.Invoke(s);
    });

    static SceneObject[] Brought(EnemySpawnerActivable by) => [.. by.Get<SpawnerReference>().References.Cast<SceneObject>()];

    static void Run(EnemySpawnerActivable spawner)
    {
        spawner.Activate();
        Wait(0.8f);
    }

    static void Beat(params SceneObject[] enemies)
    {
        foreach (var enemy in enemies) enemy.Get<CustomBehavior>().Death(null);
        Wait(2.5f);
    }

    [Fact]
    public void AFightEndsWithItsLastWaveAndItsEnemiesReturnToThePool()
    {
        EnemySpawnerActivable first = Burrow(2), second = Burrow(1);
        var end = Counted<FightEndSwitchCondition>(c => c.spawners = [first, second]);
        Run(first);
        Assert.All(Brought(first), enemy => Assert.Equal(-1, enemy.Get<Custom2DController>().GetSpriteDirection()));
        Beat(Brought(first));
        Assert.Equal((false, 2), (end.LastStatus, Brought(first).Length));
        Run(second);
        Assert.DoesNotContain(Assert.Single(Brought(second)), Brought(first));
        Assert.Single(Brought(first));
        Beat(Brought(second));
        Assert.Equal(1, pulses);
    }

    [Fact]
    public void ARepeatingWaveKeepsTheTeamsNumberFull()
    {
        Join(1);
        var burrow = Burrow(1, s => (s.repeat, s.differentWithMultiplayer, s.toSpawnTwoPlayers, s.quantityToSpawnTwoPlayers) = (true, true, Fry(3), 3));
        Counted<SpawnSwitchCondition>(c => c.spawners = [burrow.Get<SpawnerReference>()]);
        Run(burrow);
        Assert.Equal(3, pulses);
        Beat(Brought(burrow)[0]);
        Assert.Equal((4, 0), (pulses, burrow.toSpawnTwoPlayers[0].needToBeSpawned));
    }

    [Fact]
    public void SpawnersLoadTheirTemplatesByNameForTeamsOfAnySize()
    {
        var burrow = Burrow(1, s => s.toSpawnFourPlayers = Fry(1));
        Wait(0.05f);
        var entry = burrow.toSpawnFourPlayers[0];
        entry.assetBundleName = "";
        Assert.Equal(["fry", "fry"], burrow.SetEnemiesToLoad().Select(each => each.bundleName));
        Assert.True(entry.prefab == null);
        burrow.OnStart();
        Assert.Equal("Fry", entry.prefab.Name);
    }

    [Fact]
    public void ASpawnerWithNothingToDrawStops()
    {
        var burrow = Burrow(1, s => (s.quantityToSpawn, s.repeat) = (3, true));
        Run(burrow);
        Assert.False(burrow.activated);
    }

    [Fact]
    public void ASpawnerReportsWhenItsEnemiesAreRidden()
    {
        var (burrow, stranger) = (Burrow(1), new SceneObject("Stranger"));
        var twin = EnemiesManager.SpawnEnemy(Dummy.Body(), new(0, Floor, 0));
        SpawnerReference[] ours = [burrow.Get<SpawnerReference>()];
        burrow.SpawnEvent += enemy => enemy.GetOrAdd<ControllableEnemy>().controlledGameObject = twin;
        var start = Counted<ControlStartSwitchCondition>(c => c.references = ours);
        var end = Counted<ControlEndSwitchCondition>(c => c.references = ours);
        Counted<ControlledDeathSwitchCondition>(c => c.references = ours);
        Run(burrow);
        EventManager.SendMessage(stranger, CustomMessage.StartOfControlNPC);
        Assert.Equal(0, pulses);
        EventManager.SendMessage(Brought(burrow)[0], CustomMessage.StartOfControlNPC);
        Assert.Equal((true, false, twin), (start.LastStatus, end.LastStatus, Brought(burrow)[0]));
        EventManager.SendMessage(twin.Get<AI2DController>(), CustomMessage.EndOfControlNPC);
        PrefabPool.Release(twin);
        Assert.Equal(3, pulses);
    }
}
