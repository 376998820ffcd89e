namespace Brondelix.Content;

/// The surfaces of menus: paper for words, wood for titles, cords for things that hang.
public static class MenuSurfaces
{
    const float TabHeight = 70, TabWidth = 170;

    /// A page of the menus that fades away when another takes its place. It is hidden until it is shown.
    public static SceneObject Page(this SceneObject parent, string name) => parent.Part(name).With<Afterimage>().Off();

    /// Returns a part that falls into place when the object appears. Put everything into it that should fall.
    public static SceneObject Falling(this SceneObject o) => o.Part("Falls").With<CanvasGroup>().Plays(MenuMotions.Fall);

    /// Returns a part that slides in from `x` and `y` units away when the object appears.
    public static SceneObject Sliding(this SceneObject o, float x, float y) => o.Part("Slides").Plays(MenuMotions.Slide(x, y));

    public static SceneObject Paper(this SceneObject o) => o.Stretched("menu/paper", stopsPointer: true);

    /// A torn strip for a line of news, with a shadow that lifts it off other paper.
    public static SceneObject PaperStrip(this SceneObject o)
    {
        o.Part("Shadow").Inset(-22, -28, -22, -16).Stretched("menu/glow").Get<Image>().color = new(0.12f, 0.08f, 0.6f, 0.42f);
        o.Part("Strip").Stretched("hud/hint");
        return o;
    }

    /// A wooden board with a title.
    public static SceneObject Board(this SceneObject o, string term, float size = 52)
    {
        o.Stretched("menu/board").Part("Title").Inset(50, 14, 38, 14).LightWords(term, size);
        return o;
    }

    /// Two cords from above the screen, with a board near the top. Returns the column of menu buttons that hangs below the board.
    public static SceneObject Hanger(this SceneObject parent, string title, float x, float length = 700)
    {
        var hanger = parent.Part("Hanger").Put(x, -360, 352, 720, from: 0, level: 1).Sliding(0, 120);
        foreach (float side in new[] { -116f, 116 }) hanger.Part("Cord").Put(side, (120 - length) / 2, 12, length + 120, level: 1).Stretched("menu/rope");
        hanger.Part("Board").Put(0, -66, 330, 104, level: 1).Turned(1.2f).Board(title);
        return hanger.Part("Tags").Put(0, -129, 0, 0).Column(12);
    }

    /// Turns the object into a sheet with leaves on its upper edge as tabs, and returns a page for each tab.
    public static SceneObject[] TabPages(this SceneObject o, params string[] terms)
    {
        var tabs = o.Add<Tabs>();
        var behind = o.Part("Behind");
        o.Part("Paper").Paper();
        tabs.tabs = new Tabs.Tab[terms.Length];
        for (int i = 0; i < terms.Length; i++)
        {
            float x = 80 + TabWidth / 2 + i * (TabWidth - 4);
            var tab = tabs.tabs[i] = new() { behindLook = behind.Part(terms[i]).Put(x, 17, TabWidth - 10, TabHeight - 8, 0, 1).Stretched("menu/tab") };
            tab.behindLook.Part("Words").Inset(20, 12, 20, 16).Words(terms[i], 23, Palette.Brown);
            var leaf = o.Part(terms[i]).Put(x, 19, TabWidth, TabHeight, 0, 1).PointerButton().Calls(tabs, nameof(Tabs.Open), i);
            (tab.button, tab.openLook) = (leaf.Get<Button>(), leaf.Part("Open").Stretched("menu/tab-selected"));
            tab.openLook.Part("Seam").Put(0, 4, TabWidth - 20, 7, level: 0).With<Image>(image => (image.color, image.takesPointer) = (Palette.Cream, false));
            tab.openLook.Part("Words").Inset(20, 14, 20, 16).Words(terms[i], 26);
            tab.page = o.Part("Page").With<CanvasGroup>().Plays(MenuMotions.Unroll);
        }
        o.Part("Previous").Put(46, 24, 46, 46, 0, 1).Glyph(ActionId.MenuTriggerLeft);
        o.Part("Next").Put(116 + terms.Length * (TabWidth - 4), 24, 46, 46, 0, 1).Glyph(ActionId.MenuTriggerRight);
        return [.. tabs.tabs.Select(tab => tab.page)];
    }

    /// The line at the lower right that shows what the buttons do.
    public static SceneObject Help(this SceneObject parent, params (int action, string term)[] hints)
    {
        var line = parent.Part("Help").With<Row>(r => r.gap = 22);
        line.Get<CanvasRect>().AnchorAt(1, 0, new(-24, 6));
        foreach (var (action, term) in hints)
        {
            var hint = line.Part(term).Put(0, 0, 0, 0).With<Row>(r => r.gap = 6);
            hint.Part("Glyph").Put(0, 0, 48, 48).Glyph(action);
            var text = hint.Part("Fitted").Put(0, 0, 0, 0).With<Row>(r => r.resizesChildren = true).Part("Words").Put(0, 0, 0, 0).LightWords(term, 24).Get<Text>();
            (text.wraps, text.smallestSize) = (false, 0);
        }
        return line;
    }

    /// Makes a hint in this line work as a button, for players who have only a mouse or fingers.
    public static SceneObject ClickableHint(this SceneObject line, string term, Component reader, string whenPointed)
    {
        // The hint can't be found by its path: its name is a term with a slash, and in a path, slashes separate names.
        var hint = Enumerable.Range(0, line.Transform.ChildCount).Select(i => line.Transform.Child(i).Object).First(hint => hint.Name == term);
        hint.PointerButton().Calls(reader, whenPointed);
        return line;
    }

    /// A note that explains once what a menu is for. It covers everything until somebody has read it.
    public static SceneObject Note(this SceneObject canvas, string words, Component reader, string onceRead)
    {
        var note = canvas.Part("Note").With<Afterimage>().With<CanvasGroup>().Off();
        note.Part("Veil").Veil(0.6f);
        var sheet = note.Part("Sheet").Put(0, 10, 720, 300).Falling().Paper();
        sheet.Part("Words").Inset(70, 110, 70, 46).Words(words, 32).Get<Text>().lineHeight = 1.05f;
        sheet.Part("Continue").Put(0, 62, 320, 74, level: 0).PointerButton().Calls(reader, onceRead).LitTag("UI_MENU/Continue");
        return note;
    }
}
