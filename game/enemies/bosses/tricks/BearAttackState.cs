/// A round of two blows: the boss strikes, slowly follows the hero in front of it, strikes again, and is dizzy after that.
/// A boss that otherwise blocks everything can only be hurt while it is dizzy.
public class BearAttackState : DisguisedStrikeState
{
    public enum SubState { BeforeStateAttack = 0, FirstAttack = 1, MoveToPlayer = 2, BeforeSecondAttack = 3, SecondAttack = 4, Stun = 5, AfterStun = 6 }

    const float ClipEnd = 0.95f;

    public EnemyAttackSetType attackSetIn, attackSetOut;        // its first blow; its second
    public int attackIndexIn, attackIndexOut;
    public float minDistToPlayerToAttackOut = 20;               // units to a hero within which it strikes again, however high he is
    public float maxTimeWalkingTowardsPlayer = 5;               // seconds after which it strikes again anyway
    public string animStateStun = "", outOfStunAnim = "";
    public float stunDuration = 3;                              // seconds
    public OverrideAnim[] overrideAnimsToApply;                 // clips that replace the usual ones from the first blow to the end of the second
    public float runSpeedRatio = 0.5f;

    bool animOverrided, wasBlockingEveryThing;
    float timeSinceWalkingTowardsPlayer, timeSinceStun;         // seconds
    float normalRunSpeed, normalMaxRunSpeedX;

    public SubState subState { get; private set; }

    public override void Enter()
    {
        SaveMovementRatios();
        (subState, timeSinceWalkingTowardsPlayer, timeSinceStun, animOverrided) = (SubState.BeforeStateAttack, 0, 0, false);
        wasBlockingEveryThing = Fight.blockEveryThing;
        (normalRunSpeed, normalMaxRunSpeedX) = (controller.runSpeed, controller.maxRunSpeedX);
        (controller.runSpeed, controller.maxRunSpeedX) = (normalRunSpeed * runSpeedRatio, normalMaxRunSpeedX * runSpeedRatio);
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
        if (subState == SubState.AfterStun && IsOver(outOfStunAnim))
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        ChangeSubState();
        if (subState is SubState.FirstAttack or SubState.SecondAttack) FollowAllCurves();
        base.UpdateState();
    }

    void ChangeSubState()
    {
        switch (subState)
        {
            case SubState.BeforeStateAttack when HasAttackBegun():
                Disguise(true);
                subState = SubState.FirstAttack;
                break;
            case SubState.FirstAttack when !IsPlayingAttack:
                Fight.EndOfAttack();
                RestoreGravity();
                subState = SubState.MoveToPlayer;
                break;
            case SubState.MoveToPlayer:
                timeSinceWalkingTowardsPlayer += Clock.Delta;
                if (!HasReachedSomebody() && timeSinceWalkingTowardsPlayer <= maxTimeWalkingTowardsPlayer) break;
                Strike(attackIndexOut, attackSetOut);
                subState = SubState.BeforeSecondAttack;
                break;
            case SubState.BeforeSecondAttack when HasAttackBegun():
                subState = SubState.SecondAttack;
                break;
            case SubState.SecondAttack when !IsPlayingAttack || ClipProgress > ClipEnd:
                BecomeDizzy();
                break;
            case SubState.Stun:
                StayDizzy();
                break;
        }
    }

    bool IsPlayingAttack => IsPlayingTag("Attack") || IsPlaying("Attack");

    bool HasAttackBegun()
    {
        if (!IsPlayingAttack) controller.AnimatorPlay("Attack");
        return IsPlayingAttack;
    }

    bool IsOver(string clip) => !IsPlaying(clip) || ClipProgress > ClipEnd;

    // If no hero is in front of the boss, it walks towards one behind it. It strikes only at heroes in front of it.
    bool HasReachedSomebody()
    {
        var heroes = controller.Heroes;
        if (heroes.Count == 0) return false;
        int nearest = RaskoToTavikLib.RaskoToTavikGeometry.GetControllerIndexClosestAndInGoodDirection(heroes, Position.WithZ(0), controller.GetSpriteDirection());
        if (!heroes[nearest].Is(out var goal)) return false;
        var place = goal.GetTransformPosition().Flat();
        controller.SetTarget(place);
        controller.SetFaceTarget(place);
        return Faces(place.X) && MathF.Abs(place.X - Position.X) < minDistToPlayerToAttackOut;
    }

    void BecomeDizzy()
    {
        controller.AnimatorPlay(animStateStun);
        Fight.EndOfAttack();
        Fight.blockEveryThing = false;
        controller.StandStill();
        controller.CanChooseToMove = false;
        RestoreGravity();
        Disguise(false);
        subState = SubState.Stun;
    }

    void StayDizzy()
    {
        timeSinceStun += Clock.Delta;
        if (timeSinceStun <= stunDuration)
        {
            if (!IsPlaying(animStateStun) && !IsPlayingTag("Hit")) controller.AnimatorPlay(animStateStun); // a hit clip may finish first, so that players see the blow hurt it
            return;
        }
        controller.AnimatorPlay(outOfStunAnim);
        if (!IsPlaying(outOfStunAnim)) return;
        Fight.blockEveryThing = wasBlockingEveryThing;
        subState = SubState.AfterStun;
    }

    void Disguise(bool on)
    {
        if (on == animOverrided) return;
        animOverrided = on;
        if (on) OverrideAnims(overrideAnimsToApply);
        else RevertAnims(overrideAnimsToApply);
    }

    public override void Exit()
    {
        (controller.runSpeed, controller.maxRunSpeedX) = (normalRunSpeed, normalMaxRunSpeedX);
        Fight.EndOfAttack();
        RestoreGravity();
        Disguise(false);
        Fight.blockEveryThing = wasBlockingEveryThing;
        base.Exit();
    }
}
