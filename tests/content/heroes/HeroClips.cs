using Brondelix.Content.Puppets;

/// The reach of heroes' blows, and the way heroes land.
public class HeroClips : HeroTest
{
    public static TheoryData<string> Heroes => [.. Cast.Heroes];

    /// Blows hit anything at arm's length, however small.
    [Theory]
    [MemberData(nameof(Heroes))]
    public void BlowsOnTheGroundReachFoesThatCrawl(string name)
    {
        var motions = Cast.Make(name).Motions.ToDictionary(motion => motion.Name);
        foreach (var blow in Blow.All.Where(blow => !blow.IsAirborne))
            Assert.True(motions[blow.Name].HitBox.Value.Contains(new Vector2(400, 60)), blow.Name);
    }

    [Theory]
    [InlineData(9, false, "Landing")]
    [InlineData(30, false, "LandingHeavy")]
    [InlineData(9, true, "LandRunning")]
    [InlineData(30, true, "LandRunningHeavy")]
    public void ADeepFallEndsInAThud(float height, bool runs, string landing)
    {
        Floor(-100, 100);
        Wait(1.5f);
        hero.SetPosition(new Vector3(0, height, 0));
        if (runs) Press(KeyCode.D);
        Wait(0.1f);
        for (int frame = 0; frame < 120 && hero.Animator.State().Name.StartsWith("Fall"); frame++) Wait(1 / 60f);
        Assert.Equal(landing, hero.Animator.State().Name);
    }
}
