using Brondelix.Desktop;
using SkiaSharp;

/// A film that is unpacked on another thread and drawn by the real renderer.
public class ShownFilms : GameTest, IClassFixture<PixelTests.Card>
{
    const int Size = 64, Count = 12;

    readonly PixelTests.Card card;

    public ShownFilms(PixelTests.Card card)
    {
        this.card = card;
        card.Enter();
        Painter.Current = card.Painter;
        (Screen.Width, Screen.Height) = (Size, Size);
    }

    public override void Dispose()
    {
        card.Leave();
        base.Dispose();
    }

    // A film whose upper half grows lighter from picture to picture, while the lower one stays black.
    static Film Dawn()
    {
        byte[][] pictures = [.. Enumerable.Range(0, Count).Select(i =>
        {
            using var picture = new SKBitmap(Size, Size);
            picture.Erase(SKColors.Black);
            picture.Erase(new((byte)(i * 20), (byte)(i * 20), (byte)(i * 20)), new(0, 0, Size, Size / 2));
            return picture.Encode(SKEncodedImageFormat.Webp, 90).ToArray();
        })];
        int end = 0;
        return new() { width = Size, height = Size, picturesPerSecond = 30, pictureEnds = [.. pictures.Select(each => end += each.Length)], pictureBytes = [.. pictures.SelectMany(each => each)], song = new() };
    }

    [WindowFact]
    public void EveryPictureIsShownUprightAndInOrder()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        (camera.isOrthographic, camera.orthographicHalfHeight, camera.Transform.Position) = (true, 1, new(0, 0, -10));
        var screen = new SceneObject("Screen").Add<MeshRenderer>();
        var mesh = new Mesh();
        mesh.SetQuad(0, new(-1, -1, 2, 2), new(0, 0, 1, 1), Color.White);
        mesh.FitBounds();
        (screen.SharedMesh, screen.SharedMaterial) = (mesh, new Material("Sprite"));
        var player = screen.Object.Add<FilmPlayer>();
        player.film = Dawn();
        player.Play();
        var seen = new List<int>();
        for (int frame = 0; frame < Count * 2; frame++)
        {
            GameLoop.RunFrame(1 / 60.0);
            var pixels = ScreenPicture.Read(card.Window.Gl);
            Assert.InRange(pixels[(Size * 10 + Size / 2) * 4], 0, 6);
            seen.Add((int)MathF.Round(pixels[(Size * 50 + Size / 2) * 4] / 20f));
        }
        Assert.Equal(Enumerable.Range(0, Count), seen.Distinct());
    }
}
