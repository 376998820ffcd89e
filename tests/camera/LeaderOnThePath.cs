using Brondelix.Content;

/// The camera follows the hero who is farthest along, even where the way comes back on another storey.
public class LeaderOnThePath : GameTest
{
    [Theory, InlineData("Bench-1", 208, 120, 126, 120), InlineData("Bench-1", 126, 60, 208, 60), InlineData("Bench-1", 126, 60, 300, 120), InlineData("Bench-1", 126, 0, 126, 60)]
    [InlineData("MFBoss", 300, 100, 403, 42), InlineData("MFBoss", 348, 40, 403, 42)]           // only a wall separates the other hero from the end of the path, but he mustn't count as the leader
    public void The_leader_is_the_hero_farthest_along(string level, float x, float y, float laggardsX, float laggardsY)
    {
        Scenes.Load(level);
        Assert.True(CameraPath.CurrentCameraPath.IsFartherOnPath(LevelPart.World(x, y), LevelPart.World(laggardsX, laggardsY)));
    }
}
