/// Names the templates that a component or a state takes from bundles.
public interface IBundleReferences
{
    List<BundleReference> BundleReferences { get; }
}
