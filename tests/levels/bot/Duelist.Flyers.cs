using static Bot;
using static Thumbs;

// Foes that burst, bomb, dive or fence.
public sealed partial class Duelist
{
    const float Blast = 13, BurrHeight = 10.5f, RamReach = 16, Sight = 28, FoilReach = 11; // units within which the bot: flees a burst; strikes a burr; dodges a ram; sees a foe; leaps over a fencer

    static bool IsPlaying(CustomBehavior foe, string clip) => foe.Animator != null && foe.Animator.State().IsName(clip);

    // Lets a poppy come and swell, and is elsewhere when it bursts. Running at once would only make it follow.
    Steps Flee(CustomBehavior foe)
    {
        var swollen = Scenes.FindAll<ExplosiveStateMachine>().Select(machine => machine.controller)
            .Where(each => each.Object.ActiveInHierarchy && (IsPlaying(each, "WaitingToExplose") && each.Animator.State().NormalizedTime > 0.45f || IsPlaying(each, "Death"))).MinBy(each => MathF.Abs(To(each)));
        float way = To(swollen != null ? swollen : foe);
        if (swollen == null) return [MathF.Abs(way) > Sight ? Toward(way) : Buttons.None];
        return [MathF.Abs(way) < Blast ? Away(way) : Buttons.None];
    }

    // Goes to where the burr comes down, and strikes it back up in time.
    Steps StrikeBack(CustomBehavior foe)
    {
        var burr = Scenes.FindAll<ReturnableShot>().Where(shot => shot.Object.ActiveInHierarchy && !shot.Get<Projectile>().Destroyed).MinBy(shot => (PlaceOf(shot) - bot.Place).Length());
        float way = burr != null ? To(burr) : To(foe);
        if (burr != null && MathF.Abs(way) < 4.5f && PlaceOf(burr).Y - bot.Place.Y is > 2 and < BurrHeight) return [.. Hold(Buttons.Up, 2), .. Hold(Buttons.Up | Buttons.Strike, 3), .. Hold(Buttons.None, 8)];
        return MathF.Abs(way) > 2 ? [Toward(way)] : [Buttons.None];
    }

    // Steps aside once a diver can no longer aim, and strikes it while its head is stuck in the ground.
    Steps StepAside(CustomBehavior foe)
    {
        if (Foes.FirstOrDefault(each => Dives(each) && MathF.Abs(To(each)) < 25) is { } threat)
            return threat.stateMachine.GetState(StateNames.GroundAir_FlyAttack).timeSinceInState > 0.5f ? Hold(Away(To(threat)), 20) : [Buttons.None];
        if (Foes.FirstOrDefault(each => Is(each, StateNames.Attack) && MathF.Abs(To(each)) < RamReach) is { } ram)
            return bot.Hero.WallFront || bot.Hero.WallBack ? Hold(Buttons.Jump | Toward(To(ram)), 22).Concat(Landing(To(ram))) : [Toward(-To(ram))];
        if (Foes.FirstOrDefault(each => IsPlaying(each, "Stuck") && MathF.Abs(To(each)) < Sight) is { } stuck) return GoAndStrike(stuck);
        return PlaceOf(foe).Y - bot.Place.Y > 4 ? [Buttons.None] : GoAndStrike(foe);
    }

    Buttons Away(float way) => (way > 0 ? bot.Hero.GetWallAtLeft() : bot.Hero.GetWallAtRight()) ? Toward(way) : Toward(-way);

    static bool Dives(CustomBehavior foe) => Is(foe, StateNames.GroundAir_FlyAttack) && !IsPlaying(foe, "Stuck");

    Steps Swat(CustomBehavior foe)
    {
        if (PlaceOf(foe).Y - bot.Place.Y < 4) return GoAndStrike(foe);
        return MathF.Abs(To(foe)) > 3 ? [Toward(To(foe))] : [.. Hold(Buttons.Up, 2), .. Hold(Buttons.Up | Buttons.Strike, 3), .. Hold(Buttons.None, 8)];
    }

    // Jumps over the sergeant as he charges, and gets behind him while he fences.
    Steps GetBehind(CustomBehavior foe)
    {
        float way = To(foe), looks = foe.GetSpriteDirection();
        if (Is(foe, StateNames.LoopAttack))
            return way * looks > 0 ? GoAndStrike(foe) : MathF.Abs(way) > FoilReach ? [Toward(way)] : [.. Hold(Buttons.Jump, 10), .. Hold(Buttons.Jump | Toward(way), 12), Toward(way), .. Hold(Buttons.Jump | Toward(way), 10), .. Hold(Toward(way), 8)];
        bool comes = Is(foe, StateNames.Attack) && foe.stateMachine.GetState(StateNames.Attack).timeSinceInState > 0.72f && way * looks < 0;
        return comes ? Hold(Buttons.Jump, 24).Append(Buttons.None).Concat(Hold(Buttons.Jump, 16)).Concat(Landing(way)) : [Buttons.None];
    }
}
