using RaskoToTavikLib;
using Tavik.Visual;

// The hero's depth, cape and feet, the glow of his weapon, and which parts of his skeleton are visible.
public partial class PlayerControllerCustom
{
    const float FullPower = 0.99f;

    // Each hero has a depth of his own, so that two who overlap never flicker.
    void UpdateZOrdering()
    {
        if (IsInState(StateNames.Grabbed) || AnimationEventHandler != null && AnimationEventHandler.OverrideForces()) return;
        float z = GetPlayerPrefabType() switch
        {
            PlayerPrefabType.Rasko => -0.004f,
            PlayerPrefabType.Borrak => -0.003f,
            PlayerPrefabType.Yestin => -0.002f,
            _ => -0.001f,
        };
        var place = Transform.Position;
        if (place.Z != z) Transform.Position = place with { Z = z };
    }

    // ---- the glow of the weapon

    float noUpdateWeaponPowerupUpFxTime;                        // seconds in which animation clips decide about the glow
    bool powerFxOnWeaponActivated;

    public void UpdatePowerVisual(bool force)
    {
        bool isFull = FightP.Is(out var fight) && fight.CurrentPowerUpRessourceRatio >= FullPower;
        if (!force && noUpdateWeaponPowerupUpFxTime > 0) noUpdateWeaponPowerupUpFxTime -= Clock.Delta;
        else if (force || isFull != powerFxOnWeaponActivated) ActivatePowerFxOnWeapon(isFull, 0);
    }

    public void ActivatePowerFxOnWeapon(bool enable, float forcedNoUpdateWeaponPowerupUpFxTime)
    {
        foreach (var glow in renderersToChangeByPowerValue)
            if (glow != null) glow.Active = enable;
        powerFxOnWeaponActivated = enable;
        noUpdateWeaponPowerupUpFxTime = forcedNoUpdateWeaponPowerupUpFxTime;
    }

    // ---- cape and water

    ClothVerlet capeCloth;

    public ClothVerlet CapeCloth
    {
        get
        {
            if (capeCloth == null && capeGameObject != null) capeCloth = capeGameObject.GetBelow<ClothVerlet>(true);
            return capeCloth;
        }
    }

    /// Puts on a skin's cape, or takes the cape off if `model` is null.
    public void WearCape(SceneObject model)
    {
        if (capeGameObject != null) TavikGameObject.Destroy(capeGameObject);
        (capeGameObject, capeCloth) = (null, null);
        if (model == null) return;
        capeGameObject = Copy(model, GetTransformPosition(), Quaternion.Identity);
        RaskoToTavikGameObject.RecursiveLink(capeGameObject.Transform, this);
    }

    public void ActivateCape(bool activate) => MoveHereAndSetActive(capeGameObject, activate);
    public void ActivateFluidEffector(bool activate) => MoveHereAndSetActive(fluidEffectorGameObject, activate);

    void MoveHereAndSetActive(SceneObject thing, bool activate)
    {
        if (thing == null) return;
        thing.Transform.Position = GetTransformPosition() with { Z = thing.Transform.Position.Z };
        thing.Active = activate;
    }

    public void UpdateCape()
    {
        if (capeGameObject == null) return;
        capeGameObject.Transform.Position = GetTransformPosition();
        if (CapeCloth == null) return;
        var cloth = capeCloth.Transform;
        var scale = Transform.LocalScale;
        cloth.LocalScale = new(TavikMath.SetSign(scale.X, cloth.LocalScale.X), scale.Y, capeGameObject.Transform.LocalScale.Z);
    }

    public void SetCapeColor(Color color)
    {
        if (CapeCloth != null) capeCloth.myColor = color;
    }

    // ---- feet that adapt to the ground

    bool ikActivated = true, ikCanBeActivated = true;

    public override void IKEnable() => SwitchFootIk(true);
    public override void IKDisable() => SwitchFootIk(false);

    void SwitchFootIk(bool on)
    {
        ikActivated = on;
        foreach (var foot in ikGameObjects)
            if (foot != null) foot.Active = on;
    }

    public void IKCheck()
    {
        bool stands = IsGrounded && !Slide && Transform.Parent == null;
        if (ikActivated && !stands) IKDisable();
        else if (!ikActivated && ikCanBeActivated && stands && !IsInState(StateNames.GrabCorner)) IKEnable();
    }

    public void SetIkCanBeActivated() => ikCanBeActivated = true;
    public void SetIkCannotBeActivated() => ikCanBeActivated = false;

    // ---- skeleton slots, for characters whose animation isn't baked into frames

    public void SetOnlyTransformationVisible()
    {
        if (!IsDead) SetFormAndBodyAlpha(1, 0);
    }

    public void SetAllButTransformationVisible() => SetFormAndBodyAlpha(0, 1);

    void SetFormAndBodyAlpha(float form, float others)
    {
        SetTransformAlpha(form);
        SetAlphaToAllSlotsButTransform(others);
    }

    /// This isn't an override: code that knows the hero only as a `Custom2DController` still calls the base method.
    public new void ResetSkeletonPose()
    {
        if (Skeleton != null) Skeleton.Pose?.Reset();
    }

    public void DisableColorID() => ApplyIDColor(false);
}
