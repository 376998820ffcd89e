/// Tools that developers have at hand, and players never.
public class DeveloperToolsTests : StoryTest
{
    static PlayerStateMachine_Generic Machine => (PlayerStateMachine_Generic)Hero.stateMachine;
    static buildTools Overlay => buildTools.singleton;

    public DeveloperToolsTests() : base("FightYard", isDevelopment: true) { }

    static void Hold(float seconds, params KeyCode[] keys)
    {
        foreach (var key in keys) Input.Keyboard.Press((int)key);
        Wait(seconds);
        foreach (var key in keys) Input.Keyboard.Release((int)key);
        GameLoop.RunFrames(2);
    }

    [Fact]
    public void TheCornerOpensThePanelAndLetsTheFirstHeroFly()
    {
        var corner = Scenes.FindFirst<DebugActivatorButton>();
        corner.OnButtonDown();
        Wait(0.4f);
        Assert.False(Hud.debugButtons.Active);
        Wait(0.2f);
        Assert.True(Hud.debugButtons.Active && Machine.IsStateActive(StateNames.GodMode));
        float start = Hero.GetPosition().Y;
        Hold(0.5f, KeyCode.W);
        Assert.True(Hero.GetPosition().Y > start + 5 && PlayerState_GodMode.playersInGodMode == 1);
        corner.OnButtonDown();
        Wait(0.7f);
        Assert.Equal((false, false, 0), (Hud.debugButtons.Active, Machine.IsStateActive(StateNames.GodMode), PlayerState_GodMode.playersInGodMode));
        Wait(2);
        Assert.True(Hero.IsGrounded);                           // he no longer flies, and stands on the ground again
    }

    [Fact]
    public void TheButtonsForFlyingEndItOnlyAfterTheyWereReleased()
    {
        Wait(0.1f);
        Hold(0.5f, KeyCode.G, KeyCode.Tab);
        Assert.True(Machine.IsStateActive(StateNames.GodMode));
        Hold(0.1f, KeyCode.G, KeyCode.Tab);
        Assert.False(Machine.IsStateActive(StateNames.GodMode));
    }

    [Fact]
    public void APumpkinFliesTooUntilItTurnsBack()
    {
        PlayerNetSpawner.ChangePlayerTo(Hero.PlayerController, 2, false, true);
        Wait(0.5f);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpBorrak, 0);
        Hero.FightP.CurrentPowerUpRessource = 100;
        Hold(0.1f, KeyCode.I);
        Wait(1);
        Machine.TransitionTo(StateNames.GodMode);
        Assert.Equal((true, 1), (Hero.isTransformation, PlayerState_GodMode.playersInGodMode));
        Assert.True(GameLoop.RunUntil(() => !Hero.isTransformation, 14));
        Assert.Equal(0, PlayerState_GodMode.playersInGodMode);
    }

    [Fact]
    public void AFriendWhoJoinsLeavesTheCameraFree()
    {
        Pad[] pads = [new("1"), new("2")];
        foreach (var pad in pads) Input.Plug(pad);
        Wait(0.5f);
        Machine.TransitionTo(StateNames.GodMode);
        for (int i = 0; i < 2; i++)
        {
            pads[1].Press(PadElement.South);
            Wait(0.1f);
            pads[1].Release(PadElement.South);
            Wait(0.5f);
        }
        Assert.Equal((2, 1), (PlayerNetSpawner.SpawnedPlayers.Count, PlayerState_GodMode.playersInGodMode));
    }

    [Fact]
    public void TheOverlayMakesNoGarbage()
    {
        Assert.Equal((buildTools.LogMode.None, true), (Overlay.LogModeCurrent, Overlay.HideInfos));
        Overlay.ChangeLogMode();
        Overlay.ChangeLogMode();
        Wait(1);
        Assert.Contains("Camera : ", string.Concat(Overlay.mainInfo2.Layout.Letters.ToArray().Select(letter => (char)letter.Code)));
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) Overlay.OnFrame();
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 8000);       // asking the system for its memory use allocates a little
    }

    [Fact]
    public void AYardCanBeSeenWithoutItsLeaves()
    {
        var switches = Scenes.FindFirst<DebugParamButtons>(true);
        int Drifting() => Scenes.FindAll<ParticleSystem>().Count(drift => drift.Name.StartsWith("Leaves"));
        int before = Drifting();
        switches.ToggleDeactivateWorldFX();
        Assert.True(before > 0 && Drifting() == 0);
        switches.ToggleDeactivateWorldFX();
        Assert.Equal(before, Drifting());
    }

    [Fact]
    public void CheatsReachTheFirstHero()
    {
        Scenes.FindFirst<OneShotRuleDebugButton>(true).ToggleOneShotRule();
        Assert.True(SpecialRules.IsRuleActive(SpecialRules.RuleType.OneShotSpecialRule) && Hero.HealthManager.invincible);
        Scenes.FindFirst<OneShotRuleDebugButton>(true).ToggleOneShotRule();
        Assert.False(SpecialRules.IsRuleActive(SpecialRules.RuleType.OneShotSpecialRule) || Hero.HealthManager.invincible);
        Hero.HealthManager.ApplyDamage(50, null);
        Scenes.FindFirst<FullPowerUpDebugButton>(true).FullPowerUpDebug();
        Assert.Equal((100, 100), (Hero.HealthManager.CurrentLife, Hero.FightP.CurrentPowerUpRessource));
        Scenes.FindFirst<SuicideButton>(true).KillPlayer();
        Assert.True(Hero.IsDead);
    }
}
