/// The level of lights on threads in the real game, for four: they hang on one hook and ride in one pod.
public class LightsWithFriends() : LevelVisit("Lights")
{
    [Fact]
    public void Four_get_from_the_cloakroom_through_the_door() =>
        PlayThrough(players: 4, seconds: 320);
}
