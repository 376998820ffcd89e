namespace Brondelix.Engine;

/// What an animator's layer is doing.
public struct StateInfo
{
    public string Name, Tag;
    public int Hash;                               // of the name
    public float Length;                           // seconds
    public float NormalizedTime;                   // whole numbers are passes; it grows past 1
    public bool Loops;

    public static readonly StateInfo None = new() { Name = "", Tag = "" };

    public readonly bool IsName(string name) => Name == name;
    public readonly bool IsTag(string tag) => Tag == tag;
}

/// A clip that a layer plays now, and how much it counts.
public record struct ClipInfo(Clip Clip, float Weight)
{
    public readonly string Name => Clip.Name;
    public readonly float Length => Clip.length;
    public readonly int Id => Clip.Id;
}

/// A clip of an animator's graph, and what it plays in its place, if anything.
public record struct ClipPair(Clip Original, Clip? Replacement);
