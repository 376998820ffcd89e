namespace Tavik.Visual;

// The settings of a `MeshBuilder`, for each of its types.

public class FromMeshParameters
{
    public Mesh meshLinked;
}

/// Has the same settings as `MeshCreator_ProceduralSmoothMesh`.
public class ProceduralSmoothMeshParameters
{
    public TavikMesh.MeshBuilding_Type meshBuildingType;
    public float featherOffset;
    public int step = 1;
    public float stepAlpha = 1, borderZoffset;
    public Color featherVertexRGB;
    public float offsetFromPoints, uvScale = 0.005f, uvRatio = 1, uvOffsetX, uvOffsetY;

    public TavikMesh.MeshBuilding_Param In(Color color) => new()
    {
        uvScale = uvScale,
        uvRatio = uvRatio,
        uvOffsetX = uvOffsetX,
        uvOffsetY = uvOffsetY,
        featherOffset = featherOffset,
        offsetFromPoint = offsetFromPoints,
        vertexColor = color,
        featherXratio = 1,
    };
}

/// Has the same settings as `ProceduralGridMesh`.
public class ProceduralGridParameters
{
    public int resolutionX = 10, resolutionY = 10;
    public Vector2 tiling = Vector2.One, offset;
    public bool isFront = true;
    public Curve amplitude = Curve.Constant(1);
    public float amplitudeMultiply = 1;
    public Sprite sprite;
    public bool flipX, flipY;

    /// Returns null for a single row or column.
    public MeshBuilderV3.MyMesh ToMesh(Color color) => new GridPlan
    {
        resolutionX = resolutionX,
        resolutionY = resolutionY,
        tiling = tiling,
        offset = offset,
        liesFlat = !isFront,
        center = !isFront ? default : sprite != null ? (sprite.pivot / sprite.pixelsPerUnit).WithZ(0) : new(0.5f),
        color = color,
        amplitude = amplitude,
        amplitudeMultiply = amplitudeMultiply,
        sprite = sprite,
        flipX = flipX,
        flipY = flipY,
    }.ToMesh();
}

/// Old settings that stored levels may still contain. Nothing is built from them.
public class ProceduralEdgeParameters
{
    public TavikMesh.MeshBuilding_Type meshBuildingType;
    public float featherOffset, offsetFromPoints, uvScale = 0.005f, uvRatio = 1, uvOffsetX, uvOffsetY;
}

public class SpriteParameters
{
    public Sprite sprite;
    public bool flipX, flipY;
}
