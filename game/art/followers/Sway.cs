/// Hangs or stands in the wind: leans slowly from side to side.
public class Sway : Behaviour
{
    public float degrees = 3;               // to each side
    public float seconds = 4;               // there and back
    public float phase = -1;                // 0 to 1; below 0 it follows from where the thing stands
    public float lift;                      // units up and down

    Transform own;
    Renderer drawing;                       // none where others hang on it, which may be seen without it
    Vector3 home;
    float angle, start, lastSeen;
    bool rests;

    public override void OnStart()
    {
        own = Transform;
        drawing = own.ChildCount == 0 ? Get<Renderer>() : null;
        (home, angle) = (own.LocalPosition, own.LocalAngle);
        start = phase >= 0 ? phase : home.X * 0.037f + home.Y * 0.021f;
        lastSeen = Clock.Now;
    }

    // Whom nobody saw in a whole swing rests until somebody does.
    public override void OnFrame()
    {
        if (drawing == null || drawing.IsInView) lastSeen = Clock.Now;
        Lean();
        if (Clock.Now > lastSeen + seconds) (rests, Enabled) = (true, false);
    }

    public override void OnSeen()
    {
        if (!rests) return;                 // others may have switched it off
        (rests, Enabled) = (false, true);
        Lean();
    }

    void Lean()
    {
        float time = (Clock.Now / seconds + start) * MathF.Tau;
        own.LocalAngle = angle + degrees * (MathF.Sin(time) + 0.3f * MathF.Sin(time * 2.3f)) / 1.3f;
        if (lift != 0) own.LocalPosition = home + new Vector3(0, lift * MathF.Sin(time), 0);
    }
}
