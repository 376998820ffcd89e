/// One hero's panel on the HUD: whether he is free, about to be chosen, played or out, and his life, power and combo.
public class PlayerUIData
{
    public enum PlayerUIData_Acion { NotChoosed = 0, Choosed = 1, PreChoosed = 2, NotSelectable = 3, Dead = 4, NotDead = 5, ShakeNoMana = 6 }

    public PlayerType playerType;
    public SceneObject graphicHandler, gameObjectHandler, PortraitAndGaugesHandler;
    public SceneObject lifeBar, powerUpBar;                     // tubes that fill with life; with power
    public SceneObject lifeBarHandler, powerUpBarHandler;       // shown while somebody plays the hero
    public Image changePlayerButton;
    public SceneObject deadObject;
    public Image deadImage, portrait;
    public Image alternativeLifeBar;                            // the hero's life while nobody plays him
    public Image lifeBarImg, powerBarImg, hitBarImg;            // life; power; life just lost. All look empty at a fill of one half
    public CanvasRect lifeBarHit;
    public SceneObject lifeBarDamageObject;                     // flashes over the life gauge
    public Transform portraitWorldPos, scoreIconWorldPos;       // points in the level, right behind the portrait and the score icon: effects fly to them or start there
    public Sprite portraitPicture, deadPortraitPicture;
    public Text comboMeter;
    public ClipPlayer comboMeterAnimation;
    public Transform playerIconPos;
    public ParticleSystem[] particlesToEnableOnFullMana = [], particlesToDisableOnNotFullMana = [];
    public Transform[] toEnableOnFullMana = [], toDisableOnNotFullMana = [];
    public SceneObject fullManaInput;                           // the button that uses the power
    public SceneObject scoreCountHandler;
    public Button switchCharacterButton;
    public Image respawnFeedbackImage;                          // blinks while a player is about to choose the hero
    public SceneObject calltoActionPortrait, callToActionFirstTimeAnim;

    [NotStored] public Sprite lastSpritePortrait;
    [NotStored] public bool selectable = true, choosed, prechoosed, dead, comboMeterHidden = true;
    [NotStored] public float lastLifeRatio, initialLifeBarWidth, initialPowerUpWidth;
    [NotStored] public Routine deadRoutine, notDeadRoutine, lifeBarHitoutine, fadeComboMeterCoroutine;
    [NotStored] public Routine preChoosedCoroutine, preChoosedCoroutineBis; // blinking of the button; of the portrait. Never started here, only stopped
    [NotStored] public Routine lifeBarDamageObjectRoutine;                  // never started, only stopped when a new flash begins
    [NotStored] public Routine delayedChoiceMark;                           // will soon show the hero as chosen, or as free
    [NotStored] public bool willShowAsChosen;

    const float WaitingAlpha = 0.5f;                                // opacity of the portrait while nobody plays the hero
    const float BlinkTime = 0.5f, LongestBlink = 999;               // seconds
    const float ShakeTime = 1, ShakeSpeed = 10, ShakeReach = 34;    // how the power gauge shakes: for how many seconds; how fast; how far, in canvas units
    const int FlashCount = 5;

    Routine respawnFeedbackCoroutine, shakeNoMana, lifeBarDamageObjectFlashingRoutine;
    Image lifeBarDamageImg;
    Vector3 initialGameObjectHandlerPosition;                   // the place of `gameObjectHandler` in the row of panels; the whole row can move, too
    bool init;

    public void Init()
    {
        if (lifeBarDamageObject != null) lifeBarDamageImg = lifeBarDamageObject.Get<Image>();
        if (lifeBar != null) initialLifeBarWidth = lifeBar.Get<CanvasRect>().Width;
        if (powerUpBar != null) initialPowerUpWidth = powerUpBar.Get<CanvasRect>().Width;
        SetInitialHandlerPosition();
        DoAction(PlayerUIData_Acion.NotChoosed);
        init = true;
    }

    public void SetInitialHandlerPosition()
    {
        if (gameObjectHandler != null) initialGameObjectHandlerPosition = gameObjectHandler.Transform.LocalPosition;
    }

    public void ReinitPosition()
    {
        if (init && gameObjectHandler != null) gameObjectHandler.Transform.LocalPosition = initialGameObjectHandlerPosition;
    }

    public void DoAction(PlayerUIData_Acion action)
    {
        switch (action)
        {
            case PlayerUIData_Acion.NotChoosed or PlayerUIData_Acion.Choosed:
                ShowChosen(action == PlayerUIData_Acion.Choosed);
                break;
            case PlayerUIData_Acion.PreChoosed:
                (choosed, prechoosed) = (false, true);
                Blink();
                break;
            case PlayerUIData_Acion.NotSelectable:
                choosed = prechoosed = false;
                StopPreChoosedCoroutine();
                Show(PortraitAndGaugesHandler, false);
                StopRespawnFeedbackCoroutine();
                break;
            case PlayerUIData_Acion.Dead or PlayerUIData_Acion.NotDead:
                ShowDead(action == PlayerUIData_Acion.Dead);
                break;
            case PlayerUIData_Acion.ShakeNoMana when powerUpBar != null && !shakeNoMana.IsRunning:
                shakeNoMana = ObjectCurveMover.MoveObject(powerUpBar.Transform, ShakeTime, ShakeSpeed, moveZ: false, reach: ShakeReach);
                break;
        }
    }

