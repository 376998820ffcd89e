using static Bot;
using static Thumbs;

/// Somebody in Long Fingers' loft. He steps aside while the tongs aim, and strikes them while they are stuck.
public sealed class LoftVisitor(Bot bot, BossFight fight, float middle = 150)
{
    const float Room = 20, Near = 5;                            // units

    static readonly string[] signs = ["BeforeAttack", "GrabPlayer_BeforeAtttack", "StepChange", "MegaAttack"], stuck = ["AfterAttack_Idle", "MegaStuck", "GrabPlayer_Idle"];

    float runsTo;

    public Steps Answer() => Answer(() => fight.IsWon);

    public Steps Answer(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null || fight.Boss == null ? [Buttons.None] : Choose()) yield return held;
    }

    Buttons Toward(float x) => x > bot.Place.X ? Buttons.Right : Buttons.Left;

    Steps Choose()
    {
        if (bot.Hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded)) return [.. Hold(Buttons.Left, 4), .. Hold(Buttons.Right, 4)];
        var shown = ((AI2DController)fight.Boss).Animator.State();
        if (shown.IsName("NearlyDead_Idle")) return [.. Hold(Buttons.Grab, 3), .. Hold(Buttons.None, 3)];
        if (signs.Any(shown.IsName))
        {
            if (runsTo == 0 || MathF.Abs(runsTo - bot.Place.X) < 3) runsTo = middle + (bot.Place.X > middle ? -Room : Room);
            return Go(runsTo);
        }
        runsTo = 0;
        var tip = Of(fight.Boss.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>().lastBone);
        if (stuck.Any(shown.IsName)) return MathF.Abs(tip.X - bot.Place.X) > Near ? Go(tip.X) : tip.Y > bot.Place.Y + 6 ? [.. Hold(Buttons.Jump, 10), .. Strike(Toward(tip.X))] : Strike(Toward(tip.X));
        var wasp = Scenes.FindAll<AI2DController>().FirstOrDefault(each => each.Name.StartsWith("Wasp") && !each.IsDead && Vector2.Distance(Of(each), bot.Place) < 14);
        if (wasp == null) return [Buttons.None];
        return Of(wasp).Y > bot.Place.Y + 6 ? [.. Hold(Buttons.Jump, 8), .. Strike(Toward(Of(wasp).X))] : Strike(Toward(Of(wasp).X));
    }

    Steps Go(float x) => bot.Hero.WallFront ? [.. Hold(Buttons.Jump | Toward(x), 22), Toward(x), .. Hold(Buttons.Jump | Toward(x), 12)] : [Toward(x)];
}
