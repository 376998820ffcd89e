/// Burns down while a beast carries its hero. In its last seconds it flickers and can be heard.
public class SaddleLantern : Behaviour
{
    const float Smallest = 0.3f;                                // of its size
    const float SlowBlinks = 3, QuickBlinks = 9;                // a second
    const float Swells = 0.4f, Shrinks = 1.2f;                  // with each tick, by that share, and back again so fast

    public AI2DController body;
    public Transform flame, glass;
    public SpriteRenderer glow;
    public float warnsFor = 3;                                  // seconds
    [AudioEvent] public string tick = "", lit = "";
    [HintName] public string hint = "";                         // tells its rider what to do then

    float nextTick;                                             // seconds that are left then
    float swollen;
    Vector3 size;
    SpriteRenderer pane;
    bool wasLit, isWarning;

    public override void OnWake() => (size, pane) = (glass.LocalScale, glass.Get<SpriteRenderer>());

    public override void OnFrame()
    {
        bool isLit = body.stateMachine is ControlledStateMachine { HasRider: true };
        float share = 1, left = float.MaxValue;
        if (isLit && body.stateMachine is EnemyGroundControlledStateMachine { baseStateC: var home }) (left, share) = (home.TimeLeft, home.TimeLeft / home.controlDuration);
        if (isLit && (!wasLit || isWarning && left >= warnsFor)) Light();
        wasLit = isLit;
        if (left < warnsFor && !isWarning && !body.GetIsPlayerIA() && !HitchingPost.IsAnyNear(body)) PlayerUI.Warn(hint, body, warnsFor);
        isWarning = left < warnsFor;
        if (isWarning) Warn(left);
        else glow.color = glow.color.WithAlpha(isLit ? 1 : 0);
        swollen = float.Max(0, swollen - Shrinks * Clock.Delta);
        flame.LocalScale = new(isLit ? Smallest + (1 - Smallest) * share + swollen : 0);
        glass.LocalScale = size * (1 + swollen);
    }

    // A beast that lies down sets it on the ground.
    public override void OnLateFrame()
    {
        var up = body.Transform.Up;
        float length = -pane.sprite.Bounds.Min.Y * glass.WorldScale.Y, hangsAt = Vector3.Dot(Transform.Position - body.Transform.Position, up);
        glass.Parent.Position = Transform.Position + float.Max(0, length - hangsAt) * up;
    }

    // Whoever has got on again has done what it told, and who rides into thorns had better not.
    void Light()
    {
        if (PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hint, body.PlayerInput);
        nextTick = warnsFor;
        Audio.Fire(lit, Object);
    }

    void Warn(float left)
    {
        float rate = Blend(QuickBlinks, SlowBlinks, left / warnsFor);
        glow.color = glow.color.WithAlpha(left * rate % 1 < 0.5f ? 1 : 0.2f);
        if (left > nextTick || left <= 0) return;
        nextTick = left - 1 / SlowBlinks - 0.5f * left / warnsFor;
        swollen = Swells;
        Audio.Fire(tick, Object);
    }
}
