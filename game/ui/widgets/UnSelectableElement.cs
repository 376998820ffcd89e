/// A control that can't stay selected: in the next frame, it clears the selection.
public class UnSelectableElement : Widget
{
    bool suspectedSelected;

    public override void OnSelect() => suspectedSelected = true;

    public override void OnFrame()
    {
        if (suspectedSelected && Selection.Current == Object) Selection.Clear();
        suspectedSelected = false;
    }
}
