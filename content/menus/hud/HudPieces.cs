namespace Brondelix.Content;

/// The methods by which hanging things are built: places are measured from a hook, to the right and down.
static class HudPieces
{
    /// A new hook. Without a size it is a point, and clips can move, turn and scale everything that hangs on it.
    public static SceneObject PartFromTopLeft(this SceneObject parent, string name, float x = 0, float y = 0, float width = 0, float height = 0) =>
        new SceneObject(name, parent.Transform).With<CanvasRect>(r => r.AnchorAt(0, 1, new(x, -y)).Size = new(width, height));

    /// A stretched drawing, placed by its upper left corner.
    public static SceneObject StretchedPicture(this SceneObject parent, string art, float x, float y, float width, float height) =>
        parent.PartFromTopLeft(Path.GetFileName(art), x, y, width, height).Stretched(art);

    /// A drawing in its own proportions, placed by its pivot.
    public static Image Pin(this SceneObject parent, string art, float x = 0, float y = 0, float size = 1)
    {
        var image = parent.PartFromTopLeft(Path.GetFileName(art), x, y).Picture(art).Get<Image>();
        var (box, drawn) = (image.Box, image.PreferredSize);
        box.Pivot = image.sprite.pivot / image.sprite.pixelsPerUnit * Image.UnitsPerSpriteUnit / drawn;
        (box.Size, box.AnchoredPosition) = (drawn * size, new(x, -y));
        return image;
    }

    /// The inside of a tube, for its juice.
    public static SceneObject Inside(this SceneObject tube) => tube.Part("Inside").Inset(6, 3.8f, 4, 3.8f);

    /// The juice in a tube, empty at first.
    public static Image AddJuice(this SceneObject inside, string art, float emptyAt = 0, float lastDrop = 0.16f)
    {
        var image = inside.Part(Path.GetFileName(art)).Stretched(art).Get<Image>();
        (image.fillAmount, image.Enabled) = (emptyAt, false);
        image.Object.With<GaugeFill>(j => (j.image, j.emptyFill, j.smallestFill) = (image, emptyAt, lastDrop));
        return image;
    }

    /// Adds the juice that shows how much life was just lost. This juice can fade.
    public static Image AddLostLife(this SceneObject inside, float emptyAt = 0, float lastDrop = 0.16f) =>
        inside.AddJuice("hud/juice-lost", emptyAt, lastDrop).Object.With<CanvasGroup>().Get<Image>();

    /// Plays a clip whenever the object appears; the clip stops in a pause.
    public static SceneObject PlaysInGameTime(this SceneObject o, Clip clip) => o.With<ClipPlayer>(p => p.clip = clip);

    /// Adds clips that play only when they are asked for.
    public static ClipPlayer WithClips(this SceneObject o, params Clip[] clips) =>
        o.Add<ClipPlayer>(p => (p.autoplay, p.clip, p.clips) = (false, clips[0], [.. clips[1..]]));

    /// Makes the object turn pale while a hero is behind this area.
    public static SceneObject FadesNearHeroes(this SceneObject o, float x, float y, float width, float height) =>
        o.With<SeeThrough>(s => (s.group, s.area) = (o.Add<CanvasGroup>(), o.PartFromTopLeft("Covered", x, y, width, height).Get<CanvasRect>()));

    /// Makes the object turn pale while any part of it covers a hero, a foe, or the sign of a button to press in the level.
    public static SceneObject FadesNearHeroes(this SceneObject o) => o.With<SeeThrough>(s => (s.group, s.area, s.revealsAll) = (o.Add<CanvasGroup>(), o.Get<CanvasRect>(), true));

    /// Makes the object a goal that things can fly to.
    public static FlightGoal AsFlightGoal(this SceneObject o, ClipPlayer catcher = null)
    {
        var inLevel = new SceneObject("In the level", o.Transform).Transform;
        o.With<MoveInFrontOfGameCamera>(m => (m.uiPosition, m.toMove, m.moveZ) = (o.Transform, inLevel, true));
        return o.Add<FlightGoal>(g => (g.pointInLevel, g.catcher) = (inLevel, catcher));
    }
}
