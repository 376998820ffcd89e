using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// The faces of speakers, in a bundle of their own that is loaded only while they talk.
public sealed class Speakers(string bundle)
{
    public const string Quince = "Quince", Mash = "Mash", Worm = "Worm";
    public const string Snail = "Snail";
    public const string StopVoicesEvent = "Voice_Stop"; // the event that ends all talk

    readonly Dictionary<string, Sprite> faces = new();

    public static string VoiceOf(string speaker) => "Voice_" + speaker;

    /// Returns a copy of the speaker's face. The copy goes into the bundle and is unloaded with it, but the HUD still needs the original.
    public Sprite FaceOf(string speaker)
    {
        if (faces.TryGetValue(speaker, out var face)) return face;
        var drawn = Puppets.Cast.Heroes.Contains(speaker) ? HeroPanels.Face(speaker) : Drawings.Art("speakers/" + speaker.ToLowerInvariant());
        return faces[speaker] =
            new() { Name = speaker, texture = drawn.texture, rect = drawn.rect, pivot = drawn.pivot, pixelsPerUnit = drawn.pixelsPerUnit, mesh = drawn.mesh };
    }

    /// Packs all faces that `FaceOf` has returned into their bundle.
    public void AddTo(Pack pack) => pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, bundle), [.. faces.Values]);
}
