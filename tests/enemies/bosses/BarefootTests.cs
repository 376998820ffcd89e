using static Bot;
using static Thumbs;

/// The Centipede without his boots.
public class BarefootTests : BossTest
{
    protected override string Arena => "Barefoot";

    // Hammers at the boss's foot, wherever it is.
    static Steps Hammer(Bot bot, float until)
    {
        while (!Fight.IsWon && Clock.Now < until)
        {
            float way = Tickler.Centipede.Is(out var he) ? he.damageReceiverCollider.Transform.Position.X - Brondelix.Content.LevelPart.World(0, 0).X - bot.Place.X : 0;
            var toward = way > 0 ? Buttons.Right : Buttons.Left;
            foreach (var each in bot.Hero == null ? [Buttons.None] : MathF.Abs(way) is > 5 and < 60 ? bot.Hero.WallFront ? Hold(Buttons.Jump | toward, 20) : [toward] : Strike(toward)) yield return each;
        }
    }

    [Fact]
    public void HammeringLosesAgainAndAgain()
    {
        var team = Begin();
        Enter(team);
        int beaten = 0;
        bool lived = true;
        float until = Clock.Now + 240;
        Bot.Play(team, bot => [Hammer(bot, until)], 260, () =>
        {
            if (lived && team[0].Hero == null) beaten++;
            lived = team[0].Hero != null;
        });
        Assert.True(beaten >= 4 && !Fight.IsWon, $"Beaten {beaten} times");
    }

    /// Small children just run at the boss and hammer the attack button. On Easy, that must be enough to win.
    [Fact]
    public void HammeringWinsOnEasy()
    {
        DifficultyMode.Save(DifficultyMode.Difficulty.Easy);
        var team = Begin();
        Enter(team);
        float until = Clock.Now + 180;
        Bot.Play(team, bot => [Hammer(bot, until)], 200);
        Assert.True(Fight.IsWon);
    }

    /// Players may miss the hint about the stuck foot the first time, so the hint comes back.
    /// Until players have learned to strike the stuck foot, a sign marks it too.
    [Fact]
    public void HammeringAtTheBodyBringsTheHintBack()
    {
        var team = Begin();
        Enter(team);
        var sign = Scenes.FindFirst<WeakSpotSign>().Transform.Find("Sign").Object;
        int told = 0;
        float shown = 0;
        bool was = false;
        for (float end = Clock.Now + 50; Clock.Now < end;)
        {
            team[0].Hero.HealthManager.SetLifeRatioTo(1);
            float way = MiddleOfArena - team[0].Place.X;
            team[0].Thumbs.Hold(MathF.Abs(way) > 4 ? team[0].Toward(MiddleOfArena) : (int)(Clock.Now * 6) % 2 == 0 ? Buttons.Strike : Buttons.None);
            GameLoop.RunFrame(Frame);
            bool isTold = PlayerUI.Current.HintActive && PlayerUI.Current.hintText.lastHint?.Name == Brondelix.Content.Hints.StuckFoot;
            if (isTold && !was) told++;
            if (sign.ActiveInHierarchy) shown += Clock.Delta;
            was = isTold;
        }
        Assert.InRange(told, 2, 3);
        Assert.InRange(shown, 3, 40);
    }

    /// This player already knows that a stuck foot can be struck. From then on, a foot that hits a lone hero doesn't get stuck.
    /// So a hint tells the player to dodge the foot.
    [Fact]
    public void StandingUnderTheFootBringsAHintToDodge()
    {
        Enter(Begin());
        foreach (var sign in Scenes.FindAll<WeakSpotSign>()) sign.blowsToLearn = 0;
        Assert.True(GameLoop.RunUntil(() =>
        {
            PlayerNetSpawner.SpawnedPlayers[0].HealthManager.SetLifeRatioTo(1);
            return PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.DodgeFoot);
        }, 40, Frame));
    }

    /// The boss gets a third of his life back, but damage to his foot stays.
    [Fact]
    public void TheBossSlowlyRecoversAThirdIfHisFootHoldsOut()
    {
        const float struck = 5, spot = 12;
        Enter(Begin());
        var he = (AI2DController)Fight.Boss;
        var tired = he.Get<EnemyGroundStateMachine_Boss_Centipede_TailV2>().tired;
        he.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => he.IsIn(StateNames.Tired), 20, Frame));
        Assert.True(PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.StuckFoot));
        EventManager.SendMessage(new FightComponent.HitInfo { victim = tired.weakness.Object, damageValue = struck }, CustomMessage.PlayerHitEnemy);
        float before = 0, most = 0;
        while (he.IsIn(StateNames.Tired))
        {
            PlayerNetSpawner.SpawnedPlayers[0].HealthManager.SetLifeRatioTo(1);
            GameLoop.RunFrame(Frame);
            float now = he.HealthManager.CurrentLifeRatio;
            (before, most) = (now, MathF.Max(most, now - before));
        }
        Assert.Equal(1 / 3f, he.HealthManager.CurrentLifeRatio, 0.01f);
        Assert.Equal(1 - struck / spot, tired.WeakSpotLife, 0.01f);
        Assert.InRange(most, 0.001f, 0.02f);
        Assert.Equal(0, Fight.CurrentStep);
    }

    /// The boss stamps on one third of the roof at a time. He must also hit heroes who stand at its ends, or where two thirds meet.
    [Theory, InlineData(42), InlineData(15.5f), InlineData(-15.5f)]
    public void StandingStillIsNeverSafe(float x)
    {
        var team = Begin();
        Enter(team);
        int stamped = 0;
        EventManager.AddListener(CustomMessage.PlayerHit, hit => stamped += ((FightComponent.HitInfo)hit).attacker == Fight.Boss.Object ? 1 : 0);
        for (float end = Clock.Now + 30; Clock.Now < end;)
        {
            team[0].Hero.HealthManager.SetLifeRatioTo(1);
            team[0].Hero.SetPosition(new(MiddleOfArena + x, team[0].Hero.GetPosition().Y, 0));
            team[0].Thumbs.Hold(Buttons.None);
            GameLoop.RunFrame(Frame);
        }
        Assert.InRange(stamped, 4, 20);
    }

    [Theory, InlineData(0, 1), InlineData(1, 1), InlineData(2, 1), InlineData(3, 1), InlineData(0, 4)]
    public void LeavingTheThirdUnderTheFootWins(int hero, int players)
    {
        var team = Begin(hero: hero, players: players);
        Enter(team);
        var fight = Fight;
        var (step, since) = (0, 0f);
        try { Bot.Play(team, bot => [Tickler.Answer(bot, MiddleOfArena, 0, () => fight.IsWon || !ReferenceEquals(fight, Fight))], 240, SeeThirds); }
        catch (TimeoutException) { }
        Assert.True(fight.IsWon);

        // A blow that ends one third of the boss's life takes hardly anything from the next third.
        void SeeThirds()
        {
            if (fight.CurrentStep != step) (step, since) = (fight.CurrentStep, Clock.Now);
            if (step > 0 && Clock.Now - since is > 0.1f and < 0.3f) Assert.Equal((3 - step) / 3f, PlayerUI.GetPlayerUI().bossLifeBarInfo.colorChange.fillAmount, 0.1f);
        }
    }
}
