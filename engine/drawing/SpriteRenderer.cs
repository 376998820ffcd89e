namespace Brondelix.Engine;

/// Shows a sprite, whole or sliced so that its borders keep their size.
public sealed class SpriteRenderer : Renderer
{
    public Sprite? sprite;
    public Color color = Color.White;
    public bool flipX, flipY;

    /// In units. Other than zero, the sprite is sliced to it: its middle stretches, its borders don't.
    public Vector2 size;

    [Runtime] SlicedMesh? sliced;
    [Runtime] Sprite? seenSprite;
    [Runtime] Vector2 seenSize;
    [Runtime] bool seenFlipX, seenFlipY;

    internal override bool HasNewLook()
    {
        bool isSame = ReferenceEquals(sprite, seenSprite) && size == seenSize && flipX == seenFlipX && flipY == seenFlipY;
        (seenSprite, seenSize, seenFlipX, seenFlipY) = (sprite, size, flipX, flipY);
        return TakeNews() || !isSame;
    }

    internal override bool IsShowing => sprite != null;

    internal override int MaterialGroup =>
        sprite != null ? GroupOf(ShownMaterial, sprite.texture) : 0;

    Mesh ShownMesh
    {
        get
        {
            if (size == Vector2.Zero) return sprite!.mesh;
            sliced ??= new();
            return sliced.For(sprite!, size);
        }
    }

    private protected override Bounds ShownBounds => sprite != null ? ShownMesh.Bounds.Through(Place) : new(Transform.Position, default);

    Matrix4x4 Place
    {
        get
        {
            ref readonly var place = ref Transform.Matrix;
            return flipX || flipY ? Matrix4x4.CreateScale(flipX ? -1 : 1, flipY ? -1 : 1, 1) * place : place;
        }
    }

    internal override void Draw(Painter painter)
    {
        if (sprite != null) painter.Draw(ShownMesh, ShownMaterial is { } shown ? shown : Material.Default, sprite.texture, Place, color);
    }
}
