/// A lantern in a tree. It hangs dark until one near it lights: from there the light goes round, to the nearest first.
public class TreeLantern : Behaviour
{
    const float Reach = 50, Speed = 36;                 // units from a light that spreads, and how many of them a second
    const float Flaring = 0.6f, Flare = 0.9f;           // seconds; by how much larger its glow is at first

    static readonly Color dark = Color.Hex("#6a5596");

    [Needed] public SpriteRenderer skin, glow;
    public Material leaves;                             // that it lights, by this value
    public string onLeaves = "";

    Color burning, glowing;
    Vector3 size;
    Vector4 lit;
    bool isLit;

    public override void OnWake()
    {
        (burning, glowing, size) = (skin.color, glow.color, glow.Transform.LocalScale);
        if (leaves != null) lit = leaves.GetVector(onLeaves);
        Shine(0);
    }

    public override void OnDestroyed() => Shine(1);     // the next visit finds the leaves as they were

    /// Something has lit at that place.
    public static void LightAround(Vector2 place)
    {
        foreach (var lantern in Scenes.FindAll<TreeLantern>())
            if (Vector2.Distance(lantern.Transform.Position.Flat(), place) is var away and < Reach) lantern.Light(away / Speed);
    }

    /// Who begins there has been on the way to it; what lies around, its own lantern lights.
    public static void LightWayTo(float x)
    {
        foreach (var lantern in Scenes.FindAll<TreeLantern>())
            if (lantern.Transform.Position.X < x - Reach) lantern.Light(0);
    }

    void Light(float delay)
    {
        if (!isLit) Run(Flares(delay));
        isLit = true;
    }

    IEnumerator<Wait> Flares(float delay)
    {
        yield return Wait.Seconds(delay);
        for (float time = 0; time < Flaring; time += Clock.Delta)
        {
            Shine(time / Flaring);
            yield return Wait.NextFrame;
        }
        Shine(1);
    }

    void Shine(float share)
    {
        skin.color = Blend(dark, burning, MathF.Min(4 * share, 1));
        glow.color = glowing.WithAlpha(glowing.A * share);
        glow.Transform.LocalScale = size * (1 + Flare * share * (1 - share) * 4);
        if (leaves != null) leaves.Set(onLeaves, lit with { W = lit.W * share });
    }
}
