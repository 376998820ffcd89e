namespace Tavik.Visual;

/// Puts the distant background out of focus, the foreground too and, when a look asks for it, the whole picture.
/// When the background isn't blurred, the main camera draws it along with everything else.
public class DepthOfField : SingletonTavik<DepthOfField>
{
    public enum eDoFSetting { full = 0, medium = 1, low = 2 }

    const int divisionHD = 2, division4K = 4;       // how many times smaller the blurred background is drawn
    const int Min4KWidth = 2000;                    // pixels
    const float farBackground = 5000, zMargin = 1, zMarginForeground = 2;
    const float NearPlane = 1, Nothing = 1.01f;
    const float MinBlurForSmallPicture = 2.5f;      // pixels; a weaker blur couldn't hide the coarse pixels of a smaller picture, so the background is then drawn in full size
    const float SizeSteps = 8;                      // number of sizes that the background's picture can have; with any size allowed, a changing blur would need a picture of another size in each frame

    public eDoFSetting quality = eDoFSetting.medium;
    public Camera backgroundCamera, playgroundCamera;
    public Camera figuresCamera;                    // draws characters that are in the background for a while
    public DepthOfFieldForegroundPass foreground;   // may be null
    public BlurredPicture fullBlur;
    public LayerMask visibleLayer = LayerMask.All;
    public bool enableSyncFieldView = true;

    [NotStored] BlurPostProcess postprocessBackground;
    [NotStored] Vector2 res;
    [NotStored] bool is4k, isFullSize;
    [NotStored] float zCenterBlur;

    static float ForegroundDistance => ArtSettingScene.Current.Is(out var scene) ? scene.foregroundDistance : -5;
    static float BackgroundDistance => ArtSettingScene.Current.Is(out var scene) ? scene.backgroundDistance : 10;

    /// Whether the background is drawn separately, and blurred.
    public bool IsBackgroundBlurred => backgroundCamera != null && postprocessBackground != null && postprocessBackground.iterationBlur > 0;

    public override void OnEnabled()
    {
        if (quality == eDoFSetting.full) quality = eDoFSetting.medium;
        UpdateCameras();
    }

    void SetUpBackgroundBlur()
    {
        if (backgroundCamera == null || postprocessBackground != null) return;
        postprocessBackground = backgroundCamera.Get<BlurPostProcess>();
        if (postprocessBackground != null) postprocessBackground.Enabled = true;
        (backgroundCamera.mask, backgroundCamera.depth) = (visibleLayer, -10);
    }

    // The main camera sees everything again, and sharp.
    public override void OnDisabled()
    {
        SwitchCamerasAndBlur(false);
        if (playgroundCamera == null) return;
        (playgroundCamera.near, playgroundCamera.far, playgroundCamera.mask) = (NearPlane, farBackground, visibleLayer);
        ReleaseRenderTexture();
    }

    void SwitchCamerasAndBlur(bool on)
    {
        if (backgroundCamera != null) backgroundCamera.Enabled = on && IsBackgroundBlurred;
        if (figuresCamera != null) figuresCamera.Enabled = on && IsBackgroundBlurred;
        if (foreground != null) foreground.Switch(on);
        var scene = ArtSettingScene.Current;
        if (fullBlur != null) fullBlur.Enabled = on && scene != null && scene.blurAll;
        if (fullBlur != null && fullBlur.Enabled) fullBlur.strength = scene.blurAllShare;
    }

    public override void OnLateFrame() => UpdateCameras();

    void UpdateCameras()
    {
        if (playgroundCamera == null) return;
        SetUpBackgroundBlur();
        SwitchCamerasAndBlur(playgroundCamera.Enabled);
        if (!playgroundCamera.Enabled)
        {
            ReleaseRenderTexture();
            return;
        }
        if (enableSyncFieldView) zCenterBlur = Transform.Position.Z;
        bool isBlurred = IsBackgroundBlurred;
        float behind = BackgroundDistance - zCenterBlur - (quality == eDoFSetting.medium ? zMargin : 0);
        playgroundCamera.far = !isBlurred ? farBackground : quality == eDoFSetting.medium ? behind + 2 * zMargin : behind;
        playgroundCamera.near = quality == eDoFSetting.medium && foreground != null ? MathF.Max(ForegroundDistance - zCenterBlur - zMarginForeground, NearPlane + 1) : NearPlane;
        playgroundCamera.mask = isBlurred ? visibleLayer & ~LayerMask.Of(Layers.BackgroundArt) : visibleLayer;
        if (foreground != null) foreground.MatchCamera(playgroundCamera);
        if (!isBlurred)
        {
            ReleaseRenderTexture();
            return;
        }
        Follow(backgroundCamera, MathF.Max(behind, NearPlane), zCenterBlur + farBackground);
        if (figuresCamera != null) Follow(figuresCamera, NearPlane, MathF.Max(behind, Nothing));
        if (!IsPipelineComponentOK()) Initialize();
    }

    void Follow(Camera part, float near, float far)
    {
        if (enableSyncFieldView) part.fieldOfView = playgroundCamera.fieldOfView;
        (part.near, part.far, part.background) = (near, far, playgroundCamera.background);
    }

    /// Returns the size of the background's picture, before it is made smaller for the blur. That is the size of the cameras' picture, not of the window.
    public Vector2 UpdateResolution()
    {
        float fineness = ArtSettingScene.Current.Is(out var scene) ? MathF.Ceiling(scene.globalBlur * SizeSteps) / SizeSteps : 1;
        return (playgroundCamera != null && playgroundCamera.target != null ? playgroundCamera.target : Screen.Picture).Size * fineness;
    }

    public bool IsPipelineComponentOK()
    {
        var (wanted, wantsFine) = (UpdateResolution(), postprocessBackground.Width * UpdateResolution().Y / BlurPostProcess.ReferenceHeightForWidth < MinBlurForSmallPicture);
        if (Same(wanted, res) && wantsFine == isFullSize && backgroundCamera.target != null) return true;
        (res, isFullSize, is4k) = (wanted, wantsFine, wanted.X > Min4KWidth);
        return false;
    }

    public void Initialize()
    {
        ReleaseRenderTexture();
        var size = Vector2.Max(res / (isFullSize ? 1 : is4k ? division4K : divisionHD), Vector2.One);
        backgroundCamera.target = Picture.Borrow((int)size.X, (int)size.Y);
        if (figuresCamera != null) figuresCamera.target = backgroundCamera.target;
    }

    public void ReleaseRenderTexture()
    {
        if (playgroundCamera != null) playgroundCamera.backdrop = null;
        if (backgroundCamera == null || backgroundCamera.target == null) return;
        Picture.Return(backgroundCamera.target);
        backgroundCamera.target = null;
        if (figuresCamera != null) figuresCamera.target = null;
    }

    // The background is fully drawn by now.
    public override void OnBeforeDraw()
    {
        if (!IsBackgroundBlurred || backgroundCamera.target == null) return;
        postprocessBackground.ApplyPostProcess();
        playgroundCamera.backdrop = backgroundCamera.target;
    }

    public override void OnDestroyed() => ReleaseRenderTexture();
}
