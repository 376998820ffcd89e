/// A line between two things. When the thing at its end is switched off, the line can dissolve for good.
public class AdaptLineRenderer : Behaviour
{
    /// <summary>
    /// Runs from init through fadein to visible, and to fadeout once the end is switched off. A new
    /// end during fadeout leads back to fadein.
    /// </summary>
    public enum AdaptLineState { init = 0, visible = 1, fadein = 2, fadeout = 3 }

    const float FadeIn = 1, FadeOut = 3;        // seconds

    public LineRenderer lineRenderer;           // this object's own when left empty
    public Transform start;                     // this object when left empty
    public Vector3 startOffset;
    public Transform end;                       // while it is empty, the line stays as it is
    public Vector3 endOffset;
    public bool fadeOnEnableDisableEnd;
    public bool setZToValue;
    public float zValue;
    public string shaderParamFade = "_Dissolver";       // at 0 the line is whole, at 1 it is gone

    bool hasBeenVisible;
    Routine fadeRun;
    int shaderId;

    public AdaptLineState currentState { get; private set; }

    static Component LevelRoutineHost => GlobalGameplayManager.singleton;

    /// <summary>
    /// Looked up once, so a later change to `shaderParamFade` has no effect.
    /// </summary>
    public override void OnWake() => shaderId = Shader.PropertyId(shaderParamFade);

    public override void OnEnabled()
    {
        if (lineRenderer == null) lineRenderer = Get<LineRenderer>();
        if (start == null) start = Transform;
        (currentState, hasBeenVisible) = (AdaptLineState.init, false);
    }

    public override void OnFrame()
    {
        if (lineRenderer == null || start == null || end == null) return;
        // Only points 0 and 1 are placed; further points stay where they are.
        if (lineRenderer.Count < 2) lineRenderer.Count = 2;
        SetPoint(0, start.Position + startOffset);
        SetPoint(1, end.Position + endOffset);
        if (fadeOnEnableDisableEnd) FadeUpdate();
    }

    void SetPoint(int index, Vector3 point)
    {
        // Set before the conversion to local space, so `zValue` is a world depth.
        if (setZToValue) point.Z = zValue;
        lineRenderer.SetPoint(index, lineRenderer.inWorldSpace ? point : lineRenderer.Transform.PointToLocal(point));
    }

    public void FadeUpdate()
    {
        bool hasEnd = end != null && end.Object.ActiveInHierarchy;
        // Remembered here because `StartFade` overwrites `currentState` before it decides whether
        // to release the object.
        if (currentState == AdaptLineState.visible) hasBeenVisible = true;
        if (hasEnd)
        {
            if (currentState is AdaptLineState.init or AdaptLineState.fadeout) StartFade(AdaptLineState.fadein);
        }
        else if (currentState != AdaptLineState.fadeout)
        {
            // With no end, `OnFrame` returns early: the line stays in place while it dissolves,
            // and switching the old end on again doesn't bring it back.
            end = null;
            StartFade(AdaptLineState.fadeout);
        }
    }

    public void StartFade(AdaptLineState newType)
    {
        fadeRun.Stop();
        currentState = newType;
        if (newType == AdaptLineState.fadein) Fade(0, FadeIn, () => currentState = AdaptLineState.visible);
        else if (newType == AdaptLineState.fadeout) Fade(1, FadeOut, hasBeenVisible ? () => PrefabPool.Release(Transform.Root.Object) : null);
    }

    void Fade(float to, float seconds, Action atEnd)
    {
        if (lineRenderer.Material is not { } surface || surface == null) return;
        // Starts from the present value, so a fade-in cut off at 0.4 dissolves from 0.4 to 1,
        // still over the full 3 seconds.
        fadeRun = Run(TavikAnimation.FadeMatParam(surface, surface.GetFloat(shaderId), to, seconds, shaderId));
        TavikUtility.RunAfterCoroutine(LevelRoutineHost != null ? LevelRoutineHost : this, atEnd, fadeRun);
    }
}
