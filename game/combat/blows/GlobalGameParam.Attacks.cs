// Which attacks there are, and how they follow each other.
public partial class GlobalGameParam
{
    public float timeBeforeResetCombo = 1, ratioGravityAttackInAir = 0.25f, XMoveAttackInAir = 0.25f, comboMeterManaPerCombo = 1;
    public bool resetComboMeterIfHitNothing;
    public float yValUpAttack = 0.9f, yValDownAttack = -0.5f;
    public bool chargedAttackAvailable = true, heavyDownAttacksAvailable, noNeedDirectionForMoving;
}
