// While a level loads, its loading screen covers everything.
public partial class PlayerUI
{
    /// From the beginning of a load until players may move.
    public static bool IsLoadingScreenUp => Cover != null && Cover.IsUp;

    public static void OnStartLoading()
    {
        if (instance != null) instance.ClosePause();
        PauseManager.ResumeGame(true);
        SetPlayerInfoVisibility(false, true);
        HideOrShowLoadingScreen(true);
    }

    public static void OnGameFirstLoaded()
    {
        if (instance != null) instance.hideSave = false;
    }

    public static void SetupUIForNewLevel(string _SceneName)
    {
        if (Cover != null) Cover.ConfigureLoadingScreen(_SceneName);
        CleanAllPlayerUI();
    }

    public static void HideOrShowLoadingScreen(bool show)
    {
        if (Cover == null) return;
        if (show) Cover.Show();
        else Cover.Hide();
    }

    public static void OverrideNextLoading()
    {
        if (Cover != null) Cover.OverrideNextLoading();
    }

    public static void ChangeLoadingScreen(LoadingScreen.ChangeLoadingScreenParam newParams)
    {
        if (Cover != null) Cover.SetNewLoadingScreenParam(newParams);
    }

    static LoadingScreen Cover => instance != null && instance.loadingScreen != null ? instance.loadingScreen : null;
}
