/// Steers a projectile to the nearest enemy. Where there is none, it flies straight.
public class AutoAimProj : Behaviour
{
    public Projectile proj;
    public RigidBody rigid;
    public float maxDistSqr = 5625;                     // 75 units
    public bool onlyLavaAndLightEnemies;
    public float noTargetSpeed = 200, noTargetDrag = 1; // impulse and drag of a shot without a target
    // Overridden in content/creatures/Shots.cs and content/heroes/souls/SoulShots.cs.
    public float moveSpeed = 100, moveDrag = 20;        // force and drag of a shot that chases a target
    public float angleMove = 10;                        // degrees in a step
    public bool basedOnRight = true;                    // the tip points right in its image; otherwise up

    public float moveSpeedBonus { get; set; }

    SceneObject target;
    bool customMove;

    public override void OnEnabled()
    {
        (moveSpeedBonus, target, customMove) = (0, null, false);
        Run(TakeAim());
    }

    // Waits a frame, because the launcher must place it first.
    IEnumerator<Wait> TakeAim()
    {
        yield return Wait.NextFrame;
        target = NearestEnemy();
        customMove = target != null && target.ActiveInHierarchy;
        rigid.Drag = customMove ? moveDrag : noTargetDrag;
        proj.rotationFollowVelocity = !customMove;
        proj.SetForceOfThisFlight(customMove ? 0 : noTargetSpeed + moveSpeedBonus);
        yield return Wait.NextStep;
        proj.Enabled = true;
    }

    SceneObject NearestEnemy()
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return null;
        var (nearest, least) = ((SceneObject)null, float.PositiveInfinity);
        foreach (var enemy in onlyLavaAndLightEnemies ? manager.GetAllLavaEnemies(false) : manager.GetAllEnemies(false))
            if (enemy != null && Vector3.DistanceSquared(enemy.Transform.Position, Transform.Position) is var squared && squared < least) (nearest, least) = (enemy, squared);
        return least <= maxDistSqr ? nearest : null;
    }

    public override void OnPhysicsStep()
    {
        if (!customMove || proj.Destroyed) return;
        float heading = rigid.Angle + (basedOnRight ? 0 : 90);
        rigid.AddForce(Angles.ToDirection(heading) * (moveSpeed + moveSpeedBonus));
        if (target == null || !target.ActiveInHierarchy) return;
        float turn = Angles.ShortestTurn(heading, Angles.OfDirection(target.Transform.Position.Flat() - rigid.Position));
        rigid.TurnTo(rigid.Angle + Math.Clamp(turn, -angleMove, angleMove));
    }

    public override void OnDisabled() => proj.Enabled = false;
}
