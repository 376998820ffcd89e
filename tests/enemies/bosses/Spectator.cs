using static Bot;
using static Thumbs;

/// Fights the Lamp Moth like an attentive player: dodges attacks, strikes a torch to remove the Moth's doubles, and strikes the Moth when he is stunned.
public sealed class Spectator(Bot player, float middle = 150, float reaction = 0.25f) : Watcher(player)
{
    const float Reach = 6;                      // units from the boss at which a blow lands

    public override Steps Choose()
    {
        float way = To(Boss), height = PlaceOf(Boss).Y, aside = middle - bot.Place.X;
        var (pose, time) = CurrentPose;
        if (Scenes.FindAll<PhysicObjectMoveTo>().Any(hat => hat.IsOnAndActive && To(hat) is var its && MathF.Abs(its) < 14 && its * hat.myRigid.Velocity.X < 0 && PlaceOf(hat).Y - bot.Place.Y < 10)) return Hold(Buttons.Jump, 22);
        if (pose == "Attack" && time > reaction && MathF.Abs(way) < 16) return [Toward(MathF.Abs(aside) > 38 ? way : -way)];
        if (pose is "Stunned" or "Hit" or "HitBehind" or "LightHit") return MathF.Abs(way) > Reach || bot.Place.Y > height + 12 ? [Toward(way)] : Strike(Toward(way));
        if (pose == "Lunge" && time > reaction && time < 1.4f) return MathF.Abs(way) < 13 ? [Toward(way == 0 ? 1 : -way)] : [Buttons.None];
        if (Boss.Get<Doubles>().AreShown) return StrikeTorch();
        if (WayToHelper() is { } hand) return MathF.Abs(hand) > 5 ? [Toward(hand)] : Strike(Toward(hand));
        return MathF.Abs(aside) > 12 ? [Toward(aside)] : [Buttons.None];
    }

    Steps StrikeTorch()
    {
        float way = Scenes.FindAll<CollisionSwitchCondition>().Where(each => each.Name == "Torch" && MathF.Abs(PlaceOf(each).Y - bot.Place.Y) < 12).Select(To).MinBy(MathF.Abs);
        return MathF.Abs(way) > 4 ? [Toward(way)] : Strike(Toward(way));
    }

    // The way to the nearest of the boss's helpers.
    float? WayToHelper() => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Where(foe => foe != Boss && !foe.IsDead)
        .Select(foe => (float?)To(foe)).Where(way => MathF.Abs(way.Value) < 20).MinBy(way => MathF.Abs(way.Value));
}
