namespace Brondelix.Content;

/// Clips that move the parts of menus. Each is for an object that rests in the middle of its parent.
public static class MenuMotions
{
    /// A window falls from a little above, tilted, and settles. It needs a canvas group.
    public static readonly Clip Fall = new ObjectClip("Fall", 0.3f)
        .Place("", (0, 0, 20, Ease.In), (0.14f, 0, -4), (0.22f, 0, 1.5f), (0.3f, 0, 0))
        .Turn("", (0, 2), (0.16f, -0.7f), (0.3f, 0))
        .Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 0, Ease.Out), (0.1f, 1));

    /// A figure on the upper edge of a menu's box hops just after the box has fallen into place.
    public static readonly Clip Bounce = new ObjectClip("Bounce", 0.5f)
        .Place("", (0, 0, 0), (0.14f, 0, -3, Ease.Out), (0.28f, 0, 14, Ease.In), (0.4f, 0, 0), (0.5f, 0, 0))
        .Scale("", (0, 1, 1), (0.14f, 1.05f, 0.94f), (0.26f, 0.97f, 1.04f), (0.41f, 1.04f, 0.95f), (0.5f, 1, 1));

    /// A list unrolls, or a page appears. The object needs a canvas group.
    public static readonly Clip Unroll = new ObjectClip("Unroll", 0.16f)
        .Place("", (0, 0, 14, Ease.Overshoot), (0.16f, 0, 0))
        .Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 0, Ease.Out), (0.08f, 1));

    /// A veil falls over the game. It needs a canvas group.
    public static readonly Clip Dim = new ObjectClip("Dim", 0.15f).Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 0), (0.15f, 1));

    /// Nudges the seed that points at a row.
    public static readonly Clip Point = new ObjectClip("Point", 0.8f, loops: true).Place("", (0, -2.5f, 0), (0.4f, 2.5f, 0));

    /// Slides in from `x` and `y` units away, goes 6 units too far, and comes back.
    public static Clip Slide(float x, float y)
    {
        var beyond = Unit(new Vector2(x, y)) * -6;
        return new ObjectClip("Slide", 0.25f).Place("", (0, x, y, Ease.Out), (0.17f, beyond.X, beyond.Y), (0.25f, 0, 0));
    }

    /// Adds the four clips that `StateClips` plays. `goTo` fills each of them: it gets the empty clip,
    /// whether the control is on at the end of the clip, and the seconds until then.
    public static SceneObject ShowsStateOf(this SceneObject o, Selectable control, float seconds, Func<ObjectClip, bool, float, Clip> goTo)
    {
        const float AtOnce = 0.001f;
        var names = o.Add<StateClips>();
        names.control = control;
        return o.With<ClipPlayer>(p => (p.unscaled, p.autoplay, p.clips) =
            (true, false, [Make(names.on, true, seconds), Make(names.off, false, seconds), Make(names.onAtRest, true, 0), Make(names.offAtRest, false, 0)]));

        Clip Make(string name, bool isOn, float time) => goTo(new(name, time + AtOnce), isOn, time);
    }
}
