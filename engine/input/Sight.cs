namespace Brondelix.Engine;

/// A button as one kind of reader sees it, frames or physics steps: each press and each release reaches exactly one look.
internal struct Sight
{
    public const float LongPressTime = 0.5f;     // real seconds that part a short press from a long one

    public bool Held, Down, Up, Short, Long, LongDown;
    bool waiting;                                // a press that this reader hasn't seen yet
    double since;

    public void Note(bool pressedAnew) => waiting |= pressedAnew;

    /// While time stands still, steps hear of no edge.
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

    /// The press has done its work: this reader hears no more of its beginning.
    public void Spend(bool pressed)
    {
        Held |= pressed;
        Down = waiting = false;
    }

    public readonly bool HeldFor(float seconds, double now) => Held && now - since >= seconds;
}
