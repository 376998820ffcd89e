// How the camera follows, frames and travels.
public partial class GlobalGameParam
{
    public bool useOldCamera, underworldSoulCameraFocus;
    // Overridden in content/tuning/GameTuning.cs.
    public float zOffsetWhenPlayersFarFromEachOther = 10, maxZCamera = 100, normalCameraFoV = 60;
    public float normalTimeBeforeDeathPlayerOffCam = 3, cameraFrameSpeed = 5, cameraFrameSpeedWhenInside = 25;
    public float cameraFrameFadeOutTime = 1, minDistSlowWhenChangeMinMaxFrame = 30, cameraFrameStartSmoothingRatio = 0.2f;
    public float cameraTriggerTimeRatio = 10;
    public bool allowCameraFrameZoom;
    public float cameraInterpolateZoomRatioPerDist = 0.1f, maxCameraInterpolateTime = 7.5f, fastCineRatioDist = 0.025f;
    public float fastCineMinTimePerTarget = 1, fastCineMaxTimePerTarget = 3, fastCineTimeStayPerTarget = 0.5f;
    public Curve followRailInCurveInfluence, followRailOutCurveInfluence, influenceCamOutCurveInfluence;
}
