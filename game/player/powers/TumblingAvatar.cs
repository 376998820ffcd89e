/// A copy of a hero that is thrown out in front of him, bounces along and vanishes in a puff. The larger it is, the farther it gets.
public class TumblingAvatar : Behaviour
{
    public FightCollider hitCollider;                           // it knows whose copy this is
    public Vector2 start = new(3, 5);                           // units from the hero's feet
    public Vector2 slowest = new(10, 8), fastest = new(38, 38); // units a second
    public float lifetime = 1.3f;                               // seconds
    public string fxOnGone = "";

    float age;
    bool isThrown;

    public override void OnEnabled() => (age, isThrown) = (0, false);

    // Waits until the end of the frame, when the code that created this copy has finished setting it up.
    public override void OnLateFrame()
    {
        if (!isThrown) Throw();
        if ((age += Clock.Delta) < lifetime) return;
        FxSpawner.SpawnFx(fxOnGone, Transform.Position, null);
        PrefabPool.Release(Object);
    }

    void Throw()
    {
        isThrown = true;
        var caller = hitCollider.attachedGameObject != null ? hitCollider.attachedGameObject.Transform : Transform;
        float up = Footing.Up.Y;
        var forward = new Vector2(Sign(caller.WorldScale.X) * up, up);
        float size = MathF.Abs(Transform.LocalScale.Y);
        Transform.SetParent(Transform.Parent == caller ? null : Transform.Parent);
        Transform.LocalScale = (forward * size).WithZ(1);

        var (body, head) = (Get<RigidBody>(), caller.Position.Flat() + new Vector2(0, start.Y * up));
        bool isWalled = Physics.RayCast(head, forward with { Y = 0 }, 2 * start.X, LayerMask.Of(Layers.Ground), out _, triggers: false);
        body.Position = isWalled ? head : caller.Position.Flat() + start * forward;
        body.Velocity = new Vector2(Dice.Shared.Float(slowest.X, fastest.X) * size, Dice.Shared.Float(slowest.Y, fastest.Y)) * forward;
    }
}
