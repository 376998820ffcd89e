/*
 * Puts heroes on moving, tipping, falling and springy things and checks that they are carried,
 * thrown or let go as they should be, with one hero or four and at several frame rates. A test
 * calls Begin first, then makes the thing with Put, and gets the heroes onto it with Board or
 * Drop. AssertCarried then watches them in each frame, and AssertHeJumpsOff shows that the first
 * hero can still leave. Tests repeat their rounds without building the thing anew, to show that it
 * works more than once.
 */
using Brondelix.Content;

/// Heroes who ride, jump on, hang on or are hit by a thing never slide off, jitter or get stuck.
public class Riding : RideTest
{
    /// On screen, heroes keep their feet on the deck, slip by no more than the length of a foot, and make no sudden move on it.
    void AssertCarried(Transform deck, float seconds)
    {
        // Positions in the deck's own space, so its movement and turning drop out: a hero who is
        // carried perfectly keeps the same numbers, even on a slope.
        Vector2[] OnDeck() => [.. party.Select(each => deck.PointToLocal(each.Transform.Position).Flat())];
        // Both names start with the same array; last is later replaced and not written into, so
        // first keeps the starting positions.
        Vector2[] first = OnDeck(), last = first;
        float worstSlip = 0, worstGap = 0, worstJolt = 0;
        int inAir = 0;
        PassTime(seconds, () =>
        {
            var now = OnDeck();
            for (int i = 0; i < now.Length; i++)
            {
                // Slip is measured from the start, so slow creeping adds up, while the jolt below
                // compares neighbouring frames and finds sudden jumps that end where they began.
                worstSlip = MathF.Max(worstSlip, MathF.Abs(now[i].X - first[i].X));
                worstGap = MathF.Max(worstGap, MathF.Abs(now[i].Y));
                worstJolt = MathF.Max(worstJolt, Vector2.Distance(now[i], last[i]));
                // Counts heroes as well as frames: four heroes in the air for one frame make 4.
                if (!party[i].IsGrounded) inAir++;
            }
            last = now;
        });
        float foot = party.Count == 1 ? 0.8f : 1.2f;            // units that a hero may slip: more with friends, who make room for each other
        Assert.True(inAir == 0 && worstSlip < foot && worstGap < 0.4f && worstJolt < 0.3f, $"{inAir} frames in the air, slip {worstSlip}, gap {worstGap}, jolt {worstJolt}");
    }

    /// <summary>
    /// Lets the heroes fall half a unit onto the named part and gives them 0.6 seconds to settle,
    /// so that the landing doesn't count as slip or jolt in AssertCarried.
    /// </summary>
    Transform Board(SceneObject thing, string part = "Deck", float aside = 0)
    {
        var deck = thing.Transform.Find(part);
        Drop(deck.Position.X + aside, deck.Position.Y + 0.5f);
        PassTime(0.6f);
        return deck;
    }

