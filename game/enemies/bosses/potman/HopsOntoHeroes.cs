/// Its clip carries it to whoever stands nearest, however far that is.
public class HopsOntoHeroes : Behaviour
{
    public float length = 20;                                   // units that the clip is drawn for
    public float least = 0.1f, most = 1.6f;                     // times that

    AI2DController body;

    public override void OnWake() => body = GetAbove<AI2DController>();

    /// The clip calls it as it leaves the ground.
    public void AimHop()
    {
        if (!body.ClosestHero.Is(out var hero)) return;
        float way = float.Abs(hero.Transform.Position.X - body.Transform.Position.X);
        (body.CurrentXAnimMovementRatio, body.CurrentYAnimMovementRatio) = (Math.Clamp(way / length, least, most), 1);
    }
}
