namespace Brondelix.Engine;

/// Shows a sprite, whole or sliced so that its borders keep their size.
public sealed class SpriteRenderer : Renderer
{
    [field: Stored] public Sprite? sprite { get; set => Show(ref field, value); }
    public Color color = Color.White;
    [field: Stored] public bool flipX { get; set => Show(ref field, value); }
    [field: Stored] public bool flipY { get; set => Show(ref field, value); }

    /// In units. If it isn't zero, the sprite is sliced to fit this size: its middle stretches, its borders don't.
    [field: Stored] public Vector2 size { get; set => Show(ref field, value); }

    [NotStored] SlicedMesh? sliced;

    void Show<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkChanged();
    }

    internal override bool HasChangedSinceLastCall() => ConsumeChange();

    internal override bool HasContent => sprite != null;

    internal override int MaterialGroup =>
        sprite != null ? GroupOf(ShownMaterial, sprite.texture) : 0;

    Mesh ShownMesh
    {
        get
        {
            if (size == Vector2.Zero) return sprite!.mesh;
            sliced ??= new();
            return sliced.GetMesh(sprite!, size);
        }
    }

    private protected override Bounds ShownBounds => sprite != null ? ShownMesh.Bounds.Transformed(SpriteToWorld) : new(Transform.Position, default);

    Matrix4x4 SpriteToWorld
    {
        get
        {
            ref readonly var place = ref Transform.Matrix;
            return flipX || flipY ? Matrix4x4.CreateScale(flipX ? -1 : 1, flipY ? -1 : 1, 1) * place : place;
        }
    }

    internal override void Draw(Painter painter)
    {
        if (sprite != null) painter.Draw(ShownMesh, ShownMaterial is { } shown ? shown : Material.Default, sprite.texture, SpriteToWorld, color);
    }
}
