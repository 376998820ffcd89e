// How the number of players changes damage.
public partial class GlobalGameParam
{
    // Overridden in content/tuning/GameTuning.cs.
    public float ratioDamageReceivedTwoPlayers = 1, ratioDamageReceivedThreePlayers = 1, ratioDamageReceivedFourPlayers = 1;
    public float ratioDamageDoneTwoPlayers = 1, ratioDamageDoneThreePlayers = 1, ratioDamageDoneFourPlayers = 1;
    public float ratioDamageDoneTwoPowerupPlayers = 1, ratioDamageDoneThreePowerupPlayers = 1;
    public float ratioDamageDoneFourPowerupPlayers = 1;
}
