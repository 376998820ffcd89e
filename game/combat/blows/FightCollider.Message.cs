// What a victim learns about a hit.
public partial class FightCollider
{
    public class AttackValues
    {
        public float damage;                                    // before the victim's own factors
        public float stun;
        public Vector2 force;
        public float xDiffAttackerToVictim;
        public Collider receiverCollider;                       // none for a solid contact
        public FightComponent attackerFightComponent;           // none for a trap
        public Attack attack;                                   // none for a trap, or for most things that a hero has sent out
        public string overrideSoundEvt;
        public bool powerUpDamage;
        public string overrideHitFx;

        public AttackValues() { }

        public AttackValues(float damage, float stun, Vector2 force, float xDiffAttackerToVictim, Collider receiverCollider,
            FightComponent attackerFightComponent, bool powerUpDamage, string overrideSoundEvt, string overrideHitFx) =>
            Set(damage, stun, force, xDiffAttackerToVictim, receiverCollider, attackerFightComponent, powerUpDamage, overrideSoundEvt, overrideHitFx);

        public void Set(float damage, float stun, Vector2 force, float xDiffAttackerToVictim, Collider receiverCollider,
            FightComponent attackerFightComponent, bool powerUpDamage, string overrideSoundEvt, string overrideHitFx)
        {
            (this.damage, this.stun, this.force, this.xDiffAttackerToVictim) = (damage, stun, force, xDiffAttackerToVictim);
            (this.receiverCollider, this.attackerFightComponent) = (receiverCollider, attackerFightComponent);
            (this.powerUpDamage, this.overrideSoundEvt, this.overrideHitFx) = (powerUpDamage, overrideSoundEvt, overrideHitFx);
        }
    }

    public class FightColliderInfo
    {
        public bool attackOnlyEnemies, attackOnlyPlayers, fromOnTriggerStayEvent;
        public Transform colliderTransform;
        public bool generatePowerup;

        public FightColliderInfo() { }

        public FightColliderInfo(bool attackOnlyEnemies, bool attackOnlyPlayers, bool fromOnTriggerStayEvent, Transform colliderTransform, bool generatePowerup) =>
            Set(attackOnlyEnemies, attackOnlyPlayers, fromOnTriggerStayEvent, colliderTransform, generatePowerup);

        public void Set(bool attackOnlyEnemies, bool attackOnlyPlayers, bool fromOnTriggerStayEvent, Transform colliderTransform, bool generatePowerup)
        {
            (this.attackOnlyEnemies, this.attackOnlyPlayers, this.fromOnTriggerStayEvent) = (attackOnlyEnemies, attackOnlyPlayers, fromOnTriggerStayEvent);
            (this.colliderTransform, this.generatePowerup) = (colliderTransform, generatePowerup);
        }
    }
}
