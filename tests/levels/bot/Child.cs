using static Bot;
using static Thumbs;

/// A six-year-old who knows the way from signs, and dawdles on it like a beginner. In a closed fight she runs at whoever is nearest and hammers,
/// jumps when that one is up there, and jumps away when it hurts. Nothing else, unless a sign shows a button.
public sealed class Child(Bot bot, int seed)
{
    const float Reach = 7, High = 5, Far = 22, Deep = 10;              // units: to the side, up, too far up, and down
    const float Rereads = 8;                            // seconds

    readonly Random chance = new(seed);
    readonly Newcomer reader = new(bot, seed);

    float life, readAt;
    Vector2 was;
    int still;                                          // frames

    /// Lights only shoot, as their way shows.
    public bool IsShutIn => Scenes.FindFirst<KeepHeroesInside>() != null && Scenes.FindFirst<BossFight>() is not { IsWon: true } && bot.Hero is not PlayerControllerCustom { underworldSoul: not null };

    /// `route` makes the way through the level. After a fight she does its current step again; when the level begins again at a lantern, the one that began nearest.
    public Steps Through(Func<Steps[]> route)
    {
        Steps[] Way() => new Beginner(bot, seed).On(route());
        var (visit, way, begun) = (Scenes.FindFirst<RespawnPath>(), Way(), new List<Vector2>());
        for (int step = 0; step < way.Length;)
        {
            if (step == begun.Count) begun.Add(bot.Place);
            bool isDone = true;
            foreach (var held in way[step])
            {
                isDone = !IsShutIn && visit == Scenes.FindFirst<RespawnPath>();
                if (!isDone) break;
                if (!IsDropped) yield return Nudge(held);
                else foreach (var tried in TryButtons()) yield return tried;
            }
            if (isDone) step++;
            else
            {
                foreach (var blow in Fight()) yield return blow;
                if (visit != Scenes.FindFirst<RespawnPath>()) step = begun.IndexOf(begun.MinBy(place => Vector2.Distance(place, bot.Place)));
                (visit, way) = (Scenes.FindFirst<RespawnPath>(), Way());
            }
        }
    }

    // Whatever she is stuck on or hangs from, she jumps.
    Buttons Nudge(Buttons held)
    {
        still = (held & (Buttons.Left | Buttons.Right)) != 0 && Vector2.Distance(bot.Place, was) < 0.1f ? still + 1 : 0;
        was = bot.Place;
        return still > 90 && still % 40 < 20 ? held | Buttons.Jump : held;
    }

    // A wet clock has let her fall: she runs on, and tries her buttons.
    bool IsDropped => SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode) && bot.Hero is { } hero && !hero.stateMachine.IsStateActive(StateNames.FlyMode);

    Steps TryButtons() => chance.Next(3) switch { 0 => Hold(Buttons.Right, 20), 1 => Hold(Buttons.Right | Buttons.Jump, 20), _ => [.. Strike(Buttons.Right), .. Strike(Buttons.Right)] };

    Steps Fight()
    {
        while (IsShutIn)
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
        if (way.Y > Far) return reader.Next();                      // somewhere up there
        if (hurts && seed % 2 == 0) return Hold((toward ^ (Buttons.Left | Buttons.Right)) | Buttons.Jump, 24);
        if (hero.IsGrounded && way.Y < -Deep) return [Buttons.Down, Buttons.Down | Buttons.Jump, Buttons.Down | Buttons.Jump, .. Hold(toward, 20)];
        if (MathF.Abs(way.X) > Reach) return hero.WallFront ? Hold(toward | Buttons.Jump, 22) : Hold(toward, 6);
        return way.Y > High || body is BoxCollider box && box.offset.Y - box.size.Y / 2 > High ? [.. Hold(Buttons.Jump, 12), .. Strike(toward)] : Strike(toward);
    }

    CustomBehavior Foe() => Scenes.FindFirst<BossFight>() is { CurrentStep: >= 0, Boss: { } boss } && boss != null ? boss
        : EnemiesManager.MyInstance.GetAllEnemies(false).Concat(EnemiesManager.MyInstance.GetAllLavaEnemies(false)).Select(foe => foe.Get<CustomBehavior>())
            .Where(foe => !foe.IsDead && !(foe is AI2DController walker && walker.IsIn(StateNames.WaitForTrigger))).MinBy(foe => Vector2.Distance(Of(foe), bot.Place));
}
