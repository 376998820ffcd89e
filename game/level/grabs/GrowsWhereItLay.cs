/// A fruit that withers some time after it was moved away; a new one then grows where it first lay. It never withers while a hero carries it.
public class GrowsWhereItLay : Behaviour
{
    const float HomeRadius = 3;                     // units within which it counts as not moved
    const float StillSpeed = 0.5f;                  // units a second below which it lies still
    const float SettlingTime = 0.3f;                // seconds that it must lie still until that place becomes its home

    public float delay = 5;                         // seconds away from home until it withers
    [FxName] public string witherFx;
    [AudioEvent] public string sound;

    RigidBody body;
    Grabbable grip;
    Vector2? home;
    float time;                                     // seconds of lying still before it has a home, then seconds away from home

    public bool IsAtHome => home is not null && time == 0;

    public override void OnWake() => (body, grip) = (Get<RigidBody>(), Get<Grabbable>());

    public override void OnEnabled() => (home, time) = (null, 0);

    public override void OnPhysicsStep()
    {
        bool isCarried = grip != null && grip.lastGrabController != null;
        bool counts = home is { } place ? Vector2.Distance(body.Position, place) > HomeRadius : body.Velocity.Length() < StillSpeed;
        time = counts && !isCarried ? time + Clock.Step : 0;
        if (home is null && time >= SettlingTime) (home, time) = (body.Position, 0);
        else if (home is { } back && time >= delay) GrowAt(back);
    }

    void GrowAt(Vector2 place)
    {
        FxSpawner.SpawnFx(witherFx, Transform.Position, null);
        (body.Position, body.Angle, body.Velocity, body.AngularVelocity) = (place, 0, Vector2.Zero, 0);
        if (Get<ClipPlayer>().Is(out var growth)) growth.Play();
        Audio.Fire(sound, Object);
    }
}
