// The zone hits, pushes and freezes foes.
public partial class HealZonePowerUp
{
    const float HitInterval = 1, ThingThawTime = 1, ThawCheckInterval = 0.3f;      // seconds
    const float DamageToThings = 1;

    // Overridden in content/heroes/HeroPowers.cs.
    public bool applyDamage = true, applyFreeze = true;
    public float forceToApplyToEnemies = 300;           // per unit of their mass
    public float littleFreezeTime = 6, mediumFreezeTime = 4, bigFreezeTime = 3;     // seconds
    public string fxToSpawnFreeze = "", fxToSpawnOutOfFreeze = "";
    public string shaderPreset = "Ice";
    public Color capeColor = new(0, 0, 1, 1);

    readonly List<CustomBehavior> frosted = new();      // things that show frost now
    float nextHitIn;                                    // seconds

    public float GetFreezeTime(Custom2DController contr) => (contr != null ? contr.Fight as EnemyFight : null) switch
    {
        { enemySizeType: EnemySizeType.average } => mediumFreezeTime,
        { enemySizeType: EnemySizeType.big } => bigFreezeTime,
        _ => littleFreezeTime,
    };

    bool IsHitDue()
    {
        if (!applyDamage || (nextHitIn -= Clock.Delta) > 0) return false;
        nextHitIn = HitInterval;
        return true;
    }

    static bool CanBeHurt(CustomBehavior member) => member.Fight != null && member.Fight.CanReceiveDamages && !member.IsDead;

    // For things that can be hit but aren't characters.
    void Chill(CustomBehavior thing, bool strikes)
    {
        if (!CanBeHurt(thing)) return;
        if (strikes) HitAndPush(thing, DamageToThings, null, showsFx: false);
        ShowFrostOn(thing);
    }

    // Frost appears again and again while the thing stays inside.
    void ShowFrostOn(CustomBehavior thing)
    {
        if (frosted.Contains(thing)) return;
        frosted.Add(thing);
        FxSpawner.SpawnFx(fxToSpawnFreeze, thing.GetPosition(), frost => TavikUtility.RunAfter(() =>
        {
            PrefabPool.Release(frost);
            frosted.Remove(thing);
            if (thing != null) FxSpawner.SpawnFx(fxToSpawnOutOfFreeze, thing.GetPosition(), null);
        }, ThingThawTime));
    }

    void Repel(Custom2DController foe, bool strikes)
    {
        if (!CanBeHurt(foe) || foe.stateMachine == null) return;
        if (strikes)
        {
            float damage = myController.stateMachine.GetState(StateNames.PowerUp) is PlayerState_PowerUp power ? power.damages : 0;
            HitAndPush(foe, damage, foe.damageReceiverCollider, showsFx: damage > 0);
        }
        if (applyFreeze && !foe.isTransformation && !foe.stateMachine.IsStateActive(StateNames.Stun) && !foe.stateMachine.IsStateActive(StateNames.PowerUp)) Freeze(foe);
    }

    // The hit runs as a routine of its target, because a routine of the zone would end when the zone disappears.
    void HitAndPush(CustomBehavior target, float damage, Collider receiver, bool showsFx)
    {
        float mass = target.RigidB2D != null ? target.RigidB2D.Mass : 1;
        var push = Unit((target.GetPosition() - myController.GetPosition()).Flat()) * forceToApplyToEnemies * mass;
        var hit = new FightCollider.AttackValues(damage, 0, push, Sign(push.X), receiver, myController.Fight, true, "", "");
        target.Run(target.Fight.ReceivedDamage(new(false, false, false, Transform, false), hit, new(), showsFx, true));
    }

    void Freeze(Custom2DController foe)
    {
        if (foe.stateMachine.GetState(StateNames.Stun) is null) return;
        foe.stateMachine.TransitionTo(StateNames.Stun,
            new Stunner.StunParameters(littleFreezeTime, littleFreezeTime, false, shaderPreset, false, new() { changeCapeColor = true, newColor = capeColor }), true);
        if (foe.stateMachine.IsStateActive(StateNames.Stun)) FxSpawner.SpawnFx(fxToSpawnFreeze, foe, frost => GlobalGameplayManager.singleton.Run(Thaw(foe, frost)));
    }

    // Runs on the game's manager, because the zone and the foe may both be gone before the ice is.
    IEnumerator<Wait> Thaw(Custom2DController foe, SceneObject frost)
    {
        while (IsThere() && foe.stateMachine.IsStateActive(StateNames.Stun)) yield return Wait.Seconds(ThawCheckInterval);
        PrefabPool.Release(frost);
        if (IsThere()) FxSpawner.SpawnFx(fxToSpawnOutOfFreeze, foe, null);

        bool IsThere() => foe != null && foe.Object.ActiveInHierarchy;
    }
}
