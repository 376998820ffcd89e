/// A hero flies through the air because a friend threw him.
public class KillCoopFriendAchievement : Achievement
{
    public override bool CheckIsCompleted() => Adventure.Is(out var adventure) && adventure.GetIsThrow && Heroes.Any()
        && GlobalGameplayManager.singleton.GetCurrentGameMode() == GlobalGameplayManager.GameMode.Adventure;
}
