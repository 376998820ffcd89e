namespace Brondelix.Engine;

/// Where an asset was read from and can be read again, so that large data needn't stay in memory once it has been used.
internal sealed class AssetSource(Bundle bundle, BundleHeader header, BundleEntry entry)
{
    /// Returns a fresh copy that nobody else uses. Works on any thread. Throws a `BundleException` if the file has changed.
    public Asset ReadAgain()
    {
        var table = TypeTable.Of(entry.Type);
        var asset = (Asset)table.New();
        GC.SuppressFinalize(asset);             // this copy leaves nothing to clean up
        var reader = new DataReader(bundle.Read(entry), header.Texts, header.Types, static _ => null);
        asset.Name = reader.Text()!;
        table.ReadMembers(asset, reader);
        return asset;
    }
}
