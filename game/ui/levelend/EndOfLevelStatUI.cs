/// One player's line on the screen after a level.
public class EndOfLevelStatUI : Behaviour
{
    public Text playerNameRef, playerDeathRef, playerKillRef, playerCoinsRef, playerTimeRef;
    public SceneObject playerKillHandler;
    public Image playerRankRef;
    public Image playerPlate;                   // takes his colour
    public SceneObject nextRank;                // hidden where nothing of the below would be enough
    public Image nextRankImage;
    public Text nextCoins, nextKills;           // that he lacks for it
}
