using Brondelix.Content.Puppets;
using static PlayerAttackSetType;

/// Which blow a press gives, and what follows or ends it.
public class Strikes : HeroTest
{
    readonly List<string> blows = new();

    public Strikes()
    {
        Floor(-300, 300);
        EventManager.AddListener(CustomMessage.PlayerAttack, _ => blows.Add(Fight.CurrentAttack.Name));
        Wait(1.5f);
    }

    PlayerFight Fight => hero.FightP;
    bool Is(string state) => hero.stateMachine.IsStateActive(state);

    static void Strike(float thenWait = 0.23f)
    {
        Tap(KeyCode.J);
        Wait(thenWait);
    }

    void Lift()
    {
        hero.SetPosition(new(0, 40, 0));
        Wait(0.1f);
    }

    [Fact]
    public void PressesInTimeMakeAComboAndAPauseRestartsIt()
    {
        for (int i = 0; i < 3; i++) Strike(0.15f);
        Wait(2);
        Strike(0.6f);
        Strike(1.5f);
        Strike();
        Assert.Equal(["Stand1", "Stand2", "Stand3", "Stand1", "Stand2", "Stand1"], blows);
    }

    [Fact]
    public void ABlowInTheAirDoesNotRestartACombo()
    {
        Strike();
        Tap(KeyCode.Space, 0.15f);
        Strike(0.9f);
        Strike();
        Assert.Equal(["Stand1", "Air1", "Stand2"], blows);
    }

    [Theory]
    [InlineData(KeyCode.D, false, "Moving"), InlineData(KeyCode.W, false, "Up"), InlineData(KeyCode.S, false, "Stand1")]
    [InlineData(KeyCode.D, true, "Air1"), InlineData(KeyCode.S, true, "Crush")]
    public void StickAndFootingChooseTheBlow(KeyCode stick, bool inAir, string blow)
    {
        if (inAir) Lift();
        Press(stick);
        Strike();
        Assert.Equal([blow], blows);
    }

    [Fact]
    public void HeTurnsToTheStickAtOnce()
    {
        Press(KeyCode.A);
        Tap(KeyCode.J);
        Assert.Equal(-1, hero.GetSpriteDirection());
    }

    [Theory]
    [InlineData("standing"), InlineData("run"), InlineData("blow"), InlineData("blow at a run"), InlineData("blow in the air")]
    public void ABlowGoesTheWayOfTheLastTap(string after)
    {
        List<string> wrong = [];
        foreach (float before in new[] { 0, 0.1f, 0.25f })
            foreach (float held in new[] { 0.04f, 0.1f, 0.3f })
                foreach (float pause in new[] { 0, 0.04f, 0.15f, 0.7f })
                {
                    float way = -hero.GetSpriteDirection();
                    var (ahead, back) = way < 0 ? (KeyCode.D, KeyCode.A) : (KeyCode.A, KeyCode.D);
                    if (after.EndsWith("air")) Lift();
                    if (after.EndsWith("run")) Press(ahead);
                    if (after.EndsWith("run")) Wait(0.6f);
                    if (after.StartsWith("blow")) Strike(0);
                    Release(ahead);
                    Wait(before);
                    Tap(back, held);
                    Wait(pause);
                    blows.Clear();
                    Strike(0);
                    GameLoop.RunUntil(() => blows.Count > 0, 0.6f, 1 / 60.0);
                    float struck = hero.GetSpriteDirection();
                    hero.SetPosition(default);
                    Wait(1.2f);
                    if (struck != way || hero.GetSpriteDirection() != way) wrong.Add($"{before}, {held}, {pause}");
                }
        Assert.True(wrong.Count == 0, $"{wrong.Count} went wrong: {string.Join("; ", wrong)}");
    }

    [Fact]
    public void ATurnTakenBackBeforeTheBlowIsNotMade()
    {
        Tap(KeyCode.A, 0.02f);
        Tap(KeyCode.D, 0.04f);
        Strike();
        Assert.Equal(1, hero.GetSpriteDirection());
    }

    [Theory]
    [InlineData(false, -1), InlineData(true, 1)]
    public void ATapInABlowTurnsHimAfterItUnlessItIsTakenBack(bool takenBack, float way)
    {
        Fight.ForceAttack(3, (int)Stand);
        Tap(KeyCode.A, 0.1f);
        if (takenBack) Tap(KeyCode.D, 0.1f);
        Assert.Equal(1, hero.GetSpriteDirection());
        Wait(1.5f);
        Assert.Equal(way, hero.GetSpriteDirection());
    }

