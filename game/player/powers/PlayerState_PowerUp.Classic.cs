// One great attack that ends by itself.
public partial class PlayerState_PowerUp
{
    const float ClassicClipEnd = 0.9f;                          // share of the clip

    public bool noGravity = true;                               // the hero hangs in the air during the attack

    void StartClassic()
    {
        SpendPowerAndPlayClip();
        StartAttack();
        Fight.StartPowerUpFx();
    }

    void UpdateClassic()
    {
        if (noGravity) (controller.RigidB2D.Velocity, controller.NoGravityNextFrame) = (Vector2.Zero, true);
        if (IsClipOver(ClassicClipEnd)) Finish();
    }

    void HandleClassicMessage(PlayerStateMachineMessage message)
    {
        if (message == PlayerStateMachineMessage.PowerUpFxStarted)
        {
            Fight.StartPowerUpFx();
            Animate(false);
        }
        else if (message == PlayerStateMachineMessage.StartCinematic)
        {
            Fight.ClearLastAttackFXs();
            FxSpawner.SpawnFx(GlobalFxReferences.Current.cutPowerUp, controller, null);
            controller.AnimatorPlay("NoPowerUp");
            Finish();
        }
    }

    void EndClassic()
    {
        EndAttack();
        Fight.TurnOffAllPowerUpFx();
        if (noGravity && !controller.IsGrounded) controller.AvailableJumps = controller.AvailableAirDash = 0;
    }
}
