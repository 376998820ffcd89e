/// Drives a foe to practise on. It never walks: it turns to the nearest hero, guards or strikes, and comes back when it is beaten.
public class DummyMachine : StateMachine
{
    const float FallTime = 0.65f, AwayTime = 2.5f;      // seconds

    public EnemyAttack attack;
    public float reach;                                 // units within which it attacks; 0 for never
    public bool defends;
    public SpriteRenderer helmet, shield;

    AI2DController body;
    Vector3 home;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        (body, home) = (Get<AI2DController>(), Transform.Position);
        rootState.AddChild(new DummyState_Wait(), StateNames.NormalMovement);
        rootState.AddChild(new DummyState_Attack(), StateNames.Attack);
        rootState.AddChild(new DummyState_Recover(), StateNames.AfterAttack);
        rootState.AddChild(new DummyState_Defend(), StateNames.Defend);
        rootState.AddChild(new EnemyStun(), StateNames.Stun);
        rootState.AddChild(new EnemyFrozen(), StateNames.Frozen);
        rootState.AddChild(new DummyState_Dead(), StateNames.Dead);
    }

    public override void StartStateMachine() => InitStateMachine(StateNames.NormalMovement);

    /// Shows its condition: a helmet until it can be stunned, a shield while it lives, a tired stance when its life is low.
    public void ShowArmourAndLife()
    {
        if (helmet != null) helmet.Enabled = !body.Fight.isStunnable;
        if (shield != null) shield.Enabled = !body.IsDead;
        if (body.Animator != null) body.Animator.SetBool("Spent", body.HealthManager.lowLife);
    }

    public IEnumerator<Wait> VanishAndReturn()
    {
        yield return Wait.Seconds(FallTime);
        FxSpawner.SpawnFx(GlobalGameParam.singleton.fxOnEnemyDeath, body.GetCenterPosition(), null);
        body.HideAll(true);
        body.RigidB2D.Simulated = false;
        yield return Wait.Seconds(AwayTime);
        body.RigidB2D.Simulated = true;
        body.SetPosition(home);
        body.HealthManager.SetFullLife();
        (body.Fight.isStunnable, body.Fight.stunDamageReceived) = (false, 0);
        body.ResetAll();
        body.ActivateDamageReceiver();
        FxSpawner.SpawnFx("Land", body, null);
    }
}
