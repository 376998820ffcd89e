// later: attacks and hits.
public class FightComponent : Behaviour
{
    /// Who hit whom.
    public class HitInfo
    {
        public SceneObject attacker, victim;
        public float damageValue;
    }

    public float receiveDamageRatio = 1;
    public bool blockEveryThing;
    public bool CanReceiveDamages { get; private set; } = true;
    public bool CanApplyDamage { get; set; } = true;
    public bool HitSomethingThisAttack { get; set; }
    public bool DelayCanApplyDamage { get; set; }
    public Attack CurrentAttack { get; set; }
    public int CurrentAnimAttackSetIndex { get; set; }

    public void SetCanReceiveDamages(bool can) => CanReceiveDamages = can;

    public void AttackColliderOn(bool additionnalCollidersToo, bool noMainCol) { }
    public void AttackColliderOff() { }
    public void SpecialAttackColliderOn() { }
    public void SpecialAttackColliderOff() { }

    /// How hard the running attack pushes its character forward.
    public virtual float GetCurrentForceMouvementValue() => 0;
}
