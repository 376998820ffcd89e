/// Puts an object where the axes of three others meet.
public class CombinePosition : Behaviour
{
    public Transform x, y, z;
    public Transform moveThis;              // its own unless set

    public override void OnStart()
    {
        if (moveThis == null) moveThis = Transform;
    }

    public override void OnFrame() => moveThis.Position = new(x.Position.X, y.Position.Y, z.Position.Z);
}
