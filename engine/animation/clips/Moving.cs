namespace Brondelix.Engine;

/// One value that clips move. It adds up what the clips want and remembers what the value was before.
internal abstract class Moving
{
    Vector4 sum, result;
    protected Vector4 valueBefore;
    float totalShare;
    bool hasResult, isMoved;

    /// Whether the value can't be blended: then the clip with the greatest weight decides.
    protected virtual bool CannotBlend => false;

    protected abstract Vector4 Read();
    protected abstract void Write(Vector4 value);

    /// Reads and writes the value directly, without blending.
    public Vector4 Value { get => Read(); set => Write(value); }

    public virtual void Add(Track track, Clip clip, float time, float share) => Add(track.At(time, clip.length, clip.loops), share);

    protected void Add(Vector4 value, float share)
    {
        if (!isMoved)
        {
            valueBefore = Read();
            isMoved = true;
        }
        if (!CannotBlend)
        {
            sum += value * share;
            totalShare += share;
        }
        else if (share >= totalShare) (sum, totalShare) = (value, share);
    }

    /// Call it after adding all clips of a layer: blends that layer over the earlier ones by its weight.
    public void EndLayer(float weight)
    {
        if (totalShare == 0) return;
        var under = hasResult ? result : valueBefore;
        if (!CannotBlend) result = under + (sum + valueBefore * Math.Max(1 - totalShare, 0) - under) * weight;
        else result = weight >= 0.5f ? sum : under;
        (sum, totalShare, hasResult) = (default, 0, true);
    }

    /// Writes the blended value. Once no clip moves the value any more, the last value stays.
    /// With `givesBack`, the value from before the clips comes back instead.
    public void Finish(bool givesBack)
    {
        if (hasResult) Write(result);
        else if (isMoved)
        {
            isMoved = false;
            if (givesBack) Write(valueBefore);
        }
        hasResult = false;
    }
}
