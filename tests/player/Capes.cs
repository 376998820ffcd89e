using Tavik.Visual;

public class Capes : ContentTest
{
    [Fact]
    public void A_cape_comes_and_goes_with_its_skin()
    {
        Scenes.Load("Roster");
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0));
        var hero = (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];
        GameLoop.RunFor(1);
        hero.ChangeSkin("Nightcap");
        GameLoop.RunFor(1);
        var cloth = hero.CapeCloth;
        Assert.True(cloth != null);
        Assert.True(cloth.IsVisible);
        for (int turn = 0; turn < 2; turn++)
        {
            var seen = cloth.Get<MeshRenderer>().Bounds;
            Assert.InRange((seen.Center.X - hero.GetPosition().X) * hero.GetSpriteDirection(), -3, 0);
            Assert.InRange(seen.Center.Y - hero.GetPosition().Y, 1, 5);
            hero.FlipCharacter(true);
            GameLoop.RunFor(0.5);
        }
        hero.ChangeSkin("Normal");
        GameLoop.RunFor(0.1);
        Assert.True(hero.CapeCloth == null);
    }
}
