/// Makes friends played by the computer behave like rivals, runners, hunters of foes or gatherers. Switched off, it makes them friends again.
public class SetsFriendType : Activable
{
    public PlayerIA.IAType type;

    public override void Activate() => Set(type);
    public override void Deactivate() => Set(PlayerIA.IAType.Friend);

    static void Set(PlayerIA.IAType type)
    {
        foreach (var friend in PlayerNetSpawner.AiPlayersControllers)
            if (friend != null && friend.playerAI != null) friend.playerAI.type = type;
    }
}
