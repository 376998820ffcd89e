/*
 * Checks what happens around a hero while a game mode runs: combos, the finds and clock of a story
 * level, the race and group teleports. ModeTest prepares a hero on a floor, a HUD and an empty
 * level list, and puts the hero in play. ComboTests then feeds hit messages to the manager, while
 * AdventureTests describes the active scene as a level and starts it through BeginLevel.
 * Checkpoints link its steps: Light records the state under an id, and a later BeginLevel with
 * that id resumes from it.
 */
using static GlobalGameplayManager;

/// A hero in a level with its modes and a HUD.
public abstract class ModeTest : HeroTest
{
    protected readonly GlobalGameplayManager manager;
    protected readonly AdventureBehavior adventure;
    protected readonly PlayerUI hud;

    protected ModeTest()
    {
        manager = GlobalGameplayManager.singleton;
        adventure = manager.adventureBehavior;
        hud = new SceneObject("HUD").Add<PlayerUI>();
        Floor(-300, 300);
        Wait(0.3f);
        PlayerNetSpawner.PutInPlay(hero);
        PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned = true;
        // The list starts empty, so a test that needs a level description has to add its own.
        GlobalParam.LevelDescriptorList = new();
    }
}

/// Hits in quick succession make a combo.
public class ComboTests : ModeTest
{
    readonly SceneObject enemy;

    public ComboTests()
    {
        enemy = new("Enemy");
        // The thresholds are deliberately out of order, because they open one after the other: 3
        // can't open before 4 has.
        manager.comboStepsThreshold = [2, 4, 3, 5];
    }

    ComboInfo Combo => manager.GetComboInfo()[0];

    /// <summary>
    /// Plays one attack that strikes several enemies. The flag is down for the first message and up
    /// for the others, which is how the manager can tell further victims from a new attack.
    /// </summary>
    void Attack(int enemies = 1)
    {
        hero.Fight.HitSomethingThisAttack = false;
        for (int i = 0; i < enemies; i++)
        {
            EventManager.SendMessage(new FightComponent.HitInfo { attacker = hero.Object, victim = enemy }, CustomMessage.PlayerHitEnemy);
            hero.Fight.HitSomethingThisAttack = true;
        }
    }

    [Fact]
    public void An_attack_counts_once_and_thresholds_open_in_their_order()
    {
        // Before the first hit the count is int.MaxValue, not 0. The same value comes back for an
        // index past the HUD's players, so callers can't take it for a real count.
        Assert.Equal(int.MaxValue, manager.GetUnlockedComboThresholdCount(0));
        Attack(enemies: 3);
        Assert.Equal((1, 0), (Combo.comboValue, manager.GetUnlockedComboThresholdCount(0)));
        Attack();
        Attack();
        // At 3 hits only the 2 is open: the 3 is reached as well, but the 4 before it blocks it.
        // The fourth hit opens 4 and 3 together, which makes three.
        Assert.Equal((3, 1), (Combo.comboValue, manager.GetUnlockedComboThresholdCount(0)));
        Attack();
        Assert.Equal(3, manager.GetUnlockedComboThresholdCount(0));
        Assert.Equal(int.MaxValue, manager.GetUnlockedComboThresholdCount(hud.playerUIData.Length));
        // Indexes outside the list must be harmless; the reset of 0 is the one that clears the
        // combo.
        manager.ResetCombo(-1);
        manager.ResetCombo(99);
        manager.ResetCombo(0);
        Assert.Equal((0, 0), (Combo.comboValue, manager.GetUnlockedComboThresholdCount(0)));
    }

    [Fact]
    public void A_combo_runs_out_after_a_while_without_a_hit()
    {
        // The ratio makes the limit 2.5 × 0.4 = 1 s. The second attack restarts it, as 1.8 s pass
        // in all without a loss, and the paused second doesn't count. The last 0.2 s bring the
        // wait to 1.1 s and end the combo.
        manager.raskoComboTimeRatio = 0.4f;                 // of the usual 2.5 s
        Attack();
        Wait(0.9f);
        Attack(enemies: 2);
        Wait(0.9f);
        PauseManager.PauseGame();
        Wait(1);
        PauseManager.ResumeGame(true);
        Assert.Equal(2, Combo.comboValue);
        Wait(0.2f);
        Assert.Equal(0, Combo.comboValue);
    }

    [Fact]
    public void Forms_and_strangers_have_no_combo()
    {
        // No hit in this test may count, so the infos are set up by hand for Combo to have an
        // entry 0 to read.
        manager.InitComboInfos();
        // Three messages that must be ignored: a payload of the wrong type, an attacker who is no
        // hero, and a hero who is transformed.
        EventManager.SendMessage("nonsense", CustomMessage.PlayerHitEnemy);
        EventManager.SendMessage(new FightComponent.HitInfo { attacker = enemy }, CustomMessage.PlayerHitEnemy);
        hero.isTransformation = true;
        Attack();
        Assert.Equal(0, Combo.comboValue);
    }
}

