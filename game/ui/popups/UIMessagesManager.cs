/// A strip of paper that tells one line of news, such as that a pad has gone. A new message takes the place of the old one.
public class UIMessagesManager : SingletonNoEdit<UIMessagesManager>
{
    const string Category = "UIMessages";
    const float FadeTime = 0.5f;            // real seconds

    public enum InfoIconType { None = 0, Warning = 1, Error = 2, Good = 3, PadGood = 4, PadError = 5 }

    public class InfoIcon
    {
        public InfoIconType iconType;
        public Sprite iconSprite, iconSpritePS4, iconSpriteXboxOne, iconSpriteSwitch;
    }

    public SceneObject uiMessageHandler;
    public Image background, infoIcon;
    public Text text;
    public InfoIcon[] infoIconLink = [];
    public string i2CatName = Category;     // the category that holds the messages' terms

    CanvasGroup canvasGroup;
    int messageIndex;
    bool isShown;
    Routine showMessage, waitBeforeHiding;

    public override void OnWake()
    {
        base.OnWake();
        if (uiMessageHandler != null) canvasGroup = uiMessageHandler.Get<CanvasGroup>();
    }

    /// Shows a message for `duration` real seconds, and returns its number.
    public static int StartShowingMessage(string message, float duration, bool translateBefore, InfoIconType iconType)
    {
        int number = StartShowingMessage(message, translateBefore, iconType);
        if (singleton != null) singleton.waitBeforeHiding = TavikUtility.RunAfterWithCoroutine(singleton, () => HideMessage(number), duration, unscaled: true);
        return number;
    }

    /// Shows a message until it is hidden by its number, which this returns.
    public static int StartShowingMessage(string message, bool translateBefore, InfoIconType iconType) =>
        singleton != null ? singleton.Show(message, translateBefore, iconType) : 0;

    /// Does nothing if another message has already replaced this one.
    public static void HideMessage(int messageIndex)
    {
        if (!IsShown(messageIndex)) return;
        singleton.isShown = false;
        singleton.FadeTo(0);
    }

    /// Whether the message is still shown: neither hidden nor replaced.
    public static bool IsShown(int messageIndex) => singleton != null && singleton.isShown && singleton.messageIndex == messageIndex;

    public static bool IsAnyShown => singleton != null && singleton.isShown;

    public static void HideMessageInstant()
    {
        if (singleton == null) return;
        singleton.StopFades();
        singleton.isShown = false;
        singleton.uiMessageHandler.SetActive(false);
    }

    /// Returns the message's text in the player's language.
    public static string Translate(string message) =>
        Languages.TryTranslate($"{(singleton != null ? singleton.i2CatName : Category)}/{message}", out string translated) ? translated : "No message found";

    public static Sprite GetApplicationCorrectSprite(InfoIcon info)
    {
        var own = App.Platform switch
        {
            Platform.PS4 => info.iconSpritePS4,
            Platform.XboxOne => info.iconSpriteXboxOne,
            Platform.Switch => info.iconSpriteSwitch,
            _ => null,
        };
        return own != null ? own : info.iconSprite;
    }

    int Show(string message, bool translateBefore, InfoIconType iconType)
    {
        if (translateBefore) message = Translate(message);
        if (text != null) text.text = message;
        if (infoIcon != null) ShowIcon(iconType == InfoIconType.None ? null : Array.Find(infoIconLink, each => each.iconType == iconType));
        if (canvasGroup != null) canvasGroup.alpha = 0;
        FadeTo(1);
        uiMessageHandler.SetActive(false);      // so that it slides in again
        uiMessageHandler.SetActive(true);
        isShown = true;
        return ++messageIndex;
    }

    void ShowIcon(InfoIcon icon)
    {
        infoIcon.Object.Active = icon is not null && icon.iconSprite != null;
        if (infoIcon.Object.Active) infoIcon.sprite = GetApplicationCorrectSprite(icon);
    }

    void FadeTo(float alpha)
    {
        StopFades();
        showMessage = TavikAnimation.CrossFadeAlphaCanvasGroup(this, canvasGroup, alpha, FadeTime, unscaleTime: true);
    }

    void StopFades()
    {
        waitBeforeHiding.Stop();
        showMessage.Stop();
    }
}
