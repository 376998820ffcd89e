/// Lights the tree lanterns around its place, for good.
public class LightAroundActivable : Activable
{
    public override void Activate() => TreeLantern.LightAround(Transform.Position.Flat());
}
