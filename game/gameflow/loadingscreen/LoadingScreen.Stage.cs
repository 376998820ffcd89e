using Tavik.Visual;

// A little scene that plays while a level loads, far away from it.
public partial class LoadingScreen
{
    void PutOnStage(SceneObject template)
    {
        DestroyInstantiated();                                  // an interrupted load may have left its little scene here
        instantiatedPrefab = EngineObject.Copy(template, StagePosition, Quaternion.Identity);
        Scenes.KeepForever(instantiatedPrefab);                 // the current scene is about to be removed
        instantiatedObjectsHolder = instantiatedPrefab.Transform.FindChildWithTagRecursive("AllObjectsHolder");
        if (instantiatedPrefab.Get<MinimumLoadingTime>().Is(out var minimum)) currentMinimumTime = minimum.minimumLoadingTime;
        SwitchStageObjects(false);
        CallLater(nameof(ActivateInstantiated), FadeTime);
    }

    void SwitchStageObjects(bool on)
    {
        if (instantiatedObjectsHolder != null) instantiatedObjectsHolder.Object.Active = on;
    }

    public void ActivateInstantiated()
    {
        if (instantiatedPrefab == null) return;
        InitCamera();
        SwitchStageObjects(true);
        SwitchArtSetting(false);
        if (!isHiden) Uncover();
    }

    public void InitCamera()
    {
        var camera = PlayerCamera.singleton;
        if (camera == null) return;
        camera.InitializeCamera();
        var target = instantiatedPrefab.GetBelow<CameraTargetEditor>(inactiveToo: true);
        if (target != null)
        {
            camera.SetPosition(target.Transform.Position);
            if (camera.cameraRandomMove != null) camera.cameraRandomMove.Enabled = false;
            camera.EnabledMovementBehavior = false;         // until the level resets it
            camera.BlockCameraPositionTo(target.Transform.Position, 1);
        }
        camera.StopFadeInCamera();
    }

    void SwitchArtSetting(bool on)
    {
        var tagged = instantiatedPrefab.Transform.FindChildWithTagRecursive("ArtSetting");
        if (tagged != null && tagged.Get<DirectArtSetting>().Is(out var setting)) setting.Enabled = on;
    }

    // Covers the little scene with the image `img`, and then fades from this image to the level.
    void FadeStageOut()
    {
        Fade(0, 1, 3 * FadeTime);
        if (PlayerCamera.singleton != null) PlayerCamera.singleton.SpecialFadeInCamera();
        TavikUtility.RunAfter(() =>
        {
            GcCustomBehavior.EnableGC();
            Resources.FreeUnused(givesBack: true);  // takes some frames' time
            GcCustomBehavior.DisableGC();
            DesactivateInstantiated();
            if (PlayerCamera.singleton != null) PlayerCamera.singleton.SpecialFadeOutCamera();
        }, 3 * FadeTime);
        SwitchArtSetting(true);
    }

    public void DesactivateInstantiated()
    {
        End();
        SwitchStageObjects(false);
        var old = instantiatedPrefab;
        TavikUtility.RunAfter(() =>
        {
            if (old != instantiatedPrefab) return;              // the next load already shows another scene
            if (old != null)
            {
                old.Active = false;
                SwitchArtSetting(false);
            }
            GlobalGameplayManager.ResetScriptGlobalVariables();
            TavikDebug.LogUI("End ofLoadingScreen Hide " + Clock.Now);
            DestroyInstantiated();
        }, 0.33f);
    }

    public void DestroyInstantiated()
    {
        if (instantiatedPrefab != null) EngineObject.Destroy(instantiatedPrefab);
        (instantiatedPrefab, instantiatedObjectsHolder) = (null, null);
    }
}
