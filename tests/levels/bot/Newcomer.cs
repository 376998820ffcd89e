using Brondelix.Content;
using static Thumbs;

/// A player who knows the keys, reads hints and signs, and nothing else: runs where the pips lead, strikes whatever is in the way, and looks around when stuck.
public sealed class Newcomer(Bot bot, int seed)
{
    const int HintDelay = 40;                   // frames before the newcomer does what a hint says
    const float SightRange = 45, Storey = 10;   // units: how far the newcomer sees; height of a storey

    readonly Random chance = new(seed);
    readonly Advance progress = new(bot);

    float sinceFurther;

    static string HintShown => Shown?.Name;

    public static Hint Shown => PlayerUI.Current.HintActive ? PlayerUI.Current.hintText.NewestHint : null;

    Buttons Ahead => progress.WayOn.X < 0 ? Buttons.Left : Buttons.Right;
    Buttons Back => Ahead ^ (Buttons.Left | Buttons.Right);

    /// Plays on until the hero's x has reached `goal`.
    public Steps Explore(float goal)
    {
        while (bot.Place.X < goal)
            foreach (var held in Next()) yield return held;
    }

    /// What the newcomer does in the next second or so.
    public Steps Next()
    {
        foreach (var held in Idea())
        {
            sinceFurther = progress.HasMadeProgress() ? 0 : sinceFurther + Clock.Delta;
            yield return held;
        }
    }

    Steps Idea()
    {
        if (bot.Hero is not { } hero) return Bot.Tap(Buttons.Jump, 26);
        bool rides = hero.isControlled;
        if (hero.stateMachine.IsStateActive(StateNames.FlyMode)) return Steer();
        if (chance.Next(60) == 0) return Bot.Hold(Buttons.None, chance.Next(30, 90));                       // looks at the view
        if (rides && sinceFurther > 3 && Scenes.FindAll<HitchingPost>().Any(post => post.sign.ActiveInHierarchy && MathF.Abs(Bot.PlaceOf(post).X - bot.Place.X) < 9)) return OnFoot();
        if (!rides && IsMountOffered(hero) && chance.Next(4) > 0) return Bot.Hold(Buttons.None, HintDelay).Concat(Bot.Tap(Buttons.Grab, 60));
        if (HintShown == Hints.Saddle && rides) return Bot.Hold(Buttons.None, HintDelay).Concat(Bot.Tap(Buttons.Grab, 130));
        if (rides && HintShown is Hints.Race or Hints.RaceStart) return BackToTheLantern();
        if (HintShown == Hints.Howl && rides) return Bot.Hold(Buttons.None, HintDelay).Concat(Bot.Tap(Buttons.Heavy, 120));
        if (HintShown == Hints.Horns) return JumpOverChargers();
        if (HintShown == Hints.MushroomBell && Bell() is { } bell) return Ring(bell);
        if (RequestedButton() is { } wanted && chance.Next(3) > 0) return Bot.Hold(Buttons.None, HintDelay / 2).Concat(Bot.Tap(wanted, 30));
        if (sinceFurther > 1 && chance.Next(4) == 0 && HasTool(hero)) return Bot.Tap(Buttons.Tool | (chance.Next(3) == 0 ? Buttons.Up : Buttons.None), 30);
        if (!rides && Foe() is { } foe) return Attack(foe);
        if (sinceFurther > 2 && Shown is { displayInput: true } hint && chance.Next(2) == 0) return Try(hint);
        if (DarkLantern() is { } lamp) return Toward(lamp);
        if (sinceFurther > 12)                                                                               // perhaps something was missed further back
        {
            sinceFurther = 4;
            return Enumerable.Repeat(0, chance.Next(1, 4)).SelectMany(_ => Bot.Hold(Back, 20).Concat(Bot.Hold(Back | Buttons.Jump, 24)));
        }
        return Onward();
    }

