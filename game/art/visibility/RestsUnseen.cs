namespace Tavik.Visual;

/// Lets its object, and all its children, rest while it is off screen and nothing touches it.
public class RestsUnseen : UpdateOnVisible
{
    const float Interval = 0.5f;                // seconds between two checks whether the object lies still
    const float MaxStillSpeed = 0.3f;           // units a second; slower counts as still, because a round thing may tremble in a hollow for ever

    RigidBody[] bodies = [];
    Routine sleepRun;
    bool hasStarted;

    public RestsUnseen() => mode = eMode.VisibilityActivator;

    /// Whether the object lies still enough to rest without anybody noticing.
    protected virtual bool IsStill => Array.TrueForAll(bodies, static body => body == null || body.Velocity.LengthSquared() < MaxStillSpeed * MaxStillSpeed);

    public override void StartVisible()
    {
        (bodies, hasStarted) = (Object.GetAllBelow<RigidBody>(true), true);
        _OnBecameVisible += WakeUp;
        _OnBecameInvisible += SleepWhenStill;
        SleepWhenStill();
    }

    public override void OnEnabled()
    {
        base.OnEnabled();
        if (hasStarted) SleepWhenStill();
    }

    public override void OnDisabled()
    {
        WakeUp();
        base.OnDisabled();
    }

    public override void OnCollisionEnter(Contact contact) => WakeBriefly();
    public override void OnCollisionExit(Contact contact) => WakeBriefly(); // what it lay on may be gone
    public override void OnTriggerEnter(Contact contact) => WakeBriefly();

    void WakeBriefly()
    {
        if (!Object.IsResting) return;
        WakeUp();
        SleepWhenStill();
    }

    public void SleepWhenStill()
    {
        if (visibleRendererCounter == 0 && !sleepRun.IsRunning && IsOnAndActive) sleepRun = Run(WaitAndSleep());
    }

    IEnumerator<Wait> WaitAndSleep()
    {
        do yield return Wait.Seconds(Interval);
        while (!IsStill);
        Object.IsResting = true;
        foreach (var body in bodies)
            if (body != null) body.FallAsleep();
    }

    public void WakeUp()
    {
        sleepRun.Stop();
        Object.IsResting = false;
    }
}
