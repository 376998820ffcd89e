// Friends who stand on the same spot would look like one: they step apart, and the signs over their heads fan out.
public partial class PlayerControllerCustom
{
    const float ElbowRoom = 4.4f, MarkerRoom = 3.8f;                    // units between two heroes; units between two signs
    const float SameFloorHeight = 5;                                    // units of height up to which two friends count as side by side
    const float CrowdingTolerance = 0.3f, StepAsideStickTilt = 0.2f;    // units: a hero doesn't step aside for less than this; tilt of the stick for the step aside
    const float StepAsideDistance = 1.6f, GroundSearchRange = 1.5f;     // units that a hero looks to the side for ground before he steps there; units above and below his feet that he searches for it
    const float MarkerLean = 8, MarkerSlide = 0.5f, FanOutRate = 8;     // for each unit of `markerPush`: degrees the sign leans; units it moves. `FanOutRate`: share of the gap closed in a second

    /// The time on the game's clock until which a hero who has just come back is protected: friends can't lift him in the Underworld until then.
    public float ProtectedUntil { get; set; }

    float markerPush;                                           // units to the side by which the signs of friends push this one

    /// Returns what the stick asks for. If the stick rests, the hero may take a slow step away from his friends.
    public float KeepDistanceToFriends(float horizontal, LayerMask layerGround)
    {
        if (horizontal != 0 || !isPlayer || !IsGrounded || !EnableInputs || CinematicManager.isInCinematic) return horizontal;
        float pushed = DistanceToMakeRoom(ElbowRoom, onlyWhoStand: true);
        if (MathF.Abs(pushed) < CrowdingTolerance) return 0;
        bool canStep = GroundAt(0, layerGround).Is(out var ground) && GroundAt(StepAsideDistance * Sign(pushed), layerGround) == ground; // stays on the same ground, or a ferry may leave without him
        return canStep ? FlipIfUpsideDown(StepAsideStickTilt * Sign(pushed)) : 0;
    }

    Collider GroundAt(float beside, LayerMask layerGround) =>
        Physics.RayCast(GetRigidPosition() + new Vector2(beside, 0) + GroundSearchRange * Footing.Up, -Footing.Up, 2 * GroundSearchRange, layerGround, out var ground, triggers: false) ? ground.Collider : null;

    void FanOutMarker()
    {
        markerPush = Blend(markerPush, DistanceToMakeRoom(MarkerRoom, onlyWhoStand: false), FanOutRate * Clock.Delta);
        arrowIcon.Transform.Position += new Vector3(MarkerSlide * markerPush, 0, 0);
        if (!reverseArrow && arrowIcon.Get<LockGamePosition>().Is(out var keeper)) keeper.zRotationValue = -MarkerLean * markerPush;
    }

    /// Returns how many units to the side this hero must go. Two friends who are closer than `room` each go half the missing way.
    float DistanceToMakeRoom(float room, bool onlyWhoStand)
    {
        float pushed = 0;
        var place = GetPosition();
        var players = PlayerNetSpawner.SpawnedPlayers;
        for (int i = 0; i < players.Count; i++)
        {
            if (players[i] is not { } friend || friend == this || friend == null || friend.IsDead || onlyWhoStand && friend.inputHandler is { data.horizontal: not 0 }) continue;
            var way = place - friend.GetPosition();
            float apart = way.Length();                             // measured along the slope, so that friends on a slope don't step apart too far
            if (apart >= room || MathF.Abs(way.Y) > SameFloorHeight) continue;
            float side = way.X != 0 ? Sign(way.X) : Sign(playerIdInputs - friend.playerIdInputs);
            pushed += side * (room - apart) / 2;
        }
        return pushed;
    }
}
