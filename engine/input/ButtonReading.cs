namespace Brondelix.Engine;

/// Whether a button is held, was just pressed or was just released. There is one reading for frames and another for physics steps,
/// so that both see every press and release exactly once.
internal struct ButtonReading
{
    public const float LongPressTime = 0.5f;     // real seconds after which a press counts as long

    public bool Held, Down, Up, ShortPressed, LongHeld, LongDown;
    bool waiting;                                // a press that this reader hasn't seen yet
    double pressedAt;

    public void AddPress(bool pressedAnew) => waiting |= pressedAnew;

    /// Used for physics steps while time stands still: the button's state is kept up to date, but presses and releases aren't reported.
    public void UpdatePaused(bool pressed, double now)
    {
        if (waiting) return;
        if (pressed && !Held) (pressedAt, LongHeld) = (now, false);
        Held = pressed;
    }

    public void Update(bool pressed, double now)
    {
        Up = Held && (waiting || !pressed);
        ShortPressed = Up && !LongHeld;
        Down = waiting || pressed && !Held;
        if (Down) pressedAt = now;
        Held = pressed || waiting;
        waiting = false;
        bool isLong = Held && now - pressedAt >= LongPressTime - Clock.Tolerance;
        LongDown = isLong && !LongHeld;
        LongHeld = isLong;
    }

    /// Ends the press for this reader: the button no longer counts as just pressed.
    public void Consume(bool pressed)
    {
        Held |= pressed;
        Down = waiting = false;
    }

    public readonly bool HeldFor(float seconds, double now) => Held && now - pressedAt >= seconds - Clock.Tolerance;
}
