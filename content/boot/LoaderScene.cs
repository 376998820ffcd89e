namespace Brondelix.Content;

/// The scene that is loaded while the logos show, before the title screen. All of it except its camera stays until the game is closed.
public sealed class LoaderScene : ContentPart
{
    public override void Add(Pack pack) => pack.Scene("SceneLoader", () =>
    {
        Managers.MakePermanentOnes();
        Place("AssetBundles").With<DontDestroyOnLoad>().With<AssetBundleCustomManager>(b => b.m_AfterFirstLoadActions = CharacterEffects.Pools);
        Place("ScenesLoader").With<DontDestroyOnLoad>().With<ScenesLoader>().With<MeshBuilderDelayer>();
        Place("Saves").With<DontDestroyOnLoad>().With<SaveManager>(s =>
            {
                (s.timeOutForConnectWait, s.doCloudSave) = (0, true);
                (s.conflictLocalSaveUse, s.conflictCloudSaveUse) = ("Save/UsesLocal", "Save/UsesCloud");
            });
        Place("Analytics").With<DontDestroyOnLoad>().With<PerfTracker>().With<BrondelAnalytics>(a => a.useAnalytics = true);
        Place("Boards").With<DontDestroyOnLoad>().With<LeaderboardManager>();
        TimeGhosts.WithTimeGhosts(Place("Ghosts").With<DontDestroyOnLoad>());
        Place("Camera").With<Camera>(c => c.background = Color.Hex("#1d1238"));
        var ui = Hud.Build(Place("PlayerUI").With<DontDestroyOnLoad>());
        ui.loadingScreen = LoadingScreenArt.Build(ui.Object);
        SaveWindows.AddTo(ui);              // in front of the loading screen, because loading waits for the players' answers
    });
}
