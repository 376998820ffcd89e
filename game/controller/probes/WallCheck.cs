/// Feels the walls on one side of a character: whatever is too steep to walk on.
public class WallCheck : Behaviour
{
    public SceneObject controllerGameObject;        // the character
    public bool isFront = true;                     // else it feels behind the character's back
    public LayerMask layerGround;                   // what can be a wall; the ground when left empty
    public float lastAngle;                         // degrees of the last wall; 0 when there was none
    public float overrideMaxSlopeAngle = -1;        // degrees: anything steeper is a wall; if 0 or less, the controller's `maxSlopeAngle` counts instead
    public bool fromTransformUp;                    // looks for walls along the character's own axes instead of the world's, for characters that walk on walls

    const float CHECK_EVERY = 0.6f, CHECK_EVERY_PLAYER = 0.2f;      // seconds between two checks
    const float CastLengthFactor = 1.5f;                            // length of the ray, as a factor on the box's width
    const float SweepLength = 0.01f;
    const float UprightAngle = 80;                  // smallest angle of an upright wall, in degrees

    readonly Hit[] hitArray = new Hit[5], results = new Hit[3];
    float nextCheck;

    /// The walls that are touched now.
    public List<Collider> walls { get; } = new();

    public BoxCollider boxCol { get; private set; }
    public Custom2DController controller { get; private set; }

    /// Belongs to the moving wall that was touched last. A hero who clings to this wall moves with it.
    public RegisterControllers lastWallRegister { get; set; }

    public Vector2 hitPosition { get; set; }
    public Collider lastHit { get; set; }

    /// Whether the last wall was no mere slope: upright walls stop runners, and can be clung to.
    public bool IsUpright => lastAngle >= UprightAngle;

    public override void OnWake()
    {
        boxCol = Get<BoxCollider>();
        if (controllerGameObject != null) controller = controllerGameObject.Get<Custom2DController>();
    }

    public override void OnEnabled() => walls.Clear();

    public override void OnStart()
    {
        if (layerGround == LayerMask.None) layerGround = LayerMask.Of(Layers.Ground);
        if (controllerGameObject == null) TavikDebug.DebugLog("controllerGameObject not set in WallCheck");
        if (boxCol == null) TavikDebug.DebugLog("no BoxCollider2D in WallCheck");
    }

    /// The controller also calls this, right after the character has turned round.
    public override void OnPhysicsStep()
    {
        if (boxCol == null || controller == null) return;
        UnsetWall();
        if (nextCheck > 0)
        {
            nextCheck -= Clock.Step;
            return;
        }
        nextCheck = controller.GetIsPlayerOrControlled() ? CHECK_EVERY_PLAYER : CHECK_EVERY;
        ForceCheck();
        if (isFront) controller.RefreshWallFrontAnim();
    }

    public override void OnTriggerEnter(Contact contact) => HandleTouch(contact.Other);

    void HandleTouch(Collider other)
    {
        if (boxCol == null || controller == null || !WallDataCheck(other)) return;
        walls.AddUniqueList(other);
        SetWall();
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (controller == null || contact.Other.Layer != controller.groundLayer) return;
        walls.Remove(contact.Other);
        UnsetWall();
    }

    /// Checks everything again.
    public void ForceCheck()
    {
        if (controller == null) return;
        if (boxCol != null)
        {
            int count = boxCol.Cast(-Vector2.UnitY, SweepLength, layerGround, results, triggers: false);
            for (int i = 0; i < count; i++) HandleTouch(results[i].Collider);
            for (int i = walls.Count - 1; i >= 0; i--)
                if (!WallDataCheck(walls[i])) walls.RemoveAt(i);
            UnsetWall();
        }
        if (walls.Count > 0 && !(isFront ? controller.WallFront : controller.WallBack)) SetWall();
    }

    public void Refresh()
    {
        if (walls.Count == 0) UnsetWall();
        else SetWall();
    }

    void SetWall()
    {
        if (isFront) controller.SetWallCurrentDirection();
        else controller.SetWallBackDirection();
    }

