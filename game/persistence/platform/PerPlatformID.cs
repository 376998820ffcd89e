/// The name of an achievement on each platform. Only `googlePlayID` is used here.
public class PerPlatformID
{
    public string steamID = "", xboxID = "";
    public int ps4ID;
    public string googlePlayID = "";
}
