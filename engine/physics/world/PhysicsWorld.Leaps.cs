namespace Brondelix.Engine;

// The solver only sees where bodies are after a step. A body that flew into or through something on the way is put back to the place of the hit.
internal sealed partial class PhysicsWorld
{
    const float MostLandingDepth = 0.12f; // units; a stopped body is left at most this deep inside the obstacle. It must be a little inside, or the solver wouldn't notice the contact
    const float LeastLandingDepth = 0.02f;
    const float LandingDepthShare = 0.25f; // landing depth as a share of the body's thickness; the two values above limit it
    const int MostStoppingRounds = 4;      // rounds in a step in which stopped bodies may stop others that follow them

    enum Obstacles { None, Firm, Loose, All }

    List<RigidBody> stopped = new(64), stoppedBefore = new(64);

    void PreventTunnelling()
    {
        foreach (var body in bodies)
            if (body.Kind == BodyKind.Dynamic && body.HasMoved) StopAtObstacle(body, wasStopped: false);
        for (int i = 0; i < MostStoppingRounds && stopped.Count > 0; i++)
        {
            (stopped, stoppedBefore) = (stoppedBefore, stopped);
            foreach (var body in stoppedBefore) StopAtObstacle(body, wasStopped: true);
            stoppedBefore.Clear();
        }
        stopped.Clear();
    }

    /// Puts a body back to where it first hit something. If it hit a loose body, that one is put back too.
    /// If the body `wasStopped` earlier in this step, only loose bodies are checked, because they may have run into it from behind.
    void StopAtObstacle(RigidBody body, bool wasStopped)
    {
        (float Share, RigidBody? Body) first = (1, null);
        var stride = body.LastMotion;
        foreach (var collider in body.colliders)
        {
            if (!collider.isInWorld || collider.IsTrigger) continue;
            float depth = Math.Clamp(collider.figure.Thickness * LandingDepthShare, LeastLandingDepth, MostLandingDepth);
            bool isFast = stride.Move.Length() + stride.LongestArc(collider.figure.World) > depth, mayBeSqueezed = collider.meetings.Count > 1;
            var sought = wasStopped ? Obstacles.Loose : isFast ? Obstacles.All : mayBeSqueezed ? Obstacles.Firm : Obstacles.None;
            if (sought != Obstacles.None) FindFirstObstacle(collider, stride, depth, sought, ref first);
        }
        if (first.Share >= 1) return;
        Stop(body, first.Share);
        if (first.Body is { Kind: BodyKind.Dynamic } other) Stop(other, first.Share);
    }

    void Stop(RigidBody body, float share)
    {
        body.ShortenLastMotion(share);
        MoveColliders(body);
        if (!stopped.Contains(body)) stopped.Add(body);
    }

    void FindFirstObstacle(Collider mover, in StepMotion stride, float depth, Obstacles sought, ref (float Share, RigidBody? Body) first)
    {
        var figure = mover.figure;
        for (int piece = 0; piece < figure.PieceCount; piece++)
        {
            if (figure.IsInterior(piece)) continue;
            var swept = stride.SweptExtent(figure, piece);
            near.Clear();
            solids.Find(swept, LayersThatMeet(mover.Layer), near);
            foreach (var part in near)
            {
                var other = part.Owner;
                bool isLoose = other.body is { Kind: BodyKind.Dynamic };
                if (sought == (isLoose ? Obstacles.Firm : Obstacles.Loose) || other.figure.IsInterior(part.Index) || !MayBlock(other, mover)) continue;
                var otherStride = isLoose ? other.body!.LastMotion : default;      // a body that only code moves counts as if it had stood still where it is now
                if (!swept.Touches(otherStride.SweptExtent(other.figure, part.Index))) continue;
                float share = ShareUntilBlocked(mover, new(figure, piece, stride), other, new(other.figure, part.Index, otherStride), depth);
                if (share < first.Share) first = (share, other.body);
            }
        }
    }

    // A moving one-way platform isn't stopped by loose bodies. Whether the platform stops a loose body is checked when that body is the `mover`.
    bool MayBlock(Collider other, Collider mover) =>
        !ReferenceEquals(other.body, mover.body) && CanMeet(mover, other)
        && (other.body == null || !mover.body!.HasNonCollidingJointTo(other.body) && (mover.platform is not { oneWay: true } || other.body.Kind != BodyKind.Dynamic));

    float ShareUntilBlocked(Collider mover, in SweptPiece leap, Collider other, in SweptPiece otherLeap, float depth)
    {
        float share = leap.ShareUntilDepth(otherLeap, depth, out var normal, out bool beganInside);
        if (other.platform is { oneWay: true })
            return beganInside || rules.LetsThrough(mover, other, Numbers.Unit(mover.body!.LastMotion.Move), -normal) ? 1 : share;
        if (other.body is { Kind: BodyKind.Dynamic }) return share;
        if (other.body is { Kind: BodyKind.Kinematic, HasMoved: true }) return beganInside ? 1 : share;      // a body that code has just moved into this one doesn't block it
        return Math.Min(share, leap.ShareUntilCrossing(otherLeap));
    }
}
