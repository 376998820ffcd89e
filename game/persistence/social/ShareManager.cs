/// Shares pictures and texts of the game through the platform's share sheet.
public class ShareManager : Behaviour
{
    [NotStored] public string photoModePicturePath = "";

    Routine shareRoutine;

    static ShareSheet Sheet => PlatformManager.Current.ShareSheet;

    /// Shares a picture of the whole screen as it is now.
    public void TakeScreenShotAndShare()
    {
        if (!shareRoutine.IsRunning) shareRoutine = Run(TakeAndSharePhoto());
    }

    IEnumerator<Wait> TakeAndSharePhoto()
    {
        yield return Wait.Until(static () => GameLoop.IsFrameDrawn);
        yield return Wait.EndOfFrame;
        string path = ScreenPhoto.Take();
        yield return Wait.NextFrame;
        Log.Info("!!!! file exists ? " + File.Exists(path));
        ShareFile(path);
    }

    public void SharePhotoMode()
    {
        Audio.Fire(GlobalGameParam.singleton.menu_validateLightSoundEvent);
        ShareFile(photoModePicturePath);
    }

    public void ShareFile(string filePath)
    {
        Log.Info("Sharing file at path " + filePath);
        Sheet.Open("", "", filePath);
    }

    public void ShareText(string text)
    {
        Log.Info("Sharing text : " + text);
        Sheet.Open("Sharing Text", text);
    }

    public void ShareToTwitter(string filePath)
    {
        Log.Info("Sharing to twitter");
        Sheet.Open("Sharing to twitter", "twitterTest");
    }
}
