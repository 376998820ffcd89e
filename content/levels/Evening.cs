namespace Brondelix.Content;

/// The sky behind a scene of one picture.
public static class Evening
{
    /// With the sun at a place of the picture.
    public static void Sky(float sunX = 740, float sunY = 530)
    {
        var sky = new Plane("Sky", 3500);
        sky.Put("sky/1-sky", 0, 0, 1);
        sky.Put("sky/sun", sunX, sunY, 1);
        Repeat("sky/2-clouds", 2000, 0);
        Repeat("sky/3-hills-far", 1500, 470);
        Repeat("sky/5-hills-near", 600, 600);
    }

    // For windows wider than the picture.
    static void Repeat(string art, float z, float y)
    {
        var plane = new Plane(art, z);
        for (float x = -1920; x <= 1920; x += 1920) plane.Put(art, x, y, 1);
    }
}
