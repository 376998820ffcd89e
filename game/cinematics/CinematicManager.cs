/// Holds the heroes still while a cutscene has the stage.
// later: fast forward and its prompt.
public partial class CinematicManager : Behaviour
{
    public class EndOfCineAdditionalParameters
    {
        public bool reactivateNormalCameraMovement = true;      // on its way back the camera follows the heroes already
    }

    public static bool isInCinematic;

    /// It runs fast forward.
    public static bool IsSkippingCine { get; set; }

    static CameraSwitching cameraSwitching;
    static List<Custom2DController> frozen;

    public static CameraSwitching CameraSwitching
    {
        get
        {
            if (cameraSwitching == null) cameraSwitching = Scenes.FindFirst<CameraSwitching>();
            return cameraSwitching;
        }
    }

    /// What comes before the camera is handed over.
    public static void TakeStage()
    {
        isInCinematic = true;
        PlayersWillNeverMove(ref frozen);
        CanSpawnPlayers(false);
        PlayerCamera.StopMovementBehaviorCoroutine();
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeOutRandomMove();
        EventManager.SendMessage(CustomMessage.CinematicStart);
    }

    /// The camera is back.
    public static void EffectiveEndCine()
    {
        if (!isInCinematic) return;
        isInCinematic = false;
        PlayersWillMove(ref frozen);
        MakeAllPlayerVisibleAgain();
        invisible?.Clear();
        CanSpawnPlayers(true);
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInRandomMove();
        EventManager.SendMessage(CustomMessage.CinematicEnd);
    }

    public static void StopCurrentFastCine() => EffectiveEndCine();
}
