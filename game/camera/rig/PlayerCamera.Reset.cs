public partial class PlayerCamera
{
    /// Forgets all that the last level did to the camera. It stays where it is, and moves to the heroes from there.
    public void InitializeCamera(object obj = null)
    {
        ResetCutscenes();
        ShakeCam.StopCamShake();
        ShakeCam.ReinitCamShakePos();
        Drift = default;
        InfluenceCameraTrigger.StopInfluenceAll();
        StopBlockPosition();
        FightZoom.StopZoomInstant();
        ClearAllInfluences();
        ResetFollowRules();
        ResetMovement();
        DesiredFieldOfView = GlobalParam.GlobalGameParam.normalCameraFoV;
        ResetLayers();
        currentTargetsAndWeight.Clear();
        DistanceInterpolate_CameraTrigger.activeCameraInterpolates.Clear();
        normalDesiredFieldOfView = desiredFieldOfView is 0 or -1 ? GlobalParam.GlobalGameParam.normalCameraFoV : desiredFieldOfView;
        RefreshViewport();
        EventManager.SendMessage(CustomMessage.CameraInit);
    }

    void ResetCutscenes()
    {
        if (cameraSwitching == null) cameraSwitching = Scenes.FindFirst<CameraSwitching>();
        if (cameraSwitching == null) return;
        cameraSwitching.Enabled = true;
        cameraSwitching.ResetChangesFromTrigger(0);
        cameraSwitching.StopCineCoroutines(true);
    }

    void ResetFollowRules()
    {
        CameraPath.UseCameraPath = true;
        saidThatPathIsMissing = false;
        staysByPlayer.Clear();
        wallAtLeft = wallAtRight = (0, float.NegativeInfinity);
        GetCamTargetInUpdate = GetPlayersInUpdate = true;
        railActive = AlwaysCenterOffset = false;
        CanDezoom = true;
        influenceCooldown = 0;
        canTakeInterpolateTriggerDuringCine = false;
        canTakeCameraFrameDuringCine = true;
        ResetOffCameraRules();
        ResetZoomRules();
    }

    void ResetMovement()
    {
        followX = followY = 1;
        startedLerpFollowX = startedLerpFollowY = false;
        ForceRecenterOffset();
        RevertOverrideCameraOffsets();
        EnabledMovementBehavior = true;
        UseSafeZone = true;
        SafeZoneSizeRatio = 1;
        allMovementMultiplier = Vector2.One;
        lastChangeWasHighPrio = false;
        movementToAddNextFrame = camVelocity = smoothedSpeed = Vector2.Zero;
        lastCameraTarget = Vector3.Zero;
    }

    void ResetLayers()
    {
        var place = Transform.LocalPosition;
        Transform.SetLocal(place with { Z = normalZValue }, Transform.LocalRotation, Transform.LocalScale);
        Transform.Rotation = Quaternion.Identity;
        if (cameraComp != null) cameraComp.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, cameraComp.Transform.LocalScale);
        CancelZoomOut();
        ResetHolder(toolAndCineOffsetHandler);
    }

    /// Puts the camera back to its usual distance at once. From farther away, it would see past the scenery painted for a cutscene.
    public void CancelZoomOut()
    {
        multiPlayerZOffset = apartZoomSpeed = farZoomSpeed = levelFramesZoomSpeed = 0;
        ResetHolder(multiPlayerEffectsHandler);
        ResetHolder(zoomDezoomHandler);
        ResetHolder(cameraZoomHandler);
    }

    static void ResetHolder(Transform layer)
    {
        if (layer != null) layer.LocalPosition = Vector3.Zero;
    }
}
