namespace Brondelix.Engine;

/// One value that clips move. It adds up what the clips want and remembers what the value was before.
internal abstract class Moving
{
    Vector4 sum, result;
    protected Vector4 before;
    float tracked;
    bool hasResult, moves;

    /// Whether the value can't be blended: then the clip with the greatest weight decides.
    protected virtual bool Jumps => false;

    protected abstract Vector4 Read();
    protected abstract void Write(Vector4 value);

    /// Reads and writes the value directly, without blending.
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

    /// Ends a layer once all its clips are added. The next layer covers it.
    public void EndLayer(float weight)
    {
        if (tracked == 0) return;
        var under = hasResult ? result : before;
        if (!Jumps) result = under + (sum + before * Math.Max(1 - tracked, 0) - under) * weight;
        else result = weight >= 0.5f ? sum : under;
        (sum, tracked, hasResult) = (default, 0, true);
    }

    /// Writes the blended value. Once no clip moves it any more, it returns to what it was before, or stays.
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
