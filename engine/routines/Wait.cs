namespace Brondelix.Engine;

public enum WaitKind { NextFrame, FrameUnlessRunAtOnce, Seconds, RealSeconds, NextStep, EndOfFrame, Until, Operation, Routine, Iterator }

/// What a routine waits for. A small value, so that waiting allocates nothing.
/// Game code can also run the steps of a routine by itself. It then reads `Kind` and `Content` to see what the routine waits for.
public readonly struct Wait
{
    public WaitKind Kind { get; private init; }

    public float Time { get; private init; }

    /// The condition, operation or nested iterator.
    public object? Content { get; private init; }

    public Routine Routine { get; private init; }

    public static readonly Wait NextFrame = default;

    /// Waits one frame. Code that runs the iterator itself may skip this wait and go on at once.
    public static readonly Wait FrameUnlessRunAtOnce = new() { Kind = WaitKind.FrameUnlessRunAtOnce };

    /// Waits until after the solver and the contact hooks of the next physics step.
    public static readonly Wait NextStep = new() { Kind = WaitKind.NextStep };

    /// Waits until everything is drawn.
    public static readonly Wait EndOfFrame = new() { Kind = WaitKind.EndOfFrame };

    /// Waits in game time, which stands still in a pause.
    public static Wait Seconds(float seconds) => new() { Kind = WaitKind.Seconds, Time = seconds };

    /// Waits in real time, which runs on in a pause; 0 waits for the next frame.
    public static Wait RealSeconds(float seconds) => new() { Kind = WaitKind.RealSeconds, Time = seconds };

    public static Wait Until(Func<bool> condition) => new() { Kind = WaitKind.Until, Content = condition };
    public static Wait While(Func<bool> condition) => new() { Kind = WaitKind.Until, Content = (Func<bool>)(() => !condition()) };

    public static Wait For(Operation operation) => new() { Kind = WaitKind.Operation, Content = operation };

    /// Waits until the routine has run to its end. If it was stopped, the wait never ends.
    public static Wait For(Routine routine) => new() { Kind = WaitKind.Routine, Routine = routine };

    /// Runs the iterator as part of this routine. It starts at once, not in the next frame.
    public static Wait For(IEnumerator<Wait> steps) => new() { Kind = WaitKind.Iterator, Content = steps };
}
