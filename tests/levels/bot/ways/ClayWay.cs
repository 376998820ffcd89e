using static Thumbs;

/// How a bot gets through Hot Clay: it cools the clay with a fan, and climbs what has become stone.
public static class ClayWay
{
    /// The whole level, from the doorstep to the slide.
    public static Steps[] Everywhere(Bot bot) => [.. Lake(bot), .. Soup(bot), .. Yard(bot), .. Tiles(bot), .. Weight(bot), .. Kiln(bot), .. Towers(bot), .. Roof(bot)];

    public static Steps[] Lake(Bot bot) =>
    [
        Bot.Hold(Buttons.None, 30), bot.UpTo(92, bot.Run(86)), bot.UpTo(96, TakeLeaf(bot)), bot.UpTo(96, bot.Run(90)),
        bot.UpTo(112, Onto(bot, (102, -3), (88, 0), (102, 17))), bot.UpTo(126, Over(bot, (102, 17), (116, 27))), bot.UpTo(142, bot.Run(136)), bot.UpTo(142, Bot.Tap(Buttons.Tool, 80)), bot.UpTo(142, bot.Run(131)),
        bot.UpTo(232, CrossStones(bot)), bot.UpTo(256, bot.Run(246)), bot.UpTo(276, Up(bot)), bot.UpTo(290, bot.Run(284)),
    ];

    public static Steps[] Soup(Bot bot) => [bot.UpTo(332, Over(bot, (297, 67), (323, 67))), bot.UpTo(366, Over(bot, (326, 67), (357, 67))), bot.UpTo(392, Over(bot, (360, 67), (386, 67)))];

    public static Steps[] Yard(Bot bot) => [bot.UpTo(460, bot.Run(422)), bot.UpTo(460, Win(bot, 452)), Bot.Hold(Buttons.None, 90), bot.UpTo(476, bot.Run(470))];

    public static Steps[] Tiles(Bot bot) =>
    [
        bot.UpTo(484, bot.Run(477)), .. tiles.Skip(1).Select(tile => Tile(bot, tile)), bot.UpTo(572, bot.Run(566)), .. new[] { 574f, 590 }.Select(x => bot.UpTo(x + 10, Under(bot, x))),
        bot.UpTo(604, bot.Run(598)), bot.UpTo(614, Bush(606)), bot.UpTo(622, bot.Run(617)),
    ];

    public static Steps[] Weight(Bot bot) =>
        [bot.UpTo(640, bot.Run(627)), Smash(bot), Bot.Hold(Buttons.None, 150), bot.UpTo(660, Over(bot, (632, 55), (655, 55))), bot.UpTo(718, ThroughTheShutter(bot))];

    public static Steps[] Kiln(Bot bot) => [bot.UpTo(782, bot.Run(749)), Climb(bot), bot.UpTo(790, bot.Run(782))];

    public static Steps[] Towers(Bot bot) => [bot.UpTo(808, bot.Run(800)), bot.UpTo(836, Over(bot, (803, 193), (830, 193))), OrchardWay.Win(870, isOver => OnTowers(bot, isOver)), Bot.Hold(Buttons.None, 90), bot.UpTo(864, Over(bot, (835, 193), (858, 193))), bot.UpTo(882, bot.Run(876))];

    public static Steps[] Roof(Bot bot) => [bot.UpTo(890, bot.Run(884)), bot.UpTo(938, bot.Glide(932)), bot.UpTo(950, bot.Run(944)), bot.UpTo(976, bot.Leap(970, 193)), bot.UpTo(1004, bot.Leap(998, 193)), bot.Run(1014)];

    public static Steps[] ToKey(Bot bot, int key) => key switch
    {
        1 => [Onto(bot, (157, 24), (136, 27), (157, 34)), Cool(bot, ColumnAt(181, 24)), bot.Leap(181, 34), Cool(bot, ColumnAt(205, 24)), bot.Leap(205, 34), bot.Leap(205, 45), Bot.Hold(Buttons.None, 30)],
        2 => [.. Weight(bot)[..4], Bot.Hold(Buttons.None, 30)],
        3 => [.. Towers(bot)[..4], MendsTheCan(bot), bot.Run(876), Bot.Tap(Buttons.Grab, 150), bot.Run(936), Bot.Hold(Buttons.None, 60), bot.Run(942), Bot.Hold(Buttons.Jump, 22), Bot.Hold(Buttons.None, 40)],
        4 => [bot.Leap(464, 77), bot.Leap(470, 87), bot.Leap(483, 97), Eggshells(bot), Bot.Hold(Buttons.None, 30)],
        _ => [bot.Run(970), BothPots(bot), Bot.Hold(Buttons.None, 50), bot.Run(970), Bot.Hold(Buttons.Jump, 22), Bot.Hold(Buttons.None, 40)],
    };

