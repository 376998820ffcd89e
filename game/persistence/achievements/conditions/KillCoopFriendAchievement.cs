/// Earned when one hero throws another. Despite the name, nobody has to be beaten.
public class KillCoopFriendAchievement : Achievement
{
    public override bool CheckIsCompleted() => Adventure.Is(out var adventure) && adventure.GetIsThrow && Heroes.Any()
        && GlobalGameplayManager.singleton.GetCurrentGameMode() == GlobalGameplayManager.GameMode.Adventure;
}
