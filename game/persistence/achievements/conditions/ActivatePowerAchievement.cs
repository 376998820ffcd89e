/// A hero stands on the ground while his power is active.
public class ActivatePowerAchievement : Achievement
{
    public override bool CheckIsCompleted()
    {
        Trace("power up achievement ");
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            Trace("CheckPlayer");
            if (hero == null) continue;
            Trace("CheckPlayer is in Ultra : ");
            if (!hero.IsInPowerUp() || !hero.IsGrounded) continue;
            Trace("Ultra Perform");
            return true;
        }
        return false;
    }
}
