/// Shows things while a control is selected.
public class EnableDependingOnSelectedState : Behaviour
{
    public Selectable selectable;
    public SceneObject[] targets = [];

    public override void OnFrame()
    {
        if (selectable != null) targets.SetActive(selectable.IsSelected);
    }
}
