/// Four players restart at lanterns that stand next to a drop or a wall.
public class FourAtOneLantern : FlowTest
{
    [Fact]
    public void All_stand_next_to_each_other()
    {
        Boot();
        foreach (var (level, lantern, raised) in new[] { ("Kiln", 0, 0f), ("Bough", 1, 0), ("Bough", 1, 30), ("Supper", 2, 0) })
        {
            foreach (var slot in PlayerNetSpawner.hardwareController) slot.SetActive(true);
            LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered(level)[lantern]);
            GameLoop.RunFrames(2);
            Arrive(level);
            CheckPoint.GetLastCheckPoint().Transform.Position += new Vector3(0, raised, 0);
            AwaitHeroes();
            GameLoop.RunFor(2.5);
            var places = PlayerNetSpawner.SpawnedPlayers.Select(hero => hero.GetRigidPosition()).OrderBy(place => place.X).ToArray();
            Assert.True(places.Length == 4 && places.Zip(places.Skip(1)).All(pair => pair.Second - pair.First is { X: > 3, Y: > -2 and < 2 }), $"{level} {lantern}, {raised} up: {string.Join(", ", places)}");
        }
    }
}
