namespace ScriptActions;

/// Counts the heroes who are alive.
public class GetAlivePlayerCount : OneShotAction
{
    public ScriptVariable<int> storePlayerCount = new();
    public bool everyframe;                                     // keeps counting
    public bool enabledHardware;                                // counts players who have joined, instead of living heroes
    public bool onlyControlled;                                 // counts only creatures that players steer
    public float every = 0.15f;                                 // seconds between counts

    float nextCountIn;

    protected override bool ActsEachFrame => everyframe;

    public override void OnFrame()
    {
        if (nextCountIn > 0) nextCountIn -= Clock.Delta;
        else Act();
    }

    protected override void Act()
    {
        nextCountIn = every;
        int count = 0;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero != null && !hero.IsDead && (!onlyControlled || hero.isControlled)) count++;
        storePlayerCount.Store(enabledHardware ? PlayerNetSpawner.GetHardWarePlayerCount() : count);
    }
}
