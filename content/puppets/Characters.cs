using System.Collections.Concurrent;

namespace Brondelix.Content.Puppets;

/// The skeletons of everyone who moves.
public static class Characters
{
    [KeepOnReset] static readonly ConcurrentDictionary<string, Lazy<Skeleton>> skeletons = new();

    /// Returns a character's skeleton with all its clips. The frames that the game shows are baked from them.
    public static Skeleton SkeletonOf(string name) => skeletons.GetOrAdd(name, static name => new(() => Cast.Make(name).MakeSkeleton(name))).Value;
}
