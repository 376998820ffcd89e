namespace Brondelix.Content;

/// The methods by which screens are built, in units of a canvas of 1280 by 720:
/// `page.Part("Name").Put(0, 120, 300, 60).Words("UI_MENU/Continue", 30)`. Each returns the part that it worked on.
public static class MenuPieces
{
    /// A new child that covers its parent.
    public static SceneObject Part(this SceneObject parent, string name) => new SceneObject(name, parent.Transform).With<CanvasRect>(r => r.FillParent());

    /// Covers its parent up to these margins; negative ones reach beyond.
    public static SceneObject Inset(this SceneObject o, float left, float bottom, float right, float top)
    {
        var box = o.GetOrAdd<CanvasRect>().FillParent();
        (box.OffsetMin, box.OffsetMax) = (new(left, bottom), new(-right, -top));
        return o;
    }

    /// Places the middle of the part `x` and `y` units from a point of its parent: `from` 0 is the left edge, 1 the right; `level` 0 the lower, 1 the upper.
    public static SceneObject Put(this SceneObject o, float x, float y, float width, float height, float from = 0.5f, float level = 0.5f)
    {
        var box = o.GetOrAdd<CanvasRect>().AnchorAt(from, level, new(x, y));
        (box.Pivot, box.Size) = (new(0.5f), new(width, height));
        return o;
    }

    public static SceneObject Picture(this SceneObject o, string art) =>
        o.With<Image>(i => (i.sprite, i.keepsAspect, i.takesPointer) = (Drawings.Art(art), true, false));

    /// A drawing whose middle stretches and whose borders don't.
    public static SceneObject Stretched(this SceneObject o, string art, bool stopsPointer = false) =>
        o.With<Image>(i => (i.sprite, i.kind, i.takesPointer) = (Drawings.Art(art), ImageKind.Sliced, stopsPointer));

    /// Darkens everything behind it, and keeps the pointer away from that.
    public static SceneObject Veil(this SceneObject o, float alpha) => o.With<Image>(i => i.color = Palette.Dusk.WithAlpha(alpha));

    /// Makes the object catch clicks and touches, without showing anything.
    public static SceneObject Touchable(this SceneObject o) => o.With<Image>(i => i.color = Color.Clear);

    /// Dark words, to be read on paper. They change with the language, and shrink if they don't fit, at most to half their size.
    /// Without a term, code sets the text.
    public static SceneObject Words(this SceneObject o, string term, float size, Color? color = null, TextAlignment side = TextAlignment.Center)
    {
        o.With<Text>(t =>
            (t.size, t.smallestSize, t.lineHeight, t.color, t.outlineWidth, t.side, t.takesPointer) =
                (size, size / 2, 0.85f, color ?? Palette.Ink, 0, side, false));
        return term is null ? o : o.With<LocalizedText>(l => l.Term = term);
    }

    /// Light, outlined words, to be read on wood and over the game.
    public static SceneObject LightWords(this SceneObject o, string term, float size, TextAlignment side = TextAlignment.Center)
    {
        var text = o.Words(term, size, Palette.Cream, side).Get<Text>();
        (text.outlineWidth, text.outlineColor) = (0.13f, Palette.Plum);
        return o;
    }

    /// Places its children one below the other, from its upper edge down, and makes it as high as they need.
    public static SceneObject Column(this SceneObject o, float gap, float margin = 0)
    {
        o.GetOrAdd<CanvasRect>().AnchorAt(0.5f, 1, o.Get<CanvasRect>().AnchoredPosition);
        return o.With<Row>(r => (r.isColumn, r.gap, r.margin) = (true, gap, new(0, margin, 0, margin)));
    }

    /// Plays a clip whenever the object appears, even in a pause.
    public static SceneObject Plays(this SceneObject o, Clip clip) => o.With<ClipPlayer>(p => (p.clip, p.unscaled) = (clip, true));

    /// An animator with a clip for each state. It begins in the first.
    public static SceneObject Animated(this SceneObject o, bool unscaled, params (string name, Clip clip)[] states)
    {
        var graph = new AnimatorGraph { Name = o.Name };
        var layer = graph.Layer(o.Name);
        foreach (var (name, clip) in states) layer.State(name, clip);
        return o.With<Animator>(a => (a.graph, a.unscaled) = (graph, unscaled));
    }

    /// Makes the button call this method.
    public static SceneObject Calls(this SceneObject o, Component target, string method, object argument = null)
    {
        o.Get<Button>().onClick.Add(new(target, method, argument));
        return o;
    }
}
