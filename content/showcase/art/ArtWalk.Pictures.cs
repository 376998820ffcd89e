using Tavik.Visual;

namespace Brondelix.Content;

// A clear patch in the haze, a photo booth, and a picture that fades in slowly.
public sealed partial class ArtWalk
{
    Action[] PictureStations => [Clearing, PhotoBooth, SlowSign];

    // A patch of clear air that stays in one place. A clip thins the haze around the patch, and thickens it again.
    void Clearing()
    {
        float x = Station(GladeWidth, "Clearing", "ring: it breathes");
        Ambience.Zone(Ambience.Rain, x + GladeWidth / 2, 12, GladeWidth * 0.78f);
        var breath = new ObjectClip("Breath", 4, true).Field<AnimateFogMask>("", nameof(AnimateFogMask.fogAlphaGlobal), (0, 1), (2, 0.4f), (4, 1));
        var clearing = Place("Clearing").With<AnimateFogMask>(fog => (fog.fogMask, fog.fogAlphaGlobal) = (new(World(x + 75, 8), 0.6f, 0.2f), 1))
            .With<ClipPlayer>(p => p.clip = breath);
        var closes = Place("Closes").With<AnimateFogMaskDuringTime>(fog => fog.duration = 1);
        When(Bell(x + 40)).Tuned(s => s.toggle = true).Then(clearing.SwitchedOn()).ThenOff(closes.SwitchedOn(), after: 0);
    }

    // One camera films the clouds, another films the heroes in the booth. The photo shows the heroes in front of the clouds.
    void PhotoBooth()
    {
        const int width = 320, height = 240;
        const float away = 40, justBehind = 0.15f;          // units from the cameras to the booth; units that can be seen behind the booth, too few to show the land
        float x = Station(90, "Photo booth", "stand before the sheet");
        Camera Eye(string name, float at, float y, int order) => At(name, at, y, -away)
            .Add<Camera>(c => (c.fieldOfView, c.far, c.depth, c.target) = (24, 5000, order, new Picture(width, height) { Name = name }));
        var far = Eye("Elsewhere", 2196, 20, -20);                 // looks at the clouds
        var near = Eye("Booth", x + 30, 7, -19);
        (near.clear, near.far) = (CameraClear.Nothing, away + justBehind);
        near.Object.With<BackgroundFromRT>(b => b.cameraBackground = far);
        At("Frame", x + 62, 20.6f, 0.45f)
            .With<MeshRenderer>(m =>
                (m.SharedMesh, m.color, m.SharedMaterial) = (Cloud.Sheet(21.2f, 16.2f), Color.Hex("#573a6b"), new("Sprite") { Name = "Frame" }));
        At("Photo", x + 62, 20, 0.4f)
            .With<MeshRenderer>(m =>
                (m.SharedMesh, m.texture, m.SharedMaterial) = (Cloud.Sheet(20, 15), near.target, new("Sprite") { Name = "Photo" }));
    }

    void SlowSign()
    {
        float x = Station(50, "Slowly", "ring: it comes");
        var sign = At("Picture", x + 26, 9, 0.3f).With<CanvasRect>(r => r.Size = new(12, 9)).With<CanvasGroup>()
            .With<Image>(i => i.sprite = Drawings.Art("orchard/things/lantern"));
        sign.With<FadeAlphaOnEnable>(f => (f.canvasGroup, f.duration) = (f.Get<CanvasGroup>(), 2));
        When(Bell(x + 10)).Tuned(s => s.toggle = true).Then(sign.SwitchedOn());
    }
}
