/// Its target is a collider, which flies a unit ahead of the body: the edge of a thrown thing.
public class ActivateColliderAtSpeed : ActivateAtSpeed
{
    public override IEnumerable<Mistake> Mistakes() => target is Collider ? base.Mistakes() : [new(nameof(target), "has to be a collider")];

    public override void OnFrame()
    {
        base.OnFrame();
        if (target is Collider edge) edge.offset = Vector3.Transform(Unit(rg.Velocity).At(0), Quaternion.Inverse(Transform.Rotation)).Flat();
    }
}
