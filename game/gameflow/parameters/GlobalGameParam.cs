/// The values that tune the whole game. Each subject, such as the camera, has its own part of this class in its own folder.
public partial class GlobalGameParam : Asset
{
    public static GlobalGameParam singleton => GlobalParam.GlobalGameParam;

    public bool demoCut, allLevelsAlwaysLoaded, noGCCollect = true, timeGhost, canGodModeDuringPVP;
    // Overridden in content/tuning/GameTuning.cs.
    public float loadingFadeTime = 1;
    [AudioEvent] public string game_Map_Exit = "Game_Map_Exit";
    public float game_Map_Exit_duration = 3.5f;
    public string curVersion = "";
    public bool addSlashOnSwitchBundlePath = true, smokeTest, useSceneBundles, analyticsEnabled;
    public SceneObject godModeUI;
}
