/// When this thing breaks, an object that was hidden inside appears.
public class ShowOnDestruction : DestructionListener
{
    [Needed] public SceneObject toShow;

    protected override void OnBroken()
    {
        if (toShow != null) toShow.Active = true;
    }
}
