namespace Brondelix.Content.Puppets;

/// Everyone who moves, baked into the frames that the game shows.
public class Characters : ContentPart
{
    [Lasting] static readonly Dictionary<string, Skeleton> skeletons = new();

    public override void Add(Pack pack)
    {
        foreach (string name in Cast.Everyone)
        {
            string baked = $"{name.ToLowerInvariant()}_animdata";
            pack.Bundle($"anim_data/{baked}", Bake(name, baked));
        }
    }

    /// The live one, with the clips that are baked.
    public static Skeleton SkeletonOf(string name)
    {
        if (!skeletons.TryGetValue(name, out var skeleton)) skeletons[name] = skeleton = Cast.Make(name).MakeSkeleton(name);
        return skeleton;
    }

    static AnimData Bake(string name, string baked)
    {
        var table = Making.Template(name).With<SkeletonRenderer>(s => s.skeleton = SkeletonOf(name)).With<CustomAnimator>();
        var baker = table.Get<CustomAnimator>();
        baker.ParseAllSkeletonData(out _, out _);
        baker.RegisterInitialMesh();
        baker.SerializeAllMeshes();
        return new() { Name = baked, data = baker.allAnimsData };
    }
}