/// Tests of levels in the story: their finds, lanterns and clock. Tests of the race, too.
public class AdventureTests : ModeTest
{
    readonly LevelDescriptor level = new() { levelName = "Brook", smallCoinCountToSpawn = 3, largeCoinCountToSpawn = 2 };

    public AdventureTests()
    {
        // The description is found by the name of the active scene, so it has to be listed under
        // that name before the level begins.
        GlobalParam.LevelDescriptorList.levels.Add(new(Scenes.Active.Name, level));
        BeginLevel();
    }

    /// <summary>
    /// Starts or restarts the level in the same scene. The checkpoint goes into the save first,
    /// since the start reads it: 0 begins afresh, another id resumes from what was recorded there.
    /// </summary>
    static void BeginLevel(int checkpoint = 0)
    {
        SaveManager.GetSavedData().savedGameValues.checkPointID = checkpoint;
        EventManager.SendMessage(CustomMessage.AllScenesLoaded);
        GlobalGameplayManager.singleton.InitGameMode();
        Wait(0.05f);
    }

    static void Light(int checkpoint)
    {
        var lit = new SceneObject("Checkpoint").Add<CheckPoint>();
        lit.id = checkpoint;
        StatisticsManager.NewCheckpoint(lit);
    }

    /// <summary>
    /// Takes coins until the level allows no more and returns their tokens. The loop relies on the
    /// level's coin counts to end.
    /// </summary>
    int[] SpawnCoins(bool large)
    {
        var tokens = new List<int>();
        while (adventure.CanSpawnCoin(large)) tokens.Add(large ? adventure.LargeCoinSpawned() : adventure.CoinSpawned());
        return [.. tokens];
    }

    [Fact]
    public void Large_coins_follow_the_small_ones()
    {
        // Small and large coins share one range of tokens: 3 small ones take 0 to 2, so the 2
        // large ones get 3 and 4.
        Assert.Equal([0, 1, 2], SpawnCoins(large: false));
        Assert.Equal([3, 4], SpawnCoins(large: true));
        adventure.AddCoinCollectible(3, hero, CollectibleData.SizeInfo.Large, false);
        // Token 500 lies outside the level's 0 to 4 and -1 has no hero. Neither may fail; 500
        // isn't marked as collected, yet the total of 6 for three calls shows that size matters,
        // not just the number of coins.
        adventure.AddCoinCollectible(500, hero, CollectibleData.SizeInfo.Small, false);
        adventure.AddCoinCollectible(-1, null, CollectibleData.SizeInfo.Small, true);
        Assert.Equal((true, false, false, 6), (adventure.CoinsAlreadyCollected(3), adventure.CoinsAlreadyCollected(4), adventure.CoinsAlreadyCollected(500), adventure.MapCollectedCoin));
    }

    [Fact]
    public void A_checkpoint_restores_the_finds_taken_before_it()
    {
        adventure.AddCoinCollectible(adventure.CoinSpawned(), hero, CollectibleData.SizeInfo.Small, false);
        // Token 0 is taken before the checkpoint and token 1 after it. The restart keeps the first
        // and forgets the second along with the enemy, so the next small coins are 1 and 2.
        Light(checkpoint: 7);
        adventure.SaveLastCheckpointStatistic();
        adventure.AddCoinCollectible(adventure.CoinSpawned(), hero, CollectibleData.SizeInfo.Small, false);
        adventure.AddSpawnedEnemy();

        BeginLevel(checkpoint: 7);
        adventure.LoadLastCheckpointStatistic();
        Assert.Equal((true, false, 0), (adventure.CoinsAlreadyCollected(0), adventure.CoinsAlreadyCollected(1), adventure.GetTotalSpawnedEnemies()));
        Assert.Equal([1, 2], SpawnCoins(large: false));
    }

    [Fact]
    public void Large_coins_keep_their_own_tokens_after_a_restart()
    {
        BeginLevel(checkpoint: 7);
        // No small coin has been spawned since the restart, but the large ones still begin at 3:
        // their offset comes from the level's small count, not from the coins handed out.
        Assert.Equal([3, 4], SpawnCoins(large: true));
    }

