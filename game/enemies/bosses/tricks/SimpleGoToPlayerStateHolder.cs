/// Lets a boss walk straight to a hero. With the tags "FightGoNearPlayer" and "AfterAttack", he does so between his attacks.
public class SimpleGoToPlayerStateHolder : StateHolder
{
    public SimpleGoToPlayerState state = new();

    public override State GetState() => state;
}
