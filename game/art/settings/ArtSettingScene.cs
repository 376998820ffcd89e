namespace Tavik.Visual;

/// The look of a whole level: what it has outside all zones, and where its background and its foreground begin.
public class ArtSettingScene : SingletonTavik<ArtSettingScene>
{
    public enum eBlurMode { background = 0 }

    public static ArtSettingScene activeArtsettingScene;

    public ArtSetting defaultArtSetting;
    public float backgroundDistance = 10, foregroundDistance = -5;      // z
    public float nearBackgroundDistance = 5, nearForegroundDistance = -20;
    public eBlurMode blurMode;
    public float shadowScale = 1;

    [Runtime] public bool blurAll;                  // what the camera's parts are to do in this frame
    [Runtime] public float blurAllShare;
    [Runtime] public float globalBlur = 1;

    /// Of the level that is played; null without any.
    public static ArtSettingScene Current => ArtSettingManager.ArtsettingScene;

    /// A level's own takes the place of the manager's.
    public override void OnStart()
    {
        if (Get<ArtSettingManager>() == null) activeArtsettingScene = this;
    }
}
