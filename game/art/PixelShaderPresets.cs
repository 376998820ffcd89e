// later: the presets.
public class PixelShaderPresets : Behaviour
{
    public void ResetToDefault() { }
}
