using Tavik.Visual;

// The screen goes dark and comes back.
public partial class PlayerCamera
{
    public void FadeInCamera() => Cover(true);
    public void FadeOutCamera() => Cover(false);
    public void StopFadeInCamera() => Cover(false);

    void Cover(bool covered)
    {
        if (blackDirectArtSetting != null) blackDirectArtSetting.Active = covered;
    }

    public void SpecialFadeInCamera() => Activate(fadeInActivable);
    public void SpecialFadeOutCamera() => Activate(fadeOutActivable);
    public void LongFadeOutThenInCamera() => Activate(longFadeOutThenInActivable);

    /// Dark for a moment, in which rubbish may be collected unseen.
    public void FadeOutThenInCamera(bool gcCollect)
    {
        if (fadeOutThenInActivable == null) return;
        fadeOutThenInActivable.Activate();
        if (gcCollect) TavikUtility.RunAfter(Collector.RunIfRoomIsShort, GlobalParam.GlobalGameParam.loadingFadeTime);
    }

    static void Activate(Activable fade)
    {
        if (fade != null) fade.Activate();
    }

    /// Cutscenes hold the picture still.
    public void FadeOutRandomMove() => ArtSettingManager.AddDirectArtSetting(noRandomCamArtSetting, false);
    public void FadeInRandomMove() => ArtSettingManager.FadeOutDirectArtSetting(noRandomCamArtSetting);

    /// What cuts from camera to camera in cutscenes; none in a level without any.
    public CameraSwitching Switching => cameraSwitching;

    public void StopCineCoroutines(bool goBackToOldValues)
    {
        if (cameraSwitching != null) cameraSwitching.StopCineCoroutines(goBackToOldValues);
    }
}
