/// Gives up the selection again in the next frame.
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
