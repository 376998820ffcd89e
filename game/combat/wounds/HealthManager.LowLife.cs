// A hero with little life left blinks, and so does his portrait: the less life, the faster.
public partial class HealthManager
{
    const float UsualBlinkTime = 0.3f;          // seconds, if no curve sets the time

    Routine lowLifeRun, lowLifeRun_Portrait;
    Custom2DController blinkingHero;            // null while nobody blinks
    float lastLifeRatio;
    bool lastHidenStatus;

    public bool lowLife { get; private set; }

    public override void OnDisabled() => StopLowLife(blinkingHero);

    public void LowLifeUpdate(bool ratioChanged)
    {
        if (controller == null) return;
        bool hiddenChanged = controller.Hidden != lastHidenStatus;
        lastHidenStatus = controller.Hidden;
        if (IsOfHero && (controller.IsDead || controller.IsNull()))
        {
            StopLowLife(blinkingHero);
            return;
        }
        float limit = GlobalGameParam.singleton.lowLifeRatio;
        if (CurrentLifeRatio != limit) lowLife = CurrentLifeRatio < limit;
        if (IsOfHero) VisualLowLifeFeedback(ratioChanged || hiddenChanged);
        else StopLowLife(blinkingHero);         // the hero who steered this enemy has left it
    }

    public void VisualLowLifeFeedback(bool changed)
    {
        if (controller is not Custom2DController character) return;
        bool shows = lowLife && !character.IsDead && !NerverLowLifeFeedBackException(character);
        if (!shows || changed || blinkingHero != character) StopLowLife(blinkingHero);
        if (shows && blinkingHero == null) StartLowLife(character);
    }

    public bool NerverLowLifeFeedBackException(Custom2DController character) => character.GetIsControlled() && character.stateMachine.Is(out var machine)
        && (machine.IsStateActive(StateNames.Dead) || machine.IsStateActive(StateNames.WaitForTrigger));

    public void StartLowLife(Custom2DController character)
    {
        if (character.GetIsPlayerIA() && GlobalGameplayManager.singleton.Is(out var game) && game.GetCurrentGameMode() == GlobalGameplayManager.GameMode.Adventure) return;
        var tuning = GlobalGameParam.singleton;
        float danger = 1 - CurrentLifeRatio / tuning.lowLifeRatio;
        float white = tuning.whiteDurationDependingOnLifeRatio?.At(danger) ?? UsualBlinkTime, red = tuning.redDurationDependingOnLifeRatio?.At(danger) ?? UsualBlinkTime;
        blinkingHero = character;
        lowLifeRun = Run(RaskoToTavikLib.RaskoToTavikAnimation.IntermitentColors(character.pixelShaderPresetsComponent, PixelShaderPresets.Hit, white, red, float.MaxValue));
        if (PortraitOf(character).Is(out var portrait))
            lowLifeRun_Portrait = Run(TavikAnimation.SwitchBetweenColors(portrait, tuning.playerAndUIColorOnLowLife, Color.White, red, white, float.MaxValue));
    }

    public void StopLowLife(Custom2DController character)
    {
        if (ReferenceEquals(blinkingHero, null)) return;
        blinkingHero = null;
        lowLifeRun.Stop();
        lowLifeRun_Portrait.Stop();
        if (character == null) return;
        if (character.Skeleton != null && character.Skeleton.Pose is { } pose) pose.Color = Color.White;
        if (character.pixelShaderPresetsComponent.Is(out var look)) look.RemoveChanges(PixelShaderPresets.Hit);
        if (PortraitOf(character).Is(out var portrait)) portrait.color = Color.White;
    }

    static Image PortraitOf(Custom2DController hero) =>
        PlayerUI.Current.Is(out var hud) && hero.GetIdPlayerUI_ID() is var panel && (uint)panel < hud.playerUIData.Length ? hud.playerUIData[panel].portrait : null;
}
