using static Bot;
using static Thumbs;

/// Plays against the barefoot Centipede: watches his feet, the things that roll towards the player and the tiles that fall.
public static class Tickler
{
    public static AI2DController Centipede => Scenes.FindAll<AI2DController>().FirstOrDefault(each => each.Name.StartsWith("Barefoot") && each.Object.ActiveInHierarchy);

    const float Third = 20;                             // units: how far to each side a stamping foot hits; both sides together are about a third of the arena

    // Runs to the middle if the foot is over one side, and to the nearer side if it is over the middle.
    static Buttons Away(float foot, float me, float middle) => (MathF.Abs(foot - middle) > 10 ? foot > middle : foot > me) ? Buttons.Left : Buttons.Right;

    // Leaves the third of the room that a foot hovers over, and strikes the foot's blister while it is down.
    public static Steps Answer(Bot bot, float middle, float ground, Func<bool> isOver)
    {
        while (!isOver())
        {
            if (bot.Hero == null || !Centipede.Is(out var he))
            {
                yield return Buttons.None;
                continue;
            }
            var foot = he.damageReceiverCollider.Transform.Position.Flat() - Brondelix.Content.LevelPart.World(0, ground);
            float way = foot.X - bot.Place.X;
            var toward = way > 0 ? Buttons.Right : Buttons.Left;
            bool isDown = foot.Y < 14, hovers = !isDown && foot.Y < 34;
            var held = !isDown && !hovers && Coming(bot) is { } danger ? danger : isDown ? MathF.Abs(way) > 5 ? bot.Hero.WallFront ? Hold(Buttons.Jump | toward, 20) : [toward] : Strike(toward)
                : hovers && MathF.Abs(way) < Third ? [Away(foot.X, bot.Place.X, middle)] : [Buttons.None];
            foreach (var each in held) yield return each;
        }
    }

    // Steps out from under a falling tile, and strikes peas and slugs that come near.
    static Steps Coming(Bot bot)
    {
        bool IsNear(Component thing, float x, float y) => PlaceOf(thing) - bot.Place is var way && MathF.Abs(way.X) < x && MathF.Abs(way.Y - 3) < y;
        if (Scenes.FindAll<ShakenLoose>().FirstOrDefault(tile => IsNear(tile, 3.5f, 30) && PlaceOf(tile).Y - bot.Place.Y > 8) is { } tile) return Hold(PlaceOf(tile).X > bot.Place.X ? Buttons.Left : Buttons.Right, 8);
        var rolls = Scenes.FindAll<ReturnableShot>().Cast<Component>().Concat(Scenes.FindAll<LavaMonsterBehavior>()).FirstOrDefault(each => each.Object.ActiveInHierarchy && IsNear(each, 7, 5));
        return rolls == null ? null : Strike(bot.Toward(PlaceOf(rolls).X));
    }
}
