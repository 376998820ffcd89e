/// While enabled, this turns columns of hot clay to stone once they have reached their full length.
/// Each column then stays stone until one of its blocks breaks.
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
