using Tavik.Visual;

// In the Underworld, each hero comes with a light. The light floats over him and shoots where his player points.
public partial class OnSpawnPlayer
{
    public void SpawnSoul()
    {
        var tuning = UnderworldSoulParam.singleton;
        var place = Same(nextSoulPos, Vector3.Zero) ? Transform.Position + Vector3.UnitY * PlayerControllerCustom.SoulStartHeightFactor * tuning.elasticJumpAnchorDistance : nextSoulPos;
        nextSoulPos = Vector3.Zero;
        if (!UnderworldSoulParam.SoulPrefab.Is(out var template)) return;
        var soul = controller.underworldSoul = Copy(template, place, Quaternion.Identity).Get<SoulReferences>();
        if (soul == null) return;
        soul.ActivateSoul(true);
        soul.currentForceFromPlayerRatio = tuning.defaultForceFromPlayerRatio;
        TieSoul(soul);
        ColorSoul(soul);
        TavikUtility.RunNextFrame(() => { if (this != null && soul != null) ColorSoul(soul); }); // only by then is it certain who plays the hero
    }

    void TieSoul(SoulReferences soul)
    {
        if (soul.joint.Is(out var thread))
            (thread.ConnectedBody, thread.distance, thread.connectedAnchor) = (Get<RigidBody>(), controller.SoulThreadLength, controller.visualCenterOffset);
        if (soul.GetBelow<AdaptLineRendererToBone>().Is(out var line)) line.skeletonToFollow = GetBelow<CustomAnimator>();
        if (soul.GetBelow<DamageReceiver>().Is(out var weakSpot)) weakSpot.fightComp = Get<FightComponent>();
        if (soul.GetBelow<AttachToRegisterControllers>().Is(out var rider)) rider.attachedController = controller;
        controller.OnDeathEvent -= soul.OnDeath;
        controller.OnDeathEvent += soul.OnDeath;
    }

    void ColorSoul(SoulReferences soul)
    {
        soul.InitSprite(controller.GetIdPlayerUI_ID());
        if (soul.Transform.FindChildWithTagRecursive("ColorChange").Is(out var part))
            IColorHelper.ApplyColorToGameObject(PlayerUI.GetColorOfPlayer(controller.playerIdInputs), part.Object, true, false, false);
    }
}
