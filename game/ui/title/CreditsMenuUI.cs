/// The credits. They roll faster while somebody holds the confirm button.
public class CreditsMenuUI : AdditionalMenuUI
{
    public enum MenuSource { MainMenu = 0, LastLevel = 1 }

    const float HurrySpeed = 10;                // times as fast
    const float LeaveDelayFactor = 2;           // multiples of the loading fade

    static readonly Vector3 farAway = new(-100000, -100000, 0);

    [AudioEvent] public string openCreditSoundEvent = "Menu_Credits_Music_On", exitCreditSoundEvent = "Menu_Credits_Music_Off", exitCreditSoundEventEndGame = "_Evt_Mus_Elt_06";
    public Animator animator;                   // moves the credits up the screen
    public float lerpSpeed = 1;

    float currentSpeed = 1, targetSpeed = 1;
    bool menuDisable = true;                    // on until the menu is open

    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }

    bool IsAfterLastLevel => OpenMenuFrom == MenuSource.LastLevel;

    public override void Init()
    {
        Transform.Position = farAway;
        base.Init();
        if (IsAfterLastLevel) PauseManager.PauseGame();
        else Audio.Fire(openCreditSoundEvent, Object);
        menuDisable = false;
    }

    /// Sets how fast the credits roll: 1 is the normal speed.
    public void ChangeTargetSpeed(float newSpeed) => targetSpeed = newSpeed;

    public override void OnFrame()
    {
        if (menuDisable || Modal.Top != null) return;
        foreach (var player in Input.Players)
        {
            if (player.Pressed(ActionId.MenuCancel) && InGameConfirmWindow.IsPressDeliberate(player)) // after the last fight, players may still be hammering this button
            {
                CancelButtonDown();
                return;
            }
            if (player.Pressed(ActionId.MenuValidate)) targetSpeed = HurrySpeed;
            else if (player.Released(ActionId.MenuValidate)) targetSpeed = 1;
        }
        currentSpeed = Blend(currentSpeed, targetSpeed, Clock.UnscaledDelta * lerpSpeed);
        animator.SetFloat("Speed", currentSpeed);
    }

    public void CancelButtonDown()
    {
        if (menuDisable) return;
        Input.ConsumePresses();
        Audio.Fire(GlobalGameParam.singleton.menu_cancelMediumSoundEvent);
        EndOfCredit();
    }

    /// Also called when the credits have rolled to their end.
    public void EndOfCredit()
    {
        if (menuDisable) return;
        menuDisable = true;
        Audio.Fire(exitCreditSoundEvent, Object);
        if (IsAfterLastLevel) Audio.Fire(exitCreditSoundEventEndGame, Object);
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInCamera();
        Run(Return());
    }

    IEnumerator<Wait> Return()
    {
        if (menuGameObject != null) menuFadeOutCoroutine = Run(FadeOutMenu());
        yield return Wait.RealSeconds(GlobalGameParam.singleton.loadingFadeTime * LeaveDelayFactor);
        Exit();
        if (IsAfterLastLevel) GlobalGameplayManager.singleton.adventureBehavior.DisplayEndOfLevelMenu(null, false, false, true);
        else if (MainMenuReference != null && MainMenuReference.Get<GameModeMenu>().Is(out var title))
        {
            title.BackFromScrollViewer();
            EventManager.SendMessage(CustomMessage.CameraInit);
        }
    }
}
