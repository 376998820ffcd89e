/// Between two attacks, a big bug trudges to its place beside a hero, strikes whoever comes close and throws at all others.
public class EnemyBigBugFightBehavior : EnemyState
{
    const float LongestPause = 0.5f;                            // seconds, at most, until the bug chooses a place again

    static readonly AttackStateParam Volley = new() { attackIndex = 0, attackSetIndex = (int)EnemyAttackSetType.Specific, randomChoose = true };

    public float minDistToFightZoneToGo = 10;                   // units: if its place is no farther away than this, the bug stays where it is
    public float specialAttackCD = 2.5f;                        // seconds
    public float turnsAfter = 1.5f;                             // seconds with the nearest hero behind it, until it turns

    EnemySizeCategory sizeCategory;
    float randomXValue, waitTime, attackWaitTime, specialAttackWaitTime, timeHeroBehind;

    public override void Init()
    {
        base.Init();
        (waitTime, specialAttackWaitTime) = (0, 0);
    }

    public override void Enter()
    {
        sizeCategory = Fight.GetEnemySizeCategory() with { directionBonus = 0 };
        (attackWaitTime, randomXValue) = (Fight.PickAttackWait(), Fight.randomXValue);
        controller.SetRun(true);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (IsPassive || PlayerNetSpawner.SpawnedPlayers.Count == 0 && controller.GetplayersCount() == 0)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        TurnToHeroBehind();
        if (!controller.UseSecondaryGround && VisibilityUtility.AttackPlayerCheckNeedDirection(controller, ref sizeCategory, ref attackWaitTime, out _)) return;
        if (Fight.specialBehaviors.CheckGoToSpecialBehavior(controller, ref sizeCategory, Clock.Step) || TryThrow()) return;
        if (waitTime > 0)
        {
            waitTime -= Clock.Step;
            return;
        }
        waitTime = Dice.Shared.Float(0, LongestPause);
        ChoosePlace();
        base.FixedUpdateState();
    }

    // The bug turns slowly, so a hero who jumps over it has some time behind its back.
    void TurnToHeroBehind()
    {
        bool isBehind = controller.ClosestHero.Is(out var hero) && Sign(hero.Transform.Position.X - Position.X) != controller.GetSpriteDirection();
        timeHeroBehind = isBehind ? timeHeroBehind + Clock.Step : 0;
        if (timeHeroBehind < turnsAfter) return;
        controller.SetAlwaysFace(true);                         // an attack has switched this off
        controller.FaceClosestHero();
    }

    bool TryThrow()
    {
        if (controller.GetplayersCount() == 0 || !VisibilityUtility.OmnipotentAttackPlayerCheck(controller, ref specialAttackWaitTime, Volley, StateNames.SpecialAttack)) return false;
        specialAttackWaitTime = specialAttackCD;
        return true;
    }

    void ChoosePlace()
    {
        if (VisibilityUtility.GetBestFightZone(controller, Fight, ref sizeCategory, randomXValue) is not { enabled: true } zone
            || controller.GetDistanceToTarget(zone.position) <= minDistToFightZoneToGo) return;
        float side = zone.targetDirection;
        var place = zone.position + new Vector2(randomXValue * side, 0);
        if (Sign(place.X - Position.X) != side) place.X -= side * sizeCategory.offsetRecalibration;
        controller.SetTarget(place);
        Fight.SetFightZoneTarget(zone);
        if (zone.associedPlayer != null) controller.SetFaceTarget(zone.associedPlayer.Position.Flat());
    }

    public override void Exit()
    {
        controller.SetRun(false);
        base.Exit();
    }
}
