/*
 * Each frame, `UpdateState` advances one of three phases: `Leave` plays the first clip and begins
 * the absence, `StayAway` waits, moves the character and ends the absence, and `HasReappeared`
 * waits for the last clip before `stateToGoAtEnd` takes over. The four flags record how far this
 * has come, and `timeSinceTeleport` starts again from zero when the character vanishes and when it
 * returns. Meanwhile `FixedUpdateState` holds the absence in each physics step.
 */
using RaskoToTavikLib;

/// A character vanishes, and appears again somewhere around the nearest hero. Works for all characters.
public class TeleportRandomState : State
{
    const float ClipEnd = 0.95f;
    const float LongestWaitForClip = 1;                         // seconds
    const int Tries = 50;

    /// <summary>
    /// One slot is enough, because `IsFree` only asks whether the count is zero.
    /// </summary>
    static readonly Collider[] inTheWay = new Collider[1];

    public float waitBeforeTeleport = 1, timeHidden = 1.5f;         // seconds
    public float minDistFromPlayer = 25, maxDistFromPlayer = 35;    // units
    public string teleportInAnim = "", teleportOutAnim = "";
    public ClipPlayer otherAnim;                                // plays clips on another object, which isn't hidden with the character
    public string otherAnimHide = "", otherAnimShow = "";
    [StateName] public string stateToGoAtEnd = StateNames.NormalMovement;

    readonly Absence absence = new();
    Custom2DController controller;
    bool startedTeleportInAnim, startedTeleport, teleportedOut, startedTeleportOutAnim;
    float timeSinceTeleport;                                    // seconds

    /// <summary>
    /// Without a `customAnimator`, the character counts as on screen, so its clips are waited for.
    /// </summary>
    bool IsOnScreen => controller.customAnimator == null || controller.customAnimator.visible;

    public override void Init()
    {
        controller = StateMachine.controller;
        absence.Reset();
        base.Init();
    }

    public override void Enter()
    {
        if (controller.FightE.Is(out var fight)) fight.AttackColliderOff();
        if (controller.Ai2DController.Is(out var walker)) walker.StandStill();
        // The holder keeps a single state object, so flags left from the last teleport would skip
        // phases.
        startedTeleportInAnim = startedTeleport = teleportedOut = startedTeleportOutAnim = false;
        timeSinceTeleport = 0;
        base.Enter();
    }

    public override void UpdateState()
    {
        timeSinceTeleport += Clock.Delta;
        if (!startedTeleport) Leave();
        else if (!teleportedOut) StayAway();
        else if (HasReappeared())
        {
            StateMachine.TransitionTo(stateToGoAtEnd);
            return;
        }
        base.UpdateState();
    }

    // Off screen, the character vanishes without its clip.
    void Leave()
    {
        if (timeSinceInState <= waitBeforeTeleport) return;
        if (IsOnScreen && !TryFinishClip(teleportInAnim, ref startedTeleportInAnim, timeSinceInState - waitBeforeTeleport)) return;
        (startedTeleport, timeSinceTeleport) = (true, 0);
        absence.Begin(controller);
        PlayOnOtherAnimator(otherAnimHide);
    }

    /// <summary>
    /// Called each frame until it returns true. It asks for the clip until the animator reports it
    /// as playing; only from then on does a clip that isn't playing count as finished. A clip that
    /// hasn't begun after `LongestWaitForClip` is given up, so that it can't hold the character
    /// here.
    /// </summary>
    bool TryFinishClip(string clip, ref bool started, float waited)
    {
        bool plays = controller.IsAnimatorStateWithNameActive(clip);
        if (started) return !plays || controller.GetAnimatorStateTime(false) > ClipEnd;
        if (!(started = plays)) controller.AnimatorPlay(clip);
        return !started && waited > LongestWaitForClip;
    }

    void StayAway()
    {
        if (timeSinceTeleport <= timeHidden) return;
        (teleportedOut, timeSinceTeleport) = (true, 0);
        // Without a manager or a hero, the absence ends with no move.
        if (EnemiesManager.singleton.Is(out var manager) && RaskoToTavikGeometry.GetClosestController(manager.playersList, controller.GetPosition()).Is(out var hero))
            absence.MoveTo(ChoosePlace(hero.GetRigidPosition()));
        absence.End();
        controller.AnimatorPlay(teleportOutAnim);
        PlayOnOtherAnimator(otherAnimShow);
    }

    Vector2 ChoosePlace(Vector2 hero)
    {
        // With the hero at (100, 0), half a turn and 30 units give (70, 0). If all tries fail, the
        // character's current position is used.
        for (int i = 0; i < Tries; i++)
        {
            var (sin, cos) = MathF.SinCos(Dice.Shared.Float(0, MathF.Tau));
            var place = hero + new Vector2(cos, sin) * Dice.Shared.Float(minDistFromPlayer, maxDistFromPlayer);
            if (PlayerCamera.IsInCamera(place.WithZ(0)) && IsFree(place, hero)) return place;
        }
        return controller.GetRigidPosition();
    }

    // Whether there is room for the character. No ground may lie between it and the hero, or it might come back below the floor. Its feet may touch the ground.
    bool IsFree(Vector2 place, Vector2 hero)
    {
        var (middle, ground) = (controller.VisualCenterOffset, LayerMask.Of(controller.groundLayer));
        // If the middle is 5 units above the feet, the radius is 4.5, so the circle ends 0.5 above
        // them.
        return Physics.OverlapCircle(place + middle, 0.9f * float.Max(middle.Y, 1), ground, inTheWay) == 0 && !Physics.LineCast(hero + middle, place + middle, ground, out _);
    }

    bool HasReappeared() => !IsOnScreen && timeSinceTeleport > 0.1f || TryFinishClip(teleportOutAnim, ref startedTeleportOutAnim, timeSinceTeleport);

    void PlayOnOtherAnimator(string clip)
    {
        if (otherAnim != null && !string.IsNullOrEmpty(clip)) otherAnim.Play(clip);
    }

    public override void FixedUpdateState()
    {
        absence.Hold();
        if (!controller.IsDead) base.FixedUpdateState();
    }

    public override void Exit()
    {
        // Needed when the state is left while the character is hidden; after a full teleport this
        // is a second call.
        absence.End();
        base.Exit();
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
