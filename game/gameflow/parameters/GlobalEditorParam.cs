/// Settings for developers and the renderer: debug materials, shaders, the parts of friezes, and switches.
public class GlobalEditorParam : Asset
{
    public static GlobalEditorParam instance => GlobalParam.GlobalEditorParam;

    public Material vertexColorUVDebugMat, velocityMaterial, clippingMaterial;
    // Random-looking movements that last ten seconds.
    public Curve defaultRandomCurve1 = Curve.Through(new(0, 0), new(1.3f, 0.9f), new(3.1f, -0.6f), new(4.7f, 0.5f), new(6.6f, -1), new(8.7f, 0.4f), new(10, 0)),
        defaultRandomCurve2 = Curve.Through(new(0, 0), new(1.9f, -0.8f), new(3.6f, 0.7f), new(5.9f, -0.4f), new(7.6f, 1), new(9, -0.3f), new(10, 0)), defaultRandomCurve3;
    public Picture fogRampRt, shadowRt, shadowRampRt, lutRt;
    [NotStored]
    public Shader blend2Textures = Shader.Find("BlendTextures"), blend2TexturesAlphaShader = Shader.Find("BlendTexturesAlpha"),
        multiplyTextureShader = Shader.Find("MultiplyTexture"), shadowRenderingShader = Shader.Find("CloudShadows");
    public Shader spineShader, characterV3;
    public Mesh horizontal, vertical, roof, exteriorCorner, interiorCorner, horizontalEdge, verticalEdge;

    public bool godModeInvisible;           // the god mode makes the hero invisible
    public bool desactivateAllPooling;      // copies are made and destroyed each time
    public bool debug1, debug2, debug3, debug4, debug5;
    public bool logLoadInfo, logPoolInfo;
}
