using System.Collections.Concurrent;

namespace Brondelix.Content.Puppets;

/// Everyone who moves.
public static class Characters
{
    [Lasting] static readonly ConcurrentDictionary<string, Lazy<Skeleton>> skeletons = new();

    /// The live one, with the clips that are baked.
    public static Skeleton SkeletonOf(string name) => skeletons.GetOrAdd(name, static name => new(() => Cast.Make(name).MakeSkeleton(name))).Value;
}
