/// Lights the tree lanterns around its place, for good.
public class LightAroundActivable : Activable
{
    public override void Activate() => TreeLantern.LightLanternsAround(Transform.Position.Flat());
}
