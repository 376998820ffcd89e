/// A beam that ends at the first thing in its way. It sweeps, follows a nearby hero, or points in a given direction.
public partial class ThrowLaser : Behaviour
{
    /// Stored data uses the numbers, so don't change them.
    public enum LaserBehavior { loop = 0, loopWhenPlayerNear = 1, followPlayer = 2, AngleSet = 3, FollowTransformRot = 4 }

    const float MIN_TIME_NO_TARGET_TO_RESET = 1;        // seconds without a hero in reach until the beam is switched off
    const float EndDelay = 1;                           // seconds from `ResetLaser` until the beam is gone
    const string SoundLabel = "Event from ThrowLaser";

    public LaserBehavior laserBehavior = LaserBehavior.loop;
    public SceneObject toEnable;                        // object with all parts of the beam that can be seen or that hurt
    public AdaptLaser adaptLaser;
    // Overridden in content/things/Beams.cs.
    public float maxLaserDistance = 200;                // units
    public LayerMask raycastMask;
    public bool checkOneWay;                            // boughs let it through from below
    public Curve angleDuringTime;                       // angle in full turns: 0 is right, 0.25 is up
    public float duration = 3.5f;                       // seconds of one sweep
    public float angleOffsetFromTransform = 90;         // degrees
    public ClipPlayer toPlayAnim;
    public string animOnEnable = "", animOnDisable = "";
    [AudioEvent] public string startLaserSound = "GPE_Laser_Lp_Start", stopLaserSound = "GPE_Laser_Lp_Stop";
    public SceneObject soundReceiver;                   // where it is heard; if not set, this object

    readonly Hit[] allHits = new Hit[3];                // enough for two boughs and whatever stops the beam
    float startedLaserSince;                            // seconds into the sweep
    bool startedLaser, isEnding;

    public float currentAngle { get; set; }             // degrees
    public bool checkPlayerNear => laserBehavior is LaserBehavior.loopWhenPlayerNear or LaserBehavior.followPlayer;
    public bool isLooping => laserBehavior != LaserBehavior.followPlayer;

    SceneObject SoundSource => soundReceiver != null ? soundReceiver : Object;

    /// Runs late, after everything that carries or turns the beam has moved.
    public override void OnLateFrame()
    {
        if (PauseManager.IsPaused) return;
        if (!checkPlayerNear) Point();
        else if (!HasTarget(out var hero)) EndWithoutTarget();
        else if (laserBehavior == LaserBehavior.followPlayer) EffectiveFollowPlayer(hero.GetRigidPosition());
        else Point();
    }

    void Point()
    {
        bool begins = !startedLaser;
        if (begins) EffectiveEnableLaser();
        else ShowBeam();
        if (begins) currentAngle = AngleAt(0);
        else if (laserBehavior == LaserBehavior.FollowTransformRot) currentAngle = Transform.Angle + angleOffsetFromTransform;
        else if (laserBehavior != LaserBehavior.AngleSet)
        {
            startedLaserSince = (startedLaserSince + Clock.Delta) % duration;
            currentAngle = AngleAt(startedLaserSince / duration);
        }
        if (!begins) MoveLaser();
    }

    float AngleAt(float share) => angleDuringTime != null ? 360 * angleDuringTime.At(share) : currentAngle;

    /// Makes the beam sweep along another curve from now on. The beam begins near its present angle, because nobody could dodge a sudden leap.
    /// If the new curve allows it, the beam also changes its direction: a beam that was turning left then turns right.
    public void ChangeSweep(Curve sweep)
    {
        const int Places = 60;
        const float TurnsFor = 15;                      // degrees: a place where the beam wouldn't reverse counts as this much farther away
        float now = currentAngle, way = TurnDirectionAt(startedLaserSince / duration), nearest = float.PositiveInfinity;
        angleDuringTime = sweep;
        if (!startedLaser || sweep == null) return;
        for (int i = 0; i < Places; i++)
        {
            float share = (float)i / Places, away = MathF.Abs(Angles.ShortestTurn(now, AngleAt(share))) + (TurnDirectionAt(share) == way ? TurnsFor : 0);
            if (away < nearest) (nearest, startedLaserSince) = (away, duration * share);
        }
    }

    float TurnDirectionAt(float share) => Sign(AngleAt(share + 0.01f) - AngleAt(share));

    void ShowBeam()
    {
        if (toEnable != null && !toEnable.Active) toEnable.Active = true;
    }

    /// Casts one beam from each starting point. Afterwards, `adaptLaser.target` lies at the end of the last beam.
    public void MoveLaser()
    {
        if (adaptLaser == null || adaptLaser.target == null) return;
        var way = Angles.ToDirection(currentAngle);
        foreach (var start in adaptLaser.startTransform)
        {
            if (start == null) continue;
            var from = start.Position.Flat();
            adaptLaser.target.Position = (from + way * DistanceToHit(from, way)).WithZ(start.Position.Z);
            adaptLaser.UpdateLaser();
        }
    }

    float DistanceToHit(Vector2 from, Vector2 way)
    {
        int count = Physics.RayCast(from, way, maxLaserDistance, raycastMask, checkOneWay ? allHits : allHits.AsSpan(0, 1), triggers: false);
        foreach (var hit in allHits.AsSpan(0, count))
            if (!checkOneWay || !LetsThrough(hit.Collider, way)) return hit.Distance;
        return maxLaserDistance;
    }

    static bool LetsThrough(Collider ground, Vector2 way) => ground.Get<PlatformEffector>().Is(out var bough) && bough.Enabled && Vector2.Dot(way, bough.Up) >= 0;

    // ---- on and off

    /// Starts the beam. If it was about to go out, it just stays on.
    public void EffectiveEnableLaser()
    {
        bool stays = isEnding;
        CancelCalls(nameof(EffectiveResetLaser));
        (startedLaser, isEnding) = (true, false);
        ShowBeam();
        if (stays) return;
        Audio.Fire(startLaserSound, SoundSource, SoundLabel);
        if (toPlayAnim != null) toPlayAnim.Play(animOnEnable);
    }

    /// Makes the beam go out a second later.
    public void ResetLaser()
    {
        if (!startedLaser) return;
        (startedLaser, isEnding) = (false, true);
        CallLater(nameof(EffectiveResetLaser), EndDelay);
    }

    public void EffectiveResetLaser()
    {
        CancelCalls(nameof(EffectiveResetLaser));
        (currentAngle, startedLaserSince, isEnding) = (0, 0, false);
        Audio.Fire(stopLaserSound, SoundSource, SoundLabel + " ");
        if (toPlayAnim != null && toPlayAnim.IsOnAndActive) toPlayAnim.Play(animOnDisable);        // this clip also hides the beam
        else
        {
            if (adaptLaser != null && adaptLaser.target != null)
            {
                adaptLaser.target.Position = Transform.Position;
                adaptLaser.UpdateLaser();
            }
            if (toEnable != null) toEnable.Active = false;
        }
    }

    public override void OnDisabled()
    {
        startedLaser = false;
        EffectiveResetLaser();
    }
}
