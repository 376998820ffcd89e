/// Lets a simple creature fly rounds as a bomber.
public class BomberChargeStateHolder : StateHolder, IBundleReferences
{
    public BomberChargeState state = new();

    public List<BundleReference> BundleReferences => state.BundleReferences;

    public override State GetState() => state;

    public override void OnDisabled() => state.AttachRoute();
}
