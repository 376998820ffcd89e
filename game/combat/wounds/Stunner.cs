/// Stuns characters: for a while they can't act.
public static class Stunner
{
    public class StunParameters(float animFreezeDuration = 0, float physicFreezeDuration = 0, bool leaveStateIfNotInHitAnim = true,
        string shaderPresetToApply = null, bool delayCanApplyDamage = false, StunParameters.CapeChanges capeChanges = null, bool cannotDefend = false)
    {
        public class CapeChanges
        {
            public bool changeCapeColor;
            public Color newColor;
        }

        public float animFreezeDuration = animFreezeDuration, physicFreezeDuration = physicFreezeDuration;          // seconds
        public bool leaveStateIfNotInHitAnim = leaveStateIfNotInHitAnim;
        public string shaderPresetToApply = shaderPresetToApply;
        public bool delayCanApplyDamage = delayCanApplyDamage;
        public CapeChanges capeChanges = capeChanges;
        public bool cannotDefend = cannotDefend;

        public StunParameters() : this(0) { }
    }

    public static EnemiesManager EnemiesManager => EnemiesManager.singleton;

    public static void Stun(Custom2DController controller, float duration, float durationPhysic) => Stun(controller, ByHit(duration, durationPhysic));

    /// Copies the characters first, because a stun may change the list that they come from.
    public static void Stun(IEnumerable<Custom2DController> controllers, StunParameters param)
    {
        foreach (var controller in controllers.ToArray()) Stun(controller, param);
    }

    static void Stun(Custom2DController controller, StunParameters param)
    {
        if (controller != null && controller.canBeStunned && controller.stateMachine.Is(out var machine) && !machine.IsStateActive(StateNames.Spawning))
            machine.TransitionTo(StateNames.Stun, param);
    }

    static StunParameters ByHit(float duration, float durationPhysic) => new(duration, durationPhysic, true, "", true);

    /// Stuns the victim: the farther it is from the weapon, the longer.
    public static void ApplyStun(Custom2DController target, Attack attack, Transform attackerFightComp)
    {
        var tuning = GlobalGameParam.singleton;
        if (attack is null or { stunDuration: <= 0, stunPhysicDuration: <= 0 } || target == null || target.isPlayer && !tuning.stunWhenPlayersAreHit) return;
        if (tuning.stunAll && attack.stunEveryBody)
        {
            Stun(PlayerNetSpawner.SpawnedPlayers.Concat(AllEnemies()), ByHit(attack.stunDuration, attack.stunPhysicDuration));
            return;
        }
        float bonus = attackerFightComp != null && attackerFightComp.Object.ActiveInHierarchy
            ? Vector2.Distance(target.Transform.Position.Flat(), attackerFightComp.Position.Flat()) * tuning.stunDurationBonusPerUnitSize : 0;
        Stun(target, attack.stunDuration > 0 ? attack.stunDuration + bonus : 0, attack.stunPhysicDuration > 0 ? attack.stunPhysicDuration + bonus : 0);
    }

    static IEnumerable<Custom2DController> AllEnemies() => EnemiesManager == null ? [] : EnemiesManager.GetAllEnemiesPerCategory()
        .SelectMany(category => category.enemyList).Where(enemy => enemy != null).Select(enemy => enemy.Get<Custom2DController>());

    public static IEnumerator<Wait> ApplyStunAfter(float after, Custom2DController target, Attack attack, Transform attackerFightComp)
    {
        yield return Wait.Seconds(after);
        ApplyStun(target, attack, attackerFightComp);
    }

    public static IEnumerator<Wait> ApplyStunNextFrame(Custom2DController target, PlayerAttack attack, Transform attackerFightComp)
    {
        yield return Wait.NextFrame;
        ApplyStun(target, attack, attackerFightComp);
    }
}
