/*
 * Turns a stretch of the level into button presses, one per frame, which a caller plays in order.
 * The public routes return arrays of steps, and each step expects the bot about where the one
 * before it left him. Most helpers loop on what the scene shows, not on a count of frames, so a
 * missed leap is tried again. Stones are the shared theme: a column is looked up by its place,
 * fanned until its state is Stone, and only then leapt on. Nothing is remembered between steps
 * except two fixed tables of places.
 */
using static Thumbs;

/// How a bot gets through Hot Clay: he fans, and climbs what has become stone.
public static class ClayWay
{
    public static Steps[] Lake(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 30), bot.Run(44), Take(bot), bot.Run(90),
        Onto(bot, (102, -3), (88, 0), (102, 17)), Over(bot, (102, 17), (116, 27)), bot.Run(136),
        Row(bot), bot.Run(246), Up(bot), bot.Run(284),
    ];

    public static Steps[] Soup(Bot bot) => [Over(bot, (297, 67), (323, 67)), Over(bot, (326, 67), (357, 67)), Over(bot, (360, 67), (386, 67))];

    public static Steps[] Yard(Bot bot) => [bot.Run(422), Win(bot, 452), Bot.Hold(Buttons.None, 90), bot.Run(470)];

    /// <summary>
    /// Pairing the list with itself shifted by one gives a step for each gap: 477 to 488, 488 to
    /// 504, and so on up to 552 to 566.
    /// </summary>
    public static Steps[] Tiles(Bot bot) =>
    [
        bot.Run(477), .. tiles.Zip(tiles.Skip(1)).Select(pair => Tile(bot, pair.First, pair.Second)), bot.Run(566), .. new[] { 574f, 590 }.Select(x => Under(bot, x)), bot.Run(598), Bush(bot, 606), bot.Run(617),
    ];

    public static Steps[] Weight(Bot bot) => [bot.Run(627), Smash(bot), Bot.Hold(Buttons.None, 150), Over(bot, (632, 55), (655, 55)), bot.Run(686), bot.Run(712)];

    public static Steps[] Kiln(Bot bot) => [bot.Run(749), Climb(bot), bot.Run(782)];

    public static Steps[] Towers(Bot bot) => [bot.Run(800), Over(bot, (803, 193), (830, 193)), OrchardWay.Win(870, isOver => OnTowers(bot, isOver)), Bot.Hold(Buttons.None, 90), Over(bot, (835, 193), (858, 193)), bot.Run(876)];

    public static Steps[] Roof(Bot bot) => [bot.Run(884), bot.Glide(932), bot.Run(944), bot.Leap(970, 193), bot.Leap(998, 193), bot.Run(1014)];

    /// <summary>
    /// Columns named here are looked up while the array is built, not when their step begins, so
    /// the scene must already hold them. Key 2 borrows the first four steps of the weight route and
    /// stops on the ledge at 655.
    /// </summary>
    public static Steps[] ToKey(Bot bot, int key) => key switch
    {
        1 => [Onto(bot, (157, 24), (136, 27), (157, 34)), Cool(bot, ColumnAt(181, 24)), bot.Leap(181, 34), Cool(bot, ColumnAt(205, 24)), bot.Leap(205, 34), bot.Leap(205, 45), Bot.Hold(Buttons.None, 30)],
        2 => [.. Weight(bot)[..4], Bot.Hold(Buttons.None, 30)],
        _ => [bot.Run(970), BothPots(bot), Bot.Hold(Buttons.None, 50), bot.Run(970), Bot.Hold(Buttons.Jump, 22), Bot.Hold(Buttons.None, 40)],
    };

    // He stands between them, and turns round.
    static Steps BothPots(Bot bot)
    {
        // From 970 both pots are 16 units away. He waits for a frame in which both are in WaitHot,
        // so that neither is part way through another state when he begins.
        LavaToStoneGroup[] pots = [ColumnAt(954, 193), ColumnAt(986, 193)];
        while (!Array.TrueForAll(pots, pot => pot.statemachine.IsStateActive(LavaToStoneGroupState.WaitHot))) yield return Buttons.None;
        // The left pot's steps start only once the right one is stone, since Concat runs the
        // second sequence after the first has ended.
        foreach (var held in Cool(bot, pots[1]).Concat(Cool(bot, pots[0]))) yield return held;
    }

    /// <summary>
    /// Must stay in rising order of x, because a leap also counts as done when he is past its
    /// target.
    /// </summary>
    static readonly (float x, float y)[] tiles = [(477, 67), (488, 67), (504, 70), (520, 72), (536, 70), (552, 67), (566, 67)];

    // Waits until it lies there, and goes on at once.
    static Steps Tile(Bot bot, (float x, float y) from, (float x, float y) to)
    {
        // Checked after the leap, so he leaps at least once. Being past the target is enough, as
        // the next step leads onward anyway.
        for (bool isThere = false; !isThere; isThere = IsOn(bot, to) || bot.Place.X > to.x)
        {
            // Waits only for a platform within 4 units of the target's x. For (504, 70) that means
            // until its collider is on and it is no lower than 69. With none so near, he leaps at
            // once.
            var tile = Scenes.FindAll<AutoDestroyingPlatform>().MinBy(each => Vector2.Distance(Bot.Of(each), new(to.x, to.y)));
            while (Bot.Of(tile) is var place && MathF.Abs(place.X - to.x) < 4 && (!tile.myCollider.Enabled || place.Y < to.y - 1)) yield return Buttons.None;
            foreach (var held in bot.Leap(to.x, to.y)) yield return held;
        }
    }

    // Goes through when it has just gone up.
    static Steps Under(Bot bot, float x)
    {
        // First waits for the weight to be down, at 71 or less, then for it to pass 72. If he went
        // whenever it was up, it might be about to drop.
        var weight = Scenes.FindAll<CrushTrap>().MinBy(each => Vector2.Distance(Bot.Of(each), new(x, 75)));
        // For 574 he waits at 566 and ends at 582, which is also the waiting place for 590.
        foreach (var held in bot.Run(x - 8)) yield return held;
        while (Bot.Of(weight).Y > 71) yield return Buttons.None;
        while (Bot.Of(weight).Y < 72) yield return Buttons.None;
        foreach (var held in bot.Run(x + 8)) yield return held;
    }

    static Steps Bush(Bot bot, float x)
    {
        var bush = Scenes.FindAll<SpearBush>().MinBy(each => Vector2.Distance(Bot.Of(each), new(x, 67)));
        while (bush.Enabled) foreach (var held in Bot.Tap(Buttons.Tool, 10)) yield return held;
    }

    // Strikes the lower block.
    static Steps Smash(Bot bot)
    {
        var column = ColumnAt(642, 52);
        foreach (var held in Cool(bot, column)) yield return held;
        // Ends as soon as one block has lost its link to the root. His place is checked before
        // each blow, so if he is pushed more than 1.2 from 633 he walks back first.
        while (Array.TrueForAll(column.lavaToStoneItems, block => block.isLinkedToTheRoot))
            foreach (var held in MathF.Abs(bot.Place.X - 633) > 1.2f ? [bot.Toward(633)] : Bot.Strike(Buttons.Right)) yield return held;
    }

    // From ledge to stone to ledge.
    static Steps Climb(Bot bot)
    {
        while (bot.Place.Y < 190)
        {
            if (bot.Place.Y < 78)
                foreach (var held in bot.Run(756).Concat(bot.Leap(750, 81))) yield return held;
            // Worked out anew on each pass, so after a fall he goes on from the ledge he landed
            // on. At height 110, 29 / 28 rounds to storey 1, ledge 109, and the column sought is
            // at 118.
            int storey = (int)MathF.Round((bot.Place.Y - 81) / 28);
            float ledge = 81 + 28 * storey;
            foreach (var held in Cool(bot, ColumnAt(774, ledge + 9))) yield return held;
            foreach (var held in bot.Leap(768, ledge + 14)) yield return held;
            // From storey 3, ledge 165, the way leads right to the top at (779, 193) instead of
            // back to the left ledge.
            if (IsOn(bot, (768, ledge + 14)))
                foreach (var held in storey == 3 ? bot.Leap(779, 193) : bot.Leap(750, ledge + 28)) yield return held;
        }
    }

    /// He fans, and strikes who stands still.
    static Steps Win(Bot bot, float gate) => OrchardWay.Win(gate, isOver => Fight(bot, isOver, gate - 40));

    static readonly (float from, float to)[] towers = [(774, 808), (820, 840), (852, 886)];

    /// <summary>
    /// The gap to the right of a tower counts as that tower for 6 units: 812 gives 0, 815 gives 1.
    /// From 892 on the result is -1, which is no valid index.
    /// </summary>
    static int TowerAt(float x) => Array.FindIndex(towers, tower => x < tower.to + 6);

    // From tower to tower, to whoever is nearest.
    static Steps OnTowers(Bot bot, Func<bool> isOver)
    {
        while (!isOver())
        {
            var slugs = EnemiesManager.MyInstance.GetAllLavaEnemies(false);
            var foe = EnemiesManager.MyInstance.GetAllEnemies(false).Concat(slugs).Where(each => Bot.Of(each.Transform).Y > 150).MinBy(each => Vector2.Distance(Bot.Of(each.Transform), bot.Place));
            // Sign moves him one tower at a time, so from 0 to 2 he goes by way of 1. With no foe
            // above 150 he makes for the middle tower.
            int its = foe == null ? 1 : TowerAt(Bot.Of(foe.Transform).X), here = TowerAt(bot.Place.X), next = here + Math.Sign(its - here);
            if (next != here)
            {
                // From tower 0 to 1 he takes off at 806 and lands at 823; from 2 to 1, at 854 and
                // 837.
                float edge = next > here ? towers[here].to - 2 : towers[here].from + 2, lands = next > here ? towers[next].from + 3 : towers[next].to - 3;
                foreach (var held in bot.Run(edge).Concat(bot.Leap(lands, 193))) yield return held;
            }
            else if (slugs.Contains(foe))
            {
                float way = Bot.Of(foe.Transform).X - bot.Place.X;
                foreach (var held in MathF.Abs(way) > 5 ? [way > 0 ? Buttons.Right : Buttons.Left] : Bot.Strike(way > 0 ? Buttons.Right : Buttons.Left)) yield return held;
            }
            else
            {
                // Counts calls of the condition, and cuts the fight short so that the nearest foe
                // is chosen again.
                int frames = 60;
                foreach (var held in Fight(bot, () => isOver() || frames-- < 0, bot.Place.X)) yield return held;
            }
        }
    }

    // Where nobody is near he goes back to the middle.
    static Steps Fight(Bot bot, Func<bool> isOver, float middle)
    {
        int blows = 0, idle = 0;
        // Wraps the bot's own fight. Presses put in between only pause that sequence, which then
        // goes on where it stopped.
        foreach (var held in bot.Fight(isOver))
        {
            idle = held == Buttons.None ? idle + 1 : 0;
            if (idle > 40)
                foreach (var back in bot.Leap(middle, Bot.Of(bot.Hero).Y)) yield return back;
            // Counts frames with Strike held, not whole blows: he fans before the 1st, the 19th,
            // the 37th.
            if (held.HasFlag(Buttons.Strike) && blows++ % 18 == 0)
                foreach (var fanned in Bot.Tap(Buttons.Tool, 6)) yield return fanned;
            yield return held;
        }
    }

    static Steps Take(Bot bot)
    {
        var leaf = Scenes.FindAll<Holdable>().MinBy(each => MathF.Abs(Bot.Of(each).X - bot.Place.X));
        while (!leaf.Hold)
            foreach (var held in Bot.Tap(Buttons.Grab, 20)) yield return held;
        foreach (var held in Bot.Hold(Buttons.None, 70)) yield return held;
    }

    public static LavaToStoneGroup ColumnAt(float x, float y) => Scenes.FindAll<LavaToStoneGroup>().MinBy(each => Vector2.Distance(Bot.Of(each), new(x, y)));

    static bool IsStone(LavaToStoneGroup column) => column.statemachine.IsStateActive(LavaToStoneGroupState.Stone);

    /// Turns to it, and fans until it is stone.
    static Steps Cool(Bot bot, LavaToStoneGroup column)
    {
        while (!IsStone(column))
        {
            // Worked out on each pass, because he has to face the column before he fans. A column
            // that is already stone costs no frame.
            float way = Sign(Bot.Of(column).X - bot.Place.X);
            if (bot.Hero.Is(out var hero) && hero.GetSpriteDirection() != way) yield return way > 0 ? Buttons.Right : Buttons.Left;
            else
                foreach (var held in Bot.Tap(Buttons.Tool, 8)) yield return held;
        }
    }

    /// From a place on firm ground onto a column that he has to cool first. Who falls goes back there.
    static Steps Onto(Bot bot, (float x, float y) bed, (float x, float y) from, (float x, float y) top)
    {
        var column = ColumnAt(bed.x, bed.y);
        while (!IsOn(bot, top))
        {
            while (MathF.Abs(bot.Place.X - from.x) > 1.2f) yield return bot.Toward(from.x);
            // Inside the loop, so that a column which is hot again after a fall is cooled before
            // the next leap.
            foreach (var held in Cool(bot, column)) yield return held;
            foreach (var held in bot.Leap(top.x, top.y)) yield return held;
        }
    }

    /// <summary>
    /// He must stand, so flying past does not count. For (205, 34) that is x between 199 and 211
    /// and y between 32 and 36.
    /// </summary>
    static bool IsOn(Bot bot, (float x, float y) place) => bot.Hero.Is(out var hero) && hero.IsGrounded && MathF.Abs(bot.Place.X - place.x) < 6 && MathF.Abs(bot.Place.Y - place.y) < 2;

    static Steps Over(Bot bot, (float x, float y) from, (float x, float y) to)
    {
        while (!IsOn(bot, to))
        {
            // Once he is 3 or more below the starting height he no longer walks to the take-off
            // point, but leaps from where he is.
            if (bot.Place.Y > from.y - 3)
                while (MathF.Abs(bot.Place.X - from.x) > 1.2f && bot.Place.Y > from.y - 3) yield return bot.Toward(from.x);
            foreach (var held in bot.Leap(to.x, to.y)) yield return held;
        }
    }

    // From stone to stone. Who falls begins anew.
    static Steps Row(Bot bot)
    {
        while (bot.Place.X < 221)
        {
            if (!IsAtBank(bot))
            {
                while (!IsAtBank(bot)) yield return bot.Toward(136);
            }
            foreach (float x in new[] { 157f, 181, 205 })
            {
                foreach (var held in Cool(bot, ColumnAt(x, 24))) yield return held;
                foreach (var held in bot.Leap(x + 1, 34)) yield return held;
                // A miss skips the remaining stones. The check for the last stone then fails too,
                // and the outer loop takes him back to the bank at 136.
                if (!IsOn(bot, (x, 34))) break;
            }
            if (IsOn(bot, (205, 34)))
                foreach (var held in bot.Leap(226, 27)) yield return held;
        }
    }

    static bool IsAtBank(Bot bot) => bot.Hero.Is(out var hero) && hero.IsGrounded && MathF.Abs(bot.Place.X - 136) < 1.5f;

    // Left and right in turns.
    static Steps Up(Bot bot)
    {
        while (bot.Place.Y < 60 || bot.Place.X < 264)
        {
            foreach (var held in bot.Run(246)) yield return held;
            // Each entry is the column's x and y, then the x where he stands, 5 above that y:
            // (260, 37), (237, 51), (260, 61). Only the last is above 60, from where he can leap
            // out.
            foreach (var (wall, y, x) in new[] { (266f, 32f, 260f), (232, 46, 237), (266, 56, 260) })
            {
                foreach (var held in Cool(bot, ColumnAt(wall, y))) yield return held;
                foreach (var held in bot.Leap(x, y + 5)) yield return held;
                if (!IsOn(bot, (x, y + 5))) break;
            }
            if (bot.Place.Y > 60)
                foreach (var held in bot.Leap(272, 67)) yield return held;
        }
    }
}
