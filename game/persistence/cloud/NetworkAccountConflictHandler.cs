/// Shows a message while the start of the game waits for the cloud.
public class NetworkAccountConflictHandler : Behaviour
{
    const float CountdownStart = 4;             // the message appears when this many seconds of waiting are left

    public CanvasGroup canvasGroup;
    public Text textFieldNetworkTryingToConnect;
    [I2Term] public string tryingToConnectTerm = "Mobile/TryingToConnect";       // has a placeholder for the seconds

    public override void OnStart()
    {
        if (canvasGroup == null) canvasGroup = Get<CanvasGroup>();
        if (textFieldNetworkTryingToConnect == null) textFieldNetworkTryingToConnect = Object.GetBelow<Text>();
        if (canvasGroup != null && textFieldNetworkTryingToConnect != null) Run(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        while (!SaveManager.InitDone)
        {
            float left = SaveManager.singleton.GetTimeOut();
            bool isShown = left < CountdownStart && left != SaveManager.singleton.timeOutForConnectWait; // stays hidden until the countdown has begun
            canvasGroup.alpha = isShown ? 1 : 0;
            if (isShown && tryingToConnectTerm != "") textFieldNetworkTryingToConnect.text = Languages.Format(tryingToConnectTerm, (int)left);
            yield return Wait.NextFrame;
        }
        Object.Active = false;
    }
}
