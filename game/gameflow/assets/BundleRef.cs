/// A list of templates that its object needs. They are loaded together with the object.
public class BundleRef : Behaviour, IBundleReferences
{
    public BundleReference[] bundleReferences = [];

    public List<BundleReference> BundleReferences => [.. bundleReferences];
}
