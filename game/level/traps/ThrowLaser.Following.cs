using RaskoToTavikLib;

// It wakes for a hero in reach, and may turn after him.
public partial class ThrowLaser
{
    public float maxPlayerDistance = 50;                // units
    public float laserSpeed = 2;                        // degrees a second
    public float startAngle = -1;                       // degrees; 0 and below: towards him at once
    public float maxAngle = 270, minAngle = 90;
    public float speedInertia = -1;                     // above 0 it gathers and loses speed, the faster the greater

    float timeSinceNoTarget, lastSpeed;                 // seconds; degrees a second

    bool HasTarget(out Custom2DController hero) => RaskoToTavikGeometry.GetClosestController(PlayerNetSpawner.SpawnedPlayers, Transform.Position).Is(out hero)
        && Vector2.DistanceSquared(hero.GetRigidPosition(), Transform.Position.Flat()) < maxPlayerDistance * maxPlayerDistance && Forget();

    bool Forget()
    {
        timeSinceNoTarget = 0;
        return true;
    }

    void GoOutWhenAlone()
    {
        if ((timeSinceNoTarget += Clock.Delta) <= MIN_TIME_NO_TARGET_TO_RESET) return;
        ResetLaser();
        timeSinceNoTarget = 0;
    }

    public void EffectiveFollowPlayer(Vector2 target)
    {
        float wanted = Math.Clamp(Angles.Wrap(Angles.OfDirection(target - Transform.Position.Flat())), minAngle, maxAngle);
        if (!startedLaser)
        {
            EffectiveEnableLaser();
            (lastSpeed, currentAngle) = (0, startAngle > 0 ? startAngle : wanted);
            return;
        }
        ShowBeam();
        float left = Angles.Between(currentAngle, wanted), step = laserSpeed * Clock.Delta;
        if (speedInertia <= 0) currentAngle = Angles.Wrap(currentAngle + Math.Clamp(left, -step, step));
        else
        {
            lastSpeed = Blend(lastSpeed, left == 0 ? 0 : laserSpeed * Sign(left), Clock.Delta * speedInertia);
            currentAngle += lastSpeed * Clock.Delta;
        }
        MoveLaser();
    }
}
