/// One of this enemy's attacks is a hop. As the enemy leaves the ground, the hop gets the right length to land on the nearest hero.
public class HopsOntoHeroes : Behaviour
{
    public string attack = "";
    public float crouchTime = 0.86f;                            // seconds until it leaves the ground
    public float length = 20;                                   // units that the enemy hops if the clip plays unchanged
    public float minRatio = 0.1f, maxRatio = 1.6f;              // shortest and longest hop, as multiples of `length`

    AI2DController body;
    float timeCrouched;
    bool hasAimed;

    public override void OnWake() => body = GetAbove<AI2DController>();

    public override void OnFrame()
    {
        if (!body.IsIn(StateNames.Attack) || body.enemyFight.CurrentEnemyAttack?.Name != attack)
        {
            (timeCrouched, hasAimed) = (0, false);
            return;
        }
        timeCrouched += Clock.Delta;
        if (hasAimed || timeCrouched < crouchTime) return;
        hasAimed = true;
        if (body.ClosestHero.Is(out var hero)) Aim(float.Abs(hero.Transform.Position.X - body.Transform.Position.X));
    }

    void Aim(float way) => (body.CurrentXAnimMovementRatio, body.CurrentYAnimMovementRatio) = (Math.Clamp(way / length, minRatio, maxRatio), 1);
}
