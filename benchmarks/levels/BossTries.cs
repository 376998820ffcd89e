using static Bot;
using static Thumbs;

/// How hard bosses are for players who meet them for the first time. Bots play two kinds of beginners. The first kind ignores all signs, runs at the boss,
/// strikes, and jumps away when hurt. The second kind is clumsy too, but knows when the boss can be hurt. Prints minutes, heroes lost, and the share
/// of the boss's life that was taken within ten minutes.
/// `BRONDELIX_BOSSES="Digger Hedge:1"` picks bosses by arena and first step, and `BRONDELIX_DRAWS=6` sets how often each of them is fought.
public static class BossTries
{
    const float TimeLimit = 600, ArenaMiddle = 150; // seconds for a fight; units to the middle of the arena

    static readonly int triesPerBoss = int.Parse(Playthrough.ReadSetting("DRAWS")?[0] ?? "2");
    static readonly string[] bosses = Playthrough.ReadSetting("BOSSES") ?? ["Hedge", "Hedge:1", "Fingers", "Potman", "Digger", "Barefoot", "Moth"];

    public static void Alone() => TryAllBosses(players: 1);
    public static void FourPlayers() => TryAllBosses(players: 4);

    static void TryAllBosses(int players)
    {
        foreach (string boss in bosses)
            foreach (bool reads in new[] { false, true })
            {
                var tries = Enumerable.Range(1, triesPerBoss).Select(seed => Fight(boss, players, reads, seed)).ToArray();
                Console.WriteLine($"  {boss,-9} {players} {(reads ? "follows his sign" : "reads nothing"),-17} {string.Join("   ", tries.Select(each => $"{each.Seconds / 60:0.0} min, {each.Beaten,2} lost, {each.Taken * 100,3:0} %"))}");
            }
    }

    static (float Seconds, int Beaten, float Taken) Fight(string boss, int players, bool reads, int seed)
    {
        var team = StartFight(boss.Split(':'), players, seed);
        var steps = Array.ConvertAll(team, bot => new BossNovice(bot, reads, new(seed + 10 * bot.Player)).Play().GetEnumerator());
        int beaten = 0, came = 0;
        float least = 1, from = Clock.Now;
        var lived = new bool[players];
        for (int frame = 0; frame * Frame < TimeLimit; frame++)
        {
            foreach (var (i, bot) in team.Index())
            {
                if (lived[i] && bot.Hero == null) beaten++;
                lived[i] = bot.Hero != null;
                bot.Thumbs.Hold(lived[i] ? steps[i].MoveNext() ? steps[i].Current : Buttons.None : frame % 30 < 4 ? Buttons.Jump : Buttons.None);
            }
            GameLoop.RunFrame(Frame);
            if (Scenes.FindFirst<BossFight>() is not { } fight || fight == null) continue;
            if (fight.CurrentStep > came) Console.Write($"    {boss} step {came = fight.CurrentStep} at {frame * Frame:0} s");
            if (fight.IsWon) return (frame * (float)Frame, beaten, 1);
            if (fight.CurrentStep >= 0) least = MathF.Min(least, LifeOf(fight));
        }
        return (TimeLimit, beaten, 1 - least);
    }

    // The boss's life, as its bar shows it.
    static float LifeOf(BossFight fight)
    {
        float shown = PlayerUI.Current.bossLifeBarInfo.LastLifeRatio;
        return fight.fullBarEachStep ? (fight.steps.Length - 1 - fight.CurrentStep + shown) / fight.steps.Length : shown;
    }

    static Bot[] StartFight(string[] boss, int players, int seed)
    {
        Playthrough.StartFresh(seed);
        StandaloneStart.startX = boss.Length > 1 ? 74 - 12 * int.Parse(boss[1]) : null;
        for (int i = 0; i < players; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Scenes.Load("BossYard-" + boss[0]);
        Pad[] pads = [.. Enumerable.Range(1, players - 1).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        GameLoop.RunFor(0.5, Frame);
        ShownMessages.Add(new(Scenes.FindFirst<BossFight>(), "Opening"));
        return [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(i < pads.Length ? pads[i] : null)))];
    }

    /// A beginner who never dodges on purpose. With `reads`, he attacks only while the boss can be hurt, but often strikes late.
    sealed class BossNovice(Bot bot, bool reads, Random chance)
    {
        const float StrikingDistance = 7, WatchingDistance = 24;    // units from the boss at which the player strikes; units that he keeps away while the boss can't be hurt
        const float ReachableHeight = 14;                           // units above the player; higher up, the boss can't be hit
        const float GroundHeight = 20;                              // units above the ground; a player who stands higher was thrown onto a beam, and drops down from it
        const int Slow = 36;                                        // frames until the player has understood what the boss is doing

        float life = 100;

        public Steps Play()
        {
            while (true)
                foreach (var held in NextMoves()) yield return held;
        }

        static BossFight Fight => Scenes.FindFirst<BossFight>();

        Steps NextMoves()
        {
            if (bot.Hero is not { } hero) return [Buttons.None];
            if (Fight is not { CurrentStep: >= 0 } fight || fight.Boss is not AI2DController he || he == null) return bot.Place.X > ArenaMiddle ? [Buttons.None] : bot.Hero.WallFront ? Hold(Buttons.Right | Buttons.Jump, 22) : [Buttons.Right];
            if (hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded)) return [.. Hold(Buttons.Left, 7), .. Hold(Buttons.Right, 7)];
            if (he.IsDead || he.Animator.State().IsName("NearlyDead_Idle")) return Tap(Buttons.Grab, 8);
            bool isHurt = hero.HealthManager.CurrentLife < life - 1;
            life = hero.HealthManager.CurrentLife;
            var tail = he.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>();
            var there = (tail != null ? PlaceOf(tail.lastBone) : PlaceOf(he.damageReceiverCollider)) - bot.Place;
            float way = there.X;
            if (isHurt) return Hold(Toward(-way) | Buttons.Jump, 24);
            if (hero.IsGrounded && bot.Place.Y > GroundHeight) return [Buttons.Down, Buttons.Down | Buttons.Jump, Buttons.Down | Buttons.Jump, .. Hold(Toward(way), 20)];
            if (reads && (there.Y > ReachableHeight || !IsVulnerable(he, tail != null))) return MathF.Abs(way) < WatchingDistance && chance.Next(3) > 0 ? Hold(Toward(-way), 12) : Hold(Buttons.None, 12);
            if (reads && chance.Next(4) == 0) return Hold(Buttons.None, Slow);
            return MathF.Abs(way) > StrikingDistance ? hero.WallFront ? Hold(Toward(way) | Buttons.Jump, 22) : Hold(Toward(way), 6) : reads && IsHigh(he) ? [.. Hold(Buttons.Jump, 12), .. Strike(Toward(way))] : Strike(Toward(way));
        }

        static bool IsHigh(AI2DController he) => he.damageReceiverCollider is BoxCollider box && box.offset.Y - box.size.Y / 2 > StrikingDistance;

        static Buttons Toward(float way) => way > 0 ? Buttons.Right : Buttons.Left;

        static bool IsVulnerable(AI2DController he, bool isTail) => !he.enemyFight.blockEveryThing && !he.enemyFight.shrugsOffBlows
            && (!isTail || he.Animator.State() is var shown && (shown.IsName("AfterAttack_Idle") || shown.IsName("MegaStuck")));
    }
}
