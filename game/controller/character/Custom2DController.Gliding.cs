// After a double jump, a character glides down slowly as long as the button is held.
public partial class Custom2DController
{
    const float LongGlideDistance = 200;                        // units of gliding that earn an achievement

    bool gliding, needsetGlidPos = true;
    float glidingCD;                                            // seconds until it may glide again
    float beginGlidPosX, endGlidPosX;

    public bool IsGliding => gliding;

    public float GetGlidingDistance() => MathF.Abs(endGlidPosX - beginGlidPosX);

    public void SetGlinding(bool glide) => gliding = glide;

    /// Stops the glide, and allows no other for some seconds.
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

    // Returns whether the character glides.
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
        if (needsetGlidPos && !GetIsPlayerIA() && GetGlidingDistance() > LongGlideDistance)
        {
            needsetGlidPos = false;
            if (AchievementManager.singleton.Is(out var achievements))
                achievements.CheckAchievementsStatusByName(AchievementName.MaxGlidingDistance, PlayerController);
        }
        return true;
    }
}
