/// A message over everything, with no button, with OK, or with Yes and No. All other questions wait until it has gone.
public class OnlineWindowUI : SingletonNoEdit<OnlineWindowUI>
{
    const float FadeTime = 0.5f;            // real seconds

    public SceneObject onlineWindow;        // active while the window is open
    public Image background;
    public Text text;
    public LocalizedText localizeText;
    public SceneObject yesButton, noButton, okButton;
    public CanvasGroup sheet;               // the paper under the text, which fades with it

    Action yesPressed, noPressed, okPressed;
    Routine showBackground, showText;

    public static bool IsWindowActive() => singleton != null && singleton.onlineWindow != null && singleton.onlineWindow.Active;

    public static void ShowMessageWindow(string term, string paramName = null, string paramValue = null) => singleton.Show(term, paramName, paramValue, null);

    public static void ShowMessageWindow(string term, Action okPressed, string paramName = null, string paramValue = null)
    {
        singleton.okPressed = okPressed;
        singleton.Show(term, paramName, paramValue, singleton.okButton);
    }

    public static void ShowMessageWindow(string term, Action yesPressed, Action noPressed, string paramName = null, string paramValue = null)
    {
        (singleton.yesPressed, singleton.noPressed) = (yesPressed, noPressed);
        singleton.Show(term, paramName, paramValue, singleton.yesButton);
    }

    public static void ChangeWindowText(string term) => singleton.localizeText.Term = term;

    public static void HideMessage()
    {
        singleton.ShowButtons(null);
        singleton.FadeTo(0);
    }

    public static void HideMessageInstant()
    {
        singleton.StopFades();
        singleton.onlineWindow.Active = false;
    }

    public static void OkButtonPressed() => Answer(singleton.okPressed);
    public static void YesButtonPressed() => Answer(singleton.yesPressed);
    public static void NoButtonPressed() => Answer(singleton.noPressed);

    /// The back key says no, or OK. A message without buttons stays.
    public static void BackPressed()
    {
        if (singleton.noButton.Active) NoButtonPressed();
        else if (singleton.okButton.Active) OkButtonPressed();
    }

    static void Answer(Action answer)
    {
        HideMessage();
        answer?.Invoke();
    }

    public override void OnFrame()
    {
        if (!IsWindowActive()) return;
        if (sheet != null && text != null) sheet.alpha = text.color.A;
        var selected = Selection.Current;
        if (okButton.Active && selected != okButton) Selection.Reselect(okButton);
        else if (yesButton.Active && selected != yesButton && selected != noButton) Selection.Reselect(yesButton);
    }

    void Show(string term, string paramName, string paramValue, SceneObject firstButton)
    {
        ShowButtons(firstButton);
        if (localizeText != null)
        {
            localizeText.Term = term;
            if (!string.IsNullOrEmpty(paramName) && !string.IsNullOrEmpty(paramValue)) localizeText.SetValue(paramName, paramValue);
        }
        FadeTo(1);
        onlineWindow.Active = true;
        if (firstButton != null) Selection.Reselect(firstButton);
    }

    void ShowButtons(SceneObject first)
    {
        okButton.Active = first == okButton;
        yesButton.Active = noButton.Active = first == yesButton;
    }

    void FadeTo(float alpha)
    {
        StopFades();
        if (text != null) showText = Run(TavikAnimation.FadeAlpha(text, text.color.A, alpha, FadeTime, realTime: true));
        if (background != null) showBackground = Run(TavikAnimation.FadeAlpha(background, background.color.A, alpha, FadeTime, alpha == 0 ? onlineWindow : null, realTime: true));
        else if (alpha == 0) onlineWindow.Active = false;
    }

    void StopFades()
    {
        showText.Stop();
        showBackground.Stop();
    }
}
