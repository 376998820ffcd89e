using Brondelix.Content;
using static Thumbs;

/// How a bot gets through the last level: it strikes torches, because painted things become solid in their light.
public static class LampWay
{
    const float Grid = 100;

    public static Steps[] Backstage(Bot bot) =>
    [
        bot.Run(62), Bridge(bot), bot.Run(124),
        Lit(bot, 127, bot.Leap(121, 10), bot.Leap(131, 20), bot.Leap(142, 30)), bot.Run(172), bot.Run(262),
    ];

    public static Steps[] UnderTheBoards(Bot bot) => [bot.Run(312), bot.Fight(() => Scenes.FindAll<FightEndSwitchCondition>().All(end => end.LastStatus)), bot.Run(404)];

    public static Steps[] Upward(Bot bot) =>
    [
        Ride(bot, 408, 14, 28), Ride(bot, 423, 28, 42), Ride(bot, 408, 42, 56), bot.Leap(423, 56),
        Lit(bot, 426, bot.Leap(409, 70)), Lit(bot, 404.5f, bot.Leap(423, 85)), bot.Leap(404, Grid),
    ];

    public static Steps[] Backward(Bot bot) => [bot.Run(396), bot.Run(222), Bow(bot), Bot.Until(() => bot.Place is { X: > 262, Y: < 50 }, Buttons.Right), bot.Run(296)];

    /// A beaten bot comes back at the lantern, and carries on at the same stage of the fight.
    public static Steps[] LastFight(Bot bot) => [Win(bot), Clap(), Bot.Until(() => bot.Hero == null, Buttons.Right)];

    static Steps Clap()
    {
        for (float end = Clock.Now + 26; Clock.Now < end;)
            foreach (var held in Bot.Tap(Buttons.Grab, 26)) yield return held;
    }

    static Steps Win(Bot bot)
    {
        var plays = new Spectator(bot, middle: 348);
        while (Scenes.FindFirst<BossFight>() is { IsWon: false } fight)
        {
            foreach (var held in Bot.Until(() => fight.CurrentStep >= 0 || fight != Scenes.FindFirst<BossFight>(), Buttons.Right)) yield return held;
            foreach (var held in plays.Answer(() => fight == null || fight.IsWon || fight.CurrentStep < 0)) yield return held;
        }
    }

    // The torch lights itself. The bot sets off as soon as the planks are there.
    static Steps Bridge(Bot bot)
    {
        while (bot.Place.X < 106)
        {
            if (bot.Place.Y < -4)
                foreach (var held in bot.Leap(106, 0)) yield return held;
            else yield return bot.Place.X > 68 || Planks().All(each => !each.IsHidden) ? Buttons.Right : Buttons.None;
        }
    }

    static IEnumerable<Scannable> Planks() => Scenes.FindAll<Scannable>().Where(each => each.Name == "PaintedPlank");

    /// Strikes the torch at x = `torch`, and then takes the given steps in its light.
    static Steps Lit(Bot bot, float torch, params Steps[] then)
    {
        float way = Sign(torch - bot.Place.X);
        foreach (var held in Bot.Strike(way < 0 ? Buttons.Left : Buttons.Right).Concat(Bot.Hold(Buttons.None, 50))) yield return held;
        foreach (var step in then)
            foreach (var held in step) yield return held;
    }

    // Steps onto a moving piece of scenery when it is low, and off when it is high.
    static Steps Ride(Bot bot, float x, float low, float high)
    {
        var flat = Scenes.FindAll<Shuttle>().Where(each => each.Name == "Ferry").MinBy(each => MathF.Abs(Bot.PlaceOf(each).X - x) + MathF.Abs(Bot.PlaceOf(each).Y - (low + high) / 2));
        while (bot.Place.Y < high - 2)
        {
            if (MathF.Abs(bot.Place.X - x) < 4 && bot.Place.Y > low - 2) yield return bot.Toward(x);
            else if (Bot.PlaceOf(flat).Y > low + 2) yield return Buttons.None;
            else
                foreach (var held in bot.Leap(x, low)) yield return held;
        }
    }

    static Steps Bow(Bot bot)
    {
        while (bot.Place.Y > Grid - 3)
            foreach (var held in Bot.Tap(Buttons.Down, 20)) yield return held;
    }
}
