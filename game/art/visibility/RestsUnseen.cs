namespace Tavik.Visual;

/// Lets its object, and all below it, rest while it is off screen and nothing touches it.
public class RestsUnseen : UpdateOnVisible
{
    const float Interval = 0.5f;                // seconds between two checks whether it lies still
    const float SlowestMove = 0.3f;             // units a second; slower counts as still, because a round thing may tremble in a hollow for ever

    RigidBody[] bodies = [];
    Routine waits;
    bool hasStarted;

    public RestsUnseen() => mode = eMode.VisibilityActivator;

    /// Whether it lies still enough to rest without anybody noticing.
    protected virtual bool IsStill => Array.TrueForAll(bodies, static body => body == null || body.Velocity.LengthSquared() < SlowestMove * SlowestMove);

    public override void StartVisible()
    {
        (bodies, hasStarted) = (Object.GetAllBelow<RigidBody>(true), true);
        _OnBecameVisible += GetUp;
        _OnBecameInvisible += LieDownSoon;
        LieDownSoon();
    }

    public override void OnEnabled()
    {
        base.OnEnabled();
        if (hasStarted) LieDownSoon();
    }

    public override void OnDisabled()
    {
        GetUp();
        base.OnDisabled();
    }

    public override void OnCollisionEnter(Contact contact) => Stir();
    public override void OnCollisionExit(Contact contact) => Stir();        // what it lay on may be gone
    public override void OnTriggerEnter(Contact contact) => Stir();

    void Stir()
    {
        if (!Object.Rests) return;
        GetUp();
        LieDownSoon();
    }

    public void LieDownSoon()
    {
        if (visibleRendererCounter == 0 && !waits.IsRunning && IsOnAndActive) waits = Run(LieDown());
    }

    IEnumerator<Wait> LieDown()
    {
        do yield return Wait.Seconds(Interval);
        while (!IsStill);
        Object.Rests = true;
        foreach (var body in bodies)
            if (body != null) body.FallAsleep();
    }

    public void GetUp()
    {
        waits.Stop();
        Object.Rests = false;
    }
}
