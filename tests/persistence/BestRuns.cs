using System.Text.Json;

/// What the game keeps of a run through a level, and shows in the next run.
public class BestRuns : FlowTest
{
    static TimeGhost Ghost => TimeGhostManager.singleton.currentGhost;
    static List<TimeGhost.TimeGhostAction> Stored => SaveManager.LoadCurrentLevelGhostsData().allGhosts[0].ghostValues;

    void Enter(string level)
    {
        PlayerNetSpawner.LoadCheckPoint(new() { scene = level });
        GameLoop.RunFrames(2);
        Arrive(level);
    }

    static bool IsDone(AchievementName name) => PlatformManager.Current.Achievements.IsUnlocked(name.ToString());

    [Fact]
    public void TheGhostOfTheBestRunWalksAlong()
    {
        Boot();
        Enter("Orchard");
        Input.Keyboard.Press(KeyCode.D);
        GameLoop.RunFor(2);
        float then = PlayerNetSpawner.SpawnedPlayers[0].GetPosition().X;
        GameLoop.RunFor(2);
        Input.Keyboard.Release(KeyCode.D);
        TimeGhostManager.SaveRecord();
        int moments = Stored.Count;
        Assert.InRange(moments, 25, 28);

        SaveManager.GetSavedData().infoPerScene.Add(new() { scene = "Orchard", bestTime = 1 });
        GameLoop.RunFor(1);
        TimeGhostManager.SaveRecord();
        Assert.Equal(moments, Stored.Count);

        foreach (var (index, moment) in Stored.Index()) moment.changePlayerID = (ushort)(index < 8 ? 0 : index < 16 ? 2 : 7);
        SaveManager.SaveCurrentLevelGhostsData();
        Enter("Orchard");
        GameLoop.RunFor(2);
        Assert.InRange(Ghost.Transform.Position.X, then - 8, then + 2);
        Assert.Equal((2, "Run"), (Ghost.id, Ghost.myAnim.State().Name));
        GameLoop.RunFor(1);
        Assert.Equal(2, Ghost.id);
        GameLoop.RunFor(1.5);
        Assert.True(Ghost == null);
    }

    [Fact]
    public void AGhostIsThereAgainAfterARestartOfTheGame()
    {
        Boot();
        Enter("Clearing");
        GameLoop.RunFor(3);
        TimeGhostManager.SaveRecord();
        SaveManager.SaveNormalSave();
        Quit();
        Boot();
        Enter("Clearing");
        Assert.True(Ghost != null);
        Enter("Orchard");
        Assert.Empty(Scenes.FindAll<TimeGhost>());
    }

    [Fact]
    public void ADefeatInterruptsNeitherTheRecordingNorTheGhost()
    {
        Boot();
        Enter("Orchard");
        GameLoop.RunFor(3);
        float start = PlayerNetSpawner.SpawnedPlayers[0].GetPosition().X;
        var lantern = Scenes.FindAll<CheckPoint>().First(static each => each.id == 1).Transform.Position;
        PlayerNetSpawner.SpawnedPlayers[0].SetPosition(lantern + Vector3.UnitY);
        GameLoop.RunFor(3);
        for (int run = 0; run < 2; run++)
        {
            PlayerNetSpawner.LoadLastCheckPoint();
            GameLoop.RunFrames(2);
            Arrive("Orchard");
            GameLoop.RunFor(1);
            if (run == 0) TimeGhostManager.SaveRecord();
        }
        Assert.InRange(Stored.Count, 44, 60);
        Assert.InRange(Stored.First(static moment => moment.HasPlace).x, start - 1, start + 1);
        Assert.InRange(Stored[^1].x, lantern.X - 3, lantern.X + 3);
        Assert.True(Ghost == null || Ghost.Transform.Position.X > lantern.X - 3);
    }

    [Fact]
    public void TheGhostIsASeedlingAmongSeedlings()
    {
        Boot();
        Enter("DigBoss");
        GameLoop.RunFor(1);
        Bot.SetDown(new(50, 1), settles: 3);
        TimeGhostManager.SaveRecord();
        Enter("DigBoss");
        Assert.Equal(0, Ghost.id);
        Assert.True(GameLoop.RunUntil(() => Ghost == null || Ghost.id == 4, 6));
        Assert.StartsWith("ghost_raskoseedling", Ghost.Object.Name);
        Assert.True(Ghost.animObject.Active);
    }

