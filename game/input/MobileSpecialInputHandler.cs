// later: gestures on a touch screen.
public static class MobileSpecialInputHandler
{
    public static ControllableType currentControllableType;
    public static float holdAttackTimeToTriggerControlledAction;

    public static void ResetSpecialValues() { }
}
