using Brondelix.Content;
using Brondelix.Content.Puppets;

/// What each form does while it lasts.
public class CatAndPumpkin : GameTest
{
    const int Borrak = 2, Pellwin = 3;

    static PlayerControllerCustom Live => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];

    static void Become(int hero, int level = 0, string station = "Seekers")
    {
        GlobalParam.GlobalGameParam = null;                     // makes the scene load the game's settings and effects itself
        Scenes.Load("FightYard");
        GameLoop.RunFor(1);
        PlayerNetSpawner.ChangePlayerTo(Live, hero, false, true);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(hero == Borrak ? SkillType.powerUpBorrak : SkillType.powerUpPellwin, level);
        var guide = Scenes.FindFirst<YardGuide>();
        guide.GoTo(Array.IndexOf(guide.names, station));
        GameLoop.RunFor(1.5);
        Live.FightP.CurrentPowerUpRessource = 100;
        Press(KeyCode.I, 0.1);
        Assert.True(GameLoop.RunUntil(() => Live.isTransformation && !Live.TransformationManager.IsInTransitionTransform_In, 3));
        GameLoop.RunFor(0.15);
    }

    static void Press(KeyCode key, double seconds)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFor(seconds);
        Input.Keyboard.Release(key);
    }

    static Custom2DController Foe(float ahead) => EngineObject.Copy(Dummy.Make(), Live.GetPosition() + new Vector3(ahead, 0, 0), Quaternion.Identity).Get<Custom2DController>();

    static float Lost(Custom2DController who) => who.HealthManager.maxLife - who.HealthManager.CurrentLife;

    [Fact]
    public void TheAnimatorsHaveEveryStateOfATransformation()
    {
        foreach (var form in Brondelix.Content.Forms.All)
        {
            AssertKnows(HeroAnimator.For(form.Hero), "TransformIn", "TransformOut", "Idle", "Falling", "NoPowerUp", "Death");
            AssertKnows(FormAnimator.For(form), "TransformIn", "TransformOut", "Death");
        }

        static void AssertKnows(AnimatorGraph graph, params string[] states)
        {
            var known = graph.layers[0].states.ToDictionary(state => state.name, state => state.tag);
            Assert.All(states, state => Assert.Contains(state, known.Keys));
            Assert.Equal(("Transformation", "Death"), (known["TransformIn"], known["Death"]));
            foreach (string phase in new[] { "In", "Out" }) Assert.Contains(graph.parameters, each => each.name == "TransitionTransform" + phase);
        }
    }

    [Fact]
    public void TheCatRunsByItselfTurnsAtOnceAndStrikesAsItRuns()
    {
        Become(Pellwin);
        Assert.InRange(Live.RigidB2D.Velocity.X, 30, 45);
        Input.Keyboard.Press(KeyCode.A);
        GameLoop.RunFor(0.5);
        Assert.InRange(Live.RigidB2D.Velocity.X, -45, -30);
        Input.Keyboard.Release(KeyCode.A);
        var foe = Foe(-9);
        Press(KeyCode.J, 0.1);
        Assert.InRange(Live.RigidB2D.Velocity.X, -45, -25);
        GameLoop.RunFor(0.3);
        Assert.InRange(Lost(foe), 5, 10);
    }

    [Theory, InlineData(Borrak), InlineData(Pellwin)]
    public void ItJumpsAgainIfItsPlayerPressesJustBeforeItLands(int hero)
    {
        Become(hero);
        float floor = Live.GetPosition().Y;
        Press(KeyCode.Space, 0.1);
        Assert.True(GameLoop.RunUntil(() => Live.IsFalling && Live.GetPosition().Y < floor + (hero == Borrak ? 6 : 4), 2));
        Assert.False(Live.IsGrounded);
        Live.AvailableJumps = 0;
        Press(KeyCode.Space, 0.04);
        Assert.True(GameLoop.RunUntil(() => Live.IsJumping, 0.2));
    }

    /// As after a throw by a friend, when the cat strikes from another state than its run.
    [Fact]
    public void TheCatCanPressJumpWithItsStrikeInTheAir()
    {
        Become(Pellwin);
        Press(KeyCode.Space, 0.2);
        Live.AvailableJumps = 0;
        Input.Keyboard.Press(KeyCode.Space);
        Live.FightP.PerformAttack(false, false, false);
        GameLoop.RunFor(0.05);
        Assert.True(Live.stateMachine.IsStateActive(StateNames.Attack));
    }

    // Ledges and boughs on the main way are up to 10 units high.
    [Theory]
    [InlineData(Borrak), InlineData(Pellwin)]
    public void OneJumpTakesAFormOntoALedge(int hero)
    {
        Become(hero);
        float floor = Live.GetPosition().Y, top = floor;
        Input.Keyboard.Press(KeyCode.Space);
        for (int frame = 0; frame < 40; frame++)
        {
            GameLoop.RunFrame(1 / 60.0);
            top = MathF.Max(top, Live.GetPosition().Y);
        }
        Assert.InRange(top - floor, 11, 14.5f);
    }

    static void Block(Vector2 middle, Vector2 size)
    {
        var block = new SceneObject("Block") { Layer = Layers.Ground };
        block.Transform.Position = middle.WithZ(0);
        block.Add<BoxCollider>().size = size;
    }

    [Fact]
    public void TheCatTurnsAtEdgesUnlessThePlayerSteersOverThem()
    {
        Become(Pellwin);
        var deck = Live.GetPosition().Flat() + new Vector2(0, 40);
        Block(deck, new(50, 2));
        Block(deck + new Vector2(-20, 8), new(2, 16));
        Live.SetPosition((deck + new Vector2(0, 2)).WithZ(0));
        int turns = 0;
        for (int frame = 0, side = 0; frame < 4 * 60; frame++, side = Live.GetSpriteDirection() < 0 ? -1 : 1)
        {
            GameLoop.RunFrame(1 / 60.0);
            if (side != 0 && Live.GetSpriteDirection() != side) turns++;
        }
        Assert.True(Live.GetPosition().Y > deck.Y && turns is > 3 and < 12, $"{Live.GetPosition().Flat() - deck}, {turns} turns");
        Input.Keyboard.Press(KeyCode.D);
        Assert.True(GameLoop.RunUntil(() => Live.GetPosition().Y < deck.Y - 10, 3));
    }

    [Fact]
    public void ThePumpkinBouncesOffAWallOnceAndThenLeansAgainstIt()
    {
        Become(Borrak);
        Block(Live.GetPosition().Flat() + new Vector2(34, 20), new(2, 44));
        Input.Keyboard.Press(KeyCode.D);
        Assert.True(GameLoop.RunUntil(() => Live.RigidB2D.Velocity.X < -12, 3));
        Assert.Equal("Bounce", Live.Animator.State().Name);
        GameLoop.RunFor(1.5);
        Assert.InRange(Live.RigidB2D.Velocity.X, -3, 3);
    }

    [Fact]
    public void TheCatDashesOnceForEachPressAndRunsOn()
    {
        Become(Pellwin);
        GameLoop.RunFor(0.5);
        Input.Keyboard.Press(KeyCode.LeftShift);
        Assert.True(GameLoop.RunUntil(() => Live.stateMachine.IsStateActive(StateNames.Dash), 0.2f));
        Assert.True(GameLoop.RunUntil(() => Live.stateMachine.IsStateActive(StateNames.NormalMovement), 0.7f));
        GameLoop.RunFor(0.7);                                   // the held button starts no other dash
        Assert.True(Live.stateMachine.IsStateActive(StateNames.NormalMovement) && Live.RigidB2D.Velocity.X > 30, $"{Live.stateMachine.GetLowestActiveStateTag()} {Live.RigidB2D.Velocity}");
        Assert.Equal("Run", Live.Animator.State().Name);
    }

    [Theory]
    [InlineData(0, 3), InlineData(1, 5)]
    public void ThePumpkinHurtsWhoeverItTouchesAndNothingHurtsIt(int level, float damage)
    {
        Become(Borrak, level);
        var foe = Foe(14);
        float life = Live.HealthManager.CurrentLife;
        Input.Keyboard.Press(KeyCode.D);
        Assert.True(GameLoop.RunUntil(() => Lost(foe) > 0, 2));
        Assert.Equal(damage, Lost(foe), 0.1f);
        Assert.False(Live.Fight.CanReceiveDamages);
        Assert.Equal(life, Live.HealthManager.CurrentLife);
    }

    [Theory]
    [InlineData(1, 0), InlineData(2, 50)]
    public void TheSecondUpgradeSendsFiftySeedsFlyingWithinSixSeconds(int level, int seeds)
    {
        var seen = new HashSet<(SceneObject, int)>();
        Become(Borrak, level);
        for (int frame = 0; frame < 7 * 60; frame++)
        {
            GameLoop.RunFrame(1 / 60.0);
            foreach (var each in Scenes.FindAll<PrefabPool.PooledObject>())
                if (each.IsOnAndActive && each.model.Name == GiantPumpkin.FlyingSeed) seen.Add((each.Object, each.TimesHandedOut));
        }
        Assert.Equal(seeds, seen.Count);
    }

    [Theory]
    [InlineData(Borrak), InlineData(Pellwin)]
    public void ASlideCarriesAFormDownUnchanged(int hero)
    {
        Become(hero, station: "Slide");
        var (gravity, align) = (Live.customGravity, Live.alignToGroundSpeed);
        Live.SetPosition(Live.GetPosition() + new Vector3(58, 27, 0));
        Assert.True(GameLoop.RunUntil(() => Live.stateMachine.IsStateActive(StateNames.Slide), 3));
        float top = Live.GetPosition().Y;
        Assert.True(GameLoop.RunUntil(() => Live.stateMachine.IsStateActive(StateNames.NormalMovement), 6));
        Assert.True(Live.isTransformation && Live.GetPosition().Y < top - 10);
        Assert.Equal((gravity, align, false), (Live.customGravity, Live.alignToGroundSpeed, Live.Slide));
    }

    [Fact]
    public void ATransformationNeedsAFullGaugeAndANewPress()
    {
        Become(Borrak);
        var forms = Live.TransformationManager;
        Input.Keyboard.Press(KeyCode.I);
        GameLoop.RunFor(4);
        float left = forms.OilLeft;
        Live.GoOutOfTransformation();
        GameLoop.RunFor(0.6);
        Assert.Equal(100 * left, Live.FightP.CurrentPowerUpRessource, 1.5f);          // the oil that is left becomes power again
        Live.FightP.CurrentPowerUpRessource = 100;
        GameLoop.RunFor(0.5);
        Assert.False(forms.IsTransformedOrChanging);
        Input.Keyboard.Release(KeyCode.I);
        Live.FightP.CurrentPowerUpRessource = 98;
        GameLoop.RunFor(0.1);
        Press(KeyCode.I, 0.1);
        Assert.Equal((false, "NoPowerUp"), (forms.IsTransformedOrChanging, Live.Animator.IsInTransition() ? Live.Animator.NextState().Name : Live.Animator.State().Name));
    }
}
