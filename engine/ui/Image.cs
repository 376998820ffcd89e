namespace Brondelix.Engine;

public enum ImageKind
{
    Simple,
    Sliced,         // the sprite's borders keep their size
    Filled,         // only a part of the image is shown
}

/// The way in which a filled image fills up.
public enum FillDirection { Right, Left, Up, Down, Clockwise, Counterclockwise }

/// Shows a sprite or a whole texture, such as a camera's picture, in its rectangle.
public sealed class Image : Graphic
{
    public Sprite? sprite;
    public Texture? texture;                // shown when there is no sprite; without either, the area has a plain colour
    public ImageKind kind;
    public float fillAmount = 1;            // 0 shows nothing, 1 all
    public FillDirection fillDirection;
    public float fillStartAngle = 90;       // degrees at which a round filling begins
    public bool keepsAspect;                // as large as fits without stretching
    public float borderScale = 1;           // for a sliced image: scales its borders, so that a small image can have thin ones

    /// Canvas units for each unit of a sprite.
    public const float UnitsPerSpriteUnit = 40;

    record struct Appearance(Texture? Texture, Rect Area, Rect Uv, FillDirection FillDirection, float FillAmount, float FillStartAngle);

    readonly Mesh mesh = new() { Name = "Image" };
    Appearance appearance;
    SlicedMesh? sliced;

    public override Vector2 PreferredSize =>
        sprite != null ? sprite.Size * UnitsPerSpriteUnit : texture != null ? texture.Size : Vector2.Zero;

    private protected override Bounds ShownBounds
    {
        get
        {
            var area = Area;
            return new Bounds(area.Center.WithZ(0), area.Size.WithZ(0)).Transformed(Transform.Matrix);
        }
    }

    internal override void Paint(Painter painter, float pixelsPerUnit)
    {
        var area = ShownArea;
        var tint = color.WithAlpha(Math.Clamp(color.A, 0, 1));
        if (tint.A == 0 || area.Width <= 0 || area.Height <= 0) return;
        var shown = sprite != null ? sprite.texture : texture;
        if (kind == ImageKind.Sliced && sprite != null)
        {
            sliced ??= new();
            var corner = area.Min + sprite.pivot / sprite.rect.Size * area.Size;
            float units = UnitsPerSpriteUnit * borderScale;
            var place = Matrix4x4.CreateScale(units) * Transform.Matrix;
            painter.Draw(sliced.GetMesh(sprite, area.Size / units, corner / units), PaintMaterial, shown, place, tint);
            return;
        }
        var uv = sprite != null ? new Rect(sprite.rect.Min / sprite.texture.Size, sprite.rect.Size / sprite.texture.Size) : new Rect(0, 0, 1, 1);
        var look = new Appearance(shown, area, uv, fillDirection, kind == ImageKind.Filled ? Math.Clamp(fillAmount, 0, 1) : 1, fillStartAngle);
        if (look.FillAmount == 0) return;
        if (look != appearance) FilledMesh.Make(mesh, area, uv, look.FillAmount, fillDirection, fillStartAngle);
        appearance = look;
        painter.Draw(mesh, PaintMaterial, shown, Transform.Matrix, tint);
    }

    Rect ShownArea
    {
        get
        {
            var area = Area;
            var content = PreferredSize;
            if (!keepsAspect || content.X <= 0 || content.Y <= 0) return area;
            return Rect.Around(area.Center, content * MathF.Min(area.Width / content.X, area.Height / content.Y));
        }
    }
}
