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
        new Plane("Clouds", 2000).Put("sky/2-clouds", 0, 0, 1);
        new Plane("Far hills", 1500).Put("sky/3-hills-far", 0, 470, 1);
        new Plane("Near hills", 600).Put("sky/5-hills-near", 0, 570, 1);
    }
}
