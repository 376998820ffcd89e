/// Tests stations of the script gallery: those that ask heroes to press buttons, change heroes, move things or act on foes.
public class FoeStationsTests() : YardWalk("ScriptGallery")
{
    ScriptMachine Script => Next<ScriptMachine>();

    void Begin(string name)
    {
        GoTo(name);
        StepOn();
    }

    void Leave()
    {
        Put(0);
        GameLoop.RunFor(0.4);
    }

    static void Press(KeyCode key, int times)
    {
        for (int i = 0; i < times; i++) Tap(key, then: 0.05);
    }

    [Fact]
    public void OnlyTheHeroWhoHoldsARopePullsIt()
    {
        GoTo("A rope");
        var gate = Next<ClipActivable>();
        Tap(KeyCode.L);
        Assert.False(gate.IsActivated);
        foreach (bool opens in new[] { true, false })
        {
            Put(20);
            GameLoop.RunFor(0.4);
            Assert.True(Next<Transform>("Button").Object.GetBelow<SpriteRenderer>() is var button && button.sprite != null && button.color.A > 0.9f);
            Tap(KeyCode.L);
            AssertSoon(() => gate.IsActivated == opens);
        }
        Put(0);
        GameLoop.RunFor(0.5);
        Assert.False(InputVisual.IsGlyphActive(Next<Transform>("Button").Object) || Hero.inputHandler.GetDisabledInputValue(InputType.grab, DisabledType.none));
    }

    [Theory]
    [InlineData(3, "It lies there"), InlineData(5, "It hangs")]
    public void AWeightMustBeHeavedInTime(int presses, string outcome)
    {
        Begin("A weight");
        var story = Script;
        AssertSoon(() => story.StateName == "They heave");
        GameLoop.RunFor(0.2);
        Press(KeyCode.J, presses);
        Put(0);
        AssertSoon(() => story.StateName == outcome, 6);
        Assert.False(Hero.inputHandler.GetDisabledInputValue(InputType.attack, DisabledType.none));
    }

    [Fact]
    public void HeroesGetOtherValuesMovesAndRulesForAWhile()
    {
        GoTo("A spring");
        float before = Hero.maxRunSpeedX;
        StepOn();
        AssertSoon(() => (float)Script.Get("speed") == 40);
        Assert.Equal((40, 3), (Hero.maxRunSpeedX, Hero.Fight.allDamagesMultiplier));
        Hero.ResetModifiedProperties();
        Assert.Equal((before, 1), (Hero.maxRunSpeedX, Hero.Fight.allDamagesMultiplier));

        Begin("Spilled jam");
        Tap(KeyCode.Space);
        GameLoop.RunFor(0.2);
        Assert.Equal(0, At.Y, 0.5f);
        Leave();
        Tap(KeyCode.Space);
        GameLoop.RunFor(0.2);
        Assert.True(At.Y > 2);

        Begin("On the moon");
        float gravity = Hero.customGravity;
        Leave();
        Assert.True(gravity < Hero.customGravity);

        Begin("A rule");
        Assert.True(SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysHideUISpecialRule));
        Leave();
        Assert.False(SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysHideUISpecialRule));
    }

    [Fact]
    public void ThingsFlyAndFall()
    {
        GoTo("A spitter");
        float life = Hero.HealthManager.CurrentLife;
        StepOn();
        AssertSoon(() => Hero.HealthManager.CurrentLife < life);

        GoTo("A windfall");
        int Things() => Scenes.FindAll<Grabbable>().Count(each => each.Object.ActiveInHierarchy && each.Transform.Position.X > station.X && each.Transform.Position.X < station.X + 50);
        int before = Things();
        StepOn();
        AssertSoon(() => Script.StateName == "The tree is bare", 4);
        Assert.Equal(before + 4, Things());

        Begin("A full purse");
        AssertSoon(() => Scenes.FindAll<CoinCollectible>().Any(pip => pip.Name.StartsWith("Gift")));
    }

    [Fact]
    public void FoesSleepWakeAndSeeStars()
    {
        GoTo("A light sleeper");
        var beetle = Next<AI2DController>();
        bool Sleeps() => beetle.IsIn(StateNames.WaitForTrigger);
        AssertSoon(Sleeps);
        StepOn();
        AssertSoon(() => !Sleeps(), 4);
        Put(0);
        AssertSoon(Sleeps, 4);

        GoTo("An alarm");
        Assert.True(EnemyWaitForTrigger.AllWaitingControllers.Count >= 3);
        StepOn();
        AssertSoon(() => EnemyWaitForTrigger.AllWaitingControllers.Count == 0, 4);

        GoTo("Thunderstruck");
        StepOn();
        AI2DController struck = null;
        AssertSoon(() => (struck = Scenes.FindAll<AI2DController>().FirstOrDefault(each => each.IsIn(StateNames.Stun))) != null);
        AssertSoon(() => !struck.IsIn(StateNames.Stun), 3);
    }

    [Fact]
    public void FoesAreHurtHealedWonOverAndWatched()
    {
        GoTo("A doctor");
        var patient = Next<AI2DController>().HealthManager;
        StepOn();
        Assert.Equal(0.7f, patient.CurrentLifeRatio, 0.01f);
        Leave();
        Assert.Equal(1, patient.CurrentLifeRatio, 0.01f);

        GoTo("A truce");
        var dummy = Next<AI2DController>();
        int own = dummy.damageReceiverCollider.Layer;
        StepOn();
        Assert.Equal(Layers.PlayerDamageReceiver, dummy.damageReceiverCollider.Layer);
        Leave();
        Assert.Equal(own, dummy.damageReceiverCollider.Layer);

        GoTo("Its turn");
        Put(22);
        AssertSoon(() => (bool)Script.Get("can"), 6);
    }
}
