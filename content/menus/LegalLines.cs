namespace Brondelix.Content;

/// A line with links to the pages that nobody reads, and the page that they open.
static class LegalLines
{
    static readonly PageReader reader = Reader();

    /// The page covers the whole of `screen`, and its back button steps aside for it.
    public static SceneObject Hang(PlayerUI ui, SceneObject screen, SceneObject line, SceneObject back, float size, Color color)
    {
        var pages = ui.userAgreementOption = screen.Add<UserAgreementOption>();
        (pages.rectRef, pages.optionBackButton, pages.reader) = (screen.Part("Pages").Get<CanvasRect>(), back, reader);
        var text = line.Words("Legal/Links", size, color).Get<Text>();
        text.takesPointer = true;
        return line.With<HyperLinkHandler>(h => h.hyperLinkCopyrigth = text);
    }

    static PageReader Reader()
    {
        var root = Template("Page reader").Inset(0, 0, 0, 0).With<CanvasGroup>(g => g.alpha = 0).Off();
        var page = root.Add<PageReader>();
        root.With<Modal>(m => (m.leavesOnCancel, m.leavesOnPressOutside, m.onDismissed) = (true, true, [new(page, nameof(page.Close))]));
        root.Part("Veil").Veil(0.6f);
        var sheet = root.Part("Sheet").Put(0, 0, 760, 470).Paper();
        (page.sheet, page.text) = (root.Get<CanvasGroup>(), sheet.Part("Text").Inset(52, 112, 52, 40).Words(null, 27, side: TextSide.Left).Get<Text>());
        page.text.lineHeight = 1.15f;
        sheet.Tag("UI_MENU/Back", 230, 66).Put(0, 56, 230, 66, level: 0).Quiet().Calls(page, nameof(page.Close));
        return page;
    }
}
