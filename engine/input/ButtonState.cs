namespace Brondelix.Engine;

/// A key, a pad's button or a whole action, with what frames and physics steps see of it.
internal struct ButtonState
{
    bool pressed, isStale;
    Sight frame, step;

    public readonly bool IsPressed => pressed;

    /// What whoever asks now may know.
    public readonly Sight Seen => Clock.InStep ? step : frame;

    /// What holds it down now was pressed for somebody else: it means nothing until it is let go.
    public void Ignore() => isStale |= !pressed;

    /// Once in a frame. A tap is a press that ended before anybody looked.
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
