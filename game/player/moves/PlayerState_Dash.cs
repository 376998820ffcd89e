// later: dashing.
public class PlayerState_Dash : State
{
    public static float minYForAirDashOnGround = 0.3f;

    public bool IsInvincible() => false;
}
