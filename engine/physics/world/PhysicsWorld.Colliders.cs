/*
 * Carries queued collider changes into two search trees, one for triggers and one for solids, and
 * into the solver. `ApplyChanges` reads the flags in `stale` and adds, removes, reshapes or places
 * each queued collider. `Place` also enters it in `moved`, from which `ReadTriggers` later starts
 * its search. The rest wakes sleeping bodies and decides which pairs may meet; when such a rule
 * changes, the colliders concerned are marked stale, so that their contacts are looked at again.
 */
using nkast.Aether.Physics2D.Dynamics;

namespace Brondelix.Engine;

// Updates the trees and the solver with everything that has happened to the colliders since the last query or step.
internal sealed partial class PhysicsWorld
{
    /// Called at the start of every query and every step.
    public void ApplyChanges()
    {
        for (int i = 0; i < changed.Count; i++) ApplyChanges(changed[i]);
        changed.Clear();
    }

    void ApplyChanges(Collider collider)
    {
        var stale = collider.stale;
        collider.stale = Collider.Stale.None;
        bool takesPart = collider.IsInPlay && (collider.body == null || collider.body.IsInSimulation);
        // A change of membership takes the collider out even if it goes on taking part. That
        // clears `isInWorld`, so the code below adds it anew, to the tree that fits its present
        // `IsTrigger`.
        if (!takesPart || (stale & Collider.Stale.Membership) != 0) RemoveCollider(collider);
        if (!takesPart) return;
        if (!collider.isInWorld)
        {
            AddCollider(collider);
            return;
        }
        if ((stale & Collider.Stale.Shape) != 0) Reshape(collider);
        Place(collider);
    }

    void AddCollider(Collider collider)
    {
        collider.Reshape();
        collider.isInWorld = true;
        // Remembers which tree holds the leaves. `IsTrigger` may have changed by the time they are
        // removed, and an index is valid only in the tree that gave it out.
        collider.isInTriggers = collider.IsTrigger;
        Place(collider);
        if (!collider.IsTrigger) AddToSolver(collider);
    }

    void RemoveCollider(Collider collider)
    {
        if (!collider.isInWorld) return;
        collider.isInWorld = false;
        collider.RecheckMeetings();
        var tree = collider.isInTriggers ? triggers : solids;
        for (int i = 0; i < collider.treeIndexes.Length; i++)
            if (collider.treeIndexes[i] >= 0) tree.Remove(collider.treeIndexes[i]);
        // -1 stands for no leaf; `Place` adds a new one wherever it finds a negative index.
        Array.Fill(collider.treeIndexes, -1);
        RemoveFromSolver(collider);
    }

    void AddToSolver(Collider collider)
    {
        var solid = collider.solverShape ??= new(collider);
        var body = collider.body;
        if (body == null)
        {
            solid.AddTo(GroundOf(solid), false);
            return;
        }
        solid.AddTo(body.solverBody!, body.Kind == BodyKind.Dynamic);
        body.WakeUp();
        body.MarkMassStale();
    }

    void RemoveFromSolver(Collider collider)
    {
        if (collider.solverShape?.HostBody is null) return;
        // Must come before the removal, because it finds the neighbours through the contacts of
        // the host body.
        WakeAround(collider);
        collider.solverShape.RemoveFromBody();
        if (collider.body != null) collider.body.MarkMassStale();
    }

    // Thousands of colliders without a body, each with its own solver body, would slow the solver down.
    // So up to `CollidersPerGround` of them share one. A collider that moves gets its own.
    Body GroundOf(SolverShape solid)
    {
        if (solid.Ground is { World: not null } known) return known;
        // The counter goes up only if the collider may share and a ground exists. With a limit of
        // 3, the founder counts as 1, the next two find 1 and 2 and join, and the fourth finds 3
        // and founds a new ground.
        if (!solid.HasMoved && ground is not null && collidersOnGround++ < CollidersPerGround) return solid.Ground = ground;
        solid.Ground = new();
        solver.Add(solid.Ground);
        if (!solid.HasMoved) (ground, collidersOnGround) = (solid.Ground, 1);
        return solid.Ground;
    }

    /// Called when a collider is gone for good. If it was the last one on a shared solver body, that body is removed too.
    public void Remove(SolverShape solid)
    {
        solid.RemoveFromBody();
        if (solid.Ground is not { World: not null, FixtureList.Count: 0 } empty) return;
        solver.Remove(empty);
        // Otherwise `GroundOf` could hand out a body that has left the solver.
        if (empty == ground) ground = null;
    }

    void Reshape(Collider collider)
    {
        collider.Reshape();
        RemoveSpareLeaves(collider);
        WakeAround(collider);
        if (collider.solverShape is not { HostBody: { } host } solid) return;
        // A collider without a body may share its ground with others. Its first change of shape
        // takes the slow path below, which gives it a ground of its own.
        bool isFirstMove = collider.body == null && !solid.HasMoved;
        if (solid.CanUpdateFixtures && !isFirstMove)
        {
            solid.Follow();
            var (at, angle) = (host.Position, host.Rotation);
            // Position and angle stay as they are; setting them makes the solver refresh its boxes
            // around the changed fixtures.
            host.SetTransformIgnoreContacts(ref at, angle);
            return;
        }
        RemoveFromSolver(collider);
        // Both are set before `AddToSolver`, or `GroundOf` would return the shared ground again.
        if (isFirstMove) (solid.HasMoved, solid.Ground) = (true, null);
        AddToSolver(collider);
    }

