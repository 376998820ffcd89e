// later: gestures on a touch screen.
public static class MobileSpecialInputHandler
{
    public static void ResetSpecialValues() { }
}
