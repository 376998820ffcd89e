/// The way from any scene to another.
public static partial class CustomSceneManager
{
    public enum MapType { MainMenu = 0, MapChooser = 1, GameMap = 2, Credits = 3 }

    public const string c_MainMenuSceneName = "RaskoKing_KeyArt_Merged", c_LevelSelectorSceneName = "AdventureMapSelection_Merged",
        c_CreditsSceneName = "Credits", c_GameOver_Map = "Mus_Elt_Map_GameOver", EmptySceneName = "Empty";

    static MapType s_MapType;

    /// Of the scene that is there or being loaded.
    public static MapType CurrentMapType { get => s_MapType; set => s_MapType = value; }
    public static bool InPreSceneLoading { get; set; }
    public static string LastLoadedSceneName { get; set; }
    public static string PreviousLastLoadedSceneName { get; set; }

    public static void UpdateMapType(string _SceneName) => s_MapType = _SceneName switch
    {
        c_MainMenuSceneName => MapType.MainMenu,
        c_LevelSelectorSceneName => MapType.MapChooser,
        c_CreditsSceneName => MapType.Credits,
        _ => MapType.GameMap,
    };

    public static void StartLoadingScene(string _SceneName, bool _ForceModeAdventure) => throw new NotImplementedException();

    public static void LoadLevelSelectorScene()
    {
        PlayerNetSpawner.ResetSpawningInfo();
        StartLoadingScene(c_LevelSelectorSceneName, true);
    }

    public static void ReturnToMainMenu() => throw new NotImplementedException();

    public static IEnumerator<Wait> Async_LoadScene(string _SceneName, bool _SendLoadedEvent) => throw new NotImplementedException();
    public static IEnumerator<Wait> Sync_LoadScene(string _SceneName, bool _SendLoadedEvent) => throw new NotImplementedException();
}
