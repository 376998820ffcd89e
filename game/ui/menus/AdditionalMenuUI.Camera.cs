using Tavik.Visual;

// Moves the game's camera into the menu, and afterwards exactly back to where it was.
public abstract partial class AdditionalMenuUI
{
    const float BlockTime = 1;              // seconds for which the camera is held in place; they don't pass in a pause

    bool oldCamInit, needtoUnlockCamera;
    Vector3 oldCamPosition, oldCamCompPos, oldCineLocalPos, oldMultiLocalPos;
    Quaternion oldCamCompRot, oldCineLocalRot, oldMultiLocalRot;
    float oldCamFOV, oldCamCompEffectiveFieldOfView;
    bool oldCamSwitchState, oldCamRandomMove, oldCamEnabledMovementBehavior, wasLensOn, wasCameraOn;

    void Borrow(PlayerCamera camera)
    {
        SaveOldCamValue(camera);
        PlaceLayer(camera.toolAndCineOffsetHandler, Vector3.Zero, Quaternion.Identity);
        PlaceLayer(camera.multiPlayerEffectsHandler, Vector3.Zero, Quaternion.Identity);
        if (ArtSettingManager.BrownianMotionReference.Is(out var noise)) PlaceLayer(noise.Transform, Vector3.Zero, Quaternion.Identity);
        if (ShakeCam.ShakeCamInstance.Is(out var shake)) shake.Transform.LocalPosition = Vector3.Zero;
        if (ArtSettingManager.LensFilter.Is(out var lens)) lens.Enabled = false;       // the level's lens filter must not tint the menu
        if (!lockCamera || camTarget == null) return;

        var target = camTarget.Transform.Position;
        camera.SetPosition(target);
        camera.SetCameraCompLocalPosition(Vector3.Zero);
        if (camera.cameraRandomMove != null) camera.cameraRandomMove.Enabled = false;
        FightZoom.StopZoomInstant();
        camera.EnabledMovementBehavior = false;
        camera.BlockCameraPositionTo(target, BlockTime);
        needtoUnlockCamera = true;
    }

    /// Puts the camera back to where it was, once. Call it before another menu takes this one's place: otherwise, that menu would remember the camera as this one has left it.
    public void GiveCameraBack()
    {
        if (!oldCamInit || !PlayerCamera.singleton.Is(out var camera)) return;
        if (needtoUnlockCamera) camera.StopBlockPosition();
        ReinitOldCamValue(camera);
    }

    void SaveOldCamValue(PlayerCamera camera)
    {
        (oldCamPosition, oldCamFOV) = (camera.GetPosition(), camera.DesiredFieldOfView);
        oldCamCompEffectiveFieldOfView = camera.GetCameraCompEffectiveFieldOfView();
        (oldCamCompPos, oldCamCompRot) = (camera.GetCameraCompLocalPosition(), camera.GetCameraCompLocalRotation());
        oldCamSwitchState = camera.Switching != null && camera.Switching.Enabled;
        oldCamEnabledMovementBehavior = camera.EnabledMovementBehavior;
        oldCamRandomMove = camera.cameraRandomMove != null && camera.cameraRandomMove.Enabled;
        (oldCineLocalPos, oldCineLocalRot) = (camera.GetCineLocalPosition(), camera.GetCineLocalRotation());
        (oldMultiLocalPos, oldMultiLocalRot) = (camera.multiPlayerEffectsHandler.LocalPosition, camera.multiPlayerEffectsHandler.LocalRotation);
        wasLensOn = ArtSettingManager.LensFilter.Is(out var lens) && lens.Enabled;
        wasCameraOn = camera.cameraComp != null && camera.cameraComp.Enabled;
        oldCamInit = true;
    }

    void ReinitOldCamValue(PlayerCamera camera)
    {
        PlaceLayer(camera.multiPlayerEffectsHandler, oldMultiLocalPos, oldMultiLocalRot);
        PlaceLayer(camera.toolAndCineOffsetHandler, oldCineLocalPos, oldCineLocalRot);
        camera.SetPosition(oldCamPosition);
        camera.DesiredFieldOfView = oldCamFOV;
        camera.SetCameraCompLocalPosition(oldCamCompPos);
        camera.SetCameraCompLocalRotation(oldCamCompRot);
        camera.SetCameraCompEffectiveFieldOfView(oldCamCompEffectiveFieldOfView);
        camera.EnabledMovementBehavior = oldCamEnabledMovementBehavior;
        if (camera.Switching != null) camera.Switching.Enabled = oldCamSwitchState;
        if (camera.cameraRandomMove != null) camera.cameraRandomMove.Enabled = oldCamRandomMove;
        if (wasLensOn && ArtSettingManager.LensFilter.Is(out var lens)) lens.Enabled = true;
        if (wasCameraOn) camera.EnableCameraComp();
        oldCamInit = false;
    }

    static void PlaceLayer(Transform layer, Vector3 place, Quaternion turn) => layer.SetLocal(place, turn, layer.LocalScale);
}
