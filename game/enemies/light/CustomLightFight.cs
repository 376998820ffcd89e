using RaskoToTavikLib;
using static FightCollider;

/// How a simple creature takes hits: with spark, flash, sound and rumble like any foe, but without a push.
public class CustomLightFight : SimpleFight
{
    public bool hitFxSpawnOnSelf;                               // the spark appears on the creature; if off, where the weapon met it

    CustomLightController customLightController;
    Routine flash;

    static GlobalGameParam Tuning => GlobalGameParam.singleton;

    public override void OnEnabled() => CanReceiveDamages = true;

    public override void OnStart()
    {
        base.OnStart();
        customLightController = CustomBehavior as CustomLightController;
    }

    protected override float TakeDamage(AttackValues hit)
    {
        float damage = hit.powerUpDamage ? hit.damage * powerupDamageReceiveRatio : hit.damage;
        damage = Controller2DFightComponent.ApplyDifficultyRatio(Controller2DFightComponent.ApplyMultiplayerRatio(damage, hit.powerUpDamage, CustomBehavior), CustomBehavior);
        LoseLife(damage, hit.attackerFightComponent);
        return damage;
    }

    protected override bool FreezesAttacker(FightComponent attacker) => attacker.IsOnHeroesSide && Tuning.freezeAlsoAppliedToAttacker;

    protected override IEnumerator<Wait> AnnounceHit(Blow blow)
    {
        yield return Wait.NextFrame;
        if (this == null || !Object.ActiveInHierarchy) yield break;
        if (blow.ShowsFx) ShowSpark(blow);
        if (customLightController != null) Flinch();
        if (blow.Attacker != null) GiveStrikerFeedback(blow);
        CustomBehavior.FireOnReceiveHitEvent();
    }

    void ShowSpark(Blow blow)
    {
        string effect = FirstNamed(overrideReceiveHitFx, GlobalFxReferences.Current.hitByPlayerFx);
        if (hitFxSpawnOnSelf) FxSpawner.SpawnFx(effect, CustomBehavior.GetPosition(), null);
        else Controller2DFightComponent.SpawnDamageFx(effect, blow.Weapon, blow.Damage, blow.Receiver, Transform);
    }

    void Flinch()
    {
        if (customLightController.pixelShaderPresetsComponent.Is(out var look))
        {
            flash.Stop();
            flash = Run(RaskoToTavikAnimation.IntermitentColors(look, PixelShaderPresets.Hit, Tuning.enemyTimeInNormalColor, Tuning.enemyTimeInHitColor, Tuning.enemyTotalTimeChangeColor));
        }
        if (!string.IsNullOrEmpty(customLightController.animatorStateToPlayOnHit)) customLightController.AnimatorPlay(customLightController.animatorStateToPlayOnHit);
    }

    void GiveStrikerFeedback(Blow blow)
    {
        var striker = blow.Attacker.CustomBehavior;
        if (striker == null) return;
        if (striker.GetIsControlled()) Audio.Fire(Tuning.enemy_Hit_Controlled_Sound, striker.Object, SoundOrigin);
        else if (striker is Custom2DController { isPlayer: true } hero)
        {
            bool heavy = blow.Attack is { heavySound: true };
            Audio.Fire(Tuning.GetHitSoundEventDependingOnPlayerType(hero.GetPlayerPrefabType(), heavy), CustomBehavior.Object, SoundOrigin);
            float most = Tuning.maxClampDmgValueToPlayerVibration;
            if (blow.Vibration && !hero.GetIsPlayerIA())
                Vibration.StartVibration(Math.Clamp(blow.LostLife, Tuning.minClampDmgValueToPlayerVibration, most) / most, Tuning.VibrationDurationDmgToPlayer, hero.PlayerInput, true);
        }
    }
}
