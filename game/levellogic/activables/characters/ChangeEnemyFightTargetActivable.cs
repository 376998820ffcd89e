/// Changes whether and how often enemies attack, both when activated and when deactivated.
public class ChangeEnemyFightTargetActivable : ReferenceActivable
{
    public bool changeMinAttackCooldown;
    public float newMinAttackCooldown;              // seconds
    public bool changeMaxAttackCooldown;
    public float newMaxAttackCooldown;
    public bool changeCanChooseToAttack, newCanChooseToAttack;

    public override Type[] CompatibleTypes => ObjectOrComponent<EnemyFight>();

    public override void OnEnabled()
    {
        ActsOnComponent<EnemyFight>((_, fight) => ApplyChanges(fight));
        base.OnEnabled();
    }

    void ApplyChanges(EnemyFight fight)
    {
        if (changeMinAttackCooldown) fight.minAttackCooldown = newMinAttackCooldown;
        if (changeMaxAttackCooldown) fight.maxAttackCooldown = newMaxAttackCooldown;
        if (changeCanChooseToAttack) fight.CanChooseToAttack = newCanChooseToAttack;
    }
}
