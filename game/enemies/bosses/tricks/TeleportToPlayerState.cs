/// The first blow carries the boss through the floor. With the second one, it comes up under the nearest hero.
public class TeleportToPlayerState : EnemyStrikeState
{
    /// <summary>
    /// The order matters: `FixedUpdateState` adds one to get from each "Before" value to its
    /// attack.
    /// </summary>
    public enum SubState { BeforeStateAttack = 0, FirstAttack = 1, Hiden = 2, BeforeSecondAttack = 3, SecondAttack = 4, AfterSecondAttack = 5 }

    const float GroundSearchRange = 100;                        // units below the hero in which ground is searched

    public float timeBetweenTeleportInAndOut = 1.5f;            // seconds below the ground
    public float yOffsetFromGroundRepop = 10;                   // units: how deep below the ground the boss starts to come up
    public EnemyAttackSetType attackSetIn, attackSetOut;
    public int attackIndexIn, attackIndexOut;
    public float ratioAnimReactivateCols = 0.5f;                // share of the second attack's clip after which the boss gets back its gravity and its colliders

    readonly Absence absence = new();
    /// <summary>
    /// Advances only in `Hiden`, and starts from zero each time the boss vanishes.
    /// </summary>
    float timeSinceTeleported;                                  // seconds
    Vector2 positionBeforeTeleport;
    bool colsReactivated;

    public SubState subState { get; private set; }

    bool IsPlayingAttack => IsPlayingTag("Attack") || IsPlaying("Attack");

    public override void Init()
    {
        base.Init();
        absence.Reset();
    }

    public override void Enter()
    {
        SaveMovementRatios();
        (subState, timeSinceTeleported, colsReactivated) = (SubState.BeforeStateAttack, 0, false);
        // The colliders stay off until `LandAgain` or `Exit`, so that the floor doesn't stop the
        // boss on its way down or up.
        controller.EnableAllPhysCol(false);
        Strike(attackIndexIn, attackSetIn);
        base.Enter();
    }

    void Strike(int index, EnemyAttackSetType set)
    {
        Fight.ChooseAttack(index, (int)set, true);
        Fight.InitAttack(true);
    }

    public override void UpdateState()
    {
        TeleportIfNeeded();
        if (subState is SubState.FirstAttack or SubState.SecondAttack)
        {
            EnableRootMotion();
            FollowMovementCurves();
        }
        if (subState == SubState.SecondAttack)
        {
            // `SecondAttack` is entered only once the clip has been seen playing, so a clip that
            // isn't playing now has ended.
            if (!IsPlayingAttack)
            {
                GoTo(StateNames.AfterAttack);
                return;
            }
            if (ClipProgress > ratioAnimReactivateCols) LandAgain();
        }
        base.UpdateState();
    }

    void TeleportIfNeeded()
    {
        // The place where the first blow ended is kept, because `ComeUp` falls back on it.
        if (subState == SubState.FirstAttack && !IsPlayingAttack)
        {
            (positionBeforeTeleport, timeSinceTeleported, subState) = (Body.Position, 0, SubState.Hiden);
            absence.Begin(controller);
        }
        else if (subState == SubState.Hiden && (timeSinceTeleported += Clock.Delta) > timeBetweenTeleportInAndOut) ComeUp();
    }

    void ComeUp()
    {
        // With ground at height 0 below the hero and the default offset, the boss starts at height
        // -10, straight under him. Without a hero, or without ground within `GroundSearchRange`,
        // it returns to where it vanished.
        absence.MoveTo(controller.ClosestHero.Is(out var hero) && Physics.RayCast(hero.GetRigidPosition(), -Vector2.UnitY, GroundSearchRange, LayerGround, out var ground)
            ? ground.Point - new Vector2(0, yOffsetFromGroundRepop) : positionBeforeTeleport);
        absence.End();
        Strike(attackIndexOut, attackSetOut);
        subState = SubState.BeforeSecondAttack;
    }

    void LandAgain()
    {
        // `UpdateState` calls this each frame once the clip is far enough. The flag lets the
        // colliders be switched on once, and also makes `FixedUpdateState` stop suppressing
        // gravity.
        if (colsReactivated) return;
        colsReactivated = true;
        controller.EnableAllPhysCol(true);
    }

    public override void FixedUpdateState()
    {
        absence.Hold();
        // After `Strike`, the clip may not be playing yet. It is asked for in each step until it
        // is; without this wait, `UpdateState` would take a clip that hasn't begun for one that
        // has ended.
        if (subState is SubState.BeforeStateAttack or SubState.BeforeSecondAttack)
        {
            if (IsPlayingAttack) subState++;
            else controller.AnimatorPlay("Attack");
        }
        // Asked for again in each step, as it covers only the next frame.
        if (!colsReactivated) controller.NoGravityNextFrame = true;
        else if (!IsIn(StateNames.Base)) controller.HandleGravity(controller.groundLayer, true);    // the state `Base` handles gravity itself
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        // The state can be left in any phase, even hidden or before `LandAgain`, so the absence,
        // the gravity and the colliders are all restored here.
        absence.End();
        controller.NoGravityNextFrame = false;
        controller.EnableAllPhysCol(true);
        Fight.EndOfAttack();
        base.Exit();
    }

    /// <summary>
    /// A stun is refused from the first blow to the last, even while the boss is below the ground.
    /// </summary>
    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
