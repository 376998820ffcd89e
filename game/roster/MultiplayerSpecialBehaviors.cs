/// What a team gains by fighting together.
// later: the gauge.
public static class MultiplayerSpecialBehaviors
{
    public static void PlayerDealDamages(float attackValue) { }
    public static void PlayerReceivedDamages(float attackValue) { }
}