    // Throws the can's missing half from tower to tower, and finally at the can.
    static Steps MendsTheCan(Bot bot)
    {
        var can = Scenes.FindFirst<RaskoGPE_TwoParts>();
        bool Carries() => bot.Hero.Is(out var hero) && hero.stateMachine.IsStateActive(StateNames.Grab);
        while (can.Enabled)
        {
            float half = Bot.PlaceOf(can.toSnap).X;
            if (Carries()) foreach (var held in Bot.Tap(Buttons.Grab, 60)) yield return held;
            else if (MathF.Abs(half - 3 - bot.Place.X) > 20) foreach (var held in bot.Leap(half - 3, 193)) yield return held;
            else if (MathF.Abs(half - 3 - bot.Place.X) > 1) yield return bot.Toward(half - 3);
            else foreach (var held in Bot.Hold(Buttons.Right, 2).Concat(Bot.Hold(Buttons.None, 14)).Concat(Bot.Tap(Buttons.Grab, 50))) yield return held;
        }
    }

    // Crosses the room in which any touch beats the hero.
    static Steps Eggshells(Bot bot)
    {
        foreach (var held in Under(bot, 500, 97)) yield return held;
        foreach (float x in new[] { 524f, 540 })
        {
            var column = ColumnAt(x, 111);
            foreach (var held in bot.Run(x - 9)) yield return held;
            while (column.statemachine.IsStateActive(LavaToStoneGroupState.Hide)) yield return Buttons.None;
            while (!column.statemachine.IsStateActive(LavaToStoneGroupState.Hide)) yield return Buttons.None;
            foreach (var held in bot.Run(x + 8)) yield return held;
        }
        foreach (var held in bot.Run(552).Concat(Bush(564, 97))) yield return held;
        foreach (var held in bot.Run(602)) yield return held;
    }

    // Stands between the two pots, cools one, turns round and cools the other.
    static Steps BothPots(Bot bot)
    {
        LavaToStoneGroup[] pots = [ColumnAt(954, 193), ColumnAt(986, 193)];
        while (!Array.TrueForAll(pots, pot => pot.statemachine.IsStateActive(LavaToStoneGroupState.WaitHot))) yield return Buttons.None;
        foreach (var held in Cool(bot, pots[1]).Concat(Cool(bot, pots[0]))) yield return held;
    }

    static readonly (float x, float y)[] tiles = [(477, 67), (488, 67), (504, 70), (520, 72), (536, 70), (552, 67), (566, 67)];

    // Waits until the tile is in place, and goes on at once.
    static Steps Tile(Bot bot, (float x, float y) to)
    {
        for (bool isThere = false; !isThere; isThere = IsOn(bot, to) || bot.Place.X > to.x)
        {
            var tile = Scenes.FindAll<AutoDestroyingPlatform>().MinBy(each => Vector2.Distance(Bot.PlaceOf(each), new(to.x, to.y)));
            while (Bot.PlaceOf(tile) is var place && MathF.Abs(place.X - to.x) < 4 && (!tile.myCollider.Enabled || place.Y < to.y - 1)) yield return Buttons.None;
            foreach (var held in bot.Leap(to.x, to.y)) yield return held;
        }
    }

    // Runs through under the weight when it has just gone up.
    static Steps Under(Bot bot, float x, float floor = 67)
    {
        var weight = Scenes.FindAll<CrushTrap>().MinBy(each => Vector2.Distance(Bot.PlaceOf(each), new(x, floor + 8)));
        foreach (var held in bot.Run(x - 8)) yield return held;
        while (Bot.PlaceOf(weight).Y > floor + 4) yield return Buttons.None;
        while (Bot.PlaceOf(weight).Y < floor + 5) yield return Buttons.None;
        foreach (var held in bot.Run(x + 8)) yield return held;
    }

