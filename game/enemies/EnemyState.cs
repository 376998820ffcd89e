/// The base of all enemy states. `Init` runs each time the enemy comes out of the pool; its last use may have ended without an `Exit`. The body is reset by
/// `AI2DController.Life.cs`; a state's own `Init` must reset anything else that the state has changed.
public abstract class EnemyState : State
{
    protected AI2DController controller;

    public override void Init()
    {
        controller = StateMachine.controllerAI;
        base.Init();
    }

    /// Whether the enemy threatens a hero in this state. Only a few may do so at once.
    public virtual bool IsStrike => false;

    protected EnemyFight Fight => controller.enemyFight;
    protected RigidBody Body => controller.RigidB2D;
    protected Vector2 Position => controller.Transform.Position.Flat();
    protected LayerMask LayerGround => LayerMask.Of(controller.groundLayer);

    protected bool IsPassive => controller.IsPassive;

    protected bool IsIn(string state) => StateMachine.IsStateActive(state);
    protected void GoTo(string state, object param = null) => StateMachine.TransitionTo(state, param);

    // The state of the animator: by name, by tag, and how far its clip has played.
    protected bool IsPlaying(string name) => controller.IsAnimatorStateWithNameActive(name);
    protected bool IsPlayingTag(string tag) => controller.IsAnimatorStateWithTagActive(tag);
    protected float ClipProgress => controller.GetAnimatorStateTime(false);

    protected void Show(string parameter, bool on)
    {
        if (controller.Animator != null) controller.Animator.SetBool(parameter, on);
    }

    protected void Show(string parameter, float value)
    {
        if (controller.Animator != null) controller.Animator.SetFloat(parameter, value);
    }

    /// Returns 1 if x is to the enemy's right, otherwise -1.
    protected float SideOf(float x) => Sign(x - Position.X);

    protected bool Faces(float x) => SideOf(x) == controller.GetSpriteDirection();

    /// Turns at once, without a clip.
    protected void TurnTo(float x)
    {
        if (!Faces(x)) controller.FlipCharacter(false);
    }

    protected static void Switch(SceneObject thing, bool on)
    {
        if (thing != null) thing.Active = on;
    }

    protected static Vector2 PlaceOf(Custom2DController character) => character.GetRootBonePosition().Flat();

    /// Whether the point is too far off, or hidden from an enemy that looks by rays.
    protected bool IsOutOfSight(Vector2 point) =>
        controller.GetDistanceToTarget(point) > controller.maxDistanceVisibility || controller.rayCastForDetection && !controller.HasLineOfSightTo(point);

    /// Shoots when the clip asks for it, if the current attack waits for the clip. Returns whether the enemy has shot.
    protected bool ShootIfAsked(Enum message, object index)
    {
        if (message is not EnemyStateMachineMessage.SpawnProjectile || Fight.CurrentEnemyAttack is not { waitEventForSpawnProjectile: true }) return false;
        if (index is int one and not -1) Fight.SpawnProjectile(one, Vector2.Zero);
        else Fight.SpawnProjectiles();
        return true;
    }

    /// If a hero steers the enemy, turns it at once to where his stick points: a blow doesn't wait for the turning clip.
    protected void TurnTowardStick()
    {
        if (!controller.isControlled) return;
        float stick = controller.inputHandler.data.horizontal;
        bool isPushed = MathF.Abs(stick) > controller.minHorizontalChangeSide;
        if (isPushed ? stick * controller.GetSpriteDirection() < 0 : controller.PerformUturn > 0) controller.FlipCharacter(false);
        controller.PerformUturn = 0;
        if (controller.Animator != null) controller.Animator.ResetTrigger("Uturn");
    }
}
