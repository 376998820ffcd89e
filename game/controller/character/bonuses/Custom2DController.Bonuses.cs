// Pick-ups. Some help at once, others for some seconds. Another one of the same kind starts these seconds again.
public partial class Custom2DController
{
    public float lumeHealthGainMultiplier = 10, lumePowerUpGainMultiplier = 10;
    public string fxLumeHealthOnPlayer = "", fxLumePowerUpOnPlayer = "", fxLumeCheckpointOnPlayer = "";

    // Bonuses that last for some seconds: their factors, the seconds left, and the routines that count them.
    public float damageBonusRatio { get; set; } = 1;
    public float damageReceiveBonusRatio { get; set; } = 1;
    public float gravityBonusRatio { get; set; } = 1;
    public float speedBonusRatio { get; set; } = 1;
    float damageBonusRemainingTime, damageReceiveBonusRemainingTime, gravityBonusRemainingTime, speedBonusRemainingTime,
        invincibleBonusRemainingTime, sizeBonusRemainingTime;
    Routine damageBonus, DamageReceiveBonus, gravityBonus, speedBonus, invincibleBonus, sizeBonus, lastScaleUpCoroutine;

    /// Only heroes, and enemies that they steer, take bonuses.
    public void ReceiveBonus(BonusType bonusType, float bonusValue, float duration, BonusGraphic bonusGraphic, bool instant)
    {
        if (!GetIsPlayerOrControlled()) return;
        if (bonusGraphic is not null && (bonusGraphic.graphicPrefab == null || bonusGraphic.currentGraphic == null)) bonusGraphic = null;
        switch (bonusType)
        {
            case BonusType.Life: ReceiveLifeBonus(bonusValue); break;
            case BonusType.Damage: DamageBonus(bonusValue, duration, bonusGraphic); break;
            case BonusType.Invincibility: InvincibleBonus(duration, bonusGraphic); break;
            case BonusType.SwapPlayers: SwapPlayers(); break;
            case BonusType.Speed: SpeedBonus(bonusValue, duration, bonusGraphic); break;
            case BonusType.Gravity: GravityBonus(bonusValue, duration, bonusGraphic); break;
            case BonusType.Size: ReceiveTrapSmaller(duration, bonusGraphic); break;
            case BonusType.PowerUp: PowerUpBonus(bonusValue); break;
            case BonusType.DamageReceiveMultiplier: DamageReceiveMultiplierBonus(bonusValue, duration, bonusGraphic); break;
            case BonusType.CheckpointActivation: ReceiveCheckpointActivationBonus(bonusValue); break;
        }
    }

    // ---- bonuses that last for some seconds

    public void DamageBonus(float bonusValue, float duration, BonusGraphic bonusGraphic)
    {
        SecureAddGraphicBonus(bonusGraphic);
        damageBonusRatio = bonusValue;
        damageBonus.Stop();
        damageBonus = Run(EndOfDamageBonus(duration, bonusGraphic));
    }

    public IEnumerator<Wait> EndOfDamageBonus(float duration, BonusGraphic bonusGraphic)
    {
        for (damageBonusRemainingTime = duration; damageBonusRemainingTime > 0; damageBonusRemainingTime -= Clock.Delta) yield return Wait.NextFrame;
        ResetBonusDamage();
    }

    public void SpeedBonus(float bonusValue, float duration, BonusGraphic bonusGraphic)
    {
        SecureAddGraphicBonus(bonusGraphic);
        speedBonusRatio = bonusValue;
        speedBonus.Stop();
        speedBonus = Run(EndOfSpeedBonus(duration, bonusGraphic));
    }

    public IEnumerator<Wait> EndOfSpeedBonus(float duration, BonusGraphic bonusGraphic)
    {
        for (speedBonusRemainingTime = duration; speedBonusRemainingTime > 0; speedBonusRemainingTime -= Clock.Delta) yield return Wait.NextFrame;
        ResetBonusSpeed();
    }

    public void GravityBonus(float bonusValue, float duration, BonusGraphic bonusGraphic)
    {
        SecureAddGraphicBonus(bonusGraphic);
        gravityBonusRatio = bonusValue;
        gravityBonus.Stop();
        gravityBonus = Run(EndOfGravityBonus(duration, bonusGraphic));
    }

