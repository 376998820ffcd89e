/// Changes how hard a trap or weapon hits, and whom, with separate settings for activation and deactivation.
public class ChangeFightColliderparameterTargetActivable : ReferenceActivable
{
    /// Each value applies only if the switch before it is on.
    public class FightColliderParam
    {
        public bool overrideOverrideDamageValue;
        public float overrideDamageValue = -1;      // -1: the attack's own
        public bool overrideOverrideForceValue;
        public Vector2 overrideForceValue;          // zero: the attack's own
        public bool overrideDamageDilution, damageDilution;
        public bool overrideAttackOnlyEnemies, attackOnlyEnemies;
        public bool overrideAttackOnlyPlayers, attackOnlyPlayers;
        public bool overrideShouldNotHitmask;
        public LayerMask shouldNotHitmask;
    }

    public FightColliderParam paramOnActivate = new(), paramOnDeactivate = new();

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Reference)];

    public override void OnEnabled()
    {
        ActsOn<SceneObject>((activated, target) =>
        {
            if (target.GetBelow<FightCollider>().Is(out var collider)) ApplyFightColliderParam(collider, activated ? paramOnActivate : paramOnDeactivate);
        });
        base.OnEnabled();
    }

    static void ApplyFightColliderParam(FightCollider collider, FightColliderParam param)
    {
        if (param.overrideOverrideDamageValue) collider.overrideDamageValue = param.overrideDamageValue;
        if (param.overrideOverrideForceValue) collider.overrideForceValue = param.overrideForceValue;
        if (param.overrideDamageDilution) collider.damageDilution = param.damageDilution;
        if (param.overrideAttackOnlyEnemies) collider.attackOnlyEnemies = param.attackOnlyEnemies;
        if (param.overrideAttackOnlyPlayers) collider.attackOnlyPlayers = param.attackOnlyPlayers;
        if (param.overrideShouldNotHitmask) collider.shouldNotHitMask = param.shouldNotHitmask;
    }
}
