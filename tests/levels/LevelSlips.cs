using Brondelix.Content;

public class LevelSlips : ContentTest
{
    /// A level that contains only the given steps: the designer forgot the others.
    sealed class Bough(params Action[] steps) : Level("Bough")
    {
        public override LevelCard Card => new(3, "Bough", new(1, 0, 0, 0, PickupCatalogue.Green), "Bough");

        protected override void Make()
        {
            foreach (var step in steps) step();
        }

        public static void Ground(params (float x, float y)[][] land) => Lawn(land);
    }

    static readonly Action managers = () => Managers.Make(), start = () => Heroes.Start((0, 1)),
        camera = () => LevelCamera.Place(0, 0, "", (0, 0), (9, 0)), lantern = () => Heroes.Lantern(1, 5, 0), exit = () => Heroes.Exit(9, 0), fight = () => new Fight(20, 80, _ => 0),
        lanterns = () => { for (int id = 1; id <= Levels.All.Single(level => level.Scene == "Bough").Card.LanternCount; id++) Heroes.Lantern(id, 5 * id, 0); },
        pips = () =>
        {
            var counted = PickupCatalogue.In("Bough");
            var trail = new PipTrail(counted).Arc(counted.Small, (0, 0), (9, 0));
            for (int i = 0; i < counted.Large; i++) trail.Large(9, 0);
        },
        playbills = () => { for (int i = 0; i < PickupCatalogue.In("Bough").Playbills; i++) LevelPart.Put(Pickups.Playbill(i), 9, 0); };

    static readonly Dictionary<string, Action[]> slips = new()
    {
        ["has no managers: begin with Managers.Make()"] = [start, camera],
        ["has no camera: place one with LevelCamera.Place"] = [managers, start],
        ["has no start: say with Heroes.Start"] = [managers, camera],
        ["has 2 lanterns with the number 1"] = [managers, start, camera, lantern, lantern],
        ["has no exit: place one with Heroes.Exit"] = [managers, start, camera, lanterns],
        ["lacks pips that its card counts (missing numbers: 0, 1, 2,"] = [managers, start, camera, lanterns, exit],
        ["lacks playbills that its card counts (missing numbers: 0, 1)"] = [managers, start, camera, lanterns, exit, pips],
        ["lacks keys that its card counts (missing numbers: 0, 1, 2, 3, 4, 5)"] = [managers, start, camera, lanterns, exit, pips, playbills],
        ["\"Bough\", a stretch of lawn ends at 12, and the next one begins at 15"] = [() => Bough.Ground([(0, 0), (12, 0)], [(15, 0), (30, 0)])],
        ["The fight between 20 and 80 needs the level's safe places"] = [managers, fight],
    };

    public static TheoryData<string> Messages => [.. slips.Keys];

    [Theory, MemberData(nameof(Messages))]
    public void TheBuildSaysWhatALevelLacks(string message) =>
        Assert.Contains(message, Assert.Throws<ContentException>(() => Build(pack => new Bough(slips[message]).Add(pack))).Message);
}
