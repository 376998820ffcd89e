/// Waits, in real time, until the map has played one part of the show after a level. A press ends the whole show.
public class WaitForMap : ScriptAction
{
    [Needed] public AdventureMapSelection map;

    float end;

    public override void OnEnter()
    {
        end = Clock.UnscaledNow + (map != null ? map.DurationOfShowPart : 0);
        if (map == null || map.DurationOfShowPart <= 0) Finish();
    }

    public override void OnFrame()
    {
        if (Input.AnyPressed()) map.SkipUnlockAnimation();
        if (Clock.UnscaledNow >= end || map.DurationOfShowPart <= 0) Finish();
    }
}
