/// Waits, in real time, until the map has played one part of the show after a level. A press ends the whole show.
public class WaitForMapShow : ScriptAction
{
    [Needed] public AdventureMapSelection map;

    float end;

    public override void OnEnter()
    {
        end = Clock.UnscaledNow + (map != null ? map.UnlockStepDuration : 0);
        if (map == null || map.UnlockStepDuration <= 0) Finish();
    }

    public override void OnFrame()
    {
        if (Input.AnyPressed()) map.SkipUnlockAnimation();
        if (Clock.UnscaledNow >= end || map.UnlockStepDuration <= 0) Finish();
    }
}
