/// A hero who strikes this thing hangs in the air with it while the player aims. The next blow sends it flying at the enemies.
public class SlowMotionHittableObject : Behaviour
{
    /// A hero who is near enough to strike the thing.
    public class PlayersToSlow
    {
        public PlayerControllerCustom player;
        public float duration;                                  // seconds that the hero has hung in the air so far
        public bool inState, wasInFlyMode;
    }

    public Transform arrow;
    public RigidBody rigid;                                     // the body of the thing, on a child object
    public DamageTrigger damage;
    public DestroyOnCollision destroyOnCol;
    public float maxTime = 2.5f;                                // seconds that a hero can hang in the air with the thing
    public float dragToApply = 100;
    // Overridden in content/things/grabs/Props.cs.
    public float forceOnHit = 300;                              // impulse that the next blow gives the thing
    public LayerMask mask;                                      // layers of the heroes' colliders

    readonly List<PlayersToSlow> allPlayers = new();
    float normalDrag;
    bool startedSlowMo, canGoSlowMo = true;

    public override void OnEnabled()
    {
        if (rigid == null) return;
        rigid.Transform.LocalPosition = Vector3.Zero;
        if (!startedSlowMo) normalDrag = rigid.Drag;
        StopSlowMo(null, false);
        allPlayers.Clear();
        canGoSlowMo = true;
        SetTargets(heroesToo: true);
    }

    public override void OnDisabled()
    {
        if (rigid == null) return;
        rigid.Transform.LocalPosition = Vector3.Zero;
        while (allPlayers.Count > 0) Remove(allPlayers[^1], false);
        StopSlowMo(null, false);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (IsPlayer(contact.Other).Is(out var hero) && !Contains(hero)) allPlayers.Add(new() { player = hero });
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (IsPlayer(contact.Other).Is(out var hero)) Remove(hero, false);
    }

    public override void OnFrame()
    {
        for (int i = allPlayers.Count - 1; i >= 0; i--)
            if (!CheckPlayerState(allPlayers[i].player, false, false)) Remove(allPlayers[i], false);

        if (AtLeastOneInSloMo() is { } hanging)
        {
            hanging.duration += Clock.Delta;
            if (hanging.duration > maxTime) Remove(hanging, false);
        }
        else if (canGoSlowMo && allPlayers.Find(static near => CheckPlayerState(near.player, true, true)) is { } striking) StartSlowMo(striking);
        if (startedSlowMo && AtLeastOneInSloMo() is null) StopSlowMo(null, false);
    }

    public void StartSlowMo(PlayersToSlow record)
    {
        var hero = record.player;
        record.inState = startedSlowMo = true;
        record.wasInFlyMode = hero.stateMachine.IsStateActive(StateNames.FlyMode);
        if (hero.FightP != null) hero.FightP.ClearLastAttackFXs();
        hero.stateMachine.TransitionTo(StateNames.SlowMoHit, this);
        rigid.Drag = dragToApply;
        if (arrow == null) return;
        arrow.Angle = Angles.OfDirection(new(hero.Facing, Footing.Up.Y)) - 90;
        arrow.Object.Active = true;
    }

    public void HitDirection(Vector2 dir)
    {
        StopSlowMo(null, false);
        canGoSlowMo = false;
        rigid.AddImpulse(dir * forceOnHit);
        SetTargets(heroesToo: false);
    }

    void SetTargets(bool heroesToo)
    {
        if (damage != null) damage.targetType = heroesToo ? DamageTrigger.TargetType.All : DamageTrigger.TargetType.Enemies;
        if (destroyOnCol == null) return;
        var heroes = LayerMask.Of(Layers.Player);
        destroyOnCol.collisionLayer = heroesToo ? destroyOnCol.collisionLayer | heroes : destroyOnCol.collisionLayer & ~heroes;
    }

    /// Ends the slow motion. Without a hero, it only releases the thing.
    public void StopSlowMo(PlayerControllerCustom player, bool noPlayerStateChange)
    {
        if (player != null)
        {
            if (GetPlayersToSlow(player) is not { } record) return;
            record.inState = false;                             // first, because the hero's state calls `Remove` when it ends, and `Remove` would call this method again
            if (!noPlayerStateChange) ResumeMovement(record);
        }
        rigid.Drag = normalDrag;
        if (arrow != null) arrow.Object.Active = false;
        startedSlowMo = false;
    }

    static void ResumeMovement(PlayersToSlow record)
    {
        var hero = record.player;
        if (hero.IsDead) return;
        if (!record.wasInFlyMode || !SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode)) hero.ResetBehavior(false, true, false);
        else if (!hero.stateMachine.IsStateActive(StateNames.FlyMode)) hero.stateMachine.TransitionTo(StateNames.FlyMode);
    }

    public void Remove(PlayerControllerCustom player, bool noPlayerStateChange) => Remove(GetPlayersToSlow(player), noPlayerStateChange);

    public void Remove(PlayersToSlow record, bool noPlayerStateChange)
    {
        if (record is { inState: true }) StopSlowMo(record.player, noPlayerStateChange);
        allPlayers.Remove(record);
    }

    public PlayersToSlow GetPlayersToSlow(PlayerControllerCustom player)
    {
        foreach (var record in allPlayers)
            if (record.player == player) return record;
        return null;
    }

    public PlayersToSlow AtLeastOneInSloMo() => allPlayers.Find(static record => record.inState);

    public bool Contains(PlayerControllerCustom player) => GetPlayersToSlow(player) is not null;

    public PlayerControllerCustom IsPlayer(Collider collider) => mask.Has(collider.Layer) ? collider.GetAbove<PlayerControllerCustom>() : null;

    public static bool CheckPlayerState(PlayerControllerCustom player, bool notInSlowMo, bool checkAttackState) =>
        player != null && player.Object.ActiveInHierarchy && !player.IsDead && !player.Ejected
        && !(notInSlowMo && player.stateMachine.IsStateActive(StateNames.SlowMoHit)) && (!checkAttackState || player.IsAnimatorStateWithTagActive("Attack"));
}