    static Steps Bush(float x, float floor = 67)
    {
        var bush = Scenes.FindAll<SpearBush>().MinBy(each => Vector2.Distance(Bot.PlaceOf(each), new(x, floor)));
        while (bush.Enabled) foreach (var held in Bot.Tap(Buttons.Tool, 10)) yield return held;
    }

    // Cools the column, then strikes its lower block.
    static Steps Smash(Bot bot)
    {
        var column = ColumnAt(642, 52);
        while (!IsStone(column))
        {
            while (bot.Place.X > 640) yield return Buttons.Left;         // the hero was thrown over the column
            if (bot.Hero.Is(out var hero) && hero.GetSpriteDirection() < 0) yield return Buttons.Right;
            else
                foreach (var held in Bot.Tap(Buttons.Tool, 8)) yield return held;
        }
        while (Array.TrueForAll(column.lavaToStoneItems, block => block.isLinkedToTheRoot))
            foreach (var held in MathF.Abs(bot.Place.X - 633) > 1.2f ? [bot.Toward(633)] : Bot.Strike(Buttons.Right)) yield return held;
    }

    // If the whole party is beaten further on, the shutter closes again. The column that opens it is then whole, and must be broken again.
    static Steps ThroughTheShutter(Bot bot)
    {
        bool IsShut() => bot.Place.X is > 676 and < 692 && Array.TrueForAll(ColumnAt(642, 52).lavaToStoneItems, block => block.isLinkedToTheRoot);
        while (bot.Place.X < 710)
        {
            foreach (var held in bot.Run(712))
            {
                if (IsShut()) break;
                yield return held;
            }
            if (!IsShut()) continue;
            foreach (var held in Smash(bot).Concat(Bot.Hold(Buttons.None, 150)).Concat(Over(bot, (632, 55), (655, 55)))) yield return held;
        }
    }

    // Climbs to the brim, unless the hot clay throws the hero over the brim first.
    // If a friend pulls him back in front of the shutter, he goes through it again.
    static Steps Climb(Bot bot)
    {
        while (bot.Place.Y <= 192)
        {
            foreach (var held in Ledges(bot))
            {
                if (bot.Place.Y > 192 || IsBeforeShutter()) break;
                yield return held;
            }
            if (IsBeforeShutter())
                foreach (var held in ThroughTheShutter(bot).Concat(bot.Run(749))) yield return held;
            yield return Buttons.None;              // `Ledges` ends just below the top: waits a frame for the hero to get there
        }
        while (!IsOn(bot, (781, 193)) && bot.Place.X < 781) yield return Buttons.Right;

        bool IsBeforeShutter() => bot.Hero != null && bot.Place.X < 692;
    }

    // Climbs from ledge to stone to ledge.
    static Steps Ledges(Bot bot)
    {
        while (bot.Place.Y < 190)
        {
            if (bot.Place.Y < 78)
                foreach (var held in bot.Run(756).Concat(bot.Leap(750, 81))) yield return held;
            int storey = (int)MathF.Round((bot.Place.Y - 81) / 28);
            float ledge = 81 + 28 * storey;
            foreach (var held in Cool(bot, ColumnAt(774, ledge + 9))) yield return held;
            foreach (var held in bot.Leap(768, ledge + 14)) yield return held;
            if (IsOn(bot, (768, ledge + 14)))
                foreach (var held in storey == 3 ? bot.Leap(779, 193) : bot.Leap(750, ledge + 28)) yield return held;
        }
    }

    /// Wins the fight whose far gate stands at `gate`, with the mint leaf and with blows.
    static Steps Win(Bot bot, float gate) => OrchardWay.Win(gate, isOver => Fight(bot, isOver, gate - 40));

    static readonly (float from, float to)[] towers = [(774, 808), (820, 840), (852, 886)];

    static int TowerAt(float x) => Array.FindIndex(towers, tower => x < tower.to + 6);

