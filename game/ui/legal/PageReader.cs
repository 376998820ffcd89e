/// Shows the game's own pages on a sheet of paper. It never opens an address: for a page elsewhere, it only shows where that is.
public class PageReader : Behaviour
{
    public const string Terms = "terms", Privacy = "privacy";

    public Text text;
    public CanvasGroup sheet;

    Routine fade;

    /// Raised when the player wants to close the page.
    public event Action Closing;

    public void Load(string address)
    {
        text.text = address switch
        {
            Terms => Languages.Translate("Legal/TermsText"),
            Privacy => Languages.Translate("Legal/PrivacyText", new() { ["PLACE"] = Folders.Data }),
            _ => Languages.Translate("Legal/Elsewhere", new() { ["PLACE"] = address }),
        };
    }

    public void Show(float seconds)
    {
        Object.Active = true;
        FadeTo(1, seconds);
    }

    public void Hide(float seconds) => FadeTo(0, seconds);

    public void Close() => Closing?.Invoke();

    void FadeTo(float alpha, float seconds)
    {
        fade.Stop();
        fade = Run(TavikAnimation.FadeAlpha(sheet, sheet.alpha, alpha, seconds, alpha == 0 ? Object : null, realTime: true));
    }
}
