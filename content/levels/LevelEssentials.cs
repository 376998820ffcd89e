namespace Brondelix.Content;

/// Checks that a level has everything without which nobody could play it.
static class LevelEssentials
{
    public static void Check(string level)
    {
        Need<GlobalGameplayManager>("managers: begin with Managers.Make()");
        Need<Camera>("camera: place one with LevelCamera.Place, from the start to the end of the way");
        var lanterns = Scenes.FindAll<CheckPoint>(true);
        if (!lanterns.Any(each => each.id == 0)) throw Lacks("start: say with Heroes.Start where the heroes begin");
        if (lanterns.CountBy(each => each.id).FirstOrDefault(each => each.Value > 1) is { Value: > 1, Key: var twice })
            throw new ContentException($"The level \"{level}\" has {lanterns.Count(each => each.id == twice)} lanterns with the number {twice}, but saves tell them apart by it: number them from 1 in the order in which heroes reach them");
        Need<TransitionPoint>("exit: place one with Heroes.Exit at the end of the way");

        void Need<T>(string what) where T : Component
        {
            if (Scenes.FindFirst<T>(true) == null) throw Lacks(what);
        }

        ContentException Lacks(string what) => new($"The level \"{level}\" has no {what}");
    }
}
