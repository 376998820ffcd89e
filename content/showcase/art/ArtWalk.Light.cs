using Tavik.Visual;

namespace Brondelix.Content;

// Stretches of land that look alike, each in the light of another place. A bell on the stretch switches this light off and on.
public sealed partial class ArtWalk
{
    const float GladeWidth = 150;               // units of each stretch

    Action[] LightStations =>
    [
        () => ShowAmbience(Ambience.Dusk), () => ShowAmbience(Ambience.Night), () => ShowAmbience(Ambience.Grove), () => ShowAmbience(Ambience.Rain),
        () => ShowAmbience(Ambience.BlueDepth), () => ShowAmbience(Ambience.Embers), () => ShowAmbience(Ambience.Stage), Lightning, Haze, SoftFigures,
    ];

    void ShowAmbience(ArtSetting look)
    {
        float x = Station(GladeWidth, look.Name, "ring to switch it");
        GrowTree(x + 28, 0, twisted: true);
        GrowTree(x + 96, 0);
        Lantern(x + 52, 15);
        Bough(GroundKit.Orchard, x + 62, 7, 18);
        if (look != Ambience.Dusk) AddSwitchBell(x + 10, [Ambience.Zone(look, x + GladeWidth / 2, 12, GladeWidth * 0.78f).Get<ArtSettingSphere>()]);
    }

    /// A bell that switches things off and on again. While they are off, their plain copies are shown, if there are any.
    static void AddSwitchBell(float x, EngineObject[] targets, params EngineObject[] plain)
    {
        var bell = When(Bell(x)).Tuned(s => s.toggle = true).ThenOff(Place("Lever").Add<EnableActivable>(e => (e.references, e.startActive) = (targets, true)));
        if (plain.Length > 0) bell.Then(Place("Plain").Add<EnableActivable>(e => e.references = plain));
    }

    // Lightning that flashes by itself, and again whenever the bell rings.
    void Lightning()
    {
        float x = Station(GladeWidth, "Lightning", "ring for more");
        var flash = Template("Lightning").With<ArtSetting>(a =>
        {
            (a.enableExposure, a.exposure, a.enableLensFilter, a.topColor) = (true, 1.25f, true, Color.Hex("#e8f0ff58"));
            (a.duration, a.blendCurve) = (0.9f, Curve.Through(new(0, 0), new(0.06f, 1), new(0.2f, 0.2f), new(0.28f, 0.9f), new(1, 0)));
        }).Get<ArtSetting>();
        var storm = Ambience.Zone(flash, x + GladeWidth / 2, 12, GladeWidth * 0.6f, z: -1);
        storm.With<AnimateArtSettingIntensity>(a =>
        {
            a.speed = 0.2f;
            a.intensity.Clear();
            foreach (float time in new[] { 0.3f, 0.36f, 1.2f })
                foreach (var (after, strength) in new[] { (0f, 0f), (0.01f, 1), (0.05f, 0) }) a.intensity.Add(new(time + after, strength));
        });
        When(Bell(x + 40))
            .Then(Place("Flash")
                .Add<ArtSettingActivable>(a => (a.artsetting, a.actionType) = (flash, ArtSettingActivable.ArtSettingActivationType.DirectAutoKill)));
    }

    void Haze()
    {
        float x = Station(GladeWidth, "Haze", "ring: it lifts");
        Ambience.Zone(Ambience.Rain, x + GladeWidth / 2, 12, GladeWidth * 0.78f);
        SceneObject Thins(string name, float to) => Place(name).With<AnimateFogMaskDuringTime>(fog => (fog.duration, fog.fogAlphaGlobal) = (2, to));
        When(Bell(x + 40)).Tuned(s => s.toggle = true).Then(Thins("Clear", 0).SwitchedOn()).ThenOff(Thins("Hazy", 1).SwitchedOn(), after: 0);
    }

    // A figure that belongs to the background for a while is as blurred as the background.
    void SoftFigures()
    {
        float x = Station(GladeWidth, "Far away", "ring: the second one is");
        Ambience.Zone(Ambience.Rain, x + GladeWidth / 2, 12, GladeWidth * 0.78f);
        Put(Dummy.Make(), x + 50);
        var second = Put(Dummy.Make(), x + 62);
        When(Bell(x + 40)).Tuned(s => s.toggle = true).Then(Place("Far").Add<SetToBlurTargetActivable>(far => far.references = [second]));
    }
}
