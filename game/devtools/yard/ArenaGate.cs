/// Grows out of the ground while its wall is switched on.
public class ArenaGate : Behaviour
{
    const float Speed = 5;                              // full heights a second

    public Collider wall;

    float growth;

    public override void OnFrame()
    {
        growth = Math.Clamp(growth + (wall.Enabled ? Speed : -Speed) * Clock.Delta, 0.04f, 1);
        Transform.LocalScale = Transform.LocalScale with { Y = growth };
    }
}
