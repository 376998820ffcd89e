namespace Brondelix.Content.Puppets;

/// A drawing as a puppet's part: its size and the point it turns about, in the units of its file, y down.
public record Cutout(Sprite Sprite, Vector2 Size, Vector2 Pivot)
{
    public static Cutout Of(string art)
    {
        var sprite = Drawings.Art(art);
        float scale = sprite.pixelsPerUnit / Drawing.UnitsPerWorldUnit;
        return new(sprite, sprite.rect.Size / scale, new Vector2(sprite.pivot.X, sprite.rect.Height - sprite.pivot.Y) / scale);
    }

    /// Its part of the texture, 0 to 1 from the lower left.
    public Rect Area
    {
        get
        {
            var size = Sprite.texture.Size;
            return new(Sprite.rect.X / size.X, Sprite.rect.Y / size.Y, Sprite.rect.Width / size.X, Sprite.rect.Height / size.Y);
        }
    }
}
