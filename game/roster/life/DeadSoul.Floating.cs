// The soul stays on screen. Its player steers it, or it drifts towards living heroes, over ground on which a friend can stand.
// If something that only its own hero can use is on screen, the soul drifts there instead.
public partial class DeadSoul
{
    const float randomMoveChangeEvery = 2;                                  // seconds
    const float CreepFactor = 0.25f, EagerFactor = 0.5f, HurryFactor = 2;   // factors on the soul's speed: while it grows or drifts; towards a statue that only its hero can use; back onto the screen
    const float SteeringThreshold = 0.5f;                                   // share of a stick's full tilt that counts as steering
    const float HeadHeight = 4.5f, ApproachRate = 3;                        // units from the ground up to the soul; share of the way to its goal that the soul covers per second
    const float StrayAngle = 50;                                            // a drifting soul heads for a hero, but up to this many degrees to either side
    const float FallSpeed = 30;                                             // units per second at which the soul drops to the new ground, after up and down have changed places
    const float WallSearchDepth = 32;                                       // units to search for ground after such a drop: the soul may have landed on the end of a tall wall, and its friends can only reach it on the ground beside the wall

    Vector2 randomMoveDir;
    float nextRandomMove;
    Vector2? reachableGround;                                   // ground from which friends can reach the soul
    Vector2 up;                                                 // which way is up on that ground

    bool wasSteered, isTakenAlong;
    bool wasUpsideDown;                                         // whether things fell up at any time since the soul appeared

    /// Whether the player hasn't found out yet that the soul can be steered to a friend.
    public bool WaitsToBeSteered => init && userControllable && !wasSteered && CanBeRevived && !StandsStill && !isTakenAlong;

    /// The player who steers the soul; null while it floats by itself.
    public InputPlayer Steersman => playerInputs;

    Vector2 Stick => playerInputs is null ? Vector2.Zero : new(playerInputs.Axis(ActionId.Move_Horizontal), playerInputs.Axis(ActionId.Move_Vertical));

    public override void OnFrame()
    {
        if (StandsStill) return;
        wasSteered |= userControllable && Stick.Length() > SteeringThreshold;
        if (init && !scaleFinished && userControllable && !isHidden) Transform.Position += (Stick * Param.soulSpeed * CreepFactor * Clock.Delta).WithZ(0);
        ShouldDestroyCheck();
    }

    public override void OnPhysicsStep()
    {
        if (StandsStill) return;
        if (scaleFinished && !Same(Transform.LocalScale, Vector3.One)) Transform.LocalScale = Vector3.One;
        if (isHidden)
        {
            if (ScenesLoader.GetIsLoaded() && !MustStayHidden) SetIsHidden(false);
            return;
        }
        if (init && IsReadyForRevival && AspireDeadSoulSpecialRule.target.Is(out var target))
        {
            FloatToward(target.Transform.Position.Flat());
            return;
        }
        if (init)
        {
            Float();
            CheckRes();
        }
        timeSinceEnabled += Clock.Step;
        TutorialCheck();
    }

    static bool MustStayHidden =>
        IsRuleActive(SpecialRules.RuleType.AspireDeadSoulSpecialRule) || IsRuleActive(SpecialRules.RuleType.DeadSoulBreakSpecialRule) || DifficultyMode.HiddenDeadSouls();

    void FloatToward(Vector2 target)
    {
        if (Vector2.Distance(target, Place) < Param.soulAspirationMinDist)
        {
            rigid.Velocity = Vector2.Zero;
            SetIsHidden(true);
            RosterEffects.Show(fxOnAspired, target, Color.White);
            return;
        }
        rigid.Velocity = Unit(target - Place) * Param.soulAspirationSpeed;
        CheckRes();
    }

    void Float()
    {
        if (passiveSkillVFX != null) passiveSkillVFX.Active = !userControllable && IsYestinAndSoulMagnetUnlock();
        if (rigid == null || (isTakenAlong = FollowFriend())) return;
        if (userControllable && scaleFinished) rigid.AddForce(Stick * Param.soulSpeed);
        if (!PlayerCamera.IsInCamera(Transform.Position)) ReturnToScreen(PlayerCamera.singleton);
        else if (!userControllable) Drift();
        else if (!Same(up, Footing.Up)) FallToNewGround();
    }

    // Up and down have changed places, so the friends now stand on the other side. A soul inside a wall falls out of it. Over a pit, the soul stops at the edge of the screen.
    void FallToNewGround()
    {
        bool isThere = Footing.HasGroundBelow(Place, HeadHeight) || !PlayerCamera.IsInCamera((Place - Footing.Up * HeadHeight).WithZ(0));
        rigid.Velocity = rigid.Velocity with { Y = isThere ? 0 : -Footing.Up.Y * FallSpeed };
        if (isThere) up = Footing.Up;
    }

