/// Without his pots, the boss is a seedling in the draught. Heroes must stand in the wind to keep it off him. At first, all of them must do so.
/// After a while one hero is enough, and later it doesn't matter on which side of him they stand.
public class SeedlingInDraught : Behaviour
{
    [Needed] public BossFight fight;
    public SceneObject seedling, wind;                          // the boss without his pots, and the wind that blows at him; both are hidden until the pots are gone
    public Activable opening;                                   // a short scene that shows players the seedling when the wind begins
    public float from = -64, to = -1;                           // heroes between these places keep the wind off: units to his right, negative to his left
    public float neededCalmTime = 1.5f, helpDelay = 15;         // seconds without wind until the fight is won; seconds after which one hero is enough to keep the wind off
    public float maxLean = 24;                                  // degrees that he bends in the full draught

    float calmTime, waited, lean;

    public override void OnFrame()
    {
        if (fight.IsWon) StopWind();
        else if (fight.CurrentStep == fight.steps.Length - 1 && (fight.Boss == null || fight.Boss.IsDead)) UpdateShelter();
    }

    void UpdateShelter()
    {
        if (waited == 0) Activable.Set(opening, true);
        seedling.Active = wind.Active = true;
        waited += Clock.Delta;
        var (inWind, all) = Count();
        Lean(maxLean * (1 - inWind / float.Max(1, all)));
        calmTime = !CinematicManager.isInCinematic && inWind > 0 && (inWind == all || waited > helpDelay) ? calmTime + Clock.Delta : 0;
        if (calmTime >= neededCalmTime) fight.Win();
    }

    (float inWind, int all) Count()
    {
        int inWind = 0, all = 0;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
        {
            if (hero == null || hero.IsDead) continue;
            all++;
            if (hero.Transform.Position.X - Transform.Position.X is var x && x > from && (x < to || waited > 2 * helpDelay)) inWind++;
        }
        return (inWind, all);
    }

    void StopWind()
    {
        wind.Active = false;
        Lean(0);
    }

    // The stronger the wind, the more he trembles.
    void Lean(float goal)
    {
        lean = Blend(lean, goal, float.Min(1, 5 * Clock.Delta));
        seedling.Transform.LocalAngle = -lean + 0.08f * lean * MathF.Sin(40 * Clock.Now);
    }
}
