/// Between two attacks the tail is out of sight, and chooses the next.
public class FightTail : TailState
{
    public CentipedeStep[] allBossSteps = [];                   // in the order of the fight
    public Transform megaAttackPosition;

    public CentipedeStep currentStep { get; set; }

    readonly CentipedeLottery<CentipedeBossAttackType> lottery = new();
    float nextAttackWaitTime, attackWaitTime;                   // seconds
    CentipedeBossAttackType nextAttakType;
    bool mustStrike;

    public override void Init()
    {
        base.Init();
        (currentStep, nextAttackWaitTime, nextAttakType, mustStrike) = (null, 1, CentipedeBossAttackType.none, false);
        lottery.ForgetExcludedAttack();
    }

    public override void Enter()
    {
        float life = controller.HealthManager.CurrentLifeRatio;
        currentStep = Array.FindLast(allBossSteps, step => step.triggeredAtLifeRatio >= life) ?? currentStep;
        controller.ActivateDamageReceiver();
        PlaceAt(tailStatemachine.invisiblePosition.Position.Flat(), 0);
        Fight.SetFightZoneTarget(null);
        controller.ResetTarget();
        attackWaitTime = nextAttackWaitTime;                    // the pause that the previous attack asks for
        if (currentStep is not null && lottery.Draw(currentStep.attacksAndRatio, each => !mustStrike || each.type == CentipedeBossAttackType.NormalAttack) is { } drawn)
            (nextAttakType, nextAttackWaitTime, mustStrike) = (drawn.type, drawn.waitTimeAfterAttack / currentStep.generalSpeed, drawn.strikeFollows);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (PlayerNetSpawner.SpawnedPlayers.Count == 0) return;
        switch (nextAttakType)
        {
            case CentipedeBossAttackType.NormalAttack: Strike(); break;
            case CentipedeBossAttackType.GrabPlayer: Grab(); break;
            case CentipedeBossAttackType.SpawnLittleEnemies: VisibilityUtility.OmnipotentAttackPlayerCheck(controller, ref attackWaitTime, StateNames.SpawnEnemies, null); break;
            case CentipedeBossAttackType.SpitPoison: VisibilityUtility.OmnipotentAttackPlayerCheck(controller, ref attackWaitTime, StateNames.SpitPoison, null); break;
        }
        base.FixedUpdateState();
    }

    // Strikes from the left or the right, at random.
    void Strike()
    {
        var side = Dice.Shared.Chance(0.5f) ? EnemyAttackSetType.OtherSide : EnemyAttackSetType.Normal;
        int attacks = Fight.GetAttackSetFromType(side)?.attacks.Length ?? 0;
        VisibilityUtility.OmnipotentAttackPlayerCheck(controller, ref attackWaitTime,
            new AttackStateParam { attackIndex = Dice.Shared.Int(0, attacks), attackSetIndex = (int)side, randomChoose = true }, StateNames.BeforeAttack);
    }

    void Grab()
    {
        if (controller.Heroes.Count == 0) return;
        var hero = controller.Heroes[Dice.Shared.Int(0, controller.Heroes.Count)];
        if (hero != null && hero.IsGrounded) VisibilityUtility.OmnipotentAttackPlayerCheck(controller, ref attackWaitTime, StateNames.GrabPlayerTailAttackState, hero);
    }
}
