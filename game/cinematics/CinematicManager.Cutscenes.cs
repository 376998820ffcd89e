// How a cutscene takes over the camera, and gives it back at its end.
public partial class CinematicManager
{
    static Cutscene currentCine;
    static bool cutOut, useMainCamera;

    /// Starts a cutscene, unless another one is running or the level is still loading.
    public static void StartCinematic(Cutscene cineToLaunch, Camera CameraTarget, bool cutInParam, bool cutOutParam, float timeTransIn, float timeTransOut,
        Curve transitionCurveIn, Curve transitionCurveOut, bool useMainCamera, bool makePlayersInvisibleParam, EndOfCineAdditionalParameters endOfCineAdditionalParameters, bool canSkip)
    {
        if (isInCinematic || !ScenesLoader.GetIsLoaded()) return;
        (cutOut, CinematicManager.useMainCamera) = (cutOutParam, useMainCamera);
        PlayerCamera.StopMovementBehaviorCoroutine();
        BeginCinematic(makePlayersInvisibleParam, canSkip);
        EffectiveStartCine(cineToLaunch);
        if (CameraSwitching.Is(out var switching))
        {
            if (cutInParam) switching.SwitchFromGameToCineCut(CameraTarget, timeTransIn, timeTransOut, null, null, useMainCamera, endOfCineAdditionalParameters);
            else switching.SwitchFromGameToCine(CameraTarget, timeTransIn, timeTransOut, transitionCurveIn, transitionCurveOut, useMainCamera, endOfCineAdditionalParameters);
        }
        if (PlayerCamera.singleton.Is(out var camera)) camera.ForceRecenterOffset();
    }

    public static void EffectiveStartCine(Cutscene cutscene)
    {
        currentCine = cutscene;
        cutscene.Play();
        cutscene.Finished += EndOfCinematic;
        ForgetSkip();
        ToggleSkipCineButton(true);
    }

    /// Leads the camera back to the heroes, who can move again once it has arrived.
    public static void EndOfCinematic(object sender, object uselessParam)
    {
        if (sender is Cutscene cutscene) cutscene.Finished -= EndOfCinematic;
        if (!isInCinematic) return;
        HeroRuns.PlaceStragglers();
        if (!CameraSwitching.Is(out var switching)) EffectiveEndCine();
        else if (cutOut) switching.SwitchFromCineToGameCut(useMainCamera);
        else switching.SwitchFromCineToGame(useMainCamera);
    }
}
