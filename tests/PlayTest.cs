using System.Runtime.CompilerServices;

/// A test that plays: it presses buttons and lets time pass. Tests with another base class borrow these methods with `using static PlayTest`.
public abstract class PlayTest : GameTest
{
    const double Frame = 1 / 60.0;

    /// Lets time pass, at sixty frames a second.
    internal static void Wait(double seconds) => GameLoop.RunFrames((int)Math.Round(seconds / Frame), Frame);

    /// Waits until `happens` returns true, and checks that after each step of physics. Returns the seconds that it took.
    internal static float Until(Func<bool> happens, double within = 10, [CallerArgumentExpression(nameof(happens))] string what = "")
    {
        float start = Clock.Now;
        Assert.True(GameLoop.RunUntil(happens, within), $"This didn't happen within {within} s: {what}");
        return Clock.Now - start;
    }

    internal static void Tap(KeyCode key, double seconds = 0.05, double then = 0) => Tap(Input.Keyboard, (int)key, seconds, then);
    internal static void Tap(Pad pad, PadElement button, double seconds = 0.05, double then = 0) => Tap(pad, (int)button, seconds, then);

    static void Tap(InputDevice device, int element, double seconds, double then)
    {
        device.Press(element);
        Wait(seconds);
        device.Release(element);
        Wait(then);
    }
}
