/// While enabled, it turns its columns to stone as soon as they are fully out, and keeps each one stone until a block breaks.
public class KeepsCold : Behaviour
{
    [Needed] public LavaToStoneGroup[] columns = [];

    public override void OnFrame()
    {
        foreach (var column in columns)
        {
            if (!column.statemachine.Is(out var machine)) continue;
            if (machine.IsStateActive(LavaToStoneGroupState.WaitHot)) machine.SendMessageToStateMachine(LavaToStoneGroupMessage.Stoned);
            bool isWhole = machine.IsStateActive(LavaToStoneGroupState.Stone) && Array.TrueForAll(column.lavaToStoneItems, static block => block.isLinkedToTheRoot);
            if (isWhole) column.animationTime = 0;
        }
    }
}
