/// Presses keys to walk over the ground of all worlds. The hero begins 8 units along the way.
public class GroundWalkTests : GameTest
{
    readonly PlayerControllerCustom hero;

    public GroundWalkTests()
    {
        Scenes.Load("GroundWalk");
        GameLoop.RunFor(1);
        hero = Scenes.FindFirst<PlayerControllerCustom>();
    }

    float X => hero.GetPosition().X;

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void NothingStopsARunOverSlopes(int world)
    {
        float start = world * 258;
        hero.SetPosition(hero.GetPosition() + new Vector3(start, 0.5f, 0));
        GameLoop.RunFor(0.3);
        Input.Keyboard.Press(KeyCode.D);
        GameLoop.RunFor(0.5);
        for (float before = X; X < start + 90; before = X)
        {
            GameLoop.RunFor(0.1);
            Assert.True(hero.IsGrounded && X > before + 0.5f, $"{X - start}");
        }
    }

    /// At 80, a slab of ground hangs in the air. Heights are those of the level, as with `./play --at 80,20`.
    [Theory, InlineData(20, 4), InlineData(40, 33)]
    public void AHeroStartsOnTheHighestGroundBelowTheGivenHeight(float under, float ground) =>
        Assert.Equal(ground, Bot.Open("GroundWalk", 80, under).Place.Y, 0.5f);
}
