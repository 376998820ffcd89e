/// Players who return to this page within the same pause find the tag selected that they left by. In a new pause, the first tag is selected.
public class RemembersSelection : Behaviour
{
    SceneObject lastSelected;
    float leftAt = -1;                      // game time, which stands still in a pause

    public override void OnFrame()
    {
        if (Selection.Current.Is(out var selected) && selected.Transform.IsWithin(Transform)) lastSelected = selected;
    }

    public override void OnDisabled() => leftAt = Clock.Now;

    public override void OnEnabled()
    {
        if (leftAt == Clock.Now && lastSelected != null && lastSelected.ActiveInHierarchy) Selection.Reselect(lastSelected);
    }
}
