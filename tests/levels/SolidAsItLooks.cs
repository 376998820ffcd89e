using Brondelix.Content;

/// What looks solid is solid, and heroes stand on it where it is drawn.
public class SolidAsItLooks : GameTest
{
    /// Where nobody can stand on a shelf, it recedes into the wall. Otherwise players jump onto it, for example to get past forks, and fall through.
    [Theory, InlineData("HedgeBoss"), InlineData("Bench-1"), InlineData("Supper")]
    public void AShelfCarriesHeroesOrRecedes(string level)
    {
        const float leastMist = 0.4f;
        Bot.Open(level);
        var shelves = Scenes.FindAll<SpriteRenderer>().Where(each => each.Name.Contains("shelf") || each.Name.Contains("tins")).ToList();
        Assert.NotEmpty(shelves);
        Assert.All(shelves, shelf =>
        {
            var (place, mist) = (shelf.Transform.Position.Flat(), shelf.SharedMaterial.GetVector("_MistHeights"));
            bool carries = Physics.RayCast(place + Vector2.UnitY, -Vector2.UnitY, 2, LayerMask.Of(Layers.Ground), out _, triggers: false);
            Assert.True(carries || MathF.Min(mist.Z, mist.W) >= leastMist, $"Heroes fall through {shelf.Name} at {Bot.PlaceOf(shelf)}");
        });
    }

    [Fact]
    public void HeroesStandOnTheLidOfAShoebox()
    {
        const float box = 60, lid = 4.5f;
        var bot = Bot.Open("HedgeBoss", box - 10);
        float floor = bot.Place.Y;
        Bot.Play([bot], each => [each.Leap(box, lid), Bot.Hold(Thumbs.Buttons.None, 30)], 10);
        Assert.Equal(lid, bot.Place.Y - floor, 0.3f);
    }
}
