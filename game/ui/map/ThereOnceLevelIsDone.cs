/// Shows a thing only to players who have been through a level.
public class ThereOnceLevelIsDone : Behaviour
{
    public bool untilThen;                      // there before, and gone once it is done
    public string level = "";                   // by the name of its scene
    [Needed] public SceneObject thing;

    public override void OnEnabled() => thing.Active = SaveManager.GetSavedData().GetLevelIsDone(level) != untilThen;
}
