// later: gestures on a touch screen.
public static class MobileSpecialInputHandler
{
    public static ControllableType currentControllableType;
    public static MobileInputParam.OverrideStickParam.ActionType aimMode;
    public static float holdAttackTimeToTriggerControlledAction;
    public static bool holdableEnabled, grabInputNeeded, waitingForGrabInput, useLavaToStone, canUseStatue, needToResetActivableButton, flyMode, jumpButtonBlink, needChangeJumpState;
    public static List<ButtonToActivateType> buttonToSave = new();
    public static readonly List<ButtonToActivateType> currentButtonDesactivated = new();        // hidden until a level unlocks them
    public static bool controlButtonActivate;       // a button was unlocked: the end of the level saves it
    public static Sprite controlledSprite;

    public static void SetSpriteForControllableAction(Sprite sprite)
    {
        if (sprite != null) (controlledSprite, useLavaToStone) = (sprite, sprite.Name.Contains("lava"));
    }

    public static void DesactivateButton(ButtonToActivateType buttontype) => currentButtonDesactivated.AddUniqueList(buttontype);

    public static void NeedToResetActivableButton() => needToResetActivableButton = true;

    public static void ResetSpecialValues()
    {
        holdableEnabled = grabInputNeeded = waitingForGrabInput = canUseStatue = flyMode = false;
        aimMode = MobileInputParam.OverrideStickParam.ActionType.Normal;
        EnableJumpButtonBlink(false);
    }

    public static void EnableJumpButtonBlink(bool blink) => (jumpButtonBlink, needChangeJumpState) = (blink, true);
}
