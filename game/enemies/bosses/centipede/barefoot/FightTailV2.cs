/// Between two attacks, the Centipede looks where heroes stand and chooses the next attack.
public class FightTailV2 : EnemyState
{
    const float TurnDistance = 6;                               // units from his middle beyond which he turns to a hero

    public CentipedeStepV2[] allBossSteps = [];
    public TailAttackStateV2.AttackTypeAndZone[] attackZones = [];

    readonly CentipedeLottery<CentipedeBossAttackTypeV2> lottery = new();
    CentipedeStepV2 currentStep;
    CentipedeGeneralStateV2 generalState;
    SpawnLavaMonstersTailV2 spawnLavaState;
    float nextAttackWaitTime, attackWaitTime;                   // seconds
    CentipedeBossAttackTypeV2 nextAttakType;
    int nextNormalAttackIndex;                                  // index of the zone to strike; -1 for none
    bool nextStateIsTired;
    Func<CentipedeAttackOption<CentipedeBossAttackTypeV2>, bool> isAvailable;

    public override void Init()
    {
        base.Init();
        isAvailable ??= IsAvailable;
        spawnLavaState = StateMachine.GetState(StateNames.SpawnLavaMonsters) as SpawnLavaMonstersTailV2;
        generalState = StateMachine.GetState(StateNames.FightGeneral) as CentipedeGeneralStateV2;
        (nextAttackWaitTime, nextStateIsTired) = (1, false);
        lottery.ForgetExcludedAttack();
    }

    public void ForceNextStateTired() => nextStateIsTired = true;

    public override void Enter()
    {
        currentStep = allBossSteps[generalState.currentStepIndex];
        Fight.SetFightZoneTarget(null);
        controller.ResetTarget();
        StateMachine.Transform.Angle = 0;
        base.Enter();
        if (nextStateIsTired) GoTired();
        else
        {
            attackWaitTime = nextAttackWaitTime;
            CheckNextAttack();
        }
    }

    void GoTired()
    {
        nextStateIsTired = false;
        GoTo(StateNames.Tired);
    }

    public void CheckNextAttack()
    {
        (nextNormalAttackIndex, nextAttakType) = (-1, CentipedeBossAttackTypeV2.none);
        if (lottery.Draw(currentStep.attacksAndRatio, isAvailable) is { } drawn) (nextAttakType, nextAttackWaitTime) = (drawn.type, drawn.waitTimeAfterAttack / currentStep.generalSpeed);
    }

    bool IsAvailable(CentipedeAttackOption<CentipedeBossAttackTypeV2> attack) => attack.type switch
    {
        CentipedeBossAttackTypeV2.SpawnLavaMonsters => spawnLavaState.CountLiving() <= spawnLavaState.maxLavaMonsterCountInMap,
        CentipedeBossAttackTypeV2.NormalAttack => (nextNormalAttackIndex = CheckNormalAttackZones()) != -1,
        _ => true,
    };

    /// Returns the zone of the first hero who stands in one, or -1. A single hero who has just come back doesn't count, because nothing could hurt him.
    public int CheckNormalAttackZones()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead || hero.IsSheltered && PlayerNetSpawner.SpawnedPlayers.Count == 1) continue;
            for (int i = 0; i < attackZones.Length; i++)
                if (attackZones[i].zone.Contains(hero.GetRigidPosition())) return i;
        }
        return -1;
    }

    public override void FixedUpdateState()
    {
        if (PlayerNetSpawner.SpawnedPlayers.Count == 0) return;
        FaceHero(PlayerNetSpawner.SpawnedPlayers[0]);
        switch (nextAttakType)
        {
            case CentipedeBossAttackTypeV2.none: CheckNextAttack(); break;
            case CentipedeBossAttackTypeV2.NormalAttack: Stamp((int)attackZones[nextNormalAttackIndex].type); break;
            case CentipedeBossAttackTypeV2.SpawnLittleEnemies: GoWhenDue(StateNames.SpawnEnemies); break;
            case CentipedeBossAttackTypeV2.SpitPoison: GoWhenDue(StateNames.SpitPoison); break;
            case CentipedeBossAttackTypeV2.SpawnLavaMonsters: GoWhenDue(StateNames.SpawnLavaMonsters); break;
        }
        base.FixedUpdateState();
    }

    // Turns him to the hero, but only while he waits: during an attack, his foot would swing over to the other side with him.
    void FaceHero(Custom2DController hero)
    {
        if (hero == null || hero.IsDead || !IsPlaying("Idle")) return;
        float way = hero.GetRigidPosition().X - Position.X;
        if (MathF.Abs(way) > TurnDistance && way * controller.GetSpriteDirection() < 0) controller.FlipCharacter(true);
    }

    void GoWhenDue(string state) => VisibilityUtility.OmnipotentAttackPlayerCheck(controller, ref attackWaitTime, state, null);

    void Stamp(int where)
    {
        Fight.ChooseAttack(where, 0, true);
        VisibilityUtility.OmnipotentAttackPlayerCheck(controller, ref attackWaitTime, new AttackStateParam { attackIndex = where, attackSetIndex = 0, randomChoose = true }, StateNames.Attack);
    }
}
