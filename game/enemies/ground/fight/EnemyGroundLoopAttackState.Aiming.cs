// Where the shots of a loop attack go. If another loop follows soon, to the same side, it keeps the old aim.
public partial class EnemyGroundLoopAttackState
{
    const float MAX_TIME_RESET_ANGLE = 30;                      // seconds for which it remembers its old aim
    const float NoAngle = -1;
    const float RaiseTime = 0.5f;                               // seconds

    public bool aimingBehavior;
    public bool canUturn = true;                                // the enemy turns round when the hero who steers it aims backwards
    public BoneOverride boneOverride;                           // the bone that points its weapon
    public Vector3 aimingUIoffset = new(5, 10, 0);              // place of the arrow when the enemy faces right
    public float maxYAiming = 0.5f, aimingSpeed = 5;            // stored, but not used

    SceneObject spawnedAimingUI;
    Routine changeBoneAimingOverride;
    bool wasDoingAimingUturn;
    float lastTime, lastDir;

    /// Direction of the aim in degrees; 0 is to the right.
    public float angle { get; private set; } = NoAngle;

    float AimSide => MathF.Abs(MathF.IEEERemainder(angle, 360)) > 90 ? -1 : 1;
    Vector3 ArrowPlace => controller.Transform.Position + new Vector3(aimingUIoffset.X * controller.GetSpriteDirection(), aimingUIoffset.Y, 0);
    Quaternion ArrowTurn => Angles.PlaneRotation(angle - 90);

    public void ResetAngle() => angle = NoAngle;

    void StartAiming()
    {
        float facing = controller.GetSpriteDirection();
        if (facing != lastDir || Clock.Now - lastTime > MAX_TIME_RESET_ANGLE || angle == NoAngle) angle = facing > 0 ? 0 : 180;
        wasDoingAimingUturn = false;
        if (!aimingBehavior) return;
        if (GlobalGameParam.singleton.aimingUIArrowPrefab.Is(out var arrow)) spawnedAimingUI = PrefabPool.Instantiate(arrow, ArrowPlace, ArrowTurn);
        if (boneOverride != null) BlendWeaponAim(0, RaiseTime);
    }

    void Aim()
    {
        if (controller.inputHandler.Is(out var inputs))
        {
            angle = MovementUtility.Aiming(inputs.data.vertical, inputs.data.horizontal, angle, controller, false);
            if (controller.isControlled && canUturn) TurnToAim();
        }
        if (spawnedAimingUI != null) (spawnedAimingUI.Transform.Position, spawnedAimingUI.Transform.Rotation) = (ArrowPlace, ArrowTurn);
        if (boneOverride == null) return;
        boneOverride.angle = angle + 90;
        if (IsTurning) ResetWeaponAim();
        else if (wasDoingAimingUturn) BlendWeaponAim(boneOverride.overrideAlpha, Fade);
        wasDoingAimingUturn = IsTurning;
    }

    void TurnToAim()
    {
        Fight.ForceAllyLoopAttack();
        controller.MeshDirectionChoose(AimSide, false, false, 0.5f, true);
        Fight.ForceDirectionChooseAlly(AimSide);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not EnemyStateMachineMessage.SpawnProjectile || Attack is not { waitEventForSpawnProjectile: true }) return;
        StopAiming();
        if (AimSide != controller.GetSpriteDirection()) angle = -180 - angle;
        Fight.SpawnProjectile(0, Vector2.Transform(Vector2.UnitX, Angles.PlaneRotation(angle)));
    }

    void StopAiming()
    {
        if (spawnedAimingUI != null) PrefabPool.Release(spawnedAimingUI);
        spawnedAimingUI = null;
        if (aimingBehavior && boneOverride != null) ResetWeaponAim();
    }

    void ResetWeaponAim()
    {
        changeBoneAimingOverride.Stop();
        boneOverride.overrideAlpha = 0;
    }

    void BlendWeaponAim(float from, float seconds)
    {
        changeBoneAimingOverride.Stop();
        changeBoneAimingOverride = controller.Run(OverrideAlphaBone(from, 1, seconds));
    }

    public IEnumerator<Wait> OverrideAlphaBone(float startValue, float newValue, float duration)
    {
        for (float time = 0; time < duration; time += Clock.Delta)
        {
            boneOverride.overrideAlpha = Blend(startValue, newValue, time / duration);
            yield return Wait.NextFrame;
        }
        boneOverride.overrideAlpha = newValue;
    }
}
