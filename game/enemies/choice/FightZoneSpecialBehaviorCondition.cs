/// True when a hero stands in front of the enemy, within its reach or a little beyond.
public class FightZoneSpecialBehaviorCondition : SpecialBehaviorCondition
{
    public float BonusRangeX, BonusRangeY;                      // units

    public override bool IsConditionRespected(AI2DController controller, EnemySizeCategory category, float step) =>
        VisibilityUtility.IsClosestPlayerCloseEnoughToAttack(controller, category.Reach + BonusRangeX,
            controller.enemyFight.maxYRange + BonusRangeY + category.offsetRecalibration, true, PlayerNetSpawner.SpawnedPlayers);
}
