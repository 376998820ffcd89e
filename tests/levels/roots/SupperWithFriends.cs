/// The level in which up is down in the real game: alone until the next day, and for four who all fall at once.
public class SupperWithFriends() : LevelVisit("Supper")
{
    static Steps[] ToSupper(Bot bot) => [.. SupperWay.Outward(bot), .. SupperWay.Homeward(bot)];

    [Fact]
    public void Four_get_from_the_doormat_to_their_chairs_and_out() =>
        PlayThrough(players: 4, bot => bot.Player == 0 ? ToSupper(bot) : [SupperWay.Follow(bot, team[0])], 300);

    [Fact]
    public void What_was_brought_home_from_supper_is_there_on_the_next_day()
    {
        PlayThrough(players: 1, ToSupper, 300);
        ReadAgain(keys: 1, fastest: 100, slowest: 240);
    }
}
