namespace Tavik.Visual;

// Finds the camera in use, and its parts that show a place's colours, blur and other effects.
// These parts are looked up again when a cutscene switches to a camera of its own.
public partial class ArtSettingManager
{
    static readonly int lookUpId = Shader.PropertyId("_LUTRtExposure"), colorsId = Shader.PropertyId("_HasColors"), fogId = Shader.PropertyId("_HasFog"), cloudsId = Shader.PropertyId("_HasClouds");

    static SceneObject mainCamera;

    SceneObject followed;
    int followedPreset = -1;

    /// The camera that shows the look. Until one is set, this is the main camera if it has a `DepthOfField`.
    public static SceneObject MainCamera
    {
        get => mainCamera != null ? mainCamera : Camera.Main.Is(out var camera) && camera.Get<DepthOfField>() != null ? camera.Object : null;
        set
        {
            mainCamera = value;
            if (value != null && value.Get<Camera>() == null) TavikDebug.LogArtSettingsError(value.Name + " Must have a Camera Component.", value);
        }
    }

    public static Camera mainCameraComponent { get; set; }
    public static DepthOfField DepthOfFieldComponent { get; set; }
    public static BlurPostProcess BackBlurComponent { get; set; }
    public static LensFilter LensFilter { get; set; }
    public static AnimateShadow AnimateShadow { get; set; }

    /// Lets the camera drift a little; null where the camera stands still.
    public static BrownianMotion BrownianMotionReference { get; set; }

    public static Camera PlayGroundCamera => DepthOfFieldComponent.Is(out var dof) && dof.playgroundCamera != null ? dof.playgroundCamera : null;

    /// Whether everything must be blended again, for example for another camera.
    bool IsLookOutdated { get; set; } = true;

    void FollowCamera()
    {
        var camera = MainCamera;
        if (camera == followed && followedPreset == GraphicsQuality.Preset) return;
        (followed, followedPreset, IsLookOutdated) = (camera, GraphicsQuality.Preset, true);
        if (camera == null) return;
        (mainCameraComponent, DepthOfFieldComponent) = (camera.Get<Camera>(), camera.Get<DepthOfField>());
        (LensFilter, AnimateShadow) = (camera.Get<LensFilter>(), camera.Get<AnimateShadow>());
        if (DepthOfFieldComponent.Is(out var dof) && dof.backgroundCamera != null)
        {
            BackBlurComponent = dof.backgroundCamera.Get<BlurPostProcess>();
            if (dof.backgroundCamera.Get<BrownianMotionReference>().Is(out var holder)) BrownianMotionReference = holder.brownianMotion;
        }
        if (useQualitySetting) FollowQuality();
        if (AnimateShadow != null) AnimateShadow.Initialize();
    }

    // Of the effects switched here, the graphics options leave out only the blur. A level's colours stay.
    void FollowQuality()
    {
        var shown = quality > eQualitySetting.EverythingButNotBlur && !GraphicsQuality.HasBlur ? eQualitySetting.EverythingButNotBlur : quality;
        ActivateDoF(shown is not (eQualitySetting.Nothing or eQualitySetting.EverythingButNotBlur));
        ActivatePostProcess(shown is not (eQualitySetting.Nothing or eQualitySetting.BlurOnly));
        if (MainCamera.Get<RenderFinalComposition>().Is(out var last)) last.hasGlow = shown != eQualitySetting.EverythingButNotBloom;
    }

    /// Switches the depth of field on or off. Without it, everything is drawn sharp, into a single picture.
    public static void ActivateDoF(bool isActive)
    {
        if (DepthOfFieldComponent != null) DepthOfFieldComponent.Enabled = isActive;
    }

    public static void ActivatePostProcess(bool isActive)
    {
        if (LensFilter != null) LensFilter.Enabled = isActive;
    }

    /// Lets the shadows of clouds move on while the game is paused.
    public static void SetAnimateShadowUnscaledTimeUse(bool userUnscaled)
    {
        if (AnimateShadow != null) AnimateShadow.UseUnscaledTime = userUnscaled;
    }

    /// Whether shadows of clouds show right now.
    public static bool HasClouds { get; private set; }

    void ShowLook(Slot slot)
    {
        ShaderGlobals.Set(lookUpId, slot.hasColors ? LUTRtExposure : null);
        ShaderGlobals.Set(colorsId, slot.hasColors ? 1f : 0);
        ShaderGlobals.Set(fogId, slot.hasFog ? 1f : 0);
        HasClouds = slot.hasClouds && GraphicsQuality.HasClouds;
        ShaderGlobals.Set(cloudsId, HasClouds ? 1f : 0);
    }
}
