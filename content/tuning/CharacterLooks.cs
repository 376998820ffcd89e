using static PixelShaderPresetsData.Preset;

namespace Brondelix.Content;

/// Looks that characters take on for a moment. Foes flash white and heroes red, so that everybody sees at a glance who was hit.
/// Foes that fill half the screen only gleam: flashes of that size hurt the eyes.
public sealed class CharacterLooks : ContentPart
{
    public const string HeroHit = "HeroHit", BigHit = "BigHit", Ice = "Ice";

    public static PixelShaderPresetsData Presets => new()
    {
        presets =
        [
            Look("Normal", Tint(Color.White), Flash("#ffffff", 0)),
            Look(PixelShaderPresets.Hit, Flash("#fff8e6", 0.85f)),
            Look(BigHit, Flash("#fff8e6", 0.35f)),
            Look(HeroHit, Flash("#ff3a4e", 0.7f)),
            Look(Ice, Flash("#a8e4ff", 0.55f)),
            Look("LavaToStoneFreeze", Flash("#8fe0cc", 0.7f)),
            Look(PixelShaderPresets.Invisible, Tint(Color.White.WithAlpha(0.35f))),
            Look(PixelShaderPresets.Dash, Flash("#fff3d6", 0.3f)),
        ],
    };

    public override void Add(Pack pack) => pack.AddResource(GlobalParam.SHADER_PRESET_LIST_NAME, Presets);

    static PixelShaderPresetsData.Preset Look(string name, params ParamChanges[] changes) => new() { Name = name, allChanges = changes };
    static ParamChanges Tint(Color color) => new() { Name = "_Color", paramType = ParamChanges.ParamType.ColorParam, colorParam = color };
    static ParamChanges Flash(string color, float share) => new(Tint(Color.Hex(color).WithAlpha(share))) { Name = "_Flash" };
}
