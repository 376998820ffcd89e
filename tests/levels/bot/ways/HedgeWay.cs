using static Thumbs;

/// How a bot gets through the fourth level: it lures the hook to the hedge, then beats the Centipede.
public static class HedgeWay
{
    const float Garden = 248;

    public static Steps[] Outward(Bot bot) => [bot.Run(-30), Lure(bot), bot.Run(112), bot.Run(135), bot.Run(172)];

    public static Steps[] Onward(Bot bot) => [Win(bot), bot.Run(306), bot.Run(320)];

    // A beaten bot comes back at the lantern, and then goes back into the fight.
    static Steps Win(Bot bot)
    {
        var gardener = new Gardener(bot, Garden);
        while (Scenes.FindFirst<BossFight>() is { IsWon: false } fight)
        {
            foreach (var held in Bot.Until(() => fight.CurrentStep >= 0 || fight != Scenes.FindFirst<BossFight>(), Buttons.Right)) yield return held;
            foreach (var held in gardener.Answer(() => fight == null || fight.IsWon || fight.CurrentStep < 0)) yield return held;
        }
    }

    /// Runs to the right as far as `until`, and strikes every boot on the way.
    public static Steps StrikeBoots(Bot bot, float until)
    {
        while (bot.Place.X < until)
            foreach (var held in Bot.Hold(Buttons.Right, 20).Concat(Bot.Strike(Buttons.Right))) yield return held;
    }

    // Waits in front of the hedge until leaves rustle at the bot's feet. Then it steps back, before the hook snaps there.
    static Steps Lure(Bot bot)
    {
        var hedge = Scenes.FindAll<ClipActivable>().First(each => each.Name == "BoxHedge");
        var hook = Scenes.FindAll<LurkingHook>().MaxBy(each => each.Transform.Position.X);
        while (!hedge.IsActivated) yield return hook.leaves.ActiveInHierarchy ? bot.Toward(-30) : bot.Toward(-15);
    }
}
