using RuleType = SpecialRules.RuleType;

/// Ringing it reverses gravity a moment later, for characters on foot and all loose things.
/// Further rings are ignored for a while, and whenever a hero would fall into the dark.
/// When no hero is left, gravity goes back to normal.
public class TopsyTurvy : Activable
{
    public float notice = 0.5f, deafFor = 2;        // seconds from a ring until gravity turns; seconds until it can be rung again
    public float deafInBattle = 4;                  // replaces `deafFor` in a battle, where every other blow would hit a bell
    public BoxCollider[] dark = [];                 // storeys with a hole in them: a ring is ignored while a hero is in one, or that hero would be lost
    public ToggleActivable isUp;                    // on while things fall up
    public ToggleActivable isDeaf;
    public ToggleActivable warns;                   // on from a ring until gravity turns
    public ToggleActivable battle;                  // on during a battle
    public ToggleActivable floats;                  // on while two bells cancel each other out: nothing falls at all
    [AudioEvent] public string sound = "", fallSound = "";

    const float Lift = 5, Steadies = 40;            // speed at which things float up, in units a second; its growth in a second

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
        if (!floats.activated) Turn(!turned);
        yield return Wait.Seconds((battle.activated ? deafInBattle : deafFor) - notice);
        isDeaf.Deactivate();
    }

    void Turn(bool up)
    {
        turned = up;
        if (up) Rules.EnableNewRule(RuleType.ReverseGravitySpecialRule);
        else Rules.DisableRule(RuleType.ReverseGravitySpecialRule);
        Physics.Gravity *= -1;
        Audio.Fire(fallSound, Object);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null) continue;
            hero.GravityChange();
            if (!hero.alignToGround) hero.TurnAboutMiddle(up ? 180 : 0);
        }
        foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false))
            if (IsLoose(foe, out var walker) && CanLieOnItsBack(walker)) walker.GravityChange();
        if (up) isUp.Activate();
        else isUp.Deactivate();
    }

    public override void OnFrame()
    {
        if (turned && PlayerNetSpawner.SpawnedPlayers.Count == 0) Turn(false);
        var foes = EnemiesManager.MyInstance.GetAllEnemies(false);
        for (int i = 0; i < foes.Count; i++)
        {
            if (!IsLoose(foes[i], out var foe)) continue;
            if (foe.IsIn(StateNames.WaitForTrigger)) TurnInItsSleep(foe);
            else if (turned && CanLieOnItsBack(foe) && !foe.IsIn(StateNames.RollingStun) && !foe.IsIn(StateNames.Spawning)) foe.stateMachine.TransitionTo(StateNames.RollingStun);       // latecomers too
        }
    }

    void TurnInItsSleep(AI2DController foe)
    {
        if (foe.WalkOnRoof() != turned && foe.RigidB2D.Velocity.Y * Footing.Up.Y < -Lift) foe.TurnAboutMiddle(turned ? 180 : 0);
    }

    public override void OnPhysicsStep()
    {
        if (!floats.activated) return;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead) Float(hero);
        var foes = EnemiesManager.MyInstance.GetAllEnemies(false);
        for (int i = 0; i < foes.Count; i++)
            if (IsLoose(foes[i], out var foe)) Float(foe);
    }

    static void Float(Custom2DController body)
    {
        body.NoGravityNextFrame = true;
        var velocity = body.RigidB2D.Velocity;
        body.RigidB2D.Velocity = velocity with { Y = Approach(velocity.Y, Lift * Footing.Up.Y, Steadies * Clock.Step) };
    }

    static bool IsLoose(SceneObject each, out AI2DController foe) => each.Get<AI2DController>().Is(out foe) && foe.FeelsGravity && !foe.IsDead;

    static bool CanLieOnItsBack(AI2DController foe) => foe.stateMachine.GetState(StateNames.RollingStun) is not null;

    public override void OnDisabled()
    {
        if (!turned) return;
        if (Rules != null) Rules.DisableRule(RuleType.ReverseGravitySpecialRule);
        Physics.Gravity *= -1;
        turned = false;
    }
}
