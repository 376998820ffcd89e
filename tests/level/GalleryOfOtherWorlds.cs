/// A new player tries out the gallery's things from two worlds: the embers and the glasshouse.
public class GalleryOfOtherWorlds : GameTest
{
    static PlayerControllerCustom Hero => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];
    static Vector2 At => Hero.GetRigidPosition();

    readonly float ground;

    public GalleryOfOtherWorlds()
    {
        GlobalParam.GlobalGameParam = null;                     // makes the scene load the game's settings and effects itself
        Scenes.Load("GalleryOfThings");
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, 5));
        GameLoop.RunFor(1.5);
        ground = At.Y;
    }

    void StandBefore(Component thing, float away)
    {
        Hero.SetPosition(new(thing.Transform.Position.X - away, ground + 0.2f, 0));
        PlayerCamera.singleton.SetPosition(At.WithZ(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(0.5);
    }

    static void Hold(KeyCode key, double seconds, double rest = 0)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFor(seconds);
        Input.Keyboard.Release(key);
        GameLoop.RunFor(rest);
    }

    static Holdable TakeLeaf(GalleryOfOtherWorlds at)
    {
        var leaf = Scenes.FindFirst<LavaToStoneFan>().holdable;
        at.StandBefore(leaf, 2);
        Hold(KeyCode.L, 0.1, 1.2);
        Assert.True(leaf.Hold && leaf.targetContr == Hero);
        return leaf;
    }

    [Fact]
    public void WavingTheLeafMakesAColumnThatCanBeClimbed()
    {
        TakeLeaf(this);
        var column = Scenes.FindFirst<LavaToStoneGroup>();
        StandBefore(column, 14);
        Hold(KeyCode.A, 0.05, 0.5);
        Hold(KeyCode.D, 0.05);
        Hold(KeyCode.O, 0.1, 1);                                // waves the leaf while the hero is still turning to the column
        Assert.True(column.wasStoned);
        Input.Keyboard.Press(KeyCode.D);
        for (int jump = 0; jump < 5 && At.Y < ground + 21; jump++) Hold(KeyCode.Space, 0.25, 0.15);
        Assert.True(GameLoop.RunUntil(() => At.X > column.Transform.Position.X - 4, 1) && At.Y > ground + 20);
        Input.Keyboard.Release(KeyCode.D);
        Hero.SetPosition(new(column.Transform.Position.X, ground + 21, 0));
        Hero.RigidB2D.Velocity = Vector2.Zero;
        GameLoop.RunFor(0.6);
        Assert.True(Hero.IsGrounded && MathF.Abs(At.Y - ground - 20) < 0.3f, $"{At.Y - ground}");
        Assert.True(GameLoop.RunUntil(() => column.isMoveOut, 12));
        GameLoop.RunFor(0.7);
        Assert.True(PlayerNetSpawner.ChangePlayerTo(Hero, 2, false, false));        // another hero takes his place, and goes down with the column
        Assert.True(GameLoop.RunUntil(() => column.statemachine.IsStateActive(LavaToStoneGroupState.Hide), 3));
        GameLoop.RunFor(0.3);
        Assert.True(Hero.IsGrounded && MathF.Abs(At.Y - ground) < 0.3f, $"{At.Y - ground}");
    }

    [Fact]
    public void AColdColumnLeadsOntoItsPipe()
    {
        var column = Scenes.FindFirst<HidesBlocksInPipe>().column;
        StandBefore(column, 8);
        Assert.True(GameLoop.RunUntil(() => column.statemachine.IsStateActive(LavaToStoneGroupState.WaitHot), 9));
        column.statemachine.SendMessageToStateMachine(LavaToStoneGroupMessage.Stoned);
        GameLoop.RunFor(0.4);
        Input.Keyboard.Press(KeyCode.D);
        for (int jump = 0; jump < 8 && At.Y < ground + 40; jump++) Hold(KeyCode.Space, 0.25, 0.12);
        GameLoop.RunUntil(() => At.X > column.Transform.Position.X - 3, 1);
        Input.Keyboard.Release(KeyCode.D);
        GameLoop.RunFor(1);
        Assert.True(Hero.IsGrounded && MathF.Abs(At.Y - ground - 40) < 0.3f, $"{At - column.Transform.Position.Flat()} {At.Y - ground} {column.statemachine.IsStateActive(LavaToStoneGroupState.Stone)}");
    }

    [Fact]
    public void SlugsAndTheBushFreezeForThreeSeconds()
    {
        TakeLeaf(this);
        var slug = Scenes.FindAll<LavaMonsterBehavior>()[0];
        Hero.SetPosition(slug.Transform.Position + new Vector3(-9, 0.3f, 0));
        PlayerCamera.singleton.SetPosition(At.WithZ(PlayerCamera.singleton.GetPosition().Z));
        if (Hero.GetSpriteDirection() < 0) Hero.FlipCharacter(true);
        GameLoop.RunFor(0.1);
        Hold(KeyCode.O, 0.1, 0.3);
        Assert.False(slug.Enabled);
        var ice = slug.Transform.Position.Flat();
        Hero.SetPosition((ice + new Vector2(0, 5)).WithZ(0));
        GameLoop.RunFor(0.8);
        Assert.True(Hero.IsGrounded && MathF.Abs(At.Y - ice.Y - 3) < 0.8f, $"{At - ice}");
        GameLoop.RunFor(3);
        Assert.True(slug.Enabled && Hero.IsGrounded && At.Y < ground - 6.5f);

        var bush = Scenes.FindAll<SpearBush>().OrderBy(each => each.Transform.Position.X).Last();
        StandBefore(bush, 9);
        Hold(KeyCode.O, 0.1, 0.4);
        Assert.False(bush.Enabled);
        float life = Hero.HealthManager.CurrentLife;
        GameLoop.RunFor(2);
        Assert.Equal(life, Hero.HealthManager.CurrentLife);
        GameLoop.RunFor(1.5);
        Assert.True(bush.Enabled);
    }

    [Fact]
    public void AColdGuardForgetsHisCapAndTheNextHeroKeepsTheLeaf()
    {
        var leaf = TakeLeaf(this);
        Assert.True(PlayerNetSpawner.ChangePlayerTo(Hero, 3, false, false));
        GameLoop.RunFor(1.3);
        Assert.Equal((3, true), (Hero.UniquePlayerPrefabID, leaf.targetContr == Hero));
        var guard = EngineObject.Copy(Brondelix.Content.Creatures.Of("Guard"), new Vector3(At.X + 8 * Hero.GetSpriteDirection(), ground + 0.2f, 0), Quaternion.Identity).Get<AI2DController>();
        GameLoop.RunFor(0.3);
        Hold(KeyCode.O, 0.1, 0.3);
        Assert.True(guard.Frozen);
        var stands = guard.GetRigidPosition();
        GameLoop.RunFor(1.5);
        Assert.InRange(Vector2.Distance(stands, guard.GetRigidPosition()), 0, 0.3f);
        for (int blow = 0; blow < 3; blow++) Hold(KeyCode.J, 0.1, 0.2);
        Assert.True(guard.Frozen && guard.HealthManager.CurrentLifeRatio < 0.5f);
        GameLoop.RunFor(3);
        Assert.Equal((false, false), (guard.Frozen, guard.stateMachine.IsStateActive(StateNames.Puppet)));
    }

    [Fact]
    public void AStruckKnobSendsOutADrawerToStandOn()
    {
        var drawer = Scenes.FindAll<PlatformMover>().First(each => each.Name == "Box");
        StandBefore(drawer, 4);
        Hold(KeyCode.W, 0.05);
        Input.Keyboard.Press(KeyCode.W);
        Hold(KeyCode.J, 0.05, 0.3);
        Input.Keyboard.Release(KeyCode.W);
        GameLoop.RunFor(0.4);
        Hold(KeyCode.Space, 0.4, 0.9);
        Assert.True(Hero.IsGrounded && MathF.Abs(At.Y - ground - 9) < 0.3f, $"{At.Y - ground}");
        GameLoop.RunFor(4);
        Assert.True(Hero.IsGrounded && At.Y < ground + 0.3f && !Hero.IsDead, $"{At.Y - ground} {Hero.stateMachine.GetLowestActiveStateTag()} {At.X - drawer.Transform.Position.X}");
    }

    [Fact]
    public void OneDrawerAfterTheOtherLeadsOntoTheCabinet()
    {
        var drawer = Scenes.FindAll<PlatformMover>().First(each => each.Name == "Box");
        StandBefore(drawer, 4);
        foreach (float high in new[] { 9, 18 })
        {
            Input.Keyboard.Press(KeyCode.W);
            GameLoop.RunFor(0.05);
            Hold(KeyCode.J, 0.05, 0.4);
            Input.Keyboard.Release(KeyCode.W);
            Hold(KeyCode.Space, 0.35, 0.6);
            Assert.True(Hero.IsGrounded && MathF.Abs(At.Y - ground - high) < 0.3f, $"{high}: {At.Y - ground}");
        }
        Input.Keyboard.Press(KeyCode.D);
        Hold(KeyCode.Space, 0.35, 0.5);
        Input.Keyboard.Release(KeyCode.D);
        GameLoop.RunFor(0.5);
        Assert.True(Hero.IsGrounded && MathF.Abs(At.Y - ground - 27) < 0.3f, $"{At.Y - ground}");
    }

    [Fact]
    public void TheHardStampersHurtAndTheSoftOneMakesPeace()
    {
        var stampers = Scenes.FindAll<CrushTrap>().Where(each => each.Transform.Parent.Object.Name == "Stamper").OrderBy(each => each.Transform.Position.X).ToArray();
        static bool IsPeace() => SpecialRules.IsRuleActive(SpecialRules.RuleType.EnemiesPasivity);
        StandBefore(stampers[^1], 0);
        GameLoop.RunFor(1.7);
        Assert.Equal((100, true), (Hero.HealthManager.CurrentLife, IsPeace()));
        StandBefore(stampers[0], 0);
        GameLoop.RunFor(1.7);
        Assert.Equal(88, Hero.HealthManager.CurrentLife);
        StandBefore(stampers[0], 20);
        GameLoop.RunFor(8);
        Assert.False(IsPeace());
    }

    [Theory, InlineData("Beetle"), InlineData("Wasp"), InlineData("Guard")]
    public void FoesGoByPostToo(string kind)
    {
        var tube = Scenes.FindFirst<PostTube>();
        StandBefore(tube, 30);
        var foe = EngineObject.Copy(Brondelix.Content.Creatures.Of(kind), tube.Transform.Position + new Vector3(0, -3, 0), Quaternion.Identity).Get<AI2DController>();
        Assert.True(GameLoop.RunUntil(() => tube.Carries(foe), 3));
        Assert.True(GameLoop.RunUntil(() => !tube.Carries(foe), 3));
        Assert.True(foe.GetRigidPosition().Y > ground + 25 && foe.EnableInputs && !foe.DisabledGravity && !foe.GetPhysCol().IsTrigger && !foe.stateMachine.IsStateActive(StateNames.Puppet));
    }

    public static TheoryData<int, string> Interruptions => new() { { 30, "another" }, { 60, "another" }, { 144, "another" }, { 60, "lantern" }, { 60, "beaten" } };

    [Theory, MemberData(nameof(Interruptions))]
    public void HeroesCanChangeOrTurnBackInsideATube(int rate, string what)
    {
        var tube = Scenes.FindFirst<PostTube>();
        StandBefore(tube, 12);
        Input.Keyboard.Press(KeyCode.D);
        Assert.True(GameLoop.RunUntil(() => tube.CarriedCount == 1, 2));
        Input.Keyboard.Release(KeyCode.D);
        void Pass(float seconds) => GameLoop.RunFrames((int)(seconds * rate), 1.0 / rate);
        Pass(0.4f);
        Assert.Equal(1, tube.CarriedCount);
        var before = Hero;
        if (what == "another") Assert.True(PlayerNetSpawner.ChangePlayerTo(Hero, 2, false, false));
        if (what == "beaten") Hero.Death(null);
        if (what == "lantern")
        {
            PlayerUI.Current.EffectivePausePlayerUI(false, false);
            PlayerUI.Current.RestartButtonDown();
            Pass(5);
        }
        Pass(3.5f);
        if (what == "beaten") Hold(KeyCode.Space, 0.1);
        Pass(2.5f);
        Assert.Equal(what == "another", Hero != before && At.Y > ground + 20);
        Assert.True(Hero.IsGrounded && Hero.EnableInputs && !Hero.DisabledGravity && !Hero.HollywoodMode && !Hero.GetPhysCol().IsTrigger && Hero.stateMachine.IsStateActive(StateNames.NormalMovement),
            $"{At} {Hero.stateMachine.GetLowestActiveStateTag()} {Hero.IsGrounded} {Hero.EnableInputs}");
    }
}
