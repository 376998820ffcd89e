namespace Tavik.Visual;

/// Steps through the cells of a sheet of pictures: first the lowest row, then the other rows from the top down.
/// The object's material needs a shader that can show parts of a texture, such as "Flow".
public class SpriteSheetAnimatorByUV : UpdateOnVisible
{
    const float ShortestFrame = 0.02f;          // seconds

    static readonly int textureAreaId = Shader.PropertyId("_MainTex_ST");

    public Material mat;                        // the material of this object's renderer when left empty
    public bool isUVframe;                      // a single cell fills the surface
    public int xCol, yCol;                      // columns and rows of the sheet
    public float frameDuration;                 // seconds
    public bool timeScaleDependent = true;

    float frameDurationInv, offsetTextureX, offsetTextureY, nextFrameTime;
    int countFrameX;

    public override void StartVisible()
    {
        if (Get<Renderer>() is not { } drawing || drawing == null) return;
        if (mat == null) mat = drawing.Material;
        if (mat == null) return;
        (xCol, yCol) = (Math.Max(1, xCol), Math.Max(1, yCol));
        frameDuration = float.Max(frameDuration, ShortestFrame);
        frameDurationInv = 1 / frameDuration;
        OnEnableVisible += _OnEnableVisible;
        _OnEnableVisible();
    }

    public void _OnEnableVisible() => Show();

    public override void UpdateVisible()
    {
        float now = timeScaleDependent ? Clock.Now : Clock.UnscaledNow;
        if (mat == null || now < nextFrameTime) return;
        // Leaves out whole rounds through the sheet, as they end on the same cell.
        for (int n = (int)(MathF.Ceiling((now - nextFrameTime) * frameDurationInv) % (xCol * yCol)); n > 0; n--) AdvanceCell();
        nextFrameTime = now + frameDuration;
        Show();
    }

    void AdvanceCell()
    {
        offsetTextureX = (offsetTextureX + 1f / xCol) % 1;
        if (++countFrameX < xCol) return;
        (countFrameX, offsetTextureY) = (0, (offsetTextureY - 1f / yCol) % 1);
    }

    void Show()
    {
        if (mat != null) mat.Set(textureAreaId, new Vector4(isUVframe ? 1f / xCol : 1, isUVframe ? 1f / yCol : 1, offsetTextureX, offsetTextureY));
    }
}
