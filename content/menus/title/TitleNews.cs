/*
 * Sets up a window over the title with three pages of news, each with a picture and a line of
 * text. AddTo makes the window and hands its parts to NewContentUI, which stays on while the
 * screen below it starts switched off.
 */
namespace Brondelix.Content;

/// Shows players who come back what is new: one page for each thing, with a picture and a line.
static class TitleNews
{
    public static void AddTo(SceneObject canvas, GameModeMenu menu)
    {
        var news = canvas.Part("News").Add<NewContentUI>();
        var screen = news.displayElement = news.Object.Part("Screen").Veil(0.5f).Off();
        // Cancelling calls TurnPage just as the button does, so both ways of going on pass through
        // the same method.
        screen.With<Modal>(m => (m.closesOnCancel, m.onDismissed) = (true, [new(news, nameof(news.TurnPage))])).With<CanvasGroup>().Plays(MenuMotions.Dim);
        var sheet = screen.Part("Sheet").Put(0, 10, 760, 470).Falling().Paper();
        news.titleLocaliseCmp = sheet.Part("Title").Put(0, -66, 660, 70, level: 1).Words("News/Map", 44, Palette.Crimson).Get<LocalizedText>();
        news.gameModeMenu = menu;
        news.updateContent = [new()
        {
            updateName = "Update01",
            contentsDescription = [Page(sheet, "News/Map", "icons/map"), Page(sheet, "News/GoOn", "icons/play"), Page(sheet, "News/Friends", "icons/new")],
        }];
        sheet.TagButton("News/Next", 250, 72, "icons/tick", 34).Put(0, 66, 250, 72, level: 0).WithoutPressSound().Calls(news, nameof(news.TurnPage))
            .Get<Button>().takesSubmit = false;
    }

    /// <summary>
    /// The term serves three times: as title, as name of the part and, with "Desc" added, as the
    /// text, so "News/Map" also needs "News/MapDesc". All pages share one place on the sheet.
    /// </summary>
    static NewContentUI.ContentDescription Page(SceneObject sheet, string term, string picture)
    {
        var page = sheet.Part(term);
        page.Part("Light").Put(0, 62, 300, 300).Picture("orchard/things/glow");
        page.Part("Picture").Put(0, 62, 130, 130).Part("Bounces").Picture(picture).Plays(MenuMotions.Bounce);
        page.Part("Words").Put(0, 150, 640, 84, level: 0).Words(term + "Desc", 27);
        return new() { titleTerm = term, content = page };
    }
}
