/// Lets a boss approach like that. With the tags "FightGoNearPlayer" and "AfterAttack" it is what he does between his attacks.
public class SimpleGoToPlayerStateHolder : StateHolder
{
    public SimpleGoToPlayerState state = new();

    public override State GetState() => state;
}
