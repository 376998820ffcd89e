namespace Brondelix.Content;

// Friends played by the computer, who can win a fight while the player only looks on.
public sealed partial class FightYard
{
    // One plate calls three friends, and the other sends foes.
    void Company()
    {
        float x = Station(110, "Friends", "call, then look on");
        When(Plate(x + 8, "Friends")).Then(Place("Three friends").Add<InvitesFriends>(), stays: true);
        var foes = Fight.Spawner((x + 84, 30), (x + 62, 0), _ => ["Beetle", "Beetle", "Fry", "Snail"]);
        When(Plate(x + 22, "Foes")).Then(foes);
    }
}
