/// While it is enabled each of its columns turns to stone as soon as it has risen, without anybody's breath.
public class KeepsCold : Behaviour
{
    [Needed] public LavaToStoneGroup[] columns = [];

    public override void OnFrame()
    {
        foreach (var column in columns)
            if (column.statemachine != null && column.statemachine.IsStateActive(LavaToStoneGroupState.WaitHot))
                column.statemachine.SendMessageToStateMachine(LavaToStoneGroupMessage.Stoned);
    }
}
