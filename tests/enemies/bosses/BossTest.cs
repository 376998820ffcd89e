using Brondelix.Content;
using static Thumbs;

/// Tests a boss in a scene of his own.
public abstract class BossTest : GameTest
{
    protected const float MiddleOfArena = 150;

    protected abstract string Arena { get; }

    protected static BossFight Fight => Scenes.FindFirst<BossFight>();

    /// Begins at the sign that makes the fight start with this step. For step 0, begins at the scene's start.
    protected Bot[] Begin(int step = 0, int players = 1, int hero = 0)
    {
        (StandaloneStart.startX, GlobalParam.GlobalGameParam) = (step == 0 ? null : 74 - 12 * step, null);
        if (players == 1) PlayerNetSpawner.hardwareController[0].playerprefabIndex = hero;
        for (int i = 0; i < players; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Scenes.Load("BossYard-" + Arena);
        Pad[] pads = [.. Enumerable.Range(1, players == 2 ? 2 : players - 1).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        GameLoop.RunFor(0.5, Bot.Frame);
        return [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(i < pads.Length ? pads[i] : null)))];
    }

    protected static void Play(Bot[] team, float seconds, Func<Bot, Steps[]> way) => Bot.Play(team, way, seconds);

    /// Beaten players go on pressing, too: they jump, to come back if they can.
    protected static void Win(Bot[] team, float seconds, Func<Bot, Steps> plays)
    {
        var steps = Array.ConvertAll(team, bot => plays(bot).GetEnumerator());
        for (int frame = 0; Fight == null || !Fight.IsWon; frame++)
        {
            Assert.True(frame * Bot.Frame < seconds, $"The fight isn't won after {seconds} s");
            foreach (var (i, bot) in team.Index()) bot.Thumbs.Hold(bot.Hero == null ? frame % 30 < 4 ? Buttons.Jump : Buttons.None : steps[i].MoveNext() ? steps[i].Current : Buttons.None);
            GameLoop.RunFrame(Bot.Frame);
        }
    }

    /// The first player goes in, and the others are fetched. The scene before the fight counts as seen.
    protected static void Enter(Bot[] team)
    {
        ShownMessages.Add(new(Fight, "Opening"));
        Play(team[..1], 12, bot => [bot.Enter(() => Fight.CurrentStep >= 0)]);
        GameLoop.RunFor(0.2, Bot.Frame);
    }

    /// Some bosses only look on while their tail or their tongs fight. They cry out when four heroes strike those, but not at each blow.
    protected void AssertCriesOut(string cry, Func<Bot, Func<bool>, Steps> plays, int step = 0)
    {
        const float seconds = 20;
        var team = Begin(step, players: 4);
        Enter(team);
        var cries = new List<float>();
        Audio.EventFired += (name, _, _) =>
        {
            if (name == cry) cries.Add(Clock.Now);
        };
        float end = Clock.Now + seconds;
        Bot.Play(team, bot => [plays(bot, () => Clock.Now > end)], 2 * seconds);
        Assert.True(cries.Count > 2 && cries.Zip(cries.Skip(1)).All(static pair => pair.Second - pair.First > 1), $"He cries out at {string.Join(", ", cries)} s");
    }

    /// A boss's tail or tongs strike at a hero who stands still. They may hurt him only once their tip is seen to reach him.
    protected static void AssertTipIsThereWhenItHurts(Custom2DController hero, EnemyAttackSetType side)
    {
        const float HookLength = 8;                             // units by which hooks or tongs reach beyond the end of the tail
        var tail = Scenes.FindFirst<EnemyGroundStateMachine_Boss_Centipede_Tail>();
        tail.controller.enemyFight.minAttackCooldown = -1;      // no other attacks
        tail.TransitionTo(StateNames.BeforeAttack, new AttackStateParam { attackSetIndex = (int)side, randomChoose = true });
        float life = hero.HealthManager.CurrentLife;
        Assert.True(GameLoop.RunUntil(() => hero.HealthManager.CurrentLife < life, 8, Bot.Frame));
        Vector2 root = tail.Transform.Position.Flat(), tip = tail.controller.GetBonePosition("SpawnFX", 1).Flat();
        Assert.InRange(Vector2.Distance(root, hero.GetCenterPosition().Flat()) - Vector2.Distance(root, tip), -40, HookLength);
    }

    /// After a step of the fight, or if nobody pulls the beaten boss down in time, his tail or tongs fall from above. Without the mark, nobody could get out of their way.
    protected void AssertAMarkShowsWhereItFalls(int step, float lifeLeft)
    {
        var team = Begin(step);
        Enter(team);
        team[0].Hero.HealthManager.invincible = true;
        var tail = Scenes.FindFirst<EnemyGroundStateMachine_Boss_Centipede_Tail>();
        tail.controller.HealthManager.SetLifeRatioTo(lifeLeft);
        float shownFor = 0;
        bool IsDown() => tail.controller.Animator.State().IsName("MegaAttack") && Bot.PlaceOf(tail.lastBone).Y < 8;
        Assert.True(GameLoop.RunUntil(() =>
        {
            if (tail.landingMark.ActiveInHierarchy) shownFor += Clock.Delta;
            return IsDown();
        }, 20, Bot.Frame));
        Assert.InRange(shownFor, 1, 4);
        Assert.Equal(Bot.PlaceOf(tail.lastBone).X, Bot.PlaceOf(tail.landingMark.Transform).X, 1f);
        GameLoop.RunFor(1.5, Bot.Frame);
        Assert.False(tail.landingMark.ActiveInHierarchy);
    }

    /// The share of the boss's life that friends played by the computer take, while the player only stands there.
    protected float TakenByFriends(float seconds, int step = 0)
    {
        var team = Begin(step);
        Enter(team);
        foreach (int slot in new[] { 1, 2, 3 }) PlayerNetSpawner.BringInHeroFor(slot);
        float least = 1;
        for (float end = Clock.Now + seconds; Clock.Now < end && Fight.CurrentStep == step;)
        {
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers) hero.HealthManager.SetLifeRatioTo(1);
            GameLoop.RunFrame(Bot.Frame);
            if (Fight.Boss != null) least = MathF.Min(least, Fight.Boss.HealthManager.CurrentLifeRatio);
        }
        return 1 - least;
    }

    /// Beats all heroes until the players have none left to play. Then the level begins again at its lantern.
    internal static void Lose()
    {
        var fight = Fight;
        for (int frame = 0; frame < 60 * 40 && ReferenceEquals(fight, Fight); frame++)
        {
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers.ToArray())
                if (hero != null && !hero.IsDead) hero.HealthManager.SetLifeTo(0);
            foreach (var entry in PlayerNetSpawner.availablePlayers) entry.spawningInfo.lastLifeRatio = 0;
            GameLoop.RunFrame(Bot.Frame);
        }
        GameLoop.RunFor(1, Bot.Frame);
    }
}
