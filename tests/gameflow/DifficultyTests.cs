using static DifficultyMode;
using static GlobalGameplayManager;

public class DifficultyTests : GameTest
{
    static GlobalGameParam Param => GlobalGameParam.singleton;

    public DifficultyTests()
    {
        GlobalParam.SkipDialogsDatas = new() { bossLifeMalusRatio = 19 };
        Brondelix.Content.Managers.Make();
        GameLoop.RunFrames(1);
    }

    [Theory]
    [InlineData(Difficulty.Easy, 0.1f, 10)]
    [InlineData(Difficulty.Normal, 1, 20)]
    [InlineData(Difficulty.Hard, 10, 4)]
    public void Damage_stays_within_limits_but_not_in_a_normal_game(Difficulty difficulty, float received, float given)
    {
        (Param.damageReceivedRatioEasyMode, Param.damageReceivedRatioHardMode) = (0, 25);
        (Param.damageReceivedByEnemiesRatioEasyMode, Param.damageReceivedByEnemiesRatioHardMode) = (3, 0.2f);
        ChangeDifficulty(difficulty);
        GlobalGameplayManager.singleton.adventureBehavior.ActiveBossHelp();
        Assert.Equal((received, given), (GetCurrentDamageRatio(), GetCurrentDamageReceivedByEnemiesRatio()));
    }

    [Fact]
    public void Bosses_have_a_ratio_of_their_own()
    {
        ChangeDifficulty(Difficulty.Hard);
        Assert.Equal(Param.damageReceivedByEnemiesRatioHardMode, GetCurrentDamageReceivedByEnemiesRatio());
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.DeadSoulBreakSpecialRule);
        Assert.Equal(Param.damageReceivedByBossRatioHardMode, GetCurrentDamageReceivedByEnemiesRatio());
    }

    [Fact]
    public void A_game_begins_at_the_difficulty_of_its_tuning() => Assert.Equal(Param.initialDifficulty, CurrentDifficulty);
}

/// Things that are there only for some devices, scenes, modes or players.
public class SwitchTests : GameTest
{
    readonly SceneObject target, owner;

    public SwitchTests() => (target, owner) = (new("Target"), new("Switch") { Active = false });

    [Theory]
    [InlineData(DeviceDependant.DeviceDependantContidion.In, Platform.WindowsDesktop, false)]
    [InlineData(DeviceDependant.DeviceDependantContidion.In, Platform.Android, true)]
    [InlineData(DeviceDependant.DeviceDependantContidion.Out, Platform.WindowsDesktop, true)]
    [InlineData(DeviceDependant.DeviceDependantContidion.Out, null, false)]
    public void By_device(DeviceDependant.DeviceDependantContidion condition, Platform? platform, bool stays)
    {
        var device = owner.Add<DeviceDependant>();
        (device.condition, device.platforms) = (condition, platform is { } one ? [one] : []);
        owner.Active = true;
        Assert.Equal(stays, owner.Active);
    }

    [Fact]
    public void By_kind_of_scene_and_number_of_players()
    {
        var map = owner.Add<DisableDependingOnMapType>();
        (map.targets, map.enableIfInThisType) = ([target, null], [CustomSceneManager.MapType.GameMap]);
        owner.Active = true;
        CustomSceneManager.CurrentMapType = CustomSceneManager.MapType.MainMenu;
        GameLoop.RunFrames(1);
        Assert.False(target.Active);
        CustomSceneManager.CurrentMapType = CustomSceneManager.MapType.GameMap;
        GameLoop.RunFrames(1);
        Assert.True(target.Active);

        map.Enabled = false;
        var players = owner.Add<DisableDependingOnPlayerCount>();
        (players.targets, players.playerCount, players.conditionToEnable) = ([target], 2, TavikMath.FloatConditionType.SuperiorOrEquals);
        PlayerNetSpawner.hardwareController[0].SetActive(true);
        GameLoop.RunFrames(1);
        Assert.False(target.Active);
        PlayerNetSpawner.hardwareController[1].SetActive(true);
        GameLoop.RunFrames(1);
        Assert.True(target.Active);
    }

    [Theory]
    [InlineData(GameMode.Adventure, false, true)]
    [InlineData(GameMode.Runner, false, false)]
    [InlineData(GameMode.Adventure, true, false)]
    public void By_mode(GameMode mode, bool online, bool isThere)
    {
        var only = owner.Add<DisableDependingOnMode>();
        (only.targets, only.onlyEnableInThisModes, only.checkIsOnline) = ([target], [mode], online);
        owner.Active = true;
        Assert.Equal(isThere, target.Active);
    }
}
