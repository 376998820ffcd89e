/// The base of a dummy's states. Whatever the dummy does, gravity pulls it down.
public abstract class DummyState : State
{
    protected AI2DController controller;
    protected DummyMachine machine;

    protected EnemyFight Fight => controller.FightE;
    protected bool IsReeling => !controller.IsGrounded || controller.IsAnimatorStateWithTagActive("Hit");

    public override void Init() => (controller, machine) = (StateMachine.Get<AI2DController>(), (DummyMachine)StateMachine);

    public override void UpdateState()
    {
        base.UpdateState();
        machine.ShowArmourAndLife();
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        controller.HandleGravity(controller.groundLayer, true);
    }

    /// Turns the dummy to the nearest hero. Returns the distance to him, or infinity if there is none.
    protected float FaceNearestHero()
    {
        var (place, least) = (controller.GetRigidPosition(), float.PositiveInfinity);
        for (int i = 0; i < PlayerNetSpawner.SpawnedPlayers.Count; i++)
        {
            var hero = PlayerNetSpawner.SpawnedPlayers[i];
            if (hero == null || hero.IsDead || Vector2.Distance(hero.GetRigidPosition(), place) is var distance && distance >= least) continue;
            least = distance;
            controller.SetFaceTarget(hero.GetRigidPosition());
        }
        if (float.IsFinite(least) && (controller.GetFaceTarget().X - place.X) * controller.GetSpriteDirection() < -1) controller.FlipCharacter(true);
        return least;
    }
}

class DummyState_Wait : DummyState
{
    const float LeastPause = 0.5f, MostPause = 1.3f;    // seconds

    float pause;

    public override void Enter()
    {
        base.Enter();
        pause = Dice.Shared.Float(LeastPause, MostPause);
    }

    public override void UpdateState()
    {
        base.UpdateState();
        if (IsReeling) return;
        float distance = FaceNearestHero();
        pause -= Clock.Delta;
        if (machine.defends) StateMachine.TransitionTo(StateNames.Defend);
        else if (pause <= 0 && distance < machine.reach) StateMachine.TransitionTo(StateNames.Attack);
    }
}

class DummyState_Attack : DummyState
{
    const float StrikeTime = 0.56f, StopTime = 0.8f, EndTime = 1.1f; // seconds into its clip
    const float RamForce = 260;

    bool hasStruck;

    bool Throws => machine.attack.projectile is { IsValid: true };

    public override void Enter()
    {
        base.Enter();
        hasStruck = false;
        (Fight.CurrentAttack, Fight.CurrentAttackValue, Fight.HitSomethingThisAttack) = (machine.attack, machine.attack.damageValue, false);
        Fight.SetCurrentForceValue(machine.attack.ForceApplied);
        Fight.SetCurrentStunValue(machine.attack.stunValue);
        controller.AnimatorPlay("Attack");
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        if (timeSinceInState < StrikeTime) return;
        if (!hasStruck) Strike();
        if (timeSinceInState >= EndTime) StateMachine.TransitionTo(StateNames.NormalMovement);
        else if (timeSinceInState >= StopTime) Fight.AttackColliderOff();
        else if (!Throws) controller.AddForceToRigidBody(new(RamForce * controller.GetSpriteDirection(), 0), false);
    }

    void Strike()
    {
        hasStruck = true;
        Audio.Fire("Beetle_Chitter", controller.Object);
        if (Throws) Fight.SpawnProjectile(0, Vector2.Zero);
        else Fight.AttackColliderOn(false, false);
    }

    public override void Exit()
    {
        base.Exit();
        Fight.AttackColliderOff();
    }
}

/// After the dummy's attack or guard was broken, it is defenceless for a while.
class DummyState_Recover : DummyState
{
    const float DefencelessTime = 1.5f;                 // seconds

    public override void UpdateState()
    {
        base.UpdateState();
        if (timeSinceInState > DefencelessTime) StateMachine.TransitionTo(StateNames.NormalMovement);
    }
}

class DummyState_Defend : DummyState
{
    public override void Enter()
    {
        base.Enter();
        controller.AnimatorPlay("Defend");
    }

    public override void UpdateState()
    {
        base.UpdateState();
        FaceNearestHero();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not EnemyStateMachineMessage.BreakDefend) return;
        controller.AnimatorPlay("BreakDefend");
        StateMachine.TransitionTo(StateNames.AfterAttack);
    }
}

class DummyState_Dead : DummyState
{
    static readonly Vector2 Throw = new(220, 520);      // a force
    const float ThrowTime = 0.2f;                       // seconds

    public override void Enter()
    {
        base.Enter();
        controller.StopFreezeCoroutines();
        controller.DesactivateDamageReceiver(true);
        controller.AnimatorPlay("Death");
        float away = controller.LastKiller != null ? Sign(controller.GetPosition().X - controller.LastKiller.Transform.Position.X) : 0;
        controller.Run(RaskoToTavikLib.RaskoToTavikAnimation.ApplyForce(controller, Throw with { X = away * Throw.X }, ThrowTime));
        machine.Run(machine.VanishAndReturn());
    }

    public override bool CanExitState(string nextStateTag) => !controller.IsDead;
}
