/// A zone that hurts, throws or kills the characters in it, again and again while they stay.
public class DamageTrigger : Behaviour, IFxReferences
{
    /// Stored data uses these numbers. "Players" are heroes and the enemies that they steer.
    public enum TargetType { All = 0, Players = 1, Enemies = 2, Controlled = 3, OnlyPlayers = 4 }

    /// How long a victim is safe from the next hit.
    public class BehaviorAndTime
    {
        public Collider col;
        public CustomBehavior behavior;
        public float time;                              // seconds
        public bool enabled;
    }

    const float DeadlyDamage = 999;

    public LayerMask layers;
    public bool killInstantly;
    public float damage;
    public bool powerUpDamage;
    public float enemiesDamageMultiplier = 1;
    public float cooldown = 1;                          // seconds
    public bool showFxs = true;
    public Vector2 forceApplied;
    public bool forceDependsOnDir;                      // throws victims away from its middle
    public TargetType targetType;
    public bool targetOnlyEnemysize;
    public EnemySizeType[] allEnemyTargets = [];
    public string overrideHitFx;

    [NotStored] public int lastTeam = -1;

    public List<SceneObject> ShouldNotHitRootObjects { get => field ??= new(); set; }
    public Custom2DController Owner { get; set; }

    readonly List<BehaviorAndTime> activeCooldowns = new();
    readonly FightCollider.FightColliderInfo info = new();      // reused for every hit, like `values`, because victims don't keep them
    readonly FightCollider.AttackValues values = new();
    Collider myCol;
    Action activateMyCol;

    public virtual List<string> FxReferences => [overrideHitFx];

    public override void OnEnabled()
    {
        lastTeam = -1;
        activeCooldowns.Clear();
        if (myCol == null) myCol = Get<Collider>();
    }

    public override void OnTriggerEnter(Contact contact) => PerformAction(contact.Other);

    public virtual void PerformAction(Collider col)
    {
        if (!FightCollider.FightsHaveBegun || !Enabled || !layers.Has(col.Layer)) return;
        var victim = col.GetAbove<CustomBehavior>();
        var weakSpot = victim == null ? DamageReceiver.On(col, Layer) : null;
        if (weakSpot != null) victim = weakSpot.fightComp.Controller2D;
        if (victim == null || IsSpared(victim) || !CheckControllerType(victim)) return;
        bool wasHit = killInstantly ? Kill(victim) : Hurt(victim, col);
        if (wasHit && weakSpot != null) weakSpot.SpawnFxOnMe();
    }

    bool IsSpared(CustomBehavior victim) =>
        victim.IsDead || ShouldNotHitRootObjects.Contains(victim.Object) || IsIn(victim, StateNames.GodMode) || CooldownOf(victim) is { enabled: true }
        || victim is PlayerControllerCustom hero && hero.underworldSoul != null && !hero.underworldSoul.canTakeDamage
        || targetOnlyEnemysize && !victim.GetIsPlayerOrControlled() && victim.Fight is EnemyFight enemy && Array.IndexOf(allEnemyTargets, enemy.enemySizeType) < 0;

    static bool IsIn(CustomBehavior victim, string state) => victim.stateMachine != null && victim.stateMachine.IsStateActive(state);

    public bool CheckControllerType(CustomBehavior controller) => targetType switch
    {
        TargetType.Players => controller.GetIsPlayerOrControlled(),
        TargetType.Enemies => !controller.GetIsPlayerOrControlled(),
        TargetType.Controlled => controller.GetIsControlled(),
        TargetType.OnlyPlayers => controller.GetIsPlayer() && !controller.GetIsControlled(),
        _ => true,
    };

    bool Kill(CustomBehavior victim)
    {
        if (IsIn(victim, StateNames.WaitForControl)) return false;
        FxSpawner.SpawnFx(overrideHitFx, victim, null);
        if (victim.HealthManager != null) victim.HealthManager.ApplyDamage(DeadlyDamage, Object);
        if (!victim.IsDead) victim.Death(victim.Object);
        return true;
    }

    bool Hurt(CustomBehavior victim, Collider touched)
    {
        if (victim.Fight == null || !victim.Fight.CanReceiveDamages) return false;
        float toVictim = victim.Transform.Position.X - Transform.Position.X;
        var force = forceDependsOnDir ? forceApplied with { X = forceApplied.X * Sign(toVictim) } : forceApplied;
        info.Set(false, false, false, Transform, false);
        values.Set(victim.GetIsPlayerOrControlled() ? damage : damage * enemiesDamageMultiplier, 0, force, toVictim, touched,
            Owner != null ? Owner.Fight : null, powerUpDamage, "", overrideHitFx);
        victim.Fight.ReceivedDamageFromTrigger(info, values, Object, showFxs, true);

        if (CooldownOf(victim) is not { } rest) activeCooldowns.Add(rest = new() { col = touched, behavior = victim });
        (rest.time, rest.enabled) = (cooldown, true);
        return true;
    }

    BehaviorAndTime CooldownOf(CustomBehavior victim)
    {
        foreach (var rest in activeCooldowns)
            if (rest.behavior == victim) return rest;
        return null;
    }

    public override void OnLateFrame()
    {
        foreach (var rest in activeCooldowns)
        {
            if (!rest.enabled || (rest.time -= Clock.Delta) > 0) continue;
            rest.enabled = false;
            RestartContacts();
        }
    }

    // Switches the collider off for a step, so that characters who are still inside enter it again.
    void RestartContacts()
    {
        if (myCol == null || !myCol.Enabled) return;
        myCol.Enabled = false;
        TavikUtility.RunAfterOneFixedFrame(activateMyCol ??= ActivateMyCol);
    }

    public void ActivateMyCol()
    {
        if (myCol != null) myCol.Enabled = true;
    }
}
