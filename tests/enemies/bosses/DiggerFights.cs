using Brondelix.Content;
using static Bot;
using static Thumbs;
using Digger = Brondelix.Content.Puppets.Digger;

/// The Old Digger, by those who look at his paws, his nose and his cap, and by those who only hammer.
public class DiggerFights : BossTest
{
    const float Reach = 8, Ready = 17;          // units: of a blow on his fur, and at which he strikes at who waits for it
    const float Reaction = 0.25f;               // seconds

    protected override string Arena => "Digger";

    static float To(Bot bot, Component who) => Of(who).X - bot.Place.X;
    static Buttons Toward(float way) => way > 0 ? Buttons.Right : Buttons.Left;

    /// Which picture of him one sees, and for how long.
    static (string Pose, float Time) Seen => Fight.Boss is { IsDead: false } boss && boss.Animator.State() is var shown
        ? ((boss as Custom2DController).GetCurrentAnimName(), shown.NormalizedTime * shown.Length) : ("", 0);

    static Steps Answer(Bot bot, Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null || Fight.Boss == null ? [Buttons.None] : Choose(bot)) yield return held;
    }

    static Steps Choose(Bot bot)
    {
        float way = To(bot, Fight.Boss);
        var (pose, time) = Seen;
        if (Scenes.FindAll<FallingRock>().FirstOrDefault(rock => rock.mark.Active && MathF.Abs(To(bot, rock)) < 3.5f) is { } falling) return Hold(Toward(-To(bot, falling)), 8);
        if (bot.Hero.IsGrounded && bot.Place.Y > 20) return [Buttons.Down, Buttons.Down | Buttons.Jump, Buttons.Down | Buttons.Jump, .. Hold(Toward(-bot.Place.X + MiddleOfArena), 20)];
        if (time < Reaction && pose is "Elbows" or "Lunge" or "EnterChargeLoop") return [Buttons.None];
        return pose switch
        {
            "Stunned" or "Hit" or "HitBehind" or "LightHit" => MathF.Abs(way) > Reach || bot.Place.Y > 12 ? [Toward(way)] : Strike(Toward(way)),
            "Elbows" when time < 1 => Through(bot, way, time, Digger.Swipes, far: 20),
            "Lunge" when time < 1.3f => Through(bot, way, time, Digger.Roars, far: 27),
            "CapUp" or "Shake" => MathF.Abs(way) < Ready ? [Toward(-way)] : [Buttons.None],
            "ChargeAttackLoop" => MathF.Abs(way) < 15 ? Slip(way) : [Buttons.None],
            _ => MathF.Abs(way) > Ready ? [Toward(way)] : MathF.Abs(way) < Ready - 4 ? [Toward(-way)] : [Buttons.None],
        };
    }

    // He runs while there is time; else he slips through between the legs.
    static Steps Through(Bot bot, float way, float time, float strikes, float far) =>
        MathF.Abs(way) > far ? [Buttons.None] : time > strikes - 0.2f ? Slip(way) : [Toward(-way)];

    static Steps Slip(float way) => [Toward(way), .. Hold(Toward(way) | Buttons.Dash, 4), .. Hold(Toward(way), 20)];

    static Steps Hammer(Bot bot, Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null || Fight.Boss == null ? [Buttons.None] : To(bot, Fight.Boss) is var way && MathF.Abs(way) > Reach ? [Toward(way)] : Strike(Toward(way))) yield return held;
    }

    int beaten;                                 // heroes of the first player

    void Meet(Bot[] team, Func<Bot, Steps> way, float seconds)
    {
        bool lived = true;
        Bot.Play(team, bot => [way(bot)], seconds, () =>
        {
            if (lived && team[0].Hero == null) beaten++;
            lived = team[0].Hero != null;
        });
    }

    [Theory, InlineData(1, 0), InlineData(1, 1), InlineData(1, 2), InlineData(1, 3), InlineData(4, 0)]
    public void WhoWatchesHimWinsAndLosesNobody(int players, int hero)
    {
        var team = Begin(players: players, hero: hero);
        Enter(team);
        Meet(team, bot => Answer(bot, () => Fight.IsWon), players == 1 ? 190 : 130);
        Assert.Equal(0, beaten);
    }

    [Fact]
    public void WhoOnlyHammersIsBeatenAgainAndAgain()
    {
        var team = Begin();
        Enter(team);
        float end = Clock.Now + 130;
        Meet(team, bot => Hammer(bot, () => Fight.IsWon || Clock.Now > end), 140);
        Assert.True(beaten >= 4);
        Assert.True(Fight.Boss.HealthManager.CurrentLifeRatio > 0.5f);
    }
}
