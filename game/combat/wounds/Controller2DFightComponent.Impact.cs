using RaskoToTavikLib;
using static FightCollider;

// The first stages of a hit: it is blocked, or it is seen, heard and felt. Their timing doesn't depend on the frame rate.
public partial class Controller2DFightComponent
{
    const float HitStageTime = 0.0155f;                         // seconds: a little less than a frame at 60 frames a second
    const float ReboundTime = 0.25f;                            // seconds for which a shield pushes a hero back

    static readonly Enum HitReceived = EnemyStateMachineMessage.HitReceived, BreakDefend = EnemyStateMachineMessage.BreakDefend;

    bool IsDefending => blockEveryThing || !Controller2D.isPlayer && IsIn(StateNames.Defend);

    IEnumerator<Wait> HandleFxSoundAndVibrationOnHit(FightColliderInfo info, AttackValues hit, HitDoneInfo outcome, bool showFx, bool vibration) =>
        Controller2D.isPlayer ? HandleDamageOnPlayer(info, hit, outcome, showFx, vibration) : HandleDamageOnNPC(info, hit, outcome, showFx, vibration);

    IEnumerator<Wait> HandleDamageOnPlayer(FightColliderInfo info, AttackValues hit, HitDoneInfo outcome, bool showFx, bool vibration)
    {
        var attacker = hit.attackerFightComponent;
        if (IsDefending)
        {
            outcome.hitBlocked = true;
            ShowBlock(info, hit, showFx, SoundOrigin);
            yield break;
        }
        PlayHitSound(attacker, info.colliderTransform, hit.attack, hit.overrideSoundEvt);
        for (; outcome.age < HitStageTime; outcome.age += Clock.Delta) yield return Wait.NextFrame;

        if (!AreBothThere(attacker)) yield break;
        if (showFx) ShowWound(FirstNamed(attacker.overrideGiveHitFx, FirstNamed(overrideReceiveHitFx, GlobalFxReferences.Current.heroHitByEnemyFx)), info, hit);
        for (; outcome.age < 2 * HitStageTime; outcome.age += Clock.Delta) yield return Wait.NextFrame;

        if (!AreBothThere(attacker)) yield break;
        if (vibration) RumbleWounded(hit.damage);
        Announce(CustomMessage.PlayerHit, attacker.Object, hit.damage);
    }

    IEnumerator<Wait> HandleDamageOnNPC(FightColliderInfo info, AttackValues hit, HitDoneInfo outcome, bool showFx, bool vibration)
    {
        var attacker = hit.attackerFightComponent;
        SendToCharacter(HitReceived, attacker.Transform);
        outcome.hitBlocked = BlocksHit(info, attacker);
        if (outcome.hitBlocked) Defend(info, hit, showFx);
        else
        {
            if (showFx) ShowWoundOfEnemy(info, hit);
            PlayHitSound(attacker, info.colliderTransform, hit.attack, hit.overrideSoundEvt);
        }
        for (; outcome.age < HitStageTime; outcome.age += Clock.Delta) yield return Wait.NextFrame;

        if (!AreBothThere(attacker)) yield break;
        if (outcome.hitBlocked)
        {
            PushBack(attacker, info, hit);
            if (IsHeroWeapon(attacker, info)) OnHitBlocked(attacker);
            yield break;
        }
        NudgeCamera();
        if (vibration) RumbleStrikerAndVictim(attacker, hit.damage);
        if (!attacker.IsOnHeroesSide) yield break;
        outcome.force.X *= FarFromPlayerCheck(attacker);
        Announce(CustomMessage.PlayerHitEnemy, attacker.Object, hit.damage);
        attacker.HitSomethingThisAttack = true;                 // at once, or the combo would count every foe that is hit in this frame
    }

    void ShowWoundOfEnemy(FightColliderInfo info, AttackValues hit)
    {
        var attacker = hit.attackerFightComponent;
        string ofWeapon = FirstNamed(attacker.overrideGiveHitFx, PlayerAttack.GetFxDependingOnAttackType(attacker.CurrentAttack));
        ShowWound(FirstNamed(overrideReceiveHitFx, ofWeapon), info, hit);
        if (IsNamed(overrideReceiveHitFx) && Tuning.OverrideHitFxOnEnemiesAddedInsteadOfReplaced) ShowAtContact(ofWeapon, info, hit);
    }

