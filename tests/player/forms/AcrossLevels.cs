/// A hero who ends a level in another form begins the next level as himself, and can transform again.
public class AcrossLevels : FlowTest
{
    const int Borrak = 2;

    static PlayerControllerCustom Live => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];

    [Fact]
    public void AHeroTransformedAtALevelsEndIsHimselfInTheNext()
    {
        Boot();
        foreach (string level in new[] { "Orchard", "Clearing", "Orchard" })
        {
            PlayerNetSpawner.LoadCheckPoint(new() { scene = level });
            Arrive(level);
            GameLoop.RunFor(2);
            SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpBorrak, 0);
            if (Live.UniquePlayerPrefabID != Borrak) PlayerNetSpawner.ChangePlayerTo(Live, Borrak, false, true);
            GameLoop.RunFor(1.5);
            Assert.Equal((Borrak, false), (Live.UniquePlayerPrefabID, Live.isTransformation));
            Live.FightP.CurrentPowerUpRessource = 100;
            Press(KeyCode.I);
            GameLoop.RunFor(1.5);
            Assert.Equal((level, true), (level, Live.isTransformation));
        }
    }
}
