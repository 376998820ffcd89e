/// Draws a bone of a live skeleton toward something, as a head follows a fly. It lies on the object that is tied to the bone.
public class IKgoToTarget : Behaviour
{
    public float adjustSpeed = 5;                                 // shares of the way a second
    public Transform target;
    public Vector3 offset = new(0, 3, 0);

    public override void OnWake()
    {
        if (Get<BoneObject>().Is(out var tied)) (tied.leads, tied.turns) = (true, false);
    }

    public override void OnFrame()
    {
        if (target != null) Transform.Position = Blend(Transform.Position, target.Position + offset, adjustSpeed * Clock.Delta);
    }
}