    /// Whether the guard stops the whole blow.
    protected virtual bool BlocksHit(FightColliderInfo info, FightComponent attacker) => IsDefending;

    /// Called when the guard has stopped a hero's weapon and pushed the hero back.
    protected virtual void OnHitBlocked(FightComponent attacker) { }

    // Stops a blow. No damage follows, whether the guard holds or breaks.
    void Defend(FightColliderInfo info, AttackValues hit, bool showFx)
    {
        if (IsHeroWeapon(hit.attackerFightComponent, info) && IsAttackBreakingDefend(hit.attackerFightComponent))
        {
            if (showFx) ShowAtContact(GlobalFxReferences.Current.hitByPlayerDefendFx, info, hit);
            SetCannotMoveAnymore();
            SendToCharacter(BreakDefend, IsSteeredHeavyAttack(hit.attackerFightComponent));
            return;
        }
        ShowBlock(info, hit, showFx, SoundOrigin);
        Announce(CustomMessage.EnemyDefendFromPlayer, hit.attackerFightComponent.Object, hit.damage);
    }

    public bool IsAttackBreakingDefend(FightComponent attacker) =>
        !blockEveryThing && defendCanBeBokenByHeavyAttacks && (IsSteeredHeavyAttack(attacker) || attacker.CurrentAttack is PlayerAttack && (PlayerAttackSetType)attacker.CurrentAnimAttackSetIndex
            is PlayerAttackSetType.StandHeavy or PlayerAttackSetType.UpHeavy or PlayerAttackSetType.AirHeavy or PlayerAttackSetType.HeavyDown);

    // Whether this is the heavy blow of a beast that a hero steers, which no shield withstands.
    static bool IsSteeredHeavyAttack(FightComponent attacker) => attacker.CurrentAttack is EnemyAttack && (EnemyAttackSetType)attacker.CurrentAnimAttackSetIndex is EnemyAttackSetType.Heavy
        && attacker.Controller2D.Is(out var beast) && beast.isControlled;

    void PushBack(FightComponent attacker, FightColliderInfo info, AttackValues hit)
    {
        var hero = attacker.Controller2D;
        if (!IsHeroWeapon(attacker, info) || hero.stateMachine != null && hero.stateMachine.IsStateActive(StateNames.PowerUp)) return;
        var shield = hit.receiverCollider != null ? hit.receiverCollider.Transform : Transform;
        lastHitMoveRun = ThrowBack(hero, shield);
        if (hero is not PlayerControllerCustom { transformationManager: { IsInTransitionTransform_In: true } or { IsInTransitionTransform_Out: true } }) BreakAttackOf(hero);
    }

    /// Pushes a hero back from a shield. The push lasts a while, because an impulse would end with his attack.
    public static Routine ThrowBack(Custom2DController hero, Transform shield) => hero.LevelRoutineHost.Run(RaskoToTavikAnimation.ApplyForce(hero, ReboundForce(hero, shield), ReboundTime));

    protected static bool IsHeroWeapon(FightComponent attacker, FightColliderInfo info) =>
        attacker != null && attacker.IsOnHeroesSide && attacker.attackColliders.FightColliderInAttackColliders(info.colliderTransform);

    static Vector2 ReboundForce(Custom2DController hero, Transform shield) => -Unit((shield.Position - hero.GetPosition()).Flat()) * Tuning.forceOnHitDefendingEnemy;

    /// Shows how a hero's blow glances off.
    public static void BreakAttackOf(Custom2DController hero)
    {
        if (!hero.isPlayer) return;
        hero.AnimatorPlay("BreakAttack");
        if (hero.FightP != null) hero.FightP.ClearLastAttackFXs();
    }

    // Returns how much harder a hit pushes from close by, so that no enemy stays inside the hero.
    float FarFromPlayerCheck(FightComponent attacker)
    {
        if (attacker is not Controller2DFightComponent { minDistanceFromMeWhenAttacking: var reach }) return 1;
        float distance = Vector3.Distance(attacker.CustomBehavior.GetPosition(), CustomBehavior.GetPosition());
        return distance < reach ? 1 + maxRatioMultiplierOnCloseHitEnemies * (1 - distance / reach) : 1;
    }

    void SendToCharacter(Enum message, object value)
    {
        if (Controller2D.stateMachine != null) Controller2D.stateMachine.SendMessageToStateMachine(message, value);
    }
}
