namespace Brondelix.Engine;

/// A button as frames see it, or as physics steps do: each of the two sees every press and every release exactly once.
internal struct Sight
{
    public const float LongPressTime = 0.5f;     // real seconds after which a press counts as long

    public bool Held, Down, Up, Short, Long, LongDown;
    bool waiting;                                // a press that this reader hasn't seen yet
    double since;

    public void Note(bool pressedAnew) => waiting |= pressedAnew;

    /// While time stands still, physics steps don't learn of presses and releases.
    public void Miss(bool pressed, double now)
    {
        if (waiting) return;
        if (pressed && !Held) (since, Long) = (now, false);
        Held = pressed;
    }

    public void Look(bool pressed, double now)
    {
        Up = Held && (waiting || !pressed);
        Short = Up && !Long;
        Down = waiting || pressed && !Held;
        if (Down) since = now;
        Held = pressed || waiting;
        waiting = false;
        bool isLong = Held && now - since >= LongPressTime;
        LongDown = isLong && !Long;
        Long = isLong;
    }

    /// Ends the press for this reader: the button no longer counts as just pressed.
    public void Spend(bool pressed)
    {
        Held |= pressed;
        Down = waiting = false;
    }

    public readonly bool HeldFor(float seconds, double now) => Held && now - since >= seconds;
}
