using static MobileInputParam.OverrideStickParam;

// Settings with which the rest of the game controls the touch buttons.
public partial class MobileSpecialInputHandler
{
    public static ControllableType currentControllableType;
    public static ActionType aimMode;
    public static float holdAttackTimeToTriggerControlledAction = 0.5f;
    public static bool holdableEnabled, grabInputNeeded, waitingForGrabInput, useLavaToStone, canUseStatue, needToResetActivableButton, flyMode, jumpButtonBlink, needChangeJumpState;
    public static List<ButtonToActivateType> buttonToSave = new();
    public static readonly List<ButtonToActivateType> currentButtonDesactivated = new();        // hidden until a level unlocks them
    public static bool controlButtonActivate;                                                   // a button was unlocked; it is saved at the end of the level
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

    /// Tells the touch buttons which kind of enemy the hero steers, if any. Only the first player's hero counts, because the buttons belong to that player.
    public static void SetSteeredKind(Custom2DController hero, ControllableType kind)
    {
        if (ControlEnemyButton.IsFor(hero)) currentControllableType = kind;
    }

    /// Tells the touch buttons what the hero aims with the stick.
    public static void ApplyAimMode(Custom2DController hero, ActionType mode)
    {
        if (ControlEnemyButton.IsFor(hero)) aimMode = mode;
    }

    public static void SetFlying(Custom2DController hero, bool flies)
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
