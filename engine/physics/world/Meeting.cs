using SolverContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Brondelix.Engine;

/// Two colliders that touch, from the step in which they meet to the one in which they part.
internal sealed class Meeting
{
    public Collider A = null!, B = null!;
    public bool IsTrigger;
    public int FirstStep, LastStep;           // numbers of physics steps
    public bool HasParted;
    public bool IsInterrupted;                // one of the two has been switched off since they met, and perhaps on again
    public bool NeedsRecheck;                 // for triggers: one of the two moved, so they part unless they are found touching again
    public bool IsReported;                   // the game was told that they met, so it must be told when they part
    public bool IsOneWayDecided, LetsThrough; // whether a one-way platform has made its choice; whether the other collider may pass. The choice holds until the two part
    SolverContact? first, second;             // of the last step; their points are worked out only on request
    int contactsStep, listenersVersion;
    bool hasStayListener;

    public void Begin(Collider a, Collider b, bool isTrigger, int step)
    {
        (A, B, IsTrigger, FirstStep, LastStep) = (a, b, isTrigger, step, step);
        HasParted = IsInterrupted = NeedsRecheck = IsReported = IsOneWayDecided = LetsThrough = false;
        first = second = null;
        listenersVersion = -1;
    }

    /// Drops all references until the meeting is used again.
    public void ReleaseReferences()
    {
        A = B = null!;
        first = second = null;
    }

    public bool IsTouching => LastStep == Physics.World.StepNumber && !IsInterrupted;

    /// Whether anybody wants to be told in every step that the two still touch. Hardly anybody does.
    public bool HasStayListener
    {
        get
        {
            if (listenersVersion != SceneObject.ComponentHooksVersion) (listenersVersion, hasStayListener) = (SceneObject.ComponentHooksVersion, ListensToStay(A) || ListensToStay(B));
            return hasStayListener;
        }
    }

    static bool ListensToStay(Collider collider) => ListensToStay(collider.Object) || collider.body != null && ListensToStay(collider.body.Object);
    static bool ListensToStay(SceneObject listener) => !listener.IsResting && (listener.ComponentHooks & Hooks.ContactStays) != 0;

    public Collider Partner(Collider of) => ReferenceEquals(of, A) ? B : A;

    /// The velocity of B as seen from A.
    public Vector2 Speed => VelocityOf(B) - VelocityOf(A);

    static Vector2 VelocityOf(Collider collider) => collider.Body is { } body ? body.VelocityBeforeStep : default;

    public void AddContact(SolverContact contact, int step)
    {
        LastStep = step;
        if (contactsStep != step) (first, second, contactsStep) = (contact, null, step);
        else second ??= contact;
    }

    /// Fills the buffer with points at which the two touch, and returns how many there are. The normals point from B to A.
    public int ReadPoints(Span<(Vector2 Position, Vector2 Normal)> points)
    {
        int count = 0;
        AddPoints(first, points, ref count);
        AddPoints(second, points, ref count);
        return count;
    }

    /// Whether the two colliders still touch. Call it if they weren't checked in this step, because neither of them moved.
    public bool TryKeepAtRest(int step)
    {
        if (LastStep != step - 1) return false;
        bool isAtRest = IsTrigger ? !NeedsRecheck : IsValid(first) && (first!.Enabled || LetsThrough);
        if (isAtRest) LastStep = step;
        return isAtRest;
    }

    // The solver reuses its contacts, so this one may belong to other colliders by now.
    bool IsValid(SolverContact? contact) =>
        contact is { IsTouching: true, FixtureA: { } a, FixtureB: { } b }
        && (ReferenceEquals(a.Tag, A) && ReferenceEquals(b.Tag, B) || ReferenceEquals(a.Tag, B) && ReferenceEquals(b.Tag, A));

    void AddPoints(SolverContact? contact, Span<(Vector2, Vector2)> points, ref int count)
    {
        if (!IsValid(contact)) return;
        contact!.GetWorldManifold(out var normal, out var positions);
        var away = new Vector2(normal.X, normal.Y) * (ReferenceEquals(contact.FixtureA.Tag, A) ? -1 : 1);
        for (int i = 0; i < contact.Manifold.PointCount && count < points.Length; i++) points[count++] = (SolverUnits.Out(positions[i]), away);
    }
}
