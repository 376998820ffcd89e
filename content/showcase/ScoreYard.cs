namespace Brondelix.Content;

/// Power lights to collect, two dummies to strike, and a door that shows the scores and then lets everybody try again.
public sealed class ScoreYard() : Showground("ScoreYard")
{
    public const float DoorX = 80;

    protected override void Make()
    {
        Managers.Make();
        Background(DoorX);
        Lawn([[(-140, 0), (DoorX + 100, 0)]]);
        Fence(-40, 0);
        Fence(DoorX + 20, 0);
        Station(0, 0, "Scores", "earn some, go in");
        for (int i = 0; i < 12; i++) Put(Refills.PowerLight(), 12 + i % 6 * 4, i < 6 ? 3.5f : 14);
        foreach (float x in new[] { 40f, 55 }) Put(Dummy.Make(), x);
        back.Put("things/door", X(DoorX), Y(0));
        Heroes.Exit(DoorX, 0).Tuned<TransitionPoint>(t => (t.endOfLevelStats, t.type) = (true, LoadType.PlayAgain));
        ScoreScreen.Place();
        SetUpTour(DoorX);
    }
}
