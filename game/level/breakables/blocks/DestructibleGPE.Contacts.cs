// Decides what counts as a hit and what as a touch.
public partial class DestructibleGPE
{
    const float cooldownCollision = 0.1f;                   // seconds until the next contact counts
    const string LavaFanTag = "LavaToStone";

    public LayerMask destroyLayer = LayerMask.Of(Layers.PlayerFightCollider), touchLayer = LayerMask.Of(Layers.Player);
    public bool crushAttackOnly, isPellwinOnly;
    public bool noPlayerCanHit;                             // no character's blow breaks it, only hazards do

    /// The last character whose blow reached the block. If a hazard hits the block later, that counts as another blow by this character.
    public Custom2DController LastAttacker { get; private set; }

    Vector2 collisionDirection;
    float timeToEnableTouch, timeToEnableHit;               // game time from which contacts count again

    public override void OnTriggerEnter(Contact contact)
    {
        var other = contact.Other;
        if (destroyLayer.Has(other.Layer))
        {
            if (Clock.Now > timeToEnableHit && other.Tag != LavaFanTag) HandleBlow(other);
        }
        else if (touchLayer.Has(other.Layer) && touchDuration > 0 && Clock.Now > timeToEnableTouch)
        {
            (collisionDirection, timeToEnableTouch) = (other.Body != null ? Unit(other.Body.Velocity) : Vector2.Zero, Clock.Now + cooldownCollision);
            Statemachine.SendMessageToStateMachine(DestructibleGpeMessage.Touched);
        }
    }

    void HandleBlow(Collider other)
    {
        if (other.Get<FightCollider>().Is(out var weapon) && weapon.attachedGameObject != null) LastAttacker = weapon.attachedGameObject.Get<Custom2DController>();
        bool isAllowed = !isPellwinOnly || Breakables.IsPellwin(LastAttacker);
        if (LastAttacker == null)
        {
            if (noPlayerCanHit || !crushAttackOnly && isAllowed) TakeHit(Unit(Transform.Position - other.Transform.Position).Flat());
            return;
        }
        bool isHardEnough = !crushAttackOnly || LastAttacker.FightP is { IsCrushing: true };
        if (noPlayerCanHit || isHardEnough && !isAllowed) PellwinOnlyHitByAnotherPlayerFeedbackCantDestroy(LastAttacker);
        else if (isHardEnough) TakeHit(new(LastAttacker.GetSpriteDirection(), 0));
    }

    void TakeHit(Vector2 direction)
    {
        (collisionDirection, timeToEnableHit) = (direction, Clock.Now + cooldownCollision);
        Statemachine.SendMessageToStateMachine(DestructibleGpeMessage.Hited);
    }

    public void PellwinOnlyHitByAnotherPlayerFeedbackCantDestroy(Custom2DController controller)
    {
        FxSpawner.SpawnFx(toSpawnWhenCantHit, Transform.Position, null);
        Audio.Fire(soundWhenCantHit, Object, "Destructible CannotHit");
        if (controller.stateMachine != null && !controller.stateMachine.IsStateActive(StateNames.PowerUp)) Controller2DFightComponent.BreakAttackOf(controller);
    }
}

public enum DestructibleGpeMessage { Touched = 0, Hited = 1 }
