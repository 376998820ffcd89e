/// Selects the button that players used last on this page, if they return to it within the same pause. In a new pause, the first button is selected.
public class RemembersSelection : Behaviour
{
    SceneObject lastSelected;
    float closedAt = -1;                    // game time when the page closed. Game time stands still during a pause, so if it hasn't changed, this is still the same pause

    public override void OnFrame()
    {
        if (Selection.Current.Is(out var selected) && selected.Transform.IsWithin(Transform)) lastSelected = selected;
    }

    public override void OnDisabled() => closedAt = Clock.Now;

    public override void OnEnabled()
    {
        if (closedAt == Clock.Now && lastSelected != null && lastSelected.ActiveInHierarchy) Selection.Reselect(lastSelected);
    }
}
