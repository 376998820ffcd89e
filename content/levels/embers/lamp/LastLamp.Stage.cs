namespace Brondelix.Content;

// The Moth's stage, and the end of the game.
public sealed partial class LastLamp
{
    const float MiddleOfStage = 348;

    void MothsStage()
    {
        var arena = new TheatreArena { Ceiling = GridironY - BoardThickness - StageY };
        arena.PlaceAt(MiddleOfStage, StageY);
        Scenes.FindFirst<PlaylistController>().laterPlaylist = arena.Scene;

        // Each act that is over lights a lantern. Players who begin there begin with the next act.
        var steps = Scenes.FindFirst<BossFight>().steps;
        foreach (var (act, x) in new[] { (1, 315f), (2, 381) })
        {
            steps[act].lantern = ActLantern(act + 2, x).Get<CheckPoint>();
            pips.Rain(arena.StepBegins(act), small: 5, large: 2, MiddleOfStage + (act == 1 ? -14 : 14), _ => StageY);
        }

        // After the applause, the finds that lay in the Moth's hat come down.
        pips.Rain(arena.Applauded, small: 0, large: 3, 340, _ => StageY, after: 0.3f);
        arena.Applauded.Then(Put(Fight.Falling(Pickups.Key(0)), 352, StageY + 3.8f).SwitchedOn(), after: 0.3f);
        arena.Applauded.Then(Put(Pickups.Playbill(2), 374, StageY + 4).SwitchedOn(), stays: true);

        // Heroes who go to the door see the epilogue, and then the credits. If they already stand there, they first have time to take what falls.
        const float falls = 4;                      // seconds
        var exit = Heroes.Exit(End, StageY).Tuned<BoxCollider>(c => (c.size, c.offset) = (new(4, 30), new(2.5f, 14)))
            .Tuned<TransitionPoint>(t => t.endsTheGame = true);
        var door = Zone("At the door", End, StageY + 12, 11, 24);        // up to the wall, because heroes who run stop only there
        var leaves = When(Reached(door));
        arena.Applauded.Then(door.SwitchedOn(), after: falls, stays: true);
        leaves.Then(Epilogue(), stays: true).Then(exit.SwitchedOn(), after: 0.5f, stays: true)
            .Then(Place("The end").Add<LeaveLevelActivable>(l => l.exit = exit.Get<TransitionPoint>()), stays: true);
    }

    static SceneObject ActLantern(int id, float x)
    {
        var place = World(x, StageY);
        return Place("Lantern " + id, place.X, place.Y + 0.5f)
            .With<CheckPoint>(c => (c.id, c.descriptor, c.offsetPerPlayer) = (id, "Lantern " + id, new(4.5f, 0, 0))).ShowsLantern();
    }
}
