// How large a character is: its own size, times that of a bonus, times `ScaleRatio`, which shrinks the inflatable pig as it loses air.
public partial class Custom2DController
{
    Vector3 lastScale;

    public TavikUtility.Handle<float> ScaleRatio { get; set; } = new(1);
    public TavikUtility.Handle<float> sizeBonusRatio { get; set; } = new(1);

    public Vector3 GetScale() => lastScale;

    public void UpdateScale()
    {
        var wanted = WantedScale();
        if (Same(wanted, lastScale)) return;
        SetLocalScale(wanted, lastScale);
        lastScale = wanted;
    }

    /// Treats the wanted size as already reached, without scaling anything.
    public void UpdateLastScale() => lastScale = WantedScale();

    // Its size in the world stays the same, whatever object the character is attached to.
    Vector3 WantedScale()
    {
        var wanted = normalScale * (sizeBonusRatio.value * ScaleRatio.value);
        for (var above = Transform.Parent; above != null; above = above.Parent) wanted /= above.LocalScale;
        return wanted;
    }

    public void ResetScale()
    {
        sizeBonusRatio.value = ScaleRatio.value = 1;
        SetLocalScale(normalScale, lastScale);
        lastScale = normalScale;
        Transform.LocalScale = normalScale;
    }

    public override void OnScaleChange(Vector3 change) { }
}
