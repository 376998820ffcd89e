/// Lets a thrown thing hit only while it is fast enough. Its target is the collider that does the damage.
/// That collider stays one unit ahead of the moving thing.
public class ActivateColliderAtSpeed : ActivateAtSpeed
{
    public override IEnumerable<Mistake> SetupMistakes() => target is Collider ? base.SetupMistakes() : [new(nameof(target), "has to be a collider")];

    public override void OnFrame()
    {
        base.OnFrame();
        if (target is Collider edge) edge.offset = Vector3.Transform(Unit(rg.Velocity).WithZ(0), Quaternion.Inverse(Transform.Rotation)).Flat();
    }
}
