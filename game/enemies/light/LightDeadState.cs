/// A beaten simple creature plays its last clip, drops lights for the heroes to gather, and goes back to the pool.
public class LightDeadState : State
{
    const float maxDeathTime = 2.5f;                            // seconds
    const float ClipEnd = 0.95f;                                // share of the death clip after which the creature disappears

    public EnemyGroundDead.LumeSpawnType lumeType = EnemyGroundDead.LumeSpawnType.Checkpoint;
    public float dropRatio = 1;                                 // chance that any lights drop
    public int minLumeOnDeath = 1, maxLumeOnDeath = 1, checkpointLumeValue = 1;
    public float powerUpLumeRatio = 0.5f;                       // chance that a light holds power instead of life
    public Collider[] toDisable = [];
    public string animToPlay = "Death";
    public string overrideDeathFx = "";

    CustomBehavior controller;
    SceneObject killer;

    public override void Init() => (controller, killer) = (StateMachine.customBehavior, null);

    public override void GetTransitionParam(object param)
    {
        if (param is SceneObject given) killer = given;
    }

    public override void Enter()
    {
        controller.AnimatorPlay(animToPlay);
        if (controller.RigidB2D != null) controller.RigidB2D.Velocity = Vector2.Zero;
        EventManager.SendMessage(controller.Object, CustomMessage.EnemyUnspawned);
        FxSpawner.SpawnFx(string.IsNullOrEmpty(overrideDeathFx) ? GlobalGameParam.singleton.fxOnEnemyDeath : overrideDeathFx, controller.GetPosition(), null);
        SwitchColliders(false);
        new LumeDrop(lumeType, dropRatio, minLumeOnDeath, maxLumeOnDeath, checkpointLumeValue, powerUpLumeRatio).DropFrom(controller, killer);
        base.Enter();
    }

    public override void UpdateState()
    {
        base.UpdateState();
        var shown = controller.Animator != null && controller.Animator.IsOnAndActive ? controller.Animator.State() : StateInfo.None;
        bool isDying = shown.IsName("Death");
        if (timeSinceInState > maxDeathTime || isDying && shown.NormalizedTime >= ClipEnd) PrefabPool.Release(controller.Object);
        else if (!isDying) controller.AnimatorPlay("Death");
    }

    /// Switches the colliders in `toDisable` off for the death, and on again when the creature goes back to the pool.
    public void SwitchColliders(bool on)
    {
        foreach (var each in toDisable)
            if (each != null) each.Enabled = on;
    }
}
