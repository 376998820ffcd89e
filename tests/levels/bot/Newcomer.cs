using Brondelix.Content;
using static Thumbs;

/// Knows the keys and reads hints, and nothing else. He runs to the right, strikes whatever is in his way, and when he doesn't get on he looks about.
public sealed class Newcomer(Bot bot, int seed)
{
    const int Hesitates = 40;                   // frames before he does what a hint says
    const float Sees = 45;                      // units

    readonly Random chance = new(seed);
    float furthest = float.MinValue, sinceFurther;

    static string HintShown => PlayerUI.Current.HintActive ? PlayerUI.Current.hintText.NewestHint.Name : null;

    /// Until he is there.
    public Steps Explore(float goal)
    {
        while (bot.Place.X < goal)
        {
            foreach (var held in Idea())
            {
                Look();
                yield return held;
            }
        }
    }

    void Look()
    {
        if (bot.Hero == null) furthest = float.MinValue;
        else if (bot.Place.X > furthest + 3) (furthest, sinceFurther) = (bot.Place.X, 0);
        else sinceFurther += Clock.Delta;
    }

    Steps Idea()
    {
        if (bot.Hero is not { } hero) return [Buttons.None];
        bool rides = hero.isControlled;
        if (chance.Next(60) == 0) return Bot.Hold(Buttons.None, chance.Next(30, 90));                       // looks at the view
        if (rides && sinceFurther > 3 && Scenes.FindAll<HitchingPost>().Any(post => post.sign.ActiveInHierarchy && MathF.Abs(Bot.Of(post).X - bot.Place.X) < 9)) return OnFoot();
        if (!rides && Offered(hero) && chance.Next(4) > 0) return Bot.Hold(Buttons.None, Hesitates).Concat(Bot.Tap(Buttons.Grab, 60));
        if (HintShown == Hints.Saddle && rides) return Bot.Hold(Buttons.None, Hesitates).Concat(Bot.Tap(Buttons.Grab, 130));
        if (rides && HintShown is Hints.Race or Hints.RaceStart) return BackToTheLantern();
        if (HintShown == Hints.Howl && rides) return Bot.Hold(Buttons.None, Hesitates).Concat(Bot.Tap(Buttons.Heavy, 120));
        if (HintShown == Hints.Horns) return Before();
        if (HintShown == Hints.MushroomBell && Bell() is { } bell) return Ring(bell);
        if (!rides && Foe() is { } foe) return Attack(foe);
        if (DarkLantern() is { } lamp) return Toward(lamp);
        if (sinceFurther > 12)                                                                               // perhaps he missed something
        {
            sinceFurther = 4;
            return Enumerable.Repeat(0, chance.Next(1, 4)).SelectMany(_ => Bot.Hold(Buttons.Left, 20).Concat(Bot.Hold(Buttons.Left | Buttons.Jump, 24)));
        }
        return Onward();
    }

    Steps Attack(float foe)
    {
        var side = foe > bot.Place.X ? Buttons.Right : Buttons.Left;
        return MathF.Abs(foe - bot.Place.X) < 8 ? Bot.Strike(side) : chance.Next(3) == 0 ? Bot.Hold(side | Buttons.Jump, 24) : Bot.Hold(side, 10);
    }

    // A sign shows the button.
    Steps OnFoot()
    {
        sinceFurther = 0;
        return Bot.Hold(Buttons.None, Hesitates).Concat(Bot.Tap(Buttons.Grab, 60)).Concat(Bot.Hold(Buttons.Right, 60));
    }

    Steps Onward()
    {
        int jumps = chance.Next(5);
        return jumps == 0 || bot.Hero.WallFront ? Bot.Hold(Buttons.Right | Buttons.Jump, 24).Concat(Bot.Hold(Buttons.Right, 6)) : Bot.Hold(Buttons.Right, 14);
    }

    Steps Toward(float lamp)
    {
        float way = lamp - bot.Place.X;
        var side = way > 0 ? Buttons.Right : Buttons.Left;
        if (bot.Hero.WallFront || chance.Next(4) == 0) return Bot.Hold(side | Buttons.Jump, 24);
        return MathF.Abs(way) > 5 ? Bot.Hold(side, 8) : chance.Next(2) == 0 ? Bot.Strike(side) : Bot.Hold(Buttons.Jump, 10).Concat(Bot.Strike(side));
    }

    // In the middle of a jump, wherever he is in the room.
    Steps Ring(float bell) => MathF.Abs(bell - bot.Place.X) > 4 ? Toward(bell) : Bot.Hold(Buttons.None, Hesitates / 2).Concat(Bot.Hold(Buttons.Jump, 17)).Concat(Bot.Hold(Buttons.Strike, 3)).Concat(Bot.Hold(Buttons.None, 60));

    float? Bell() => Scenes.FindAll<CollisionSwitchCondition>().Where(each => each.Name == "MushroomBell").Select(each => (float?)Bot.Of(each).X).MinBy(x => MathF.Abs(x.Value - bot.Place.X));

    // Jumps when something comes, though not always in time.
    Steps Before()
    {
        bool comes = EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Any(foe => foe.IsIn(StateNames.charge) && MathF.Abs(Bot.Of(foe).X - bot.Place.X) < 18);
        return comes && chance.Next(3) > 0 ? Bot.Hold(Buttons.Jump, 24) : Bot.Hold(bot.Hero.WallFront || chance.Next(3) > 0 ? Buttons.None : Buttons.Right, 10);
    }

    static bool Offered(Custom2DController hero) => PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers
        .Any(beast => beast != null && beast.Object.ActiveInHierarchy && beast.Ai2DController is { CanBeCurrentlyControlledByPlayer: true } && Vector2.Distance(beast.GetRigidPosition(), hero.GetRigidPosition()) < 9);

    float? Foe() => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>())
        .Where(foe => !foe.IsDead && !foe.IsIn(StateNames.WaitForTrigger) && Vector2.Distance(Bot.Of(foe), bot.Place) < (sinceFurther > 4 ? Sees : 8)).Select(foe => (float?)Bot.Of(foe).X).FirstOrDefault();

    // He has learnt in the first level what those are for.
    float? DarkLantern() => Lanterns().Where(each => !each.IsActivated && Bot.Of(each).X - bot.Place.X is > -6 and < 16).Select(each => (float?)Bot.Of(each).X).FirstOrDefault();

    static IEnumerable<ClipActivable> Lanterns() => Scenes.FindAll<ClipActivable>().Where(each => each.Name == "DarkLantern");

    Steps BackToTheLantern()
    {
        float lamp = Bot.Of(Lanterns().MinBy(each => MathF.Abs(Bot.Of(each).X - bot.Place.X + 100))).X;
        while (bot.Hero is { isControlled: true } && bot.Place.X > lamp + 4)
            foreach (var held in Bot.Hold(Buttons.Left, 12).Concat(Bot.Hold(Buttons.Left | Buttons.Jump, 24))) yield return held;
    }
}