    // Whether only friends played by the computer are standing, and the player doesn't steer the soul to them.
    // The soul must then fly to them by itself, because they can't reach every place.
    bool IsLeftToFriends => userControllable && CanBeRevived && Same(Stick, Vector2.Zero) && PlayerNetSpawner.OnlyFriendsAreLeft;

    /// Whether souls fly to the heroes. Souls do so while nobody can wait beside a soul, because the camera runs on or because all heroes hang on a hook.
    public static bool AllSoulsFollowFriends => PlayerCamera.KillsOffScreen || SetSoulPosOn.HoldsAllSouls;

    // The soul flies to the nearest hero and stays there if nobody can wait beside it, or if `IsLeftToFriends` is on.
    // While the soul's player can still choose another hero, it only flies to friends played by the computer.
    bool FollowFriend()
    {
        if (!AllSoulsFollowFriends && !IsLeftToFriends || PlayerNetSpawner.PlayerReturningWith(this) is null) return false;
        Custom2DController nearest = null;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if ((userControllable || PlayerNetSpawner.IsFriend(hero)) && PlayerCamera.IsInCamera(hero.GetPosition()) && (nearest == null || WayTo(hero).Length() < WayTo(nearest).Length())) nearest = hero;
        if (nearest == null) return false;
        rigid.Velocity = nearest.RigidB2D.Velocity + WayTo(nearest) * ApproachRate;
        return true;
    }

    Vector2 WayTo(Custom2DController hero) => hero.GetCenterPosition().Flat() - Place;

    void ReturnToScreen(PlayerCamera camera)
    {
        if (!userControllable) up = Footing.Up;
        var middle = camera.GetCameraCompPosition().Flat();
        if (Vector2.Distance(middle, Place) <= camera.ViewportSize.X) rigid.Velocity = Unit(middle - Place) * Param.soulSpeed * HurryFactor;
        else
        {
            Transform.Position = middle.WithZ(Transform.Position.Z);
            ShowTeleport(userControllable ? Tint : Color.White);
        }
    }

    void Drift()
    {
        if (StatueOfItsHero().Is(out var place))
        {
            rigid.AddForce(Unit((place.Transform.Position + place.deadSoulTargetOffset).Flat() - Place) * Param.soulSpeed * EagerFactor);
            return;
        }
        if (nextRandomMove > 0) nextRandomMove -= Clock.Step;
        else (randomMoveDir, nextRandomMove) = (NewDirection() * Param.soulSpeed * CreepFactor, randomMoveChangeEvery);
        rigid.AddForce(randomMoveDir with { Y = 0 });
        StayInReach();
    }

    void StayInReach()
    {
        bool isDropping = !Same(up, Footing.Up);
        wasUpsideDown |= Footing.Up.Y < 0;
        bool isOverGround = Footing.HasSafeGroundBelow(Place, out var ground, wasUpsideDown && !isDropping ? WallSearchDepth : Footing.SearchDepth);
        if (isOverGround) (reachableGround, up) = (ground, Footing.Up);
        else if (reachableGround is not null && isDropping)
        {
            rigid.Velocity = -Footing.Up * FallSpeed;
            return;
        }
        else if (reachableGround is not { } last || !PlayerCamera.IsInCamera(last.WithZ(0))) reachableGround = NearestStand();
        var way = reachableGround.Value + Footing.Up * HeadHeight - Place;
        rigid.Velocity = new(isOverGround ? rigid.Velocity.X : way.X * ApproachRate, way.Y * ApproachRate);
    }

    // From a pit, the soul goes to the side where a hero is.
    Vector2 NearestStand()
    {
        Vector2? friend = null;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && hero.GetRigidPosition() is var place && !(Vector2.Distance(place, Place) > Vector2.Distance(friend ?? place, Place))) friend = place;
        return friend is { } nearest ? Footing.NearestGroundTowards(nearest, Place) : Footing.NearestGround(Place);
    }

    CharacterSpecificTrigger StatueOfItsHero()
    {
        foreach (var place in CharacterSpecificTrigger.inCameraCharacterGPE)
            if (place != null && (int)place.triggerType == UI_ID) return place;
        return null;
    }

    Vector2 NewDirection()
    {
        var (dice, living) = (Dice.Shared, PlayerNetSpawner.SpawnedPlayers);
        if (living.Count == 0) return Vector2.Zero;             // stays put, as its player looks for it where the hero was beaten
        var way = living[dice.Int(0, living.Count)].GetCenterPosition().Flat() - Place;
        float angle = MathF.Atan2(way.Y, way.X) + float.DegreesToRadians(dice.Float(-StrayAngle, StrayAngle));
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (IsYestinAndSoulMagnetUnlock() ? SoulMagnetSkill.Current.soulMoveSpeedRatio : 1);
    }
}
