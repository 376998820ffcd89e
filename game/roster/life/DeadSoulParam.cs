/// How the souls of beaten heroes move, and how long it takes to revive them.
public class DeadSoulParam : Asset
{
    public string deadSoulAssetBundleName = "";
    public float soulSpeed = 50;                // force on a floating soul; when a soul hurries back on screen, this value also sets its speed
    public float timeBeforeRez = 3;             // seconds that a friend must stay near
    // Overridden in content/heroes/souls/Soul.cs.
    public float zPos = -10;
    public float soulAspirationSpeed = 50, soulAspirationMinDist = 2;

    public static DeadSoulParam singleton => GlobalParam.DeadSoulParam;
}
