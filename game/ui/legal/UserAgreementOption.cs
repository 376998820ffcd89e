/// Opens the terms of use and what the game keeps about its players.
public class UserAgreementOption : Behaviour
{
    const float FadeTime = 0.4f;            // real seconds

    public SceneObject optionBackButton;    // steps aside while a page is read
    public CanvasRect rectRef;              // what the page covers
    public PageReader reader;               // the template of the one that is made when a page is first asked for

    [Runtime] public PageReader webView;
    [Runtime] public bool visible;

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

    /// Shows the page, or puts it away.
    public void Click()
    {
        Log.Info(visible ? "!!!! hiding webview" : "!!!! showing webview");
        visible = !visible;
        if (visible) webView.Show(FadeTime);
        else webView.Hide(FadeTime);
        optionBackButton.SetActive(!visible);
    }
}
