namespace Brondelix.Content;

/// Everything by others that players get with the game, and its licences.
public static class ThirdPartyWorks
{
    public sealed record Work(string Name, string Author, string Licence);

    /// The libraries, by the names of their packages.
    public static readonly Work[] Libraries =
    [
        new("Aether.Physics2D", "Nikolaos Kastellanos", "MS-PL"),
        new("Concentus", "Logan Stromberg", "BSD"),
        new("ppy.SDL3-CS", "ppy Pty Ltd", "MIT"),
        new("Silk.NET.OpenGL", ".NET Foundation and contributors", "MIT"),
        new("SkiaSharp", "Microsoft", "MIT"),
        new("System.Formats.Nrbf", "Microsoft", "MIT"),
    ];

    /// The code inside those libraries, and the runtime under all of it.
    public static readonly Work[] Dependencies =
    [
        new("SDL", "Sam Lantinga and contributors", "zlib"),
        new("Skia", "Google", "BSD"),
        new(".NET", ".NET Foundation and contributors", "MIT"),
    ];

    public static readonly Work[] Fonts =
    [
        new("Nunito", "The Nunito Project Authors", "SIL OFL 1.1"),
        new("Noto Sans CJK", "Adobe", "SIL OFL 1.1"),
    ];
}
