/// What the Centipede's tail can do to heroes. Stored data contain these numbers.
public enum CentipedeBossAttackType { none = 0, NormalAttack = 1, GrabPlayer = 2, SpawnLittleEnemies = 3, MegaAttack = 4, SpitPoison = 5 }

/// What the Centipede can do to heroes when he fights barefoot.
public enum CentipedeBossAttackTypeV2 { none = 0, NormalAttack = 1, SpawnLittleEnemies = 2, WipeAttack = 3, SpitPoison = 4, SpawnLavaMonsters = 5 }

/// One of the attacks in a step of the fight. The step picks its attacks at random: `ratio` is the chance of this one, 0 to 1.
public abstract class CentipedeAttackOption<T> where T : struct, Enum
{
    public T type;
    public float ratio;
    public float waitTimeAfterAttack = 1;                       // seconds, if the step's speed is 1
    public bool forceOtherAttackAfterThisOne;                   // the next attack is a different one
}

public class CentipedeAttackAndRatio : CentipedeAttackOption<CentipedeBossAttackType>
{
    public bool strikeFollows;                                  // the next attack is a plain strike, because this one gives heroes no chance to hit the tail
}

public class CentipedeAttackAndRatioV2 : CentipedeAttackOption<CentipedeBossAttackTypeV2>;

public class CentipedeStep
{
    public CentipedeAttackAndRatio[] attacksAndRatio = [];
    public float generalSpeed = 1;
    public float triggeredAtLifeRatio;                          // this step of the fight begins once the boss has only this share of his life left

    public float TotalRatio => attacksAndRatio.Sum(static each => each.ratio);
}

public class CentipedeStepV2
{
    public CentipedeAttackAndRatioV2[] attacksAndRatio = [];
    public float generalSpeed = 1;

    public float TotalRatio => attacksAndRatio.Sum(static each => each.ratio);
}

/// Picks one attack after the other at random. The `ratio` of an attack is its chance.
class CentipedeLottery<T> where T : struct, Enum
{
    CentipedeAttackOption<T> excludeAttack;                     // the attack that must not be picked next

    public void ForgetExcludedAttack() => excludeAttack = null;

    /// Returns null when no attack is available. The chance of an attack that isn't available goes to the next one.
    public TDraw Draw<TDraw>(TDraw[] attacks, Func<TDraw, bool> isAvailable = null) where TDraw : CentipedeAttackOption<T>
    {
        var (excluded, drawn) = (excludeAttack, (TDraw)null);
        float lot = Dice.Shared.Float(), sum = 0;
        excludeAttack = null;
        foreach (var attack in attacks)
        {
            if (excluded is not null && attack.type.Equals(excluded.type)) continue;
            sum += attack.ratio / (excluded is not null ? 1 - excluded.ratio : 1);
            if (isAvailable?.Invoke(attack) == false) continue;
            drawn = attack;
            if (lot >= sum) continue;
            if (attack.forceOtherAttackAfterThisOne) excludeAttack = attack;
            break;
        }
        return drawn;
    }
}
