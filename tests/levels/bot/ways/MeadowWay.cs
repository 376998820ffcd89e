using static Thumbs;

/// How a bot gets through the second level, mostly on the backs of beasts.
public static class MeadowWay
{
    public static Steps[] Outward(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 30), bot.Run(80), bot.Mount(), bot.Ride(191), bot.Dismount(), bot.Run(290),
        bot.Run(316), Race(bot, 350, 462), bot.Ride(488), HowlThrough(bot, 90, 522), HowlThrough(bot, 160, 552),
    ];

    public static Steps[] Homeward(Bot bot) =>
    [
        bot.Ride(566), bot.Dismount(), .. new[] { 598f, 642, 686 }.Select(wall => Wall(bot, wall)), bot.Run(697), bot.Mount(), bot.Ride(752), Leap(bot, 796), bot.Ride(844), bot.Ride(866), Lamp(bot, 872), bot.Ride(902), bot.Ride(961), bot.Dismount(),
        bot.Run(1008), bot.Run(1018), bot.Run(1060), OrchardWay.Win(bot, 1090), bot.Run(1106), bot.Run(1118),
    ];

    /// The way to a key from the lantern before it. For keys 3 and 5, it begins at the end of the charger field.
    public static Steps[] ToKey(Bot bot, int key) => key switch
    {
        0 => [bot.Run(1060), OrchardWay.Win(bot, 1090), Bot.Hold(Buttons.None, 60)],
        1 => [bot.Run(288)],
        2 => [bot.Run(483), bot.Mount(), bot.Ride(488), Howl(bot), Bot.Hold(Buttons.None, 90), bot.Ride(522), Howl(bot), Bot.Hold(Buttons.None, 160), bot.Ride(566), bot.Dismount(), Wall(bot, 598), Bot.Hold(Buttons.None, 30), bot.Run(600)],
        3 => [bot.Run(735), new Fighter(bot).Answer(() => !EnemiesManager.MyInstance.GetAllEnemies(false).Any(foe => !foe.Get<AI2DController>().IsIn(StateNames.WaitForTrigger))), bot.Run(773), Bot.Tap(Buttons.Grab, 60), Float(bot, 776, 42)],
        4 => [bot.Run(316), bot.Mount(), bot.Ride(344), Lamp(bot, 350), bot.Ride(470)],
        _ => [bot.Run(697), bot.Mount(), bot.Ride(752), Leap(bot, 796), bot.Ride(850), bot.Dismount(), Bot.Hold(Buttons.None, 60), bot.Ride(868), Lamp(bot, 872), bot.Ride(908), Bot.Hold(Buttons.None, 30), Bot.Hold(Buttons.Jump, 20)],
    };

    // Floats up as a balloon.
    static Steps Float(Bot bot, float x, float y)
    {
        while (bot.Place.Y < y) yield return bot.Toward(x);
    }

    static Steps Howl(Bot bot) => Bot.Until(() => bot.Hero.Is(out var beast) && beast.IsGrounded).Concat(Bot.Hold(Buttons.None, 10)).Concat(Bot.Tap(Buttons.Heavy, 80));

    // Howls, waits and rides through. If that fails or the hero is thrown off, mounts again and tries again.
    static Steps HowlThrough(Bot bot, int rest, float x)
    {
        while (bot.Place.X < x - 3)
        {
            int frames = 0;
            foreach (var held in bot.Mount().Concat(Howl(bot)).Concat(Bot.Hold(Buttons.None, rest)).Concat(bot.Ride(x).TakeWhile(_ => ++frames < 240))) yield return held;
        }
    }

    static Steps Lamp(Bot bot, float x) => bot.Light(x);

    // Lights the lantern and races to the gate. If it shuts first, goes back and tries again.
    static Steps Race(Bot bot, float lamp, float gate)
    {
        var bud = Scenes.FindAll<ClipActivable>().Single(each => each.Name == "BudGate" && Bot.PlaceOf(each).X == gate);
        while (bot.Place.X < gate)
        {
            foreach (var held in bot.Mount().Concat(bot.Ride(lamp - 6)).Concat(Lamp(bot, lamp)))
            {
                if (bot.Place.X > gate) yield break;            // the camera pulled the bot along after its friends
                yield return held;
            }
            foreach (var held in bot.Ride(gate + 8))
            {
                if (bot.Place.X > gate - 12 && bot.Place.X < gate && !bud.IsActivated) break;
                yield return held;
            }
        }
    }

    static Steps Leap(Bot bot, float x) => Bot.Hold(Buttons.Right, 30).Concat(Bot.Hold(Buttons.Right | Buttons.Jump, 40)).Concat(bot.Ride(x));

    public static Destructible WallAt(float x) => Scenes.FindAll<Destructible>().Where(each => each.Name == "HazelWall").MinBy(each => MathF.Abs(Bot.PlaceOf(each).X - x));

    // Waits before the wall. Jumps when a foe charges at the hero, so that the foe runs into the wall and breaks it.
    static Steps Wall(Bot bot, float x)
    {
        var wall = WallAt(x);
        foreach (var held in bot.Run(x - 6)) yield return held;
        while (!wall.wasDestroyed)
        {
            var horns = EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).FirstOrDefault(foe => foe.IsIn(StateNames.charge) && MathF.Abs(Bot.PlaceOf(foe).X - bot.Place.X) < 16);
            if (horns != null)
                foreach (var held in Bot.Hold(Buttons.Jump, 22)) yield return held;
            yield return bot.Toward(x - 6);
        }
    }
}
