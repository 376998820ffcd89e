/// Which surfaces count as ground, and when a character loses it.
public class GroundUnderfoot : BodyTest
{
    GroundCheck Probe => hero.GroundCheckComp;

    /// <summary>
    /// The limit lies just below 60 degrees to either side: 59 carries, 60 doesn't.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(30, true)]
    [InlineData(59, true)]
    [InlineData(-59, true)]
    [InlineData(60, false)]
    [InlineData(-60, false)]
    [InlineData(61, false)]
    public void SlopesCarryHeroesUpToTheSteepest(float slope, bool carries)
    {
        Floor(-80, 80, turned: slope);
        hero.SetPosition(new(0, 1, 0));
        int grounded = 0;
        for (int i = 0; i < 60; i++)
        {
            Frame();
            if (hero.IsGrounded) grounded++;
        }
        // A slope that is too steep may not count as ground for a single frame. On the others,
        // some frames may pass before the hero has landed, hence 45 of 60.
        if (!carries) Assert.Equal(0, grounded);
        else
        {
            Assert.InRange(grounded, 45, 60);
            // The probe's angle has the opposite sign to the floor's turn: a floor turned by 30
            // gives -30.
            Assert.Equal(-slope, Probe.GetBestCol(false).angle, 0.1f);
        }
    }

    [Fact]
    public void OneOutlineCanBeBothWallAndGround()
    {
        var land = new SceneObject("Land") { Layer = Layers.Ground }.Add<PolygonCollider>();
        // A single collider with a steep side from (-10, 40) down to (0, 0), about 76 degrees, and
        // level ground to its right. The hero starts 10 units above that side.
        land.points = [new(-40, -10), new(40, -10), new(40, 0), new(0, 0), new(-10, 40), new(-40, 40)];
        hero.SetPosition(new(-4, 26, 0));
        while (At.Y > 0.1f)
        {
            // Higher than 1 he can touch just the steep side. It must not carry him, though the
            // same collider does so at the bottom; ground is thus judged by the contact and not by
            // the collider.
            Assert.False(hero.IsGrounded && At.Y > 1);
            Frame();
        }
        Frame(3);
        Assert.True(hero.IsGrounded);
        Stick(-1);                                  // into the corner
        for (int i = 0; i < 60; i++)
        {
            Frame();
            Assert.True(hero.IsGrounded);
        }
    }

    [Fact]
    public void TheNearestGroundDecidesTypeAndGrip()
    {
        // No floor exists yet, so this is the answer for a character that has met no ground.
        Assert.Equal("Default", Probe.GetGroundType());
        Floor(-30, 0).Add<GroundFXInfo>().type = "Grass";
        var ice = Floor(0, 30);
        ice.Add<GroundFXInfo>().type = "Ice";
        ice.Add<GroundSlipperyInfo>();
        hero.SetPosition(new(-10, 0, 0));
        Wait(0.3f);
        Assert.Equal(("Grass", true), (Probe.GetGroundType(), Probe.GetGroundSlipperyInfo() == null));
        hero.SetPosition(new(10, 0, 0));
        Wait(0.3f);
        Assert.Equal(("Ice", false), (Probe.GetGroundType(), Probe.GetGroundSlipperyInfo() == null));
        hero.SetPosition(new(10, 20, 0));
        Wait(0.1f);
        // In the air, the type of the last ground is kept.
        Assert.Equal("Ice", Probe.GetGroundType());
    }

    [Theory]
    [InlineData("off")]
    [InlineData("object off")]
    [InlineData("layer")]
    [InlineData("destroyed")]
    [InlineData("ignored")]
    public void GroundThatVanishesNoLongerCarries(string how)
    {
        // The hero stands still throughout, so the loss must be noticed without a movement of his.
        // Four frames are allowed for it, whichever way the ground goes.
        var floor = Floor(-30, 30);
        Wait(0.3f);
        Assert.True(hero.IsGrounded);
        var collider = floor.Get<Collider>();
        switch (how)
        {
            case "off": collider.Enabled = false; break;
            case "object off": floor.Active = false; break;
            case "layer": floor.Layer = Layers.Water; break;
            case "destroyed": EngineObject.Destroy(floor); break;
            case "ignored": Physics.Ignore(collider, hero.GetPhysCol()); break;
        }
        Frame(4);
        Assert.False(hero.IsGrounded);
    }

    [Fact]
    public void TaggedAndExcludedGroundsDontCarry()
    {
        // The collider still holds him up; the tag just keeps it from counting as ground.
        Floor(-30, 30).Tag = GroundTags.NoGround;
        Wait(0.5f);
        Assert.False(hero.IsGrounded);
        var floor = Floor(-30, 30, 0.2f);
        Wait(0.5f);
        Assert.True(hero.IsGrounded);
        Probe.excludeList.Add(floor.Get<Collider>());
        // Called directly, so that the exclusion shows without a frame in between.
        Probe.SendIsGrounded();
        Assert.False(hero.IsGrounded);
    }

    [Fact]
    public void InTheAirACharacterLooksForGroundOnceASecond()
    {
        Floor(-30, 30);
        Wait(0.3f);
        Probe.RemoveColliderFromAllLists(Probe.lastHitCollider);           // forgotten, although hero and floor still touch
        Probe.SendIsGrounded();
        // As hero and floor go on touching, no new contact begins that could report the floor. The
        // repeated search has to find it, which happens between 0.9 and 1.1 s.
        Wait(0.9f);
        Assert.False(hero.IsGrounded);
        Wait(0.2f);
        Assert.True(hero.IsGrounded);
    }
}
