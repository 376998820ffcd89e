// A friend fights foes on screen and helps where the level needs it. Otherwise, friends stay close to the nearest player.
// A friend never goes first to places where no player has been.
public partial class PlayerIA
{
    const float PlayerDistance = 5.5f, FriendSpacing = 4.5f;    // units that a friend keeps from the player; units between two friends
    const float OutOfReachDistance = 9;                         // units that a friend keeps from a foe between two combos
    const float RestingSlack = 3;                               // units that the player may walk away before a resting friend follows
    const float SameFloorHeight = 3;                            // units up or down that still count as the same floor
    const float StuckRadius = 4, StuckTime = 4;                 // units that count as progress; seconds without progress until the friend is brought to the player
    const float FoeRange = 24;                                  // units from the player within which friends attack foes and gather fruit
    const float CatchUpDistance = 14, RoomToDash = 18;          // units to the player; units of free ground ahead: if both are more than this, the friend dashes to catch up
    const float LongFlightDistance = 40;                        // units of flight after which the friend follows a player who hasn't landed yet
    const float ShortFlightDistance = 14, Level = 8;            // units that the player must fly before the friend follows over level ground; units up or down that count as level
    const float MaxLightHeight = 24;                            // units: if a soul floats at most this high above the ground, the friend goes to the ground below the soul, because he can't hover
    const float ErrandRange = 110;                              // units to the farthest place to which a friend goes to help
    const float MinFoeLifeForPower = 15;                        // friends use the power only if all foes near the player have at least this much life in total: two foes, or a strong one

    Vector2 stuckAt;
    float stuckFor;                                             // seconds
    float kickedAt;                                             // game time
    bool canKick;                                               // on if a press of jump (a kick) speeds up the friend's flight; if off, jump would end the flight
    bool isResting;

    /// Where the friend goes when there is nothing else to do: the place where the nearest player last stood.
    public Vector2 MeetingPoint { get; set; }

    /// Whether the friend is busy helping a player. While he helps, he may stay off screen longer.
    public bool IsHelping { get; private set; }

    /// The friend was brought here, so forget everything planned before.
    public void ResetAfterTeleport()
    {
        BeginAsFriend();
        if (CurrentGraph != null && NearestPlayer().Is(out var player)) MeetingPoint = PointNear(player.GetRigidPosition());
    }

    // Bodies are pooled. The old guide would go on with the leap that was interrupted when this one was last in play, even over a pit.
    void BeginAsFriend() => (guide, MeetingPoint, stuckAt, stuckFor, isResting, kickedAt) = (null, Place, Place, 0, false, 0);

    void KeepCompany()
    {
        bool isAfterSomething = true;
        IsHelping = false;
        var player = NearestPlayer();
        if (player != null) UpdateMeetingPoint(player);
        if (TryRide(player)) return;
        if (TryMoveInUnderworld(player)) return;
        if (inJumpZoneBehavior) JumpInZone();
        else if (IsHelping = FindBeatenPlayer(out var light)) GoTo(Footing.GroundUnder(light, MaxLightHeight) ?? light);
        else if (inAttackAIZone) StrikeAt(lastAttackZone.Transform.Position.X);
        else if (ClosestFoe(everywhere: false).Is(out var foe) && (MayStrike || DistanceTo(foe.GetPosition()) < FoeRange)) isAfterSomething = !TryKeepAway(foe) && !FightToward(foe.GetRigidPosition(), true, foe, minDistToMoveX);
        else if (IsHelping = FindErrand(out var place)) GoTo(place);
        else if (FindFruit(player, out var fruit)) GoTo(fruit);
        else isAfterSomething = Follow(player);
        TeleportIfStuck(isAfterSomething);
    }

    // While the player flies over even ground, the friend keeps up below. Over a gap, the friend waits until the player has landed or has flown very far.
    void UpdateMeetingPoint(Custom2DController player)
    {
        var place = player.GetRigidPosition();
        float flown = MathF.Abs(place.X - MeetingPoint.X);
        if (player.IsGrounded) MeetingPoint = place;
        else if (flown > ShortFlightDistance && PointNear(place) is var below && (flown > LongFlightDistance || MathF.Abs(below.Y - MeetingPoint.Y) < Level)) MeetingPoint = below;
    }

    void StrikeAt(float x)
    {
        float side = Sign(x - Place.X);
        Inputs.SetInputValue(InputType.horizontal, side == controller.GetSpriteDirection() ? 0 : TurningStickTilt * side);
        Inputs.SetInputValue(InputType.attack, true);
    }

