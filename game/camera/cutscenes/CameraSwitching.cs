/// Hands the screen over to cutscenes and back, and gradually shifts and turns the camera for zones. A cutscene has a camera of its own,
/// or moves the game's. Every way back ends in `CinematicManager.EffectiveEndCine`: until then, the heroes stand frozen.
public partial class CameraSwitching : Behaviour
{
    PlayerCamera m_PlayerCameraScriptComponent;
    Camera cameraTargetComponent;
    float timeTransIn, timeTransOut;                // seconds
    Curve transitionCurveIn, transitionCurveOut;
    CinematicManager.EndOfCineAdditionalParameters endOfCineAdditionalParameters;
    bool useMainCamera = true;

    public PlayerCamera playerCameraScriptComponent
    {
        get
        {
            if (m_PlayerCameraScriptComponent == null) m_PlayerCameraScriptComponent = PlayerCamera.singleton;
            return m_PlayerCameraScriptComponent;
        }
    }

    PlayerCamera Rig => playerCameraScriptComponent;

    public override void OnStart() => normalFieldOfView = Rig != null && Rig.NormalDesiredFieldOfView != 0 ? Rig.NormalDesiredFieldOfView : GlobalGameParam.singleton.normalCameraFoV;

    public override void OnLateFrame()
    {
        if (!PauseManager.IsTimePaused && Rig != null) CameraChangesFromTrigger(CinematicCameraChanges(true));
    }

    public override void OnDestroyed()
    {
        TavikUtility.CancelRunAfter(endOfCut);
        if (isSwitchingToGame || isReturning) CinematicManager.EffectiveEndCine();
    }

    public void SwitchFromGameToCine(Camera cameraTgt, float transIn, float transOut, Curve transitionCurveIn, Curve transitionCurveOut, bool useMainCamera,
        CinematicManager.EndOfCineAdditionalParameters endOfCineAdditionalParameters)
    {
        this.endOfCineAdditionalParameters = endOfCineAdditionalParameters;
        if (isSwitchingToCine) return;
        StoreCutscene(cameraTgt, transIn, transOut, transitionCurveIn, transitionCurveOut, useMainCamera);
        if (useMainCamera) LendGameCamera();
        else BeginBlendIn();
    }

    /// Cuts to the cutscene's camera. If the game's own camera is used, it still takes `transIn` to get there.
    public void SwitchFromGameToCineCut(Camera cameraTgt, float transIn, float transOut, Curve transitionCurveIn, Curve transitionCurveOut, bool useMainCamera,
        CinematicManager.EndOfCineAdditionalParameters endOfCineAdditionalParameters)
    {
        this.endOfCineAdditionalParameters = endOfCineAdditionalParameters;
        if (isSwitchingToCine && useMainCamera) return;
        StoreCutscene(cameraTgt, transIn, transOut, transitionCurveIn, transitionCurveOut, useMainCamera);
        if (useMainCamera) LendGameCamera();
        else ShowCineCamera();
    }

    void StoreCutscene(Camera camera, float transIn, float transOut, Curve curveIn, Curve curveOut, bool onMainCamera) =>
        (cameraTargetComponent, timeTransIn, timeTransOut, transitionCurveIn, transitionCurveOut, useMainCamera) = (camera, transIn, transOut, curveIn, curveOut, onMainCamera);

    public void SwitchFromCineToGame(bool useMainCamera)
    {
        if (useMainCamera) BeginReturn();
        else if (!isSwitchingToGame) BeginBlendOut();
    }

    public void SwitchFromCineToGameCut(bool useMainCamera)
    {
        if (useMainCamera)
        {
            CutBackInTheDark();
            return;
        }
        CinematicManager.MakeAllPlayerVisibleAgain();       // comes first, because the camera doesn't aim at hidden heroes
        Rig.JumpToTarget();
        ShowGameCamera();
    }
}
