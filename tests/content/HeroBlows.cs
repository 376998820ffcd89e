using Brondelix.Content.Puppets;

/// Clips and attack records are written apart, and must fit.
public class HeroBlows : HeroTest
{
    public static TheoryData<string> Heroes => [.. Cast.Heroes];

    [Theory]
    [MemberData(nameof(Heroes))]
    public void EveryBlowOpensItsBoxAndEndsByItsClip(string name)
    {
        Floor(-100, 100);
        hero.Object.Active = false;
        var striker = Make(name);
        var (fight, animator) = (striker.Get<PlayerFight>(), striker.Animator);
        foreach (var blow in Blow.All)
        {
            Wait(1.5f);
            if (blow.IsAirborne || blow.Set == PlayerAttackSetType.Crush)
            {
                striker.SetPosition(new Vector3(0, 30, 0));
                Wait(0.1f);
            }
            fight.ForceAttack(blow.PlaceInRow, (int)blow.Set);
            var (opened, last) = (false, animator.State());
            for (int frame = 0; frame < 300 && striker.stateMachine.IsStateActive(StateNames.Attack); frame++)
            {
                last = animator.State();
                Wait(1 / 60f);
                opened |= fight.attackColliders.attackCol.Enabled;
            }
            Assert.True(opened, $"{blow.Name} hits nothing");
            Assert.True(last.Tag == "Attack" && last.NormalizedTime is >= 0.9f and < 1 && fight.CanAttack, $"{blow.Name} ends in {last.Name} at {last.NormalizedTime}");
            Assert.Equal(blow.Name, fight.CurrentAttack.Name);
            Assert.False(fight.attackColliders.attackCol.Enabled);
        }
    }

    /// Whoever stands at arm's length is hit, be it ever so small.
    [Theory]
    [MemberData(nameof(Heroes))]
    public void BlowsOnTheGroundReachWhatCrawlsInFront(string name)
    {
        var motions = Cast.Make(name).Motions.ToDictionary(motion => motion.Name);
        foreach (var blow in Blow.All.Where(blow => !blow.IsAirborne))
            Assert.True(motions[blow.Name].Reach.Value.Contains(new Vector2(400, 60)), blow.Name);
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
