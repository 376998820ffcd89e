// After a jump in the air, holding the button lets it sail down slowly.
public partial class Custom2DController
{
    const float LongGlide = 200;                                // units that are worth an achievement

    bool gliding, needsetGlidPos = true;
    float glidingCD;                                            // seconds until it may glide again
    float beginGlidPosX, endGlidPosX;

    public bool IsGliding => gliding;

    public float GetGlidingDistance() => MathF.Abs(endGlidPosX - beginGlidPosX);

    public void SetGlinding(bool glide) => gliding = glide;

    /// Stops gliding for some seconds.
    public void SetGlindingCD(float cd)
    {
        if (cd <= 0) return;
        gliding = false;
        glidingCD = cd;
    }

    void ShowGliding(bool glides)
    {
        if (Animator != null && Animator.Object.ActiveInHierarchy) Animator.SetBool(AnimToHashCode.gliding, glides);
    }

    void StopGliding()
    {
        ShowGliding(false);
        gliding = false;
    }

    // Answers whether it glides.
    bool UpdateGlide(bool hold)
    {
        movingGroundIntertiaJumpRatio = 0;
        RunSpeedModifiedByJumpRatio = 1;
        if (IsGrounded || glidingCD > 0 || CurrentJump is not { canGlide: true } || !IsAbilityAvailable(AbilityType.DoubleJump))
        {
            StopGliding();
            return false;
        }
        if (!hold || CurrentStateInfo.IsTag("Hit"))
        {
            StopGliding();
            EndJump();
            return false;
        }
        ShowGliding(true);
        gliding = true;
        if (PlayerController != null) endGlidPosX = PlayerController.GetPosition().X;
        if (needsetGlidPos && !GetIsPlayerIA() && GetGlidingDistance() > LongGlide)
        {
            needsetGlidPos = false;
            if (AchievementManager.singleton.Is(out var achievements))
                achievements.CheckAchievementsStatusByName(AchievementName.MaxGlidingDistance, PlayerController);
        }
        return true;
    }
}
