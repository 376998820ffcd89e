using static CollectibleData;

/// Everything that can be found in the game. Finds that aren't listed here are never saved.
public class CollectibleList : Asset
{
    public CollectibleDataDirectory AllCollectibleData = new();

    public CollectibleGroup GetDirectory(string name) => AllCollectibleData.subDirectories.Find(group => group?.Name == name);

    /// Searches only the first group of the type: later ones group the same finds in other ways.
    public CollectibleData GetCollectible(string mapName, int index, CollectibleType type)
    {
        foreach (var group in AllCollectibleData.subDirectories)
            if (group?.type == type) return group.Find(mapName, index);
        return null;
    }

    public bool SetCollectibleAdditionalInfo(string mapName, int index, CollectibleType type, SizeInfo size)
    {
        if (GetCollectible(mapName, index, type) is not { } found) return false;
        found.size = size;
        return true;
    }
}

public class CollectibleDataDirectory
{
    public string Name = "";
    public List<CollectibleGroup> subDirectories = new();
}

public class CollectibleGroup
{
    public string Name = "";
    public CollectibleType type;
    public List<CollectibleMapGroup> collectibleMapGroup = new();

    public IEnumerable<CollectibleData> All => collectibleMapGroup.SelectMany(static map => map.collectibleGroup).Where(static each => each is not null);

    public CollectibleData Find(string mapName, int index)
    {
        foreach (var map in collectibleMapGroup)
        {
            if (map.Name != mapName) continue;
            foreach (var each in map.collectibleGroup)
                if (each?.collectibleIndex == index) return each;
            break;
        }
        return null;
    }
}

public class CollectibleMapGroup
{
    public string Name = "";                    // the level's name
    public List<CollectibleData> collectibleGroup = new();
}
