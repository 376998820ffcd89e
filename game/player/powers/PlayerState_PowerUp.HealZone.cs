// The hero hovers in a ring that heals, for as long as his power lasts.
public partial class PlayerState_PowerUp
{
    public HealZonePowerUp healZone;                            // moves along with the hero
    public float maxTimeInAir = 3;                              // seconds
    public float ySpeedFactorDuringHealZonePowerUp = 3;
    public float gravityDuringHealZonePowerUp = 2.5f, maxSpeedRatio_GravityInertiaDuringHealZonePowerUp = 0.25f;
    public float powerUpRessourceConsumption = 3;               // points of power a second

    float currentTimeInAirRemaning;
    (float lastGrav, float lastMaxSpeedRatio_GravityInertia)? originalGravity;
    bool healzoneStarted;

    void StartHealZone()
    {
        healzoneStarted = false;
        BeginProtection();
        Fight.SetCanReceiveDamages(false);
        controller.AnimatorPlay("PowerUpOn");
        originalGravity = (controller.customGravity, controller.maxSpeedRatio_GravityInertia);
        (controller.customGravity, controller.maxSpeedRatio_GravityInertia) = (gravityDuringHealZonePowerUp, maxSpeedRatio_GravityInertiaDuringHealZonePowerUp);
        controller.DisabledGravity = true;
        EnableCornerCheck(false);
        currentTimeInAirRemaning = maxTimeInAir;
    }

    void UpdateHealZone()
    {
        if (!healzoneStarted && !leavingPowerUp && IsPowerClipPlaying) OpenHealZone();
        if (healzoneStarted) Fight.AddPowerUpPoint(-powerUpRessourceConsumption * Clock.Delta);
        if (leavingPowerUp)
        {
            Leave();
            return;
        }
        if (IsSpent || holdButton && IsReleased) BeginToLeave();
        else leavingPowerUp = controller.IsAnimatorStateWithTagActive("PowerUpOff");
        if (leavingPowerUp) FadeHealZone();
    }

    void OpenHealZone()
    {
        (healzoneStarted, currentTimeInAirRemaning) = (true, maxTimeInAir);
        if (healZone == null) return;
        healZone.Object.Active = false;                         // switched off first, because the ring may still be fading from its last use
        healZone.Object.Active = true;
    }

    void FadeHealZone()
    {
        if (healzoneStarted && healZone != null) healZone.FadeOut();
    }

    // Runs in physics steps, so that the hero flies equally far at any frame rate.
    void Hover()
    {
        var stick = healzoneStarted ? new Vector2(controller.EnableInputs ? Inputs.data.horizontal : 0, Inputs.data.vertical) : Vector2.Zero;
        if (!healzoneStarted || controller.IsGrounded) currentTimeInAirRemaning = maxTimeInAir;
        controller.DisabledGravity = currentTimeInAirRemaning > 0;
        controller.SemiFlyingMovement(ref currentTimeInAirRemaning, stick.X, stick.Y, LayerGround, ySpeedFactorDuringHealZonePowerUp);
    }

    void EndHealZone()
    {
        if (!leavingPowerUp) FadeHealZone();
        EndProtection();
        Fight.SetCanReceiveDamages(true);
        (controller.DesiredSpeedX, controller.DisabledGravity) = (0, false);
        EnableCornerCheck(true);
        RestoreGravity();
    }

    void RestoreGravity()
    {
        if (originalGravity is { } own) (controller.customGravity, controller.maxSpeedRatio_GravityInertia) = own;
        originalGravity = null;
    }
}
