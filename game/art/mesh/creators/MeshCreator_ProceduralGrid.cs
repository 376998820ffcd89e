namespace Tavik.Visual;

/// Shows a sprite, or a whole texture, on a grid that modifiers can bend.
public class MeshCreator_ProceduralGrid : MeshCreator, ISprite
{
    public int resolutionX = 4, resolutionY = 4;        // vertices
    public Vector2 tiling = Vector2.One, offset;
    public Sprite sprite;
    public bool flipX, flipY;                           // mirror the picture
    public Vector2 center = new(0.5f, 0.5f);            // used without a sprite, as a sprite has its own centre

    public Sprite Sprite { get => sprite; set => sprite = value; }

    public override MeshBuilderV3.MyMesh BuildMesh(MeshBuilderGenericParameters meshBuilderGenericParameters, bool isBuild)
    {
        var plan = new GridPlan
        {
            resolutionX = resolutionX,
            resolutionY = resolutionY,
            tiling = tiling,
            offset = offset,
            sprite = sprite,
            flipX = flipX,
            flipY = flipY,
            color = meshBuilderGenericParameters.color,
        };
        plan.center = (plan.Size * (sprite != null ? sprite.pivot / sprite.rect.Size : center)).WithZ(0);
        return plan.ToMesh();
    }
}
