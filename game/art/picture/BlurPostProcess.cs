namespace Tavik.Visual;

/// Blurs everything that its camera shows.
public class BlurPostProcess : Behaviour
{
    const float OFFSET = 0.295f;
    const int iterationMul = 6;
    internal const int ReferenceHeightForWidth = 1080;
    const int ReferenceHeightForOffset = 540;       // `offset` is in pixels of a picture this high, so that the blur looks the same in every window

    public float offset = OFFSET;
    public int iterationBlur = 2;
    [NotStored] public Shader blurShader = Shader.Find("Blur");

    [NotStored] Picture targetRt;
    [NotStored] Material m_Material;
    [NotStored] readonly Vector2[] blitBuffer = new Vector2[4];

    public Material material
    {
        get
        {
            if (m_Material == null) m_Material = new(blurShader);
            return m_Material;
        }
    }

    /// Width of the blur, in pixels of a picture 1080 high.
    public float Width => offset * MathF.Sqrt(iterationBlur) * ReferenceHeightForWidth / ReferenceHeightForOffset;

    /// Sets how strong the blur is. The number of passes is rounded, and the reach makes up for it; otherwise, the blur would grow in jolts.
    public void SetStrength(float passes, float reach)
    {
        iterationBlur = passes <= 0 || reach <= 0 ? 0 : Math.Max(1, (int)MathF.Round(passes));
        offset = iterationBlur == 0 ? 0 : reach * MathF.Sqrt(passes / iterationBlur);
    }

    public void Blur(Picture source, Picture dest)
    {
        (blitBuffer[0], blitBuffer[1], blitBuffer[2], blitBuffer[3]) = (new(-offset, -offset), new(-offset, offset), new(offset, offset), new(offset, -offset));
        global::Blur.RunPass(source, dest, material, blitBuffer, ReferenceHeightForOffset);
    }

    /// The larger `resolutionAdjust` is, the fewer passes there are.
    public void ApplyPostProcess(Picture sourceRt, Picture targetRt, float resolutionAdjust)
    {
        BlurRepeatedly(sourceRt, Math.Max(2, (int)(iterationBlur / (resolutionAdjust * iterationMul))));
        Picture.RunPass(sourceRt, targetRt);
    }

    /// Blurs the picture that its camera draws into.
    public void ApplyPostProcess()
    {
        if (Get<Camera>().Is(out var camera)) targetRt = camera.target;
        if (targetRt != null && targetRt.Width > 0) BlurRepeatedly(targetRt, iterationBlur);
    }

    void BlurRepeatedly(Picture picture, int passes)
    {
        var between = Picture.Borrow(picture.Width, picture.Height, picture.HasHalfFloats);
        for (int i = 0; i < passes; i++)
            if (i % 2 == 0) Blur(picture, between);
            else Blur(between, picture);
        if (passes % 2 == 1) Picture.RunPass(between, picture);
        Picture.Return(between);
    }
}
