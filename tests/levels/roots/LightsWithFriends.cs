/// Four players play through the real level of lights on threads. Their four lights share one hook and one pod.
public class LightsWithFriends() : LevelVisit("Lights")
{
    [Fact]
    public void Four_get_from_the_cloakroom_through_the_door() =>
        PlayThrough(players: 4, seconds: 320);
}
