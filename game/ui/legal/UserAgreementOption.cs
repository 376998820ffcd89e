/// Opens the terms of use, and the page on what the game stores about its players.
public class UserAgreementOption : Behaviour
{
    const float FadeTime = 0.4f;            // real seconds

    public SceneObject optionBackButton;    // hidden while a page is shown
    public CanvasRect rectRef;              // the area that the page covers
    public PageReader reader;               // template; its copy is made when a page is first opened

    [NotStored] public PageReader webView;
    [NotStored] public bool visible;

    public void InitWebView()
    {
        webView = Copy(reader, rectRef.Transform);
        webView.Closing += Click;
    }

    public void TermAndConditionClick() => OpenUrl(PageReader.Terms);
    public void PrivacyClick() => OpenUrl(PageReader.Privacy);

    public void OpenUrl(string url)
    {
        if (webView == null) InitWebView();
        webView.Load(url);
        Click();
    }

    /// Shows or hides the page.
    public void Click()
    {
        Log.Info(visible ? "!!!! hiding webview" : "!!!! showing webview");
        visible = !visible;
        if (visible) webView.Show(FadeTime);
        else webView.Hide(FadeTime);
        optionBackButton.SetActive(!visible);
    }
}
