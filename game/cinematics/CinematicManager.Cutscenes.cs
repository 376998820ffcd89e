// A cutscene takes the stage and the picture, and gives both back at its end.
public partial class CinematicManager
{
    static Cutscene currentCine;
    static bool cutOut, useMainCamera;
    static List<Custom2DController> invisible;

    /// Nothing happens while another one runs.
    public static void StartCinematic(Cutscene cineToLaunch, Camera CameraTarget, bool cutInParam, bool cutOutParam, float timeTransIn, float timeTransOut,
        Curve transitionCurveIn, Curve transitionCurveOut, bool useMainCamera, bool makePlayersInvisibleParam, EndOfCineAdditionalParameters endOfCineAdditionalParameters, bool canSkip)
    {
        if (isInCinematic) return;
        (cutOut, CinematicManager.useMainCamera, cineToLaunch.isSkippable) = (cutOutParam, useMainCamera, canSkip);
        TakeStage();
        if (makePlayersInvisibleParam) MakeAllPlayerInvisible(ref invisible);
        EffectiveStartCine(cineToLaunch);
        if (!CameraSwitching.Is(out var switching)) return;
        if (cutInParam) switching.SwitchFromGameToCineCut(CameraTarget, timeTransIn, timeTransOut, null, null, useMainCamera, endOfCineAdditionalParameters);
        else switching.SwitchFromGameToCine(CameraTarget, timeTransIn, timeTransOut, transitionCurveIn, transitionCurveOut, useMainCamera, endOfCineAdditionalParameters);
        PlayerCamera.singleton.ForceRecenterOffset();
    }

    public static void EffectiveStartCine(Cutscene cutscene)
    {
        currentCine = cutscene;
        cutscene.Play();
        cutscene.Finished += EndOfCinematic;
    }

    /// The picture goes back to the heroes, who are free once it has arrived.
    public static void EndOfCinematic(object sender, object uselessParam)
    {
        if (sender is Cutscene cutscene) cutscene.Finished -= EndOfCinematic;
        if (!isInCinematic) return;
        if (!CameraSwitching.Is(out var switching)) EffectiveEndCine();
        else if (cutOut) switching.SwitchFromCineToGameCut(useMainCamera);
        else switching.SwitchFromCineToGame(useMainCamera);
    }

    /// At once: the scene changes.
    public static void StopCurrentCine()
    {
        if (isInCinematic && currentCine != null)
        {
            currentCine.Stop();
            EndOfCinematic(currentCine, null);
        }
        EffectiveEndCine();
    }

    public static void MakeAllPlayerVisibleAgain() => MakeAllPlayerVisibleAgain(ref invisible);
}
