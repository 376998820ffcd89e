// Heroes who aren't in the level wait in the pool, to be used again. This part undoes what their last use has changed.
public partial class PlayerControllerCustom
{
    // These values of a hero change when he steers an enemy, takes part in a grab, or attacks. Before his next use, he gets his own values back.
    bool hasSavedInitialSettings, initialGenerateFightZones, initialCanBeGrabbed;
    int initialBodyLayer;

    public override void OnWake()
    {
        base.OnWake();
        if (hasSavedInitialSettings) return;
        hasSavedInitialSettings = true;
        initialGenerateFightZones = GenerateFightZones;
        if (PhysicColComp.Length > 0) initialBodyLayer = PhysicColComp[0].Layer;
        if (Fight2D.Is(out var fight)) initialCanBeGrabbed = fight.canBeGrabbed;
    }

    void RestoreInitialSettings()
    {
        GenerateFightZones = initialGenerateFightZones;
        foreach (var collider in PhysicColComp) collider.Layer = initialBodyLayer;
        if (Fight2D.Is(out var fight)) fight.canBeGrabbed = initialCanBeGrabbed;
    }

    public override void OnInstantiate()
    {
        base.OnInstantiate();
        lastStickPush = 0;
        LastNearlyDeadEnemy.Clear();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        if (underworldSoul != null) underworldSoul.StopSlideSound();
    }

    public override void BeforeRelease()
    {
        base.BeforeRelease();
        if (isPlayer) UnspawnArrowIcon();
        DestroySoul();
        UnspawnFlyModeObject();
    }

    /// The order matters: later steps undo parts of earlier ones.
    public override void ResetAll()
    {
        base.ResetAll();
        if (onSpawnPlayer != null) onSpawnPlayer.OnReset();
        if (transformationManager != null)
            for (int i = 1; i < transformationManager.Controllers.Length; i++) transformationManager.Controllers[i].IsDead = false;
        if (inputHandler != null) inputHandler.Resetshake();
        PlayerNetSpawner.RemoveFromDead(this);
        RestoreInitialSettings();
        ResetMoves();
        AnimatorPlay("Birth");
        ResetBody();
        if (graphics != null)
            foreach (var child in graphics.Transform) child.Object.Active = true;
        if (Animator != null && Animator.IsOnAndActive)
        {
            Animator.SetBool(AnimToHashCode.isGrounded, AlwaysGrounded || IsGrounded);
            Animator.SetBool(AnimToHashCode.isJumping, IsJumping);
        }
        TavikUtility.RunAfterOneFrame(initSoul ??= () => { if (this != null) InitSoul(); });
        ResetPreset();
        ActivatePowerFxOnWeapon(false, 0);
        if (GetPhysCol().Is(out var body)) body.Enabled = true;
        if (colliders != null) colliders.Active = true;
        DisabledGravity = false;
        UnblockAllInputs();
    }
    Action initSoul;

    void ResetMoves()
    {
        ResetPlayerAcceleration();
        ResetAvailableAirDash();
        HollywoodMode = DisabledGravity = false;
        EnableAllPhysCol(true);
        chargedJumpRatio = 1;
        timeSinceHoldJumpButton = NoStickOnWall = 0;
        IdleType = IdleType.normal;
    }

    void ResetBody()
    {
        reverseArrow = false;
        if (customAnimator != null) customAnimator.forceUpdateEvenNotVisible = false;
        childController = null;
        canAirDash = true;
        Ejected = false;
        ActivateDamageReceiver();
        if (AnimationEventHandler != null) AnimationEventHandler.DisableGhosting();
    }

    public void ReactivateGravityAndColliders()
    {
        HollywoodMode = false;
        DisabledGravity = false;
    }

    // ---- nothing solid stops or crushes a hero who is carried through walls or holds on to a corner

    bool hollywoodModePriv;

    public bool HollywoodMode
    {
        get => hollywoodModePriv;
        set
        {
            hollywoodModePriv = value;
            if (value)
            {
                DisableGroundCheck();
                SetAllPhysColAsTrigger(true);
                EnableCharacterCollider(false);
                return;
            }
            EnableGroundCheck();
            SetAllPhysColAsTrigger(false);
            if (IsGrounded) EnableCharacterCollider(true);
        }
    }
}
