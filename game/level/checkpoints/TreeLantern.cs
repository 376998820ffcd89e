/// A lantern in a tree. It hangs dark until something nearby lights up, mostly a checkpoint.
/// The light then spreads to the tree lanterns, nearest first.
public class TreeLantern : Behaviour
{
    const float Reach = 50, Speed = 36;                 // units that the light spreads; units a second
    const float FlareTime = 0.6f, FlareSize = 0.9f;     // seconds that a lantern flares up; share by which its glow grows meanwhile

    static readonly Color dark = Color.Hex("#6a5596");
    static readonly List<TreeLantern> all = new();

    [Needed] public SpriteRenderer skin, glow;
    public Material leaves;                             // leaves that it lights, through the material value named below
    public string leavesProperty = "";

    Color burning, glowing;
    Vector3 size;
    Vector4 litLeavesValue;
    bool isLit;

    public override void OnWake()
    {
        all.Add(this);
        (burning, glowing, size) = (skin.color, glow.color, glow.Transform.LocalScale);
        if (leaves != null) litLeavesValue = leaves.GetVector(leavesProperty);
        Shine(0);
    }

    public override void OnDestroyed()
    {
        all.Remove(this);
        Shine(1);                                       // restores the leaves for the next visit to the level
    }

    /// Lights the tree lanterns around a place, nearest first.
    public static void LightLanternsAround(Vector2 place)
    {
        foreach (var lantern in all)
            if (Vector2.Distance(lantern.Transform.Position.Flat(), place) is var away and < Reach) lantern.Light(away / Speed);
    }

    /// Lights the lanterns on the way to a checkpoint where heroes begin. Those around the checkpoint light up with it.
    public static void LightWayTo(float x)
    {
        foreach (var lantern in all)
            if (lantern.Transform.Position.X < x - Reach) lantern.Light(0);
    }

    void Light(float delay)
    {
        if (!isLit) Run(LightUp(delay));
        isLit = true;
    }

    IEnumerator<Wait> LightUp(float delay)
    {
        yield return Wait.Seconds(delay);
        for (float time = 0; time < FlareTime; time += Clock.Delta)
        {
            Shine(time / FlareTime);
            yield return Wait.NextFrame;
        }
        Shine(1);
    }

    void Shine(float share)
    {
        skin.color = Blend(dark, burning, MathF.Min(4 * share, 1));
        glow.color = glowing.WithAlpha(glowing.A * share);
        glow.Transform.LocalScale = size * (1 + FlareSize * share * (1 - share) * 4);
        if (leaves != null) leaves.Set(leavesProperty, litLeavesValue with { W = litLeavesValue.W * share });
    }
}
