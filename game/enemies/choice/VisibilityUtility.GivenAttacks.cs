// For bosses and scripts that know which attack they want.
public static partial class VisibilityUtility
{
    public static bool CustomAttackPlayerCheck(AI2DController controller, ref EnemySizeCategory category, ref float wait, AttackStateParam param, string stateName)
    {
        var fight = controller.enemyFight;
        return IsClosestPlayerCloseEnoughToAttack(controller, fight.attackRangeFactor * CustomReachFactor * category.Reach, fight.maxYRange, true, controller.Heroes)
            && OmnipotentAttackPlayerCheck(controller, ref wait, param, stateName);
    }

    /// Attacks however far away the heroes are.
    public static bool OmnipotentAttackPlayerCheck(AI2DController controller, ref float wait, AttackStateParam param, string stateName)
    {
        if (!IsAttackDue(controller, ref wait)) return false;
        controller.stateMachine.TransitionTo(stateName, param);
        return true;
    }

    public static void OmnipotentAttackPlayerCheck(AI2DController controller, ref float wait, string stateName, object param)
    {
        if (IsAttackDue(controller, ref wait)) controller.stateMachine.TransitionTo(stateName, param);
    }

    static bool IsAttackDue(AI2DController controller, ref float wait) => controller.IsGrounded && controller.enemyFight.MayChooseAttack && CountDownToAttack(controller, ref wait);

    /// Whether the enemy may attack now. If it must still wait, each call shortens the wait by one physics step.
    public static bool CanAttack(AI2DController controller)
    {
        var fight = controller.enemyFight;
        if (!fight.MayChooseAttack) return false;
        SkipWaitIfAsked(fight, ref fight.attackWaitTime);
        if (HasFooting(controller) && fight.attackWaitTime <= 0) return controller.Heroes.Count > 0 && EnemiesManager.CanStrikeNow(controller);
        fight.attackWaitTime -= Clock.Step;
        return false;
    }

    /// Here the attack set is given by its index among the enemy's sets, not by its type.
    public static bool CanUseAttack(AI2DController controller, AttackStateParam param)
    {
        var fight = controller.enemyFight;
        if (!fight.MayChooseAttack || !HasFooting(controller) || fight.attackWaitTime > 0 && !fight.nextAttackInstant) return false;
        return FindSet(fight, param) is { } set && CheckAttackValidity(set.attacks[param.attackIndex], controller, true) && EnemiesManager.CanStrikeNow(controller);
    }

    static EnemyAttacksSet FindSet(EnemyFight fight, AttackStateParam param) =>
        (uint)param.attackSetIndex < fight.attackSets.Length && fight.attackSets[param.attackSetIndex] is var set && (uint)param.attackIndex < set.attacks.Length ? set : null;

    public static bool CheckAttackValidity(EnemyAttack attack, AI2DController controller, bool mayReuse)
    {
        var fight = controller.enemyFight;
        if (!mayReuse && attack == fight.CurrentAttack && fight.attackSets is not [{ attacks.Length: 1 }]) return false;
        return Reaches(attack, controller, fight.enemySizeCategory, true);
    }

    /// Starts the attack that `CanUseAttack` has allowed. The return value is always false and means nothing.
    public static bool AttackClosestPlayer(AI2DController controller, AttackStateParam param)
    {
        var fight = controller.enemyFight;
        if (FindSet(fight, param) is not { } set) return false;
        (fight.attackWaitTime, fight.nextAttackInstant) = (fight.PickAttackWait(), false);
        controller.FaceClosestHero();
        set.attacks[param.attackIndex].AttackUsed();
        controller.stateMachine.TransitionTo(StateNames.Attack, set.AttackParamFor(param.attackIndex));
        return false;
    }

    // ---- counting over all sets

    public static int GetAttackCount(EnemyFight fight) => fight.attackSets.Sum(static set => set.attacks.Length);
    public static int IndexOfCustom(EnemyAttack[] attacks, EnemyAttack attack) => Array.IndexOf(attacks, attack);
    public static float GetTotalChanceToHappen(EnemyFight fight) => SumOfChances(fight, null);
    public static float GetTotalChanceToHappenSameRange(EnemyFight fight, float range) => SumOfChances(fight, range);

    static float SumOfChances(EnemyFight fight, float? range)
    {
        float sum = 0;
        foreach (var set in fight.attackSets)
            foreach (var attack in set.attacks)
                if (range is null || attack.rangeBonus == range) sum += attack.chanceToHappenRatio;
        return sum;
    }
}
