/// All checkpoints of the game.
public class CheckPointsList : Asset
{
    public List<Destination> checkPoints = new();

    public List<Destination> GetCheckPointsPerScene(string scene) => checkPoints.FindAll(each => each.scene == scene);
    public List<Destination> GetCheckPointsPerSceneOrdered(string scene) => [.. GetCheckPointsPerScene(scene).OrderBy(static each => each.checkpointID)];
}
