using Brondelix.Content;
using static Brondelix.Content.SoulRoom;

/// The room under the roots, played with the keyboard.
public class UnderworldTests : PlayTest
{
    static readonly float Floor = LevelPart.World(0, 0).Y;

    static PlayerControllerCustom Hero => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];
    static SoulReferences Soul => Hero.underworldSoul;
    static Vector2 At => Hero.GetRigidPosition() - new Vector2(0, Floor);

    static void Enter(int hero = 0)
    {
        GlobalParam.GlobalGameParam = null;                     // makes the scene load the game's settings and effects itself
        Scenes.Load("SoulRoom");
        Wait(1);
        for (int i = 0; i < hero; i++)
        {
            Hold(0.05f, KeyCode.E);
            Wait(1);
        }
    }

    static void Hold(float seconds, params KeyCode[] keys)
    {
        foreach (var key in keys) Input.Keyboard.Press(key);
        Wait(seconds);
        foreach (var key in keys) Input.Keyboard.Release(key);
    }

    static void Put(float x, float y)
    {
        var feet = LevelPart.World(x, y);
        Hero.TeleportSoulPlayerTo(feet + new Vector2(0, 17), feet);
        PlayerCamera.singleton.SetPosition(feet.WithZ(PlayerCamera.singleton.GetPosition().Z));
    }

    static void HangOnWeb()
    {
        Put(PondX + 18, 0);
        Until(() => Soul.isElasticJumping);
        Wait(0.6f);
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void EachHeroHasOneLightThatShootsAndSlingsHimOntoTheLedge(int hero)
    {
        Enter(hero);
        Assert.Same(Soul, Assert.Single(Scenes.FindAll<SoulReferences>()));
        Assert.Same(Soul.spritePerPlayer[hero], Soul.spriteRend.sprite);
        Assert.Equal(0, At.Y, 0.1f);
        Assert.InRange(Soul.rigid.Position.Y - Hero.GetRigidPosition().Y, 16, 19.5f);

        var dummy = Scenes.FindAll<DummyMachine>().MinBy(each => each.Transform.Position.X).Get<HealthManager>();
        Put(1, 0);
        Hold(1.6f, KeyCode.J, KeyCode.D, KeyCode.S);
        Assert.Equal(1, At.X, 1f);
        Assert.True(dummy.CurrentLifeRatio < 1);
        Until(() => !Hero.IsAnimatorStateWithTagActive("Shoot"), 0.5f);
        Assert.DoesNotContain(Scenes.FindAll<LaserWithInput>(), ribbon => ribbon.IsOnAndActive);

        HangOnWeb();
        Input.Keyboard.Press(KeyCode.S);
        Hold(0.9f, KeyCode.Space);
        Hold(0.1f, KeyCode.S);
        Input.Keyboard.Press(KeyCode.D);
        Until(() => Hero.IsGrounded);
        Assert.Equal(LedgeHeight, At.Y, 1f);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void ASettingDecidesWhetherShootingStopsTheHero(bool stands)
    {
        Enter();
        UnderworldSoulParam.singleton.stopMovingWhenShooting = stands;
        Put(1, 0);
        Hold(0.8f, KeyCode.J, KeyCode.D);
        Assert.Equal(stands, At.X < 2);
        Assert.True(Hero.IsAnimatorStateWithTagActive("Shoot"));
    }

    [Fact]
    public void OnlyTheLightIsHurtAndItGoesWithItsHero()
    {
        Enter();
        Put(ClawsX, 0);
        Wait(1.2f);
        Assert.Equal(1, Hero.HealthManager.CurrentLifeRatio);
        Hold(0.6f, KeyCode.Space);
        Assert.Equal(92, Hero.HealthManager.CurrentLife);

        Wait(1.5f);
        HangOnWeb();
        Hold(0.3f, KeyCode.S);
        Input.Keyboard.Press(KeyCode.Space);
        Until(() => Soul.isPullingElastic);
        Hero.HealthManager.SetLifeTo(0);
        Input.Keyboard.Release(KeyCode.Space);
        Wait(2.2f);
        Assert.Empty(Scenes.FindAll<SoulReferences>());
        Assert.False(PlayerCamera.singleton.AlwaysCenterOffset);
        Hold(0.1f, KeyCode.Space);
        Until(() => PlayerNetSpawner.SpawnedPlayers is [PlayerControllerCustom { IsDead: false } next] && next.underworldSoul != null);

        Wait(4);                                                // until the new hero is no longer protected
        float life = Hero.HealthManager.CurrentLife;
        Put(ClawsX, 0);
        Wait(1.2f);
        Assert.Equal(life, Hero.HealthManager.CurrentLife);
    }

    [Theory, InlineData(0), InlineData(3)]
    public void FriendsCanLiftEachOtherUnlessOneHasJustComeBack(float shelter)
    {
        Enter();
        PlayerNetSpawner.BringInHeroFor(1);
        Wait(4);
        var friend = (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[1];
        PlayerNetSpawner.ChangePlayerTo(friend, friend.UniquePlayerPrefabID, friend.GetRigidPosition(), shelter, 0, -1, -1, true, false);
        Wait(0.5f);
        friend = (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[1];
        friend.SetPosition(Hero.GetPosition() + new Vector3(2.5f * Hero.Facing, 0, 0));
        Hold(0.1f, KeyCode.L);
        Wait(0.6f);
        Assert.Equal(shelter == 0, friend.stateMachine.IsStateActive(StateNames.Grabbed));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void ASlackOrCancelledPullSlingsNobody(bool callsOff)
    {
        Enter();
        HangOnWeb();
        if (callsOff) Input.Keyboard.Press(KeyCode.S);
        Input.Keyboard.Press(KeyCode.Space);
        Wait(0.5f);
        Assert.True(Soul.isPullingElastic);
        if (callsOff) Hold(0.1f, KeyCode.L);
        Input.Keyboard.Release(KeyCode.Space);
        Wait(0.6f);
        Assert.True(Soul.isElasticJumping && !Soul.isPullingElastic && At.Y < 0, $"he is at {At}");
    }

    [Fact]
    public void OppositeKeysTurnTheAimRoundAtOnce()
    {
        Enter();
        Hold(0.3f, KeyCode.D);
        Hold(0.3f, KeyCode.A);
        Assert.True(Soul.lastShootingDir.X < -0.9f);
    }

    [Fact]
    public void AWarmLightCarriesTheHeroAndTheNextOneUntilItShrinks()
    {
        Enter(2);
        Put(BellsX + 4, 10);
        Wait(1.5f);
        Assert.True(At.Y > 14 && Soul.gliding, $"he is at {At}");
        Hold(0.05f, KeyCode.E);
        Wait(0.6f);
        Assert.Equal(1, Soul.glidingRatio);
        Assert.Equal(2.2f, Soul.Transform.Child(0).LocalScale.X, 0.01f);
        Input.Keyboard.Press(KeyCode.D);
        Until(() => At.X > ShoreX + 10);
        Input.Keyboard.Release(KeyCode.D);
        Until(() => Hero.IsGrounded, 8);
        Assert.True(At.Y >= ShoreHeight - 0.5f && !Soul.gliding && Hero.UseGravityInertia, $"he is at {At}");
        Assert.Equal(1, Soul.Transform.Child(0).LocalScale.X, 0.01f);
    }

    [Fact]
    public void APodCarriesTheLightAndTheHeroBelowIt()
    {
        Enter();
        var pod = Scenes.FindFirst<Shuttle>().Transform;
        Until(() => pod.Position.X > PierX + 20, 12);
        Until(() => pod.Position.X < PierX + 9.1f, 12);
        Put(pod.Position.X, ShoreHeight - 1);
        Until(() => At.X > FarPierX - 12, 6);
        Assert.True(Soul.isElasticJumping);
    }

    [Fact]
    public void TheCarpThrowsAHeroBackToTheBankHeCameFrom()
    {
        Enter();
        foreach (var (bank, height, over) in new[] { (PondX - 4, 0f, 1), (LedgeX + 4, LedgeHeight, -1) })
        {
            Put(bank, height);
            Until(() => Hero.IsGrounded);
            Put(bank + over * 16, -9);             // under the web
            Until(() => At.Y < -12);
            Until(() => Hero.IsGrounded && At.Y > height - 1);
            Assert.Equal(bank, At.X, 6f);
        }
    }

    [Fact]
    public void AHookHoldsEveryLightWithItsHeroBelow()
    {
        Enter();
        var hook = new SceneObject("Hook").Add<SetSoulPosOn>();
        hook.Transform.Position = new(10, Floor + 30, 0);
        Wait(0.5f);
        Assert.True(Vector2.Distance(new(10, 15), At) < 1.5f && SpecialRules.IsRuleActive(SpecialRules.RuleType.CanSpawnInTheAir), $"he is at {At}");
        hook.Enabled = false;
        Assert.False(SpecialRules.IsRuleActive(SpecialRules.RuleType.CanSpawnInTheAir));
        Until(() => Hero.IsGrounded);
    }

    [Fact]
    public void ASledgeNeverStopsAndJumpsHigherForAHeldButton()
    {
        Enter();
        var sledge = SceneBuilding.Place("Sledge", -30, Floor + 1).OnLayer(Layers.Enemy).With<RigidBody>(b => (b.GravityScale, b.Frozen) = (8, Freeze.Rotation)).With<CircleCollider>(c => c.radius = 1)
            .With<CollidingEnumerator>(e => (e.mask, e.onCollision, e.needToBePlayerOrControlled, e.testRootObject) = (LayerMask.Of(Layers.Ground), true, false, false))
            .With<SoulSlider>(s => (s.jumpVector, s.jumpAction, s.groundCheckEnumerator) = (new(0, 150), ActionId.Jump, s.Get<CollidingEnumerator>())).Get<SoulSlider>();
        float Leap(float held)
        {
            Until(() => sledge.isGrounded);
            Hold(held, KeyCode.Space);
            Until(() => !sledge.isJumping);
            Until(() => sledge.rigid.Velocity.Y < 0);
            return sledge.rigid.Position.Y - Floor - 1;
        }
        float tapped = Leap(0.02f);
        Assert.InRange(tapped, 1, Leap(0.4f) / 1.5f);
        Assert.InRange(sledge.rigid.Velocity.X, 8, 10);
    }

    /// Two players press random buttons on their pads. One of these buttons changes the hero.
    [Fact]
    public void RandomPressesNeverPartAHeroFromHisLight()
    {
        PadElement[] buttons = [PadElement.DpadLeft, PadElement.DpadRight, PadElement.DpadRight, PadElement.DpadDown, PadElement.DpadUp, PadElement.South, PadElement.South,
            PadElement.West, PadElement.East, PadElement.RightStickButton, PadElement.RightShoulder];
        Pad[] pads = [new("one"), new("two")];
        foreach (var pad in pads) Input.Plug(pad);
        PlayerNetSpawner.hardwareController[1].SetActive(true);
        Enter();
        var guide = Scenes.FindFirst<YardGuide>();
        for (int round = 0; round < int.Parse(Environment.GetEnvironmentVariable("BRONDELIX_SOAK") ?? "3"); round++)
        {
            guide.GoTo(2 + round % 3);
            for (int press = 0; press < 60; press++)
            {
                var (pad, button) = (pads[press % 2], buttons[Dice.Shared.Int(0, buttons.Length)]);
                pad.Press(button);
                Wait(Dice.Shared.Float(0.02f, 0.2f));
                if (Dice.Shared.Int(0, 3) > 0 || button == PadElement.RightShoulder) pad.Release(button);        // a held shoulder button would make the player leave
            }
            foreach (var pad in pads)
                foreach (var button in buttons) pad.Release(button);
            Wait(0.7f);
            guide.GoTo(0);
            Wait(2.2f);                                         // until the last light has shrunk
            Until(() => PlayerNetSpawner.SpawnedPlayers.TrueForAll(hero => hero.IsGrounded));
            Wait(1);
            Assert.Equal(2, Scenes.FindAll<SoulReferences>().Count());
            Assert.All(PlayerNetSpawner.SpawnedPlayers.Cast<PlayerControllerCustom>(), hero =>
            {
                Assert.Equal((true, false, true, Freeze.Rotation, 1f), (hero.IsGrounded, hero.IsJumping, hero.EnableInputs, hero.RigidB2D.Frozen, hero.gravityBonusRatio));
                Assert.InRange(Vector2.Distance(hero.underworldSoul.rigid.Position, hero.GetRigidPosition()), 15, 20);
                hero.HealthManager.SetFullLife();
            });
        }
    }

    [Fact]
    public void ASwappedInHeroReturnsWithHisLight()
    {
        Enter(hero: 1);
        Hold(0.05f, KeyCode.Q);
        Wait(1);
        Put(ClawsX - 7, 0.5f);
        Wait(1);
        Hero.Death(null);
        Wait(2.1f);
        Hold(0.05f, KeyCode.Space);
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, 3));
        Assert.Equal(1, Hero.UniquePlayerPrefabID);
        Assert.Equal(At.X, Soul.rigid.Position.X, 0.5f);
    }
}
