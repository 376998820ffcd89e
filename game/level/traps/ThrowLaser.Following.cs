using RaskoToTavikLib;

// The beam starts when a hero is in reach, and can turn to follow him.
public partial class ThrowLaser
{
    public float maxPlayerDistance = 50;                // units from the beam's start to a hero who is in reach
    public float laserSpeed = 2;                        // degrees a second
    public float startAngle = -1;                       // degrees; if 0 or less, it starts in the hero's direction
    public float maxAngle = 270, minAngle = 90;
    public float speedInertia = -1;                     // above 0, the beam speeds up and slows down gradually; greater values make that quicker

    float timeSinceNoTarget, lastSpeed;                 // seconds without a hero in reach; degrees a second

    bool HasTarget(out Custom2DController hero) => RaskoToTavikGeometry.GetClosestController(PlayerNetSpawner.SpawnedPlayers, Transform.Position).Is(out hero)
        && Vector2.DistanceSquared(hero.GetRigidPosition(), Transform.Position.Flat()) < maxPlayerDistance * maxPlayerDistance && RecordTargetFound();

    bool RecordTargetFound()
    {
        timeSinceNoTarget = 0;
        return true;
    }

    void EndWithoutTarget()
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
        float left = Angles.ShortestTurn(currentAngle, wanted), step = laserSpeed * Clock.Delta;
        if (speedInertia <= 0) currentAngle = Angles.Wrap(currentAngle + Math.Clamp(left, -step, step));
        else
        {
            lastSpeed = Blend(lastSpeed, left == 0 ? 0 : laserSpeed * Sign(left), Clock.Delta * speedInertia);
            currentAngle += lastSpeed * Clock.Delta;
        }
        MoveLaser();
    }
}
