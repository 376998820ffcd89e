namespace Tavik.Visual;

/// Gives a level its look. In each frame, it blends the looks of the zones around the camera.
/// Over them, it blends looks that show only for a while, wherever the camera is.
public partial class ArtSettingManager : SingletonTavik<ArtSettingManager>
{
    public enum eQualitySetting { Nothing = 0, BlurOnly = 1, EverythingButNotBlur = 2, EverythingButNotBloom = 3, Full = 4 }

    public const int RampWidth = 256;
    const int START = 0, END = 1;                   // indices in `slots`: the result so far; the look being blended into it
    const float FogStart = 20, FogDensity = 0.005f; // depth in units where the haze begins; share of the haze's colour gradient that each further unit covers

    static readonly LayerMask layerArt = LayerMask.Of(Layers.ArtSetting);

    public bool useQualitySetting = true;
    public eQualitySetting quality = eQualitySetting.Full;
    public float shadowSpeed, shadowDistorsion;
    public float shadowScale = 0.01f;               // repeats of the clouds' pattern for each unit
    public Vector2 shadowScrollSpeed;

    readonly List<ArtSetting> artsettings = new();          // zones around the camera in this frame, from back to front
    readonly List<float> blends = new();
    ArtSettingScene ownScene;
    bool artsettingLayerChanged, hasComplained;

    bool IsEnabledByQuality => !useQualitySetting || quality is eQualitySetting.EverythingButNotBlur or eQualitySetting.EverythingButNotBloom or eQualitySetting.Full;

    /// The level's own settings, or else the manager's.
    public static ArtSettingScene ArtsettingScene
    {
        get => ArtSettingScene.activeArtsettingScene != null ? ArtSettingScene.activeArtsettingScene : singleton != null && singleton.ownScene != null ? singleton.ownScene : null;
        set
        {
            if (singleton != null) singleton.ownScene = value;
        }
    }

    public static ArtSetting CurrentDefaultArtSetting => ArtsettingScene.Is(out var scene) && scene.defaultArtSetting != null ? scene.defaultArtSetting : null;

    public override void OnWake()
    {
        if (MeshBuilderV3.buildInProcess) return;
        ownScene = Get<ArtSettingScene>();
        base.OnWake();
        FogHoover.SetGlobalFloat(FogHoover.fogAlphaGlobalName, 1);          // brings back haze that was blown away in the last level
        FogHoover.SetGlobalVector(FogHoover.fogMaskGlobalName, Vector4.Zero);
        if (GlobalEditorParam.instance == null) return;
        ShaderGlobals.Set("_ShadowRendering", ShadowRt);
        ShaderGlobals.Set("_GradientFogRendering", FogRampRt);
        ShaderGlobals.Set("_StartFogZ", FogStart);
        ShaderGlobals.Set("_IntensityFogZ", FogDensity);
    }

    public override void OnStart()
    {
        if (MeshBuilderV3.buildInProcess) return;
        FollowCamera();
        if (MainCamera == null) TavikDebug.LogArtSettings("need MainCamera Tag", this);
    }

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.AllScenesLoaded, OnAllSceneLoaded);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.AllScenesLoaded, OnAllSceneLoaded);

    void OnAllSceneLoaded(object _) => ForceUpdateArtsetting();

    /// Makes the next frame blend the looks of the zones around the camera again, even if no zone has changed.
    public static void ForceUpdateArtsetting()
    {
        if (singleton != null) singleton.lastArtsettingLayers.Clear();
    }

    public override void OnLateFrame()
    {
        if (MainCamera == null) return;
        FollowCamera();
        if (!IsEnabledByQuality || GlobalEditorParam.instance == null) return;
        FindZones(MainCamera.Transform.Position.Flat());
        int first = FindCoveringLook(out var ground);
        if (ground == null)
        {
            if (!hasComplained) TavikDebug.LogArtSettings("First ArtSetting Null", this);
            hasComplained = true;
            return;
        }
        artsettingLayerChanged = HaveLayersChanged(ground, first);
        if (artsettingLayerChanged)
        {
            SetupFirstArtsetting(ground);
            for (int i = first; i < artsettings.Count; i++)
            {
                CopyArtSettingTo(artsettings[i], END);
                BlendArtSetting(blends[i]);
            }
        }
        BlendDirectArtSettings();
        ApplyArtSettingToComponent(START);
    }

    public override void OnDestroyed()
    {
        FreePictures();
        if (singleton == this) ShowLook(new());
    }
}
