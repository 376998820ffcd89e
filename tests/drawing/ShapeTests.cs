using Brondelix.Content;
using SkiaSharp;

public class ShapeTests : GameTest
{
    [Theory]
    [InlineData("orchard/things/lantern")]
    [InlineData("orchard/plants/fern")]
    [InlineData("orchard/plants/bellflower")]
    public void A_sprites_mesh_covers_everything_that_can_be_seen(string art)
    {
        var sprite = Drawings.Art(art);
        using var page = SKBitmap.Decode(sprite.texture.PackedImage);
        int seen = 0;
        for (int y = 0; y < sprite.rect.Height; y += 2)
            for (int x = 0; x < sprite.rect.Width; x += 2)
            {
                if (page.GetPixel((int)sprite.rect.X + x, page.Height - 1 - (int)sprite.rect.Y - y).Alpha < 8) continue;
                seen++;
                var at = (new Vector2(x + 0.5f, y + 0.5f) - sprite.pivot) / sprite.pixelsPerUnit;
                Assert.True(Covers(sprite.mesh, at), $"pixel {x} {y}");
            }
        Assert.True(seen > 500);
        float size = 0;
        for (int i = 0; i < sprite.mesh.IndexCount; i += 3) size += MathF.Abs(Area(sprite.mesh, i));
        Assert.True(size < sprite.Size.X * sprite.Size.Y * 0.95f, "the mesh is no smaller than the drawing");
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    static float Area(Mesh mesh, int triangle)
    {
        var (a, b, c) = Corners(mesh, triangle);
        return Cross(b - a, c - a) / 2;
    }

    static (Vector2, Vector2, Vector2) Corners(Mesh mesh, int triangle) =>
        (mesh.Vertices[mesh.Triangles[triangle]].Flat(), mesh.Vertices[mesh.Triangles[triangle + 1]].Flat(), mesh.Vertices[mesh.Triangles[triangle + 2]].Flat());

    static bool Covers(Mesh mesh, Vector2 at)
    {
        for (int i = 0; i < mesh.IndexCount; i += 3)
        {
            var (a, b, c) = Corners(mesh, i);
            float ab = Cross(b - a, at - a), bc = Cross(c - b, at - b), ca = Cross(a - c, at - c);
            if (ab >= -1e-4f && bc >= -1e-4f && ca >= -1e-4f || ab <= 1e-4f && bc <= 1e-4f && ca <= 1e-4f) return true;
        }
        return false;
    }

    [Fact]
    public void A_hollow_outline_is_filled_and_cuts_others_to_its_shape()
    {
        // A shape like the letter U: 30 wide and high, with a gap of 10 by 20. Its area is 900 - 200 = 700.
        var area = new Area([new(0, 0), new(30, 0), new(30, 30), new(20, 30), new(20, 10), new(10, 10), new(10, 30), new(0, 30)]);
        var mesh = Strip.Fill(new Sprite { texture = new Texture(1, 1) { wrap = TextureWrap.Repeat } }, area);
        float filled = 0, cut = 0;
        for (int i = 0; i < mesh.IndexCount; i += 3) filled += Area(mesh, i);
        Assert.Equal(700, MathF.Abs(filled), 0.1f);

        area.Cut([(new(-100, -100), default), (new(200, -100), default), (new(0, 300), default)], fan =>
        {
            for (int i = 2; i < fan.Count; i++) cut += Cross(fan[i - 1].at - fan[0].at, fan[i].at - fan[0].at) / 2;
        });
        Assert.Equal(700, cut, 0.1f);
    }

    [Fact]
    public void Soil_under_hills_twice_as_long_takes_twice_the_corners()
    {
        var sprite = new Sprite { texture = new Texture(1, 1), rect = new(0, 0, 8, 8), pivot = new(0, 8), pixelsPerUnit = 1 };
        int Corners(int length)
        {
            var hills = Enumerable.Range(0, length).Select(x => new Vector2(x, 3 * MathF.Sin(x / 8f))).ToList();
            return Strip.Along(sprite, hills.ConvertAll(at => (at, Vector2.UnitX)), inside: new Area([.. hills, new(length, -30), new(0, -30)])).VertexCount;
        }
        Assert.InRange(Corners(200), 1, 200 * 4);
        Assert.InRange(Corners(400), 1, Corners(200) * 2.1f);
    }
}
