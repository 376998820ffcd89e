namespace Tavik.Visual;

/// A round breeze that stirs wobbly things: away from its middle, or all to one side. It dies down towards its rim.
public class WindZone2D : SettingSphere, IForce2DEmitter
{
    const int MostColliders = 64;

    public bool isOmni = true;                  // if off, it blows in its object's own upward direction
    public float force = 20;

    readonly HashSet<IForce2DReceiver> force2DReceivers = new();

    public override void StartVisible()
    {
        base.StartVisible();
        Object.GetOrAdd<RigidBody>().Kind = BodyKind.Kinematic;
        var circle = Object.GetOrAdd<CircleCollider>();
        (circle.radius, circle.IsTrigger) = (main + blend, true);
        Object.Layer = Layers.IgnoreRaycast;    // so that blows and shots don't hit it
        mode = eMode.Update;
    }

    public override void OnEnabled()
    {
        base.OnEnabled();
        float size = float.Max(Transform.LocalScale.X, Transform.LocalScale.Y);
        Span<Collider> found = new Collider[MostColliders];
        int count = Physics.OverlapCircle(Transform.Position.Flat(), (main + blend) * size, LayerMask.All, found);
        for (int i = 0; i < count; i++) Add(found[i]);
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        force2DReceivers.Clear();
    }

    public override void OnTriggerEnter(Contact contact) => Add(contact.Other);

    public override void OnTriggerExit(Contact contact)
    {
        if (GetForceReceiver(contact.Other) is { } receiver) force2DReceivers.Remove(receiver);
    }

    void Add(Collider collider)
    {
        if (Enabled && GetForceReceiver(collider) is { } receiver) force2DReceivers.Add(receiver);
    }

    /// Returns the component on the collider's body that reacts to this breeze, or null.
    public static IForce2DReceiver GetForceReceiver(Collider collider) => collider.Body.Is(out var body) ? body.Get<IForce2DReceiver>() : null;

    public override void UpdateVisible() => SendForceToReceivers();

    public void SendForceToReceivers()
    {
        foreach (var receiver in force2DReceivers)
            if (!EngineObject.IsMissing(receiver)) receiver.AddForce2D(this);
    }

    public Vector2 GetForce(Vector2 position)
    {
        var way = isOmni ? Unit(position - Transform.Position.Flat()) : Transform.Up.Flat();
        return way * (GetIntensityAt(position.X, position.Y) * force);
    }
}
