/// Is on while all its columns are stone. With `whenSmashed`, it turns on for good once a block of any column is smashed.
public class ColumnSwitchCondition : SwitchCondition
{
    [Needed] public LavaToStoneGroup[] columns = [];
    public bool whenSmashed;

    public override void OnFrame() => OnConditionChanged(whenSmashed ? LastStatus || Array.Exists(columns, IsSmashed) : Array.TrueForAll(columns, IsStone), false);

    static bool IsStone(LavaToStoneGroup column) => column.statemachine != null && column.statemachine.IsStateActive(LavaToStoneGroupState.Stone);

    static bool IsSmashed(LavaToStoneGroup column) =>
        Array.Exists(column.lavaToStoneItems, static block => block.statemachine.IsStateActive(LavaToStoneItemState.Falling) || block.statemachine.IsStateActive(LavaToStoneItemState.Exploding));
}
