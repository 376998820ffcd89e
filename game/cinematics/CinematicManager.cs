/// Runs cutscenes and tours of the camera: the heroes stand by, the HUD steps aside, and players may fast-forward.
/// Nearly all of it is static: any code may ask whether a cinematic runs.
public partial class CinematicManager : Behaviour
{
    public class EndOfCineAdditionalParameters
    {
        public bool reactivateNormalCameraMovement = true;      // while the camera returns from a cutscene, it already follows the heroes' movements
    }

    public static CinematicManager singleton;

    /// True from the start of a cinematic until the camera is back with the heroes.
    public static bool isInCinematic;

    static CameraSwitching cameraSwitching;
    static bool holdsHeroes, makePlayersInvisible;
    static List<Custom2DController> movableControllers, invisibleControllers, invisibleFromEnemiesControllers;

    public static CameraSwitching CameraSwitching
    {
        get
        {
            if (cameraSwitching == null) cameraSwitching = Scenes.FindFirst<CameraSwitching>();
            return cameraSwitching;
        }
    }

    public override void OnWake() => singleton = this;

    /// Starts a cinematic without a cutscene: the caller moves the camera, and ends the cinematic. Does nothing while another one runs.
    public static void StartFastCinematic(bool makePlayersInvisibleParam, bool canSkip)
    {
        if (isInCinematic) return;
        BeginCinematic(makePlayersInvisibleParam, canSkip);
        ToggleSkipCineButton(true);
    }

    static void BeginCinematic(bool hidesHeroes, bool maySkip)
    {
        (isInCinematic, canSkip, makePlayersInvisible) = (true, maySkip, hidesHeroes);
        RunAtNormalSpeed();
        ForgetSkip();
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeOutRandomMove();
        if (CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap) HoldHeroes();
        EventManager.SendMessage(CustomMessage.CinematicStart);
    }

    /// Ends the cinematic and frees the heroes. Call it once the camera is back with them.
    public static void EffectiveEndCine()
    {
        if (!isInCinematic) return;
        HeroRuns.PlaceStragglers();
        ReleaseHeroes();
        PlaySkipEndSound();
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInRandomMove();
        EventManager.SendMessage(CustomMessage.CinematicEnd);
        currentCine = null;
        RunAtNormalSpeed();
        isInCinematic = false;
        ToggleSkipCineButton(false);
    }

    public static void StopCurrentFastCine() => EffectiveEndCine();

    /// Ends the running cinematic at once and completely, because the scene changes.
    public static void StopCurrentCine()
    {
        if (isInCinematic && currentCine.Is(out var cutscene))
        {
            cutscene.Stop();
            EndOfCinematic(cutscene, null);
        }
        EffectiveEndCine();
        PlaySkipEndSound();
        RunAtNormalSpeed();
    }
}
