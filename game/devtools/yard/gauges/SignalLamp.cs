/// Lights up when a switch activates it, and goes out when the switch deactivates it. At each activation, it swells for a moment.
public class SignalLamp : Activable
{
    const float Quickness = 14, SwellAmount = 0.35f; // speed of each change, per second; share by which the lamp swells

    public SpriteRenderer skin;
    public Transform glow;
    public Color dark;
    public float burnTime;                          // seconds after which it goes out by itself; 0 for never
    [AudioEvent] public string sound = "";

    Vector3 size;
    float light, swelling, outAt;

    public bool IsLit { get; private set; }
    public int TimesLit { get; private set; }

    public override void OnWake() => size = skin.Transform.LocalScale;

    public override void Activate()
    {
        (IsLit, swelling, outAt) = (true, SwellAmount, Clock.Now + burnTime);
        TimesLit++;
        Audio.Fire(sound, Object);
    }

    public override void Deactivate() => IsLit = false;

    public override void OnFrame()
    {
        if (burnTime > 0 && Clock.Now >= outAt) IsLit = false;
        light = Blend(light, IsLit ? 1 : 0, Quickness * Clock.Delta);
        swelling = Blend(swelling, 0, Quickness * Clock.Delta);
        skin.color = Blend(dark, Color.White, light);
        skin.Transform.LocalScale = size * (1 + swelling);
        glow.LocalScale = Vector3.One * (light + swelling);
    }
}
