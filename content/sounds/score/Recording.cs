namespace Brondelix.Content.Sounding;

/// A long sound for both ears: a tune, or what a place sounds like.
public abstract class Recording
{
    static readonly string[] tools = ["Take", "Material", "Room"];

    public virtual string Name => GetType().Name;

    /// In samples of each channel.
    public abstract int Length { get; }

    /// All that its sound depends on, but for the tools that every sound is made with: values, and files by their path.
    public abstract object[] Sources { get; }

    /// Left and right in turn.
    public abstract float[] Play();

    /// Played and packed anew only when a source has changed.
    public AudioClip Clip() => new()
    {
        Name = Name,
        channels = 2,
        sampleCount = Length,
        song = Pack.Cached(Pack.HashOf(["recording 2", .. Sources, Project.SongPress, .. tools.Select(tool => Project.File($"sounds/{tool}.cs"))]), () => SongPress.Pack(Play())),
    };
}
