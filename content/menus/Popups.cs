using Brondelix.Content.Puppets;
using static UIMessagesManager;

namespace Brondelix.Content;

/// Windows and papers that appear over a menu or the game: a question, a message, a line of news, a note.
public static class Popups
{
    const float Width = 640, Height = 350;

    /// The template of all questions.
    public static readonly SceneObject Question = MakeQuestion();

    static SceneObject MakeQuestion()
    {
        var root = Template("ConfirmWindow").Inset(0, 0, 0, 0).With<Modal>().With<Afterimage>(a => a.drift = default);
        var window = root.Add<InGameConfirmWindow>();
        var shade = root.Part("Shade").Add<CanvasGroup>();
        window.background = shade.Object.Part("Veil").Veil(0.8f).With<CanvasGroup>().Plays(MenuMotions.Dim).Get<Image>();
        var place = root.Part("Window").Put(0, -56, Width, Height);
        root.With<OpensBesidePause>(b => (b.window, b.place, b.shade) = (place.Get<CanvasRect>(), new(PausePages.SheetX, -4), shade));
        var sheet = place.Falling();
        Onlooker(sheet, "Yestin", -196, -92, 1);
        sheet.Part("Paper").Paper();
        Onlooker(sheet, "Rasko", 222, -8, -1);
        window.titleText = sheet.Part("Title").Put(0, -70, Width - 130, 76, level: 1).Words("", 44, Palette.Crimson).Get<Text>();
        window.descriptionText = AddText(sheet.Part("Description").Put(0, 20, Width - 70, 88));
        var answers = Answers(sheet);
        window.answers = answers.Add<CanvasGroup>();
        window.confirmButton = Answer(answers, "Yes", "icons/tick", window, nameof(window.ConfirmButtonDown)).GetBelow<Text>(true);
        window.cancelButton = Answer(answers, "No", "icons/cross", window, nameof(window.CancelButtonDown)).GetBelow<Text>(true);
        foreach (var button in answers.GetAllBelow<Button>(true)) button.Object.WithoutPressSound().Get<Button>().takesSubmit = false;
        return root;
    }

    static void Onlooker(SceneObject sheet, string hero, float x, float y, float facing) =>
        sheet.Part(hero).Put(x, y, 10, 10, level: 1).Part("Bounces").Plays(MenuMotions.Bounce).Part("Figure").ShowsOnCanvas(hero, "Idle").Scaled(0.7f * facing, 0.7f);

    static Text AddText(SceneObject o)
    {
        var text = o.Words("", 27).Get<Text>();
        text.lineHeight = 1;
        return text;
    }

    static SceneObject Answers(SceneObject sheet) => sheet.Part("Answers").Put(0, 88, 0, 0, level: 0).With<Row>(r => r.gap = 42);

    static SceneObject Answer(SceneObject answers, string word, string icon, Component window, string method)
    {
        var tag = answers.TagButton("UI_MENU/ControlRemapper/" + word, 250, 80, icon, 40).Calls(window, method);
        tag.GetBelow<Text>(true).side = TextAlignment.Center;
        return tag;
    }

    public static void AddMessage(SceneObject hud)
    {
        var message = hud.Part("Message").Add<OnlineWindowUI>();
        var window = message.onlineWindow = message.Object.Part("Window")
            .With<Modal>(m => (m.closesOnCancel, m.onDismissed) = (true, [new(message, nameof(OnlineWindowUI.BackPressed))])).Off();
        message.background = window.Part("Veil").With<CanvasGroup>(g => g.alpha = 0.8f).Veil(0).Get<Image>();
        message.sheet = window.Part("Sheet").Put(0, 0, Width, 290).With<CanvasGroup>(g => g.alpha = 0).Get<CanvasGroup>();
        var sheet = message.sheet.Object.Falling().Paper();
        message.text = AddText(sheet.Part("Text").Put(0, 54, Width - 130, 120));
        (message.text.size, message.text.color.A, message.localizeText) = (32, 0, message.text.Get<LocalizedText>());
        var answers = Answers(sheet);
        message.okButton = Answer(answers, "Ok", "icons/tick", message, nameof(OnlineWindowUI.OkButtonPressed));
        message.yesButton = Answer(answers, "Yes", "icons/tick", message, nameof(OnlineWindowUI.YesButtonPressed));
        message.noButton = Answer(answers, "No", "icons/cross", message, nameof(OnlineWindowUI.NoButtonPressed));
    }

    /// Returns the group that can hide the banner.
    public static CanvasGroup AddNewsBanner(SceneObject hud)
    {
        const float Height = 78;
        var news = hud.Part("News").Add<UIMessagesManager>();
        news.uiMessageHandler = news.Object.Part("Banner").Put(0, StoryHud.Margin + Height / 2, 620, Height, level: 0).With<CanvasGroup>().Off();
        var strip = news.uiMessageHandler.Sliding(0, 220).PaperStrip();
        news.uiMessageHandler.AsNotice(strip, Height).hangsAtTop = true;
        news.background = strip.Transform.Find("Strip").Get<Image>();
        news.infoIcon = strip.Part("Icon").Put(52, 2, 58, 58, from: 0).Picture("icons/pad").Get<Image>();
        news.text = strip.Part("Text").Inset(90, 12, 40, 8).Words(null, 27).Get<Text>();
        news.infoIconLink =
        [
            Icon(InfoIconType.Warning, "foe"), Icon(InfoIconType.Error, "cross"), Icon(InfoIconType.Good, "tick"),
            Icon(InfoIconType.PadGood, "pad"), Icon(InfoIconType.PadError, "pad-lost"),
        ];
        return news.Object.Add<CanvasGroup>();

        static InfoIcon Icon(InfoIconType type, string art) => new() { iconType = type, iconSprite = Drawings.Art("icons/" + art) };
    }

    /// Lines of news. On the title screen, they appear to the right of the menu buttons; over results, between the level's name and the rank.
    /// Returns the group that can hide them.
    public static CanvasGroup AddToasts(SceneObject hud)
    {
        const float Height = 86;
        var toasts = hud.Part("Toasts").Add<ToastManager>();
        toasts.messageStrip = toasts.Object.Part("Toast").Put(48, StoryHud.Margin + Height / 2, 456, Height, level: 0)
            .With<Afterimage>(a => (a.seconds, a.drift) = (0.2f, new(0, -50))).Off();
        var paper = toasts.messageStrip.Sliding(0, -90).PaperStrip();
        toasts.messageStrip.AsNotice(paper, Height);
        toasts.text = paper.Part("Text").Inset(22, 11, 22, 10).Words(null, 31).Get<Text>();
        return toasts.Object.Add<CanvasGroup>();
    }
}