    [Theory]
    [InlineData(0, false), InlineData(0, true), InlineData(3, false)]
    public void APressIsLostOnlyDuringTheLastBlowOfACombo(int place, bool upward)
    {
        Fight.ForceAttack(place, (int)(upward ? Up : Stand));
        Wait(0.1f);
        Strike(1);
        Assert.Equal(place == 3 ? 1 : 2, blows.Count);
    }

    [Fact]
    public void AHeldButtonKeepsStrikingWithTheAutoComboOption()
    {
        SaveManager.GetSavedData().optionsGameValues.autoCombo = true;
        Tap(KeyCode.J, 0.8f);
        Assert.Equal(["Stand1", "Stand2", "Stand3"], blows);
    }

    [Theory]
    [InlineData(KeyCode.Space, StateNames.NormalMovement), InlineData(KeyCode.LeftShift, StateNames.Dash)]
    public void AJumpOrDashInterruptsABlowAtAnyMoment(KeyCode key, string then)
    {
        for (int frames = 1; frames < 30; frames++)
        {
            Tap(KeyCode.J, frames / 60f);
            Tap(key);
            Assert.True(Is(then) && (hero.IsJumping || then == StateNames.Dash) && Fight.CanAttack && hero.EnableInputs, $"after {frames} frames");
            Assert.False(Fight.attackColliders.attackCol.Enabled);
            hero.SetPosition(default);
            Wait(2);
        }
    }

    /// When players press two buttons together, the second press may come a few frames after the first.
    [Theory, InlineData(0, false), InlineData(1, false), InlineData(2, false), InlineData(4, false), InlineData(3, true), InlineData(0, false, KeyCode.K)]
    public void AJumpPressedTogetherWithABlowIsAsHighAsAnyOther(int framesLater, bool isStriking, KeyCode blow = KeyCode.J)
    {
        if (isStriking) Strike(0.1f);
        Assert.InRange(HeightOfJumpWithBlow(framesLater, blow), 11, 12.3f);
    }

    /// Presses jump and, some frames later, a blow; with a negative number, the blow comes first. Returns how many units the hero rises.
    float HeightOfJumpWithBlow(int framesLater, KeyCode blow = KeyCode.J)
    {
        float from = At.Y, highest = from;
        Press(framesLater < 0 ? blow : KeyCode.Space);
        if (framesLater != 0) Wait(MathF.Abs(framesLater) / 60);
        Press(framesLater < 0 ? KeyCode.Space : blow);
        for (int frame = 0; frame < 40; frame++)
        {
            Wait(1 / 60f);
            highest = MathF.Max(highest, At.Y);
        }
        return highest - from;
    }

    // The hero jumps off a wall that he only touches if the stick points away from it, even if he has no jump left for the air.
    [Theory, InlineData("the air", 0), InlineData("a dive", -1), InlineData("a wall", 2), InlineData("a touched wall", 0), InlineData("a touched wall", -1)]
    [InlineData("a dash", 2), InlineData("a throw", 0), InlineData("a throw", 1)]
    public void ABlowPressedTogetherWithAJumpDoesNotEndIt(string outOf, int framesLater)
    {
        if (outOf.Contains("wall"))
        {
            Floor(9, 11, 80, 79);
            Press(KeyCode.D);
        }
        if (outOf == "a dash") Tap(KeyCode.LeftShift, 0.05, 0.15);
        else if (outOf == "a throw")
        {
            hero.stateMachine.TransitionTo(StateNames.Thrown, Vector2.UnitY);
            Wait(0.6f);
        }
        else Tap(KeyCode.Space, 0.2, 0.1);
        if (outOf == "a dive") Press(KeyCode.S);
        if (outOf == "a wall") GameLoop.RunUntil(() => Is(StateNames.StickOnWall), 2);
        if (outOf == "a touched wall")
        {
            Tap(KeyCode.Space, 0.2, 0.05);
            Release(KeyCode.D);
            Press(KeyCode.A);
        }
        Assert.InRange(HeightOfJumpWithBlow(framesLater), 7, 13.5f);
    }

    [Fact]
    public void ABlowPressedInADashOrJustBeforeALandingComesAfterIt()
    {
        Tap(KeyCode.LeftShift, 0.2f);
        Strike(2);
        hero.SetPosition(new(0, 0.9f, 0));
        hero.IsGrounded = false;
        Fight.ForceAttack(0, (int)Air);
        Wait(0.04f);
        Strike(0.3f);
        Assert.Equal(3, blows.Count);
    }

