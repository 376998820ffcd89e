using Tavik.Visual;

/// Stops on any moment of a level: players frame it with a free camera, dress it with a filter, a logo or a frame, and take a photo.
/// The game stays paused, so all of it runs on real time.
public partial class PhotoMode : Behaviour
{
    [AudioEvent] const string UI_PhotoMode_ZoomIn = "UI_Menu_Photo_Zoom_In", UI_PhotoMode_ZoomOut = "UI_Menu_Photo_Zoom_Out", UI_CaptureScreenshot = "UI_Menu_Photo";

    public SceneObject uiPanel, settingPanel, inputPanel;
    public Selectable advancedSettingsFirstItem;
    public List<SceneObject> buttonSettings = new();
    public ShareManager shareManager, sharer;
    public CanvasGroup uiCanvasGroup;
    public Animator panelAnimator;

    bool isExit, hideUI, panelOpen;
    bool followed;                          // whether the camera followed the heroes before photo mode

    static readonly int openPanelAnimParam = Animator.Hash("Open");

    static PlayerCamera Rig => PlayerCamera.singleton;
    static Transform CameraTransform => Rig.cameraComp.Transform;
    static GlobalGameParam Sounds => GlobalGameParam.singleton;

    public override void OnEnabled()
    {
        SaveCurrentCameraParameters();
        FindBoundaries();
        if (advancedSettingsFirstItem != null) advancedSettingsFirstItem.Select();
        hideUI = panelOpen = false;
        uiPanel.SetActive(true);
        inputPanel.SetActive(true);
        settingPanel.SetActive(false);
        InitAdvancedSettings();
        if (EnemiesManager.singleton.Is(out var enemies)) enemies.HideAllEnemiesLiveBar();
        (isExit, inZoom) = (false, -1);
        Rig.UpdateWhenGameInPause = true;
        (followed, Rig.EnabledMovementBehavior) = (Rig.EnabledMovementBehavior, false);
    }

    public override void OnDisabled()
    {
        ForgetPhoto();
        if (Rig != null)
        {
            ReinitPreviousCameraParameters();
            Rig.RefreshViewport();
            Rig.UpdateWhenGameInPause = false;
            Rig.EnabledMovementBehavior = followed;
        }
    }

    public override void OnFrame()
    {
        if (isExit) return;
        if (!HandleButtons())
        {
            if (panelOpen) UpdateAdvancedSetting();
            else if (!hideUI) UpdateMove();
        }
        if (!isExit) FollowTarget();
    }

    // Returns true if players took or shared a photo or went back, or if a window is open: nothing else happens in that frame.
    bool HandleButtons()
    {
        if (Modal.Top != null) return true;
        foreach (var player in Input.Players)
        {
            if (player.Pressed(ActionId.MenuValidate))
            {
                if (hideUI) Share();
                else if (IsOnSettingsButton) continue;          // the button's own click does the work
                else CaptureScreenshot();
                return true;
            }
            if (player.Pressed(ActionId.MenuCancel))
            {
                GoBack();
                return true;
            }
            if (hideUI)
            {
                if (player.Pressed(ActionId.Heavy_Attack)) SavePhotoToGallery();
                continue;
            }
            if (player.Pressed(ActionId.Heavy_Attack)) ShowHidePanel();
            else if (player.Pressed(ActionId.Select)) ResetToDefault();
        }
        return false;
    }

    bool IsOnSettingsButton => panelOpen && Selection.Current.Is(out var selected) && buttonSettings.Contains(selected);

    /// Goes one step back: out of the photo that was taken, or out of photo mode.
    public void GoBack()
    {
        if (hideUI) CancelShowPhoto();
        else BackToPreviousMenu();
    }

    public void BackToPreviousMenu()
    {
        if (isExit) return;
        Input.ConsumePresses();
        Audio.Fire(Sounds.menu_cancelLightSoundEvent);
        Audio.Fire(UI_PhotoMode_ZoomOut);
        isExit = true;
        PlayerUI.Current.ExitPhotoMode();
    }

    /// Does nothing: a desktop display doesn't need to know which way is up.
    public void HardResetDeviceOrientation(bool value) { }
}
