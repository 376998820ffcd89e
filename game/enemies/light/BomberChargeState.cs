/// A bomber flies its round from point to point, and stops at some of them to drop or shoot something.
public partial class BomberChargeState : State
{
    public class TargetAndBehavior
    {
        public Transform target;
        public float waitTime;                                  // seconds
        public bool shoot = true;
    }

    const float distToTargetShoot = 1.5f;                       // units: the bomber has reached a point once it is this close to that point
    const float WallDistance = 4;                               // units that its points keep from a wall

    public float speed = 50;                                    // force that drives the bomber along its route
    public TargetAndBehavior[] allTargets = [];
    public Transform targetHolder;                                  // parent of the points in `allTargets`; stays in place while the bomber flies
    public float shootTime = 3;                                     // seconds for which it stops
    public float timeBetweenStartShootAndSpawnProjectile = 1.5f;    // seconds after which it shoots, even if its clip hasn't asked for it
    public bool uturnToPlayers;                                     // it faces the heroes, not where it flies
    public string normalAnim = "Idle", shootAnim = "Attack";

    CustomLightController controller;
    TargetAndBehavior[] route;                                  // its points, without those that are gone
    Place? own;                                                 // where `targetHolder` belongs on the bomber; null while it is attached there
    int currentTargetIndex;
    bool shooting, projectileSpawned;
    float timeSinceShooting, nextPossibleMove;                  // seconds

    readonly record struct Place(Vector3 Position, Vector3 Scale);

    /// Points in the level that replace the bomber's own route.
    public TargetAndBehavior[] allTargetsOverride { get; set; } = [];

    TargetAndBehavior[] Route
    {
        get => allTargetsOverride.Length > 0 ? allTargetsOverride : route;
        set
        {
            if (allTargetsOverride.Length > 0) allTargetsOverride = value;
            else route = value;
        }
    }

    public override void Init()
    {
        base.Init();
        AttachRoute();
        (controller, allTargetsOverride, route) = (StateMachine.controllerLight, [], allTargets);
    }

    public override void Enter()
    {
        (currentTargetIndex, shooting, projectileSpawned, nextPossibleMove) = (0, false, false, 0);
        controller.AnimatorPlay(normalAnim);
        DetachRoute();
        base.Enter();
    }

    // Fixes the points of the route around the place where the bomber is now, so that it flies its round where it appeared.
    void DetachRoute()
    {
        if (targetHolder == null || own is not null) return;
        own = new(targetHolder.LocalPosition, targetHolder.LocalScale);
        targetHolder.SetParent(null);
        foreach (var point in allTargets) KeepInsideArena(point.target);
    }

    // Moves the whole route away from a gate: otherwise nothing would keep the bomber inside an arena.
    void KeepInsideArena(Transform point)
    {
        if (point == null) return;
        var (from, to) = (controller.GetPosition().Flat() with { Y = point.Position.Y }, point.Position.Flat());
        if (Physics.LineCast(from, to with { X = to.X + Sign(to.X - from.X) * WallDistance }, LayerMask.Of(controller.groundLayer), out var gate, triggers: false))
            targetHolder.Position += Vector3.UnitX * (gate.Point.X - Sign(to.X - from.X) * WallDistance - to.X);
    }

    /// Attaches the points of the route to the bomber again, so that they don't stay behind in the level.
    public void AttachRoute()
    {
        if (own is not { } place || targetHolder == null) return;
        targetHolder.SetParent(controller.Transform);
        (targetHolder.LocalPosition, targetHolder.LocalScale, own) = (place.Position, place.Scale, null);
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        if (controller.Animator.Is(out var shown)) shown.SetFloat("SpeedX", MathF.Abs(controller.RigidB2D.Velocity.X));
        if ((uint)currentTargetIndex >= Route.Length) currentTargetIndex = 0;
        else if (shooting) GoOnShooting();
        else if (nextPossibleMove > 0) nextPossibleMove -= Clock.Step;
        else if (Route[currentTargetIndex] is not { } next || next.target == null)
        {
            Route = [.. Route.Where((_, i) => i != currentTargetIndex)];
            currentTargetIndex = 0;
        }
        else FlyTo(next);
    }

    void GoOnShooting()
    {
        if (timeSinceShooting > shootTime)
        {
            shooting = false;
            return;
        }
        timeSinceShooting += Clock.Step;
        if (timeSinceShooting > timeBetweenStartShootAndSpawnProjectile) ShootVolley();
    }

    void FlyTo(TargetAndBehavior next)
    {
        var way = (next.target.Position - controller.GetPosition()).Flat();
        if (way.Length() >= distToTargetShoot)
        {
            controller.MeshDirectionChoose(uturnToPlayers && PlayerNetSpawner.SpawnedPlayers.Count > 0 ? NearestHero : next.target.Position.Flat());
            controller.AddForceToRigidBody(Unit(way) * speed, false);
        }
        else if (!next.shoot || HasTurned())
        {
            if (next.shoot) Shoot();
            nextPossibleMove = next.waitTime;
            currentTargetIndex = (currentTargetIndex + 1) % Route.Length;
        }
    }

    // Whether the bomber faces the right way to shoot. If it has its back to the hero, this makes it turn.
    bool HasTurned()
    {
        if (controller.IsAnimatorStateWithTagActive("Uturn")) return false;
        if (!AimsAtHeroes || controller.GetSpriteDirection() == Sign(NearestHero.X - controller.GetPosition().X)) return true;
        controller.MeshDirectionChoose(NearestHero);
        return false;
    }

    void Shoot()
    {
        (timeSinceShooting, shooting, projectileSpawned) = (0, true, false);
        controller.AnimatorPlay(shootAnim);
    }

    /// Shoots when its clip says so.
    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is EnemyStateMachineMessage.SpawnProjectile && shooting) ShootVolley();
    }

    public override bool TransitionOverride(string tag) => true;

    public override void Exit()
    {
        shooting = false;
        base.Exit();
    }
}
