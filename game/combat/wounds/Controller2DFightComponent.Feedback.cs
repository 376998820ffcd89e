using RaskoToTavikLib;
using static FightCollider;

// How a hit is shown, heard and felt: spark, flash, sound, shake and rumble.
public partial class Controller2DFightComponent
{
    const string SoundOriginOfTrigger = "Event from FightComponent";

    Routine flash;

    /// With `damages` -1, the effect keeps its own size.
    public static void SpawnDamageFx(string fxName, Transform attackerColliderTransform, float damages, Collider receivedDamageTransform, Transform receiver)
    {
        if (IsNamed(fxName) && receivedDamageTransform != null && attackerColliderTransform != null)
            HitSpark.Show(fxName, attackerColliderTransform.Position.Flat(), receivedDamageTransform, receiver, damages);
    }

    void ShowAtContact(string effect, FightColliderInfo info, AttackValues hit) => SpawnDamageFx(effect, info.colliderTransform, hit.damage, hit.receiverCollider, Transform);

    void ShowWound(string effect, FightColliderInfo info, AttackValues hit)
    {
        ShowAtContact(effect, info, hit);
        if (!Controller2D.pixelShaderPresetsComponent.Is(out var look)) return;
        flash.Stop();
        flash = LevelRoutineHost.Run(RaskoToTavikAnimation.IntermitentColors(look, PixelShaderPresets.Hit,
            Tuning.enemyTimeInNormalColor, Tuning.enemyTimeInHitColor, Tuning.enemyTotalTimeChangeColor));
    }

    void ShowBlock(FightColliderInfo info, AttackValues hit, bool showFx, string soundOrigin)
    {
        if (showFx) ShowAtContact(GlobalFxReferences.Current.hitByPlayerDefendFx, info, hit);
        Audio.Fire(Tuning.enemy_Hit_Defend_IA_Sound, CustomBehavior.Object, soundOrigin);
    }

    public void PlayHitSound(FightComponent attackerFightCompParam, Transform attackerColliderTransform, Attack attack, string overrideSoundEvt)
    {
        var (usual, source) = SoundOf(attackerFightCompParam, attackerColliderTransform, attack);
        Audio.Fire(string.IsNullOrEmpty(overrideSoundEvt) ? usual : overrideSoundEvt, source, SoundOrigin);
    }

    (string Sound, SceneObject Source) SoundOf(FightComponent attacker, Transform weapon, Attack attack)
    {
        if (weapon.Tag == Projectile.ProjectileTag) return (Tuning.projectile_Hit_Player, weapon.Object);
        var striker = attacker.CustomBehavior;
        if (striker is Custom2DController { isPlayer: true } hero)
            return (Tuning.GetHitSoundEventDependingOnPlayerType(hero.GetPlayerPrefabType(), attack is { heavySound: true }), CustomBehavior.Object);
        if (striker.GetIsControlled()) return (Tuning.enemy_Hit_Controlled_Sound, striker.Object);
        return (Tuning.enemy_Hit_Player_Sound, striker.RelatedGameObjectOnly == null && striker.graphics != null ? striker.graphics : striker.Object);
    }

    void NudgeCamera()
    {
        if (!Controller2D.GetIsControlled() && ShakeCam.ShakeCamInstance.Is(out var shake) && !shake.IsShaking) shake.StartCamShake(ShakeCam.ShakeCamPreset.normal);
    }

    void ShakeBody()
    {
        if (CustomBehavior.graphics == null) return;
        ObjectCurveMover.MoveObject(CustomBehavior.graphics.Transform, graphicMoveOnHitRatio * Tuning.graphicsVibrationDuration,
            graphicMoveOnHitRatio * Tuning.graphicsVibrationSpeed, false, null, new() { force = true });
    }

    void RumbleWounded(float damage)
    {
        if (Controller2D.GetIsPlayerIA()) return;
        float most = Tuning.maxClampDmgValueToPlayerVibration;
        Vibration.StartVibration(Math.Clamp(damage, Tuning.minClampDmgValueToPlayerVibration, most) / most, Tuning.VibrationDurationDmgToPlayer, Controller2D.PlayerInput, true);
    }

    void RumbleStrikerAndVictim(FightComponent attacker, float damage)
    {
        RumbleStriker(attacker, damage);
        if (Controller2D.GetIsControlled()) RumbleStriker(this, damage);
    }

    static void RumbleStriker(FightComponent striker, float damage)
    {
        if (striker == null || !striker.IsOnHeroesSide) return;
        float most = Tuning.maxClampDmgValueToEnemiesVibration;
        Vibration.StartVibration(Math.Clamp(damage - Tuning.minimumDmgValueToEnemiesToVibrate, 0, most) / most, Tuning.VibrationDurationDmgToEnemies, striker.Controller2D.PlayerInput, true);
    }
}
