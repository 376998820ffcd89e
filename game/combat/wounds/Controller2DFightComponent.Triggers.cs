using static FightCollider;

// How traps hurt: at once, past any armour, without stunning, and without giving anybody power.
public partial class Controller2DFightComponent
{
    public override void ReceivedDamageFromTrigger(FightColliderInfo colliderInfo, AttackValues attackValues, SceneObject triggerGo, bool showFx, bool vibration)
    {
        if (!CanBeReached(colliderInfo, attackValues) || !TakeHitOf(attackValues.attackerFightComponent, triggerGo)) return;
        var owner = attackValues.attackerFightComponent;
        if (!Controller2D.isPlayer) SendToCharacter(HitReceived, triggerGo.Transform);
        if (IsDefending)
        {
            BlockHitOfTrigger(colliderInfo, attackValues, triggerGo, showFx);
            return;
        }
        if (Controller2D.isPlayer) PlayHeroReactionToTrigger(colliderInfo, attackValues, triggerGo, showFx, vibration);
        else PlayEnemyReactionToTrigger(colliderInfo, attackValues, showFx, vibration);

        bool killed = LoseLife(attackValues, triggerGo, out float damage);
        if (owner != null && owner.IsOnHeroesSide) Count(owner, damage, killed);
        RumbleStriker(owner, damage);
        SendPlayerHitEvent();
        if (!killed) Recoil(attackValues.force * CustomBehavior.receiveForceFromHitsRatio);
    }

    void BlockHitOfTrigger(FightColliderInfo info, AttackValues hit, SceneObject trigger, bool showFx)
    {
        ShowBlock(info, hit, showFx, SoundOriginOfTrigger);
        if (Controller2D.isPlayer || !IsHeroWeapon(hit.attackerFightComponent, info)) return;
        var hero = hit.attackerFightComponent.Controller2D;
        hero.AddForceToRigidBodyImpulse(ReboundForce(hero, trigger.Transform));
        BreakAttackOf(hero);
    }

    void PlayHeroReactionToTrigger(FightColliderInfo info, AttackValues hit, SceneObject trigger, bool showFx, bool vibration)
    {
        Audio.Fire(Tuning.enemy_Hit_Player_Sound, trigger, SoundOrigin);
        if (showFx) ShowWound(FxOfTriggerHit(hit, GlobalFxReferences.Current.heroHitByEnemyFx), info, hit);
        InterruptSelfAnim(hit.force, null, true, info.colliderTransform);
        if (vibration) RumbleWounded(hit.damage);
        Announce(CustomMessage.PlayerHit, trigger, hit.damage);
    }

    void PlayEnemyReactionToTrigger(FightColliderInfo info, AttackValues hit, bool showFx, bool vibration)
    {
        InterruptSelfAnim(hit.force, null, true, info.colliderTransform);
        if (showFx) ShowWound(FxOfTriggerHit(hit, GlobalFxReferences.Current.hitByPlayerFx), info, hit);
        NudgeCamera();
        if (vibration) RumbleStrikerAndVictim(hit.attackerFightComponent, hit.damage);
    }

    string FxOfTriggerHit(AttackValues hit, string usual) => string.IsNullOrEmpty(hit.overrideHitFx) ? FirstNamed(overrideReceiveHitFx, usual) : hit.overrideHitFx;
}