    void RemoveSpareLeaves(Collider collider)
    {
        var tree = collider.isInTriggers ? triggers : solids;
        // If a figure shrinks from 5 pieces to 3, the leaves at 3 and 4 go. The array keeps its
        // length, with -1 in the free places.
        for (int i = collider.figure.PieceCount; i < collider.treeIndexes.Length; i++)
        {
            if (collider.treeIndexes[i] < 0) continue;
            tree.Remove(collider.treeIndexes[i]);
            collider.treeIndexes[i] = -1;
        }
    }

    /// Updates the collider in the search tree. If `stride` is given, searches find the collider all along that way, not only at its end.
    void Place(Collider collider, StepMotion? stride = null)
    {
        collider.Place();
        var figure = collider.figure;
        if (collider.treeIndexes.Length < figure.PieceCount)
        {
            int old = collider.treeIndexes.Length;
            Array.Resize(ref collider.treeIndexes, figure.PieceCount);
            Array.Fill(collider.treeIndexes, -1, old, figure.PieceCount - old);
        }
        var tree = collider.isInTriggers ? triggers : solids;
        for (int i = 0; i < figure.PieceCount; i++)
        {
            if (collider.treeIndexes[i] < 0) collider.treeIndexes[i] = tree.Add(figure.Extents[i], 1 << collider.Layer, new(collider, i));
            else tree.Move(collider.treeIndexes[i], stride is { } covered ? covered.SweptExtent(figure, i) : figure.Extents[i]);
        }
        // The flag keeps the collider from entering `moved` twice; `ClearMovedColliders` resets
        // it.
        if (collider.hasMoved) return;
        collider.hasMoved = true;
        collider.RecheckMeetings();
        moved.Add(collider);
    }

    // ---- sleeping bodies

    /// Call it when a solid collider has changed: wakes its body and those that lie against it, so that they can settle again.
    public static void WakeAround(Collider collider)
    {
        if (collider.solverShape is not { HostBody: { } host }) return;
        if (collider.body != null) collider.body.WakeUp();
        // The host may carry other colliders too, so edges that don't involve this one are passed
        // over.
        for (var edge = host.ContactList; edge is not null; edge = edge.Next)
            if (ReferenceEquals(edge.Contact.FixtureA.Tag, collider) || ReferenceEquals(edge.Contact.FixtureB.Tag, collider)) edge.Other.Awake = true;
    }

    public void WakeAround(PhysicsMaterial material)
    {
        foreach (var meeting in meetings.All)
        {
            if (ReferenceEquals(meeting.A.Material, material)) WakeAround(meeting.A);
            if (ReferenceEquals(meeting.B.Material, material)) WakeAround(meeting.B);
        }
    }

    public void WakeAll()
    {
        foreach (var body in bodies) body.WakeUp();
    }

    // ---- which colliders may touch

    readonly int[] ignoredLayers = (int[])Physics.separatedLayers.Clone();

    /// <summary>
    /// The ignore set of `a` is enough, because `Ignore` writes to both sides. In the layer test, a
    /// mask of 8 shifted by layer 3 leaves 1, so that pair is refused.
    /// </summary>
    public bool CanMeet(Collider a, Collider b) =>
        (ignoredLayers[a.Layer] >> b.Layer & 1) == 0 && (a.ignored is null || !a.ignored.Contains(b))
        && (a.platform == null || a.platform.mask.Has(b.Layer)) && (b.platform == null || b.platform.mask.Has(a.Layer));

    int LayersThatMeet(int layer) => ~ignoredLayers[layer];

    public bool AreLayersIgnored(int a, int b) => (ignoredLayers[a] >> b & 1) != 0;

    public void IgnoreLayers(int a, int b, bool ignore)
    {
        if (AreLayersIgnored(a, b) == ignore) return;
        // After the early return the bit is known to differ from what is wanted, so flipping sets
        // it right. If both layers are the same there is only one bit, and a second flip would
        // undo the first.
        ignoredLayers[a] ^= 1 << b;
        if (a != b) ignoredLayers[b] ^= 1 << a;
        allPieces.Clear();
        solids.Find(Everywhere, 1 << a | 1 << b, allPieces);
        triggers.Find(Everywhere, 1 << a | 1 << b, allPieces);
        foreach (var part in allPieces) RecheckContacts(part.Owner);
    }

    readonly List<ColliderPiece> allPieces = new();
    static readonly Extent Everywhere = new() { Min = new(float.MinValue), Max = new(float.MaxValue) };

    public void Ignore(Collider a, Collider b, bool ignore)
    {
        if (ignore ? !(a.ignored ??= new()).Add(b) : a.ignored?.Remove(b) != true) return;
        if (ignore) (b.ignored ??= new()).Add(a);
        else b.ignored!.Remove(a);
        RecheckContacts(a);
        RecheckContacts(b);
    }

    void RecheckContacts(Collider collider)
    {
        if (!collider.isInWorld) return;
        if (collider.solverShape is { HostBody: not null } solid) solid.RecheckContacts();
        WakeAround(collider);
        // A stale pose sends the collider through `Place` again and so into `moved`, which makes
        // `ReadTriggers` test it under the new rules.
        collider.Changed(Collider.Stale.Pose);
    }
}
