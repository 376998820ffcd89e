/// Kills a character that is squeezed: between two walls when one of them closes in, or between its ground and a roof when one of them moves.
public class CrushedChecker : Behaviour
{
    /// What was last seen on one side of the character.
    public class LastObject
    {
        public SceneObject lastObj;
        public bool hasRigidbody, hasPlatformEffector;
        public Vector2 lastPos;
        public float secondsWatched;                // seconds since `lastPos` was last updated
        public bool closesIn;

        public void Forget() => (lastObj, secondsWatched, closesIn) = (null, 0, false);

        public void StartWatching(Collider col)
        {
            if (lastObj == col.Object) return;
            Forget();
            (lastObj, lastPos) = (col.Object, col.Transform.Position.Flat());
            (hasRigidbody, hasPlatformEffector) = (col.Body != null, col.UsesEffector);
        }
    }

    public Custom2DController controller;
    public float maxTimeWalls = 0.05f, maxTimeGroundAndRoof = 0.1f;         // seconds for which a character survives being squeezed
    public float minMoveWalls = 0.05f;                                      // units in a sixtieth of a second; slower walls only push
    public CollidingEnumerator roofs;                                       // notices what is above the head

    const float TimeForMinMove = 1 / 60f;

    readonly LastObject lastRoof = new(), lastGround = new(), lastFrontWall = new(), lastBackWall = new();
    float timeSinceWallFront, timeSinceWallBack, timeSinceGroundedAndRoof;

    bool IsInGodMode => controller.stateMachine != null && controller.stateMachine.IsStateActive(StateNames.GodMode);

    public override void OnEnabled()
    {
        if (controller == null) controller = Get<Custom2DController>();
        SetUpRoofContacts();
        ForgetContacts();
        if (controller == null) return;
        if (controller.WallFrontComp != null) controller.WallFrontComp.ForceCheck();
        if (controller.WallBackComp != null) controller.WallBackComp.ForceCheck();
        TavikUtility.RunAfterOneFrame(InitGroundCheck);
    }

    public void InitGroundCheck()
    {
        if (this == null || controller == null || controller.GroundCheckComp == null) return;
        controller.GroundCheckComp.Clear();
        controller.GroundCheckComp.CheckOnceGrounded();
    }

    void SetUpRoofContacts()
    {
        if (roofs != null) (roofs.onTrigger, roofs.shouldNotBeTrigger) = (true, true);
    }

    void ForgetContacts()
    {
        if (roofs != null) roofs.Clear();
        timeSinceWallFront = timeSinceWallBack = timeSinceGroundedAndRoof = 0;
        foreach (var last in (ReadOnlySpan<LastObject>)[lastRoof, lastGround, lastFrontWall, lastBackWall]) last.Forget();
    }

    public override void OnFrame()
    {
        if (controller == null) return;
        if (controller.IsDead || controller.PlayerController.Is(out var hero) && hero.HollywoodMode)
        {
            ForgetContacts();
            return;
        }
        if (roofs == null) return;
        if (controller.stateMachine == null || !controller.stateMachine.IsStateActive(StateNames.GrabCorner))
        {
            WallsCheck();
            GroundRoofCheck();
        }
        SetUpRoofContacts();
    }

    static bool IsDeadly(Collider col) => col != null && col.Tag != GroundTags.NoCrushKill && col.Tag != GroundTags.NoGround;

    public void WallsCheck()
    {
        if (IsInGodMode)
        {
            timeSinceWallFront = timeSinceWallBack = 0;
            return;
        }
        bool closesIn = IsWallClosingIn(controller.WallBack, controller.WallBackComp, lastBackWall, ref timeSinceWallBack)
            | IsWallClosingIn(controller.WallFront, controller.WallFrontComp, lastFrontWall, ref timeSinceWallFront);
        if (closesIn && timeSinceWallFront > maxTimeWalls && timeSinceWallBack > maxTimeWalls) controller.Death(controller.Object);
    }

    /// Whether the wall on that side is closing in. It is measured over some frames, because a wall that is moved by its transform has no velocity.
    bool IsWallClosingIn(bool hasWall, WallCheck probe, LastObject last, ref float time)
    {
        if (!hasWall || probe == null || !IsDeadly(probe.lastHit))
        {
            time = 0;
            last.Forget();
            return false;
        }
        time += Clock.Delta;
        last.secondsWatched += Clock.Delta;
        last.StartWatching(probe.lastHit);
        if (!last.hasRigidbody || last.secondsWatched < maxTimeWalls - Clock.Delta / 2) return last.closesIn;
        var at = probe.lastHit.Transform.Position.Flat();
        var move = at - last.lastPos;
        last.closesIn = MathF.Abs(move.X) > minMoveWalls / TimeForMinMove * last.secondsWatched && Vector2.Dot(move, controller.GetRigidPosition() - at) > 0;
        (last.lastPos, last.secondsWatched) = (at, 0);
        return last.closesIn;
    }

    public void GroundRoofCheck()
    {
        if (controller.GroundCheckComp == null || controller.GroundCheckComp.lastHitCollider is not { } ground || ground == null) return;
        bool isSqueezed = controller.GetIsGrounded() && !IsInGodMode && IsDeadly(ground) && HasMovingRoof(ground);
        timeSinceGroundedAndRoof = isSqueezed ? timeSinceGroundedAndRoof + Clock.Delta : 0;
        if (timeSinceGroundedAndRoof > maxTimeGroundAndRoof) controller.Death(controller.Object);
    }

    bool HasMovingRoof(Collider ground)
    {
        lastGround.StartWatching(ground);
        foreach (var roof in roofs.ObjectsCollidingCol)
        {
            if (!IsDeadly(roof)) continue;
            lastRoof.StartWatching(roof);
            if ((lastGround.hasRigidbody || lastRoof.hasRigidbody) && !lastRoof.hasPlatformEffector) return true;
        }
        return false;
    }
}
