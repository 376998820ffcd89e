// later: gestures on a touch screen.
public static class MobileSpecialInputHandler
{
    public static ControllableType currentControllableType;
    public static MobileInputParam.OverrideStickParam.ActionType aimMode;
    public static float holdAttackTimeToTriggerControlledAction;

    public static void ResetSpecialValues() { }
}