    Steps Attack(float foe)
    {
        var side = foe > bot.Place.X ? Buttons.Right : Buttons.Left;
        return MathF.Abs(foe - bot.Place.X) < 8 ? Bot.Strike(side) : chance.Next(3) == 0 ? Bot.Hold(side | Buttons.Jump, 24) : Bot.Hold(side, 10);
    }

    // Gets off the mount: a sign shows the button for it.
    Steps OnFoot()
    {
        sinceFurther = 0;
        return Bot.Hold(Buttons.None, HintDelay).Concat(Bot.Tap(Buttons.Grab, 60)).Concat(Bot.Hold(Ahead, 60));
    }

    // Steers the dandelion clock roughly from pip to pip. Sometimes presses jump, which makes the clock faster.
    Steps Steer()
    {
        var pips = Scenes.FindAll<CoinCollectible>().Select(Bot.PlaceOf).Where(pip => pip.X - bot.Place.X is > 3 and < SightRange && MathF.Abs(pip.Y - bot.Place.Y) < SightRange);
        var way = pips.Select(pip => pip - bot.Place).DefaultIfEmpty(progress.WayOn).MinBy(way => way.Length());
        return Bot.Hold((way.X < -2 ? Buttons.Left : Buttons.Right) | (way.Y > 2 ? Buttons.Up : way.Y < -2 ? Buttons.Down : Buttons.None) | (chance.Next(3) == 0 ? Buttons.Jump : Buttons.None), chance.Next(8, 30));
    }

    Steps Onward()
    {
        var way = progress.WayOn;
        if (way.Y < -Storey && MathF.Abs(way.X) < Storey && chance.Next(2) == 0) return [Buttons.Down, .. Bot.Hold(Buttons.Down | Buttons.Jump, 4), .. Bot.Hold(Ahead, 20)];
        if (way.Y > Storey && MathF.Abs(way.X) < 2 * Storey && chance.Next(2) == 0) return Up(chance.Next(3) > 0 ? Ahead : Back);
        return chance.Next(5) == 0 || bot.Hero.WallFront ? Bot.Hold(Ahead | Buttons.Jump, 24).Concat(Bot.Hold(Ahead, 6)) : Bot.Hold(Ahead, 14);
    }

    // Jumps again and again, also off walls.
    static Steps Up(Buttons side) => Enumerable.Repeat(0, 3).SelectMany(_ => Bot.Hold(side | Buttons.Jump, 20).Concat(Bot.Hold(side, 2)));

    // Presses what the hint shows, briefly or for longer.
    public Steps Try(Hint hint)
    {
        var pressed = Pressed(hint.actionToShow, hint.glyphType) | (hint.applyIcon2 ? Pressed(hint.actionToShow2, hint.glyphType2) : Buttons.None);
        var held = pressed & (Buttons.Up | Buttons.Down);
        return Bot.Hold(Buttons.None, HintDelay).Concat(Bot.Hold(held, 2)).Concat(Bot.Hold(pressed, chance.Next(3) == 0 ? 70 : 5)).Concat(Bot.Hold(Buttons.None, 20));
    }

    static Buttons Pressed(int action, InputVisual.GlyphEntry.GlyphType way) => action switch
    {
        ActionId.Move_Vertical => way == InputVisual.GlyphEntry.GlyphType.Negative ? Buttons.Down : Buttons.Up,
        ActionId.Jump => Buttons.Jump,
        ActionId.Attack => Buttons.Strike,
        ActionId.Heavy_Attack => Buttons.Heavy,
        ActionId.Grab => Buttons.Grab,
        ActionId.DashButton => Buttons.Dash,
        ActionId.PowerUp => Buttons.Power,
        ActionId.Controlled_Action => Buttons.Tool,
        _ => Buttons.None,
    };

    // Whether the hero carries a tool. The game shows the button for a new tool over the hero, so newcomers know what to press.
    bool HasTool(Custom2DController hero) => Scenes.FindAll<Holdable>().Any(tool => tool.Hold && tool.targetContr == hero);

