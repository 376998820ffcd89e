namespace Brondelix.Engine;

/// An action that moves a value from one end to the other over time. Derived actions call `Advance` each frame.
public abstract class EasedAction : ScriptAction
{
    public ScriptVariable<float> time = 1f;             // seconds
    public ScriptVariable<float> speed = new();         // change of the value per second; used instead of `time` if above 0
    public ScriptVariable<float> delay = new();         // seconds before the value begins to move
    public EaseType easeType;
    public bool reverse;                                // begins at the far end and moves back
    public bool realTime;                               // goes on in a pause

    float from, to, elapsed;                            // `elapsed` in seconds, below 0 during the delay

    protected float EasedValue { get; private set; }

    protected void BeginEasing(float from, float to)
    {
        (this.from, this.to) = reverse ? (to, from) : (from, to);
        elapsed = -delay.value;
        EasedValue = this.from;
    }

    protected void BeginReturn() => (from, to, elapsed) = (to, from, 0);

    /// Returns true once the value has arrived.
    protected bool Advance()
    {
        elapsed += realTime ? Clock.UnscaledDelta : Clock.Delta;
        float duration = speed.value > 0 ? MathF.Abs(to - from) / speed.value : time.value;
        float share = elapsed >= duration ? 1 : MathF.Max(0, elapsed / duration);
        EasedValue = from + (to - from) * easeType.At(share);
        return share == 1;
    }
}
