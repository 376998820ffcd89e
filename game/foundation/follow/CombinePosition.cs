/// Places an object by three others: one gives its x, one its y and one its z.
public class CombinePosition : Behaviour
{
    public Transform x, y, z;
    public Transform moveThis;              // if not set, this object itself

    public override void OnStart()
    {
        if (moveThis == null) moveThis = Transform;
    }

    public override void OnFrame() => moveThis.Position = new(x.Position.X, y.Position.Y, z.Position.Z);
}
