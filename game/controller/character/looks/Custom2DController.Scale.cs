// How large it is: its own size, times that of a bonus, times what a level asks for.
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

    /// Takes the wanted size for granted, without growing to it.
    public void UpdateLastScale() => lastScale = WantedScale();

    // The same in the world, whatever it hangs on.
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
