namespace Brondelix.Engine;

/// The state that an animator's layer is in.
public struct StateInfo
{
    public string Name, Tag;
    public int Hash;                               // of the name
    public float Length;                           // seconds
    public float NormalizedTime;                   // passes of the clip so far: 1.5 is the middle of the second one
    public bool Loops;

    public static readonly StateInfo None = new() { Name = "", Tag = "" };

    public readonly bool IsName(string name) => Name == name;
    public readonly bool IsTag(string tag) => Tag == tag;
}

/// A clip that a layer is playing, and its weight.
public record struct ClipInfo(Clip Clip, float Weight)
{
    public readonly string Name => Clip.Name;
    public readonly float Length => Clip.length;
    public readonly int Id => Clip.Id;
}

/// A clip of an animator's graph and its replacement, if it has one.
public record struct ClipPair(Clip Original, Clip? Replacement);
