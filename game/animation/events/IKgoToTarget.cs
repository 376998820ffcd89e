/// Pulls a bone of a live skeleton towards a target, as a head follows a fly. Put it on the object that is tied to the bone.
public class IKgoToTarget : Behaviour
{
    public float adjustSpeed = 5;                                 // how quickly the object follows the target
    public Transform target;
    public Vector3 offset = new(0, 3, 0);

    public override void OnWake()
    {
        if (Get<BoneObject>().Is(out var tied)) (tied.leadsBone, tied.turns) = (true, false);
    }

    public override void OnFrame()
    {
        if (target != null) Transform.Position = Blend(Transform.Position, target.Position + offset, adjustSpeed * Clock.Delta);
    }
}
