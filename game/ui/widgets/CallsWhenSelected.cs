/// Makes its calls whenever its object becomes the selected one.
public class CallsWhenSelected : Widget
{
    public List<StoredCall> calls = new();

    public override void OnSelect() => calls.Run();
}
