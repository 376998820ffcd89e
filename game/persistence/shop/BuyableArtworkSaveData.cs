/// Which locks of the artworks players have opened with keys.
public class BuyableArtworkSaveData
{
    public class BuyableArtwork
    {
        public string _artworkName = "";
        public List<int> _unlockedKeys = new();
    }

    public List<BuyableArtwork> _buyableArtworks = new();

    /// -1 for an artwork that isn't in the save.
    public int GetSavedArtworkIndex(string name) => _buyableArtworks.FindIndex(each => each._artworkName == name);

    public BuyableArtwork GetSavedArtwork(string name) => _buyableArtworks.ElementAtOrDefault(GetSavedArtworkIndex(name));

    public void SaveArtworkUnlockProgression(string name, List<int> unlockedKeys)
    {
        var artwork = GetSavedArtwork(name);
        if (artwork is null) _buyableArtworks.Add(artwork = new() { _artworkName = name });
        artwork._unlockedKeys = [.. unlockedKeys];
    }
}
