/// All places beside the heroes are taken: the enemy waits in line, clear of heroes and neighbours, until a place is free.
public partial class EnemyGroundKeepDistanceFromOthersState : EnemyPositioningState
{
    const float maxWaitingTime = 0.1f;                          // most seconds between two decisions
    const float TurnDistanceRatio = 1.75f;                      // the enemy faces its place in line, not the hero, while that place is farther than this many times `distanceWhenStartSlowing`
    const string SoundOrigin = "Event from Statemachine, state EnemyGroundKeepDistanceFromOthersState";

    public bool canAttack = true;                               // even while it waits in line
    [AudioEvent] public string soundToPlayOnEnter = "", soundToPlayOnEXit = "";

    bool isMovingFromCloseEnemies;
    float hadWallAt;                                            // the wall that it has reached: -1 left, 1 right, 0 none

    public override void Init()
    {
        base.Init();
        (isMovingFromCloseEnemies, hadWallAt) = (false, 0);
    }

    public override void Enter()
    {
        base.Enter();
        PlaySound(soundToPlayOnEnter);
    }

    public override void UpdateState()
    {
        if (IsBlockedOn(-1)) hadWallAt = -1;
        else if (IsBlockedOn(1)) hadWallAt = 1;
        base.UpdateState();
    }

    // Whether a wall or a ledge on that side stops the enemy.
    bool IsBlockedOn(float side) => (side > 0 ? controller.GetWallAtRight() : controller.GetWallAtLeft())
        || controller is { stopNearCliff: true, jumpAtNearCliffIndex: -1 } && controller.nearCliffCheck.Is(out var cliffs) && (side > 0 ? cliffs.CliffRight : cliffs.CliffLeft);

    public override void FixedUpdateState()
    {
        if (!HasHeroToFight || IsPassive) GoTo(StateNames.NormalMovement);
        else if (!IsTimeToDecide(maxWaitingTime) || TryAttackOrKeepReeling(canAttack)) return;
        else if (TryClimbAfterHero()) base.FixedUpdateState();
        else if (FindZone() is not null && !KeepsAway) GoTo(StateNames.FightGoNearPlayer);
        else Wait();
    }

    // Whether the enemy keeps away from a hero who is already near. It waits in this state, because `FightGoNearPlayer` would send it straight back here.
    bool KeepsAway => StateMachine.GetState(StateNames.FightGoNearPlayer) is EnemyGroundFightGoNearTarget { KeepsAway: true };

    void Wait()
    {
        var hero = controller.ClosestHero;
        isMovingFromCloseEnemies = false;
        float? goal = ChoosePlace(hero);
        if (goal is { } blocked && IsBlockedOn(SideOf(blocked))) goal = null;

        var place = Position with { X = goal ?? Position.X };
        if (goal is not null) WalkTo(place);
        else
        {
            if (Dice.Shared.Chance(controller.randomlyJumpRatioWhenWaiting)) controller.Hop();
            controller.ResetTarget();
        }
        if (controller.Animator != null && controller.Animator.GetFloat(CombatQueueParameters.Waiting) == 0)
        {
            Show(CombatQueueParameters.Waiting, goal is null ? 1 : 0);
            Show(CombatQueueParameters.Pose, CombatQueueParameters.PickPose());
        }
        if (controller.GetDistanceToTarget(place) > TurnDistanceRatio * sizeCategory.distanceWhenStartSlowing) controller.SetFaceTarget(place);
        else if (hero != null) controller.SetFaceTarget(PlaceOf(hero));
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, ref bool value)
    {
        if (enumValue is EnemyStateMachineMessage.KeepDistanceFromOthersState_IsMovingFromCloseEnemies) value = isMovingFromCloseEnemies;
    }

    public override void ReceiveMessage(Enum enumValue, ref object value)
    {
        if (enumValue is EnemyStateMachineMessage.KeepDistanceFromOthersState_IsMovingFromCloseEnemies) value = isMovingFromCloseEnemies;
    }

    public override void Exit()
    {
        PlaySound(soundToPlayOnEXit);
        Show(CombatQueueParameters.Waiting, 0);
        base.Exit();
    }

    void PlaySound(string sound)
    {
        if (controller.AnimationEventHandler.Is(out var events) && events.eventSound != null) Audio.Fire(sound, events.eventSound.Object, SoundOrigin);
    }
}