    // Jumps from tower to tower, to the nearest foe.
    static Steps OnTowers(Bot bot, Func<bool> isOver)
    {
        while (!isOver())
        {
            var slugs = EnemiesManager.MyInstance.GetAllLavaEnemies(false);
            var foe = EnemiesManager.MyInstance.GetAllEnemies(false).Concat(slugs).Where(each => Bot.PlaceOf(each.Transform).Y > 150).MinBy(each => Vector2.Distance(Bot.PlaceOf(each.Transform), bot.Place));
            int its = foe == null ? 1 : TowerAt(Bot.PlaceOf(foe.Transform).X), here = TowerAt(bot.Place.X), next = here + Math.Sign(its - here);
            if (next != here)
            {
                float edge = next > here ? towers[here].to - 2 : towers[here].from + 2, lands = next > here ? towers[next].from + 3 : towers[next].to - 3;
                foreach (var held in bot.Run(edge).Concat(bot.Leap(lands, 193))) yield return held;
            }
            else if (slugs.Contains(foe))
                foreach (var held in Stamp(bot, foe)) yield return held;
            else
            {
                int frames = 60;
                foreach (var held in Fight(bot, () => isOver() || frames-- < 0, bot.Place.X)) yield return held;
            }
        }
    }

    // Cools guards with the mint leaf before striking them. When nobody is near, goes back to the middle.
    static Steps Fight(Bot bot, Func<bool> isOver, float middle)
    {
        int idle = 0;
        foreach (var held in bot.Fight(isOver))
        {
            idle = held == Buttons.None ? idle + 1 : 0;
            if (idle > 40)
                foreach (var next in Slug(bot) is { } slug ? Stamp(bot, slug) : bot.Leap(middle, bot.Place.Y)) yield return next;
            if (held.HasFlag(Buttons.Strike) && WarmGuard(bot) is { } guard)
                foreach (var fanned in Bot.Hold(Bot.PlaceOf(guard).X > bot.Place.X ? Buttons.Right : Buttons.Left, 2).Concat(Bot.Tap(Buttons.Tool, 8))) yield return fanned;
            yield return held;
        }
    }

