/// The level in which up is down in the real game, for four who all fall at once.
public class SupperWithFriends() : LevelVisit("Supper")
{
    [Fact]
    public void Four_get_from_the_doormat_to_their_chairs_and_out() =>
        PlayThrough(players: 4, bot => bot.Player == 0 ? [.. SupperWay.Outward(bot), .. SupperWay.Homeward(bot)] : [SupperWay.Follow(bot, team[0])], 300);
}
