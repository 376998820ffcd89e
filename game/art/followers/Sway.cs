/// Hangs or stands in the wind: leans slowly from side to side.
public class Sway : Behaviour
{
    public float degrees = 3;               // to each side
    public float seconds = 4;               // there and back
    public float phase = -1;                // 0 to 1; below 0 it follows from where the thing stands
    public float lift;                      // units up and down

    Transform own;
    Vector3 home;
    float angle, start;

    public override void OnStart()
    {
        own = Transform;
        (home, angle) = (own.LocalPosition, own.LocalAngle);
        start = phase >= 0 ? phase : home.X * 0.037f + home.Y * 0.021f;
    }

    public override void OnFrame()
    {
        float time = (Clock.Now / seconds + start) * MathF.Tau;
        own.LocalAngle = angle + degrees * (MathF.Sin(time) + 0.3f * MathF.Sin(time * 2.3f)) / 1.3f;
        if (lift != 0) own.LocalPosition = home + new Vector3(0, lift * MathF.Sin(time), 0);
    }
}
