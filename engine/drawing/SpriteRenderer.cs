namespace Brondelix.Engine;

/// Shows a sprite, whole or sliced so that its borders keep their size.
public sealed class SpriteRenderer : Renderer
{
    public Sprite? sprite;
    public Color color = Color.White;
    public bool flipX, flipY;

    /// In units. Set, the sprite is sliced: its middle stretches, its borders don't.
    public Vector2? size;

    private protected override Bounds ShownBounds => throw new NotImplementedException();

    internal override void Draw(Painter painter) => throw new NotImplementedException();
}
