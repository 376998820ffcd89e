/// While it is enabled each of its columns turns to stone as soon as it has risen, without anybody's breath, and stays there as long as it is whole.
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
