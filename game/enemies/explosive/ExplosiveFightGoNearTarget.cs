/// The bomb patters after the nearest hero. Beside him, or after a few seconds, it lights its fuse and swells. Then it bursts, wherever he is.
public class ExplosiveFightGoNearTarget : EnemyPositioningState
{
    const float LongestPause = 0.2f;                            // most seconds between two decisions
    const float SwellingDistance = 5;                           // units that a swelling bomb keeps from the hero: behind him, nobody could see it swell

    // Overridden in content/creatures/poppy.
    public bool waitForExplosionIfNearPlayer = true;            // whether it lights its fuse at all
    public float distanceWhenStartingToExplode = 5;             // units to the hero at which it lights its fuse
    public float timeToExplose = 2;                             // seconds for which it swells
    public float timBeforeExploseByItself = 5;                  // seconds after which it lights its fuse, however far away the hero is
    public bool canGoToKeepDistanceState;                       // whether the bomb needs a free place beside a hero, and waits if there is none, as other enemies do

    bool startedExplosion;
    float timeSinceStarted;                                     // seconds since the bomb began to follow the hero; starts again at 0 when it lights its fuse

    EnemyExplosiveBaseState BaseState => ((ExplosiveStateMachine)StateMachine).baseExplo;

    public override void Init()
    {
        base.Init();
        (startedExplosion, timeSinceStarted) = (false, 0);
    }

    /// A fuse that was stopped starts again from the beginning, so that players always see the bomb swell for its full time.
    public override void Enter()
    {
        base.Enter();
        if (startedExplosion) (startedExplosion, timeSinceStarted) = (false, 0);
        controller.SetRun(false);
    }

    public override void FixedUpdateState()
    {
        timeSinceStarted += Clock.Step;
        if (startedExplosion && timeSinceStarted > timeToExplose)
        {
            BaseState.Explose();
            return;
        }
        if (!startedExplosion && (!HasHeroToFight || IsPassive))
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        if (!startedExplosion && waitForExplosionIfNearPlayer && IsFuseDue()) LightFuse();
        if (!IsTimeToDecide(LongestPause) || TryApproach()) base.FixedUpdateState();
    }

    bool IsFuseDue() => timeSinceStarted > timBeforeExploseByItself
        || controller.ClosestHero.Is(out var hero) && controller.GetDistanceToTarget(PlaceOf(hero)) < distanceWhenStartingToExplode;

    void LightFuse()
    {
        (startedExplosion, timeSinceStarted) = (true, 0);
        controller.SetRun(true);
        controller.AnimatorPlay("WaitingToExplose");
        BaseState.Animate("WaitingToExplose");
    }

    // Returns whether it stays in this state.
    bool TryApproach()
    {
        if (!canGoToKeepDistanceState || startedExplosion) GoToHero();
        else if (FindZone() is { } zone) HeadFor(zone);
        else
        {
            controller.ResetTarget();
            Fight.SetFightZoneTarget(null);
            GoTo(StateNames.FightKeepDistanceFromOthers);
            return false;
        }
        return true;
    }

    void GoToHero()
    {
        if (!controller.ClosestHero.Is(out var hero)) return;
        var his = PlaceOf(hero);
        if (!IsPlaying("BouncingToIdle")) controller.CanChooseToMove = true;
        if (controller.GetXDistanceToTarget(his) > 2 * sizeCategory.rangeX && Dice.Shared.Chance(controller.randomlyJumpRatioWhenRunning)) controller.Hop();
        controller.SetTarget(startedExplosion ? his - new Vector2(SideOf(his.X) * SwellingDistance, 0) : his);
        controller.SetFaceTarget(his);
    }

    public override void Exit()
    {
        controller.SetRun(false);
        if (startedExplosion) BaseState.Animate("Idle");
        base.Exit();
    }
}
