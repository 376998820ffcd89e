/// A lantern that burns down while a beast carries its hero. In the last seconds it flickers and ticks.
public class SaddleLantern : Behaviour
{
    const float MinFlameSize = 0.3f;                            // share of the flame's full size
    const float SlowBlinkRate = 3, QuickBlinkRate = 9;          // blinks a second
    const float SwellAmount = 0.4f, ShrinkRate = 1.2f;          // share by which flame and glass grow each time the lantern ticks; share by which they shrink in a second

    public AI2DController body;
    public Transform flame, glass;
    public SpriteRenderer glow;
    public float warningTime = 3;                               // seconds before the end of the ride
    [AudioEvent] public string tickSound = "", litSound = "";
    [HintName] public string hint = "";                         // tells the rider what to do in the last seconds

    float nextTick;                                             // seconds left of the ride at the next tick
    float swelling;
    Vector3 size;
    SpriteRenderer glassRenderer;
    bool wasLit, isWarning;

    public override void OnWake() => (size, glassRenderer) = (glass.LocalScale, glass.Get<SpriteRenderer>());

    public override void OnFrame()
    {
        bool isLit = body.stateMachine is ControlledStateMachine { HasRider: true };
        float share = 1, left = float.MaxValue;
        if (isLit && body.stateMachine is EnemyGroundControlledStateMachine { baseStateC: var home }) (left, share) = (home.TimeLeft, home.TimeLeft / home.controlDuration);
        if (isLit && (!wasLit || isWarning && left >= warningTime)) LightUp();
        wasLit = isLit;
        if (left < warningTime && !isWarning && !body.GetIsPlayerIA() && !HitchingPost.IsAnyNear(body)) PlayerUI.Warn(hint, body, warningTime);
        isWarning = left < warningTime;
        if (isWarning) Warn(left);
        else glow.color = glow.color.WithAlpha(isLit ? 1 : 0);
        swelling = float.Max(0, swelling - ShrinkRate * Clock.Delta);
        flame.LocalScale = new(isLit ? MinFlameSize + (1 - MinFlameSize) * share + swelling : 0);
        glass.LocalScale = size * (1 + swelling);
    }

    // When the beast lies down, the lantern rests on the ground.
    public override void OnLateFrame()
    {
        var up = body.Transform.Up;
        float length = -glassRenderer.sprite.Bounds.Min.Y * glass.WorldScale.Y, hangsAt = Vector3.Dot(Transform.Position - body.Transform.Position, up);
        glass.Parent.Position = Transform.Position + float.Max(0, length - hangsAt) * up;
    }

    // Runs when a ride begins, or when it goes on for longer because there are thorns below. Removes the hint to get off, which no longer applies.
    void LightUp()
    {
        if (PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hint, body.PlayerInput);
        nextTick = warningTime;
        Audio.Fire(litSound, Object);
    }

    void Warn(float left)
    {
        float rate = Blend(QuickBlinkRate, SlowBlinkRate, left / warningTime);
        glow.color = glow.color.WithAlpha(left * rate % 1 < 0.5f ? 1 : 0.2f);
        if (left > nextTick || left <= 0) return;
        nextTick = left - 1 / SlowBlinkRate - 0.5f * left / warningTime;
        swelling = SwellAmount;
        Audio.Fire(tickSound, Object);
    }
}
