using Brondelix.Content;
using static Thumbs;

/// Rules that hold in every boss's arena.
public class WholeFights : BossTest
{
    string arena = "Hedge";

    protected override string Arena => arena;

    static float BarFill => PlayerUI.GetPlayerUI().bossLifeBarInfo.colorChange.fillAmount;

    /// The boss's life bar must not fill up again when the next part of the fight begins.
    [Theory, InlineData("Hedge"), InlineData("Barefoot"), InlineData("Digger"), InlineData("Fingers"), InlineData("Moth")]
    public void ABosssBarNeverRisesFromStepToStep(string name)
    {
        arena = name;
        var team = Begin();
        Enter(team);
        for (int step = 0; step + 1 < Fight.steps.Length; step++)
        {
            GameLoop.RunFor(1, Bot.Frame);
            float before = BarFill;
            Fight.Boss.HealthManager.SetLifeRatioTo(Fight.steps[step + 1].boss == null ? Fight.steps[step + 1].life : 0);
            if (Fight.steps[step + 1].life == 1 && Fight.steps[step + 1].boss == null) Fight.EnterNextStep();
            for (float end = Clock.Now + 14; Clock.Now < end && Fight.CurrentStep == step;) GameLoop.RunFrame(Bot.Frame);
            Assert.Equal(step + 1, Fight.CurrentStep);
            for (float end = Clock.Now + 4; Clock.Now < end;)
            {
                team[0].Hero.HealthManager.SetLifeRatioTo(1);
                GameLoop.RunFrame(Bot.Frame);
                Assert.InRange(BarFill, 0, before);
            }
        }
    }

    /// The boss's next shapes and his helpers are read while the level loads: in mid-fight, each would freeze the game.
    [Theory, InlineData("Hedge"), InlineData("Barefoot"), InlineData("Digger"), InlineData("Fingers"), InlineData("Moth"), InlineData("Potman")]
    public void NoArtIsReadInMidFight(string name)
    {
        arena = name;
        var team = Begin();
        foreach (var root in Scenes.Active.Roots)
            foreach (var reader in root.GetAllBelow<IPreloads>()) Fight.Run(reader.Preload());
        GameLoop.RunFor(2, Bot.Frame);
        Enter(team);
        int[] known = [.. CustomAnimator.AllAnimators.allAnimators.Keys];
        for (int step = 0; step < Fight.steps.Length; step++)
        {
            for (float end = Clock.Now + 12; Clock.Now < end && Fight.CurrentStep >= 0;)
            {
                team[0].Hero.HealthManager.SetLifeRatioTo(1);
                GameLoop.RunFrame(Bot.Frame);
            }
            Fight.Boss.HealthManager.SetLifeRatioTo(step + 1 < Fight.steps.Length && Fight.steps[step + 1].boss == null ? Fight.steps[step + 1].life - 0.01f : 0);
        }
        Assert.Empty(CustomAnimator.AllAnimators.allAnimators.Keys.Except(known));
    }

    [Theory, InlineData("Hedge"), InlineData("Barefoot"), InlineData("Digger"), InlineData("Fingers"), InlineData("Moth"), InlineData("Potman")]
    public void HeroesAtTheEndsOfTheArenaStayThereInView(string name)
    {
        arena = name;
        var team = Begin(players: 4);
        Enter(team);
        Fight.Boss.Object.Active = false;
        foreach (var (side, way) in new[] { (-1, Buttons.Left), (1, Buttons.Right) })
        {
            foreach (var bot in team)
            {
                bot.Thumbs.Hold(Buttons.None);
                bot.Hero.SetPosition(new(MiddleOfArena + side * (BossArena.Half - 12), 1, 0));
            }
            GameLoop.RunFor(0.5f, Bot.Frame);
            float[] least = [.. team.Select(bot => side * (bot.Place.X - MiddleOfArena))];
            for (int frame = 0; frame < 180; frame++)
            {
                foreach (var (i, bot) in team.Index())
                {
                    bot.Thumbs.Hold(way);
                    bot.Hero.InvincibleBonus();
                    float far = side * (bot.Place.X - MiddleOfArena);
                    Assert.True(far > least[i] - 3 && far < BossArena.Half - 5, $"{i} is at {far} after {frame} frames, and was at {least[i]}");
                    least[i] = MathF.Max(least[i], far);
                }
                GameLoop.RunFrame(Bot.Frame);
            }
            Assert.All(least, far => Assert.True(far > BossArena.Half - 10));
        }
    }

    /// A shot is still in the air when the last blow falls.
    [Fact]
    public void AShotStillInTheAirDoesntUndoAVictory()
    {
        arena = "Digger";
        var team = Begin(step: 2);
        Enter(team);
        team[0].Thumbs.Hold(Buttons.None);
        for (float end = Clock.Now + 10; Clock.Now < end && team[0].Hero.IsSheltered;) GameLoop.RunFrame(Bot.Frame);
        Fight.Boss.HealthManager.SetLifeTo(0);
        GameLoop.RunFor(0.2, Bot.Frame);
        Assert.True(Fight.IsWon);
        var place = team[0].Place;
        SceneBuilding.Place("Shot", place.X, place.Y + 2).OnLayer(Layers.DamageToPlayer).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (3, true)).With<DamageTrigger>(t => (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), 1000));
        GameLoop.RunFor(0.5, Bot.Frame);
        Assert.NotNull(team[0].Hero);
    }

    /// The last hero beats the boss at the very moment when he is beaten himself.
    [Theory, InlineData("Hedge"), InlineData("Barefoot"), InlineData("Digger"), InlineData("Fingers"), InlineData("Moth"), InlineData("Potman")]
    public void AHeroBeatenTogetherWithTheBossStillWins(string name)
    {
        arena = name;
        var team = Begin();
        var fight = Fight;
        fight.SetCheckpoint(fight.steps.Length - 1);
        Enter(team);
        GameLoop.RunFor(1, Bot.Frame);
        foreach (var entry in PlayerNetSpawner.availablePlayers) entry.spawningInfo.lastLifeRatio = 0;
        team[0].Hero.HealthManager.SetLifeTo(0);
        if (name == "Barefoot")                             // to beat this boss, heroes must break his weak spot once his life has run out; he cries before the fight ends
        {
            fight.Boss.Get<EnemyGroundStateMachine_Boss_Centipede_TailV2>().fightGeneral.isBeaten = true;
            GameLoop.RunFor(2.5, Bot.Frame);
            fight.Win();
        }
        else fight.Boss.HealthManager.SetLifeTo(0);
        Play(team, 30, bot => [Bot.Hold(Buttons.None, 60)]);
        Assert.Same(fight, Fight);
    }
}
