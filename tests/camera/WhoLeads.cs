using Brondelix.Content;

/// The picture follows whoever is farthest on, also where the way comes back on another storey.
public class WhoLeads : GameTest
{
    [Theory, InlineData(208, 120, 126, 120), InlineData(126, 60, 208, 60), InlineData(126, 60, 300, 120), InlineData(126, 0, 126, 60)]
    public void He_is_farther_on(float x, float y, float laggardsX, float laggardsY)
    {
        Scenes.Load("Bench-1");
        Assert.True(CameraPath.CurrentCameraPath.IsFartherOnPath(LevelPart.World(x, y), LevelPart.World(laggardsX, laggardsY)));
    }
}
