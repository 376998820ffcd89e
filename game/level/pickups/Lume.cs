public enum LumeType { Life = 0, PowerUp = 1, CheckpointActivation = 2, None = 3 }

/// A heart, a power light or a drop of oil. It pops out and flies to the nearest hero, who gets its bonus.
public class Lume : Behaviour, IFxReferences, IChecked
{
    const string Ending = "ending";
    const float Jitter = 10, StepForceFactor = 15 * Clock.Step, StartTorque = 100;

    static readonly Vector2 offsetColliderPlayer = new(0, 3);      // from a hero's feet to the chest
    static readonly List<Lume> lumes = new();

    public Animator anim;
    public SceneObject root;                    // goes back to the pool; if not set, this object does
    // Overridden in content/things/finds/Refills.cs.
    public float verticalForceStart = 200;
    public Curve attractivness;                 // factor on the pull towards the hero, over `duration`; below 0, nobody can take the light yet
    public Curve forceNear;                     // the gravity scale over the duration
    public float duration;                      // seconds
    public float attractionForce;
    public bool canFadeOut = true;
    public float distanceToFade = 2.7f;
    public float timeFadeOut = 1;               // seconds
    [FxName] public string toSpawnOnFadeOut = "";
    public LumeType lumeType;
    public float value = 2.5f;
    public bool noMove;
    public bool onlyMoveWhenTriggerByPlayerNear;
    public float distanceTrigger = 15;

    RigidBody rigidB2D;
    ParticleSystem[] particleSys;
    Custom2DController closestPlayerController;
    float startTime, currentAttraction;
    bool isEnding, playerNearAtLeastOneTime;

    bool IsWaiting => onlyMoveWhenTriggerByPlayerNear && !playerNearAtLeastOneTime;

    public List<string> FxReferences => [toSpawnOnFadeOut];

    public override void OnWake() => (rigidB2D, particleSys) = (Get<RigidBody>(), Object.GetAllBelow<ParticleSystem>(true));

    // The light doesn't look for a hero here, but later, in its physics steps.
    // A pool prepares lights before there are heroes, and a light that finds no hero goes out.
    public override void OnEnabled()
    {
        lumes.Add(this);
        (closestPlayerController, startTime, currentAttraction, isEnding, playerNearAtLeastOneTime) = (null, Clock.Now, 0, false, false);
        Shine(true);
        if (rigidB2D == null) return;
        rigidB2D.Kind = BodyKind.Dynamic;
        Run(PopOut());
    }

    public override void OnDisabled() => lumes.Remove(this);

    IEnumerator<Wait> PopOut()
    {
        yield return Wait.NextFrame;
        AddInitialForce();
    }

    public void AddInitialForce()
    {
        rigidB2D.AddForce(verticalForceStart * new Vector2(Dice.Shared.Float(-0.5f, 0.5f), Dice.Shared.Float(1, 2)));
        rigidB2D.AddTorque(StartTorque);
    }

    public override void OnPhysicsStep()
    {
        if (isEnding || PrefabPool.IsPrewarming(this)) return;
        if (!closestPlayerController.Is(out var hero) || !hero.Object.ActiveInHierarchy || hero.IsDead || hero.Invisible) GetBestPlayer();
        if (closestPlayerController == null) return;
        var way = closestPlayerController.GetPosition().Flat() + offsetColliderPlayer - Transform.Position.Flat();
        if (!noMove && rigidB2D != null && !IsWaiting) Fly(way);
        if (IsWaiting && way.Length() < distanceTrigger) (playerNearAtLeastOneTime, startTime) = (true, Clock.Now);
        if (way.Length() < distanceToFade) FadeOut();
    }

    /// Makes the light fly to this hero, even if others are nearer.
    public void FlyTo(Custom2DController hero) => closestPlayerController = hero;

    /// Chooses the nearest hero, dead or alive. If there is no hero, a flying light goes out.
    public void GetBestPlayer()
    {
        closestPlayerController = null;
        float least = float.PositiveInfinity;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && Vector2.DistanceSquared(hero.GetPosition().Flat(), Transform.Position.Flat()) is var distance && distance < least)
                (closestPlayerController, least) = (hero, distance);
        if (closestPlayerController != null || noMove || IsWaiting) return;
        currentAttraction = 0;
        FadeOut();
    }

    void Fly(Vector2 way)
    {
        float share = (Clock.Now - startTime) / duration;
        (currentAttraction, rigidB2D.GravityScale) = (attractivness.At(share), forceNear.At(share));
        var jitter = Jitter * new Vector2(Dice.Shared.Float(-0.5f, 0.5f), Dice.Shared.Float(-0.5f, 0.5f));
        rigidB2D.AddForce((Unit(way) * attractionForce * currentAttraction + jitter) * StepForceFactor);
    }

    public void FadeOut()
    {
        if (isEnding || currentAttraction < 0 || !canFadeOut) return;
        isEnding = true;
        Shine(false);
        if (rigidB2D != null) (rigidB2D.Kind, rigidB2D.Velocity) = (BodyKind.Kinematic, Vector2.Zero);
        if (closestPlayerController.Is(out var hero) && lumeType != LumeType.None)
        {
            hero.ReceiveBonus(LumeToBonus(lumeType), value, 0, null, false);
            StatisticsManager.OrbCollected(hero);
        }
        FxSpawner.SpawnFx(toSpawnOnFadeOut, Transform.Position, null);
        Run(Leave());
    }

    void Shine(bool shines)
    {
        if (anim != null) anim.SetBool(Ending, !shines);
        foreach (var emitter in particleSys) emitter.emits = shines;
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(timeFadeOut);
        DestroyLume();
    }

    public void DestroyLume()
    {
        lumes.Remove(this);
        PrefabPool.Release(root != null ? root : Object);
    }

    public static void DestroyAllLumes()
    {
        foreach (var lume in lumes.ToArray()) lume.DestroyLume();
    }

    public static BonusType LumeToBonus(LumeType type) => type switch
    {
        LumeType.PowerUp => BonusType.PowerUp,
        LumeType.CheckpointActivation => BonusType.CheckpointActivation,
        _ => BonusType.Life,
    };

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (noMove) yield break;
        if (!Object.IsTemplate && Object.Active && !onlyMoveWhenTriggerByPlayerNear)
            yield return new(nameof(noMove), "is off, so this orb is gone before the heroes come: turn it on, or onlyMoveWhenTriggerByPlayerNear");
        if (attractivness is null || forceNear is null || duration <= 0) yield return new(nameof(duration), "must be above 0, and the orb needs the curves attractivness and forceNear, or it can't fly");
    }
}
