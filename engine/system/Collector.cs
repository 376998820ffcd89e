namespace Brondelix.Engine;

/// Keeps garbage collection out of play: held off during levels, run at loads.
public static class Collector
{
    public static bool IsHeldOff => throw new NotImplementedException();

    /// No collection from now on, as long as memory lasts.
    public static void HoldOff() => throw new NotImplementedException();

    /// Lets it work again.
    public static void Release() => throw new NotImplementedException();

    /// A full collection now, whether held off or not.
    public static void Run() => throw new NotImplementedException();
}
