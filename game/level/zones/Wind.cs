/// Blows away anything that enters: in a direction, or away from a point. A character's own wind turns with the character.
public class Wind : Behaviour
{
    /// Something in the wind, and its random factor on the force.
    public class PushableAndForce
    {
        public IWindPushable pushable;
        public float force;
    }

    public bool forceFromObjectPositon;                     // blows away from a point instead of along `direction`
    public float force;
    public bool massIndependent;                            // moves heavy things as fast as light ones
    public Vector2 direction;                               // a longer vector blows harder
    public Transform objectPosition;                        // the point to blow away from; if not set, this object
    public float minRandomForceRatio = 1, maxRandomForceRatio = 1;
    public Custom2DController owner;
    public bool followOwnerRotation = true;
    public bool disableInputOnPlayer = true;
    public bool effectOnEnemies, effectOnPlayers = true, effectOnWindPushable = true;
    public bool useLayerMask;
    public LayerMask layerMask;

    readonly List<PushableAndForce> pushableAndForce = new();
    Collider myCol;

    public bool HasAnybody => pushableAndForce.Count > 0;

    public override void OnWake()
    {
        myCol = Get<Collider>();
        if (objectPosition == null) objectPosition = Transform;
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (Enabled) Do(contact.Other);
    }

    // Ignores weapons. Otherwise, a character who puts a weapon away would count as having left the wind.
    IWindPushable FindPushable(Collider col) => useLayerMask && !layerMask.Has(col.Layer) || col.IsWeapon() ? null : col.GetAbove<IWindPushable>();

    public void Do(Collider col)
    {
        if (FindPushable(col) is not { } pushable || owner != null && Same(pushable.GetPosition(), owner.GetPosition())) return;
        if (!pushable.CanBePushedByWind(effectOnPlayers, effectOnEnemies, effectOnWindPushable) || IndexOf(pushable) >= 0) return;
        pushableAndForce.Add(new() { pushable = pushable, force = Dice.Shared.Float(minRandomForceRatio, maxRandomForceRatio) });
        pushable.AddWind(this, Transform, disableInputOnPlayer);
    }

    int IndexOf(IWindPushable pushable)
    {
        for (int i = 0; i < pushableAndForce.Count; i++)
            if (ReferenceEquals(pushableAndForce[i].pushable, pushable)) return i;
        return -1;
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (FindPushable(contact.Other) is not { } pushable || IndexOf(pushable) is var index && index < 0) return;
        pushable.RemoveWind(this);
        pushableAndForce.RemoveAt(index);
    }

    public override void OnPhysicsStep()
    {
        CleanUp();
        ApplyForcesOnControllers();
    }

    /// Forgets everything that is no longer pushed. Then it switches the collider off and on, so that things still in the wind enter again.
    public void CleanUp()
    {
        int before = pushableAndForce.Count;
        for (int i = before - 1; i >= 0; i--)
            if (pushableAndForce[i].pushable is var pushable && (EngineObject.IsMissing(pushable) || pushable.IsNull() || !pushable.IsPushed())) pushableAndForce.RemoveAt(i);
        if (pushableAndForce.Count == before) return;
        myCol.Enabled = false;
        TavikUtility.RunAfterOneFixedFrame(() => { if (this != null) myCol.Enabled = true; });
    }

    public void ApplyForcesOnControllers()
    {
        foreach (var entry in pushableAndForce)
            entry.pushable.ReceiveForceFromWind(forceFromObjectPositon ? ForceFromObject(entry) : AbsoluteForce(entry), massIndependent);
    }

    public Vector2 ForceFromObject(PushableAndForce entry)
    {
        var way = Unit((entry.pushable.GetPosition() - objectPosition.Position).Flat());
        return (owner == null ? way : TurnWithOwner(way)) * force * entry.force;
    }

    public Vector2 AbsoluteForce(PushableAndForce entry)
    {
        if (owner == null) return direction * force * entry.force;
        if (direction.Y > 0 || !entry.pushable.GetIsGrounded()) return TurnWithOwner(direction * force) * entry.force;
        var ground = Vector3.Transform(Vector3.UnitX, entry.pushable.GetRotation()).Flat();        // along the slope under the character's feet
        bool isLeft = entry.pushable.GetPosition().X < owner.GetPosition().X;
        return new Vector2(ground.X * owner.GetSpriteDirection(), isLeft ? -ground.Y : ground.Y) * force * entry.force;
    }

    Vector2 TurnWithOwner(Vector2 way)
    {
        if (followOwnerRotation) way = Vector3.Transform(way.WithZ(0), owner.GetRotation()).Flat();
        return new(way.X * owner.GetSpriteDirection(), way.Y);
    }

    public override void OnDisabled()
    {
        foreach (var entry in pushableAndForce)
            if (!EngineObject.IsMissing(entry.pushable)) entry.pushable.RemoveWind(this);
        pushableAndForce.Clear();
    }
}
