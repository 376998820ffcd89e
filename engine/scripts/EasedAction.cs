namespace Brondelix.Engine;

/// An action that carries a value from one end to the other in a time. Who derives from it calls `Advance` each frame.
public abstract class EasedAction : ScriptAction
{
    public ScriptVariable<float> time = 1f;             // seconds
    public ScriptVariable<float> speed = new();         // a second, in place of the time
    public ScriptVariable<float> delay = new();         // seconds before it sets out
    public EaseType easeType;
    public bool reverse;                                // begins at the far end
    public bool realTime;                               // goes on in a pause

    float from, to, passed;                             // seconds, below 0 while it is delayed

    protected float Eased { get; private set; }

    protected void SetOut(float from, float to)
    {
        (this.from, this.to) = reverse ? (to, from) : (from, to);
        passed = -delay.value;
        Eased = this.from;
    }

    protected void TurnBack() => (from, to, passed) = (to, from, 0);

    /// True once it has arrived.
    protected bool Advance()
    {
        passed += realTime ? Clock.UnscaledDelta : Clock.Delta;
        float duration = speed.value > 0 ? MathF.Abs(to - from) / speed.value : time.value;
        float share = passed >= duration ? 1 : MathF.Max(0, passed / duration);
        Eased = from + (to - from) * easeType.At(share);
        return share == 1;
    }
}
