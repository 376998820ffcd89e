/// Makes an enemy dizzy after a roll, under the tag "RollingStun".
public class RollingStunStateHolder : StateHolder
{
    public RollingStunState state = new();

    public override State GetState() => state;
}
