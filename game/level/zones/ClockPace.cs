/// While it is on, heroes fly at their own pace here, and each jump kicks their clock on.
public class ClockPace : Behaviour
{
    public float ratio = 1;                         // of the speed that they have elsewhere
    public float kick = 0.1f, most = 1;             // what a jump adds, and what they add up to
    public float drift;                             // share of that speed at which clocks carry on who only steers up and down

    readonly Dictionary<PlayerState_FlyMode, (float x, float y)> before = new();

    public override void OnFrame()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.Get<PlayerStateMachine>().Is(out var machine) && machine.flyMode is { } flight && before.TryAdd(flight, (flight.speedX, flight.speedY)))
            {
                (flight.speedX, flight.speedY) = (flight.speedX * ratio, flight.speedY * ratio);
                (flight.mashingJumpSpeedUp, flight.bonusSpeedRatioPerInput, flight.totalMaxBonusSpeed, flight.drift) = (true, kick, most, drift);
            }
    }

    public override void OnDisabled()
    {
        foreach (var (flight, (x, y)) in before) (flight.speedX, flight.speedY, flight.mashingJumpSpeedUp, flight.drift) = (x, y, false, 0);
        before.Clear();
    }
}
