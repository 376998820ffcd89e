/// One blow of a hero.
public class PlayerAttack : Attack
{
    public enum PlayerHitFxType { normal = 0, heavy = 1 }

    public bool OnlyHitOneTime;                         // hits only its first victim
    public float goOutAtkIfAirTimeBonus;                // in the air, the blow ends at most this many seconds after its `duration`, even if its clip still plays
    public bool isSpecialAttack;                        // a charged blow: it moves the hero only once it is released
    public float minimumCharge;
    public float maxAttackDurationRatio = 2;            // the blow ends after this many times its duration, whatever its clip does
    public SpecialAttackSteps[] specialAttackSteps;
    public int comboMeterThresholdCountNeeded;
    public PlayerHitFxType hitFxType;

    public static string GetFxDependingOnAttackType(Attack attack)
    {
        var effects = GlobalFxReferences.Current;
        return attack is PlayerAttack { hitFxType: PlayerHitFxType.heavy } ? effects.hitByPlayerHeavyFx : effects.hitByPlayerFx;
    }
}

/// One stage of a charged blow.
public class SpecialAttackSteps
{
    public float startAfter;
    public bool spawnExplosion;
    public float shakeCamValue, damageValue = 1, stunValue = 1, animMovementMultiplier = 1, cutAnimAtRatio = 1;
    public int index;
}
