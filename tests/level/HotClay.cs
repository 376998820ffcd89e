/*
 * Runs columns of clay blocks through their cycle and checks what becomes of heroes around them. A
 * column comes out (MoveIn), stands hot (WaitHot) or frozen (Stone), goes back (MoveOut) and is
 * gone (Hide). Column builds and starts one, Blow freezes it, and Until steps the game until a
 * state is reached, so that heroes can be dropped at a chosen moment of the cycle. Where a test
 * calls Begin, it does so before building the column, so that the whole cycle runs at the chosen
 * frame rate. A block is 10 units long, from which the heights and distances in the tests follow.
 */
using Brondelix.Content;

/// Columns of clay: hot, blown cold, climbed, smashed, and gone again, with heroes on, under and beside them.
public class HotClay : RideTest
{
    /// <summary>
    /// The base constructor has run by now, so the ground and the first hero exist; this static
    /// setting is then in place before a test builds its column.
    /// </summary>
    public HotClay() => FriezeSettingGet.FriezeSettingParam = GroundBands.Settings();

    static LavaToStoneGroup Column(int blocks, float x, float y = 0, float way = Columns.Up, bool patient = false, bool cracked = false, float stone = 3)
    {
        // Put makes a copy of the template, so the group is looked up in the copy; it is activated
        // last, once always is set.
        var column = Put(Columns.Column(blocks, way, patient, cracked, stone), x, y).GetBelow<LavaToStoneGroup>();
        column.always = true;
        column.ActivateComponent();
        return column;
    }

    static void Blow(LavaToStoneGroup column) => column.statemachine.SendMessageToStateMachine(LavaToStoneGroupMessage.Stoned);

    static bool Is(LavaToStoneGroup column, string state) => column.statemachine.IsStateActive(state);

    /// <summary>
    /// Takes the body's position as the middle of the column: two blocks are 20 long, so a body at
    /// 10 gives a top of 20, and one at -10 a top of 0. This fits upright columns only, not those
    /// that come out of a wall.
    /// </summary>
    static float Top(LavaToStoneGroup column) => column.mainRigidbody2D.Position.Y + column.columnSizeY / 2;

    /// <summary>
    /// Returns whether the condition came true within the given seconds of game time. It is checked
    /// before each frame, so one that already holds costs no time, and once more at the end, so one
    /// that comes true in the last frame still counts. A condition may therefore contain checks of
    /// its own that must hold in each frame.
    /// </summary>
    bool Until(Func<bool> holds, float most)
    {
        for (float time = 0; time < most && !holds(); time += 1f / framesASecond) PassTime(1f / framesASecond);
        return holds();
    }

    /// All heroes are alive, stand on their feet, and are free to walk away.
    void AssertAllAreFree()
    {
        foreach (var each in party)
        {
            Assert.False(each.IsDead);
            // Compares names instead of a bool, so that a failure tells which state the hero is
            // stuck in.
            Assert.Equal(StateNames.NormalMovement, each.stateMachine.IsStateActive(StateNames.NormalMovement) ? StateNames.NormalMovement : each.stateMachine.GetLowestActiveStateTag());
            Assert.True(each.IsGrounded, $"{each.Name} hangs at {each.GetRigidPosition()}");
            // The lower bound catches heroes who were pushed into or through the ground at 0.
            Assert.InRange(each.GetRigidPosition().Y, -0.3f, 60);
            Assert.True(each.EnableInputs && !each.DisabledGravity && !each.GetPhysCol().IsTrigger);
        }
    }

    [Theory, InlineData(30), InlineData(144)]
    public void AColumnRisesByItsLengthAndSinksToTheSamePlace(int rate)
    {
        Begin(rate, 1);
        var column = Column(2, 50);
        // Six cycles in a row, so that a small error in each return would add up and exceed the
        // tolerance.
        for (int round = 0; round < 6; round++)
        {
            Assert.True(Until(() => Is(column, LavaToStoneGroupState.WaitHot), 3));
            Assert.Equal(20, Top(column), 0.6f);
            Assert.True(Until(() => Is(column, LavaToStoneGroupState.Hide), 5));
            Assert.Equal(0, Top(column), 0.6f);
            // Waits for the next rise to begin, so that the following round measures a new cycle.
            Assert.True(Until(() => Is(column, LavaToStoneGroupState.MoveIn), 3));
        }
    }

