namespace Brondelix.Engine;

/// A key, a pad's button or a whole action, and what frames and physics steps have seen of it.
internal struct ButtonState
{
    bool pressed, isStale;
    Sight frame, step;

    public readonly bool IsPressed => pressed;

    /// What the current reader sees: a physics step while one runs, otherwise the frame.
    public readonly Sight Seen => Clock.InStep ? step : frame;

    /// Ignores the button until it is released: it was pressed for somebody else.
    public void Ignore() => isStale |= !pressed;

    /// Called once a frame. A tap is a press that ended before anybody read it.
    public void Sample(bool nowPressed, bool tapped)
    {
        isStale &= nowPressed && !tapped;
        nowPressed &= !isStale;
        bool anew = nowPressed && !pressed || tapped;
        pressed = nowPressed;
        frame.Note(anew);
        frame.Look(pressed, Clock.UnscaledNow);
        if (Clock.Scale > 0) step.Note(anew);
        else step.Miss(pressed, Clock.UnscaledNow);
    }

    public void Spend()
    {
        frame.Spend(pressed);
        step.Spend(pressed);
    }

    public void Step() => step.Look(pressed, Clock.UnscaledNow);
}
