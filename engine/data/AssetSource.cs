namespace Brondelix.Engine;

/// Where an asset was read and can be read again: what is large needn't stay in memory once it has done its work.
internal sealed class AssetSource(Bundle bundle, BundleHeader header, BundleEntry entry)
{
    /// As it was stored, known to nobody else. Any thread may ask. Fails with a `BundleException` when the file has changed since.
    public Asset ReadAgain()
    {
        var table = TypeTable.Of(entry.Type);
        var asset = (Asset)table.New();
        GC.SuppressFinalize(asset);             // nobody keeps anything for it
        var reader = new DataReader(bundle.Read(entry), header.Texts, header.Types, static _ => null);
        asset.Name = reader.Text()!;
        table.ReadMembers(asset, reader);
        return asset;
    }
}
