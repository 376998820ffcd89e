using Tavik.Visual;

namespace ScriptActions;

/// Changes how the camera drifts, what happens to heroes off screen, and what moves the camera in cutscenes.
/// Another such action can restore the old values.
public class EditCameraParameters : OneShotAction
{
    public bool restoreParameters;                              // only restores the values from before the last change

    public bool editRandomMove;
    public bool _enablePositionNoise;
    public float _positionFrequency, _positionAmplitude;        // waves per second; units
    public Vector3 _positionScale;                              // share of the drift on each axis
    public int _positionFractalLevel;                           // each level adds waves twice as quick and half as high
    public bool _enableRotationNoise;
    public float _rotationFrequency, _rotationAmplitude;        // waves per second; degrees
    public Vector3 _rotationScale;
    public int _rotationFractalLevel;

    public bool editOffCamBehaviour;
    public float time;                                          // seconds that a hero may be off screen
    public bool evenFirstPlayer, killPlayers, teleportPlayers, noOffCamCheck;

    public bool editCanInterpolateDuringCine, canInterpolate;               // whether to change this setting; whether camera zones also work in cutscenes
    public bool editCanCameraFrameDuringCine, newCanCameraFrameDuringCine;  // whether to change this setting; whether camera frames also work in cutscenes

    // All these actions share one copy of the old values. When the script of the last action that changed the camera stops, the old values come back,
    // unless an action with `restoreParameters` has already restored them.
    static EditCameraParameters lastEditor;
    static CameraDrift lastDrift;
    static OffCamRules lastRules;
    static bool oldCanTakeInterpolateTriggerDuringCine, oldCanCameraFrameDuringCine;

    static PlayerCamera Rig => PlayerCamera.singleton;

    public override void OnWake()
    {
        if (Rig == null) return;
        (lastDrift, lastRules) = (Rig.Drift, Rig.OffCamRules);
        (oldCanTakeInterpolateTriggerDuringCine, oldCanCameraFrameDuringCine) = (Rig.RealCanTakeInterpolateTriggerDuringCine, Rig.RealCanTakeCameraFrameDuringCine);
    }

    protected override void Act()
    {
        if (Rig != null && restoreParameters) Restore();
        else if (Rig != null) Edit();
    }

    void Edit()
    {
        lastEditor = this;
        if (editRandomMove) (lastDrift, Rig.Drift) = (Rig.Drift, new(Move, Rotate));
        if (editOffCamBehaviour) (lastRules, Rig.OffCamRules) = (Rig.OffCamRules, new(time, evenFirstPlayer, killPlayers, teleportPlayers, noOffCamCheck));
        if (editCanInterpolateDuringCine)
        {
            oldCanTakeInterpolateTriggerDuringCine = Rig.RealCanTakeInterpolateTriggerDuringCine;
            Rig.UseZonesInCutscenes(canInterpolate);
        }
        if (editCanCameraFrameDuringCine) (oldCanCameraFrameDuringCine, Rig.canTakeCameraFrameDuringCine) = (Rig.RealCanTakeCameraFrameDuringCine, newCanCameraFrameDuringCine);
    }

    BrownianMotion.PositionMoveParams Move => new()
    {
        _enablePositionNoise = _enablePositionNoise,
        _positionFrequency = _positionFrequency,
        _positionAmplitude = _positionAmplitude,
        _positionScale = _positionScale,
        _positionFractalLevel = _positionFractalLevel,
    };

    BrownianMotion.RotationMoveParams Rotate => new()
    {
        _enableRotationNoise = _enableRotationNoise,
        _rotationFrequency = _rotationFrequency,
        _rotationAmplitude = _rotationAmplitude,
        _rotationScale = _rotationScale,
        _rotationFractalLevel = _rotationFractalLevel,
    };

    static void Restore()
    {
        lastEditor = null;
        (Rig.Drift, Rig.OffCamRules, Rig.canTakeCameraFrameDuringCine) = (lastDrift, lastRules, oldCanCameraFrameDuringCine);
        Rig.UseZonesInCutscenes(oldCanTakeInterpolateTriggerDuringCine);
    }

    // Nothing else would restore the old values.
    public override void OnStop()
    {
        if (lastEditor != this) return;
        lastEditor = null;
        if (Rig != null) Restore();
    }
}
