// When a player rides, friends ride too. They attack foes that come near, and get off where the player does.
public partial class PlayerIA
{
    const float BeastSearchRange = 60, MountRange = 6;          // units to the farthest beast that a friend goes to; units within which the friend mounts it
    const float CourtesyDistance = 14;                          // units from a player on foot, within which a beast is left to that player
    const float ObstacleRange = 8, ChestHeight = 3.5f;          // units ahead that the friend looks for walls to jump over; height in units at which the friend looks for them
    const float KneeHeight = 1.2f, StepRange = 4, MinStepSteepness = 0.7f; // height in units at which the friend looks for steps to jump over; units ahead; how steep a step must be: 0 is flat ground, 1 a wall
    const float GapDepth = 10;                                  // units down to the ground; the beast leaps over anything deeper
    const float RemountTime = 4;                                // seconds: when the ride has less time left than this, the friend gets off to start a new one

    /// Whether the friend is about to mount a beaten beast.
    public bool WantsToMount { get; private set; }

    // Returns whether the friend rides, or is on the way to a beast.
    bool TryRide(Custom2DController player)
    {
        WantsToMount = false;
        if (controller.isControlled)
        {
            if (player != null) Ride(player);
            return true;
        }
        if (player is not { isControlled: true } || !FindBeast(player).Is(out var beast)) return false;
        WantsToMount = controller.IsGrounded && Vector2.Distance(beast.GetRigidPosition(), Place) < MountRange;
        if (WantsToMount) Inputs.SetInputValue(InputType.grab, true);
        else GoTo(beast.GetRigidPosition());
        TeleportIfStuck(true);
        return true;
    }

    // Finds the nearest free beast of the kind that the player rides.
    AI2DController FindBeast(Custom2DController player)
    {
        AI2DController nearest = null;
        if (player.Ai2DController is not { stateMachine: EnemyGroundControlledStateMachine, controllableType: var kind }) return null;
        foreach (var each in PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers)
            if (each != null && each.Ai2DController is { CanBeCurrentlyControlledByPlayer: true } beast && beast.controllableType == kind && beast.Object.ActiveInHierarchy
                && DistanceTo(beast.GetPosition()) < (nearest == null ? BeastSearchRange : DistanceTo(nearest.GetPosition())) && !IsClaimed(beast) && currentGraph.Map.HasWay(Place, beast.GetRigidPosition())) nearest = beast;
        return nearest;
    }

    static bool IsClaimed(AI2DController beast)
    {
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero != null && !hero.isControlled && !hero.IsDead && Vector2.Distance(hero.GetRigidPosition(), beast.GetRigidPosition()) < CourtesyDistance) return true;
        return false;
    }

    // A beast needs no map of ways: it goes straight after the player and jumps over whatever is in between.
    void Ride(Custom2DController player)
    {
        var way = player.GetRigidPosition() - Place;
        if (MayGetOff(player))
        {
            Inputs.SetInputValue(InputType.grab, true);
            return;
        }
        if (MayStrike && ClosestFoe(everywhere: false).Is(out var foe) && DistanceTo(foe.GetPosition()) < distanceHit)
        {
            StrikeFromMount(foe);
            return;
        }
        float room = player.isControlled ? PlayerDistance + FriendSpacing * Rank : 0, side = Sign(way.X);
        isResting = controller.IsGrounded && MathF.Abs(way.X) < room + (isResting ? RestingSlack : 0);
        bool leaps = !isResting && controller.IsGrounded && IsWayBlocked(side, way);
        Inputs.SetInputValue(InputType.horizontal, isResting ? 0 : side);
        Inputs.SetInputValue(InputType.jump, leaps);
        Inputs.SetInputValue(InputType.jumpHold, leaps || controller.IsJumping);
        if (!isResting && !leaps && controller.IsGrounded && MathF.Abs(way.X) > room + CatchUpDistance) Inputs.SetInputValue(InputType.dash, side);
        TeleportIfStuck(!isResting);
    }

    // When the player is on foot, the friend gets off.
    // When the player rides, the friend gets off only if the friend's own ride is nearly over, and then starts a new one.
    bool MayGetOff(Custom2DController player) => controller.IsGrounded && Footing.HasSafeGroundBelow(Place, out _)
        && (player.isControlled ? controller.stateMachine is EnemyGroundControlledStateMachine { baseStateC.TimeLeft: < RemountTime } : player.IsGrounded && currentGraph.Map.HasWay(Place, player.GetRigidPosition()));

    // Whether a wall, a step or a gap is in the way. Walls beyond the player don't count.
    bool IsWayBlocked(float side, Vector2 way)
    {
        var ground = LayerMask.Of(controller.groundLayer);
        return Physics.RayCast(Place + new Vector2(0, ChestHeight), new(side, 0), MathF.Min(ObstacleRange, MathF.Abs(way.X)), ground, out _, triggers: false)
            || Physics.RayCast(Place + new Vector2(0, KneeHeight), new(side, 0), StepRange, ground, out var step, triggers: false) && MathF.Abs(step.Normal.X) > MinStepSteepness
            || way.Y > -GapDepth && !Physics.RayCast(Place + new Vector2(3 * side, ChestHeight), -Vector2.UnitY, ChestHeight + GapDepth, ground, out _, triggers: false);
    }
}
