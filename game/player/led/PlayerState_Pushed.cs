/// A short run that ends by itself, even when something is in the way.
public class PlayerState_Pushed : PlayerState_ScriptedRun
{
    public const string Tag = "Pushed";

    const float MAX_DURATION = 2;                   // seconds

    /// <summary>
    /// Seconds in this push, counted in fixed steps. `Enter` sets it back, because the same state
    /// object can serve many pushes.
    /// </summary>
    float startedSince;

    public override void Enter()
    {
        startedSince = 0;
        base.Enter();
    }

    public override void UpdateState()
    {
        if (HasArrived) GoTo(StateNames.NormalMovement);
        else base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        // Arrival is tested in `UpdateState`; this is the way out for a hero who is blocked. It
        // returns at once, so he isn't moved after leaving.
        if (startedSince > MAX_DURATION)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        startedSince += Clock.Step;
        controller.MeshDirectionChoose(controller.FlipIfUpsideDown(initialDir), false, false, 1, true);
        RunTowards(fastRunTransitionParam.target.X);
        base.FixedUpdateState();
    }
}
