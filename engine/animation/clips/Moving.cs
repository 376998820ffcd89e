namespace Brondelix.Engine;

/// One thing that clips move: it adds up what they want of it and remembers how it was before.
internal abstract class Moving
{
    Vector4 sum, result;
    protected Vector4 before;
    float tracked;
    bool hasResult, moves;

    /// Jumps from value to value: the clip that counts most has its way.
    protected virtual bool Jumps => false;

    protected abstract Vector4 Read();
    protected abstract void Write(Vector4 value);

    /// Without any mixing.
    public Vector4 Value { get => Read(); set => Write(value); }

    public virtual void Add(Track track, Clip clip, float time, float share) => Add(track.At(time, clip.length, clip.loops), share);

    protected void Add(Vector4 value, float share)
    {
        if (!moves)
        {
            before = Read();
            moves = true;
        }
        if (!Jumps)
        {
            sum += value * share;
            tracked += share;
        }
        else if (share >= tracked) (sum, tracked) = (value, share);
    }

    /// The clips of a layer are through; the next layer lies over them.
    public void EndLayer(float weight)
    {
        if (tracked == 0) return;
        var under = hasResult ? result : before;
        if (!Jumps) result = under + (sum + before * Math.Max(1 - tracked, 0) - under) * weight;
        else result = weight >= 0.5f ? sum : under;
        (sum, tracked, hasResult) = (default, 0, true);
    }

    /// What no clip moves any more goes back to where it was, or stays.
    public void Finish(bool givesBack)
    {
        if (hasResult) Write(result);
        else if (moves)
        {
            moves = false;
            if (givesBack) Write(before);
        }
        hasResult = false;
    }
}
