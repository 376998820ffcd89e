/// The name of an achievement on each platform. Ours uses the last one.
public class PerPlatformID
{
    public string steamID = "", xboxID = "";
    public int ps4ID;
    public string googlePlayID = "";
}
