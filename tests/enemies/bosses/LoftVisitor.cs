using static Bot;
using static Thumbs;

/// A player in Long Fingers' loft. He steps aside while the tongs aim, strikes them while they are stuck, and sends pots at the boss's feet.
public sealed class LoftVisitor(Bot bot, BossFight fight, float middle = 150)
{
    const float Room = 20, Near = 5, Under = 6, Low = 24;       // units: how far from `middle` he dodges; how far he strikes; how far a pot may be from its perch; how high a perch he can reach

    static readonly string[] signs = ["BeforeAttack", "GrabPlayer_BeforeAtttack", "StepChange", "MegaAttack"], stuck = ["AfterAttack_Idle", "MegaStuck", "GrabPlayer_Idle"];

    float runsTo;

    public Steps Answer() => Answer(() => fight.IsWon);

    public Steps Answer(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null || fight.Boss == null ? [Buttons.None] : Choose()) yield return held;
    }

    AI2DController He => (AI2DController)fight.Boss;

    Buttons Toward(float x) => x > bot.Place.X ? Buttons.Right : Buttons.Left;

    Steps Choose()
    {
        if (bot.Hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded)) return [.. Hold(Buttons.Left, 4), .. Hold(Buttons.Right, 4)];
        var shown = He.Animator.State();
        if (shown.IsName("NearlyDead_Idle")) return [.. Hold(Buttons.Grab, 3), .. Hold(Buttons.None, 3)];
        if (signs.Any(shown.IsName))
        {
            if (runsTo == 0 || MathF.Abs(runsTo - bot.Place.X) < 3) runsTo = middle + (bot.Place.X > middle ? -Room : Room);
            return Go(runsTo);
        }
        runsTo = 0;
        var tip = PlaceOf(fight.Boss.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>().lastBone);
        if (stuck.Any(shown.IsName)) return MathF.Abs(tip.X - bot.Place.X) > Near ? Go(tip.X) : tip.Y > bot.Place.Y + 6 ? [.. Hold(Buttons.Jump, 10), .. Strike(Toward(tip.X))] : Strike(Toward(tip.X));
        if (He.IsIn(StateNames.AfterAttack) && Scenes.FindFirst<Perch>().Is(out var perch) && IsNearestTo(perch)) return PlaceOf(perch).Y < Low ? StrikeBossOn(perch) : StrikePotUnder(perch);
        var wasp = Scenes.FindAll<AI2DController>().FirstOrDefault(each => each.Name.StartsWith("Wasp") && !each.IsDead && Vector2.Distance(PlaceOf(each), bot.Place) < 14);
        if (wasp == null) return [Buttons.None];
        return PlaceOf(wasp).Y > bot.Place.Y + 6 ? [.. Hold(Buttons.Jump, 8), .. Strike(Toward(PlaceOf(wasp).X))] : Strike(Toward(PlaceOf(wasp).X));
    }

    // The nearest player goes for the boss on his perch; the others keep an eye on the tongs.
    bool IsNearestTo(Perch perch) => PlayerNetSpawner.SpawnedPlayers.MinBy(hero => MathF.Abs(PlaceOf(hero).X - PlaceOf(perch).X)) == bot.Hero;

    Steps StrikeBossOn(Perch perch) => MathF.Abs(PlaceOf(perch).X - bot.Place.X) > Near ? Go(PlaceOf(perch).X) : [.. Hold(Buttons.Jump, 16), .. Strike(Buttons.Up), .. Hold(Buttons.None, 6)];

    // Strikes the pot under the boss. An arrow then shows where the pot will fly: the player turns it to the boss's feet, and strikes again.
    Steps StrikePotUnder(Perch perch)
    {
        var pot = Scenes.FindFirst<HangingPots>().pots.Where(each => Vector2.Distance(PlaceOf(each.rigid), PlaceOf(each)) < 1).MinBy(each => MathF.Abs(PlaceOf(each).X - PlaceOf(perch).X));
        if (pot == null || MathF.Abs(PlaceOf(pot).X - PlaceOf(perch).X) > Under) return [Buttons.None];
        return MathF.Abs(PlaceOf(pot).X - bot.Place.X) > 2 ? Go(PlaceOf(pot).X) : Send(pot, perch);
    }

    Steps Send(SlowMotionHittableObject pot, Perch perch)
    {
        foreach (var held in Hold(Buttons.Jump, 16).Concat(Hold(Buttons.Strike, 3)).Concat(Hold(Buttons.None, 8))) yield return held;
        if (bot.Hero == null || !bot.Hero.stateMachine.IsStateActive(StateNames.SlowMoHit)) yield break;
        for (int frame = 0; frame < 60 && (frame < 4 || MathF.Abs(Angles.ShortestTurn(pot.arrow.Angle + 90, Angles.OfDirection(PlaceOf(perch) - PlaceOf(pot)))) > 8); frame++) yield return Buttons.Up;
        foreach (var held in Hold(Buttons.Strike, 3).Concat(Hold(Buttons.None, 12))) yield return held;
    }

    Steps Go(float x) => bot.Hero.WallFront ? [.. Hold(Buttons.Jump | Toward(x), 22), Toward(x), .. Hold(Buttons.Jump | Toward(x), 12)] : [Toward(x)];
}
