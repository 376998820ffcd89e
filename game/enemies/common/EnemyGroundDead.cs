/// A beaten enemy tumbles away from its killer, fades and goes back to the pool.
public partial class EnemyGroundDead : EnemyState
{
    const float MostWaitForClip = 0.5f;                         // seconds
    const float FadePriority = 5;

    public string overrideDeathFx = "";
    public bool applyDeathMovement = true;
    public float fadeStart;                                     // share of its clip after which it begins to fade
    public bool staysLying;                                     // it lies there until its level takes it away

    SceneObject killer;
    bool startedDeathAnim, deathFxPlayed;
    float xDirection;

    static GlobalGameParam Tuning => GlobalGameParam.singleton;

    protected virtual string Clip => "Death";

    public override List<string> FxReferences => [overrideDeathFx];

    public override void Init()
    {
        base.Init();
        killer = null;
    }

    public override void GetTransitionParam(object param)
    {
        if (param is SceneObject given) killer = given;
    }

    public override void Enter()
    {
        controller.IsDead = true;
        deathFxPlayed = startedDeathAnim = false;
        controller.StopFreezeCoroutines();
        Show("Dead", true);
        controller.AnimatorPlay(Clip);
        Body.Velocity = Vector2.Zero;
        controller.DisableShadow();
        xDirection = killer != null ? Sign(Position.X - killer.Transform.Position.X) : 1;
        LeaveThingsBehind();
        EventManager.SendMessage(controller.Object, CustomMessage.EnemyUnspawned);
        if (controller.colliders != null) controller.colliders.Active = false;
        Body.Frozen = Freeze.None;
        if (controller.pixelShaderPresetsComponent.Is(out var looks)) looks.ApplyChange(PixelShaderPresets.SpecialPreset.Invisible, FadePriority, 0);
        base.Enter();
    }

    public override void UpdateState()
    {
        controller.IsDead = controller.NoGravityNextFrame = true;
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        startedDeathAnim |= IsPlayingTag("Death");
        float time = timeSinceInState / (controller.GetAnimatorStateLength() + (applyDeathMovement ? Tuning.deathDurationOffset : 0));
        if (startedDeathAnim ? !staysLying && time is not < 1 : timeSinceInState > MostWaitForClip)
        {
            ReturnToPool();
            return;
        }
        if (startedDeathAnim) Tumble(time);
        else controller.AnimatorPlay(Clip);
        base.FixedUpdateState();
    }

    void Tumble(float time)
    {
        if (applyDeathMovement)
        {
            Body.MoveTo(Body.Position + new Vector2((Tuning.xModificationOnDeath?.At(time) ?? 0) * xDirection * Tuning.xforceOnDeath,
                (Tuning.yModificationOnDeath?.At(time) ?? 0) * Tuning.yforceOnDeath));
            Body.AngularVelocity = Tuning.torqueToAddOnDeath * xDirection / Clock.Step;
        }
        if (deathFxPlayed || time <= 0) return;
        deathFxPlayed = true;
        if (string.IsNullOrEmpty(overrideDeathFx)) FxSpawner.SpawnFx(Tuning.fxOnEnemyDeath, controller.GetCenterPosition(), null);
        else FxSpawner.SpawnFx(overrideDeathFx, controller, null);
    }

    public override void LateUpdateState()
    {
        float gone = timeSinceInState / controller.GetAnimatorStateLength();
        if (startedDeathAnim && !staysLying && !float.IsNaN(gone) && controller.pixelShaderPresetsComponent.Is(out var looks))
            looks.UpdateBlend(PixelShaderPresets.SpecialPreset.Invisible, Math.Clamp((gone - fadeStart) / (1 - fadeStart), 0, 1));
        base.LateUpdateState();
    }

    void ReturnToPool()
    {
        if (controller.colliders != null) controller.colliders.Active = true;
        StopTumbling();
        controller.EffectiveDestroySelf();
    }

    void StopTumbling() => (Body.AngularVelocity, Body.Frozen) = (0, controller.AlwaysFrozen);

    public override void Exit()
    {
        if (controller.pixelShaderPresetsComponent.Is(out var looks)) looks.RemoveChanges(PixelShaderPresets.SpecialPreset.Invisible);
        StopTumbling();
        base.Exit();
    }
}
