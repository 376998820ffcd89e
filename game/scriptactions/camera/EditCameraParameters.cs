using Tavik.Visual;

namespace ScriptActions;

/// Changes how the camera drifts, what becomes of heroes who leave the picture, and what moves it in cutscenes. Another one restores it.
public class EditCameraParameters : OneShotAction
{
    public bool restoreParameters;                              // puts back what the others have found, and changes nothing

    public bool editRandomMove;
    public bool _enablePositionNoise;
    public float _positionFrequency, _positionAmplitude;        // waves a second, and units
    public Vector3 _positionScale;                              // each axis's share of it
    public int _positionFractalLevel;                           // each level adds waves twice as quick and half as high
    public bool _enableRotationNoise;
    public float _rotationFrequency, _rotationAmplitude;        // waves a second, and degrees
    public Vector3 _rotationScale;
    public int _rotationFractalLevel;

    public bool editOffCamBehaviour;
    public float time;                                          // seconds that one may be out of the picture
    public bool evenFirstPlayer, killPlayers, teleportPlayers, noOffCamCheck;

    public bool editCanInterpolateDuringCine, canInterpolate;   // zones move it in cutscenes too
    public bool editCanCameraFrameDuringCine, newCanCameraFrameDuringCine;      // frames hold it there too

    // What they have found is shared by all of them. Who has edited last puts it back, unless another one has.
    static EditCameraParameters editor;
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
        editor = this;
        if (editRandomMove) (lastDrift, Rig.Drift) = (Rig.Drift, new(Move, Rotate));
        if (editOffCamBehaviour) (lastRules, Rig.OffCamRules) = (Rig.OffCamRules, new(time, evenFirstPlayer, killPlayers, teleportPlayers, noOffCamCheck));
        if (editCanInterpolateDuringCine)
        {
            oldCanTakeInterpolateTriggerDuringCine = Rig.RealCanTakeInterpolateTriggerDuringCine;
            Rig.HeedZonesInCutscenes(canInterpolate);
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
        editor = null;
        (Rig.Drift, Rig.OffCamRules, Rig.canTakeCameraFrameDuringCine) = (lastDrift, lastRules, oldCanCameraFrameDuringCine);
        Rig.HeedZonesInCutscenes(oldCanTakeInterpolateTriggerDuringCine);
    }

    // Nobody else would put it back.
    public override void OnStop()
    {
        if (editor != this) return;
        editor = null;
        if (Rig != null) Restore();
    }
}
