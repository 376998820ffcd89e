using static Bot;
using static Thumbs;

/// A six-year-old who knows the way from signs, and dawdles like a beginner. In a closed fight she only runs at the nearest foe and strikes again and again.
/// She jumps when the foe is above her. Children with an even `seed` also jump away when they are hurt.
/// She uses other buttons only when a sign shows them.
public sealed class Child(Bot bot, int seed)
{
    const float Reach = 7, High = 5, Far = 22, Deep = 10;               // units from a foe: within reach; so high that she jumps; too high to jump; so far below that she drops down
    const float RereadInterval = 8, StepTimeout = 120, LooksAbout = 10; // seconds until she reads a sign again; seconds without finishing a step until she is lost; seconds that she then looks around
    const int Stuck = 90;                                               // frames without moving

    readonly Random chance = new(seed);
    readonly Newcomer reader = new(bot, seed);

    float life, readAt;
    Vector2 lastPlace;
    int still;                                                      // frames

    /// Whether she is shut in by a fight. Always false in levels where the heroes' lights can shoot: the steps of her way there already contain the fighting.
    public bool IsShutIn => Scenes.FindFirst<KeepHeroesInside>() != null && Scenes.FindFirst<BossFight>() is not { IsWon: true } && bot.Hero is not PlayerControllerCustom { underworldSoul: not null };

    /// Goes the whole way that `route` returns, step by step. After a fight, she repeats the step that the fight broke off.
    /// After a new start at a lantern, or when she has lost her way, she goes on with the step that began at the place nearest to her.
    public Steps Through(Func<Steps[]> route)
    {
        Steps[] Way() => new Beginner(bot, seed).AddHesitation(route());
        var (visit, way, begun) = (Scenes.FindFirst<RespawnPath>(), Way(), new List<Vector2>());
        for (int step = 0; step < way.Length;)
        {
            if (step == begun.Count) begun.Add(bot.Place);
            float since = Clock.Now;
            bool isLost = false, isBrokenOff = false;
            foreach (var held in way[step])
            {
                isLost = Clock.Now > since + StepTimeout;
                isBrokenOff = isLost || IsShutIn || visit != Scenes.FindFirst<RespawnPath>();
                if (isBrokenOff) break;
                foreach (var now in IsDropped ? TryButtons() : [JumpIfStuck(held)]) yield return now;
            }
            if (!isBrokenOff)
            {
                step++;
                continue;
            }
            foreach (var held in isLost ? LookAbout() : Fight()) yield return held;
            if (isLost || visit != Scenes.FindFirst<RespawnPath>()) step = begun.IndexOf(begun.MinBy(place => Vector2.Distance(place, bot.Place)));
            (visit, way) = (Scenes.FindFirst<RespawnPath>(), Way());
        }
    }

    Steps LookAbout()
    {
        for (float until = Clock.Now + LooksAbout; Clock.Now < until;)
            foreach (var held in reader.Next()) yield return held;
    }

    // Jumps when she no longer gets ahead. That also gets her off an edge from which she hangs.
    Buttons JumpIfStuck(Buttons held)
    {
        still = (held & (Buttons.Left | Buttons.Right)) != 0 && Vector2.Distance(bot.Place, lastPlace) < 0.1f ? still + 1 : 0;
        lastPlace = bot.Place;
        return still > Stuck && still % 40 < 20 ? held | Buttons.Jump : held;
    }

    // Whether her dandelion clock got wet and dropped her.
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
        if (Newcomer.RequestedButton() is { } wanted && chance.Next(3) > 0) return [.. Hold(Buttons.None, 20), .. Tap(wanted, 10)];
        if (Clock.Now > readAt + RereadInterval && Newcomer.Shown is { displayInput: true } hint)
        {
            readAt = Clock.Now;
            return reader.Try(hint);
        }
        if (chance.Next(12) == 0) return Hold(Buttons.None, chance.Next(20, 60));
        if (Foe() is not { } foe) return [Buttons.None];
        if (foe.IsDead || foe.Animator.State().IsName("NearlyDead_Idle")) return Tap(Buttons.Grab, 8);            // a sign shows this button
        var tail = foe.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>();
        var body = foe is AI2DController { damageReceiverCollider: { } receiver } ? receiver : null;
        var way = (tail != null ? PlaceOf(tail.lastBone) : PlaceOf(body != null ? body : foe)) - bot.Place;
        var toward = way.X > 0 ? Buttons.Right : Buttons.Left;
        if (way.Y > Far) return reader.Next();                      // the way up must be found first
        if (hurts && seed % 2 == 0) return Hold((toward ^ (Buttons.Left | Buttons.Right)) | Buttons.Jump, 24);
        if (hero.IsGrounded && way.Y < -Deep) return [Buttons.Down, Buttons.Down | Buttons.Jump, Buttons.Down | Buttons.Jump, .. Hold(toward, 20)];
        if (MathF.Abs(way.X) > Reach) return hero.WallFront ? Hold(toward | Buttons.Jump, 22) : Hold(toward, 6);
        return way.Y > High || body is BoxCollider box && box.offset.Y - box.size.Y / 2 > High ? [.. Hold(Buttons.Jump, 12), .. Strike(toward)] : Strike(toward);
    }

    CustomBehavior Foe() => Scenes.FindFirst<BossFight>() is { CurrentStep: >= 0, Boss: { } boss } && boss != null ? boss
        : EnemiesManager.MyInstance.GetAllEnemies(false).Concat(EnemiesManager.MyInstance.GetAllLavaEnemies(false)).Select(foe => foe.Get<CustomBehavior>())
            .Where(foe => !foe.IsDead && !(foe is AI2DController walker && walker.IsIn(StateNames.WaitForTrigger))).MinBy(foe => Vector2.Distance(PlaceOf(foe), bot.Place));
}
