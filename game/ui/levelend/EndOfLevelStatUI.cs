/// One player's line on the screen after a level.
public class EndOfLevelStatUI : Behaviour
{
    public Text playerNameRef, playerDeathRef, playerKillRef, playerCoinsRef, playerTimeRef;
    public SceneObject playerKillHandler;
    public Image playerRankRef;
    public Image playerPlate;                   // gets the player's colour
    public SceneObject nextRank;                // hidden if neither coins nor foes alone would be enough
    public Image nextRankImage;
    public Text nextCoins, nextKills;           // still missing for the next rank
}