    void AssertHeJumpsOff()
    {
        float before = At.Y;
        Press(KeyCode.Space);
        // Peaks runs the time that the jump needs; only the first hero's height counts, and he
        // must rise more than 4 units.
        Assert.True(Peaks(0.5f)[0] > before + 4);
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void ASwingKeepsSwingingWithHeroesOnIt(int rate, int heroes)
    {
        Begin(rate, heroes);
        var deck = Board(Put(Planks.Swing(), 50, 20));
        AssertCarried(deck, 10);
        float widest = 0;
        // Measured after 10 seconds with heroes aboard: a swing that they slow down falls short of
        // 3, and one that they drive on exceeds 5.5.
        PassTime(5, () => widest = MathF.Max(widest, MathF.Abs(deck.Position.X - 50)));
        Assert.InRange(widest, 3, 5.5f);
        AssertHeJumpsOff();
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void AFerryTakesHeroesOverAndBack(int rate, int heroes)
    {
        Begin(rate, heroes);
        var ferry = Put(Planks.Ferry(new(30, 0)), 50, 20);
        var deck = Board(ferry);
        // Switched on, the ferry goes 30 units from 50 to 80, and switched off it comes back. Four
        // seconds must be enough for each way, as the deck has to be at the bank when they end.
        foreach (var (isCalled, bank) in new[] { (true, 80f), (false, 50f) })
        {
            Activable.Set(ferry.Get<PlatformMoverActivable>(), isCalled);
            AssertCarried(deck, 4);
            Assert.Equal(bank, deck.Position.X, 0.01f);
        }
        AssertHeJumpsOff();
    }

    [Theory, InlineData(30), InlineData(144)]
    public void HeroesCanJumpAndStrikeOnAFerryWithoutFallingOff(int rate)
    {
        Begin(rate, 1);
        var ferry = Put(Planks.Ferry(new(60, 0)), 50, 20);
        var deck = Board(ferry);
        Activable.Set(ferry.Get<PlatformMoverActivable>(), true);
        foreach (var key in new[] { KeyCode.Space, KeyCode.J })
        {
            PassTime(1);
            Press(key);
            PassTime(0.1f);
            Release(key);
            PassTime(1);
        }
        PassTime(2);
        Assert.Equal(20, At.Y, 0.1f);
        // The ferry ends at 50 + 60 = 110, and he may stand anywhere within half a deck's width of
        // that.
        Assert.Equal(110, At.X, Planks.Width / 2);
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void AWheelCarriesHeroesRound(int rate, int heroes)
    {
        Begin(rate, heroes);
        AssertCarried(Board(Put(Planks.Wheel(), 50, 30), aside: 1), 16);
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void ABoughTipsUnderHeroesAndComesLevelWithoutThem(int rate, int heroes)
    {
        Begin(rate, heroes);
        // Seven units out from the bough's position, so that their weight tips it.
        var bough = Board(Put(Boughs.Tipping(), 50, 20), "Bough", aside: 7);
        AssertCarried(bough, 5);
        Assert.InRange(bough.Get<RigidBody>().Angle, -36.5f, -34.5f);
        AssertHeJumpsOff();
        for (int visit = 0; visit < 2; visit++)
        {
            // Takes the heroes off by setting them down on the ground, far away from the bough at
            // 50.
            Drop(0, 0);
            PassTime(1);
            Assert.InRange(bough.Get<RigidBody>().Angle, -36.5f, -30);      // it stays tipped for a while, in case somebody comes back
            PassTime(3);
            Assert.Equal(0, bough.Get<RigidBody>().Angle, 0.1f);
            // The same spot that Board chose, so the second visit also starts with a tipped bough.
            Drop(57, 20.5f);
            PassTime(5);
        }
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void ATwigFallsUnderHeroesAndGrowsBackEveryTime(int rate, int heroes)
    {
        Begin(rate, heroes);
        var twig = Put(Boughs.Brittle(), 50, 20).Get<FallingPlatform>();
        for (int round = 0; round < 2; round++)
        {
            Drop(50, 20.2f);
            // The twig must still carry them after 0.55 seconds; 2 seconds later they lie on the
            // ground and the twig can't be touched.
            PassTime(0.55f);
            Assert.All(party, each => Assert.Equal(20, each.GetRigidPosition().Y, 0.2f));
            PassTime(2);
            Assert.All(party, each => Assert.True(each.IsGrounded && each.GetRigidPosition().Y < 0.2f));
            Assert.False(twig.Get<Collider>().Enabled);
            // By now 6.15 seconds have passed since the drop, and the twig must be solid again.
            PassTime(3.6f);
            Assert.True(twig.Get<Collider>().Enabled);
            twig.rigid.Velocity = new(0, -20);                  // a push doesn't move it
            PassTime(0.2f);
            Assert.Equal(new(50, 20), twig.rigid.Position);
        }
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void ACapThrowsHeroesThirtyUnitsUpEveryTime(int rate, int heroes)
    {
        Begin(rate, heroes);
        Put(Boughs.SpringyCap(), 50);
        Drop(50, 10);
        // The heroes aren't dropped again for the second round: they fall back onto the cap, whose
        // throw must not grow or fade.
        for (int round = 0; round < 2; round++)
            Assert.All(Peaks(3), peak => Assert.InRange(peak - Boughs.CapHeight, 29.5f, 33));
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void PressingJumpInTimeMakesACapThrowFortyTwoUnits(int rate, int heroes)
    {
        Begin(rate, heroes);
        party.ForEach(PlayerNetSpawner.TakeOutOfPlay);          // the next line gives all heroes the same player, and the game would remove such doubles if they were in play
        foreach (var each in party) each.UpdatePlayerInput(0);
        Put(Boughs.SpringyCap(), 50);
        Drop(50, 14);
        PassTime(0.2f);
        // Pressed while they are still falling, 0.2 seconds after the drop; as they share one
        // player, a single key press counts for each of them.
        Press(KeyCode.Space);
        PassTime(0.05f);
        Release(KeyCode.Space);
        Assert.All(Peaks(2.2f), peak => Assert.InRange(peak - Boughs.CapHeight, 42, 45.5f));
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void ThornsHurtHeroesAndThrowThemUp(int rate, int heroes)
    {
        Begin(rate, heroes);
        Put(Hazards.Thorns(18), 50);
        Drop(50, 8);
        PassTime(0.7f);
        // Exactly 90 means that the first touch cost 10 life, once, and not again in the following
        // frames.
        Assert.All(party, each => Assert.Equal(90, each.HealthManager.CurrentLife));
        for (int round = 0; round < 2; round++)
            Assert.All(Peaks(2.5f), peak => Assert.InRange(peak, 26, 36));
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void AHeroCanHangOnASwingAndLetGo(int rate)
    {
        Begin(rate, 1);
        var swing = Planks.Swing();
        // The ledge is added to the template before Put copies it, so the copy has it as a child
        // of its deck, 14 units below, and it swings along.
        swing.Transform.Find("Deck").Object.Child(Handholds.Ledge(1), handle => handle.At(0, -14).Get<CornerTrigger>().isCliffHanger = true);
        var deck = Put(swing, 50, 30).Transform.Find("Deck");
        Drop(deck.Position.X - 1.3f, 15);
        PassTime(1);
        Assert.True(hero.stateMachine.IsStateActive(StateNames.GrabCorner));
        // Where he hangs relative to the deck, along the world's axes; if he lagged behind the
        // swing, this offset would change by more than 0.4.
        var grip = hero.Transform.Position - deck.Position;
        float worst = 0;
        PassTime(5, () => worst = MathF.Max(worst, Vector3.Distance(grip, hero.Transform.Position - deck.Position)));
        Assert.InRange(worst, 0, 0.4f);
        AssertHeJumpsOff();
    }
}