    [Fact]
    public void OnlyHotClayBites()
    {
        var column = Column(2, 50, patient: true);
        Wait(2.5f);
        Drop(43, 0);
        Hold(KeyCode.D, 0.5f);
        // The hero walks from 43 towards the column at 50 and must lose between 1 and 3 of his 100
        // life: he is hurt, but not again in each frame.
        Assert.InRange(hero.HealthManager.CurrentLife, 97, 99);
        Blow(column);
        Wait(1);
        // Read after the freeze, so that only what the cold column does to him counts in the
        // longer walk below.
        float life = hero.HealthManager.CurrentLife;
        Drop(43, 0);
        Hold(KeyCode.D, 1.5f);
        Assert.Equal(life, hero.HealthManager.CurrentLife);
    }

    [Theory, InlineData(0.15f, false), InlineData(0.4f, true)]
    public void AColumnCanBeFrozenOnlyOnceItHasComeOutFarEnough(float share, bool freezes)
    {
        var column = Column(2, 50);
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.MoveIn), 1));
        // The full way out is taken as 2 seconds, so a share of 0.15 means blowing after 0.3
        // seconds, and 0.4 after 0.8.
        Wait(2 * share);
        Blow(column);
        Assert.Equal(freezes, column.wasStoned);
        if (!freezes) return;
        float top = Top(column);
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.MoveOut), 5));
        Blow(column);                                           // it can be frozen only once each time it comes out
        // Going back takes as long as coming out did, 0.8 seconds for a share of 0.4, plus 0.2 to
        // spare; a second freeze would hold the column beyond that limit.
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.Hide), 2 * share + 0.2f));
        // The top was between the ground and the full 20 when frozen, which shows that the column
        // stopped on its way.
        Assert.True(top is > 1 and < 19 && Math.Abs(Top(column)) < 0.6f);
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void AColdColumnCarriesHeroesDownToTheGround(int rate, int heroes)
    {
        Begin(rate, heroes);
        var column = Column(2, 50, patient: true);
        PassTime(2.5f);
        Blow(column);
        PassTime(0.8f);
        Drop(50, 20.5f);
        PassTime(1);
        Assert.All(party, each => Assert.Equal(20, each.GetRigidPosition().Y, 0.3f));
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.MoveOut), 4));
        int inAir = 0, frames = 0;
        // Counts each hero in each frame while the column sinks, since feet may lose touch for a
        // moment as the ground moves away.
        PassTime(1.7f, () =>
        {
            frames++;
            foreach (var each in party)
                if (!each.IsGrounded) inAir++;
        });
        // Allows 5 percent, rounded down: at 30 frames a second 1.7 seconds are 51 frames, so one
        // hero may spend 2 of them in the air, and four heroes 10 between them.
        Assert.InRange(inAir, 0, frames * party.Count / 20);
        PassTime(0.6f);
        AssertAllAreFree();
        Assert.All(party, each => Assert.Equal(0, each.GetRigidPosition().Y, 0.3f));
        PassTime(6);                                            // the column rises again, with the heroes on top
        // The column is hot this time, so some burns are allowed, but no more than a fifth of a
        // full life.
        Assert.All(party, each => Assert.True(!each.IsDead && each.HealthManager.CurrentLife > 80));
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void AHeroHangingOnASinkingColumnComesFree(int rate)
    {
        Begin(rate, 1);
        var column = Column(2, 50, patient: true);
        PassTime(2.5f);
        Blow(column);
        // Waits for the very end of the frozen state, so that the column starts to sink while the
        // hero hangs on its corner.
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.Stone) && column.animationTime > 0.95f, 5));
        hero.SetPosition(new(43.4f, 17, 0));
        Press(KeyCode.D);
        Assert.True(Until(() => hero.stateMachine.IsStateActive(StateNames.GrabCorner), 0.2f));
        Release(KeyCode.D);
        PassTime(4);
        AssertAllAreFree();
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void AColumnThatComesDownOnHeroesCrushesNobody(int rate, int heroes)
    {
        Begin(rate, heroes);
        // Starts at 20 and comes down by its length of 20, so it reaches the ground and leaves no
        // room below it.
        var column = Column(2, 50, 20, Columns.Down);
        for (int round = 0; round < 2; round++)
        {
            Assert.True(Until(() => Is(column, LavaToStoneGroupState.MoveIn), 9));
            Drop(50, 0);
            PassTime(2.4f);
            // Being alive isn't enough: each hero must have been moved out to one side, more than
            // 4.5 units from the middle, and not down through the ground.
            Assert.All(party, each => Assert.True(!each.IsDead && MathF.Abs(each.GetRigidPosition().X - 50) > 4.5f && each.GetRigidPosition().Y > -0.3f, $"{each.Name} {each.GetRigidPosition()}"));
            PassTime(3.5f);
            AssertAllAreFree();
        }
    }

    /// While he strikes, a hero stays where he is, even as the column comes down.
    [Theory, InlineData(45), InlineData(48), InlineData(50), InlineData(52), InlineData(55)]
    public void AHeroFightingUnderAColumnIsntCrushed(float x)
    {
        var column = Column(2, 50, 20, Columns.Down);
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.MoveIn), 9));
        Drop(x, 0);
        // Strikes again every quarter of a second until the column is fully out, so that he is
        // busy whenever it reaches him.
        while (Is(column, LavaToStoneGroupState.MoveIn))
        {
            Hold(KeyCode.J, 0.1f);
            PassTime(0.15f);
        }
        PassTime(3);
        AssertAllAreFree();
        Assert.True(hero.HealthManager.CurrentLife > 80, $"{hero.HealthManager.CurrentLife}");
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void HeroesOnAPipeAreNeitherBurntNorLifted(int rate, int heroes)
    {
        Begin(rate, heroes);
        Put(Columns.Pipe(), 50, 32);
        var column = Column(3, 50, 32, Columns.Down);
        // Two units apart, four heroes land at 47, 49, 51 and 53, on the pipe's upper side at 42.
        Drop(50, 42.2f, apart: 2);
        PassTime(0.5f);
        // Life must be exactly 100, so even a single burn through the pipe fails.
        void Rest() => Assert.All(party, each => Assert.True(each.IsGrounded && MathF.Abs(each.GetRigidPosition().Y - 42) < 0.3f && each.HealthManager.CurrentLife == 100, $"{each.Name} {each.GetRigidPosition()} {each.HealthManager.CurrentLife}"));
        foreach (float share in new[] { 2, 0.3f, 0.9f })        // 2: the column is left alone; the others: it is frozen once this share of it has come out
        {
            Assert.True(Until(() => Is(column, LavaToStoneGroupState.MoveIn), 9));
            if (share < 1) Assert.True(Until(() => column.animationTime > share, 3));
            if (share < 1) Blow(column);
            // Rest is part of the condition, so it checks the heroes before each frame of the
            // cycle and not just at its end.
            Assert.True(Until(() => { Rest(); return Is(column, LavaToStoneGroupState.Hide); }, 12));
            Rest();
        }
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void AColumnThatLiftsHeroesToACeilingCrushesNobody(int rate, int heroes)
    {
        Begin(rate, heroes);
        Floor(40, 60, top: 26, thick: 2);                       // four units over the column's top
        var column = Column(2, 50);
        for (int round = 0; round < 2; round++)
        {
            Assert.True(Until(() => Is(column, LavaToStoneGroupState.MoveIn), 9));
            // Set down just as the column starts to rise, so that it lifts them from the ground.
            Drop(50, 0.1f);
            PassTime(5);
            // The upper bound lies just over the ceiling's upper side at 26, so heroes may end up
            // below or on top of the ceiling, but not be flung away.
            Assert.All(party, each => Assert.True(!each.IsDead && each.GetRigidPosition().Y is > -0.3f and < 27, $"{each.Name} {each.GetRigidPosition()} {each.IsDead}"));
            PassTime(2);
            AssertAllAreFree();
        }
    }

    [Theory, InlineData(Columns.Right, 1), InlineData(Columns.Left, -1)]
    public void AColdColumnOutOfAWallIsAShelf(float way, int side)
    {
        var column = Column(2, 50, 15, way, patient: true, stone: 6);
        Wait(2.5f);
        Blow(column);
        Wait(1);
        // The middles of the two blocks, measured from the wall. The column's axis is at 15 and
        // its upper side at 20.
        foreach (float along in new[] { 5, 15 })
        {
            Drop(50 + side * along, 20.4f);
            Wait(0.5f);
            Assert.True(hero.IsGrounded && MathF.Abs(At.Y - 20) < 0.2f, $"{At}");
        }
        // The corner to grab belongs at the free end, 20 units from the wall: at 70 for a column
        // to the right, at 30 for one to the left.
        Assert.Equal(new(50 + side * 20, 20), Scenes.FindFirst<CornerTrigger>().Transform.Position.Flat(), (a, b) => Vector2.Distance(a, b) < 0.2f);
        hero.SetPosition(new(50 + side * 21.4f, 17, 0));
        // Outside the free end, a hero who looks the way the column points has his back to it, so
        // he is turned round before he reaches for the corner.
        if (hero.GetSpriteDirection() == side) hero.FlipCharacter(true);
        Press(side > 0 ? KeyCode.A : KeyCode.D);
        Assert.True(GameLoop.RunUntil(() => hero.stateMachine.IsStateActive(StateNames.GrabCorner), 0.3));
        Release(side > 0 ? KeyCode.A : KeyCode.D);
        Wait(8);
        AssertAllAreFree();
    }

    [Fact]
    public void BlocksAboveASmashedOneFallASecondLater()
    {
        var column = Column(4, 50, patient: true, cracked: true, stone: 9);
        Wait(2.5f);
        Blow(column);
        Wait(1);
        var items = column.lavaToStoneItems;
        int Gone() => items.Count(each => !each.rend.Enabled);
        // Blocks count from the bottom: with the second one smashed, two are left above it and one
        // below.
        items[1].statemachine.SendMessageToStateMachine(LavaToStoneItemMessage.hit);
        Wait(0.1f);
        Assert.Equal((1, false), (Gone(), items[1].rend.Enabled));
        Wait(0.7f);
        // At 0.8 seconds the upper blocks still stand; by 1.3 seconds they must be gone, while the
        // lowest one stays.
        Assert.Equal(1, Gone());
        Wait(0.5f);
        Assert.Equal((3, true), (Gone(), items[0].rend.Enabled));
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.WaitHot), 15));
        // The next time the column is out and hot, it has all its blocks again.
        Assert.Equal(0, Gone());
    }

    [Fact]
    public void AColdWindKeepsAColumnFrozenUntilABlockIsSmashed()
    {
        var column = Column(4, 50, patient: true, stone: 3);
        // Blow isn't called in this test: the wind alone has to freeze the column.
        new SceneObject("Cold wind").With<KeepsCold>(k => k.columns = [column]);
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.Stone), 5));
        // Twice the stone time of 3 given above, so without the wind the column would have left
        // this state.
        Wait(6);
        Assert.True(Is(column, LavaToStoneGroupState.Stone));
        column.lavaToStoneItems[1].statemachine.SendMessageToStateMachine(LavaToStoneItemMessage.hit);
        Assert.True(Until(() => Is(column, LavaToStoneGroupState.Hide), 9));
    }

    [Theory, InlineData(true, 1), InlineData(false, 0)]
    public void OnlyCrackedBlocksBreakUnderAnyBlow(bool cracked, int broken)
    {
        var column = Column(1, 50, patient: true, cracked: cracked, stone: 9);
        Wait(2.5f);
        Blow(column);
        Wait(1);
        Drop(43, 0);
        // The column is cold by now, so he can walk up to it and strike without being burnt.
        Hold(KeyCode.D, 0.3f);
        Tap(KeyCode.J);
        Wait(0.5f);
        Assert.Equal(broken, column.lavaToStoneItems.Count(each => !each.rend.Enabled));
    }

    static void Hold(KeyCode key, float seconds) => Tap(key, seconds);
}
