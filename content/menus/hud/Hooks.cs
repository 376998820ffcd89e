namespace Brondelix.Content;

/// The words in which things that hang are written: places are measured from a hook, to the right and down.
static class Hooks
{
    /// Without a size it is a point, and clips can move, turn and scale what hangs on it.
    public static SceneObject Hook(this SceneObject parent, string name, float x = 0, float y = 0, float width = 0, float height = 0) =>
        new SceneObject(name, parent.Transform).With<CanvasRect>(r => r.HangAt(0, 1, new(x, -y)).Size = new(width, height));

    /// By its upper left corner.
    public static SceneObject Strip(this SceneObject parent, string art, float x, float y, float width, float height) =>
        parent.Hook(Path.GetFileName(art), x, y, width, height).Stretched(art);

    /// By its pivot.
    public static Image Pin(this SceneObject parent, string art, float x = 0, float y = 0, float size = 1)
    {
        var image = parent.Hook(Path.GetFileName(art), x, y).Picture(art).Get<Image>();
        var (box, drawn) = (image.Box, image.PreferredSize);
        box.Pivot = image.sprite.pivot / image.sprite.pixelsPerUnit * Image.UnitsOfSprite / drawn;
        (box.Size, box.AnchoredPlace) = (drawn * size, new(x, -y));
        return image;
    }

    /// The room in a tube.
    public static SceneObject Inside(this SceneObject tube) => tube.Part("Inside").Inset(6, 3.8f, 4, 3.8f);

    /// Empty at first.
    public static Image Filled(this SceneObject inside, string art, float emptyAt = 0, float lastDrop = 0.16f)
    {
        var image = inside.Part(Path.GetFileName(art)).Stretched(art).Get<Image>();
        (image.fillAmount, image.Enabled) = (emptyAt, false);
        image.Object.With<Juice>(j => (j.image, j.emptyAt, j.lastDrop) = (image, emptyAt, lastDrop));
        return image;
    }

    /// Life that was just lost: it can fade.
    public static Image Lost(this SceneObject inside, float emptyAt = 0, float lastDrop = 0.16f) =>
        inside.Filled("hud/juice-lost", emptyAt, lastDrop).Object.With<CanvasGroup>().Get<Image>();

    /// Plays a clip in the time of play whenever it appears.
    public static SceneObject Moves(this SceneObject o, Clip clip) => o.With<ClipPlayer>(p => p.clip = clip);

    /// Plays its clips when it is asked to.
    public static ClipPlayer Knows(this SceneObject o, params Clip[] clips) =>
        o.Put<ClipPlayer>(p => (p.playsAtOnce, p.clip, p.clips) = (false, clips[0], [.. clips[1..]]));

    /// It turns pale while a hero's middle is in this area.
    public static SceneObject Pales(this SceneObject o, float x, float y, float width, float height) =>
        o.With<SeeThrough>(s => (s.group, s.area) = (o.Add<CanvasGroup>(), o.Hook("Covered", x, y, width, height).Get<CanvasRect>()));

    /// The same for all of it, and also before foes and buttons over things.
    public static SceneObject Pales(this SceneObject o) => o.With<SeeThrough>(s => (s.group, s.area, s.sparesAll) = (o.Add<CanvasGroup>(), o.Get<CanvasRect>(), true));

    /// Things can fly to it.
    public static FlightGoal Goal(this SceneObject o, ClipPlayer catcher = null)
    {
        var inLevel = new SceneObject("In the level", o.Transform).Transform;
        o.With<MoveInFrontOfGameCamera>(m => (m.uiPosition, m.toMove, m.moveZ) = (o.Transform, inLevel, true));
        return o.Put<FlightGoal>(g => (g.inLevel, g.catcher) = (inLevel, catcher));
    }
}
