/// Holds while all its columns are stone; or, for good, once a block of one of them was smashed.
public class ColumnSwitchCondition : SwitchCondition
{
    [Needed] public LavaToStoneGroup[] columns = [];
    public bool whenSmashed;

    public override void OnFrame() => OnConditionChanged(whenSmashed ? LastStatus || Array.Exists(columns, IsSmashed) : Array.TrueForAll(columns, IsStone), false);

    static bool IsStone(LavaToStoneGroup column) => column.statemachine != null && column.statemachine.IsStateActive(LavaToStoneGroupState.Stone);

    static bool IsSmashed(LavaToStoneGroup column) =>
        Array.Exists(column.lavaToStoneItems, static block => block.statemachine.IsStateActive(LavaToStoneItemState.Falling) || block.statemachine.IsStateActive(LavaToStoneItemState.Exploding));
}
