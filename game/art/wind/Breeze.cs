namespace Tavik.Visual;

/// Lets the cloth on the same object hang in a wind whose gusts wander through the level, from one thing to the next.
public class Breeze : UpdateOnVisible
{
    const float GustSpeed = 16, GustLength = 36;    // units a second; units from one gust to the next
    const float MinFlutter = 0.4f;                  // share of the flutter that is left between two gusts

    public Vector2 steadyPull, gust;                // constant pull on the cloth; pull of the strongest gust
    public Vector2 flutter;                         // pull to and fro, so that waves run through the cloth
    public float flutterRate = 1;                   // beats of the flutter in a second

    ClothVerlet cloth;

    public override void StartVisible() => cloth = Get<ClothVerlet>();

    public override void UpdateVisible()
    {
        if (cloth == null) return;
        float place = (Transform.Position.X - Clock.Now * GustSpeed) / GustLength;
        float strength = Noise.At(place) + 0.3f, beat = MathF.Sin(MathF.Tau * (flutterRate * Clock.Now - Transform.Position.X / GustLength));
        cloth.globalForce = (steadyPull + gust * new Vector2(strength, Noise.At(place * 2.7f + 31)) + flutter * (beat * (MinFlutter + MathF.Abs(strength)))).WithZ(0);
    }
}
