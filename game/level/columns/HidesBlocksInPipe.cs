/// Lets a column out of a pipe that may be shorter than the column: each block appears only once the one before it has come out. Standing on the pipe is safe.
public class HidesBlocksInPipe : Behaviour
{
    const float Slack = 0.01f;                                  // share of a block that may still be in the pipe when the block counts as out
    const float LidDepth = 1;                                   // units below the pipe's upper end within which nothing is solid or hot

    [Needed] public LavaToStoneGroup column;
    public int blocksInPipe = 1;                                // number of blocks that fit into the pipe

    int blocksSwitchedOff = -1;                                 // number of blocks, from the foot, that are switched off because they don't fit into the pipe yet

    LavaToStoneItem[] Blocks => column.lavaToStoneItems;

    public override void OnPhysicsStep()
    {
        float isOut = Vector2.Distance(column.mainRigidbody2D.Position, column.Transform.Position.Flat()) / LavaToStoneGroup.blockSize;
        int now = Math.Clamp(Blocks.Length - blocksInPipe - (int)(isOut + Slack), 0, Blocks.Length);
        if (now != blocksSwitchedOff) HideBlocks(blocksSwitchedOff = now);
        float solidFrom = Blocks.Length - blocksInPipe - isOut + LidDepth / LavaToStoneGroup.blockSize; // blocks before this one are in the pipe, where stone mustn't be solid
        for (int i = 0; i < Blocks.Length && i < solidFrom; i++)
            if (Blocks[i].hitReceiver.Enabled) Blocks[i].EnableColliders(false);
    }

    void HideBlocks(int count)
    {
        const float size = LavaToStoneGroup.blockSize;
        float length = (Blocks.Length - count) * size - LidDepth, middle = (count * size + LidDepth) / 2;
        (column.groundCol.size, column.groundCol.offset) = (column.groundCol.size with { Y = length }, new(0, middle));
        float ahead = (column.damageTriggerCol.size.X - size) / 2;
        (column.damageTriggerCol.size, column.damageTriggerCol.offset) = (column.damageTriggerCol.size with { Y = length + ahead }, new(0, middle + ahead / 2));
        for (int i = 0; i < Blocks.Length; i++) Blocks[i].rend.Transform.Parent.Object.Active = i >= count;
    }
}
