using static Thumbs;

/// How a bot gets through the first level.
public static partial class OrchardWay
{
    /// From home to the end of the dark grove, lighting every lantern and taking every key.
    public static Steps[] Outward(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 60 + 20 * bot.Player), bot.Light(45), bot.Run(67), bot.Run(118), .. Ferry(bot),
        .. new[] { bot.Run(198), bot.Leap(199, 26), bot.Run(202), bot.Leap(207, 36), bot.Run(228) }.Select(step => bot.UpTo(232, step)), bot.UpTo(320, bot.Glide(304)), .. Porch(bot).Select(step => bot.UpTo(420, step)),
        .. new[] { 420f, 436, 454, 472, 490 }.Select(x => bot.UpTo(506, bot.Light(x))), bot.UpTo(506, bot.Run(501)), Bot.Hold(Buttons.None, 30),
    ];

    public static Steps[] Ferry(Bot bot) =>
        [bot.Light(123.5f), bot.Run(136 - 1.5f * bot.Player), Bot.Until(() => bot.Place.X > 156 - bot.Player || bot.Place.Y < 12), Bot.Hold(Buttons.None, 40), bot.Run(176)];

    public static Steps[] Porch(Bot bot) => [bot.Run(374), Win(bot, 404), Bot.Hold(Buttons.None, 90), bot.Run(362), bot.Run(412)];

    /// Wins the fight whose far gate stands at that x.
    public static Steps Win(Bot bot, float gate) => Win(gate, bot.Fight);

    public static Steps Win(float gate, Func<Func<bool>, Steps> fight)
    {
        var end = Scenes.FindAll<FightEndSwitchCondition>().Where(each => each.Name == "End of the fight").MinBy(each => MathF.Abs(Bot.PlaceOf(each.spawners[0]).X - gate));
        foreach (var held in fight(() => end.LastStatus)) yield return held;
    }
}
