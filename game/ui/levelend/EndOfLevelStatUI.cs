/// One player's line on the screen after a level.
public class EndOfLevelStatUI : Behaviour
{
    public Text playerNameRef, playerDeathRef, playerKillRef, playerCoinsRef, playerTimeRef;
    public SceneObject playerKillHandler;
    public Image playerRankRef;
    public Image playerPlate;                   // gets the player's colour
    public SceneObject nextRank;                // shows how many more coins, or how many more kills, would bring the next rank; hidden if neither would
    public Image nextRankImage;
    public Text coinsToNextRank, killsToNextRank; // coins still missing for the next rank; kills still missing: one of the two is enough
}
