/// A circle of frost that grows around a hero while the clip of his power plays.
public class FreezePowerUp : PowerUpEffect
{
    public FreezeCollider freezeColliderComp;
    public CircleCollider freezeCollider;
    public PlayerControllerCustom controller;
    public float maxRadius = 3;

    bool shouldGrow;
    Animator animator;

    public override void OnStart() => animator = Get<Animator>();

    public override void ApplyPowerUpEffect() => shouldGrow |= controller != null;

    public override void OnFrame()
    {
        if (shouldGrow && animator.State() is var state && state.IsTag("PowerUp"))
            freezeCollider.radius = Blend(freezeColliderComp.originalSize, maxRadius, state.NormalizedTime);
    }

    public override void OnDisabled() => shouldGrow = false;
}
