/// Frees heroes who are stuck inside solid ground, because physics pushes nobody out of the middle of the earth.
/// They are soon back where they last were free. If something set them down far from there, they come to a friend or to the nearest ground.
public static class BuriedHeroes
{
    const float Patience = 0.4f;                // seconds in the ground after which a hero is freed; if he is only squeezed, physics pushes him out sooner
    const float CoreShare = 0.5f;               // share of a body's thickness that is never in the ground unless it is stuck
    const float FreeTime = 1;                   // seconds out of the ground after which a place counts as free, because heroes who run through the earth also pass gaps in it
    const float LongestWayBack = 15;            // units from where a hero got in to his free place; if it is farther, something set him down in the ground, and would do so again

    sealed class Trail
    {
        public Vector2? lastFree;               // where the middle of the hero's body last was free
        public Vector2 buriedAt;                // where it got into the ground; since then the hero may have fallen or run far
        public bool wasFreedSince;              // whether the hero has been freed since he was at `lastFree`; if he is soon buried again, that place was no good
        public float timeFree, timeBuried;      // seconds
    }

    static readonly Trail[] trails = [.. Enumerable.Range(0, PlayerNetSpawner.SlotCount).Select(static _ => new Trail())];      // by player
    static readonly LayerMask grounds = LayerMask.Of(Layers.Ground, Layers.OnlyPlayerGround, Layers.SecondaryGround);
    static readonly Collider[] found = new Collider[16];

    /// Raised after a stuck hero was freed.
    public static event Action<Custom2DController> Freed;

    /// Frees heroes who are stuck. Call it in each frame before new heroes come, so that the places of beaten heroes are forgotten first.
    public static void Free()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
        {
            var trail = trails[slot.index];
            if (!slot.HasLivingCharacter) (trail.lastFree, trail.timeFree, trail.timeBuried) = (null, 0, 0);
            else if (slot.spawnedPlayer is { Hidden: false } hero && hero.GetPhysCol() is { IsOnAndActive: true, IsTrigger: false } body) Follow(hero, body, trail);
            else trail.timeBuried = 0;          // he hangs on a ledge, is carried through walls, or rides a beast
        }
    }

    /// Call it in each step in which something carries the hero along a way that may lead through the ground.
    public static void AllowInGround(Custom2DController hero)
    {
        if (PlayerNetSpawner.SlotOf(hero.playerIdInputs) is { } slot) trails[slot.index].timeBuried = 0;
    }

    static void Follow(Custom2DController hero, Collider body, Trail trail)
    {
        var middle = body.Bounds.Center;
        if (!IsInGround(body, middle))
        {
            trail.timeBuried = 0;
            trail.timeFree += Clock.Delta;
            if (trail.timeFree >= FreeTime) (trail.lastFree, trail.wasFreedSince) = (middle, false);
            return;
        }
        bool isLed = CinematicManager.isInCinematic || SetSoulPosOn.HoldsAllSouls;      // scenes and coat hooks also lead heroes through the ground
        if (trail.timeBuried == 0) trail.buriedAt = middle;
        trail.timeFree = 0;
        trail.timeBuried = isLed ? 0 : trail.timeBuried + Clock.Delta;
        if (trail.timeBuried >= Patience) MoveOut(hero, body, trail);
    }

    // Ground that heroes can jump through doesn't count, nor does ground that this hero never touches.
    static bool IsInGround(Collider body, Vector2 middle)
    {
        var size = body is CapsuleCollider capsule ? Vector2.Abs(capsule.size * body.Transform.WorldScale.Flat()) : body.Bounds.Size;
        var core = size - new Vector2((1 - CoreShare) * float.Min(size.X, size.Y));
        // The box leans with the body. An upright one would reach into the next slope when a hero stands in a kink.
        foreach (var ground in found.AsSpan(0, Physics.OverlapBox(middle, core, body.Transform.Angle, grounds, found, triggers: false)))
            if (!ground.UsesEffector && !Physics.AreLayersIgnored(body.Layer, ground.Layer) && !Physics.IsIgnored(body, ground)) return true;
        return false;
    }

    static void MoveOut(Custom2DController hero, Collider body, Trail trail)
    {
        ThrowsBack.Carry(hero, FindFreePlace(hero, body, trail));
        trail.wasFreedSince = true;
        MovementUtility.ShowArrival(hero);
        Freed?.Invoke(hero);
    }

    static Vector2 FindFreePlace(Custom2DController hero, Collider body, Trail trail)
    {
        var feet = hero.GetRigidPosition() - body.Bounds.Center;        // from the middle of his body
        Vector2? back = trail.lastFree is { } free && !IsInGround(body, free) ? free + feet : null;
        if (back is { } near && !trail.wasFreedSince && Vector2.Distance(near, trail.buriedAt + feet) < LongestWayBack) return Footing.NearestSafePlace(near);
        foreach (var friend in PlayerNetSpawner.SpawnedPlayers)
            if (friend != null && !friend.IsDead && friend.GetPhysCol().Is(out var its) && !IsInGround(its, its.Bounds.Center) && PlayerCamera.IsInCamera(friend.GetTransformPosition())) return Footing.Beside(friend);
        var ground = Footing.NearestGround(trail.buriedAt + feet);
        return back is { } far && IsInGround(body, ground - feet) ? far : ground;
    }
}
