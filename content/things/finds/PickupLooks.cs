using Tavik.Visual;

namespace Brondelix.Content;

/// Effects for pickups and the things around them: they can glow, rock, and play a clip when they are switched on or off.
public static class PickupLooks
{
    [KeepOnReset] static readonly Material shine = FarScenery.Shine(1);

    /// Draws a glow, 10 units wide.
    public static SceneObject Glows(this SceneObject o) =>
        o.With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial) = (Drawings.Art("orchard/things/glow"), shine));

    /// Rocks from side to side while on screen.
    public static SceneObject Sways(this SceneObject o, float degrees, float seconds) => o.With<AnimateRotate>(r =>
        (r.z, r.amplitude, r.speed) = (new(new CurveKey(0, -1), new(0.5f, 1), new(1, -1)), degrees, 1 / seconds));

    public static ClipActivable WithOnOffClips(this SceneObject o, Clip on, string onSound, Clip off, string offSound)
    {
        var player = o.Add<ClipPlayer>(p => (p.clips, p.autoplay) = ([on, off], false));
        return o.Add<ClipActivable>(a => (a.player, a.onClip, a.onSound, a.offClip, a.offSound) = (player, on.Name, onSound, off.Name, offSound));
    }
}
