/// A beaten enemy lies there, and a hero can climb on to take it over. It is then replaced by its twin: a copy that players can steer.
public class EnemyGroundNearlyDead : EnemyAwaitsHero
{
    const float DestroyDelay = 1;                               // seconds until the enemy is destroyed, once its twin has taken its place
    const float LongestFall = 3;                                // seconds of falling after which heroes can mount it in mid-air

    public Vector3 offsetControlledFromControllable = new(0, 0, -0.1f);

    [NotStored] public EnemyGroundDead deadState;               // the normal death: it knows which lights the enemy drops

    SceneObject killer;
    bool hasLanded;

    // An enemy beaten in the air must land before heroes can mount it.
    protected override bool IsOffered => hasLanded |= TouchesGround || timeSinceInState > LongestFall;

    ControllableEnemy Controllable => controller.Get<ControllableEnemy>();
    AI2DController RiddenTwin => Controllable.Is(out var enemy) && enemy.controlledGameObject.Is(out var body) ? body.GetBelow<AI2DController>(true) : null;

    public override void GetTransitionParam(object param) => killer = param as SceneObject;

    public override void Enter()
    {
        deadState?.DropLights(controller, killer);
        (controller.IsDead, hasLanded) = (true, false);
        controller.CanPerformUturn = false;
        base.Enter();
        controller.RevertCharacterCollision();
        controller.DesactivateDamageReceiver(true);
        AddControllableBody(controller, false);
        EventManager.SendMessage(controller.Object, CustomMessage.EnemyUnspawned);
    }

    protected override void HandControlTo(PlayerControllerCustom hero)
    {
        if (!RiddenTwin.Is(out var twin) || hero == null) return;
        float clipTime = ClipProgress;
        twin.Obey(hero);
        twin.ActivateAllForShowingTransformOrControl();         // switches the twin on, which also resets it
        twin.UniquePlayerPrefabID = controller.UniquePlayerPrefabID;
        twin.IsGrounded = twin.AlwaysGrounded = true;
        twin.ForceShadowHidden(false);
        if (twin.Animator.Is(out var animator))
        {
            animator.SetBool(AnimToHashCode.isGrounded, true);
            animator.SetBool(AnimToHashCode.alwaysGrounded, true);
            animator.Play("Idle", 0, clipTime % 1);
        }
        twin.LastAverageAngle = controller.LastAverageAngle;
        twin.SetPosition(controller.GetPosition() + offsetControlledFromControllable);
        twin.SetRotation(controller.GetRotation());
        if (twin.GetSpriteDirection() != controller.GetSpriteDirection()) twin.FlipCharacter(true);
        twin.OnlyComputeGround(LayerMask.Of(twin.groundLayer));
        RemoveBody();
        hero.Invisible = true;
    }

    void RemoveBody()
    {
        var body = controller.Object;
        FxSpawner.SpawnFx(GlobalFxReferences.Current.fxControlNpcAdventure, controller.GetPosition() - Vector3.UnitZ, controller.GetRotation(), wave =>
        {
            if (wave != null && wave.GetBelow<FightCollider>().Is(out var push)) push.attachedGameObject = body;
        });
        Controllable.hasBeenTakenOver = true;
        PlayerNetSpawner.RemoveControllableBody(controller);
        controller.ForceShadowHidden(true);
        body.Active = false;
        TavikUtility.RunAfter(() => TavikGameObject.Destroy(body), DestroyDelay);
    }

    public override void Exit()
    {
        controller.CanPerformUturn = true;
        base.Exit();
    }
}
