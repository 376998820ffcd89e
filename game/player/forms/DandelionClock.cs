/// The dandelion clock on which a hero flies. It is soft where it touches the ground, and it tilts as the hero steers.
/// Its lantern burns down with the flying time that is left, or stays bright where the hero may fly for as long as he likes.
/// It loses its seeds for a moment when it strikes big lightning.
public class DandelionClock : CloudLightning
{
    const float FigureTilt = 6, RudderTilt = 22, LanternTilt = 30;  // degrees: of the clock and the rudder at full speed; of the lantern while the hero speeds up or slows down
    const float LeanRate = 9, LateLeanRate = 4, GrowTime = 1;       // `LeanRate`, `LateLeanRate`: shares of the gap closed in a second; `GrowTime`: seconds until the seeds are back
    const float SparkRate = 12;                                     // new sparks a second
    const float SeedlessSize = 0.45f, FlattestSize = 0.3f;          // shares of the usual size: without seeds; pressed flat on the ground
    const float LiftRate = 9, LiftDamping = 24;                     // strength of the lift; damping that keeps it from bouncing
    const float LowLightShare = 0.2f;                               // the lantern goes on and off once less than this share of the flying time is left
    const float FlickerShare = 0.12f;                               // share of the light that wavers while the lantern burns down

    public Transform figure, puff, rudder, lantern, glow;       // `figure` is the whole clock, and the others are parts of it
    public SpriteRenderer puffLook, lanternLook;
    public Sprite calm, charged, bright, low;
    public float reachBelow = 4;                                // units below the hero's feet where it begins to touch the ground

    PlayerControllerCustom rider;
    Vector2 lean, lateLean;                                     // the hero's speed, with a short and a long delay
    float pressed, growth = 1, nextSparkIn;

    bool IsCharged => toScaleFeedBack.Object.Active;

    PlayerControllerCustom Rider => rider != null && rider.Transform == Transform.Parent ? rider : rider = Transform.Parent != null ? Transform.Parent.Get<PlayerControllerCustom>() : null;

    // Works like a cushion: the deeper the hero presses it, the harder it pushes him up.
    public override void OnPhysicsStep()
    {
        pressed = 0;
        if (!Rider.Is(out var hero)) return;
        var ground = LayerMask.Of(hero.groundLayer, Layers.OnlyPlayerGround);
        if (!Physics.RayCast(hero.RigidB2D.Position, -Vector2.UnitY, reachBelow, ground, out var below, triggers: false)) return;
        pressed = 1 - below.Distance / reachBelow;
        var body = hero.RigidB2D;
        hero.AddForceToRigidBody(new(0, body.Mass * pressed * (body.Drag * LiftRate * reachBelow - LiftDamping * body.Velocity.Y)), false);
    }

    public override void OnFrame()
    {
        var speed = Rider.Is(out var hero) ? hero.RigidB2D.Velocity / hero.MaxRunSpeedX * new Vector2(hero.GetSpriteDirection(), 1) : Vector2.Zero;
        lean = Blend(lean, speed, Clock.Delta * LeanRate);
        lateLean = Blend(lateLean, speed, Clock.Delta * LateLeanRate);
        growth = float.Min(1, growth + Clock.Delta / GrowTime);
        float waits = MathF.Sin(Clock.Now * 2) * (hero == null ? 4 : 1.5f);
        figure.LocalAngle = waits - FigureTilt * lean.X;
        figure.LocalScale = figure.LocalScale with { Y = figure.LocalScale.X * float.Max(FlattestSize, 1 - pressed) };
        rudder.LocalAngle = RudderTilt * lean.Y + 6 * MathF.Sin(Clock.Now * 5);
        lantern.LocalAngle = -LanternTilt * (lean.X - lateLean.X) - 14 * lateLean.X - figure.LocalAngle;
        puff.LocalScale = new((SeedlessSize + (1 - SeedlessSize) * growth) * (1 + 0.3f * pressed), SeedlessSize + (1 - SeedlessSize) * growth, 1);
        ShowFlightTimeLeft(hero);
        if (IsCharged) Crackle();
        puffLook.sprite = IsCharged ? charged : calm;
    }

    void ShowFlightTimeLeft(PlayerControllerCustom hero)
    {
        bool burnsDown = hero != null && hero.MaxFlyModeTime > 0;
        float left = burnsDown ? hero.FlyModeRemainingTime / hero.MaxFlyModeTime : 1;
        bool isLow = left < LowLightShare && Clock.Now % 0.3f < 0.15f;
        lanternLook.sprite = isLow ? low : bright;
        glow.LocalScale = new((isLow ? 0.3f : 0.5f + 0.6f * left) * (burnsDown ? 1 + FlickerShare * MathF.Sin(Clock.Now * 9) : 1));
    }

    // While the player charges the lightning, a spark jumps from tuft to tuft.
    void Crackle()
    {
        if ((nextSparkIn -= Clock.Delta) > 0) return;
        nextSparkIn = 1 / SparkRate;
        toScaleFeedBack.LocalAngle = Dice.Shared.Float(0, 360);
    }

    public override void SpawnLight(bool big)
    {
        base.SpawnLight(big);
        if (big) growth = 0;
    }
}
