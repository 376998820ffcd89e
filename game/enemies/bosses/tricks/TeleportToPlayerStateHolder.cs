/// Lets a boss come up under a hero.
public class TeleportToPlayerStateHolder : StateHolder
{
    public TeleportToPlayerState state = new();

    public override State GetState() => state;
}
