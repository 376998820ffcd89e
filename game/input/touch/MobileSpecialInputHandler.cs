using static MobileInputParam.OverrideStickParam;

// What the game tells the buttons on the touch screen.
public partial class MobileSpecialInputHandler
{
    public static ControllableType currentControllableType;
    public static ActionType aimMode;
    public static float holdAttackTimeToTriggerControlledAction = 0.5f;
    public static bool holdableEnabled, grabInputNeeded, waitingForGrabInput, useLavaToStone, canUseStatue, needToResetActivableButton, flyMode, jumpButtonBlink, needChangeJumpState;
    public static List<ButtonToActivateType> buttonToSave = new();
    public static readonly List<ButtonToActivateType> currentButtonDesactivated = new();        // hidden until a level unlocks them
    public static bool controlButtonActivate;       // a button was unlocked: the end of the level saves it
    public static Sprite controlledSprite;

    static ButtonToActivateType nextButtontoActivate;
    static bool needactivateButton;

    public static void SetSpriteForControllableAction(Sprite sprite)
    {
        if (sprite != null) (controlledSprite, useLavaToStone) = (sprite, sprite.Name.Contains("lava"));
    }

    public static void ActivateButton(ButtonToActivateType buttonType) => (nextButtontoActivate, needactivateButton) = (buttonType, true);
    public static void DesactivateButton(ButtonToActivateType buttontype) => currentButtonDesactivated.AddUniqueList(buttontype);

    public static void NeedToResetActivableButton() => needToResetActivableButton = true;

    /// He steers an enemy of that kind, or none any more. Fingers are the first player's: what the others ride changes no button.
    public static void Steer(Custom2DController hero, ControllableType kind)
    {
        if (ControlEnemyButton.IsFor(hero)) currentControllableType = kind;
    }

    /// What his stick points, besides the way that he runs.
    public static void Aim(Custom2DController hero, ActionType mode)
    {
        if (ControlEnemyButton.IsFor(hero)) aimMode = mode;
    }

    public static void Fly(Custom2DController hero, bool flies)
    {
        if (!ControlEnemyButton.IsFor(hero)) return;
        (flyMode, aimMode) = (flies, flies ? ActionType.CloudFly : ActionType.Normal);
    }

    public static void ResetSpecialValues()
    {
        holdableEnabled = grabInputNeeded = waitingForGrabInput = canUseStatue = flyMode = false;
        (currentControllableType, aimMode) = (ControllableType.None, ActionType.Normal);
        EnableJumpButtonBlink(false);
    }

    public static void EnableJumpButtonBlink(bool blink) => (jumpButtonBlink, needChangeJumpState) = (blink, true);
}
