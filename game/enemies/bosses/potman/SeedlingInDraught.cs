/// Whoever wore the pots stands in the draught without them. Heroes who stand in the wind keep it off: all of them together, after a while any, and at last on either side of it.
public class SeedlingInDraught : Behaviour
{
    [Needed] public BossFight fight;
    public SceneObject seedling, wind;                          // hidden until then
    public Activable shown;                                     // what players see first
    public float from = -64, to = -1;                           // units beside it in which one stands in the wind
    public float sheltered = 1.5f, patience = 15;               // seconds for which it must be still, and after which one hero is enough
    public float bends = 24;                                    // degrees, in a full draught

    float calm, waited, lean;

    public override void OnFrame()
    {
        if (fight.IsWon) Rest();
        else if (fight.CurrentStep == fight.steps.Length - 1 && (fight.Boss == null || fight.Boss.IsDead)) Shiver();
    }

    void Shiver()
    {
        if (waited == 0) Activable.Set(shown, true);
        seedling.Active = wind.Active = true;
        waited += Clock.Delta;
        var (inWind, all) = Count();
        Lean(bends * (1 - inWind / float.Max(1, all)));
        calm = !CinematicManager.isInCinematic && inWind > 0 && (inWind == all || waited > patience) ? calm + Clock.Delta : 0;
        if (calm >= sheltered) fight.Win();
    }

    (float inWind, int all) Count()
    {
        int inWind = 0, all = 0;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
        {
            if (hero == null || hero.IsDead) continue;
            all++;
            if (hero.Transform.Position.X - Transform.Position.X is var x && x > from && (x < to || waited > 2 * patience)) inWind++;
        }
        return (inWind, all);
    }

    void Rest()
    {
        wind.Active = false;
        Lean(0);
    }

    // It trembles the more, the more it is blown at.
    void Lean(float goal)
    {
        lean = Blend(lean, goal, float.Min(1, 5 * Clock.Delta));
        seedling.Transform.LocalAngle = -lean + 0.08f * lean * MathF.Sin(40 * Clock.Now);
    }
}
