/// Cold air that reaches this thing freezes a column.
public class LavaToStoneGroupReference : Behaviour
{
    [Needed] public LavaToStoneGroup lavaToStoneGroup;
}
