using SolverContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Brondelix.Engine;

/// Two colliders that touch, from the step in which they meet to the one in which they part.
internal sealed class Meeting
{
    public Collider A = null!, B = null!;
    public bool IsTrigger;
    public int MetAt, LastAt;                 // steps
    public bool HasParted;
    public bool IsBroken;                     // one of the two was switched off since they met, and perhaps on again
    public bool IsOpen;                       // of triggers: something moved, and they must be found again to go on
    public bool IsTold;                       // the game heard that they met, and must hear that they part
    public bool IsDecided, LetsThrough;       // by a one-way platform, from the first touch on
    SolverContact? first, second;             // of the last step: points are worked out only when somebody asks
    int contactsAt, listenersAt;
    bool hasStayListener;

    public void Begin(Collider a, Collider b, bool isTrigger, int step)
    {
        (A, B, IsTrigger, MetAt, LastAt) = (a, b, isTrigger, step, step);
        HasParted = IsBroken = IsOpen = IsTold = IsDecided = LetsThrough = false;
        first = second = null;
        listenersAt = -1;
    }

    /// Holds on to nobody until it is used again.
    public void Forget()
    {
        A = B = null!;
        first = second = null;
    }

    public bool IsOn => LastAt == Physics.World.StepNumber && !IsBroken;

    /// Hardly anybody wants to hear every step that two still touch.
    public bool HasStayListener
    {
        get
        {
            if (listenersAt != SceneObject.HearsChanges) (listenersAt, hasStayListener) = (SceneObject.HearsChanges, HearsStay(A) || HearsStay(B));
            return hasStayListener;
        }
    }

    static bool HearsStay(Collider collider) => HearsStay(collider.Object) || collider.body != null && HearsStay(collider.body.Object);
    static bool HearsStay(SceneObject listener) => !listener.Rests && (listener.Hears & Hooks.ContactStays) != 0;

    public Collider Partner(Collider of) => ReferenceEquals(of, A) ? B : A;

    /// Of B as seen from A.
    public Vector2 Speed => SpeedOf(B) - SpeedOf(A);

    static Vector2 SpeedOf(Collider collider) => collider.Body is { } body ? body.SpeedBefore : default;

    public void Note(SolverContact contact, int step)
    {
        LastAt = step;
        if (contactsAt != step) (first, second, contactsAt) = (contact, null, step);
        else second ??= contact;
    }

    /// At most two points with normals that lead from B to A.
    public int ReadPoints(Span<(Vector2 Position, Vector2 Normal)> points)
    {
        int count = 0;
        Read(first, points, ref count);
        Read(second, points, ref count);
        return count;
    }

    /// Nobody looked at the two in this step, because nothing moved: then they touch as before.
    public bool GoesOnAtRest(int step)
    {
        if (LastAt != step - 1) return false;
        bool isAtRest = IsTrigger ? !IsOpen : IsValid(first) && (first!.Enabled || LetsThrough);
        if (isAtRest) LastAt = step;
        return isAtRest;
    }

    // The solver reuses its contacts.
    bool IsValid(SolverContact? contact) =>
        contact is { IsTouching: true, FixtureA: { } a, FixtureB: { } b }
        && (ReferenceEquals(a.Tag, A) && ReferenceEquals(b.Tag, B) || ReferenceEquals(a.Tag, B) && ReferenceEquals(b.Tag, A));

    void Read(SolverContact? contact, Span<(Vector2, Vector2)> points, ref int count)
    {
        if (!IsValid(contact)) return;
        contact!.GetWorldManifold(out var normal, out var positions);
        var away = new Vector2(normal.X, normal.Y) * (ReferenceEquals(contact.FixtureA.Tag, A) ? -1 : 1);
        for (int i = 0; i < contact.Manifold.PointCount && count < points.Length; i++) points[count++] = (Solver.Out(positions[i]), away);
    }
}
