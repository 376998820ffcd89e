/// Shows who is signed in: a name, and a picture if the platform has one.
public class UserInfoDisplay : Behaviour
{
    const string Nobody = "UNDEFINED_USER";

    public Text text;
    public Image image;
    [NotStored] public bool platformInitDone;

    static PlatformLoader Platform => PlatformManager.InitDone() ? PlatformManager.Current : null;

    public override void OnStart() => Run(WaitForPlatform());

    IEnumerator<Wait> WaitForPlatform()
    {
        text.text = Languages.Translate("Account/Connecting");
        if (image != null) image.Enabled = false;
        while (Platform == null || !Platform.IsStartOK()) yield return Wait.NextFrame;
        text.text = Languages.Translate("Account/Connected");
        GetUserInfo();
        platformInitDone = true;
    }

    public override void OnFrame()
    {
        if (Platform != null && Platform.PlayerNickname != text.text) GetUserInfo();
    }

    public void GetUserInfo()
    {
        text.text = Platform.PlayerNickname;
        if (image == null) return;
        bool isKnown = text.text != Nobody && Platform.IsStartOK();
        var avatar = isKnown ? Platform.GetAvatar(Platform.PlayerId) : null;
        if (!isKnown || avatar != null) (image.texture, image.Enabled) = (avatar, isKnown);
    }
}
