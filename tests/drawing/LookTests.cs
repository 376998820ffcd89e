using Brondelix.Content;
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;
using Plane = Brondelix.Content.Plane;

/// Draws the same land in the light of different places, and compares the pixels.
public class LookTests : GameTest, IClassFixture<PixelTests.Card>
{
    const int Size = 64;

    readonly PixelTests.Card card;
    readonly SceneObject eye;

    public LookTests(PixelTests.Card card)
    {
        this.card = card;
        card.Enter();
        Painter.Current = card.Painter;
        (Screen.Width, Screen.Height) = (Size, Size);
        var sheets = new[] { (4000f, 1000f, "#e0905a"), (400, 100, "#6a9a5a"), (20, 0.5f, "#4060c0") }.Select(each =>
        {
            var paint = new Material("Scenery") { Color = Color.Hex(each.Item3) };
            return Place("Sheet", 0, -each.Item1 / 2, each.Item2).With<MeshRenderer>(m => (m.SharedMesh, m.SharedMaterial) = (Brondelix.Content.Cloud.Sheet(20000, each.Item1), paint));
        }).ToList();
        Assert.Equal(3, sheets.Count);
        Ambience.Dusk.fogSetting.fogZ ??= new();            // the game's build fills in missing values like this one; here, the test must do it
        eye = new SceneObject("Eye").At(0, 0, Plane.CameraZ);
        LevelCamera.AddCamera(eye);
        Place("Look").With<ArtSettingScene>(s => (s.defaultArtSetting, s.foregroundDistance) = (Ambience.Dusk, -13)).With<ArtSettingManager>();
    }

    public override void Dispose()
    {
        card.Leave();
        base.Dispose();
    }

    byte[] Picture(float x)
    {
        eye.At(x, 0, Plane.CameraZ);
        GameLoop.RunFrame(0.0001);
        return Brondelix.Desktop.ScreenPicture.Read(card.Window.Gl);
    }

    [WindowFact]
    public void TheSameLandLooksDifferentInEachOfFourLights()
    {
        ArtSetting[] looks = [Ambience.Dusk, Ambience.Night, Ambience.Rain, Ambience.Embers];
        foreach (var (place, look) in looks.Index()) Place(look.Name, 1000 * place).With<ArtSettingSphere>(zone => zone.artsetting = look);
        var pictures = looks.Index().Select(each => Picture(1000 * each.Index)).ToList();
        for (int a = 0; a < pictures.Count; a++)
            for (int b = 0; b < a; b++) Assert.True(Difference(pictures[a], pictures[b]).mean > 12, $"{looks[a].Name} looks like {looks[b].Name}");
    }

    // The land is the same wherever the camera is: only the light changes.
    [WindowFact]
    public void LightChangesWithoutAVisibleStep()
    {
        const int most = 5;                         // how much a colour value, from 0 to 255, may change from one frame to the next
        foreach (var (look, x) in new[] { (Ambience.Night, 0f), (Ambience.BlueDepth, 100), (Ambience.Stage, 190) })
            Place(look.Name, x).With<ArtSettingSphere>(zone => (zone.artsetting, zone.main, zone.blend) = (look, 30, 60));
        var soft = Template("Soft").With<ArtSetting>(a => (a.enableBlur, a.backBlurIteration, a.backBlurOffset, a.blurMultiplier) = (true, 6, 12, 0.5f)).With<FogSetting>();
        Place("Soft", 60, 0, -1).With<ArtSettingSphere>(zone => (zone.artsetting, zone.main, zone.blend) = (soft.Get<ArtSetting>(), 10, 70));
        var last = Picture(-110);
        last = Picture(-110);
        for (float x = -110; x < 300; x += 0.5f)
        {
            var now = Picture(x);
            Assert.True(Difference(now, last).largest <= most, $"The picture jumps by {Difference(now, last).largest} at {x}");
            last = now;
        }
    }

    static (double mean, int largest) Difference(byte[] a, byte[] b)
    {
        long sum = 0;
        int largest = 0;
        for (int i = 0; i < a.Length; i++)
        {
            int apart = Math.Abs(a[i] - b[i]);
            (sum, largest) = (sum + apart, Math.Max(largest, apart));
        }
        return (sum / (double)a.Length, largest);
    }
}
