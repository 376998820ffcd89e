/// The tail is in this state for the whole fight; its attacks are states inside this one.
/// When the tail's life is low enough for the next stage of the fight, the tail ties itself in a knot and drops from above.
public class CentipedeGeneralState : TailState
{
    const float FallHeight = 120, FallTime = 1;                 // units over the place where it lands; seconds

    int currentStepIndex;
    bool startedStepChange;
    Vector2? initialScale;

    FightTail fightTail => tailStatemachine.fightTail;

    public override void Init()
    {
        base.Init();
        (currentStepIndex, startedStepChange) = (0, false);
        initialScale ??= Tail.LocalScale.Flat();
        SetMovementRatios(1);
    }

    public override void Enter()
    {
        Fight.StartFight();
        startedStepChange = false;
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        CheckNewStep();
        CheckRotation();
        if (isActive) base.FixedUpdateState();
    }

    public void CheckNewStep()
    {
        if (startedStepChange)
        {
            if (IsPlaying("StepChange") && ClipProgress >= 0.99f || IsPlaying("MegaAttack")) Fall();
            return;
        }
        int before = currentStepIndex;
        while (currentStepIndex < fightTail.allBossSteps.Length - 1 && fightTail.allBossSteps[currentStepIndex + 1].triggeredAtLifeRatio >= controller.HealthManager.CurrentLifeRatio) currentStepIndex++;
        if (currentStepIndex == before || IsIn(StateNames.Dead)) return;
        controller.DesactivateDamageReceiver(true);
        GoTo(StateNames.FightGeneral);
        controller.AnimatorCrossFade("StepChange", 0.5f);
        SetMovementRatios(10);
        if (controller.AnimationEventHandler.Is(out var clips)) clips.CallLater(nameof(AnimationEventsHandler.SetCanMoveTavikBox), Clock.Step);
        ShowFace("BigHit");
        Switch(tailStatemachine.landingMark, true);
        startedStepChange = true;
    }

    void Fall()
    {
        startedStepChange = false;
        var place = fightTail.megaAttackPosition;
        PlaceAt(place.Position.Flat() + new Vector2(0, FallHeight), place.Angle);
        StateMachine.Run(TavikAnimation.MoveToTarget(Tail, place.Position with { Z = Tail.Position.Z }, FallTime));
        if (Fight.GetAttackSetFromType(EnemyAttackSetType.Special) is not null) Fight.ChooseAttack(-1, (int)EnemyAttackSetType.Special, true);
        GoTo(StateNames.Attack);
    }

    /// Keeps the upper side of the tail on top, whichever way the tail points.
    public void CheckRotation()
    {
        float angle = Angles.Wrap(Tail.Angle);
        float up = angle is > 90 and <= 270 ? -1 : 1;
        var (x, y) = (initialScale.Value.X, up * initialScale.Value.Y);
        if (Tail.LocalScale.Y != y) Tail.LocalScale = new(x, y, 1);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not EnemyStateMachineMessage.HitReceived) return;
        controller.Animator.SetLayerWeight(1, 1);
        controller.Animator.SetTrigger("Hit");
        ShowFace("Hit");
    }

    public override void Exit()
    {
        controller.SetAlwaysFace(false);
        Fight.StopFight();
        base.Exit();
    }
}
