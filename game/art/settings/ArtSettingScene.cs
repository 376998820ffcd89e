namespace Tavik.Visual;

/// The usual look of a level, wherever no zone gives it another one, and the depths where its background and its foreground begin.
public class ArtSettingScene : SingletonTavik<ArtSettingScene>
{
    public enum eBlurMode { background = 0 }

    public static ArtSettingScene activeArtsettingScene;

    public ArtSetting defaultArtSetting;
    public float backgroundDistance = 10, foregroundDistance = -5;      // z where they begin
    public float nearBackgroundDistance = 5, nearForegroundDistance = -20;
    public eBlurMode blurMode;
    public float shadowScale = 1;

    [NotStored] public bool blurAll;                // whether the look shown now also blurs heroes and foes
    [NotStored] public float blurAllShare;
    [NotStored] public float globalBlur = 1;

    /// The settings in use: the level's own, or else the manager's. Null if there are neither.
    public static ArtSettingScene Current => ArtSettingManager.ArtsettingScene;

    /// A level's own settings replace the manager's.
    public override void OnStart()
    {
        if (Get<ArtSettingManager>() == null) activeArtsettingScene = this;
    }
}
