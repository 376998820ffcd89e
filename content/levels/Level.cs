namespace Brondelix.Content;

/// A level of the game. It begins with its card, from which everything is made that must know of it.
public abstract class Level(string scene) : LevelPart(scene)
{
    public abstract LevelCard Card { get; }

    /// For what only this level tells saves, menus and the loading screen.
    public virtual void Describe(LevelDescriptor level) { }

    /// Where its exit leads.
    protected virtual Destination Next => Garden.After(Scene);

    protected override void Finish()
    {
        Essentials.Check(Scene);
        foreach (var exit in Scenes.FindAll<TransitionPoint>(true)) exit.destination = Next;
        Levels.LoadsOf(Scene).enemiesPerMap.objects = Foes.OfThisScene();
        Sleepers.LeaveLanternsAlone();
        CheckPoints.Check(Scene, Scenes.FindAll<CheckPoint>(true));
        PipTrail.Check(Scene);
    }
}
