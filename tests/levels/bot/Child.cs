using static Bot;
using static Thumbs;

/// A six-year-old who knows the way from signs, and dawdles on it like a beginner. In a closed fight she runs at whoever is nearest and hammers,
/// jumps when that one is up there, and jumps away when it hurts. Nothing else, unless a sign shows a button.
public sealed class Child(Bot bot, int seed)
{
    const float Reach = 7, High = 5, Deep = 10;         // units: to the side, up and down
    const float Rereads = 8;                            // seconds

    readonly Random chance = new(seed);
    readonly Newcomer reader = new(bot, seed);

    float life, readAt;

    public static bool IsShutIn => Scenes.FindFirst<KeepHeroesInside>() != null && Scenes.FindFirst<BossFight>() is not { IsWon: true };

    /// `route` makes the way through the level. When all heroes are beaten, the level begins again at a lantern, and she goes on from there.
    public Steps Through(Func<Steps[]> route)
    {
        Steps[] Way() => new Beginner(bot, seed).On(route());
        var (visit, way, begun) = (Scenes.FindFirst<RespawnPath>(), Way(), new List<Vector2>());
        int frame = 0;
        for (int step = 0; step < way.Length; step++)
        {
            if (step == begun.Count) begun.Add(bot.Place);
            foreach (var held in way[step])
            {
                foreach (var blow in IsDropped ? TryButtons() : Fight()) yield return blow;
                if (visit == Scenes.FindFirst<RespawnPath>()) yield return Hangs && ++frame % 30 < 4 ? held | Buttons.Jump : held;
                else
                {
                    (visit, way) = (Scenes.FindFirst<RespawnPath>(), Way());
                    step = begun.IndexOf(begun.MinBy(place => Vector2.Distance(place, bot.Place))) - 1;
                    break;
                }
            }
        }
    }

    // A wet clock has let her fall: she runs on, and tries her buttons.
    bool IsDropped => SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode) && bot.Hero is { } hero && !hero.stateMachine.IsStateActive(StateNames.FlyMode);

    Steps TryButtons() => chance.Next(3) switch { 0 => Hold(Buttons.Right, 20), 1 => Hold(Buttons.Right | Buttons.Jump, 20), _ => [.. Strike(Buttons.Right), .. Strike(Buttons.Right)] };

    // On an edge that she didn't mean to catch.
    bool Hangs => bot.Hero is { } hero && hero.stateMachine.IsStateActive(StateNames.GrabCorner);

    public Steps Fight()
    {
        while (IsShutIn && bot.Hero is not PlayerControllerCustom { underworldSoul: not null })       // lights only shoot
            foreach (var held in Idea()) yield return held;
    }

    Steps Idea()
    {
        if (bot.Hero is not { } hero) return [Buttons.None];
        bool hurts = hero.HealthManager.CurrentLife < life - 1;
        life = hero.HealthManager.CurrentLife;
        if (hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded)) return [.. Hold(Buttons.Left, 7), .. Hold(Buttons.Right, 7)];
        if (Newcomer.Asked() is { } wanted && chance.Next(3) > 0) return [.. Hold(Buttons.None, 20), .. Tap(wanted, 10)];
        if (Clock.Now > readAt + Rereads && Newcomer.Shown is { displayInput: true } hint)
        {
            readAt = Clock.Now;
            return reader.Try(hint);
        }
        if (chance.Next(12) == 0) return Hold(Buttons.None, chance.Next(20, 60));
        if (Foe() is not { } foe) return [Buttons.None];
        if (foe.IsDead || foe.Animator.State().IsName("NearlyDead_Idle")) return Tap(Buttons.Grab, 8);            // a sign shows it
        var tail = foe.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>();
        var body = foe is AI2DController { damageReceiverCollider: { } receiver } ? receiver : null;
        var way = (tail != null ? Of(tail.lastBone) : Of(body != null ? body : foe)) - bot.Place;
        var toward = way.X > 0 ? Buttons.Right : Buttons.Left;
        if (hurts && seed % 2 == 0) return Hold((toward ^ (Buttons.Left | Buttons.Right)) | Buttons.Jump, 24);
        if (hero.IsGrounded && way.Y < -Deep) return [Buttons.Down, Buttons.Down | Buttons.Jump, Buttons.Down | Buttons.Jump, .. Hold(toward, 20)];
        if (MathF.Abs(way.X) > Reach) return hero.WallFront ? Hold(toward | Buttons.Jump, 22) : Hold(toward, 6);
        return way.Y > High || body is BoxCollider box && box.offset.Y - box.size.Y / 2 > High ? [.. Hold(Buttons.Jump, 12), .. Strike(toward)] : Strike(toward);
    }

    CustomBehavior Foe() => Scenes.FindFirst<BossFight>() is { CurrentStep: >= 0, Boss: { } boss } && boss != null ? boss
        : EnemiesManager.MyInstance.GetAllEnemies(false).Concat(EnemiesManager.MyInstance.GetAllLavaEnemies(false)).Select(foe => foe.Get<CustomBehavior>())
            .Where(foe => !foe.IsDead && !(foe is AI2DController walker && walker.IsIn(StateNames.WaitForTrigger))).MinBy(foe => Vector2.Distance(Of(foe), bot.Place));
}