    [Theory]
    [InlineData(KeyCode.J, 0), InlineData(KeyCode.J, 0.1f), InlineData(KeyCode.J, 0.2f), InlineData(KeyCode.LeftShift, 0.1f), InlineData(KeyCode.LeftShift, 0.25f)]
    [InlineData(KeyCode.K, 0.1f), InlineData(KeyCode.K, 0.5f)]  // a second tap doesn't count: hard blows take long
    public void ASpecialBlowTappedDuringABlowOrADashComesOnceAfterIt(KeyCode first, float pause)
    {
        Tap(first, then: pause);
        Tap(KeyCode.K, then: 3);
        Assert.Equal(first == KeyCode.J ? ["Stand1", "Special"] : ["Special"], blows);
    }

    [Theory]
    [InlineData(KeyCode.J, 2), InlineData(KeyCode.Space, 1), InlineData(KeyCode.LeftShift, 1)]
    public void ASpecialBlowThatWaitsIsForgottenWhenThePlayerPressesSomethingElse(KeyCode next, int strikes)
    {
        Tap(KeyCode.J, then: 0.03);
        Tap(KeyCode.K, then: 0.03);
        Tap(next, then: 2);
        Assert.Equal(strikes, blows.Count);
        Assert.DoesNotContain("Special", blows);
    }

    /// In the air, heroes have no special blow.
    [Theory, InlineData(false, "Special"), InlineData(true, "Air1")]
    public void OfTwoTapsDuringADashTheLastOneThatCanBeDoneCounts(bool inAir, string blow)
    {
        if (inAir) Lift();
        Tap(KeyCode.LeftShift, then: 0.05);
        Tap(KeyCode.J, then: 0.03);
        Tap(KeyCode.K, then: 1);
        Assert.Equal([blow], blows);
    }

    [Theory, InlineData(0.05f), InlineData(0.15f)]
    public void ThreeQuickTapsEndWithASpecialBlow(float pause)
    {
        Tap(KeyCode.J, then: pause);
        Tap(KeyCode.J, then: pause);
        Tap(KeyCode.K, then: 3);
        Assert.Equal(["Stand1", "Stand2", "Special"], blows);
    }

    [Fact]
    public void ASpecialBlowEndsAComboThatAHeldButtonKeepsGoing()
    {
        SaveManager.GetSavedData().optionsGameValues.autoCombo = true;
        Press(KeyCode.J);
        Wait(0.45f);
        Tap(KeyCode.K, then: 3);
        Assert.Equal(["Stand1", "Stand2", "Special"], blows);
    }

    [Theory]
    [InlineData(KeyCode.J, KeyCode.K, true), InlineData(KeyCode.LeftShift, KeyCode.K, true), InlineData(KeyCode.LeftShift, KeyCode.K, false), InlineData(KeyCode.LeftShift, KeyCode.J, false)]
    public void ABlowThatWaitsIsForgottenWhenASceneBegins(KeyCode first, KeyCode next, bool isLed)
    {
        Tap(first, then: 0.05);
        Tap(next, then: 0.05);
        if (isLed) hero.stateMachine.TransitionTo(StateNames.Puppet);
        else hero.BlockInputs(this);
        Wait(isLed ? 0.1 : 1);
        if (isLed) hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        else hero.UnblockInputs(this);
        Wait(1);
        Assert.Equal(first == KeyCode.J ? ["Stand1"] : [], blows);
    }

    [Fact]
    public void AHeldDashButtonInterruptsNoBlow()
    {
        Press(KeyCode.LeftShift);
        Wait(1);
        Strike();
        Assert.True(Is(StateNames.Attack));
    }

    [Fact]
    public void ADivePressedDuringTheLastKickFollowsIt()
    {
        Lift();
        Strike(0.3f);
        Strike(0.12f);
        Press(KeyCode.S);
        Strike(0.04f);
        Release(KeyCode.S);
        Wait(0.4f);
        Assert.Equal(["Air1", "Air2", "Crush"], blows);
    }

    [Fact]
    public void EachJumpAllowsOneCrush()
    {
        Lift();
        Press(KeyCode.S);
        Strike(0.1f);
        hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        Fight.EffectiveReadyForNextAttack(true);
        Strike(3);
        Lift();
        Strike();
        Assert.Equal(["Crush", "Air1", "Crush"], blows);
    }

