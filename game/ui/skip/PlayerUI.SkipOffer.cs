// Players who are beaten again and again are offered help, or to skip the level. The offer comes less often each time.
public partial class PlayerUI
{
    const int ExtraDeathsPerOffer = 2;

    public SceneObject mobileSkipWindowButton;
    public SceneObject mobileLightSkipWindowButton;         // a small reminder between two offers

    /// Called after a hero was beaten.
    public static void DisplaySkipDialog()
    {
        if (!Current.Is(out var hud)) return;
        var save = SaveManager.GetSavedData().savedGameValues;
        var counts = PlayerNetSpawner.hardwareController[0].perMapStatistics;
        int most = GlobalGameParam.singleton.maxDeathBeforeSkipWindow, window = Math.Min(save.overrideMaxDeathBeforeSkipWindow, most);
        if (counts.LivesLost != 0 && window != 0 && counts.LivesLost % window == 0)
        {
            hud.mobileLightSkipWindowButton.SetActive(false);
            hud.mobileSkipWindowButton.SetActive(true);
            hud.bossLifeBarInfo.NeedDisplayLightSkipButton = true;
            counts.ResetLivesLost();
            if (save.overrideMaxDeathBeforeSkipWindow < most) save.overrideMaxDeathBeforeSkipWindow += ExtraDeathsPerOffer;
        }
        else if (hud.bossLifeBarInfo.NeedDisplayLightSkipButton) hud.mobileLightSkipWindowButton.SetActive(true);
    }

    /// The offers stay only while all heroes are beaten.
    void HideSkipOffersInPlay()
    {
        if (PlayerNetSpawner.SpawnedPlayers.Count > 0 || IsInAdditionalMenu && !isInPhotoMode) HideSkipOffers();
    }

    public void HideSkipOffers()
    {
        mobileSkipWindowButton.SetActive(false);
        mobileLightSkipWindowButton.SetActive(false);
    }
}