    void ShowChosen(bool chosen)
    {
        (choosed, prechoosed) = (chosen, false);
        StopPreChoosedCoroutine();
        Show(PortraitAndGaugesHandler, true);
        Show(changePlayerButton, false);
        Show(lifeBarHandler, chosen);
        Show(lifeBarHit, chosen);
        Show(powerUpBarHandler, chosen);
        Show(alternativeLifeBar, !chosen && !dead);
        ShowWhetherSelectable();
        StopRespawnFeedbackCoroutine();
        if (!chosen) return;
        if (lifeBarImg != null) lifeBarImg.color.A = 1;
        EnablePowerUpBar(true);
        if (init) PlayerUI.Current.UpdatePlayerUIPositions(playerType);
    }

    /// If a tap takes any free hero, the portrait is bright and can be tapped. Otherwise, it is only bright while its hero plays.
    public void ShowWhetherSelectable()
    {
        if (portrait != null) portrait.color.A = choosed || PlayerUI.PicksAnyHero ? 1 : WaitingAlpha;
        if (switchCharacterButton != null && PlayerUI.PicksAnyHero) switchCharacterButton.interactable = true;
    }

    void ShowDead(bool isDead)
    {
        dead = isDead;
        CancelDelayedDeadMark();
        Show(deadObject, dead);
        Show(alternativeLifeBar, !dead && !choosed);
        if (!dead && !prechoosed) StopRespawnFeedbackCoroutine();
    }

    public void CancelDelayedDeadMark()
    {
        deadRoutine.Stop();
        notDeadRoutine.Stop();
    }

    void Blink()
    {
        StopRespawnFeedbackCoroutine();
        if (!respawnFeedbackImage.Is(out var light)) return;
        Show(light, true);
        respawnFeedbackCoroutine = PlayerUI.Current.Run(TavikAnimation.SwitchSmoothBetweenColors(light, light.color.WithAlpha(1), light.color.WithAlpha(0), BlinkTime, LongestBlink, true));
    }

    public void StopPreChoosedCoroutine()
    {
        StopBlink(ref preChoosedCoroutine, changePlayerButton);
        StopBlink(ref preChoosedCoroutineBis, portrait);
    }

    static void StopBlink(ref Routine blink, Image image)
    {
        if (!blink.IsSet) return;
        blink.Stop();
        blink = default;
        if (image != null) image.color = Color.White;
    }

    public void StopRespawnFeedbackCoroutine()
    {
        respawnFeedbackCoroutine.Stop();
        if (respawnFeedbackImage != null) (respawnFeedbackImage.color.A, respawnFeedbackImage.Object.Active) = (1, false);
    }

    // ---- the gauges

    public static float FillOf(float ratio) => Blend(0.5f, 1, ratio);

    public void ShowLife(float ratio)
    {
        lastLifeRatio = ratio;
        if (lifeBarImg != null) lifeBarImg.fillAmount = FillOf(ratio);
        if (alternativeLifeBar != null) alternativeLifeBar.fillAmount = ratio;
    }

    public void SetActiveThenInativeLifeBarDamage(float duration)
    {
        lifeBarDamageObjectRoutine.Stop();
        lifeBarDamageObjectFlashingRoutine.Stop();
        if (!lifeBarDamageImg.Is(out var flash)) return;
        float each = duration / (2 * FlashCount);
        lifeBarDamageObjectFlashingRoutine = PlayerUI.Current.Run(TavikAnimation.SwitchBetweenColors(flash, flash.color.WithAlpha(0), flash.color.WithAlpha(1), each, each, duration, true));
    }

    public void EnablePowerUpBar(bool enable)
    {
        if (powerUpBar != null) Show(powerUpBar.Transform.Parent, enable);
    }

    public void ShowFullMana(bool isFull)
    {
        foreach (var part in isFull ? toEnableOnFullMana : toDisableOnNotFullMana) Show(part, isFull);
        foreach (var sparks in isFull ? particlesToEnableOnFullMana : particlesToDisableOnNotFullMana)
            if (sparks != null) sparks.emits = isFull;
        Show(fullManaInput, isFull);
    }

    /// Does nothing if the panel lacks this part.
    public static void Show(SceneObject part, bool shown) => part.SetActive(shown);

    public static void Show(Component part, bool shown)
    {
        if (part != null) part.Object.Active = shown;
    }
}
