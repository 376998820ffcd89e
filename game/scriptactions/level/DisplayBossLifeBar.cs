namespace ScriptActions;

/// Shows the boss's life bar, for one target or several together, until all are beaten.
public class DisplayBossLifeBar : OneShotAction
{
    public enum ControllerType { Controller = 0, Destructible = 1 }

    public ControllerType controllerType;                       // characters, or things that can be broken
    public bool multipleTargets;
    public ScriptVariable<SceneObject> controllerObject = new();
    public ScriptVariable<List<SceneObject>> controllerObjects = new();
    public BossLifeBarInfo.BossLifeBarColorType colorType;

    readonly List<CustomBehavior> controllers = new();
    readonly List<Destructible> destructibles = new();
    Routine barRoutine;                                         // runs on the HUD, so that it outlives the state

    protected override void Act()
    {
        controllers.Clear();
        destructibles.Clear();
        if (!multipleTargets) Add(controllerObject.value);
        else if (controllerObjects.value is { } all) all.ForEach(Add);
        if (controllers.Count + destructibles.Count == 0 || !PlayerUI.GetPlayerUI().Is(out var hud)) return;        // an older bar begins to fade out in the next frame
        barRoutine.Stop();
        barRoutine = hud.Run(UpdateBar(hud));
    }

    void Add(SceneObject target)
    {
        if (target == null) return;
        if (controllerType == ControllerType.Controller && target.Get<CustomBehavior>().Is(out var character)) controllers.Add(character);
        else if (controllerType == ControllerType.Destructible && target.Get<Destructible>().Is(out var thing)) destructibles.Add(thing);
    }

    IEnumerator<Wait> UpdateBar(PlayerUI hud)
    {
        hud.ActivateBossLifeBar(true, colorType);
        if (controllers is [var first, ..]) hud.ShowBossFace(first);
        while (Machine != null && controllers.Count + destructibles.Count > 0 && (hud.bossLifeBarActivated || PauseManager.IsPaused))
        {
            controllers.RemoveAll(static each => each == null || each.IsDead);
            destructibles.RemoveAll(static each => each == null || each.wasDestroyed);
            if (MeanLife() is { } life) hud.UpdateBossLifeBar(life);
            yield return Wait.NextFrame;
        }
        hud.ActivateBossLifeBar(false, BossLifeBarInfo.BossLifeBarColorType.Boss);
    }

    float? MeanLife()
    {
        float sum = 0;
        int count = destructibles.Count;
        foreach (var each in destructibles) sum += each.currentHealth / each.maxHealth;
        foreach (var each in controllers)
        {
            if (each.HealthManager == null) continue;
            sum += each.HealthManager.CurrentLifeRatio;
            count++;
        }
        return count > 0 ? sum / count : null;
    }

    // With no targets, the bar begins to fade out in the next frame.
    public override void OnStop()
    {
        controllers.Clear();
        destructibles.Clear();
    }
}
