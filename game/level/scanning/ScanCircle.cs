/// A growing ring of light that makes scannable things react when it reaches them. At the end it fades and goes back to its pool.
public class ScanCircle : Behaviour, PrefabPool.IPooled
{
    public LayerMask scanMask;
    public string eventToSend = "Scan";                 // event for scripts
    [TagName] public string neededTag = "ScanPower";
    // Overridden in content/things/painted/Torch.cs.
    public float maxScale = 10, minScale = 1;
    public float timeToScaleUp = 2, fadeOutTime = 1, fadeInTime = 1;        // seconds
    public string shaderParamName = "_ForceDissolve";
    public float minFadeValue = -1, maxFadeValue = 1;   // invisible; fully visible
    public MeshRenderer meshRenderer;

    bool fadeOut;
    float time;                                         // seconds of growth
    Routine fadeRun;
    int shaderId;

    public override void OnWake() => shaderId = Shader.PropertyId(shaderParamName);

    /// The ring that began last. It may already be over.
    public static ScanCircle Latest { get; private set; }

    public void OnInstantiate()
    {
        Latest = this;
        SetScale(minScale);
        (fadeOut, time) = (false, 0);
        fadeRun.Stop();
        fadeRun = Run(Fade(minFadeValue, maxFadeValue, fadeInTime));
    }

    public void OnRelease() { }

    public override void OnFrame()
    {
        if (fadeOut) return;
        time += Clock.Delta;
        SetScale(Blend(minScale, maxScale, time / timeToScaleUp));
        if (time < timeToScaleUp) return;
        fadeOut = true;
        fadeRun.Stop();
        fadeRun = Run(FadeOut());
    }

    void SetScale(float scale) => Transform.LocalScale = new(scale, scale, scale);

    IEnumerator<Wait> Fade(float from, float to, float seconds)
    {
        for (float elapsed = 0; elapsed < seconds;)
        {
            elapsed += Clock.Delta;
            if (meshRenderer != null && meshRenderer.SharedMaterial != null) meshRenderer.Material.Set(shaderId, Blend(from, to, elapsed / seconds));
            yield return Wait.NextFrame;
        }
    }

    IEnumerator<Wait> FadeOut()
    {
        yield return Wait.For(Fade(maxFadeValue, minFadeValue, fadeOutTime));
        PrefabPool.Release(Object);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        var met = contact.Other;
        if (!scanMask.Has(met.Layer) || met.Tag != neededTag) return;
        if (met.GetAbove<ScriptMachine>().Is(out var script)) script.Send(eventToSend);
        if (met.GetAbove<Scannable>().Is(out var scanned)) scanned.ReceiveScan();
    }
}
