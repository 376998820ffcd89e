/// What was hidden in the thing is there when it breaks.
public class ShowOnDestruction : DestructionListener
{
    [Needed] public SceneObject toShow;

    protected override void OnBroken()
    {
        if (toShow != null) toShow.Active = true;
    }
}
