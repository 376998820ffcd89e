using static Thumbs;

/// How a bot gets through the eighth level: through the post tubes and the cupboard, and past the Potman.
public static class PotmanWay
{
    public const float Bench = 284, Second = 84, Top = 126;

    public static Steps[] Outward(Bot bot) => [Post(bot, 115), Post(bot, 21.5f), bot.Run(70), bot.Leap(78, Second), Post(bot, 114), bot.Run(224)];

    public static Steps[] Onward(Bot bot) => [new PotmanPlayer(bot, Bench, Top).Answer(), bot.Run(346), bot.Run(376)];

    /// Enters the post tube at x = `mouth`, and waits until it lets the hero out.
    public static Steps Post(Bot bot, float mouth)
    {
        var tube = Scenes.FindAll<PostTube>().MinBy(each => Vector2.Distance(Bot.PlaceOf(each), new(mouth, bot.Place.Y)));
        while (bot.Hero == null || !tube.Carries(bot.Hero)) yield return bot.Toward(mouth);
        while (bot.Hero == null || tube.Carries(bot.Hero) || !bot.Hero.IsGrounded) yield return Buttons.None;
    }

    /// Drinks from the barrel, and floats up until the hero has the usual form again.
    public static Steps Drink(Bot bot)
    {
        while (!IsAfloat(bot))
            foreach (var held in Bot.Tap(Buttons.Grab, 30)) yield return held;
        while (IsAfloat(bot) || bot.Hero == null || !bot.Hero.IsGrounded) yield return bot.Toward(48);
    }

    static bool IsAfloat(Bot bot) => bot.Hero.Is(out var hero) && hero.isTransformation;
}
