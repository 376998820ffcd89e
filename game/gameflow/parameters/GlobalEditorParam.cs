/// What developers and the renderer need: debug materials, shaders, the pieces of friezes, and switches.
public class GlobalEditorParam : Asset
{
    public static GlobalEditorParam instance => GlobalParam.GlobalEditorParam;

    public Material vertexColorUVDebugMat, velocityMaterial, clippingMaterial;
    public Curve defaultRandomCurve1, defaultRandomCurve2, defaultRandomCurve3;
    public Picture fogRampRt, shadowRt, shadowRampRt, lutRt;
    [Runtime]
    public Shader blend2Textures = Shader.Find("BlendTextures"), blend2TexturesAlphaShader = Shader.Find("BlendTexturesAlpha"),
        multiplyTextureShader = Shader.Find("MultiplyTexture"), shadowRenderingShader = Shader.Find("CloudShadows");
    public Shader spineShader, characterV3;
    public Mesh horizontal, vertical, roof, exteriorCorner, interiorCorner, horizontalEdge, verticalEdge;

    public bool godModeInvisible;           // the god mode makes the hero invisible
    public bool desactivateAllPooling;      // copies are made and destroyed each time
    public bool debug1, debug2, debug3, debug4, debug5;
    public bool logLoadInfo, logPoolInfo;
}
