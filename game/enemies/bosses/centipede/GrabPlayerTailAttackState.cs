/// The tail hangs over a hero. After a while it catches whoever is right below it: he must shake himself free, and each blow of a friend helps.
public class GrabPlayerTailAttackState : TailState
{
    const float DIST_FROM_PLAYER_Y = 200, ArrivalDistance = 3;  // units
    const int ShakesPerBlow = 3;                                // shakes that a friend's blow on the tail counts for

    public float damagePerSecondToPlayer = 10;
    public int neededInputCount = 30;                               // shakes
    public float maxLookingForPlayerDuration = 2;                   // seconds
    public float maxXDiffToGrab = 5;                                // units to the side within which it catches a hero
    public float lookForPlayerDistanceY = 20, yplayerOffset = 5;    // units over the hero: while it looks for him; while it holds him
    public float moveToTargetSpeed = 50;                            // units a second
    public float yOffsetRatio = 5;
    public float loosenInterval;                                // each time this many seconds have passed, the held hero needs one shake less to get free; 0: never
    public SceneObject skeletonRenderSeparator;                 // the part of the tail that is drawn in front of a held hero

    Custom2DController playerTarget;
    bool isHolding, playerLiberated, outOfScreenAnimStarted, reachedPlayer, reachedFirstTry, startedAttack;
    float timeSinceStarted, timeSinceLoosened;                  // seconds
    Vector2 initialTarget;

    public override void Init()
    {
        base.Init();
        (playerTarget, isHolding) = (null, false);
        Switch(skeletonRenderSeparator, false);
        Switch(tailStatemachine.grabSign, false);
    }

    public override void GetTransitionParam(object param)
    {
        if (param is Custom2DController hero) playerTarget = hero;
    }

    public override void Enter()
    {
        Listen(CustomMessage.PlayerGrabbedNeededInputLiberation, hero =>
        {
            if (hero is Custom2DController freed && freed == playerTarget) EndAttack();
        });
        Fight.AttackColliderOff();
        Fight.shrugsOffBlows = true;
        (isHolding, playerLiberated, outOfScreenAnimStarted, reachedPlayer, reachedFirstTry, startedAttack, timeSinceStarted) = (false, false, false, false, false, false, 0);
        controller.AnimatorCrossFade("GrabPlayer_BeforeAtttack", 0);
        ShowFace("Attack");
        if (playerTarget == null) EndAttack();
        else
        {
            Switch(tailStatemachine.grabSign, true);
            PlaceAt(playerTarget.GetRigidPosition() + new Vector2(0, DIST_FROM_PLAYER_Y), -90);
            initialTarget = PlaceAbove(playerTarget, lookForPlayerDistanceY);
        }
        base.Enter();
    }

    Vector2 PlaceAbove(Custom2DController hero, float extra) => hero.GetRigidPosition() + new Vector2(0, extra + tailSize + yOffsetRatio * hero.VisualCenterOffset.Y);

    public override void UpdateState()
    {
        if (playerLiberated)
        {
            bool returns = IsPlayingTag("ReturnOutOfScreen");
            if (outOfScreenAnimStarted && !returns)
            {
                GoTo(StateNames.AfterAttack);
                return;
            }
            outOfScreenAnimStarted |= returns;
        }
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        Tail.Angle = -90;
        if (!playerLiberated)
        {
            if (!HasPrey)
            {
                EndAttack();
                return;
            }
            if (!reachedPlayer && !TryHunt()) return;
            if (isHolding && loosenInterval > 0) LoosenGrip();
        }
        base.FixedUpdateState();
    }

