/*
 * Makes two separate things: `AddTo` puts a line with the player's name and the links into a page,
 * and `AddPagesTo` gives the HUD the component and the reader that go with the links. Both texts
 * of the line come from `Words`, which fits them to their content. The reader starts switched off
 * and transparent.
 */
namespace Brondelix.Content;

/// Shows who is playing, and links to the legal pages that nobody reads.
static class LegalLines
{
    const float Size = 21;

    public static SceneObject AddTo(SceneObject page, Vector2 corner)
    {
        var line = page.Part("Who plays").With<Row>(r => r.gap = 22);
        line.Get<CanvasRect>().AnchorAt(0, 0, corner);
        var name = Words(line, null);
        name.Object.With<UserInfoDisplay>(who => who.text = name);
        var links = Words(line, "Legal/Links");
        // `Words` makes a text that ignores the pointer, so without this the links would get no
        // clicks.
        links.takesPointer = true;
        links.Object.With<HyperLinkHandler>(h => h.hyperLinkCopyrigth = links);
        return line;
    }

    static Text Words(SceneObject line, string term)
    {
        // The row around the words sets their size, so both parts can start at zero. Long names
        // stay on one line.
        var text = line.Part("Fitted").Put(0, 0, 0, 0).With<Row>(r => r.resizesChildren = true).Part("Words").Put(0, 0, 0, 0).LightWords(term, Size).Get<Text>();
        (text.wraps, text.smallestSize) = (false, 0);
        return text;
    }

    /// Adds the sheet for reading the legal pages to the HUD, above the pages of all menus.
    public static void AddPagesTo(PlayerUI ui)
    {
        var pages = ui.userAgreementOption = ui.Object.Part("Small print").Add<UserAgreementOption>();
        (pages.rectRef, pages.reader) = (pages.Get<CanvasRect>(), Reader());
    }

    static PageReader Reader()
    {
        var root = Template("Page reader").Inset(0, 0, 0, 0).With<CanvasGroup>(g => g.alpha = 0).Off();
        var page = root.Add<PageReader>();
        // `page` has to exist before this, since the callback refers to it. The Back button calls
        // the same method.
        root.With<Modal>(m => (m.closesOnCancel, m.closesOnPressOutside, m.onDismissed) = (true, true, [new(page, nameof(page.Close))]));
        root.Part("Veil").Veil(0.6f);
        var sheet = root.Part("Sheet").Put(0, 0, 760, 470).Paper();
        (page.sheet, page.text) = (root.Get<CanvasGroup>(), sheet.Part("Text").Inset(52, 112, 52, 40).Words(null, 27, side: TextAlignment.Left).Get<Text>());
        page.text.lineHeight = 1.15f;
        sheet.TagButton("UI_MENU/Back", 230, 66).Put(0, 56, 230, 66, level: 0).WithoutPressSound().Calls(page, nameof(page.Close));
        return page;
    }
}
