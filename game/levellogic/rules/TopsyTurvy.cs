using RuleType = SpecialRules.RuleType;

/// Reverses gravity a moment after a bell is rung, for characters on foot and all loose things.
/// For a while after that, ringing does nothing. It also does nothing while a hero would fall out of the level.
/// When no hero is left, gravity goes back to normal.
public class TopsyTurvy : Activable
{
    public float warningTime = 0.5f, bellCooldown = 2;  // seconds from the ringing until gravity turns; seconds until the bell can be rung again
    public float bellCooldownInBattle = 4;              // used instead of `bellCooldown` in a battle, because blows keep hitting the bells there
    public BoxCollider[] pitZones = [];                 // zones around storeys with a hole. While a hero is in one of them, the bells do nothing, because he would fall out of the level
    public ToggleActivable upsideDownToggle;            // on while things fall up
    public ToggleActivable cooldownToggle;
    public ToggleActivable warningToggle;           // on from the ringing until gravity turns
    public ToggleActivable battleToggle;            // on during a battle
    public ToggleActivable floatingToggle;          // on while two bells cancel each other out: nothing falls at all
    [AudioEvent] public string sound = "", fallSound = "";

    const float FloatSpeed = 5, FloatAcceleration = 40; // units a second at which things float up; units a second by which that speed grows each second

    Routine ring;
    bool isUpsideDown;

    static SpecialRules Rules => SpecialRules.singleton;

    public override void Activate()
    {
        if (!ring.IsRunning && !IsAnybodyOverPit()) ring = Run(RingBell());
    }

    bool IsAnybodyOverPit()
    {
        foreach (var zone in pitZones)
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
                if (hero != null && !hero.IsDead && zone.Bounds.Contains(hero.GetRigidPosition())) return true;
        return false;
    }

    IEnumerator<Wait> RingBell()
    {
        cooldownToggle.Activate();
        warningToggle.Activate();
        Audio.Fire(sound, Object);
        yield return Wait.Seconds(warningTime);
        warningToggle.Deactivate();
        if (!floatingToggle.activated) SetUpsideDown(!isUpsideDown);
        yield return Wait.Seconds((battleToggle.activated ? bellCooldownInBattle : bellCooldown) - warningTime);
        cooldownToggle.Deactivate();
    }

    void SetUpsideDown(bool up)
    {
        isUpsideDown = up;
        if (up) Rules.EnableNewRule(RuleType.ReverseGravitySpecialRule);
        else Rules.DisableRule(RuleType.ReverseGravitySpecialRule);
        Physics.Gravity *= -1;
        Audio.Fire(fallSound, Object);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null) continue;
            hero.GravityChange();
            if (!hero.alignToGround) hero.AlignAroundCenter(up ? 180 : 0);
        }
        foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false))
            if (CanFall(foe, out var walker) && CanLieOnItsBack(walker)) walker.GravityChange();
        if (up) upsideDownToggle.Activate();
        else upsideDownToggle.Deactivate();
    }

    public override void OnFrame()
    {
        if (isUpsideDown && PlayerNetSpawner.SpawnedPlayers.Count == 0) SetUpsideDown(false);
        var foes = EnemiesManager.MyInstance.GetAllEnemies(false);
        for (int i = 0; i < foes.Count; i++)
        {
            if (!CanFall(foes[i], out var foe)) continue;
            if (foe.IsIn(StateNames.WaitForTrigger)) TurnInItsSleep(foe);
            else if (isUpsideDown && CanLieOnItsBack(foe) && !foe.IsIn(StateNames.RollingStun) && !foe.IsIn(StateNames.Spawning)) foe.stateMachine.TransitionTo(StateNames.RollingStun);
        }
    }

    void TurnInItsSleep(AI2DController foe)
    {
        if (foe.WalkOnRoof() != isUpsideDown && foe.RigidB2D.Velocity.Y * Footing.Up.Y < -FloatSpeed) foe.AlignAroundCenter(isUpsideDown ? 180 : 0);
    }

    public override void OnPhysicsStep()
    {
        if (!floatingToggle.activated) return;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead) Float(hero);
        var foes = EnemiesManager.MyInstance.GetAllEnemies(false);
        for (int i = 0; i < foes.Count; i++)
            if (CanFall(foes[i], out var foe)) Float(foe);
    }

    static void Float(Custom2DController body)
    {
        body.NoGravityNextFrame = true;
        var velocity = body.RigidB2D.Velocity;
        body.RigidB2D.Velocity = velocity with { Y = Approach(velocity.Y, FloatSpeed * Footing.Up.Y, FloatAcceleration * Clock.Step) };
    }

    static bool CanFall(SceneObject each, out AI2DController foe) => each.Get<AI2DController>().Is(out foe) && foe.FeelsGravity && !foe.IsDead;

    static bool CanLieOnItsBack(AI2DController foe) => foe.stateMachine.GetState(StateNames.RollingStun) is not null;

    public override void OnDisabled()
    {
        if (!isUpsideDown) return;
        if (Rules != null) Rules.DisableRule(RuleType.ReverseGravitySpecialRule);
        Physics.Gravity *= -1;
        isUpsideDown = false;
    }
}
