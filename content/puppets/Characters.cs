namespace Brondelix.Content.Puppets;

/// Everyone who moves, baked into the frames that the game shows.
public class Characters : ContentPart
{
    [Lasting] static readonly Dictionary<string, Skeleton> skeletons = new();

    public override void Add(Pack pack)
    {
        foreach (string name in Cast.Heroes) pack.Baked(SkeletonOf(name), Hero.Of(name));
        foreach (string name in Cast.Creatures)
            pack.Baked(SkeletonOf(name), Template(name).Shows(name)
                .Tuned<CustomAnimator>(c => c.bonesToSave = [.. c.bonesToSave, "head", .. ((Creature)Cast.Make(name)).Carries]));
    }

    /// The live one, with the clips that are baked.
    public static Skeleton SkeletonOf(string name)
    {
        if (!skeletons.TryGetValue(name, out var skeleton)) skeletons[name] = skeleton = Cast.Make(name).MakeSkeleton(name);
        return skeleton;
    }
}
