/// Freezes when a `LavaToStoneFan` blows on it, and thaws some time after the last gust.
public class ReactToFan : Behaviour, IFxReferences
{
    const float BlendTime = 1;                      // seconds

    public Custom2DController controller;           // only for characters
    public PixelShaderPresets presets;
    public ClipPlayer anim;
    public string presetToApplyName = "LavaToStoneFreeze";
    [FxName] public string fxToSpawn;
    public float returnToNormalTime = 3;            // seconds
    public string animOn, animOff;                  // clip while not frozen; clip while frozen
    public bool freeze;                             // whether `controller` stops while frozen
    public Behaviour[] toSwitchOff = [];            // off while frozen
    public SceneObject[] toShow = [];               // shown while frozen
    public RigidBody body;                          // can't move while frozen
    [AudioEvent] public string thawSound = "";
    public ScriptMachine fsm;
    public string eventToSend;

    float nextReturn;                               // seconds until the frozen thing thaws
    Routine run, shaderFadeRun;
    readonly List<Behaviour> switchedOff = new();
    BodyKind bodyKindBefore;

    public List<string> FxReferences => [fxToSpawn];

    public override void OnEnabled() => Play(animOn);

    /// Thaws at once, so that it isn't still frozen when it is switched on again.
    public override void OnDisabled()
    {
        if (!run.IsRunning) return;
        run.Stop();
        Thaw();
        if (presets != null) presets.RemoveChanges(presetToApplyName);
    }

    public void Trigger()
    {
        nextReturn = returnToNormalTime;
        if (!run.IsRunning) run = GlobalGameplayManager.singleton.Run(React());
    }

    IEnumerator<Wait> React()
    {
        BecomeSolid();
        for (; nextReturn > 0; nextReturn -= Clock.Delta) yield return Wait.NextFrame;
        if (this != null) Thaw();
    }

    void BecomeSolid()
    {
        if (fsm != null) fsm.Send(eventToSend);
        if (controller != null) FxSpawner.SpawnFx(fxToSpawn, controller, null);
        else FxSpawner.SpawnFx(fxToSpawn, (presets != null ? presets.Transform : Transform).Position, null);
        if (presets != null) presets.ApplyChange(presetToApplyName);
        Play(animOff);
        if (controller != null && controller.Fight != null) controller.Fight.AttackColliderOffEvenAlwaysOn();
        SetFrozen(true);
        StandStill();
        BlendLook(0, 1);
    }

    void StandStill()
    {
        switchedOff.Clear();
        foreach (var part in toSwitchOff)
        {
            if (part == null || !part.Enabled) continue;
            part.Enabled = false;
            switchedOff.Add(part);
        }
        foreach (var part in toShow) part.Active = true;
        if (body != null) (bodyKindBefore, body.Kind) = (body.Kind, BodyKind.Static);
    }

    void MoveAgain()
    {
        foreach (var part in switchedOff)
            if (part != null) part.Enabled = true;
        switchedOff.Clear();
        foreach (var part in toShow)
            if (part != null) part.Active = false;
        if (body != null) body.Kind = bodyKindBefore;
        Audio.Fire(thawSound, Object);
    }

    void Thaw()
    {
        Play(animOn);
        if (controller != null && controller.Fight is { attackColliderAlwaysOn: true } fight) fight.AttackColliderOn(true, false);    // this weapon hurts all the time, others only in a blow
        SetFrozen(false);
        MoveAgain();
        BlendLook(1, 0);
    }

    void SetFrozen(bool frozen)
    {
        if (!freeze || controller == null) return;
        controller.Frozen = frozen;
        if (controller.Animator != null) controller.Animator.speed = frozen ? 0 : 1;
        if (!controller.IsDead) controller.stateMachine.TransitionTo(frozen ? StateNames.Puppet : StateNames.NormalMovement);
    }

    void BlendLook(float from, float to)
    {
        Stop(shaderFadeRun);
        if (presets != null) shaderFadeRun = presets.BlendPresetValueDuringTime(presetToApplyName, BlendTime, from, to, removeWhenZero: to == 0);
    }

    void Play(string clip)
    {
        if (anim != null) anim.Play(clip);
    }
}
