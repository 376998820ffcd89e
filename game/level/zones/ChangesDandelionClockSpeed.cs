/// While it is on, heroes on dandelion clocks fly at a different speed, and each press of jump makes them faster.
public class ChangesDandelionClockSpeed : Behaviour
{
    public float ratio = 1;                                 // factor on the usual speed
    public float speedPerJump = 0.1f, mostBonusSpeed = 1;   // speed bonus for each press, and the greatest total bonus
    public float driftSpeedShare;                           // while riders don't steer left or right, clocks drift to the right at this share of their speed

    readonly Dictionary<PlayerState_FlyMode, (float x, float y)> originalSpeeds = new();

    public override void OnFrame()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.Get<PlayerStateMachine>().Is(out var machine) && machine.flyMode is { } flight && originalSpeeds.TryAdd(flight, (flight.speedX, flight.speedY)))
            {
                (flight.speedX, flight.speedY) = (flight.speedX * ratio, flight.speedY * ratio);
                (flight.mashingJumpSpeedUp, flight.bonusSpeedRatioPerInput, flight.totalMaxBonusSpeed, flight.driftSpeedShare) = (true, speedPerJump, mostBonusSpeed, driftSpeedShare);
            }
    }

    public override void OnDisabled()
    {
        foreach (var (flight, (x, y)) in originalSpeeds) (flight.speedX, flight.speedY, flight.mashingJumpSpeedUp, flight.driftSpeedShare) = (x, y, false, 0);
        originalSpeeds.Clear();
    }
}
