/// Painted ground on which foes stand as if it were real. When light removes it, they land on their heads and are helpless for a while.
public class DropsFoes : Behaviour, IChecked
{
    const float StandingHeight = 4;             // units above the ground within which a foe stands on it

    const float FallTime = 0.8f;                // seconds from when the ground begins to fade until the foes have landed

    public float width, stunTime = 3;           // width of the ground in units; seconds for which foes are stunned

    Scannable scannable;
    bool wasShown;

    public override void OnWake() => scannable = Get<Scannable>();

    public override void OnFrame()
    {
        if (wasShown && scannable.IsHidden) Drop();
        wasShown = !scannable.IsHidden;
    }

    void Drop()
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        foreach (var foe in manager.GetAllEnemies(false))
            if (foe.Get<Custom2DController>().Is(out var body) && !body.IsDead && body.GetPosition() - Transform.Position is var way && MathF.Abs(way.X) < width / 2 && way.Y is > -1 and < StandingHeight)
                Run(StunOnLanding(body));
    }

    IEnumerator<Wait> StunOnLanding(Custom2DController body)
    {
        yield return Wait.Seconds(FallTime);
        if (body != null && !body.IsDead) body.stateMachine.TransitionTo(StateNames.Stun, new Stunner.StunParameters(stunTime, stunTime, leaveStateIfNotInHitAnim: false, "", false, null, true), forceTransition: true);
    }

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<Scannable>();
}
