/// A dandelion clock under a hero who flies: soft where it touches the ground, it rocks as he steers and rows against it.
/// Its lantern burns down with the time that he has left, or stands still and bright where he flies for as long as he likes.
/// A great crackle costs it its seeds for a moment.
public class DandelionClock : CloudLightning
{
    const float Rocks = 6, Rows = 22, Swings = 30;              // degrees at full speed
    const float Obeys = 9, Lags = 4, GrowsIn = 1;               // shares a second; seconds
    const float Jumps = 12;                                     // new sparks a second
    const float Bald = 0.45f, Flattest = 0.3f;                  // of its size
    const float Lifts = 9, Steadies = 24;                       // a second, and what keeps it from bouncing
    const float Low = 0.2f;                                     // of the time, from which the lantern goes out again and again
    const float Flickers = 0.12f;                               // of the light, while it burns down

    public Transform figure, puff, rudder, lantern, glow;       // the figure hangs from the saddle
    public SpriteRenderer puffLook, lanternLook;
    public Sprite calm, charged, bright, low;
    public float depth = 4;                                     // units from his feet to the ground that it would touch

    PlayerControllerCustom rider;
    Vector2 lean, late;                                         // his speed as it feels it, at once and later
    float pressed, grown = 1, spark;

    bool IsCharged => toScaleFeedBack.Object.Active;

    PlayerControllerCustom Rider => rider != null && rider.Transform == Transform.Parent ? rider : rider = Transform.Parent != null ? Transform.Parent.Get<PlayerControllerCustom>() : null;

    // Like a cushion: the deeper he presses it, the more it bears him up.
    public override void OnPhysicsStep()
    {
        pressed = 0;
        if (!Rider.Is(out var hero)) return;
        var ground = LayerMask.Of(hero.groundLayer, Layers.OnlyPlayerGround);
        if (!Physics.RayCast(hero.RigidB2D.Position, -Vector2.UnitY, depth, ground, out var below, triggers: false)) return;
        pressed = 1 - below.Distance / depth;
        var body = hero.RigidB2D;
        hero.AddForceToRigidBody(new(0, body.Mass * pressed * (body.Drag * Lifts * depth - Steadies * body.Velocity.Y)), false);
    }

    public override void OnFrame()
    {
        var speed = Rider.Is(out var hero) ? hero.RigidB2D.Velocity / hero.MaxRunSpeedX * new Vector2(hero.GetSpriteDirection(), 1) : Vector2.Zero;
        lean = Blend(lean, speed, Clock.Delta * Obeys);
        late = Blend(late, speed, Clock.Delta * Lags);
        grown = float.Min(1, grown + Clock.Delta / GrowsIn);
        float waits = MathF.Sin(Clock.Now * 2) * (hero == null ? 4 : 1.5f);
        figure.LocalAngle = waits - Rocks * lean.X;
        figure.LocalScale = figure.LocalScale with { Y = figure.LocalScale.X * float.Max(Flattest, 1 - pressed) };
        rudder.LocalAngle = Rows * lean.Y + 6 * MathF.Sin(Clock.Now * 5);
        lantern.LocalAngle = -Swings * (lean.X - late.X) - 14 * late.X - figure.LocalAngle;
        puff.LocalScale = new((Bald + (1 - Bald) * grown) * (1 + 0.3f * pressed), Bald + (1 - Bald) * grown, 1);
        ShowLight(hero);
        if (IsCharged) Crackle();
        puffLook.sprite = IsCharged ? charged : calm;
    }

    void ShowLight(PlayerControllerCustom hero)
    {
        bool burnsDown = hero != null && hero.MaxFlyModeTime > 0;
        float left = burnsDown ? hero.FlyModeRemainingTime / hero.MaxFlyModeTime : 1;
        bool isLow = left < Low && Clock.Now % 0.3f < 0.15f;
        lanternLook.sprite = isLow ? low : bright;
        glow.LocalScale = new((isLow ? 0.3f : 0.5f + 0.6f * left) * (burnsDown ? 1 + Flickers * MathF.Sin(Clock.Now * 9) : 1));
    }

    // The static jumps from tuft to tuft.
    void Crackle()
    {
        if ((spark -= Clock.Delta) > 0) return;
        spark = 1 / Jumps;
        toScaleFeedBack.LocalAngle = Dice.Shared.Float(0, 360);
    }

    public override void SpawnLight(bool big)
    {
        base.SpawnLight(big);
        if (big) grown = 0;
    }
}
