/// A beam that reaches as far as the first thing in its way. It sweeps, follows who comes near, or points where it is told.
public partial class ThrowLaser : Behaviour
{
    /// Stored data hold the numbers.
    public enum LaserBehavior { loop = 0, loopWhenPlayerNear = 1, followPlayer = 2, AngleSet = 3, FollowTransformRot = 4 }

    const float MIN_TIME_NO_TARGET_TO_RESET = 1;        // seconds
    const float GoesOutAfter = 1;                       // seconds for which it still stands there
    const string SoundLog = "Event from ThrowLaser";

    public LaserBehavior laserBehavior = LaserBehavior.loop;
    public SceneObject toEnable;                        // the beam, with all that shows and hurts
    public AdaptLaser adaptLaser;
    // The figures in force stand in content/things/Beams.cs.
    public float maxLaserDistance = 200;                // units
    public LayerMask raycastMask;
    public bool checkOneWay;                            // boughs let it through from below
    public Curve angleDuringTime;                       // in turns: 0 is to the right, 0.25 up
    public float duration = 3.5f;                       // seconds of one sweep
    public float angleOffsetFromTransform = 90;         // degrees
    public ClipPlayer toPlayAnim;
    public string animOnEnable = "", animOnDisable = "";
    [AudioEvent] public string startLaserSound = "GPE_Laser_Lp_Start", stopLaserSound = "GPE_Laser_Lp_Stop";
    public SceneObject soundReceiver;                   // where it is heard, if not here

    readonly Hit[] allHits = new Hit[3];                // more than these it doesn't pass
    float startedLaserSince;                            // seconds into the sweep
    bool startedLaser, isGoingOut;

    public float currentAngle { get; set; }             // degrees
    public bool checkPlayerNear => laserBehavior is LaserBehavior.loopWhenPlayerNear or LaserBehavior.followPlayer;
    public bool isLooping => laserBehavior != LaserBehavior.followPlayer;

    SceneObject SoundSource => soundReceiver != null ? soundReceiver : Object;

    /// After whatever carries or turns it has moved.
    public override void OnLateFrame()
    {
        if (PauseManager.IsPaused) return;
        if (!checkPlayerNear) Point();
        else if (!HasTarget(out var hero)) GoOutWhenAlone();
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

    /// Sweeps another way from now on. It begins where it is, as nobody can step aside from a beam that leaps, and turns back if it can.
    public void GoOnAlong(Curve sweep)
    {
        const int Places = 60;
        const float TurnsFor = 15;                      // degrees that it may be away from such a place
        float now = currentAngle, way = WayAt(startedLaserSince / duration), nearest = float.PositiveInfinity;
        angleDuringTime = sweep;
        if (!startedLaser || sweep == null) return;
        for (int i = 0; i < Places; i++)
        {
            float share = (float)i / Places, away = MathF.Abs(Angles.Between(now, AngleAt(share))) + (WayAt(share) == way ? TurnsFor : 0);
            if (away < nearest) (nearest, startedLaserSince) = (away, duration * share);
        }
    }

    float WayAt(float share) => Sign(AngleAt(share + 0.01f) - AngleAt(share));

    void ShowBeam()
    {
        if (toEnable != null && !toEnable.Active) toEnable.Active = true;
    }

    /// Casts it from each of its starts. The end of the last one stays.
    public void MoveLaser()
    {
        if (adaptLaser == null || adaptLaser.target == null) return;
        var way = Angles.ToDirection(currentAngle);
        foreach (var start in adaptLaser.startTransform)
        {
            if (start == null) continue;
            var from = start.Position.Flat();
            adaptLaser.target.Position = (from + way * Reach(from, way)).At(start.Position.Z);
            adaptLaser.UpdateLaser();
        }
    }

    float Reach(Vector2 from, Vector2 way)
    {
        int count = Physics.RayCast(from, way, maxLaserDistance, raycastMask, checkOneWay ? allHits : allHits.AsSpan(0, 1), triggers: false);
        foreach (var hit in allHits.AsSpan(0, count))
            if (!checkOneWay || !LetsThrough(hit.Collider, way)) return hit.Distance;
        return maxLaserDistance;
    }

    static bool LetsThrough(Collider ground, Vector2 way) => ground.Get<PlatformEffector>().Is(out var bough) && bough.Enabled && Vector2.Dot(way, bough.Up) >= 0;

    // ---- on and off

    /// One that is about to go out stays.
    public void EffectiveEnableLaser()
    {
        bool stays = isGoingOut;
        CancelCalls(nameof(EffectiveResetLaser));
        (startedLaser, isGoingOut) = (true, false);
        ShowBeam();
        if (stays) return;
        Audio.Fire(startLaserSound, SoundSource, SoundLog);
        if (toPlayAnim != null) toPlayAnim.Play(animOnEnable);
    }

    /// It stands for a second more.
    public void ResetLaser()
    {
        if (!startedLaser) return;
        (startedLaser, isGoingOut) = (false, true);
        CallLater(nameof(EffectiveResetLaser), GoesOutAfter);
    }

    public void EffectiveResetLaser()
    {
        CancelCalls(nameof(EffectiveResetLaser));
        (currentAngle, startedLaserSince, isGoingOut) = (0, 0, false);
        Audio.Fire(stopLaserSound, SoundSource, SoundLog + " ");
        if (toPlayAnim != null && toPlayAnim.IsOnAndActive) toPlayAnim.Play(animOnDisable);        // which hides the beam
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