    // The tail has nothing to hold if its hero has left the game or has been freed in any way.
    bool HasPrey => playerTarget != null && playerTarget.IsOnAndActive && !playerTarget.IsDead
        && (!isHolding || playerTarget.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded));

    // A hero who does nothing isn't held for ever.
    void LoosenGrip()
    {
        if ((timeSinceLoosened += Clock.Step) < loosenInterval) return;
        timeSinceLoosened = 0;
        playerTarget.SendMessageToStateMachine(PlayerStateMachineMessage.HelpedWhileGrabbed, 1);
    }

    // Returns false when it has changed to another attack.
    bool TryHunt()
    {
        if (startedAttack)
        {
            var over = PlaceAbove(playerTarget, yplayerOffset);
            GoToward(over, 1);
            if (!playerTarget.IsGrounded || Vector2.Distance(Position, over) >= ArrivalDistance) return true;
            reachedPlayer = true;
            controller.AnimatorCrossFade("GrabPlayer_Idle", 1);
        }
        else if (!reachedFirstTry)
        {
            GoToward(initialTarget, 2);
            reachedFirstTry = Vector2.Distance(Position, initialTarget) < ArrivalDistance;
        }
        else if ((timeSinceStarted += Clock.Step) > maxLookingForPlayerDuration)
        {
            startedAttack = true;
            Switch(tailStatemachine.grabSign, false);
            if (FindVictim().Is(out var victim)) Catch(victim);
            else
            {
                StrikeInstead();
                return false;
            }
        }
        return true;
    }

    void GoToward(Vector2 place, float speedRatio)
    {
        var way = place - Position;
        float most = Clock.Step * moveToTargetSpeed * speedRatio;
        Tail.Position = (way.Length() <= most ? place : Position + most * Unit(way)).WithZ(Tail.Position.Z);
    }

    Custom2DController FindVictim()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && !hero.isTransformation && !hero.Fight.blockEveryThing && MathF.Abs(hero.GetRigidPosition().X - Position.X) < maxXDiffToGrab) return hero;
        return null;
    }

    void Catch(Custom2DController victim)
    {
        (playerTarget, isHolding, Fight.shrugsOffBlows, timeSinceLoosened) = (victim, true, false, 0);
        victim.stateMachine.TransitionTo(StateNames.GrabbedInputNeeded, new GrabbedNeedInputParam { type = InputNeededType.MoveStick, neededInputsCount = neededInputCount, damagePerSecond = damagePerSecondToPlayer });
        Switch(skeletonRenderSeparator, true);
        controller.AnimatorCrossFade("GrabPlayer", 0.1f);
        ShowFace("Player Hit");
    }

    void StrikeInstead()
    {
        Fight.ChooseAttack(-1, (int)EnemyAttackSetType.OtherSide, true);
        controller.CurrentXAnimMovementRatio = Fight.CurrentEnemyAttack.movementRatioX + lookForPlayerDistanceY / 10;
        controller.CurrentYAnimMovementRatio = Fight.CurrentEnemyAttack.movementRatioY + lookForPlayerDistanceY / 10;
        GoTo(StateNames.Attack);
    }

    void EndAttack()
    {
        if (playerLiberated) return;
        playerLiberated = true;
        Switch(skeletonRenderSeparator, false);
        Switch(tailStatemachine.grabSign, false);
        controller.AnimatorCrossFade("PlayerLiberation", 0.1f);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is EnemyStateMachineMessage.HitReceived && isHolding && playerTarget != null) playerTarget.SendMessageToStateMachine(PlayerStateMachineMessage.HelpedWhileGrabbed, ShakesPerBlow);
    }

    /// However the state ends, a caught hero is let go.
    public override void Exit()
    {
        if (isHolding && playerTarget != null) playerTarget.SendMessageToStateMachine(PlayerStateMachineMessage.PlayerReleasedFromGrab, null);
        (playerTarget, isHolding, Fight.shrugsOffBlows) = (null, false, false);
        Switch(skeletonRenderSeparator, false);
        Switch(tailStatemachine.grabSign, false);
        base.Exit();
    }
}

/// The same grab under another name.
public class GrabPlayerTailAttackStateV2 : GrabPlayerTailAttackState;
