// In levels with peaceful enemies, the allies of a steered enemy shoot when it does.
public partial class EnemyFight
{
    static readonly List<SceneObject> nobody = [];

    public bool allyChoosedDirectionThisFrame { get; set; }

    List<SceneObject> Followers => controller.isControlled && SpecialRules.IsRuleActive(SpecialRules.RuleType.EnemiesPasivity)
        && !SpecialRules.IsRuleActive(SpecialRules.RuleType.AlliesDontCopyShootSpecialRule) && EnemiesManager.singleton.Is(out var manager) ? manager.GetAllEnemies(false) : nobody;

    List<SceneObject> Shooters => CurrentEnemyAttack is { HasProjectile: true } ? Followers : nobody;

    public void UpdateAllyTarget(TrajectoryParam shot)
    {
        var followers = Followers;
        if (followers == nobody) return;
        shot.overrideTarget = true;                             // this shot was already aimed higher to make up for falling; its copies must not be aimed higher again
        foreach (var enemy in Shooters)
            if (IsAlly(enemy, out var ally)) AllyStateOf(ally)?.AttackProjectileThisDir(shot, controller.GetSpriteDirection());
    }

    /// Turns the allies that are in their loop attack. In each frame, they obey only the first enemy that asks.
    public void ForceDirectionChooseAlly(float direction)
    {
        foreach (var enemy in Followers)
        {
            if (!IsAlly(enemy, out var ally) || !ally.IsIn(StateNames.LoopAttack) || ally.enemyFight.allyChoosedDirectionThisFrame) continue;
            ally.enemyFight.allyChoosedDirectionThisFrame = true;
            ally.MeshDirectionChoose(direction, false, false, 1, true);
        }
    }

    public void ForceAllyLoopAttack()
    {
        foreach (var enemy in Shooters)
            if (IsAlly(enemy, out var ally)) AllyStateOf(ally)?.GoToInfiniteLoop();
    }

    /// Ends the allies' loop attack, and that of enemies which can never become allies.
    public void AllyOutOfLoopAttack()
    {
        foreach (var enemy in Shooters)
            if (IsAlly(enemy, out var other) || other != null && !other.canBecomeAlly) AllyStateOf(other)?.GoOutOfLoopAttack(controller);
    }

    static bool IsAlly(SceneObject enemy, out AI2DController body)
    {
        body = enemy != null ? enemy.Get<AI2DController>() : null;
        return body != null && body.canBecomeAlly && body.GetIsAlly();
    }

    static EnemyGroundFollowAllyState AllyStateOf(AI2DController ally) => ally.stateMachine.GetState(StateNames.FollowAlly) as EnemyGroundFollowAllyState;
}