    public IEnumerator<Wait> EndOfGravityBonus(float duration, BonusGraphic bonusGraphic)
    {
        for (gravityBonusRemainingTime = duration; gravityBonusRemainingTime > 0; gravityBonusRemainingTime -= Clock.Delta) yield return Wait.NextFrame;
        gravityBonusRatio = 1;
        currentBonusGraphics.Remove(bonusGraphic);
    }

    public void DamageReceiveMultiplierBonus(float bonusValue, float duration, BonusGraphic bonusGraphic)
    {
        SecureAddGraphicBonus(bonusGraphic);
        damageReceiveBonusRatio = bonusValue;
        DamageReceiveBonus.Stop();
        DamageReceiveBonus = Run(EndOfDamageReceiveMultiplierBonus(bonusValue, duration, bonusGraphic));
    }

    public IEnumerator<Wait> EndOfDamageReceiveMultiplierBonus(float bonusValue, float duration, BonusGraphic bonusGraphic)
    {
        for (damageReceiveBonusRemainingTime = duration; damageReceiveBonusRemainingTime > 0; damageReceiveBonusRemainingTime -= Clock.Delta) yield return Wait.NextFrame;
        damageReceiveBonusRatio = 1;
        currentBonusGraphics.Remove(bonusGraphic);
    }

    /// Makes the character invincible. While the bonus lasts, nothing else can make the character vulnerable again.
    public void InvincibleBonus(float duration, BonusGraphic bonusGraphic)
    {
        SecureAddGraphicBonus(bonusGraphic);
        InvincibleBonus();
        invincibleBonus.Stop();
        invincibleBonus = Run(EndOfInvincibleBonus(duration, bonusGraphic));
    }

    public IEnumerator<Wait> EndOfInvincibleBonus(float duration, BonusGraphic bonusGraphic)
    {
        for (invincibleBonusRemainingTime = duration; invincibleBonusRemainingTime > 0; invincibleBonusRemainingTime -= Clock.Delta) yield return Wait.NextFrame;
        UnBlockDamageReceiverChanges();
        ActivateDamageReceiver();
        currentBonusGraphics.Remove(bonusGraphic);
    }

    /// Makes the character larger or smaller. Pick-ups of the kind `Size` turn a hero into a child instead.
    public void SizeBonus(float bonusValue, float duration, BonusGraphic bonusGraphic, bool instant)
    {
        SecureAddGraphicBonus(bonusGraphic);
        lastScaleUpCoroutine.Stop();
        if (instant) sizeBonusRatio.value = bonusValue;
        else lastScaleUpCoroutine = Run(TavikAnimation.ChangeValueTo(sizeBonusRatio, bonusValue, GrowTime));
        sizeBonus.Stop();
        if (PlayerController != null) PlayerController.ActivateCape(false);
        sizeBonus = Run(EndOfSizeBonus(bonusValue, duration, bonusGraphic));
    }
    const float GrowTime = 0.5f;

    public IEnumerator<Wait> EndOfSizeBonus(float bonusValue, float duration, BonusGraphic bonusGraphic)
    {
        for (sizeBonusRemainingTime = duration; sizeBonusRemainingTime > 0; sizeBonusRemainingTime -= Clock.Delta) yield return Wait.NextFrame;
        lastScaleUpCoroutine.Stop();
        lastScaleUpCoroutine = Run(TavikAnimation.ChangeValueTo(sizeBonusRatio, 1, GrowTime));
        if (PlayerController.Is(out var hero) && !IsDead)
            TavikUtility.RunAfter(() => { if (hero != null) hero.ActivateCape(true); }, GrowTime);
        currentBonusGraphics.Remove(bonusGraphic);
    }

    // ---- bonuses that help at once

    public void ReceiveLifeBonus(float bonusValue)
    {
        if (HealthManager != null) HealthManager.ApplyHeal(lumeHealthGainMultiplier * bonusValue);
        SpawnFollowingFx(fxLumeHealthOnPlayer, turns: true);
        EventManager.SendMessage(this, CustomMessage.HeroFoundLife);
    }

    /// Gives a hero power. If this character is an enemy, the hero who steers it gets the power.
    public void PowerUpBonus(float bonusValue)
    {
        SpawnFollowingFx(fxLumePowerUpOnPlayer, turns: false);
        Custom2DController receiver = isPlayer ? this : stateMachine is ControlledStateMachine machine ? machine.playerController : null;
        if (receiver == null) return;
        if (receiver.FightP.Is(out var fight)) fight.AddPowerUpPoint(receiver.lumePowerUpGainMultiplier * bonusValue);
        EventManager.SendMessage(receiver, CustomMessage.HeroFoundPower);
    }

