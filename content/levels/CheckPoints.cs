namespace Brondelix.Content;

/// All checkpoints that a save can contain. A level is open once the save contains its first checkpoint.
public sealed class CheckPoints : ContentPart
{
    public static CheckPointsList AllCheckPoints => new() { checkPoints = [.. Levels.All.SelectMany(Of)] };

    public override void Add(Pack pack) => pack.AddResource(GlobalParam.CHECKPOINTS_LIST_NAME, AllCheckPoints);

    /// Stops the build if a level's checkpoints aren't those that saves expect. Otherwise, menus would never offer them.
    public static void Check(string level, IEnumerable<CheckPoint> placed)
    {
        string there = Told(placed.Select(each => (each.id, each.descriptor))),
            listed = Told(AllCheckPoints.checkPoints.Where(each => each.scene == level).Select(each => (each.checkpointID, each.descriptor)));
        if (there != listed)
            throw new ContentException($"The level \"{level}\" has the checkpoints [{there}], but saves expect [{listed}]: correct the lanterns in the level, or their number on its card");

        static string Told(IEnumerable<(int id, string text)> all) => string.Join(", ", all.Order().Select(each => $"{each.id} \"{each.text}\""));
    }

    /// The checkpoint at the start of a level. The map shows the level as open once this checkpoint is unlocked in the save.
    public static Destination StartOf(string scene) => At(scene, 0);

    static IEnumerable<Destination> Of(Level level) => Enumerable.Range(0, level.Card.LanternCount + 1).Select(id => At(level.Scene, id));

    static Destination At(string scene, int id) => new() { scene = scene, checkpointID = id, descriptor = id == 0 ? "Start" : "Lantern " + id };
}
