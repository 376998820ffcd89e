/// A shot that a hero can strike back: it flies at whoever has thrown it, and from then on it is his side that it hurts.
public class StruckBack : Behaviour
{
    public float speed = 60;                                    // units a second
    public string sound = "Thing_Struck";

    [Runtime] public SceneObject thrower;

    Projectile flight;
    DamageTrigger harm;                                         // if it hurts by one
    RigidBody body;
    bool isBack;
    float weight;

    public override void OnWake()
    {
        (flight, harm, body) = (Get<Projectile>(), Get<DamageTrigger>(), Get<RigidBody>());
        weight = body.GravityScale;
    }

    /// Out of the pool it is on the foes' side again.
    public override void OnEnabled()
    {
        (thrower, body.GravityScale) = (null, weight);
        ChangeSides(false);
    }

    void ChangeSides(bool toHeroes)
    {
        isBack = toHeroes;
        (flight.canHitPlayers, flight.canHitEnemies) = (!toHeroes, toHeroes);
        if (harm != null) harm.targetType = toHeroes ? DamageTrigger.TargetType.Enemies : DamageTrigger.TargetType.Players;
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (isBack || flight.Destroyed || contact.Other.Layer != Layers.PlayerFightCollider || contact.Other.GetAbove<Custom2DController>() is var hero && hero != null && !hero.GetIsPlayerOrControlled()) return;
        ChangeSides(true);
        (body.GravityScale, body.Velocity) = (0, speed * Way(contact.Other));
        Audio.Fire(sound, Object);
        FxSpawner.SpawnFx(GlobalFxReferences.Current.hitByPlayerFx, Transform.Position, null);
    }

    // Without anybody to return it to, it flies the way that the blow went.
    Vector2 Way(Collider weapon) => thrower != null && thrower.ActiveInHierarchy
        ? Unit((thrower.GetBelow<Collider>().Is(out var middle) ? middle.Bounds.Center : thrower.Transform.Position.Flat()) - Transform.Position.Flat())
        : Unit(new Vector2(Sign(Transform.Position.X - weapon.Transform.Position.X), 0.5f));
}
