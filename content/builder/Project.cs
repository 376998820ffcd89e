namespace Brondelix.Content;

/// Where the sources and the build lie.
public static class Project
{
    /// The top folder of the repository: drawings, sounds and texts are read from below it.
    public static string Root { get; } = FindRoot();

    public static string Build => Path.Combine(Root, "build");

    /// Where the whole game is built.
    public static string Content => Path.Combine(Build, "content");

    /// The code that packs sounds and songs: when it changes, they are made again.
    internal static string SoundPackerSource => Path.Combine(Root, "engine/sound/SoundPacker.cs");
    internal static string SongCodecSource => Path.Combine(Root, "engine/sound/SongCodec.cs");

    /// The whole path of a file of the content folder: Project.PathOf("sounds/step.wav").
    public static string PathOf(string path) => Path.Combine(Root, "content", path);

    static string FindRoot()
    {
        for (var at = AppContext.BaseDirectory; at is not null; at = Path.GetDirectoryName(at))
            if (System.IO.File.Exists(Path.Combine(at, "Brondelix.slnx"))) return at;
        throw new ContentException("The content can only be built inside of the repository");
    }
}
