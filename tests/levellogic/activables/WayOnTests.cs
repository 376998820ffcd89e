/// Where the arrow points after a fight, once the way is open again.
public class WayOnTests
{
    // The path leads to the right along the ground, and back to the left one storey higher.
    static readonly Vector2[] path = [new(0, 0), new(400, 0), new(400, 20), new(400, 40), new(400, 60), new(0, 60), new(0, 120)];

    [Theory, InlineData(60, 0, 1), InlineData(392, 0, 0), InlineData(385, 25, 0), InlineData(340, 58, -1), InlineData(10, 60, 0)]
    public void TheArrowPointsAlongThePlayersStretchOfThePath(float x, float y, float way) => Assert.Equal(way, ContinueArrowActivable.FindDirection(path, new(x, y), reach: 12));
}
