using static CharacterSpecificTrigger;

namespace Brondelix.Content;

/// Stones with the face of the one hero who can use them. Each stands on the ground, and its face is awake while it can be used.
public static class Crests
{
    const float StandDistance = 4.5f;                   // units from the stone's middle to where its hero stands

    /// When the stone's hero uses it, a block blows up. The level sets this block in `toDestroyOnActivate`.
    public static SceneObject Plain(TriggerType hero) => Stone<CharacterSpecificTrigger>("Crest", hero);

    /// A stone that folds Yestin into a paper bird, which has to flap.
    public static SceneObject Folding() => Stone<PaperBirdTrigger>("FoldingCrest", TriggerType.Yestin)
        .Child("Swallow", o => o.At(0, 7.6f, 0.66f).Turned(90).Scaled(0.6f, 0.6f).Drawn("statues/swallow").Sways(degrees: 8, seconds: 2));

    public static SceneObject Stone<T>(string name, TriggerType hero, float glyphAt = 10.5f) where T : CharacterSpecificTrigger, new()
    {
        var (awake, asleep) = (Face("Awake", Color.White, 1.3f), Face("Asleep", Heroes.Unlit, 0));
        return Template(name).Serves<T>(hero, StandDistance, glyphAt)
            .Child("Stone", o => o.At(0, 0, 0.7f).Drawn("finds/crest"))
            .Child("Glow", o => o.At(0, 4.1f, 0.69f).Glows())
            .Child("Face", o => o.At(0, 4.05f, 0.68f).Scaled(1.3f, 1.3f).WithFaceOf(hero))
            .WithAvailabilityClips<T>(awake, asleep);

        static Clip Face(string name, Color tint, float glow) => new ObjectClip(name, 0.1f).Tint("Face", (0, tint)).Scale("Glow", (0, glow, glow));
    }

    /// Makes the object useful to one hero: near it, he is shown a button to press. He then uses the object from `aside` units to its left.
    public static SceneObject Serves<T>(this SceneObject o, TriggerType hero, float aside, float glyphAt) where T : CharacterSpecificTrigger,
        new() => o.OnLayer(Layers.LevelDesign)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(14, 6), new(0, 3), true))
        .Child("Glyph", glyph => glyph.At(0, glyphAt, -1).Scaled(2.6f, 2.6f))
        .With<T>(t =>
        {
            (t.triggerType, t.mask, t.glyphPlace) = (hero, LayerMask.Of(Layers.Player), o.Transform.Find("Glyph").Object);
            (t.animHorizontalOffset, t.directionAtAnimBegin) = (-aside, 1);
        });

    /// Sets how the object looks while it can be used, and while it can't.
    public static SceneObject WithAvailabilityClips<T>(this SceneObject o, Clip available, Clip resting) where T : CharacterSpecificTrigger => o
        .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([available, resting], false))
        .Tuned<T>(t => (t.socleAnimation, t.toPlayOnAvailable, t.toPlayOnNotAvailable) = (t.Get<ClipPlayer>(), available, resting));

    public static SceneObject WithFaceOf(this SceneObject o, TriggerType hero) =>
        o.With<SpriteRenderer>(s => s.sprite = HeroPanels.Face(Puppets.Cast.Heroes[(int)hero]));
}
