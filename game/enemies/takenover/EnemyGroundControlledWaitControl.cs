/// While nobody steers the enemy, it lies there for the next hero. If it was killed, it comes back at full life.
public class EnemyGroundControlledWaitControl : EnemyAwaitsHero
{
    public bool canReceiveDamage;
    public bool enemiesCannotAttackMe = true;
    public bool CanBeControlled = true;
    public SceneObject[] toDesactivate = [];                    // switched off while it waits

    bool wasDead, couldPlayHit = true;
    bool? templateCanBeControlled;                              // the template's value of `CanBeControlled`, restored whenever the enemy is reused

    protected override bool IsOffered => CanBeControlled;

    ControlledStateMachine Machine => StateMachine as ControlledStateMachine;

    public override void Init()
    {
        base.Init();
        (wasDead, couldPlayHit) = (false, Fight.canAnimationBeInterruptedByHit);
        CanBeControlled = templateCanBeControlled ??= CanBeControlled;
    }

    public override void Enter()
    {
        if (Machine != null) Machine.ReleaseRider();            // after a stun, the enemy still carries its hero: he gets down now
        wasDead = controller.IsDead;
        controller.IsDead = false;
        if (enemiesCannotAttackMe)
        {
            controller.Invisible = true;
            controller.DesactivateDamageReceiver(true);
        }
        controller.AlwaysGrounded = false;
        Show("AlwaysGrounded", false);
        Show("IsGrounded", TouchesGround);
        controller.playerIdInputs = -1;
        (couldPlayHit, Fight.canAnimationBeInterruptedByHit) = (Fight.canAnimationBeInterruptedByHit, false);
        foreach (var thing in toDesactivate) Switch(thing, false);
        if (!canReceiveDamage) controller.DesactivateDamageReceiver(true);
        EventManager.SendMessage(controller, CustomMessage.PlayerUnspawned);
        base.Enter();
        controller.ApplyIDColor();
    }

    public override void FixedUpdateState()
    {
        controller.EnableCharacterCollider(false);
        AddControllableBody(controller, true);
        base.FixedUpdateState();
    }

    protected override void HandControlTo(PlayerControllerCustom hero)
    {
        if (hero != null)
        {
            controller.Obey(hero);
            hero.Invisible = true;
        }
        controller.EnableInputs = true;
        controller.ActivateDamageReceiver();
        Fight.canAnimationBeInterruptedByHit = couldPlayHit;
        controller.SpawnControlFx(hero);
        GoTo(StateNames.NormalMovement);
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
        EventManager.SendMessage(CustomMessage.PlayerSpawned);
    }

    public override void Exit()
    {
        foreach (var thing in toDesactivate) Switch(thing, true);
        if (wasDead) controller.HealthManager.ApplyHeal(float.MaxValue);
        wasDead = false;
        if (enemiesCannotAttackMe)
        {
            controller.Invisible = false;
            controller.ActivateDamageReceiver();
        }
        controller.EnableCharacterColliderWhenPossible();
        base.Exit();
        controller.ApplyIDColor();
    }
}
