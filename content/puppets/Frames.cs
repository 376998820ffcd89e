namespace Brondelix.Content.Puppets;

/// The heroes, baked into the frames that the game shows. Things that hang on a hero decide which of his bones are baked.
public sealed class BakedHeroes : ContentPart
{
    public override void Add(Pack pack)
    {
        foreach (string name in Cast.Heroes) pack.Bake(Characters.SkeletonOf(name), Hero.Of(name));
    }
}

/// The creatures, baked into the frames that the game shows.
public sealed class BakedCreatures : ContentPart
{
    public override Batch Batch => Batch.Frames;

    public override void Add(Pack pack)
    {
        Parallel.ForEach(Cast.Creatures, name => Characters.SkeletonOf(name));
        foreach (string name in Cast.Creatures)
            pack.Bake(Characters.SkeletonOf(name), Template(name).Shows(name)
                .Tuned<CustomAnimator>(c => c.bonesToSave = [.. c.bonesToSave, "head", .. ((Creature)Cast.Make(name)).AttachmentBones]));
    }
}
