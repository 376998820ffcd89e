using static Bot;
using static Thumbs;

/// The Lamp Moth, by those who look behind themselves, at the boards and for his shadow.
public class MothFights : WatchedFights
{
    protected override string Arena => "Moth";
    protected override float Reach => 6;
    protected override int Losses => 2;
    protected override int Beatings => 1;       // in an interval everybody is healed

    protected override Steps Choose(Bot bot)
    {
        float way = To(bot, Fight.Boss);
        var (pose, time) = Seen;
        if (Scenes.FindAll<PhysicObjectMoveTo>().Any(hat => hat.IsOnAndActive && To(bot, hat) is var its && MathF.Abs(its) < 14 && its * hat.myRigid.Velocity.X < 0 && Of(hat).Y < 10)) return Hold(Buttons.Jump, 22);
        if (pose == "Attack" && time > Reaction && MathF.Abs(way) < 16) return [Toward(MathF.Abs(MiddleOfArena - bot.Place.X) > 38 ? way : -way)];
        if (pose is "Stunned" or "Hit" or "HitBehind" or "LightHit") return GoAndStrike(bot, way);
        if (pose == "Lunge" && time is > Reaction and < 1.4f) return MathF.Abs(way) < 13 ? [Toward(way == 0 ? 1 : -way)] : [Buttons.None];
        if (Fight.Boss.Get<Doubles>().AreThere) return StrikeTorch(bot);
        if (Hand(bot) is { } hand) return MathF.Abs(hand) > 5 ? [Toward(hand)] : Strike(Toward(hand));
        return MathF.Abs(MiddleOfArena - bot.Place.X) > 12 ? [Toward(MiddleOfArena - bot.Place.X)] : [Buttons.None];
    }

    Steps StrikeTorch(Bot bot)
    {
        float way = Scenes.FindAll<CollisionSwitchCondition>().Where(each => each.Name == "Torch").Select(torch => To(bot, torch)).MinBy(MathF.Abs);
        return MathF.Abs(way) > 4 ? [Toward(way)] : Strike(Toward(way));
    }

    // Of those who work for him, the nearest.
    static float? Hand(Bot bot) => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Where(foe => foe != Fight.Boss && !foe.IsDead)
        .Select(foe => (float?)To(bot, foe)).Where(way => MathF.Abs(way.Value) < 20).MinBy(way => MathF.Abs(way.Value));

    [Fact]
    public void BetweenTwoActsHeRestsAndThenEverybodyIsBack()
    {
        var team = Begin(players: 4);
        Enter(team);
        team[1].Hero.HealthManager.SetLifeTo(0);
        Fight.Boss.HealthManager.SetLifeRatioTo(0.6f);
        GameLoop.RunFor(4, Frame);
        Assert.True((Fight.Boss as AI2DController).IsIn(StateNames.Interval) && Fight.CurrentStep == 0);
        Assert.Equal(3, PlayerNetSpawner.SpawnedPlayers.Count);
        GameLoop.RunFor(5, Frame);
        Assert.Equal((1, 4), (Fight.CurrentStep, PlayerNetSpawner.SpawnedPlayers.Count));
    }

    [Fact]
    public void ATorchWipesHisPicturesAwayAndCatchesHim()
    {
        Enter(Begin(step: 2));
        var doubles = Fight.Boss.Get<Doubles>();
        for (int frame = 0; frame < 60 * 20 && !doubles.AreThere; frame++) GameLoop.Frame(Frame);
        Assert.Equal(5, doubles.pictures.Count(picture => picture.Object.Active));
        GameLoop.RunFor(0.7, Frame);
        FxSpawner.SpawnFx(Brondelix.Content.FoeEffects.TorchRing, Scenes.FindAll<CollisionSwitchCondition>().First(each => each.Name == "Torch").Transform.Position, null);
        GameLoop.RunFor(1.3, Frame);
        Assert.True(!doubles.AreThere && (Fight.Boss as AI2DController).IsIn(StateNames.Sneeze));
    }
}
