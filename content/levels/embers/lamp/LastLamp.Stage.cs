using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// His stage, and what the end of it all brings.
public sealed partial class LastLamp
{
    const float MiddleOfStage = 348;

    void HisStage()
    {
        var arena = new TheatreArena { Ceiling = GridAt - Thick - StageAt };
        arena.Lay(MiddleOfStage, StageAt);

        // Each act that is over lights a lantern. Who begins there begins with the next.
        var steps = Scenes.FindFirst<BossFight>().steps;
        foreach (var (act, x) in new[] { (1, 308f), (2, 388) }) steps[act].lantern = ActLantern(act + 2, x).Get<CheckPoint>();

        var exit = Heroes.Exit(End, StageAt).Tuned<BoxCollider>(c => (c.size, c.offset) = (new(4, 30), new(2.5f, 14)));
        arena.Won.Then(exit.Switched(), after: 12, stays: true);
    }

    static SceneObject ActLantern(int id, float x)
    {
        var place = World(x, StageAt);
        return Place("Lantern " + id, place.X, place.Y + 0.5f).With<CheckPoint>(c => (c.id, c.descriptor, c.offsetPerPlayer) = (id, "Lantern " + id, new(4.5f, 0, 0))).ShowsLantern();
    }
}
