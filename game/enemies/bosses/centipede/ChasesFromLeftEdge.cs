/// A boss chases the heroes from behind the left edge of the screen. Now and then he claps his shears twice and snaps into view, as far as his neck is long.
/// The first heroes that he catches up with are pushed along for a moment, so that they know they have to run.
public class ChasesFromLeftEdge : Behaviour
{
    const float LungeTime = 0.16f, BiteTime = 0.3f, RetreatTime = 0.7f;     // seconds
    const float MaxPushTime = 1;                                            // seconds
    const float RoofHeightRange = 6, RoofProbeSpacing = 5;                  // units above and below `height` within which he finds roofs; units between the rays that look for them
    const float WarningMarkSpeed = 24;                                      // units a second at which the warning mark moves from roof to roof

    public float visibleWidth = 10;                         // units of him that are on screen
    public float lungeLength = 24;                          // units that he snaps forward
    public float every = 6, warningTime = 1;                // seconds between two bites; seconds from his clap to the bite
    public float height;                                    // y of the roofs on which he runs
    public SceneObject bite, warningMark;                   // the part that hurts; the mark that shows beforehand where he will bite
    public Wind push;                                       // wind from his back to his nose: it pushes heroes whom he catches up with
    public Animator animator;
    public Activable onBite;                                // switched on as soon as he has bitten somebody
    public ToggleActivable outrunToggle;                    // while this is on, he falls back off screen
    [AudioEvent] public string clapSound = "", snapSound = "";

    float time, lunge, distanceBehind, pushed;              // seconds since the last bite; units that he has snapped forward; units behind his usual place; seconds that he has pushed heroes
    float markHeight;
    bool hasClapped;

    public override void OnEnabled()
    {
        (time, lunge, distanceBehind, pushed, hasClapped, markHeight) = (0, 0, 2 * visibleWidth, 0, false, height);
        (bite.Active, warningMark.Active, push.Object.Active) = (false, false, true);
    }

    public override void OnFrame()
    {
        if (PauseManager.IsPaused || !PlayerCamera.singleton.Is(out var camera)) return;       // or he would follow the camera when players move it in photo mode
        bool isOutrun = outrunToggle is { activated: true };
        distanceBehind = MathF.Max(0, distanceBehind + (isOutrun ? 2 : -1) * lungeLength * Clock.Delta);
        if (isOutrun) (time, hasClapped) = (0, false);
        time += Clock.Delta;
        float snapsAt = every - LungeTime, bitesUntil = every + BiteTime, left = camera.GetCameraCompPosition().X - camera.ViewportSize.X / 2;
        if (!hasClapped && time > snapsAt - warningTime) ClapShears();
        bool isOut = time > snapsAt && time < bitesUntil;
        if (isOut && !bite.Active) Audio.Fire(snapSound, Object);
        (bite.Active, warningMark.Active) = (isOut, hasClapped && time < bitesUntil);
        lunge = isOut ? MathF.Min(lungeLength, lunge + lungeLength * Clock.Delta / LungeTime) : MathF.Max(0, lunge - lungeLength * Clock.Delta / RetreatTime);
        if (time > bitesUntil + RetreatTime) (time, hasClapped) = (bitesUntil + RetreatTime - every, false);
        Transform.Position = new(left + visibleWidth + lunge - distanceBehind, height, Transform.Position.Z);
        markHeight = Approach(markHeight, RoofHeightAt(left + visibleWidth + lungeLength / 2), WarningMarkSpeed * Clock.Delta);
        warningMark.Transform.Position = new(left + visibleWidth, markHeight, warningMark.Transform.Position.Z);
        if (push.HasAnybody) pushed += Clock.Delta;
        push.Object.Active = pushed < MaxPushTime && !isOutrun;
    }

    // Returns the height of the roof at `x`. Over a gap between two roofs, returns `markHeight`, so that the warning mark stays where it is.
    float RoofHeightAt(float x)
    {
        float roof = float.MaxValue;
        for (float aside = -RoofProbeSpacing; aside <= RoofProbeSpacing; aside += RoofProbeSpacing)
            if (Physics.RayCast(new(x + aside, height + RoofHeightRange), -Vector2.UnitY, 2 * RoofHeightRange, LayerMask.Of(Layers.Ground), out var hit, triggers: false) && hit.Distance > 0)
                roof = MathF.Min(roof, hit.Point.Y);
        return roof < float.MaxValue ? roof : markHeight;
    }

    void ClapShears()
    {
        hasClapped = true;
        animator.Play("Taunt");
        Audio.Fire(clapSound, Object);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (bite.Active && onBite != null && contact.Other.Layer == Layers.PlayerDamageReceiver) onBite.Activate();
    }
}
