/// The levels of a world in their order.
public class SubLevelSet : Asset
{
    public List<SubLevel> subLevels = new();
}

public class SubLevel
{
    public Destination subLevelDestination = new();
    public LevelDescriptor descriptor;
    public SubLevelType subLevelType;
    public bool forceUnlocked;
}

public enum SubLevelType { Classic = 0, MidBoss = 1 }