    [Fact]
    public void The_time_counts_while_heroes_play()
    {
        TimeManager.normalTimeScale = 2;
        Wait(0.1f);
        float begun = adventure.GetElapsedTime();
        Wait(1);
        Assert.Equal(1, adventure.GetElapsedTime() - begun, 0.03f);
        // Neither the paused second nor the one after the end-of-level menu may count, so the
        // difference remains 1 with a slightly wider tolerance.
        PauseManager.PauseGame();
        Wait(1);
        PauseManager.ResumeGame(true);
        adventure.DisplayEndOfLevelMenu(new() { scene = "Next" }, true, skipped: true, checkEndLevelAchievement: true);
        Wait(1);
        Assert.Equal(1, adventure.GetElapsedTime() - begun, 0.06f);
        Assert.Equal(("Next", true, true), (adventure.NextMapDestination.scene, adventure.LevelFinished, AdventureBehavior.lastLevelWasSkipped));

        Light(checkpoint: 7);
        BeginLevel(checkpoint: 7);
        // The checkpoint brings back the time at which it was lit. The waits before it and the
        // short one in BeginLevel add up to about 1.2 s.
        Assert.InRange(adventure.GetElapsedTime(), 1, 1.3f);
        Assert.False(adventure.LevelFinished || AdventureBehavior.lastLevelWasSkipped);
        BeginLevel();
        Assert.InRange(adventure.GetElapsedTime(), 0, 0.1f);
    }

    [Fact]
    public void A_level_without_a_description_says_so_and_limits_nothing()
    {
        GlobalParam.LevelDescriptorList.levels.Clear();
        BeginLevel();
        Assert.StartsWith("[Adventure Behaviour] Can't find Leveldescriptor for the current map : ", Assert.Single(Errors));
        Errors.Clear();
        Assert.True(adventure.CanSpawnCoin(true));
    }

    [Fact]
    public void The_checkpoints_gauge_stays_between_its_limits()
    {
        // The gauge is clamped at both ends: -5 leaves it at 0, and 500 stops at full.
        adventure.AddCheckpointBonus(-5);
        Assert.Equal(0, adventure.CheckpointBonusCount);
        adventure.AddCheckpointBonus(500);
        Assert.True(adventure.CheckpointBonusIsFull());
        adventure.ResetCheckpointBonus();
        Assert.Equal(0, adventure.CheckpointBonusCount);
    }

    /// A race that comes with a level begins together with the level.
    /// A race that is switched on later begins once all heroes are on screen, but not before 2.5 seconds have passed.
    [Theory, InlineData(true), InlineData(false)]
    public void In_the_race_heroes_collide_and_must_keep_up(bool isWithALevel)
    {
        const int Hero = Layers.PlayerCharacterCollision;
        var camera = new SceneObject("Camera").Add<PlayerCamera>();
        new SceneObject("Track").Add<CameraPath>().pathPoints = [new(-300, 0), new(300, 0)];
        PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned = !isWithALevel;
        Wait(0.1f);
        // Kept to check that leaving the race restores the camera's own limit.
        float usual = camera.MaxTimeOffCam;
        manager.ChangeGameMode(GameMode.Runner, false);
        Wait(0.1f);
        Assert.False(camera.PlayerOffCamAreKilled);
        if (isWithALevel) manager.InitGameMode();
        // With a level, InitGameMode starts the race and 0.1 s will do. Without one, the 0.1 s
        // already waited and these 2.5 s make 2.6 s, just past the minimum.
        Wait(isWithALevel ? 0.1f : 2.5f);
        Assert.Equal((true, 1, false), (camera.PlayerOffCamAreKilled, camera.MaxTimeOffCam, Physics.AreLayersIgnored(Hero, Hero)));
        manager.ChangeGameMode(GameMode.Adventure, false);
        Wait(0.1f);
        Assert.Equal((false, usual, true, false), (camera.PlayerOffCamAreKilled, camera.MaxTimeOffCam, Physics.AreLayersIgnored(Hero, Hero), manager.runnerBehavior.Enabled));
    }

    [Fact]
    public void All_heroes_but_one_are_called_together()
    {
        var other = Make("Yestin", new(30, 0, 0));
        other.UpdatePlayerInput(1);
        PlayerNetSpawner.PutInPlay(other);
        // A missing player must not stop the teleport of the others.
        PlayerNetSpawner.PutInPlay(null);
        var place = new SceneObject("Place");
        place.Transform.Position = new(100, 0, 0);
        GlobalGameplayManager.TeleportAllPlayerTo(place, true, other.Object, new(5, 1, 0), null);
        Wait(0.2f);
        // The offset is added to the place, 100 + 5 = 105. The other hero is the one left out and
        // stays at 30.
        Assert.Equal(105, At.X, 0.1f);
        Assert.True(hero.IsGrounded);
        Assert.Equal(30, other.GetRigidPosition().X, 0.1f);
    }

    [Fact]
    public void Scripts_find_shared_variables_as_they_were_at_the_start()
    {
        // The variable is set after the start, so the reset has to remove it.
        ScriptMachine.SetSharedVariable("door", "open");
        GlobalGameplayManager.ResetScriptGlobalVariables();
        Assert.False(ScriptMachine.HasSharedVariable("door"));
    }
}
