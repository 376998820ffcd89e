using Tavik.Visual;

// The screen goes dark and comes back.
public partial class PlayerCamera
{
    public void FadeInCamera() => SetBlackScreen(true);
    public void FadeOutCamera() => SetBlackScreen(false);
    public void StopFadeInCamera() => SetBlackScreen(false);

    void SetBlackScreen(bool covered)
    {
        if (blackDirectArtSetting != null) blackDirectArtSetting.Active = covered;
    }

    public void SpecialFadeInCamera() => Activate(fadeInActivable);
    public void SpecialFadeOutCamera() => Activate(fadeOutActivable);
    public void LongFadeOutThenInCamera() => Activate(longFadeOutThenInActivable);

    /// Darkens the screen for a moment. If asked to, it also collects garbage then, as nobody will notice.
    public void FadeOutThenInCamera(bool gcCollect)
    {
        if (fadeOutThenInActivable == null) return;
        fadeOutThenInActivable.Activate();
        if (gcCollect) TavikUtility.RunAfter(GarbageCollector.RunIfRoomIsShort, GlobalParam.GlobalGameParam.loadingFadeTime);
    }

    static void Activate(Activable fade)
    {
        if (fade != null) fade.Activate();
    }

    /// Stop and restart the camera's drift, because cutscenes need a steady picture.
    public void FadeOutRandomMove() => ArtSettingManager.AddDirectArtSetting(noRandomCamArtSetting, false);
    public void FadeInRandomMove() => ArtSettingManager.FadeOutDirectArtSetting(noRandomCamArtSetting);

    /// Lends the camera to cutscenes, and shifts it for zones. Null if the scene has no `CameraSwitching`.
    public CameraSwitching Switching => cameraSwitching;

    public void StopCineCoroutines(bool goBackToOldValues)
    {
        if (cameraSwitching != null) cameraSwitching.StopCineCoroutines(goBackToOldValues);
    }
}