    [Fact]
    public void LevelsInOlderSavesAreMovedToTheirWorlds()
    {
        Boot();
        SaveManager.GetSavedData().infoPerScene = [new() { scene = "Panes", levelIsDone = true }, new() { scene = "Gone", WorldId = 7 }];
        SaveManager.GetSavedData().savedGameValues.rankPerScene = [new() { scene = "MFBoss", rank = 2 }];
        SaveManager.SaveNormalSave();
        Quit();
        Boot();
        var save = SaveManager.GetSavedData();
        Assert.Equal([("Panes", 1, true), ("Gone", 7, false)], save.infoPerScene.Select(static info => (info.scene, info.WorldId, info.levelIsDone)));
        Assert.Equal((3, 2), (save.savedGameValues.rankPerScene[0].WorldId, save.savedGameValues.rankPerScene[0].rank));
    }

    [Fact]
    public void AMagnetBoughtBetweenTwoLevelsWorksInTheSecond()
    {
        Boot();
        Assert.InRange(ReachOfBorrakIn("Clearing"), 0, 1);
        SkillList.GetSkill(SkillType.coinMagnet).UnlockSkill(0);
        Assert.Equal(16, ReachOfBorrakIn("Clearing"));

        float ReachOfBorrakIn(string level)
        {
            PlayerNetSpawner.hardwareController[0].playerprefabIndex = (int)PlayerType.Borrak;
            Enter(level);
            GameLoop.RunFor(1);
            return PlayerNetSpawner.SpawnedPlayers[0].GetBelow<CoinMagnetTrigger>().circleCollider.radius;
        }
    }

    [Fact]
    public void StandingStillEarnsOnlyTheDeedsThatAskForNothing()
    {
        Boot();
        Enter("Orchard");
        GameLoop.RunFor(1);
        Achievement[] unlisted = [new AllLevelCheckpointAchievement(), new AllUltraAchievement(), new EnemyGrabAchievement(), new GameRankAchievement(),
            new KillCoopFriendAchievement(), new LevelRankAchievement(), new ScrollAchievement()];
        Assert.DoesNotContain(unlisted, each => each.CheckIsCompleted());
        Assert.Equal(["SC1Complete", "SpeedRun", "Combo", "Undying"],
            GlobalParam.AchievementList.GetAllAchievements().Where(each => each.achievement.CheckIsCompleted()).Select(each => each.uniqueName));
    }

    [Fact]
    public void TheCloudsListDeletesASaveOnlyWhenConfirmed()
    {
        Boot();
        SaveManager.SaveNormalSave();
        GameLoop.RunFrames(3);
        string file = Path.Combine(PlatformLoader.Folder, "saved-games", CloudSaver.saveName);
        PlayerUI.Current.Object.Add<OpenCloudSaveUI>().ShowSelectUI();
        GameLoop.RunFor(1);
        Assert.True(File.Exists(file));
        Scenes.FindFirst<InGameConfirmWindow>().ConfirmAction();
        Assert.False(File.Exists(file));
    }

    [Fact]
    public void DeedsAreCheckedWhenALevelEndsAndTheJournalRecordsTheVisit()
    {
        Boot();
        Assert.Equal((60, 4), (Screen.FrameCap, SaveManager.GetSavedData().optionsGameValues.qualityPreset));
        Enter("Orchard");
        GameLoop.RunFor(1);
        PlayerNetSpawner.hardwareController[0].perMapStatistics.LifeLost();
        EventManager.SendMessage(PlayerNetSpawner.SpawnedPlayers[0], CustomMessage.PlayerDead);
        AchievementManager.singleton.CheckEndLevelAchievement();
        Enter("Clearing");
        GameLoop.RunFor(12);
        Assert.Equal([AchievementName.SC1Complete, AchievementName.SpeedRun], Enum.GetValues<AchievementName>().Where(IsDone));

        App.Quit();
        var journal = File.ReadAllLines(Path.Combine(PlatformLoader.Folder, "analytics.jsonl")).Select(line => JsonDocument.Parse(line).RootElement.GetProperty("name").GetString());
        Assert.Equal(["game_start", "level_start", "Orchard.PlayerDie", "PlayerDie.Orchard", "PlayerDie", "LevelEnd.Orchard", "PlayerTypeRatio.Orchard", "Session"], journal);
    }
}
