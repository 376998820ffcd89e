/// Tells a script how near the nearest hero is: 1 at the gauge, 0 at its reach and beyond.
public class NearnessGauge : Behaviour
{
    public float reach = 20;                        // units
    [Needed] public ScriptMachine script;
    [Needed] public string variable = "";

    public override void OnFrame()
    {
        float nearest = reach;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null) nearest = MathF.Min(nearest, Vector2.Distance(hero.GetRigidPosition(), Transform.Position.Flat()));
        script.Variable<float>(variable).value = 1 - nearest / reach;
    }
}
