namespace Brondelix.Engine;

/// The state of a key, a pad's button or a whole action. It has one reading for frames and another for physics steps.
internal struct ButtonState
{
    bool pressed, isIgnored;
    ButtonReading frame, step;

    /// The button as the current reader sees it: a physics step while one runs, otherwise the frame.
    public readonly ButtonReading Reading => Clock.IsInPhysicsStep ? step : frame;

    /// Ignores a held button until it is released, because it was pressed before this player got the device.
    public void Ignore() => isIgnored |= !pressed;

    /// Called once a frame. `tapped`: the button was pressed since the last frame, even if it has already been released.
    public void Sample(bool nowPressed, bool tapped)
    {
        isIgnored &= nowPressed && !tapped;
        nowPressed &= !isIgnored;
        bool anew = nowPressed && !pressed || tapped;
        pressed = nowPressed;
        frame.AddPress(anew);
        frame.Update(pressed, Clock.ExactUnscaledNow);
        if (Clock.Scale > 0) step.AddPress(anew);
        else step.UpdatePaused(pressed, Clock.ExactUnscaledNow);
    }

    public void Consume()
    {
        frame.Consume(pressed);
        step.Consume(pressed);
    }

    public void Step() => step.Update(pressed, Clock.ExactUnscaledNow);
}