    [Theory]
    [InlineData(0.05f, Blow.WindUpTime), InlineData(0.7f, 0.7f), InlineData(7, 7)]
    public void ASpecialBlowComesOnceWhenItsHeldButtonIsReleased(float held, float comes)
    {
        float began = Clock.Now;
        Press(KeyCode.K);
        Assert.False(GameLoop.RunUntil(() => Fight.attackColliders.attackCol.Enabled, held, 1 / 60.0));
        Release(KeyCode.K);
        Assert.True(GameLoop.RunUntil(() => Fight.attackColliders.attackCol.Enabled, 1, 1 / 60.0));
        Assert.InRange(Clock.Now - began, comes, comes + 0.15f);
        Wait(0.4f);
        Assert.True(Is(StateNames.Attack));
        Wait(0.3f);
        Strike();
        Assert.Equal(["Special", "Stand1"], blows);
    }

    [Fact]
    public void TheButtonHeldAgainDuringASpecialBlowWindsUpTheNext()
    {
        Tap(KeyCode.K);
        Wait(0.6f);
        Press(KeyCode.K);
        Wait(1);
        Assert.Equal(["Special", "Special"], blows);
    }

    [Theory]
    [InlineData(KeyCode.Space), InlineData(KeyCode.LeftShift)]
    public void AnInterruptedSpecialBlowIsLost(KeyCode key)
    {
        Press(KeyCode.K);
        Wait(1);
        Tap(key);
        Release(KeyCode.K);
        Assert.False(GameLoop.RunUntil(() => Fight.attackColliders.attackCol.Enabled, 2, 1 / 60.0));
        Assert.True(hero.IsAnimatorStateWithNameActive("Idle"));
    }

    [Fact]
    public void AChildDoesNotStrike()
    {
        PlayerNetSpawner.hardwareController[0].playerSubTypeIndex = PlayerSubType.Child;
        Strike();
        Assert.Empty(blows);
    }

    public static TheoryData<string> Heroes => [.. Cast.Heroes];

    /// A blow that ends only by its time-out has a faulty clip.
    [Theory]
    [MemberData(nameof(Heroes))]
    public void EveryBlowOpensItsColliderAndEndsWithItsClip(string name)
    {
        var striker = Make(name, new(100, 0, 0));
        var fight = striker.FightP;
        Wait(1.5f);
        float gravity = striker.customGravity;
        foreach (var blow in Blow.All)
        {
            striker.SetPosition(new(100, blow.IsAirborne ? 30 : blow.Set == Crush ? 3 : 0, 0));
            Wait(0.1f);
            fight.ForceAttack(blow.IndexInSet, (int)blow.Set);
            var (attack, began, opened) = (fight.CurrentPlayerAttack, Clock.Now, false);
            for (; striker.stateMachine.IsStateActive(StateNames.Attack); Wait(1 / 60f)) opened |= fight.attackColliders.attackCol.Enabled;
            float timeOut = attack.duration * attack.maxAttackDurationRatio;
            Assert.True(opened && Clock.Now - began >= attack.duration && Clock.Now - began < timeOut, $"{blow.Name} took {Clock.Now - began} s, opened: {opened}");
            Assert.Equal((gravity, true, true), (striker.customGravity, striker.EnableInputs, fight.CanAttack));
            Wait(1.5f);
        }
    }

    [Fact]
    public void AHeroRemovedDuringAComboCanStrikeInHisNextLife()
    {
        Strike(0);
        hero.Object.Active = false;
        hero.Object.Active = true;
        Wait(1);
        Strike();
        Assert.Equal(["Stand1", "Stand1"], blows);
    }

    [Theory]
    [InlineData(true, 32, 100), InlineData(false, 30, 30)]
    public void HisGaugeFillsOnlyOnceHeHasLearnedHisPower(bool learned, float later, float atMost)
    {
        if (learned) SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpYestin, 0);
        var fight = Make("Yestin").FightP;
        fight.CurrentPowerUpRessource = 30;
        Wait(2);
        Assert.Equal(later, fight.CurrentPowerUpRessource, 0.1f);
        fight.AddPowerUpPoint(999);
        Assert.Equal(atMost, fight.CurrentPowerUpRessource);
    }

    /// Heroes can learn to fill their gauge faster.
    [Theory, InlineData(20, 80), InlineData(-20, 30)]
    public void AnUpgradedGaugeFillsFasterButCostsTheSame(float points, float left)
    {
        hero.FightP.powerUpNeedsSkill = false;
        hero.FightP.UpdatePowerUnlock();
        (hero.FightP.PowerUpGain, hero.FightP.CurrentPowerUpRessource) = (1.5f, 50);
        hero.FightP.AddPowerUpPoint(points);
        Assert.Equal(left, hero.FightP.CurrentPowerUpRessource);
    }
}
