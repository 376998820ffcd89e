namespace Tavik.Visual;

/// Takes what its camera sees out of focus.
public class BlurPostProcess : Behaviour
{
    const float OFFSET = 0.295f;
    const int iterationMul = 6;
    internal const int WidthLines = 1080;
    const int Lines = 540;                          // of the picture whose pixels the offset counts: it looks alike in every window

    public float offset = OFFSET;
    public int iterationBlur = 2;
    [Runtime] public Shader blurShader = Shader.Find("Blur");

    [Runtime] Picture targetRt;
    [Runtime] Material m_Material;
    [Runtime] readonly Vector2[] blitBuffer = new Vector2[4];

    public Material material
    {
        get
        {
            if (m_Material == null) m_Material = new(blurShader);
            return m_Material;
        }
    }

    /// How far the picture is spread, in pixels of one with `WidthLines`.
    public float Width => offset * MathF.Sqrt(iterationBlur) * WidthLines / Lines;

    /// A part of a pass more would be seen as a jolt: the passes that there are reach a little less far instead.
    public void SetStrength(float passes, float reach)
    {
        iterationBlur = passes <= 0 || reach <= 0 ? 0 : Math.Max(1, (int)MathF.Round(passes));
        offset = iterationBlur == 0 ? 0 : reach * MathF.Sqrt(passes / iterationBlur);
    }

    public void Blur(Picture source, Picture dest)
    {
        (blitBuffer[0], blitBuffer[1], blitBuffer[2], blitBuffer[3]) = (new(-offset, -offset), new(-offset, offset), new(offset, offset), new(offset, -offset));
        global::Blur.Pass(source, dest, material, blitBuffer, Lines);
    }

    /// The finer the picture is worked out, the fewer passes.
    public void ApplyPostProcess(Picture sourceRt, Picture targetRt, float resolutionAdjust)
    {
        Repeat(sourceRt, Math.Max(2, (int)(iterationBlur / (resolutionAdjust * iterationMul))));
        Picture.Pass(sourceRt, targetRt);
    }

    /// The picture that its camera draws into.
    public void ApplyPostProcess()
    {
        if (Get<Camera>().Is(out var camera)) targetRt = camera.target;
        if (targetRt != null && targetRt.Width > 0) Repeat(targetRt, iterationBlur);
    }

    void Repeat(Picture picture, int passes)
    {
        var between = Picture.Borrow(picture.Width, picture.Height, picture.HalfFloats);
        for (int i = 0; i < passes; i++)
            if (i % 2 == 0) Blur(picture, between);
            else Blur(between, picture);
        if (passes % 2 == 1) Picture.Pass(between, picture);
        Picture.Return(between);
    }
}
