/// Lights the tree lanterns around its place, for good.
public class LightLanternsAroundActivable : Activable
{
    public override void Activate() => TreeLantern.LightLanternsAround(Transform.Position.Flat());
}
