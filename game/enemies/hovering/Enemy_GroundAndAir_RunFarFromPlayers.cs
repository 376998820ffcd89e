/// After it has attacked on foot, the enemy runs away from the nearest hero and takes off.
public class Enemy_GroundAndAir_RunFarFromPlayers : EnemyState
{
    const float ArrivalDistance = 1;                            // units

    // Overridden for each creature.
    public float maxTimeInState = 5;                            // seconds
    public float distanceFromPlayer = 25;                       // units

    Vector2 myTarget;

    public override void Enter()
    {
        Fight.SetFightZoneTarget(null);
        controller.SetRun(true);
        controller.SetAlwaysFace(false);
        // The place is chosen once per run, so it stays put even if the hero moves afterwards.
        myTarget = ChoosePlace();
        controller.CanChooseToMove = true;
        controller.SetTarget(myTarget);
        controller.SetFaceTarget(myTarget);
        base.Enter();
    }

    Vector2 ChoosePlace()
    {
        // Without a hero the goal is the enemy's own position, which already counts as reached in
        // `FixedUpdateState`.
        if (!controller.ClosestHero.Is(out var hero)) return Position;
        var his = PlaceOf(hero);
        // Counted from the hero, not from the enemy: with the hero at X 100, `SideOf` giving 1 and
        // a distance of 25, the goal is X 75, at the hero's height.
        var goal = his with { X = his.X - SideOf(his.X) * distanceFromPlayer };
        float slows = controller.GetDistanceWhenStartSlowing();
        if (IAGraph.Ways is { } ways && controller.GetDistanceToTarget(goal) > slows)
        {
            Graph2DPoint here = ways.ClosestTo(Position + controller.visualCenterOffset), there = ways.ClosestTo(goal);
            // Only the next point of the way becomes the goal, so the run can end there, well
            // short of the full distance. If both ends share a point, the straight goal stays.
            if (here != there) goal = ways.PlaceOf(ways.GetNextPoint(here, there, Position));
        }
        if (Position.Y - goal.Y > slows) controller.FallFromOnWayPlatform();
        return goal;
    }

    public override void FixedUpdateState()
    {
        // The order matters: losing the fight wins over everything, and a "Hit" clip holds back
        // both the take-off and the base update.
        if (!EnemyPositioningState.HasHeroToFight || IsPassive) GoTo(StateNames.NormalMovement);
        else if (IsPlayingTag("Hit")) return;
        else if (timeSinceInState > maxTimeInState || controller.GetXDistanceToTarget(myTarget) < ArrivalDistance || controller.WallFront || controller.NearCliff)
            ((EnemyGroundAndAirStatemachine)StateMachine).TakeOff(fromGround: true);
        else
        {
            if (controller.randomlyJumpRatioWhenRunning >= 1) controller.Hop();
            base.FixedUpdateState();
        }
    }

    public override void Exit()
    {
        controller.SetRun(false);
        base.Exit();
    }
}