    bool MayStrike => lastAttackType != NextAttack.none || lastAttackWas >= PauseBetweenCombos;

    // Using the power is worth it against a crowd or a boss, but not against a single beetle.
    bool IsPowerWorthIt()
    {
        if (!controller.IsAbilityAvailable(AbilityType.PowerUp) || controller.isTransformation || !EnemiesManager.singleton.Is(out var manager)) return false;
        float life = 0;
        foreach (var category in manager.GetAllEnemiesPerCategory())
            foreach (var fight in category.fightCompList)
                if (fight != null && fight.controller.Is(out var foe) && IsWorthFighting(foe)) life += foe.HealthManager.CurrentLife;
        return life >= MinFoeLifeForPower;
    }

    // Between two combos, friends make room for others: each runs to a different distance from the foe, and then turns to face the foe again.
    bool TryKeepAway(Custom2DController foe)
    {
        if (MayStrike) return false;
        float away = Place.X - foe.GetPosition().X, room = OutOfReachDistance + FriendSpacing * Rank;
        bool isFar = MathF.Abs(away) > room - 1, isAtEdge = controller.NearCliff && Sign(away) == controller.GetSpriteDirection();
        Press(default, isFar || isAtEdge || controller.WallFront ? -NudgingStickTilt * Sign(away) : Sign(away));
        return true;
    }

    int Rank => PlayerNetSpawner.AiPlayersControllers.IndexOf(controller);

    void GoTo(Vector2 place)
    {
        var step = GetNextTarget(place);
        Press(step.held, step.held.Stick);
        if (step.shouldDash) DashToward(step.newTarget - Place);
    }

    // Friends follow one behind the other. At the end of a level, they keep no distance, so that they go through the door too.
    // Returns whether this friend is on the move.
    bool Follow(Custom2DController player)
    {
        bool rides = player != null && player.GroundCheckComp.isOnPlatformMover;
        float room = rides || !PlayerNetSpawner.canSpawnPlayer ? 0 : PlayerDistance + FriendSpacing * Rank;
        var way = MeetingPoint - Place;
        if (Footing.Up.Y < 0 && controller.IsGrounded)
        {
            // Ceilings have no map of ways, so go straight after the player.
            isResting = MathF.Abs(way.X) < room + (isResting ? RestingSlack : 0);
            Press(default, isResting ? 0 : Sign(way.X));
            return !isResting;
        }
        if (guide is not null) guide.WayAhead = IAGraph.WayAheadOf(player);
        var step = GetNextTarget(MeetingPoint);
        if (guide is { WayAhead: not null })
        {
            guide.WayAhead = null;
            isResting = false;
            Press(step.held, step.held.Stick);
            return true;
        }
        bool isNear = MathF.Abs(way.X) < room + (isResting ? RestingSlack : 0) && MathF.Abs(way.Y) < SameFloorHeight && (guide.GoesStraightToGoal || guide.Way is { isWalk: true });
        isResting = isNear && controller.IsGrounded && !guide.IsLeaping;
        if (isResting) Press(default, Sign(way.X) == controller.GetSpriteDirection() ? 0 : NudgingStickTilt * Sign(way.X));
        else Press(step.held, step.held.Stick);
        if (!isResting && step.shouldDash) DashToward(step.newTarget - Place);
        else if (Footing.Up.Y > 0 && MathF.Abs(way.X) > CatchUpDistance && controller.IsGrounded && !controller.NearCliff && guide.Clear(MeetingPoint, Place) > RoomToDash) Inputs.SetInputValue(InputType.dash, step.held.Stick);
        return !isResting;
    }

    /// For flying: goes straight for a foe. Between attacks, each friend flies beside the player at a different height.
    public void FlyAlong(bool mayKick)
    {
        if (!active || type != IAType.Friend || controller == null) return;
        canKick = mayKick;
        guide?.ForgetLeap();
        if (IsHelping = FindBeatenPlayer(out var light, isFlying: true))
        {
            FlyTo(light);
            return;
        }
        if (MayStrike && ClosestFoe(everywhere: false).Is(out var foe))
        {
            var there = foe.GetRigidPosition() + foe.VisualCenterOffset - controller.VisualCenterOffset;
            if (Vector2.Distance(there, Place) > distanceHit / 2) FlyTo(there);
            else
            {
                FlyTo(Place with { Y = there.Y });
                StrikeFromMount(foe);
            }
        }
        else if (NearestPlayer().Is(out var player))
        {
            var middle = player.GetRigidPosition();
            FlyTo(middle + new Vector2(Sign(Place.X - middle.X) * (PlayerDistance + FriendSpacing * (Rank + 1)), FriendSpacing * (1 - Rank)));
        }
    }

