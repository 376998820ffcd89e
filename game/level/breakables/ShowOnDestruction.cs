/// Shows something that was hidden in the thing when it breaks.
public class ShowOnDestruction : DestructionListener
{
    [Needed] public SceneObject toShow;

    protected override void OnBroken()
    {
        if (toShow != null) toShow.Active = true;
    }
}
