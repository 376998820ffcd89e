// Dying, coming back to life, and leaving the game.
public partial class PlayerControllerCustom
{
    /// If a transformed hero dies, his form dies too.
    public override void Death(SceneObject killer)
    {
        if (IsDead) return;
        if (transformationManager != null && transformationManager.IsTransformed && !isTransformation)
        {
            transformationManager.OnDeath(killer);
            return;
        }
        base.Death(killer);
        if (IsDead) DetachSoul();
        isDeathPending = IsDead && IsInState(StateNames.Control);
        if (SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode)) UnspawnFlyModeObject();
    }

    // A hero who is killed while he steers an enemy only begins to die once he has let go of it.
    void BeginPendingDeath()
    {
        if (!isDeathPending || IsInState(StateNames.Control)) return;
        isDeathPending = false;
        if (IsDead) stateMachine.TransitionTo(StateNames.Dead, LastKiller);
    }
    bool isDeathPending;

    /// Switches off his colliders, so that nothing bumps into him and no zone notices him.
    public void DisableBody()
    {
        if (colliders != null) colliders.Active = false;
        if (GetPhysCol().Is(out var body)) body.Enabled = false;
    }

    public override void Resurect()
    {
        base.Resurect();
        if (Invisible) return;
        if (graphics != null) graphics.Active = true;
        if (ghostGameObject != null) ghostGameObject.Active = false;
        PlayerNetSpawner.EntryOf(UniquePlayerPrefabID)?.spawningInfo.Reset(false, 1);
        IsDead = false;
        PlayerNetSpawner.RemoveFromDead(this);
        if (IsInState(StateNames.Dead))
        {
            stateMachine.TransitionTo(StateNames.NormalMovement);
            ShowAll();
        }
        UnblockAllInputs();
        if (Animator != null)
        {
            Animator.SetBool("Ghost", false);
            Animator.SetBool(AnimToHashCode.dead, false);
        }
        AnimatorPlay("Idle");
        ActivateDamageReceiver();
        EnableAllPhysCol(true);
        if (HealthManager != null)
        {
            HealthManager.ApplyHeal(float.MaxValue);
            PlayerUI.UpdateLifeBar(HealthManager.CurrentLifeRatio, GetIdPlayerUI_ID(), this);
        }
        EventManager.SendMessage(this, CustomMessage.PlayerSpawned);
    }

    /// Removes everything that belongs to the hero: his forms, his cloud, his marker and his effects.
    public override void UnspawnRelated()
    {
        if (transformationManager != null)
            foreach (var form in transformationManager.gameObjects)
                if (form != null && form != Object) Destroy(form);
        UnspawnFlyModeObject();
        UnspawnArrowIcon();
        ReleaseAttachedEffects();
        PlayerUI.NotFullManaFx(GetIdPlayerUI_ID());
        DestroySoul();
        base.UnspawnRelated();
    }

    // ---- the cloud on which the hero flies

    PlayerState_FlyMode FlyModeState => StateOf<PlayerState_FlyMode>(StateNames.FlyMode);

    public SceneObject GetFlyModeObject() => FlyModeState?.objectFollowingPlayerInstance;

    public void UnspawnFlyModeObject()
    {
        if (FlyModeState is not { } flight) return;
        if (flight.objectFollowingPlayerInstance.Is(out var cloud))
        {
            FxSpawner.SpawnFx(Effects.onDestroyCloud, cloud.Transform.Position, null);
            Destroy(cloud);
        }
        flight.TryRevertRigidBodyValues();
    }

    T StateOf<T>(string tag) where T : State => stateMachine != null ? stateMachine.GetState(tag) as T : null;

    // ---- hiding and showing the hero

    public override void HideAll(bool hideGraphic)
    {
        base.HideAll(hideGraphic);
        SetCapeAndFluidEffectorActive(false);
        if ((StateOf<PlayerState_PowerUp>(StateNames.PowerUp)?.healZone).Is(out var zone)) zone.Object.Active = false;
        ActivateAttachedFxAnimators(false);
    }

    public override void ShowAll()
    {
        base.ShowAll();
        ReinitSkin();
        SetCapeAndFluidEffectorActive(true);
        ActivateAttachedFxAnimators(true);
    }

    void SetCapeAndFluidEffectorActive(bool on)
    {
        if (capeGameObject != null) capeGameObject.Active = on;
        if (fluidEffectorGameObject != null) fluidEffectorGameObject.Active = on;
    }

    /// When shown again, the effects attached to the hero start from the beginning.
    public void ActivateAttachedFxAnimators(bool activate)
    {
        if (AnimationEventHandler == null || AnimationEventHandler.attachedFxAnimators is not { } effects) return;
        foreach (var effect in effects)
        {
            if (effect == null) continue;
            if (activate)
            {
                ActivateAttachedFxSubObjects(effect.Transform, false);
                TavikUtility.RunAfter(() => { if (effect != null) ActivateAttachedFxSubObjects(effect.Transform, true); }, 0.15f);
            }
            effect.Object.Active = activate;
        }
    }

    public void ActivateAttachedFxSubObjects(Transform transform, bool activate)
    {
        for (int i = 0; i < transform.ChildCount; i++) transform.Child(i).Object.Active = activate;
    }
}
