/// Lets a character through one-way platforms: from below, from the side, and when it drops through them.
/// A platform becomes solid again only when the character is clear of it.
public class OneWayColliderHandler : Behaviour
{
    public class ColliderAndPosition
    {
        public Collider col;
        public Vector2 pos;                     // where the character last touched the platform
        public float minTime;                   // seconds for which the character can pass, at least
    }

    public Custom2DController controller;
    public bool neverLands;                     // a flyer goes through from above too

    const float FootHeight = 0.5f;              // units above the lower side of a body
    const float MinFlyerPassTime = 0.3f;        // seconds for which a flyer can pass through a platform from above, at least

    readonly List<ColliderAndPosition> allPlatforms = new();
    readonly ContactPoint[] contacts = new ContactPoint[10];

    public override void OnWake()
    {
        if (controller == null) controller = GetAbove<Custom2DController>();
    }

    public bool ContainsCol(Collider col) => Find(col) is not null;

    ColliderAndPosition Find(Collider col)
    {
        foreach (var platform in allPlatforms)
            if (platform.col != null && ReferenceEquals(platform.col, col)) return platform;
        return null;
    }

    bool IsIgnored(SceneObject platform)
    {
        foreach (var each in allPlatforms)
            if (each.col != null && each.col.Object == platform) return true;
        return false;
    }

    /// Drops the character through a platform.
    public void ForceIgnore(Collider col, float minTime)
    {
        foreach (var platform in allPlatforms)
        {
            if (platform.col == null || platform.col.Object != col.Object) continue;
            platform.minTime = minTime;
            return;
        }
        if (col.UsesEffector) Ignore(col, col.GetCenter(), minTime);
    }

    void Ignore(Collider col, Vector2 pos, float minTime)
    {
        TavikGameObject.IgnoreCollisionBetweenColliders(controller.PhysicColComp, col, true);
        allPlatforms.Add(new() { col = col, pos = pos, minTime = minTime });
    }

    public override void OnCollisionEnter(Contact contact)
    {
        var col = contact.Other;
        if (controller == null || col.Layer != controller.groundLayer || !col.UsesEffector || contact.PointCount == 0 || IsIgnored(col.Object)) return;
        float offset = col.Effector.rotationalOffset;
        bool lands = AllCollidersAboveIt(controller, col, contact.Point, offset) && !AllInside(controller, col, contact.Point, offset);
        if (!lands || neverLands) Ignore(col, contact.Point, lands ? MinFlyerPassTime : 0);
    }

    public override void OnPhysicsStep()
    {
        for (int i = 0; i < allPlatforms.Count; i++)
        {
            var platform = allPlatforms[i];
            if (platform.col == null)
            {
                allPlatforms.RemoveAt(i--);
                continue;
            }
            if (platform.minTime > 0) platform.minTime -= Clock.Step;
            if (IsInside(platform) || platform.minTime > 0) continue;
            TavikGameObject.IgnoreCollisionBetweenColliders(controller.PhysicColComp, platform.col, false);
            allPlatforms.RemoveAt(i--);
        }
    }

    bool IsInside(ColliderAndPosition platform)
    {
        int count = platform.col.GetContacts(contacts);
        for (int i = 0; i < count; i++)
        {
            if (contacts[i].Other.Body != controller.RigidB2D) continue;
            platform.pos = contacts[i].Position;
            break;
        }
        foreach (var body in controller.PhysicColComp)
            if (body != null && platform.col.DistanceTo(body).IsOverlapped) return true;
        return false;
    }

    /// Makes all platforms solid again, because the character may come back from the pool.
    public override void OnDisabled()
    {
        foreach (var platform in allPlatforms)
            if (platform.col != null) TavikGameObject.IgnoreCollisionBetweenColliders(controller.PhysicColComp, platform.col, false);
        allPlatforms.Clear();
    }

    /// Whether the middle of each of the character's colliders is above the platform's surface. `point` is a point on that surface.
    public static bool AllCollidersAboveIt(Custom2DController controller, Collider col, Vector2 point, float offset)
    {
        if (controller == null) return false;
        var up = col.Transform.Up.Flat();
        if (offset != 0) up = up.Rotate(Sign(col.Transform.WorldScale.X) * offset);
        foreach (var body in controller.PhysicColComp)
        {
            var center = body.Bounds.Center;
            if (Vector2.Dot(up, center - point) < 0 || col.Contains(center)) return false;
        }
        return true;
    }

    /// Whether the lower ends of all the character's colliders are inside the platform.
    public static bool AllInside(Custom2DController controller, Collider col, Vector2 point, float offset)
    {
        if (controller == null) return true;
        foreach (var body in controller.PhysicColComp)
        {
            var bounds = body.Bounds;
            if (!col.Contains(new(bounds.Center.X, bounds.Bottom + FootHeight))) return false;
        }
        return true;
    }
}
