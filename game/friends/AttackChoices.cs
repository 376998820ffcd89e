/// How often a computer-controlled hero uses each kind of attack.
public class AttackChoices
{
    public float normalAttack = 0.3f, heavyAttack = 0.3f, upAttack = 0.3f;
    public float charged = 0.2f, powerup = 0.2f, grab = 0.2f, controlled = 0.25f;

    [NotStored] public bool canUsePowerup, canUseCharged;

    static bool CanUseControlledAttack => !GlobalGameplayManager.singleton.Is(out var manager) || manager.GetCurrentModeData() is not { useControlled: false };

    public void Copy(AttackChoices toChange) =>
        (toChange.normalAttack, toChange.heavyAttack, toChange.upAttack, toChange.charged, toChange.powerup, toChange.grab, toChange.controlled)
            = (normalAttack, heavyAttack, upAttack, charged, powerup, grab, controlled);

    float WeightOf(NextAttack attack) => attack switch
    {
        NextAttack.normalAttack => normalAttack,
        NextAttack.heavyAttack => heavyAttack,
        NextAttack.upAttack => upAttack,
        NextAttack.charged when canUseCharged => charged,
        NextAttack.powerup when canUsePowerup => powerup,
        NextAttack.grab => grab,
        NextAttack.controlled when CanUseControlledAttack => controlled,
        _ => 0,
    };

    public float Sum()
    {
        float sum = 0;
        for (var attack = NextAttack.normalAttack; attack <= NextAttack.controlled; attack++) sum += WeightOf(attack);
        return sum;
    }

    /// Chooses by a random value from 0 to 1. If the opponent can't be grabbed, the next kind of attack takes the place of the grab.
    public NextAttack GetNext(float randValue, Custom2DController closestController)
    {
        float wanted = Sum() * randValue, sum = 0;
        for (var attack = NextAttack.normalAttack; attack <= NextAttack.controlled; attack++)
        {
            sum += WeightOf(attack);
            if (attack == NextAttack.grab && closestController.Fight2D is not { canBeGrabbed: true }) continue;
            if (sum > wanted) return attack == NextAttack.controlled && !CanUseControlledAttack ? NextAttack.normalAttack : attack;
        }
        return NextAttack.normalAttack;
    }
}

public enum NextAttack { none = 0, normalAttack = 1, heavyAttack = 2, upAttack = 3, charged = 4, powerup = 5, grab = 6, controlled = 7 }
