using Tavik.Visual;

// The buttons for fingers. A HUD need not have any of them.
public partial class PlayerUI
{
    public SceneObject mobilePlayableCharacterControlUI;        // stick and buttons of the hero
    public CustomizableTouchManager customizableTouchManager;         // where players arrange them
    public SceneObject mobilePauseButton;
    public SceneObject mobileControlButton;                     // takes an enemy over, and leaves him again
    public SceneObject mobileControlledActionButton;            // what an enemy can do that he steers
    public bool mobileControlButtonFollowPlayer;                // it stands on the first panel
    public Image mobileControlButtonImage;
    public Sprite mobileControlButtonPossessSprite, mobileControlButtonUnPossessSprite;
    public SceneObject mobileControlButtonFeedback;             // blinks over it by its `AnimateColorUI`

    bool wereButtonsUsed;                                       // keys or a pad's, since the level began

    // Who has pressed nothing but the screen needs stick and buttons there, chosen in the options or not.
    bool HasTouchControls => GameOption.TouchControls || !wereButtonsUsed && Input.TouchControls.WasUsedLast;

    /// Stick and buttons lie over the lower edge.
    public bool AreFingersShown => mobilePlayableCharacterControlUI != null && mobilePlayableCharacterControlUI.ActiveInHierarchy;

    // The pause button is for fingers, and for who has only a mouse: else a click of it is a blow.
    void UpdateTouchControls()
    {
        wereButtonsUsed = HeroesHaveCome && (wereButtonsUsed || Input.Keyboard.IsUsed || Input.Pads.Exists(static pad => pad.IsUsed));
        bool isMouseAlone = !wereButtonsUsed && Input.Mouse.WasClickedLast;
        mobilePauseButton.SetActive(MayPause && !PauseManager.IsPaused && (Input.TouchControls.AreShown || Input.TouchControls.WasUsedLast || isMouseAlone));
        if (mobilePlayableCharacterControlUI != null) mobilePlayableCharacterControlUI.Active = HasTouchControls && !PauseManager.IsPaused && interfaceGO.Active && HeroesHaveCome;
    }

    /// An enemy within reach can be taken over, or none any more.
    public void OfferControl(bool canControl)
    {
        mobileControlButton.SetActive(canControl);
        if (!canControl) return;
        mobileControlButtonFeedback.SetActive(true);
        ChangeMobileControlButtonSprite(true);
        EnableMobileControlButtonBlink(true);
    }

    public void ChangeMobileControlButtonSprite(bool posses)
    {
        if (mobileControlButtonImage != null) mobileControlButtonImage.sprite = posses ? mobileControlButtonPossessSprite : mobileControlButtonUnPossessSprite;
    }

    public void EnableMobileControlButtonBlink(bool blink)
    {
        if (mobileControlButtonFeedback == null || !mobileControlButtonFeedback.Get<AnimateColorUI>().Is(out var blinker)) return;
        blinker.Enabled = blink;
        if (!blink) blinker.GraphicElement.color = Color.White;
    }
}
