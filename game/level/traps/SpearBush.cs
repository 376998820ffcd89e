/// Turns its spear towards the nearest hero, and thrusts when the spear points at a hero within reach.
public class SpearBush : Behaviour
{
    public const string HeroBodyTag = "PlayerPhysicCollider";

    const float SearchInterval = 0.5f;              // seconds between two searches for the nearest hero
    const float ChestHeight = 3;                    // units above a hero's feet
    const float OnTarget = 2.5f;                    // degrees by which the spear may miss the hero's direction

    [Needed] public SceneObject spearRotationObj, spearThrustObj;
    [Needed] public Collider damageTrigger;
    [Needed] public SceneObject idlePos, thrustPos;
    [Needed] public Curve thrustCurve, pullCurve;   // share of the way out, and of the way back, over the time; only `pullCurve` may overshoot
    public float thrustTime, pullTime;              // seconds

    Custom2DController targetPlayer;
    Routine thrustRoutine;
    float targetAngle, nextSearchAt;

    bool isIdle => !thrustRoutine.IsRunning;

    /// Resets the spear, because it may have been switched off in the middle of a thrust.
    public override void OnEnabled()
    {
        Stop(thrustRoutine);
        (damageTrigger.Enabled, nextSearchAt) = (false, 0);
        PlaceSpear(0);
    }

    /// Cold air can switch it off in the middle of a thrust.
    public override void OnDisabled()
    {
        Stop(thrustRoutine);
        damageTrigger.Enabled = false;
    }

    public override void OnPhysicsStep()
    {
        if (!isIdle) return;
        if (Clock.Now >= nextSearchAt) (targetPlayer, nextSearchAt) = (NearestHero(), Clock.Now + SearchInterval);
        if (targetPlayer == null) return;
        var aim = (targetPlayer.Transform.Position - Transform.Position).Flat() + new Vector2(0, ChestHeight);
        targetAngle = Angles.OfDirection(aim * Sign(spearRotationObj.Transform.WorldScale.X));      // a mirrored spear points the other way
        spearRotationObj.Transform.Angle = BlendAngle(spearRotationObj.Transform.Angle, targetAngle, 0.5f);
    }

    Custom2DController NearestHero()
    {
        (Custom2DController hero, float distance) nearest = (null, float.PositiveInfinity);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && (hero.Transform.Position - Transform.Position).Flat().LengthSquared() is var distance && distance < nearest.distance) nearest = (hero, distance);
        return nearest.hero;
    }

    public override void OnTriggerStay(Contact contact)
    {
        if (Enabled && isIdle && targetPlayer != null && contact.Other.Tag == HeroBodyTag && MathF.Abs(Angles.ShortestTurn(spearRotationObj.Transform.Angle, targetAngle)) < OnTarget)
            thrustRoutine = Run(Thrust());
    }

    IEnumerator<Wait> Thrust()
    {
        damageTrigger.Enabled = true;
        for (float time = 0; time < thrustTime;)
        {
            PlaceSpear(Math.Clamp(thrustCurve.At((time += Clock.Step) / thrustTime), 0, 1));
            yield return Wait.NextStep;
        }
        damageTrigger.Enabled = false;
        for (float time = 0; time < pullTime;)
        {
            PlaceSpear(1 - pullCurve.At((time += Clock.Step) / pullTime));
            yield return Wait.NextStep;
        }
    }

    void PlaceSpear(float share) => spearThrustObj.Transform.Position = idlePos.Transform.Position + (thrustPos.Transform.Position - idlePos.Transform.Position) * share;
}
