using static Thumbs;

/// How a bot as small as a seedling gets past the Old Digger, who has good ears: it runs while he snores.
public static class DiggerWay
{
    const float Room = 256;

    public static Steps[] Inward(Bot bot) => [bot.Run(41), Bot.Until(() => IsSmall(bot)), Sneak(bot, 88), Sneak(bot, 166), FallIn(bot), Float(bot, 186), Sneak(bot, 204)];

    public static Steps[] OverHim(Bot bot) => [Sneak(bot, 223), Sneak(bot, 286)];

    public static Steps[] Onward(Bot bot) => [Win(bot), FindNightLight(), bot.Run(300)];

    // Fights until the Digger is beaten. A bot that is beaten comes back beside him, and fights on.
    static Steps Win(Bot bot)
    {
        var player = new Sleepwalker(bot, Room);
        while (Scenes.FindFirst<BossFight>() is { IsWon: false } fight)
            foreach (var held in fight.CurrentStep < 0 ? [Buttons.None] : player.Answer(() => fight == null || fight.IsWon || fight.CurrentStep < 0)) yield return held;
    }

    // Presses grab until the bot has found the Digger's night light under the bed.
    public static Steps FindNightLight()
    {
        while (Scenes.FindFirst<TransitionPoint>() == null)
            foreach (var held in Bot.Tap(Buttons.Grab, 12)) yield return held;
    }

    static bool IsSmall(Bot bot) => bot.Hero.Is(out var hero) && hero.Name.Contains("Seedling");

    public static bool Listens => Scenes.FindFirst<LightSleeper>() is { IsListening: true };

    /// Drinks from the barrel, and floats up until the hero has the usual form again.
    public static Steps Drink(Bot bot, float x)
    {
        while (!IsAfloat(bot))
            foreach (var held in Bot.Tap(Buttons.Grab, 30)) yield return held;
        while (IsAfloat(bot) || bot.Hero == null || !bot.Hero.IsGrounded) yield return bot.Toward(x);
    }

    static bool IsAfloat(Bot bot) => bot.Hero.Is(out var hero) && hero.isTransformation;

    /// Runs while the Digger snores, and jumps wherever the ground ends or rises. After three failed jumps, takes a longer run-up.
    public static Steps Sneak(Bot bot, float x)
    {
        float reached = bot.Place.X;
        for (int hops = 0; MathF.Abs(x - bot.Place.X) > 1.5f;)
        {
            if (MathF.Abs(x - bot.Place.X) < MathF.Abs(x - reached) - 2) (reached, hops) = (bot.Place.X, 0);
            if (Listens || !bot.Hero.Is(out var hero)) yield return Buttons.None;
            else if (hero.IsGrounded && IsEnd(hero, Sign(x - bot.Place.X)))
            {
                if (++hops % 4 == 0)
                    for (int frame = 0; frame < 20 && !Listens; frame++) yield return bot.Toward(bot.Place.X - 10 * Sign(x - bot.Place.X));
                for (int frame = 0; frame < 24 && !Listens; frame++) yield return bot.Toward(x) | Buttons.Jump;
            }
            else yield return bot.Toward(x);
        }
    }

    // Whether the ground ends just ahead, or a step blocks the way.
    static bool IsEnd(Custom2DController hero, float way)
    {
        var feet = hero.GetPosition().Flat() + new Vector2(0, 1);
        return Physics.RayCast(feet, new(way, 0), 2.5f, LayerMask.Of(Layers.Ground), out _) || !Physics.RayCast(feet + new Vector2(1.6f * way, 0), -Vector2.UnitY, 4, LayerMask.Of(Layers.Ground), out _);
    }

    // Runs into the gap on purpose, and waits until the thimble at the bottom has thrown the hero back up.
    static Steps FallIn(Bot bot) => Bot.Until(() => !Listens).Concat(Bot.Until(() => bot.Place.Y < 16, Buttons.Right)).Concat(Bot.Hold(Buttons.None, 120));

    /// Floats over a gap by humming.
    public static Steps Float(Bot bot, float x)
    {
        while (bot.Place.X < x - 2 || !bot.Hero.IsGrounded)
            foreach (var held in Bot.Hold(Buttons.Power, 20).Concat(Bot.Hold(Buttons.Power | Buttons.Right, 130))) yield return held;
    }
}