    void StrikeFromMount(Custom2DController foe)
    {
        PressAttack(GetNextAttack(0, foe));
        float side = Sign(foe.GetPosition().X - Place.X);
        Inputs.SetInputValue(InputType.horizontal, side == controller.GetSpriteDirection() ? 0 : TurningStickTilt * side);
    }

    // Slows down near the place. A friend who lags behind kicks the dandelion clock on, as players do.
    void FlyTo(Vector2 place)
    {
        const float near = 6, behind = 9, kicksEvery = 0.3f;        // units from the place at which the friend slows down; units beyond which the friend kicks; seconds between two kicks
        var way = place - Place;
        bool kicks = canKick && way.Length() > behind && Clock.Now > kickedAt + kicksEvery;
        if (kicks) kickedAt = Clock.Now;
        Inputs.SetInputValue(InputType.jump, kicks);
        Inputs.SetInputValue(InputType.horizontal, MathF.Abs(way.X) < 1 ? 0 : Math.Clamp(way.X / near, -1, 1));
        Inputs.SetInputValue(InputType.vertical, MathF.Abs(way.Y) < 1 ? 0 : Math.Clamp(way.Y / near, -1, 1));
    }

    Custom2DController NearestPlayer()
    {
        Custom2DController nearest = null;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero != null && !hero.IsDead && (nearest == null || DistanceTo(hero.GetPosition()) < DistanceTo(nearest.GetPosition()))) nearest = hero;
        return nearest;
    }

    // Finds the light of a beaten player who waits for help.
    bool FindBeatenPlayer(out Vector2 place, bool isFlying = false)
    {
        (place, float least) = (default, ErrandRange);
        if (DeadSoul.AllSoulsFollowFriends) return false;       // then the light comes to the friend
        foreach (var soul in PlayerNetSpawner.DeadSouls)
            if (soul.CanBeRevived && PlayerNetSpawner.GetHardWareFromPlayer(soul.deadController) is { isAI: false, HasLivingCharacter: false }) ChooseIfNearer(soul.Transform.Position, ref place, ref least, isFlying);
        return least < ErrandRange;
    }

    // Finds a place where the level needs an attack, unless another friend is already on the way.
    bool FindErrand(out Vector2 place)
    {
        (place, float least) = (default, ErrandRange);
        AttackAIZone nearest = null;
        foreach (var zone in AttackAIZone.Open)
        {
            if (zone.AssignedFriend == this) zone.AssignedFriend = null;
            else if (zone.AssignedFriend != null && zone.AssignedFriend.active && zone.AssignedFriend.IsOnAndActive) continue;
            float before = least;
            ChooseIfNearer(zone.Transform.Position, ref place, ref least);
            if (least < before) nearest = zone;
        }
        if (nearest != null) nearest.AssignedFriend = this;
        return nearest != null;
    }

    void ChooseIfNearer(Vector3 at, ref Vector2 place, ref float least, bool isFlying = false)
    {
        if (DistanceTo(at) >= least || !isFlying && !currentGraph.Map.HasWay(Place, at.Flat())) return;
        (place, least) = (at.Flat(), DistanceTo(at));
    }

    // A foe is worth a fight if it is awake, can be hurt, is on screen and near the player. Nobody leaves a player behind for a beetle.
    bool IsWorthFighting(Custom2DController foe) => !foe.IsDead && !foe.isControlled && foe.Object.ActiveInHierarchy && foe.GetDamageReceiverActivated() && PlayerCamera.IsInCamera(foe.GetPosition())
        && (!NearestPlayer().Is(out var player) || MathF.Abs(foe.GetPosition().X - player.GetPosition().X) < FoeRange)
        && (controller.stateMachine.IsStateActive(StateNames.FlyMode) || currentGraph.Map.HasWay(Place, foe.GetRigidPosition()));

    // If a friend can't get any farther, puts the friend beside another hero, but not during a cutscene.
    void TeleportIfStuck(bool isUnderWay)
    {
        if (!isUnderWay || CinematicManager.isInCinematic || Vector2.Distance(Place, stuckAt) > StuckRadius) (stuckAt, stuckFor) = (Place, 0);
        else if ((stuckFor += Clock.Step) > StuckTime && PlayerCamera.singleton.Is(out var camera) && camera.TeleportToFriend(controller)) stuckFor = 0;
    }
}
