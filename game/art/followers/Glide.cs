/// Moves an object slowly to and fro between two places, for example a camera that no player controls.
public class Glide : Behaviour
{
    public Vector3 from, to;
    public float seconds = 30;              // one way
    public float wait = 2;                  // seconds at each end

    float start;

    public override void OnStart() => start = Clock.Now;

    public override void OnFrame()
    {
        float lap = (Clock.Now - start) % (2 * (seconds + wait));
        float share = lap < seconds + wait ? (lap - wait) / seconds : 1 - (lap - seconds - 2 * wait) / seconds;
        share = Math.Clamp(share, 0, 1);
        Transform.LocalPosition = Blend(from, to, share * share * (3 - 2 * share));
    }
}
