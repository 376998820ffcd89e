/// Grows out of the ground while its wall is switched on.
public class ArenaGate : Behaviour
{
    const float Speed = 5;                              // times its full height, per second

    public Collider wall;

    float grown;

    public override void OnFrame()
    {
        grown = Math.Clamp(grown + (wall.Enabled ? Speed : -Speed) * Clock.Delta, 0.04f, 1);
        Transform.LocalScale = Transform.LocalScale with { Y = grown };
    }
}
