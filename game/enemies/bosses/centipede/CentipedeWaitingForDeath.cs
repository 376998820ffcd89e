/// The tail has nothing left, and lies down. Now all heroes must pull at it together, or it gets up once more.
public class CentipedeWaitingForDeath : TailState
{
    const float FallHeight = 100, ArrivalDistance = 1;          // units over its resting place from which it falls; units within which it has arrived there
    const float RegainedLifeRatio = 0.2f;                       // share of the tail's life that it gets back if the heroes fail

    public int actionNeededDuringKilling;                           // one of `ActionId`
    public float maxTimeToReact = 3, timeToLaunchInputNeeded = 2;   // seconds within which the heroes must pull; seconds until they are asked to
    public int numberOfNeededInputs = 3;
    public Transform nearlyDeadPos, zoomTarget;
    public Vector3 zoomTargetOffset;
    public float zoomSpeed = 1, zoomZValue = 10;
    public Activable cinematicToLaunchOnDeath, lockCamToDesactivate;

    bool playerFailed, startedFalling, startedCoroutine;

    public override void Enter()
    {
        controller.IsDead = true;
        controller.AnimatorCrossFade("NearlyDead_GetOff", 0.3f);
        controller.DesactivateDamageReceiver(true);
        Fight.AttackColliderOff();
        Body.Velocity = Vector2.Zero;
        (playerFailed, startedFalling, startedCoroutine) = (false, false, false);
        Switch(tailStatemachine.landingMark, false);
        ShowFace("Tired");
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (playerFailed && (IsPlaying("StepChange") && ClipProgress >= 0.99f || IsPlaying("MegaAttack")))
        {
            GetUp();
            return;
        }
        if (!startedCoroutine && !playerFailed) LieDown();
        base.FixedUpdateState();
    }

    void GetUp()
    {
        controller.ActivateDamageReceiver();
        playerFailed = false;
        var place = tailStatemachine.fightTail.megaAttackPosition;
        PlaceAt(place.Position.Flat(), place.Angle);
        GoTo(StateNames.Attack);
    }

    void LieDown()
    {
        var bed = nearlyDeadPos.Position.Flat() + new Vector2(0, tailSize);
        if (!startedFalling)
        {
            if (!IsPlaying("NearlyDead_GetCloser") && !(IsPlaying("NearlyDead_GetOff") && ClipProgress > 0.99f)) return;
            startedFalling = true;
            PlaceAt(bed + new Vector2(0, FallHeight), nearlyDeadPos.Angle);
        }
        if (Vector2.Distance(Position, bed) >= ArrivalDistance)
        {
            Tail.Angle = nearlyDeadPos.Angle;
            MoveToward(bed, 3);
            return;
        }
        startedCoroutine = true;
        controller.AnimatorCrossFade("NearlyDead_Idle", 0.3f);
        controller.Run(StartDeathEvent());
    }

    IEnumerator<Wait> StartDeathEvent()
    {
        yield return Wait.Seconds(timeToLaunchInputNeeded);
        yield return Wait.Until(static () => PlayerNetSpawner.PlayedHeroes.Count > 0);      // beaten heroes couldn't press anything
        if (!isActive) yield break;
        EventManager.SendMessage(new InputNeededFromEveryOne_Parameters
        {
            actionNeeded = actionNeededDuringKilling,
            maxTimeToReact = maxTimeToReact,
            numberOfInputsNeeded = numberOfNeededInputs,
            toRunIfSuccess = PlayersSuccess,
            toRunIfFail = PlayersFail,
        }, CustomMessage.InputFromEveryOneNeeded);
        FightZoom.PerformZoom(zoomTarget, zoomTargetOffset, zoomSpeed, zoomZValue, 999, null);
    }

    public void PlayersSuccess()
    {
        FightZoom.StopZoom();
        Activable.Set(lockCamToDesactivate, false);
        Activable.Set(cinematicToLaunchOnDeath, true);
        TavikUtility.RunAfter(controller.DestroySelf, 1);
    }

    public void PlayersFail()
    {
        controller.IsDead = false;
        controller.HealthManager.ApplyHeal(controller.HealthManager.maxLife * RegainedLifeRatio);
        playerFailed = true;
        FightZoom.StopZoom();
        ShowFace("Idle");
        controller.AnimatorCrossFade("StepChange", 0.3f);
        Switch(tailStatemachine.landingMark, true);
    }

    public override void Exit()
    {
        (startedFalling, startedCoroutine) = (false, false);
        controller.ActivateDamageReceiver();
        FightZoom.StopZoom();
        base.Exit();
    }
}
