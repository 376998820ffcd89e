// later: the heroes' combos and their power.
public class PlayerFight : Controller2DFightComponent
{
    public PlayerAttacksSet currentAttackSet { get; set; }

    public PlayerAttacksSet[] attackSets = [];
    public float powerupPointPerDamageDone, powerupPointPerDamageReceived, powerUpUseRessource = 100, maxPowerUpRessource = 100;
    public float CurrentPowerUpRessourceRatio => CurrentPowerUpRessource / maxPowerUpRessource;

    public bool PerformAttack(bool skipAttackState, bool heavyAttack, bool noY) => false;
    public void PerformSpecialAttack() { }
    public bool CanPerformHeavyAttack() => false;

    public void EffectiveReadyForNextAttack(bool setCanFlipCharacter) { }
    public void EffectiveResetAttacks() { }
    public void ClearLastAttackFXs() { }
    public void AddPowerUpPoint(float value) { }
}
