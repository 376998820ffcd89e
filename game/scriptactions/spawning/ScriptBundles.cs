namespace ScriptActions;

/// Things that actions bring into the level are loaded with the level, not in the middle of a fight.
static class ScriptBundles
{
    public static IEnumerator<Wait> Preload(List<BundleReference> bundles)
    {
        foreach (var bundle in bundles)
            if (bundle is { IsValid: true }) yield return Wait.For(bundle.Load());
    }
}
