/// What the HUD shows of one hero: whether he is free, looked at, played or out, his life and his power.
// later: the combo, the lost life that slides after, the flash of a hit, and all that shows full power.
public class PlayerUIData
{
    public enum PlayerUIData_Acion { NotChoosed = 0, Choosed = 1, PreChoosed = 2, NotSelectable = 3, Dead = 4, NotDead = 5, ShakeNoMana = 6 }

    public PlayerType playerType;
    public SceneObject graphicHandler, gameObjectHandler, PortraitAndGaugesHandler;
    public SceneObject lifeBarHandler, powerUpBarHandler;       // shown while he is played
    public SceneObject deadObject;
    public Image deadImage, portrait;
    public Image alternativeLifeBar;                            // his life while he waits
    public Image lifeBarImg, powerBarImg;
    public Transform portraitWorldPos;                          // behind the portrait, in the level
    public Sprite portraitPicture;
    public Transform playerIconPos;
    public SceneObject scoreCountHandler;
    public Image respawnFeedbackImage;                          // blinks while a player looks at him
    public SceneObject calltoActionPortrait, callToActionFirstTimeAnim;

    [Runtime] public Sprite lastSpritePortrait;
    [Runtime] public bool selectable = true, choosed, prechoosed, dead;
    [Runtime] public Routine deadRoutine;
    [Runtime] public DelayableManager.DelayableData nextMark;

    const float Waiting = 0.5f;                                 // the portrait's opacity while nobody plays him
    const float BlinkTime = 0.5f, LongestBlink = 999;           // seconds

    Routine respawnFeedbackCoroutine;

    public void Init() => DoAction(PlayerUIData_Acion.NotChoosed);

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
                Show(PortraitAndGaugesHandler, false);
                StopRespawnFeedbackCoroutine();
                break;
            case PlayerUIData_Acion.Dead or PlayerUIData_Acion.NotDead:
                dead = action == PlayerUIData_Acion.Dead;
                Show(deadObject, dead);
                Show(alternativeLifeBar, !dead && !choosed);
                break;
        }
    }

    void ShowChosen(bool chosen)
    {
        (choosed, prechoosed) = (chosen, false);
        Show(PortraitAndGaugesHandler, true);
        Show(lifeBarHandler, chosen);
        Show(powerUpBarHandler, chosen);
        Show(alternativeLifeBar, !chosen && !dead);
        if (portrait != null) portrait.color.A = chosen || PlayerUI.PicksAnyHero ? 1 : Waiting;
        StopRespawnFeedbackCoroutine();
        if (chosen) Show(calltoActionPortrait, false);
    }

    void Blink()
    {
        StopRespawnFeedbackCoroutine();
        if (!respawnFeedbackImage.Is(out var light)) return;
        Show(light, true);
        respawnFeedbackCoroutine = PlayerUI.Current.Run(TavikAnimation.SwitchSmoothBetweenColors(light, light.color.WithAlpha(1), light.color.WithAlpha(0), BlinkTime, LongestBlink, true));
    }

    public void StopRespawnFeedbackCoroutine()
    {
        respawnFeedbackCoroutine.Stop();
        Show(respawnFeedbackImage, false);
    }

    /// A panel need not have every part.
    public static void Show(SceneObject part, bool shown)
    {
        if (part != null) part.Active = shown;
    }

    static void Show(Image part, bool shown)
    {
        if (part != null) part.Object.Active = shown;
    }
}
