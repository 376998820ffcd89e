namespace Brondelix.Content;

/// Help for players who are stuck. While all heroes are beaten, buttons at the lower right let players skip the level or ask the heroes what to do.
/// Each hero then gives advice, such as to try again.
public static class SkipLevelHud
{
    const float TagWidth = 400, Spacing = 304;

    public static void AddTo(PlayerUI ui)
    {
        var dialog = Dialog(ui.Object.Part("Skip dialog").Off());
        ui.mobileSkipWindowButton = ui.interfaceGO.Part("Skip offer").InLowerRightCorner().Off();
        var offer = ui.mobileSkipWindowButton.Sliding(TagWidth, 0);
        var skip = Offer(offer, "Skip/Offer", ActionId.Heavy_Attack, 130);
        skip.Calls(skip.Add<ShowSkipLevelWindow>(), nameof(ShowSkipLevelWindow.ButtonShow));
        AddAdviceButton(offer, dialog);
        ui.mobileLightSkipWindowButton = ui.interfaceGO.Part("Light skip offer").InLowerRightCorner().Off();
        AddAdviceButton(ui.mobileLightSkipWindowButton.Sliding(TagWidth, 0), dialog);
    }

    static void AddAdviceButton(SceneObject parent, SkipDialogsUI dialog)
    {
        var tag = Offer(parent, "Skip/Ask", ActionId.Select, 52);
        tag.Calls(tag.Add<OpenSkipDialog>(o => (o.dialog, o.action) = (dialog, ActionId.Select)), nameof(OpenSkipDialog.Open));
    }

    static SceneObject Offer(SceneObject parent, string term, int action, float y)
    {
        var tag = parent.Part(term).Put(-14 - TagWidth / 2, y, TagWidth, 76, from: 1, level: 0).PointerButton();
        tag.Part("Paper").Stretched("hud/hint");
        tag.Part("Button").Put(66, 2, 50, 50, from: 0).Glyph(action);
        tag.Part("Words").Inset(116, 12, 24, 8).Words(term, 28, side: TextAlignment.Left);
        return tag;
    }

    static SkipDialogsUI Dialog(SceneObject root)
    {
        var dialog = root.Add<SkipDialogsUI>();
        root.With<Modal>(m => m.onDismissed = [new(dialog, nameof(dialog.Leave))]);
        root.Part("Veil").With<CanvasGroup>().Plays(MenuMotions.Dim).Veil(0.72f);
        (dialog.buttonsFolder, dialog.confirmationWindowPrefab) = (root.Part("Heroes"), Popups.Question);
        var falls = dialog.buttonsFolder.Falling();
        falls.Part("Board").Put(0, 172, 460, 104).Turned(-1).Board("Skip/Title");
        dialog.characterButtons =
            [.. Puppets.Cast.Heroes.Select((hero, place) =>
                Advice(falls.Part(hero).Put((place - 1.5f) * Spacing, -160, Spacing - 14, 250), hero, place))];
        return dialog;
    }

    static SkipDialogsButton Advice(SceneObject card, string hero, int place)
    {
        var button = card.Add<SkipDialogsButton>();
        card.PointerButton().Calls(button, nameof(button.PressButton)).Part("Paper").Paper();
        button.characterPortrait = card.Part("Face").Put(0, 30, 156, 156, level: 1).Portrait(1.45f);
        button.portraitSprite = [HeroPanels.Face(hero), HeroPanels.Face(Seedlings.Of(hero))];
        button.text = card.Part("Words").Inset(26, 52, 26, 62).Words("", 29).Get<LocalizedText>();
        card.Part("Button").Put(0, 16, 60, 60, level: 0).Glyph(SkipDialogsUI.ActionOf(place));
        return button;
    }
}
