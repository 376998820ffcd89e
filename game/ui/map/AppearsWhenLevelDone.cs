/// Shows a thing only to players who have been through a level.
public class AppearsWhenLevelDone : Behaviour
{
    public bool untilDone;                      // the reverse: shown at first, gone once the level is done
    public string level = "";                   // name of its scene
    [Needed] public SceneObject thing;

    public override void OnEnabled() => thing.Active = SaveManager.GetSavedData().GetLevelIsDone(level) != untilDone;
}
