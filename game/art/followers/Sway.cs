/// A thing that hangs or stands in the wind, and leans slowly from side to side.
public class Sway : Behaviour
{
    public float degrees = 3;               // to each side
    public float seconds = 4;               // there and back
    public float phase = -1;                // where in its swing the thing is when `Clock.Now` is 0, from 0 to 1; below 0, this depends on the thing's place
    public float bobHeight;                 // units up and down

    Transform own;
    Renderer ownRenderer;                   // tells whether the thing is on screen; null if the thing has children, because they may be on screen when the thing itself isn't
    Vector3 home;
    float angle, start, lastSeen;
    bool isResting;

    public override void OnStart()
    {
        own = Transform;
        ownRenderer = own.ChildCount == 0 ? Get<Renderer>() : null;
        (home, angle) = (own.LocalPosition, own.LocalAngle);
        start = phase >= 0 ? phase : home.X * 0.037f + home.Y * 0.021f;
        lastSeen = Clock.Now;
    }

    // After a whole swing off screen, the thing rests until it is on screen again.
    public override void OnFrame()
    {
        if (ownRenderer == null || ownRenderer.IsInView) lastSeen = Clock.Now;
        Lean();
        if (Clock.Now > lastSeen + seconds) (isResting, Enabled) = (true, false);
    }

    public override void OnSeen()
    {
        if (!isResting) return;             // something else may have switched it off
        (isResting, Enabled) = (false, true);
        Lean();
    }

    void Lean()
    {
        float time = (Clock.Now / seconds + start) * MathF.Tau;
        own.LocalAngle = angle + degrees * (MathF.Sin(time) + 0.3f * MathF.Sin(time * 2.3f)) / 1.3f;
        if (bobHeight != 0) own.LocalPosition = home + new Vector3(0, bobHeight * MathF.Sin(time), 0);
    }
}
