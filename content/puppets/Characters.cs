namespace Brondelix.Content.Puppets;

/// Everyone who moves.
public static class Characters
{
    [Lasting] static readonly Dictionary<string, Skeleton> skeletons = new();

    /// The live one, with the clips that are baked.
    public static Skeleton SkeletonOf(string name)
    {
        if (!skeletons.TryGetValue(name, out var skeleton)) skeletons[name] = skeleton = Cast.Make(name).MakeSkeleton(name);
        return skeleton;
    }
}
