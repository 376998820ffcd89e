using Brondelix.Content;

/// Some pickups lie behind leaves, hidden from players who can't see through leaves yet.
public class HiddenFinds : GameTest
{
    public static TheoryData<string> LevelsOnTheMap => [.. Garden.Stages.Select(stage => stage.Scene)];

    [Theory, MemberData(nameof(LevelsOnTheMap))]
    public void EachLevelHidesFindsBehindLeaves(string level)
    {
        Scenes.Load(level);
        var finds = Scenes.FindAll<CoinCollectible>(true).Select(find => find.Transform).Concat(Scenes.FindAll<SpawnCoinsOnDestruction>(true).Select(pot => pot.Transform)).ToList();
        var thickets = Scenes.FindAll<SceneryMaskSkillActivator>().Select(each => each.Get<BoxCollider>()).ToList();
        Assert.InRange(thickets.Count, 2, 3);
        Assert.All(thickets, leaves => Assert.Contains(finds, find => leaves.Contains(find.Position.Flat())));
        Assert.All(Scenes.FindAll<CheckPoint>(true), lantern => Assert.DoesNotContain(thickets, leaves => leaves.Contains(lantern.Transform.Position.Flat() + 4 * Vector2.UnitY)));
    }
}
