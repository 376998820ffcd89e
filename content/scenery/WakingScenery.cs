namespace Brondelix.Content;

/// Pieces of scenery that come to life one after the other, once a level triggers `WakeUp`. Places are given as in `LevelPart`.
public sealed class WakingScenery
{
    const float Length = 8;                         // seconds, within which everything must have come to life

    readonly SceneObject root;
    readonly ObjectClip clip = new("On", Length);

    public Activable WakeUp { get; }

    /// The sound comes from this place.
    public WakingScenery(string name, float x, float y, string sound)
    {
        var place = LevelPart.World(x, y);
        root = Place(name, place.X, place.Y);
        WakeUp = root.WithOnOffClips(clip, sound, new ObjectClip("Off", 0), "");
    }

    /// Makes the thing part of this scenery. The thing stays where it is in the level.
    public SceneObject Hold(SceneObject thing)
    {
        thing.Name = $"{Path.GetFileName(thing.Name)} {root.Transform.ChildCount}";        // clips find it by its path, so each name must be unique
        thing.Transform.SetParent(root.Transform);
        return thing;
    }

    /// The thing grows out of nothing until it is a little too large, and then shrinks to its own size.
    public void Pop(SceneObject thing, float time, float overshoot = 1.5f, float seconds = 0.5f)
    {
        var (path, size) = (PathOf(thing), thing.Transform.LocalScale.Flat());
        clip.Scale(path, (time, 0, 0), (time + 0.35f * seconds, overshoot * size.X, overshoot * size.Y), (time + seconds, size.X, size.Y));
        Show(thing.Scaled(0, 0), time);
    }

    public void FadeIn(SceneObject drawing, float time, float seconds = 0.9f)
    {
        var color = drawing.Get<SpriteRenderer>().color;
        clip.Tint(PathOf(drawing), (time, color.WithAlpha(0)), (time + seconds, color));
        Show(drawing, time);
    }

    public void Tint(SceneObject drawing, float time, Color color) =>
        clip.Tint(PathOf(drawing), (time, drawing.Get<SpriteRenderer>().color), (time + 0.12f, color));

    public void Show(SceneObject thing, float time) => clip.Switch(PathOf(thing.Off()), (0, false), (time, true));

    string PathOf(SceneObject thing)
    {
        if (thing.Transform.Parent == root.Transform) return thing.Name;
        return thing.Transform.Parent.Is(out var above) ? $"{PathOf(above.Object)}/{thing.Name}" : Hold(thing).Name;
    }
}
