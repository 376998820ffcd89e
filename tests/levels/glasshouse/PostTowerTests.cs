using static Thumbs;

/// What is hidden in the post tower.
public class PostTowerTests : GameTest
{
    /// Keys lie among the dead letters, over the barrel and on the way.
    /// The fourth key is behind a flap. By the end of this tour the flap has shut, and only the bell opens it.
    [Fact]
    public void BorrakFindsTheHiddenKeys()
    {
        const int borrak = 2;
        PlayerNetSpawner.hardwareController[0].playerprefabIndex = borrak;
        Bot.Begin("PotBoss");
        var bot = new Bot(0, new());
        Bot.Play([bot], each => [PotmanWay.Post(each, -54), each.Run(-34), each.Run(-12), PotmanWay.Post(each, 115), each.Run(53), PotmanWay.Drink(each), PotmanWay.Post(each, 21.5f), each.Run(72), each.Leap(76, PotmanWay.Second), PotmanWay.Post(each, 114), each.Run(142)], 120);
        Assert.Equal(3, SaveManager.GetSavedData().savedGameValues.keyCount);
        Bot.Play([bot], each => [each.Run(226), Bot.Strike(Buttons.Right), each.Run(138), Bot.Hold(Buttons.None, 20)], 30);
        Assert.Equal(4, SaveManager.GetSavedData().savedGameValues.keyCount);
    }

    /// Some pots turn about a joint that lies outside them. If such a pot lies the wrong way up, its joint is inside the bench.
    [Theory, InlineData(0), InlineData(180)]
    public void PipsStayOnTheBenchHoweverTheirPotLies(float angle)
    {
        Bot.Open("PotBoss", PotmanWay.Bench, 200);
        var body = Scenes.FindFirst<BossFight>().Transform;
        var pots = Scenes.FindAll<PotFilling>(true);
        foreach (var pot in pots)
        {
            pot.Object.Active = true;
            GameLoop.RunFrames(1);
            var (piece, middle) = (pot.Get<ReconstructionItem>(), pot.Get<CircleCollider>());
            piece.SetTarget(body);
            GameLoop.RunFrames(1);
            piece.Reset();
            GameLoop.RunFrames(1);
            pot.Transform.Angle = angle;
            pot.Transform.Position += (Brondelix.Content.LevelPart.World(PotmanWay.Bench, PotmanWay.Top + middle.radius) - middle.GetCenter()).WithZ(0);
            piece.SetTarget(body);
            GameLoop.RunFrames(1);
        }
        GameLoop.RunFor(1);
        Assert.All(pots.SelectMany(pot => pot.contentsByFall[0].pickups), pip => Assert.InRange(Bot.PlaceOf(pip.Transform).Y, PotmanWay.Top, PotmanWay.Top + 40));
    }
}