    // The button that is shown over the thing that the hero stands at.
    public static Buttons? RequestedButton() => Scenes.FindAll<InputNeeded>().Where(each => each.showIcon && each.GetPlayerInZoneCount() > 0).Select(each => Pressed(each.actionNeeded, each.glyphType)).Where(each => each != Buttons.None).Select(each => (Buttons?)each).FirstOrDefault();

    Steps Toward(float lamp)
    {
        float way = lamp - bot.Place.X;
        var side = way > 0 ? Buttons.Right : Buttons.Left;
        if (bot.Hero.WallFront || chance.Next(4) == 0) return Bot.Hold(side | Buttons.Jump, 24);
        return MathF.Abs(way) > 5 ? Bot.Hold(side, 8) : chance.Next(2) == 0 ? Bot.Strike(side) : Bot.Hold(Buttons.Jump, 10).Concat(Bot.Strike(side));
    }

    // Goes to the bell, and strikes it in the middle of a jump.
    Steps Ring(float bell) => MathF.Abs(bell - bot.Place.X) > 4 ? Toward(bell) : Bot.Hold(Buttons.None, HintDelay / 2).Concat(Bot.Hold(Buttons.Jump, 17)).Concat(Bot.Hold(Buttons.Strike, 3)).Concat(Bot.Hold(Buttons.None, 60));

    float? Bell() => Scenes.FindAll<CollisionSwitchCondition>().Where(each => each.Name == "MushroomBell").Select(each => (float?)Bot.PlaceOf(each).X).MinBy(x => MathF.Abs(x.Value - bot.Place.X));

    // Jumps when something comes, though not always in time.
    Steps JumpOverChargers()
    {
        bool comes = EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Any(foe => foe.IsIn(StateNames.charge) && MathF.Abs(Bot.PlaceOf(foe).X - bot.Place.X) < 18);
        return comes && chance.Next(3) > 0 ? Bot.Hold(Buttons.Jump, 24) : Bot.Hold(bot.Hero.WallFront || chance.Next(3) > 0 ? Buttons.None : Buttons.Right, 10);
    }

    static bool IsMountOffered(Custom2DController hero) => PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers
        .Any(beast => beast != null && beast.Object.ActiveInHierarchy && beast.Ai2DController is { CanBeCurrentlyControlledByPlayer: true } && Vector2.Distance(beast.GetRigidPosition(), hero.GetRigidPosition()) < 9);

    float? Foe() => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>())
        .Where(foe => !foe.IsDead && !foe.IsIn(StateNames.WaitForTrigger) && Vector2.Distance(Bot.PlaceOf(foe), bot.Place) < (sinceFurther > 4 ? SightRange : 8)).Select(foe => (float?)Bot.PlaceOf(foe).X).FirstOrDefault();

    // The first level has taught what dark lanterns are for.
    float? DarkLantern() => Lanterns().Where(each => !each.IsActivated && Sign(progress.WayOn.X) * (Bot.PlaceOf(each).X - bot.Place.X) is > -6 and < 16 && MathF.Abs(Bot.PlaceOf(each).Y - bot.Place.Y) < 2 * Storey).Select(each => (float?)Bot.PlaceOf(each).X).FirstOrDefault();

    static IEnumerable<ClipActivable> Lanterns() => Scenes.FindAll<ClipActivable>().Where(each => each.Name == "DarkLantern");

    Steps BackToTheLantern()
    {
        float lamp = Bot.PlaceOf(Lanterns().MinBy(each => MathF.Abs(Bot.PlaceOf(each).X - bot.Place.X + 100))).X;
        while (bot.Hero is { isControlled: true } && bot.Place.X > lamp + 4)
            foreach (var held in Bot.Hold(Buttons.Left, 12).Concat(Bot.Hold(Buttons.Left | Buttons.Jump, 24))) yield return held;
    }
}
