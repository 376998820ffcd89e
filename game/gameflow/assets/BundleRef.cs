/// Names templates that its object needs.
public class BundleRef : Behaviour, IBundleReferences
{
    public BundleReference[] bundleReferences = [];

    public List<BundleReference> BundleReferences => [.. bundleReferences];
}
