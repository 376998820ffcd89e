/// Selects this control, or another one in its place, when the pointer moves onto it.
public class SelectHighlightElementUI : Widget
{
    public Selectable selectOtherSelectable;

    Selectable mySelectable;

    Selectable Target => selectOtherSelectable != null ? selectOtherSelectable : mySelectable;

    public override void OnWake() => mySelectable = Get<Selectable>();

    public override void OnPointerEnter()
    {
        if (mySelectable.IsUsable) Target.SelectByPlayer();
    }

    public override void OnDeselect() => Target.OnPointerLeave();
}