    static AI2DController WarmGuard(Bot bot) => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>())
        .Where(foe => foe.Name.StartsWith("Guard") && !foe.IsDead && !foe.Frozen && Vector2.Distance(Bot.PlaceOf(foe), bot.Place) < 12).MinBy(foe => Vector2.Distance(Bot.PlaceOf(foe), bot.Place));

    // The nearest slug on the same ground.
    static SceneObject Slug(Bot bot) => EnemiesManager.MyInstance.GetAllLavaEnemies(false).Where(each => Bot.PlaceOf(each.Transform) - bot.Place is var way && MathF.Abs(way.X) < 40 && MathF.Abs(way.Y) < 5)
        .MinBy(each => Vector2.Distance(Bot.PlaceOf(each.Transform), bot.Place));

    static Steps Stamp(Bot bot, SceneObject slug)
    {
        float way = Bot.PlaceOf(slug.Transform).X - bot.Place.X;
        var toward = way > 0 ? Buttons.Right : Buttons.Left;
        return MathF.Abs(way) > 5 ? [toward] : Bot.Strike(toward);
    }

    static Steps TakeLeaf(Bot bot)
    {
        var leaf = Scenes.FindAll<Holdable>().MinBy(each => MathF.Abs(Bot.PlaceOf(each).X - bot.Place.X));
        while (!leaf.Hold)
            foreach (var held in Bot.Tap(Buttons.Grab, 20)) yield return held;
        foreach (var held in Bot.Hold(Buttons.None, 70)) yield return held;
    }

    public static LavaToStoneGroup ColumnAt(float x, float y) => Scenes.FindAll<LavaToStoneGroup>().MinBy(each => Vector2.Distance(Bot.PlaceOf(each), new(x, y)));

    static bool IsStone(LavaToStoneGroup column) => column.statemachine.IsStateActive(LavaToStoneGroupState.Stone);

    /// Turns to the column, and fans until it is stone.
    static Steps Cool(Bot bot, LavaToStoneGroup column)
    {
        while (!IsStone(column))
        {
            float way = Sign(Bot.PlaceOf(column).X - bot.Place.X);
            if (bot.Hero.Is(out var hero) && hero.GetSpriteDirection() != way) yield return way > 0 ? Buttons.Right : Buttons.Left;
            else
                foreach (var held in Bot.Tap(Buttons.Tool, 8)) yield return held;
        }
    }

    /// Goes from firm ground onto a column that must be cooled first. After a fall, tries again from there.
    static Steps Onto(Bot bot, (float x, float y) bed, (float x, float y) from, (float x, float y) top)
    {
        var column = ColumnAt(bed.x, bed.y);
        while (!IsOn(bot, top))
        {
            while (MathF.Abs(bot.Place.X - from.x) > 1.2f) yield return bot.Toward(from.x);
            foreach (var held in Cool(bot, column)) yield return held;
            foreach (var held in bot.Leap(top.x, top.y)) yield return held;
        }
    }

    static bool IsOn(Bot bot, (float x, float y) place) => bot.Hero.Is(out var hero) && hero.IsGrounded && MathF.Abs(bot.Place.X - place.x) < 6 && MathF.Abs(bot.Place.Y - place.y) < 2;

    static Steps Over(Bot bot, (float x, float y) from, (float x, float y) to)
    {
        while (!IsOn(bot, to))
        {
            if (bot.Place.Y > from.y - 3)
                while (MathF.Abs(bot.Place.X - from.x) > 1.2f && bot.Place.Y > from.y - 3) yield return bot.Toward(from.x);
            foreach (var held in bot.Leap(to.x, to.y)) yield return held;
        }
    }

    // Leaps from stone to stone. After a fall, begins again.
    static Steps CrossStones(Bot bot)
    {
        while (bot.Place.X < 221)
        {
            // Jumps over friends who stand in the way, or the hero with the mint leaf might be stuck behind them and couldn't cool the stones.
            for (int frame = 0; !IsAtBank(bot); frame++) yield return bot.Toward(136) | (frame % 120 > 90 ? Buttons.Jump : Buttons.None);
            foreach (var (from, floor, x) in new[] { (136f, 27f, 157f), (157, 30, 181), (181, 30, 205) })           // `floor` is low enough for stones that were cooled while still rising
            {
                bool IsThere() => MathF.Abs(bot.Place.X - from) < 6 && bot.Place.Y > floor - 2;
                foreach (var held in Cool(bot, ColumnAt(x, 24)))
                {
                    if (!IsThere()) break;          // pushed away by friends, or the stone below is gone
                    yield return held;
                }
                if (!IsThere()) break;
                foreach (var held in bot.Leap(x + 1, 34)) yield return held;
                if (MathF.Abs(bot.Place.X - x) > 6 || bot.Place.Y < 28) break;
            }
            if (MathF.Abs(bot.Place.X - 205) < 6 && bot.Place.Y > 28)
                foreach (var held in bot.Leap(226, 27)) yield return held;
        }
    }

    static bool IsAtBank(Bot bot) => bot.Hero.Is(out var hero) && hero.IsGrounded && MathF.Abs(bot.Place.X - 136) < 1.5f;

    static bool FriendFansBelow(Bot bot, float y) => Scenes.FindAll<Holdable>().Any(leaf => leaf.Hold && leaf.targetContr.Is(out var friend) && friend.playerIdInputs != bot.Player && Bot.PlaceOf(friend).Y < y);

    // Climbs from stone to stone, left and right in turn.
    static Steps Up(Bot bot)
    {
        while (bot.Place.Y < 60 || bot.Place.X < 264)
        {
            for (int frame = 0; frame < 480 && FriendFansBelow(bot, 60); frame++) yield return bot.Toward(234);       // the stones have room for only one player
            foreach (var held in bot.Run(246)) yield return held;
            foreach (var (wall, y, x) in new[] { (266f, 32f, 260f), (232, 46, 237), (266, 56, 260) })
            {
                foreach (var held in Cool(bot, ColumnAt(wall, y)))
                {
                    if (bot.Place.Y < y - 17) break;            // the stone below is gone
                    yield return held;
                }
                foreach (var held in bot.Leap(x, y + 5)) yield return held;
                if (!IsOn(bot, (x, y + 5))) break;
            }
            if (bot.Place.Y > 60)
                foreach (var held in bot.Leap(272, 67)) yield return held;
        }
    }
}
