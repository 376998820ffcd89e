using System.Collections.Concurrent;

namespace Brondelix.Content.Puppets;

/// The skeletons of everyone who moves.
public static class Characters
{
    [KeepOnReset] static readonly ConcurrentDictionary<string, Lazy<Skeleton>> skeletons = new();

    /// Returns the live skeleton, with the clips from which the game's frames are baked.
    public static Skeleton SkeletonOf(string name) => skeletons.GetOrAdd(name, static name => new(() => Cast.Make(name).MakeSkeleton(name))).Value;
}
