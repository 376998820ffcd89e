namespace Tavik.Visual;

/// The haze of a record, by depth: how far things behind the play take its colour.
public class FogSetting : Behaviour
{
    public bool enableFog;
    public Gradient fogZ;                           // alpha says how thick it is

    [Runtime] Texture _fogGradientTexture2D;
    [Runtime] ArtSetting _artSetting;

    public Texture fogGradientTexture2D
    {
        get
        {
            if (_fogGradientTexture2D == null) _fogGradientTexture2D = ShaderTool.GradientToTexture2D(HasAny ? fogZ : null, ArtSettingManager.RampWidth);
            return _fogGradientTexture2D;
        }
    }

    // A gradient without stops is white, and a record without haze has one such.
    bool HasAny => fogZ is { Stops.Count: > 0 };

    public ArtSetting artSetting
    {
        get
        {
            if (_artSetting == null) _artSetting = Get<ArtSetting>();
            return _artSetting;
        }
    }

    /// After a change of its colours.
    public void Refresh()
    {
        TavikGameObject.Destroy(_fogGradientTexture2D);
        _fogGradientTexture2D = null;
        ArtSettingManager.ForceUpdateArtsetting();
    }

    public override void OnDestroyed() => TavikGameObject.Destroy(_fogGradientTexture2D);
}
