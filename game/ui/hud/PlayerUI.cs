/// What players see in front of the level. It lives as long as the game.
public partial class PlayerUI : Behaviour
{
    static PlayerUI instance;

    public SceneObject interfaceGO;         // all that is seen during play
    public LoadingScreen loadingScreen;
    public FPSControl fpsControl;
    public bool hideSave = true;            // until the title is there

    public static Color GetColorOfPlayer(int hardwareIndex) =>
        GlobalGameParam.singleton.playersColor is { } colors && (uint)hardwareIndex < colors.Length ? colors[hardwareIndex] : Color.White;

    public override void OnWake() => instance = this;

    public override void OnStart()
    {
        StartPanels();
        StartStory();
    }

    public override void OnFrame()
    {
        ListenForPause();
        RefreshPanels();
        HideSkipOffersInPlay();
    }

    public static PlayerUI GetPlayerUI()
    {
        if (instance == null) TavikDebug.LogUIError("Fail to Get Player UI !");
        return instance;
    }
}
