using static MobileInputParam.OverrideStickParam;

// Yestin aims the paper swallow and lets it fly.
public partial class YestinSpecificTrigger
{
    protected override bool AsksForPress => base.AsksForPress || initDone && !throwDone;

    void Aim(PlayerControllerCustom user)
    {
        if (!initDone) Init(user);
        timeSinceInit += Clock.Delta;
        UpdateDirection(user);
        if (spawnedToThrown != null) StopSwallowAt(toThrowSpawnPos.Position);
        if (user.PlayerInput is { } player && (player.Pressed(actionNeeded) || timeSinceInit > MinHoldTime && player.Released(actionNeeded))) Throw();
    }

    void Init(PlayerControllerCustom user)
    {
        (initDone, timeSinceInit) = (true, 0);
        toRotate.Object.Active = true;
        user.stateMachine.TransitionTo(StateNames.Puppet);
        user.AnimatorPlay(startAnim);
        user.ActivateDamageReceiver();
    }

    void UpdateDirection(PlayerControllerCustom user)
    {
        if (user.PlayerInput is not { } player) return;
        angle = MovementUtility.Aiming(player.Axis(ActionId.Move_Vertical), player.Axis(ActionId.Move_Horizontal), angle, user, true);
        toRotate.Rotation = Angles.PlaneRotation(angle - 90);
        if (spawnedToThrown != null) spawnedToThrown.Transform.Rotation = Angles.PlaneRotation(angle);
    }

    void Throw()
    {
        (throwDone, timeSinceThrow) = (true, 0);
        Exit();
        if (paperSwallow == null) return;
        paperSwallow.Throw(Angles.ToDirection(angle));
        Audio.Fire(soundOnThrow, Object, "YestinSpecificTrigger soundOnThrow ");
    }

    // Yestin watches the swallow fly for a moment. Then the player can steer Yestin again.
    void Exit()
    {
        MobileSpecialInputHandler.ApplyAimMode(controllerTrigger, ActionType.Normal);
        toRotate.Object.Active = false;
        if (!controllerTrigger.Is(out var user)) return;
        user.AnimatorPlay(stopAnim);
        user.Run(() =>
        {
            if (user.IsDead) return;
            user.ResetBehavior(false, true, false);
            ReleaseUser();
        }, ControlDelay);
    }
}
