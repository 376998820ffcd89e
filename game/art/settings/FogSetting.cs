namespace Tavik.Visual;

/// The haze of a look: how strongly things behind the play take on its colour, by depth.
public class FogSetting : Behaviour
{
    public bool enableFog;
    public Gradient fogZ;                           // alpha is the density of the haze

    [NotStored] Texture _fogGradientTexture2D;
    [NotStored] ArtSetting _artSetting;

    public Texture fogGradientTexture2D
    {
        get
        {
            if (_fogGradientTexture2D == null) _fogGradientTexture2D = ShaderTool.GradientToTexture2D(HasHaze ? fogZ : null, ArtSettingManager.RampWidth);
            return _fogGradientTexture2D;
        }
    }

    // A gradient without stops would be white, but it stands for no haze here.
    bool HasHaze => fogZ is { Stops.Count: > 0 };

    public ArtSetting artSetting
    {
        get
        {
            if (_artSetting == null) _artSetting = Get<ArtSetting>();
            return _artSetting;
        }
    }

    /// Call it after a change of colours.
    public void Refresh()
    {
        TavikGameObject.Destroy(_fogGradientTexture2D);
        _fogGradientTexture2D = null;
        ArtSettingManager.ForceUpdateArtsetting();
    }

    public override void OnDestroyed() => TavikGameObject.Destroy(_fogGradientTexture2D);
}