    public void Clear()
    {
        walls.Clear();
        UnsetWall();
    }

    /// Tells the controller when no wall is left.
    public void UnsetWall()
    {
        if (controller == null) return;
        for (int i = walls.Count - 1; i >= 0; i--)
            if (walls[i] == null || !walls[i].IsOnAndActive) walls.RemoveAt(i);
        if (walls.Count > 0) return;
        lastWallRegister = null;
        if (isFront && controller.WallFront) controller.UnsetWallCurrentDirection();
        if (!isFront && controller.WallBack) controller.UnsetWallBackDirection();
    }

    public bool Contains(Collider coll) => walls.ContainsCustom(coll);

    public bool ContainsTag(string tag)
    {
        foreach (var wall in walls)
            if (wall != null && wall.Tag == tag) return true;
        return false;
    }

    public Vector2 GetBoxSize()
    {
        var scale = Transform.WorldScale;
        return new(MathF.Abs(boxCol.size.X * scale.X), boxCol.size.Y * scale.Y);
    }

    /// The direction in which it feels for walls: -1 or 1 along x.
    public Vector2 GetDirection() => new(controller.GetSpriteDirection() * (isFront ? 1 : -1) * UpsideDownFactor, 0);

    float UpsideDownFactor => controller.WalkOnRoof() ? -1 : 1;

    public void RemovePlatformRegister() => lastWallRegister = null;

    public bool OneWayCheck(Collider coll) => coll.Get<PlatformEffector>() is var effector && (effector == null || !effector.oneWay);

    /// Whether a collider is a wall, seen from the character.
    public bool WallDataCheck(Collider coll)
    {
        if (coll == null || coll.IsTrigger || !layerGround.Has(coll.Layer) || coll.Tag == GroundTags.NotWall) return false;
        if (!FindWall(coll, out var hit))
        {
            lastAngle = 0;
            return false;
        }

        var up = fromTransformUp ? Transform.Up.Flat() : new(0, hit.Normal.Y > 0 ? 1 : -1);
        float angle = MathF.Abs(TavikGeometry.AngleBetweenVector2(hit.Normal, up));
        float limit = overrideMaxSlopeAngle > 0 ? overrideMaxSlopeAngle : controller.maxSlopeAngle;
        bool isFirm = OneWayCheck(coll);
        if (angle <= limit + GroundCheck.AngleTolerance && coll.Tag != GroundTags.NoGround || controller.isPlayer && !isFirm)
        {
            lastAngle = 0;
            return false;
        }
        if (isFirm && (hit.Body == null ? coll.Object : hit.Body.Object).GetAbove<RegisterControllers>().Is(out var register)) lastWallRegister = register;
        (lastAngle, hitPosition, lastHit) = (angle, hit.Point, coll);
        return isFirm;
    }

    /// Looks for `coll` with a thick ray from the character's side. For heroes, the ray is twice as long and twice as thick.
    bool FindWall(Collider coll, out Hit found)
    {
        var size = GetBoxSize();
        float gravity = SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule) ? -1 : 1, roof = UpsideDownFactor, side = GetDirection().X;
        Vector2 from = Transform.Position.Flat(), way;
        if (fromTransformUp)
        {
            from += Transform.Up.Flat() * boxCol.offset.Y * gravity;
            from.X += controller.GetSpriteDirection() * MathF.Abs(boxCol.offset.X) * (isFront ? 1 : -1) * roof * gravity;
            way = Transform.Right.Flat() * Sign(side) * roof * gravity;
        }
        else
        {
            from += new Vector2(MathF.Abs(boxCol.size.Y) / 2 * side * roof, boxCol.offset.Y) * gravity;
            way = new(side * roof * gravity, 0);
        }
        if (controller.isPlayer) size *= 2;

        int count = Physics.CircleCast(from, size.Y / 2, way, size.X * CastLengthFactor, layerGround, hitArray);
        for (int i = 0; i < count; i++)
        {
            if (!ReferenceEquals(hitArray[i].Collider, coll)) continue;
            found = hitArray[i];
            return true;
        }
        found = default;
        return false;
    }
}
