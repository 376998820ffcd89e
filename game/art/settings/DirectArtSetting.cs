namespace Tavik.Visual;

/// Changes the look of the scene for a while, whatever zone the camera is in.
public class DirectArtSetting : Behaviour
{
    public ArtSetting[] directArtSetting = [];      // if empty, the `ArtSetting` on this object is used; `autoPlay` plays only the first one
    public float blend;
    public bool autoPlay;                           // plays whenever this is switched on
    public bool autoFadeOutOnDisable;               // if on, the look stays until this component is disabled; if off, the look ends by itself

    public override void OnStart()
    {
        if (directArtSetting.Length == 0) directArtSetting = [Get<ArtSetting>()];
    }

    public override void OnEnabled()
    {
        if (!autoPlay || directArtSetting.Length == 0 || directArtSetting[0] == null) return;
        if (!AssetBundleCustomManager.PoolingInProgress || ArtSettingManager.IsOfHudOrCamera(directArtSetting[0])) PlayArtsetting(0);
    }

    public override void OnDisabled()
    {
        if (autoFadeOutOnDisable && directArtSetting.Length > 0) ArtSettingManager.FadeOutDirectArtSetting(directArtSetting[0]);
    }

    public void PlayArtsetting(int id)
    {
        if ((uint)id >= directArtSetting.Length) return;
        TavikDebug.DebugLog("PlayArtsetting " + id + " : " + directArtSetting[id].Name);
        ArtSettingManager.AddDirectArtSetting(directArtSetting[id], !autoFadeOutOnDisable);
    }

    /// Removes its looks from the screen at once.
    public void RemoveEffects()
    {
        foreach (var setting in directArtSetting) ArtSettingManager.RemoveEffectOfArtSetting(setting);
    }
}
