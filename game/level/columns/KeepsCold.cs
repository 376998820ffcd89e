/// While it is enabled each of its columns turns to stone as soon as it has risen, without anybody's breath, and stays there as long as it is whole.
public class KeepsCold : Behaviour
{
    [Needed] public LavaToStoneGroup[] columns = [];

    public override void OnFrame()
    {
        foreach (var column in columns)
            if (column.statemachine == null) continue;
            else if (column.statemachine.IsStateActive(LavaToStoneGroupState.WaitHot)) column.statemachine.SendMessageToStateMachine(LavaToStoneGroupMessage.Stoned);
            else if (column.statemachine.IsStateActive(LavaToStoneGroupState.Stone) && Array.TrueForAll(column.lavaToStoneItems, static block => block.isLinkedToTheRoot))
                column.animationTime = 0;
    }
}
