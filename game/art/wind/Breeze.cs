namespace Tavik.Visual;

/// Lets the cloth beside it hang in a wind whose gusts wander through the level, from one thing to the next.
public class Breeze : UpdateOnVisible
{
    const float Pace = 16, GustLength = 36;         // units a second, and from one gust to the next

    public Vector2 still, gust;                     // what pulls at it always, and what the wind adds at its strongest

    ClothVerlet cloth;

    public override void StartVisible() => cloth = Get<ClothVerlet>();

    public override void UpdateVisible()
    {
        if (cloth == null) return;
        float place = (Transform.Position.X - Clock.Now * Pace) / GustLength;
        cloth.globalForce = (still + gust * new Vector2(Noise.At(place) + 0.3f, Noise.At(place * 2.7f + 31))).At(0);
    }
}
