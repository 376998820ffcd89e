/// Frost runs up the column, from its foot.
public class Stoning_LavaToStoneGroupState : LavaToStoneGroupState
{
    const float DefaultSpeed = 0.01f;               // progress a second, for columns without a duration

    public override void Enter()
    {
        lavaItem.wasStoned = true;
        var column = lavaItem;
        TavikUtility.RunAfterOneFrame(() => { if (column != null && column.wasStoned) column.SetHot(false); });
        if (!string.IsNullOrEmpty(lavaItem.freezingSound)) Sound(lavaItem.freezingSound, "Freezing Lava to Stone");
        lavaItem.stoningID = 0;
        lavaItem.StartAnimation(lavaItem.stoningDuration);
        if (lavaItem.stoningDuration <= 0) lavaItem.animationSpeed = DefaultSpeed;
        lavaItem.SendScriptEvent("LavaToStoneEvent");
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        lavaItem.Stoning(Clock.Step);
        if (lavaItem.IsAnimationEnded())
        {
            lavaItem.Stoning(Clock.Step);
            GoTo(Stone);
        }
        base.FixedUpdateState();
    }
}
