// Friends who stand in one place would be seen as one ball: they step apart, and the signs over their heads fan out.
public partial class PlayerControllerCustom
{
    const float ElbowRoom = 4.4f, SignRoom = 3.8f;              // units from one to the next
    const float SameFloor = 5;                                  // units of height
    const float Enough = 0.3f, StepAside = 0.2f;                // units that nobody minds; of the stick
    const float SoleWidth = 1.6f, Edge = 1.5f;                  // units beside him, and below, where his ground must go on
    const float SignLean = 8, SignSlide = 0.5f, Fanning = 8;    // degrees a unit; of the way; a second

    float fanned;                                               // units

    /// What his stick asks for; if it rests, perhaps a slow step away from his friends.
    public float MakeRoom(float horizontal, LayerMask layerGround)
    {
        if (horizontal != 0 || !isPlayer || !IsGrounded || !EnableInputs || CinematicManager.isInCinematic) return horizontal;
        float pushed = Crowding(ElbowRoom, onlyWhoStand: true);
        if (MathF.Abs(pushed) < Enough) return 0;
        bool canStep = GroundAt(0, layerGround).Is(out var ground) && GroundAt(SoleWidth * Sign(pushed), layerGround) == ground;       // or a ferry would leave without him
        return canStep ? AsHeStands(StepAside * Sign(pushed)) : 0;
    }

    Collider GroundAt(float beside, LayerMask layerGround) =>
        Physics.RayCast(GetRigidPosition() + new Vector2(beside, 0) + Edge * Footing.Up, -Footing.Up, 2 * Edge, layerGround, out var ground, triggers: false) ? ground.Collider : null;

    void FanOutSign()
    {
        fanned = Blend(fanned, Crowding(SignRoom, onlyWhoStand: false), Fanning * Clock.Delta);
        arrowIcon.Transform.Position += new Vector3(SignSlide * fanned, 0, 0);
        if (!reverseArrow && arrowIcon.Get<LockGamePosition>().Is(out var keeper)) keeper.zRotationValue = -SignLean * fanned;
    }

    /// Units to the side that would give him and all friends near him so much room.
    float Crowding(float room, bool onlyWhoStand)
    {
        float pushed = 0;
        var place = GetPosition();
        var players = PlayerNetSpawner.SpawnedPlayers;
        for (int i = 0; i < players.Count; i++)
        {
            if (players[i] is not { } friend || friend == this || friend == null || friend.IsDead || onlyWhoStand && friend.inputHandler is { data.horizontal: not 0 }) continue;
            var way = place - friend.GetPosition();
            float apart = way.Length();                             // a slope takes no room from them
            if (apart >= room || MathF.Abs(way.Y) > SameFloor) continue;
            float side = way.X != 0 ? Sign(way.X) : Sign(playerIdInputs - friend.playerIdInputs);
            pushed += side * (room - apart) / 2;
        }
        return pushed;
    }
}
