/// Burns down while a beast carries its hero. In its last seconds it flickers and can be heard.
public class SaddleLantern : Behaviour
{
    const float Smallest = 0.3f;                                // of its size
    const float SlowBlinks = 3, QuickBlinks = 9;                // a second

    public AI2DController body;
    public Transform flame;
    public SpriteRenderer glow;
    public float warnsFor = 3;                                  // seconds
    public string tick = "", lit = "";                          // sounds

    float nextTick;                                             // seconds that are left then
    bool wasLit;

    public override void OnFrame()
    {
        bool isLit = body.stateMachine is ControlledStateMachine { HasRider: true };
        if (isLit && !wasLit) Light();
        wasLit = isLit;
        float share = 1, left = float.MaxValue;
        if (isLit && body.stateMachine is EnemyGroundControlledStateMachine { baseStateC: var home }) (left, share) = (home.TimeLeft, home.TimeLeft / home.controlDuration);
        if (left < warnsFor) Warn(left);
        else glow.color = glow.color.WithAlpha(isLit ? 1 : 0);
        flame.LocalScale = new(isLit ? Smallest + (1 - Smallest) * share : 0);
    }

    void Light()
    {
        nextTick = warnsFor;
        Audio.Fire(lit, Object);
    }

    void Warn(float left)
    {
        float rate = Blend(QuickBlinks, SlowBlinks, left / warnsFor);
        glow.color = glow.color.WithAlpha(left * rate % 1 < 0.5f ? 1 : 0.2f);
        if (left > nextTick || left <= 0) return;
        nextTick = left - 1 / SlowBlinks - 0.5f * left / warnsFor;
        Audio.Fire(tick, Object);
    }
}