    public void ReceiveCheckpointActivationBonus(float bonusValue)
    {
        SpawnFollowingFx(fxLumeCheckpointOnPlayer, turns: true);
        if (!isPlayer) return;
        if (GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null) manager.adventureBehavior.AddCheckpointBonus((int)bonusValue);
        EventManager.SendMessage(this, CustomMessage.HeroFoundOil);
    }

    void SpawnFollowingFx(string fxName, bool turns)
    {
        FxSpawner.SpawnFx(fxName, GetCenterPosition(), GetRotation(), effect =>
        {
            if (effect == null || this == null) return;
            var follower = effect.GetOrAdd<FollowPosition>();
            follower.followThis = Transform;
            follower.globalOffset = turns ? Vector3.Transform(VisualCenterOffset.WithZ(0), GetRotation()) : VisualCenterOffset.WithZ(0);
        });
    }

    /// Changes places with the hero who leads. The leader himself changes places with a random friend.
    /// In a level without a camera path, every hero changes places with a random friend.
    public void SwapPlayers()
    {
        var players = PlayerNetSpawner.SpawnedPlayers;
        if (players.Count < 2) return;
        var path = CameraPath.CurrentCameraPath;
        var leader = path == null ? this
            : CameraPath.CurrentCameraPathMode == CameraPath.CameraPathMode.Farthest ? path.WhoIsFarthest(players) : path.WhoIsFarthestAndClosest(players);
        var partner = leader;
        if (leader == this)
        {
            var others = players.FindAll(each => each != this);
            partner = others.Count > 0 ? others[Dice.Shared.Int(0, others.Count)] : null;
        }
        if (partner != null) MovementUtility.ExchangeTwoControllersPosition(this, partner);
    }

    // ---- how bonuses change a character's values

    public float ApplySpeedBonus(float speed)
    {
        if (speedBonusRemainingTime > 0 && speedBonus.IsSet) return speed * speedBonusRatio;
        speedBonusRatio = 1;
        return speed;
    }

    public float ApplyDamageBonus(float damage)
    {
        if (damageBonusRemainingTime > 0 && damageBonus.IsSet) return damage * damageBonusRatio;
        damageBonusRatio = 1;
        return damage;
    }

    public float ApplyGravityBonus(float gravityToApply) => gravityToApply * gravityBonusRatio;

    public override float GetReceiveDamageMultiplier() => Fight != null ? damageReceiveBonusRatio * Fight.receiveDamageRatio : damageReceiveBonusRatio;

    public float GetRemainingTime(BonusType type) => type switch
    {
        BonusType.Damage => damageBonusRemainingTime,
        BonusType.Invincibility => invincibleBonusRemainingTime,
        BonusType.Speed => speedBonusRemainingTime,
        BonusType.Gravity => gravityBonusRemainingTime,
        BonusType.DamageReceiveMultiplier => damageReceiveBonusRemainingTime,
        _ => sizeBonusRemainingTime,
    };

    public void ResetBonusDamage()
    {
        damageBonusRatio = 1;
        ForgetBonusGraphics(BonusType.Damage);
    }

    public void ResetBonusSpeed()
    {
        speedBonusRatio = 1;
        ForgetBonusGraphics(BonusType.Speed);
    }

    public void ResetBonusDamageReceive()
    {
        damageReceiveBonusRatio = 1;
        ForgetBonusGraphics(BonusType.DamageReceiveMultiplier);
    }

    /// Removes all that is left of any bonus, before the character is used again.
    public void ResetAllBonuses()
    {
        EndBonusGraphics();
        ResetBonusDamage();
        ResetBonusSpeed();
        ResetBonusDamageReceive();
        gravityBonusRatio = 1;
        ForgetBonusTimes();
        damageBonus.Stop();
        DamageReceiveBonus.Stop();
        gravityBonus.Stop();
        speedBonus.Stop();
        invincibleBonus.Stop();
        sizeBonus.Stop();
        lastScaleUpCoroutine.Stop();
        damageBonus = DamageReceiveBonus = gravityBonus = speedBonus = invincibleBonus = sizeBonus = lastScaleUpCoroutine = default;
        currentBonusGraphics.Clear();
    }

    void ForgetBonusTimes() => damageBonusRemainingTime = damageReceiveBonusRemainingTime = gravityBonusRemainingTime = speedBonusRemainingTime
        = invincibleBonusRemainingTime = sizeBonusRemainingTime = 0;
}
