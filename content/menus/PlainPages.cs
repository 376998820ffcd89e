using Brondelix.Content.Puppets;
using static AdditionalMenuData;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// Two pages of the pause that fill the screen: what the buttons do, and tunes to listen to.
public sealed class PlainPages : ContentPart
{
    const string MoveList = "Adv_MoveListMenu", Musician = "Adv_MusicianMenu";

    public static AdditionalMenuData[] Catalogue => [Entry(AdditionalMenuType.MoveList, MoveList), Entry(AdditionalMenuType.Musician, Musician)];

    static AdditionalMenuData Entry(AdditionalMenuType type, string name) =>
        new() { menuType = type, assetbundletype = AssetBundleType.Specific, bundleName = name };

    public override void Add(Pack pack)
    {
        foreach (var page in new[] { Page(MoveList, "UI_MENU/MoveList", "Rasko", (sheet, _) => MoveListRows.All(sheet)), Page(Musician, "UI_MENU/Musician", "Yestin", Tunes) })
            pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, page.Name), page);
    }

    // The tune of the title, and the tune of each level that was won.
    static void Tunes(SceneObject sheet, PlainPageUI page)
    {
        const int InColumn = 5;
        const float Width = 304, Height = 62, Down = 74;
        var tunes = page.Object.Part("Music").Add<TunesUI>();
        tunes.player = tunes.Object.Add<PlaylistController>();
        page.firstSelected = Tune(0, "Tunes/Dusk", "Lanterns").Get<Button>();
        foreach (var (i, stage) in Garden.Stages.Index())
        {
            string playlist = stage.Scene == "MFBoss" ? new TheatreArena().Scene : stage.Scene;        // the last level's own tune is only an echo of the Moth's
            var tag = Tune(i + 1, stage.IsMidBoss ? "Tunes/" + stage.Card.Music : stage.Term, playlist).Off();
            sheet.With<AppearsWhenLevelDone>(t => (t.level, t.thing) = (stage.Scene, tag));
        }
        sheet.Part("More").Put(0, 34, 900, 40, level: 0).Words("Tunes/More", 24, Palette.Brown);

        SceneObject Tune(int place, string term, string playlist) => sheet.TagButton(term, Width, Height, "icons/play", 26)
            .Put((place / InColumn - 1) * (Width + 6), 150 - place % InColumn * Down, Width, Height).Calls(tunes, nameof(tunes.Play), playlist);
    }

    static SceneObject Page(string name, string title, string hero, Action<SceneObject, PlainPageUI> fill)
    {
        var root = Template(name);
        var page = root.Add<PlainPageUI>();
        var canvas = page.AddCanvas();
        canvas.EveningBackground();
        canvas.Part(hero).Put(-536, -318, 10, 10).ShowsOnCanvas(hero, "Idle", 0.72f);
        foreach (float x in new[] { -110f, 190 }) canvas.Part("Cord").Put(x, 400, 12, 440).Stretched("menu/rope");
        var sheet = canvas.Part("Sheet").Put(40, -14, 1000, 504).Paper();
        canvas.Part("Board").Put(40, 276, 460, 104).Turned(-1).Board(title);
        fill(sheet, page);
        var back = canvas.TagButton("UI_MENU/Back").Put(-150, 54, 250, 66, from: 1, level: 0).WithoutPressSound().Calls(page, nameof(page.GoBack));
        canvas.Part("Glyph").Put(-296, 52, 48, 48, from: 1, level: 0).Glyph(ActionId.MenuCancel).Get<CanvasRect>().Pivot = new(1, 0.5f);
        if (page.firstSelected == null) page.firstSelected = back.Get<Button>();
        return root;
    }
}
