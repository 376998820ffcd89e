using RuleType = SpecialRules.RuleType;

/// Rung, it turns up and down round for everybody on foot, a moment later. Then it is deaf for a while, and as long as anybody would fall into the dark.
/// When nobody is left, all is the right way up again.
public class TopsyTurvy : Activable
{
    public float notice = 0.5f, deafFor = 2;        // seconds from a ring until all fall, and until it hears again
    public BoxCollider[] dark = [];                 // storeys with a hole in them: who is in one when it rings would be lost
    public ToggleActivable isUp;                    // on while things fall up
    public ToggleActivable isDeaf;
    public ToggleActivable warns;                   // on from a ring until all fall
    public string sound = "", fallSound = "";

    Routine ring;
    bool turned;

    static SpecialRules Rules => SpecialRules.singleton;

    public override void Activate()
    {
        if (!ring.IsRunning && !IsAnybodyOverTheDark()) ring = Run(Ring());
    }

    bool IsAnybodyOverTheDark()
    {
        foreach (var zone in dark)
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
                if (hero != null && !hero.IsDead && zone.Bounds.Contains(hero.GetRigidPosition())) return true;
        return false;
    }

    IEnumerator<Wait> Ring()
    {
        isDeaf.Activate();
        warns.Activate();
        Audio.Fire(sound, Object);
        yield return Wait.Seconds(notice);
        warns.Deactivate();
        Turn(!turned);
        yield return Wait.Seconds(deafFor - notice);
        isDeaf.Deactivate();
    }

    void Turn(bool up)
    {
        turned = up;
        if (up) Rules.EnableNewRule(RuleType.ReverseGravitySpecialRule);
        else Rules.DisableRule(RuleType.ReverseGravitySpecialRule);
        Audio.Fire(fallSound, Object);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null) hero.GravityChange();
        foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false))
            if (Falls(foe, out var walker)) walker.GravityChange();
        if (up) isUp.Activate();
        else isUp.Deactivate();
    }

    public override void OnFrame()
    {
        if (!turned) return;
        if (PlayerNetSpawner.SpawnedPlayers.Count == 0) Turn(false);
        else LayOnTheirBacks();
    }

    // Those who come later, too.
    static void LayOnTheirBacks()
    {
        var foes = EnemiesManager.MyInstance.GetAllEnemies(false);
        for (int i = 0; i < foes.Count; i++)
            if (Falls(foes[i], out var foe) && !foe.IsIn(StateNames.RollingStun) && !foe.IsIn(StateNames.Spawning)) foe.stateMachine.TransitionTo(StateNames.RollingStun);
    }

    // Who sleeps sleeps on.
    static bool Falls(SceneObject each, out AI2DController foe) =>
        each.Get<AI2DController>().Is(out foe) && foe.FeelsGravity && !foe.IsDead && !foe.IsIn(StateNames.WaitForTrigger) && foe.stateMachine.GetState(StateNames.RollingStun) is not null;

    public override void OnDisabled()
    {
        if (turned && Rules != null) Rules.DisableRule(RuleType.ReverseGravitySpecialRule);
        turned = false;
    }
}
