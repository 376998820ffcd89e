namespace Brondelix.Content;

/// A level of the game. Menus, saves and loading screens learn from its card all that they need to know.
public abstract class Level(string scene) : LevelPart(scene)
{
    public abstract LevelCard Card { get; }

    /// Adds details for saves, menus and the loading screen that only this level has.
    public virtual void Describe(LevelDescriptor level) { }

    /// Where the level's exit leads.
    protected virtual Destination Next => Garden.NextLevelAfter(Scene);

    protected override void FinishLayout()
    {
        LevelEssentials.Check(Scene);
        foreach (var exit in Scenes.FindAll<TransitionPoint>(true)) exit.destination = Next;
        Levels.PreloadsOf(Scene).enemiesPerMap.objects = Foes.OfThisScene();
        Sleepers.RemoveNearStartingLantern();
        CheckPoints.Check(Scene, Scenes.FindAll<CheckPoint>(true));
        PipTrail.CheckPickupNumbers(Scene);
    }
}
