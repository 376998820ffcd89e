/// Runs its stored calls whenever its object is selected.
public class CallsWhenSelected : Widget
{
    public List<StoredCall> calls = new();

    public override void OnSelect() => calls.Run();
}
