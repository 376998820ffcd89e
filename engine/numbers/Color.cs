namespace Brondelix.Engine;

/// Red, green, blue and alpha, 0 to 1. Colours of light may go beyond 1.
public record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0),
        Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1), Yellow = new(1, 0.92f, 0.016f), Gray = new(0.5f, 0.5f, 0.5f);

    public readonly Color WithAlpha(float alpha) => new(R, G, B, alpha);

    /// From "#RRGGBB" or "#RRGGBBAA".
    public static Color Hex(string text) => TryHex(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour");

    public static bool TryHex(ReadOnlySpan<char> text, out Color color)
    {
        var digits = text.TrimStart('#');
        bool isRead = uint.TryParse(digits, System.Globalization.NumberStyles.HexNumber, null, out uint value);
        if (digits.Length == 6) value = value << 8 | 255;
        color = new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return isRead && digits.Length is 6 or 8;
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    public static Color operator *(Color a, float b) => new(a.R * b, a.G * b, a.B * b, a.A * b);
    public static Color operator +(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);
    public static Color operator -(Color a, Color b) => new(a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);
    public static implicit operator Vector4(Color c) => new(c.R, c.G, c.B, c.A);
    public static implicit operator Color(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
}
