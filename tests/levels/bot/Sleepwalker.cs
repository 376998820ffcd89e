using static Bot;
using static Thumbs;
using Digger = Brondelix.Content.Puppets.Digger;

/// A player who fights the Old Digger by watching his paws, his nose and his cap.
public sealed class Sleepwalker(Bot player, float middle = 150, float reaction = 0.25f) : Watcher(player)
{
    public const float Reach = 8;               // units from the Digger within which a blow hits him

    const float Ready = 17;                     // units from the Digger at which he strikes at a waiting player

    public override Steps Choose()
    {
        float way = To(Boss);
        var (pose, time) = CurrentPose;
        if (Scenes.FindAll<FallingRock>().FirstOrDefault(rock => rock.landingMark.Active && MathF.Abs(To(rock)) < 3.5f) is { } falling) return Hold(Toward(-To(falling)), 8);
        if (bot.Hero.IsGrounded && bot.Place.Y > 20) return [Buttons.Down, Buttons.Down | Buttons.Jump, Buttons.Down | Buttons.Jump, .. Hold(Toward(middle - bot.Place.X), 20)];
        if (Scenes.FindAll<Pillow>().FirstOrDefault(each => each.Object.ActiveInHierarchy && Vector2.Distance(PlaceOf(each), bot.Place + new Vector2(0, 3)) < 11) is { } pillow) return Strike(PlaceOf(pillow).Y - bot.Place.Y > 5 ? Buttons.Up : Toward(To(pillow)));
        if (Fry() is { } fry && pose is not ("Elbows" or "Lunge" or "ChargeAttackLoop")) return PlaceOf(fry).Y - bot.Place.Y > 4 ? Hold(Buttons.Jump, 8) : Strike(Toward(To(fry)));
        if (time < reaction && pose is "Elbows" or "Lunge" or "EnterChargeLoop") return [Buttons.None];
        return pose switch
        {
            "Stunned" or "Hit" or "HitBehind" or "LightHit" => MathF.Abs(way) > Reach || bot.Place.Y > 12 ? [Toward(way)] : Strike(Toward(way)),
            "Elbows" when time < Digger.SwipeWindUp + 0.1f => Through(way, time, Digger.SwipeWindUp, far: 20),
            "Lunge" when time < Digger.RoarWindUp + 0.2f => Through(way, time, Digger.RoarWindUp, far: 27),
            "CapUp" or "Shake" => MathF.Abs(way) < Ready ? [Toward(-way)] : [Buttons.None],
            "EnterChargeLoop" => Through(way, time, Digger.ChargeWindUp + 0.1f, far: 30),
            "ChargeAttackLoop" => MathF.Abs(way) < 15 ? Slip(way) : [Buttons.None],
            _ => MathF.Abs(way) > Ready ? [Toward(way)] : MathF.Abs(way) < Ready - 4 ? [Toward(-way)] : [Buttons.None],
        };
    }

    AI2DController Fry() => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>())
        .FirstOrDefault(foe => foe != Boss && !foe.IsDead && Vector2.Distance(PlaceOf(foe), bot.Place) < 8);

    // Runs away where there is room and time, or else slips through between the Digger's legs.
    Steps Through(float way, float time, float strikes, float far)
    {
        const float pace = 22, half = 46;           // units a second, and half the width of the room in units
        if (MathF.Abs(way) > far) return [Buttons.None];
        if (way * Boss.GetSpriteDirection() > 2) return [Toward(-way)];         // the player is behind him
        float room = half + Sign(way) * (bot.Place.X - middle);
        return MathF.Abs(way) + MathF.Min(room, pace * (strikes - time)) > far ? [Toward(-way)] : Slip(way);
    }

    static Steps Slip(float way) => [Toward(way), .. Hold(Toward(way) | Buttons.Dash, 4), .. Hold(Toward(way), 20)];
}
