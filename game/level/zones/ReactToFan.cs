/// Freezes when a fan that turns lava to stone blows on it, and thaws a while after the last gust.
public class ReactToFan : Behaviour, IFxReferences
{
    const float BlendTime = 1;                      // seconds

    public Custom2DController controller;           // when it is a character
    public PixelShaderPresets presets;
    public ClipPlayer anim;
    public string presetToApplyName = "LavaToStoneFreeze";
    [FxName] public string fxToSpawn;
    public float returnToNormalTime = 3;            // seconds
    public string animOn, animOff;                  // clips: as usual, and frozen
    public bool freeze;                             // the character stands still too
    public ScriptMachine fsm;
    public string eventToSend;

    float nextReturn;                               // seconds
    Routine run, shaderFadeRun;

    public List<string> FxReferences => [fxToSpawn];

    public override void OnEnabled() => Play(animOn);

    public void Trigger()
    {
        nextReturn = returnToNormalTime;
        if (!run.IsRunning) run = GlobalGameplayManager.singleton.Run(React());
    }

    IEnumerator<Wait> React()
    {
        Harden();
        for (; nextReturn > 0; nextReturn -= Clock.Delta) yield return Wait.NextFrame;
        if (this != null) Thaw();
    }

    void Harden()
    {
        if (fsm != null) fsm.Send(eventToSend);
        if (controller != null) FxSpawner.SpawnFx(fxToSpawn, controller, null);
        else FxSpawner.SpawnFx(fxToSpawn, (presets != null ? presets.Transform : Transform).Position, null);
        if (presets != null) presets.ApplyChange(presetToApplyName);
        Play(animOff);
        if (controller != null && controller.Fight != null) controller.Fight.AttackColliderOffEvenAlwaysOn();
        SetFrozen(true);
        BlendLook(0, 1);
    }

    void Thaw()
    {
        Play(animOn);
        if (controller != null && controller.Fight is { attackColliderAlwaysOn: true } fight) fight.AttackColliderOn(true, false);    // other weapons open with their next blow
        SetFrozen(false);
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
