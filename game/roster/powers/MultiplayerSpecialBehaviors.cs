/// The gauge of the whole team: every blow that a hero deals or takes fills it, but more slowly the more players there are.
public class MultiplayerSpecialBehaviors : SingletonNoEdit<MultiplayerSpecialBehaviors>
{
    /// How much the gauge gains per point of damage.
    public class TeamAttackResourcePerPlayerCount
    {
        public float playerHit_OnePlayer = 0.5f, playerHit_TwoPlayers = 0.2f, playerHit_TreePlayers = 0.15f, playerHit_FourPlayers = 0.1f;
        public float playerIsHit_OnePlayer = 1, playerIsHit_TwoPlayers = 0.4f, playerIsHit_TreePlayers = 0.3f, playerIsHit_FourPlayers = 0.2f;

        public (float Dealt, float Taken) For(int players) => players switch
        {
            2 => (playerHit_TwoPlayers, playerIsHit_TwoPlayers),
            3 => (playerHit_TreePlayers, playerIsHit_TreePlayers),
            4 => (playerHit_FourPlayers, playerIsHit_FourPlayers),
            _ => (playerHit_OnePlayer, playerIsHit_OnePlayer),
        };
    }

    public float maxTeamAttackResources = 100, currentTeamAttackResource;
    public TeamAttackResourcePerPlayerCount teamAttackResourcePerPlayerCount = new();

    (float Dealt, float Taken) FillRates => teamAttackResourcePerPlayerCount.For(PlayerNetSpawner.ActiveHardwareCount);

    public static void PlayerDealDamages(float attackValue)
    {
        if (singleton.Is(out var gauge)) gauge.Fill(gauge.FillRates.Dealt * attackValue);
    }

    public static void PlayerReceivedDamages(float attackValue)
    {
        if (singleton.Is(out var gauge)) gauge.Fill(gauge.FillRates.Taken * attackValue);
    }

    void Fill(float amount) => currentTeamAttackResource = Math.Clamp(currentTeamAttackResource + amount, 0, maxTeamAttackResources);

    public static void ResetRessources()
    {
        if (singleton.Is(out var gauge)) gauge.currentTeamAttackResource = 0;
    }

    public static bool ShouldUpdateMultiPowerup() =>
        GlobalGameplayManager.singleton.Is(out var game) && game.GetCurrentGameMode() == GlobalGameplayManager.GameMode.Adventure
        && PlayerNetSpawner.ActiveHardwareCount > 0 && PlayerNetSpawner.MyInstance.Is(out var roster) && roster.firstPlayersAlreadySpawned;
}
