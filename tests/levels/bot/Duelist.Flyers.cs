using static Bot;
using static Thumbs;

// Those who burst, bomb, dive and fence.
public sealed partial class Duelist
{
    const float Blast = 13, Dropped = 9, Ram = 16;      // units

    static bool Shows(CustomBehavior foe, string clip) => foe.Animator != null && foe.Animator.State().IsName(clip);

    // Let it come, let it swell, and be elsewhere: past it, when there is no room behind.
    Steps Flee(CustomBehavior foe)
    {
        bool swells = Shows(foe, "WaitingToExplose") || Shows(foe, "Death");
        if (!swells) return [Buttons.None];
        float way = To(foe);
        if (MathF.Abs(way) > Blast) return [Buttons.None];
        return bot.Hero.WallFront || bot.Hero.WallBack ? Until(() => bot.Hero == null || To(foe) * way < -Blast, Toward(way)) : [Toward(-way)];
    }

    // Beside the place where it will fall, and a blow upward in time.
    Steps StrikeBack(CustomBehavior foe)
    {
        var burr = Scenes.FindAll<StruckBack>().Where(shot => shot.Object.ActiveInHierarchy && !shot.Get<Projectile>().Destroyed).MinBy(shot => (Of(shot) - bot.Place).Length());
        float way = burr != null ? To(burr) : To(foe);
        if (burr != null && MathF.Abs(way) < 4.5f && Of(burr).Y - bot.Place.Y is > 2 and < Dropped) return [.. Hold(Buttons.Up | Buttons.Strike, 3), .. Hold(Buttons.None, 8)];
        return MathF.Abs(way) > 2.5f ? [Toward(way)] : [Buttons.None];
    }

    // A head that sticks in the ground can be had.
    Steps StepAside(CustomBehavior foe)
    {
        float way = To(foe), high = Of(foe).Y - bot.Place.Y;
        if (Shows(foe, "Stuck")) return GoAndStrike(foe);
        if (Is(foe, StateNames.GroundAir_FlyAttack)) return foe.stateMachine.GetState(StateNames.GroundAir_FlyAttack).timeSinceInState > 0.45f ? Hold(Away(way), 14) : [Buttons.None];
        if (high > 4) return [Buttons.None];
        return Is(foe, StateNames.Attack) && MathF.Abs(way) < Ram ? Hold(Buttons.Jump | Toward(way), 20).Concat(Landing(way)) : WaitAt(foe, Ram);
    }

    Buttons Away(float way) => bot.Hero.WallFront || bot.Hero.WallBack ? Toward(way) : Toward(-way);

    // Over him as he comes, and behind him while he fences.
    Steps GetBehind(CustomBehavior foe)
    {
        float way = To(foe), looks = foe.GetSpriteDirection();
        if (Is(foe, StateNames.LoopAttack)) return way * looks > 0 ? GoAndStrike(foe) : MathF.Abs(way) < 14 ? Hold(Buttons.Jump | Toward(way), 22).Concat(Hold(Toward(way), 6)).Concat(Landing(way)) : [Buttons.None];
        bool comes = Is(foe, StateNames.Attack) && Shows(foe, "LoopAttackLoop") && way * looks < 0;
        return comes ? Hold(Buttons.Jump | Toward(way), 22).Concat(Landing(way)) : [Buttons.None];
    }
}
