namespace Brondelix.Engine;

/// A smooth wobble without repetition, for shaking and swaying things.
public static class Noise
{
    /// Returns about -1 to 1, and 0 for every whole number.
    public static float At(double x)
    {
        double floor = Math.Floor(x);
        float t = (float)(x - floor);
        int cell = (int)(long)floor;
        float fade = t * t * t * (t * (t * 6 - 15) + 10);
        float left = Slope(cell) * t, right = Slope(cell + 1) * (t - 1);
        return left + (right - left) * fade;
    }

    // Returns a random slope for a whole number. Slopes lie between -2 and 2, so that the noise stays between -1 and 1.
    static float Slope(int cell)
    {
        uint h = (uint)cell * 0x9E3779B9;
        h = (h ^ h >> 16) * 0x85EBCA6B;
        h = (h ^ h >> 13) * 0xC2B2AE35;
        return ((h ^ h >> 16) & 0xFFFF) / 16383.75f - 2;
    }
}
