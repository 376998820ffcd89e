/// A hero stands on the ground in his power.
public class ActivatePowerAchievement : Achievement
{
    public override bool CheckIsCompleted() => Heroes.Any(static hero => hero.IsInPowerUp() && hero.IsGrounded);
}
