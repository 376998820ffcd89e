using Tavik.Visual;

// The buttons for fingers. A HUD need not have any of them.
public partial class PlayerUI
{
    public SceneObject mobilePlayableCharacterControlUI;        // stick and buttons of the hero
    public CustomizableTouchManager customizableTouchManager;   // the page on which players arrange the buttons
    public SceneObject mobilePauseButton;
    public SceneObject mobileControlButton;                     // takes over an enemy, and leaves it again
    public SceneObject mobileControlledActionButton;            // makes the enemy that the hero steers use its special move
    public bool mobileControlButtonFollowPlayer;                // the button for taking over enemies stands on the panel of the hero who was chosen last
    public Image mobileControlButtonImage;
    public Sprite mobileControlButtonPossessSprite, mobileControlButtonUnPossessSprite;
    public SceneObject mobileControlButtonFeedback;             // blinks over the button, by its `AnimateColorUI`

    const float LowerEdgeHeight = 190;                          // units: what lies at the lower edge of the screen is at most this high

    bool wereButtonsUsed;                                       // keys or a pad's buttons, since the level began

    // A player who touches the screen needs a stick and buttons there, whatever the options say. They go when he uses another device.
    bool HasTouchControls => GameOption.TouchControls || Input.TouchControls.IsLastUsedDevice;

    /// Whether the stick and buttons for fingers cover the lower edge.
    public bool AreTouchControlsShown => mobilePlayableCharacterControlUI != null && mobilePlayableCharacterControlUI.ActiveInHierarchy;

    /// Units that the stick and the buttons for fingers take at the left and the right end of the lower edge; 0 while they are hidden.
    public (float left, float right) TouchMargins { get; private set; }

    // Players may have moved the stick and the buttons, even to the other side. Buttons that come and go count all the time, or texts would move with them.
    (float left, float right) MeasureTouchMargins()
    {
        if (!AreTouchControlsShown || customizableTouchManager == null) return default;
        var (screen, left, right) = (mobilePlayableCharacterControlUI.Get<CanvasRect>().Area, 0f, 0f);
        foreach (var link in customizableTouchManager.customizableElements)
        {
            var place = link.associatedTouchZones[0].AreaIn(mobilePlayableCharacterControlUI.Transform);
            if (place.Bottom > screen.Bottom + LowerEdgeHeight) continue;
            if (place.Center.X < screen.Center.X) left = MathF.Max(left, place.Right - screen.Left);
            else right = MathF.Max(right, screen.Right - place.Left);
        }
        return (left, right);
    }

    // The pause button is there for fingers, and for players who use only a mouse. For all others, a click is a blow.
    void UpdateTouchControls()
    {
        wereButtonsUsed = HaveHeroesSpawned && (wereButtonsUsed || Input.Keyboard.IsBeingUsed || Input.Pads.Exists(static pad => pad.IsBeingUsed));
        bool isMouseAlone = !wereButtonsUsed && Input.Mouse.IsLastPressedDevice;
        mobilePauseButton.SetActive(MayPause && !PauseManager.IsPaused && (Input.TouchControls.AreShown || Input.TouchControls.IsLastUsedDevice || isMouseAlone));
        if (mobilePlayableCharacterControlUI != null) mobilePlayableCharacterControlUI.Active = HasTouchControls && !PauseManager.IsPaused && interfaceGO.Active && HaveHeroesSpawned;
        TouchMargins = MeasureTouchMargins();
    }

    /// Shows the button for taking over an enemy while one is within reach.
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
