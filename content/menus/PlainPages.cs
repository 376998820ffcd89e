using Brondelix.Content.Puppets;
using static AdditionalMenuData;
using static AssetBundleCustomManager;
using static ChangeImgDependingOnDevice;
using static InputVisual.GlyphEntry;

namespace Brondelix.Content;

/// Two pages of the pause that fill the screen: what the buttons do, and tunes to listen to.
public sealed class PlainPages : ContentPart
{
    const float GlyphX = 90;
    const string MoveList = "Adv_MoveListMenu", Musician = "Adv_MusicianMenu";

    static readonly (int action, string name)[] moves =
    [
        (ActionId.Move_Horizontal, "Run"), (ActionId.Jump, "Jump"), (ActionId.Attack, "Attack"), (ActionId.Heavy_Attack, "HeavyAttack"),
        (ActionId.DashButton, "Dash"), (ActionId.Grab, "Grab"), (ActionId.PowerUp, "Power"), (ActionId.Change_Player, "ChangeHero"),
    ];

    static readonly (string sound, string name, string icon)[] tunes =
    [
        ("Menu_Start_EnterGame", "Dusk", "power"), ("CharacterChooserStartGame", "SettingOut", "play"),
        ("_Evt_Fight_Jingle_End", "Victory", "new"), ("UI_Scroll_Unlocked", "Found", "scroll"),
    ];

    public static AdditionalMenuData[] Catalogue => [Entry(AdditionalMenuType.MoveList, MoveList), Entry(AdditionalMenuType.Musician, Musician)];

    static AdditionalMenuData Entry(AdditionalMenuType type, string name) => new() { menuType = type, assetbundletype = AssetBundleType.Specific, bundleName = name };

    public override void Add(Pack pack)
    {
        foreach (var page in new[] { Page(MoveList, "UI_MENU/MoveList", "Rasko", Moves), Page(Musician, "UI_MENU/Musician", "Yestin", Tunes) })
            pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, page.Name), page);
    }

    static void Moves(SceneObject sheet, PlainPageUI page)
    {
        for (int i = 0; i < moves.Length; i++)
            Move(sheet.Part(moves[i].name).Put(i % 2 == 0 ? -206 : 206, 132 - i / 2 * 84, 396, 72).Stretched("menu/row"), moves[i], 52);
    }

    /// The same in small, one under the other.
    public static SceneObject MoveColumn(SceneObject o)
    {
        o.Put(0, 0, 400, 430);
        for (int i = 0; i < moves.Length; i++) Move(o.Part(moves[i].name).Put(0, 188 - i * 52, 400, 50), moves[i], 46);
        return o;
    }

    static void Move(SceneObject row, (int action, string name) move, float size)
    {
        if (move.action == ActionId.Move_Horizontal) BothWays(row, size);
        else row.Part("Glyph").Put(GlyphX, -1, size, size, from: 0).Glyph(move.action);
        row.Part("Name").Inset(178, 8, 14, 8).Words("Moves/" + move.name, 28, side: TextSide.Left);
    }

    // One stick, or two keys.
    static void BothWays(SceneObject row, float size)
    {
        Add(0, GlyphType.Normal, DisplayType.Joystick);
        Add(-31, GlyphType.Negative, DisplayType.Keyboard);
        Add(31, GlyphType.Positive, DisplayType.Keyboard);

        void Add(float x, GlyphType way, DisplayType device)
        {
            var glyph = row.Part("Glyph").Put(GlyphX + x, -1, size, size, from: 0).Glyph(ActionId.Move_Horizontal, isAxis: true).Get<ChangeImgDependingOnDevice>();
            (glyph.glyphType, glyph.controllerDisplayType) = (way, device);
        }
    }

    static void Dusk(SceneObject canvas, string hero)
    {
        canvas.Part("Sky").With<Image>(i => i.sprite = Drawings.Art("orchard/sky/1-sky"));
        foreach (var (art, y) in new[] { ("3-hills-far", 430f), ("5-hills-near", 350f), ("6-meadow", 230f) })
        {
            var band = canvas.Part(art).Picture("orchard/sky/" + art).Get<Image>();
            var size = band.PreferredSize * (1760 / band.PreferredSize.X);
            band.Object.Put(0, y - size.Y / 2, size.X, size.Y, level: 0);
        }
        canvas.Part("Veil").Veil(0.5f);
        canvas.Part(hero).Put(-516, -318, 10, 10).Dances(hero, "Idle", 0.72f);
    }

    static void Tunes(SceneObject sheet, PlainPageUI page)
    {
        var column = sheet.Part("Tunes").Put(0, -62, 0, 0).Column(16);
        foreach (var (sound, name, icon) in tunes) column.Tag("Tunes/" + name, 520, icon: "icons/" + icon).Get<SelectableSounds>().used = sound;
        page.firstSelected = column.GetBelow<Button>(true);
    }

    // It brings its own camera: the title has none that could be borrowed.
    static SceneObject Page(string name, string title, string hero, Action<SceneObject, PlainPageUI> fill)
    {
        var root = Template(name);
        var page = root.Add<PlainPageUI>();
        var eye = new SceneObject("Camera", root.Transform).At(0, 0, -100).With<CameraTargetEditor>().Add<Camera>();
        (eye.depth, eye.background) = (40, Palette.Dusk);
        var canvas = page.menuGameObject = new SceneObject("Canvas", root.Transform)
            .With<Canvas>(c => (c.camera, c.Kind) = (eye, CanvasKind.BeforeCamera)).With<CanvasScaler>(s => s.showsAll = true).With<CanvasGroup>();
        Dusk(canvas, hero);
        foreach (float x in new[] { -150f, 150 }) canvas.Part("Cord").Put(x, 400, 12, 440).Stretched("menu/rope");
        var sheet = canvas.Part("Sheet").Put(0, -18, 900, 460).Paper();
        canvas.Part("Board").Put(0, 256, 460, 104).Turned(-1).Board(title);
        fill(sheet, page);
        var back = canvas.Tag("UI_MENU/Back").Put(-150, 54, 250, 66, from: 1, level: 0).Quiet().Calls(page, nameof(page.GoBack));
        canvas.Part("Glyph").Put(-296, 52, 48, 48, from: 1, level: 0).Glyph(ActionId.MenuCancel).Get<CanvasRect>().Pivot = new(1, 0.5f);
        if (page.firstSelected == null) page.firstSelected = back.Get<Button>();
        return root;
    }
}
