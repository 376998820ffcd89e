/// The column lies in its bed, hot and whole.
public class Initialize_LavaToStoneGroupState : LavaToStoneGroupState
{
    public override void UpdateState()
    {
        base.UpdateState();
        // Waits, update after update, until `InitializeOnce` has run on the column.
        if (!lavaItem.wasInit) return;
        foreach (var item in lavaItem.lavaToStoneItems)
        {
            item.InitializeOnce();
            item.statemachine.TransitionTo(LavaToStoneItemState.Lava);
        }
        // Cleared for the new round: `MoveOut` lets cold air freeze the column only while this is
        // false.
        lavaItem.wasStoned = false;
        lavaItem.SetHot(true);
        lavaItem.groundCol.Enabled = true;
        lavaItem.RemoveAllCornerTriggers();
        GoTo(MoveIn);
    }
}
