using Tavik.Visual;

namespace Brondelix.Content;

/// Changes all colours of a place, as if it had been filmed through coloured glass.
public sealed record ColorGrade(string Name)
{
    const int Steps = 16;                               // shades of red, of green and of blue in the table of colours
    const float ResistanceStart = 0.5f, Strong = 0.85f; // from 0 (grey) to 1 (pure colour): colours above `ResistanceStart` begin to resist the change, and those above `Strong` resist it most

    public string Dark { get; init; } = "#000000";      // what black becomes
    public string Bright { get; init; } = "#ffffff";    // what white becomes
    public string Middle { get; init; } = "#808080";    // what grey becomes
    public float Saturation { get; init; } = 1;         // 0: everything grey
    public float Contrast { get; init; } = 1;
    public float StrongColorsKept { get; init; }    // 0 to 1: how much strong colours, such as those of heroes and lamps, resist the change

    public Texture MakeTexture() => Procedural.Texture(Name, Steps * Steps, Steps, ArtSetting.MakeLookUpTable(Steps, Apply));

    Color Apply(Color color)
    {
        float light = Luminance(color);
        var vivid = new Vector3(light) + (new Vector3(color.R, color.G, color.B) - new Vector3(light)) * Saturation;
        var firm = (vivid - new Vector3(0.5f)) * Contrast + new Vector3(0.5f);
        var toned = new Color(ApplyToneCurve(firm.X, 0), ApplyToneCurve(firm.Y, 1), ApplyToneCurve(firm.Z, 2));
        float strength = MathF.Max(color.R, MathF.Max(color.G, color.B)) - MathF.Min(color.R, MathF.Min(color.G, color.B));
        return Blend(toned, color, StrongColorsKept * TavikGeometry.SmoothStep(0, 1, (strength - ResistanceStart) / (Strong - ResistanceStart)));
    }

    // A smooth curve through the three colours, without a corner in the middle.
    float ApplyToneCurve(float value, int part)
    {
        float dark = Channel(Dark, part), middle = Channel(Middle, part), bright = Channel(Bright, part), at = Math.Clamp(value, 0, 1);
        float bend = 4 * middle - 2 * (dark + bright);
        return dark + (bright - dark) * at + bend * at * (1 - at);
    }

    static float Channel(string color, int part) => ((Vector4)Color.Hex(color))[part];

    static float Luminance(Color color) => 0.3f * color.R + 0.59f * color.G + 0.11f * color.B;
}
