/// What each platform's service calls an achievement. Ours goes by the last.
public class PerPlatformID
{
    public string steamID = "", xboxID = "";
    public int ps4ID;
    public string googlePlayID = "";
}
