/// The gallery's places that only one of the heroes can use. Whatever happens to the hero there, the player gets control back.
public class HeroPlaces : GameTest
{
    /// <summary>
    /// These go into playerprefabIndex, which picks the hero the first player starts with.
    /// </summary>
    const int Rasko = 0, Yestin = 1, Borrak = 2;

    /// <summary>
    /// Read anew at each use, so after a change of hero it gives the player as he is then. Open
    /// must come first, as there is nobody at index 0 before a player has spawned.
    /// </summary>
    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];

    static void Open(int hero)
    {
        // Set before the scene loads, so that the first player spawns as this hero; the half
        // second at the end gives him time to appear.
        PlayerNetSpawner.hardwareController[0].playerprefabIndex = hero;
        GlobalParam.GlobalGameParam = null;         // makes the scene load the game's settings and effects itself
        Scenes.Load("GalleryOfThings");
        GameLoop.RunFor(0.5);
    }

    static void StandAt(Component place, float beside = -4)
    {
        // The height comes from the level and not from the place, so a place that hangs higher
        // does not lift the hero. A negative `beside` puts him to the left.
        Hero.SetPosition(new(place.Transform.Position.X + beside, Brondelix.Content.LevelPart.World(0, 0.1f).Y, 0));
        Assert.True(GameLoop.RunUntil(() => PlayerCamera.IsInCamera(Hero.GetPosition()), 20));
        GameLoop.RunFor(1.2);
    }

    /// <summary>
    /// The game advances in steps of 1/rate seconds while the key is down: a tap of 0.06 seconds is
    /// 1.8 steps at a rate of 30, and 8.64 at 144.
    /// </summary>
    static void Hold(KeyCode key, double seconds, int rate = 60)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFor(seconds, 1.0 / rate);
        Input.Keyboard.Release(key);
    }

    /// <summary>
    /// The flags could all be right while the hero is stuck, so he must also walk more than 4 units
    /// to the left in half a second. He needs free ground there, and stands elsewhere afterwards.
    /// </summary>
    static void AssertIsHimself()
    {
        Assert.True(Hero.EnableInputs && Hero.GetDamageReceiverActivated() && ((PlayerControllerCustom)Hero).FightP.canBeGrabbed && !Hero.isTransformation);
        float x = Hero.GetPosition().X;
        Hold(KeyCode.A, 0.5);
        Assert.True(Hero.GetPosition().X < x - 4);
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void ThePoleIsABridgeUntilItsHeroStrikes(int rate)
    {
        Open(Rasko);
        var can = Scenes.FindAll<RaskoSpecificTrigger>()[0];
        StandAt(can);
        Hold(KeyCode.L, 0.06, rate);
        Assert.True(GameLoop.RunUntil(can.IsActivated, 3, 1.0 / rate));
        float ground = Hero.GetPosition().Y;
        Hold(KeyCode.D, 1.6, rate);
        // He started 4 units to the left of the can, so he has walked at least 19 units. The
        // unchanged height then shows that the platform carried him.
        Assert.InRange(Hero.GetPosition().X - can.Transform.Position.X, 15, 45);
        Assert.Equal(ground, Hero.GetPosition().Y, 0.5f);
        Hold(KeyCode.J, 0.06, rate);
        GameLoop.RunFor(1.2, 1.0 / rate);
        Assert.True(!can.IsActivated() && !can.rkPlatform.Active && Hero.GetPosition().Y < ground - 5);
    }

    [Fact]
    public void AThrownHalfMendsTheCan()
    {
        Open(Rasko);
        var parts = Scenes.FindFirst<RaskoGPE_TwoParts>();
        StandAt(parts.toSnap, -3);
        Hold(KeyCode.L, 0.06);
        GameLoop.RunFor(1);
        Hold(KeyCode.L, 0.06);
        GameLoop.RunFor(2);
        // The two parts switch themselves off and hand over to toEnable, which the next tap of L
        // must activate.
        Assert.True(parts.toEnable.Enabled && !parts.Enabled);
        StandAt(parts, -4);
        Hold(KeyCode.L, 0.06);
        Assert.True(GameLoop.RunUntil(parts.toEnable.IsActivated, 3));
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void TheSwallowRingsTheBellAtWhichItIsAimed(int rate)
    {
        Open(Yestin);
        var stand = Scenes.FindFirst<YestinSpecificTrigger>();
        var bell = Scenes.FindAll<ClipActivable>().First(each => each.Name == "DozingBell");
        StandAt(stand);
        Hold(KeyCode.L, 0.06, rate);
        GameLoop.RunFor(1.2, 1.0 / rate);
        // Aims 2.5 units below the bell's position. With the bell 10 to the right of the spawn
        // point and 12.5 above it, the direction is (10, 10).
        float wanted = Angles.OfDirection(bell.Transform.Position.Flat() - new Vector2(0, 2.5f) - stand.toThrowSpawnPos.Position.Flat());
        Input.Keyboard.Press(KeyCode.D);
        // Holding D lowers the angle, so the wait ends at the first step at or below the wanted
        // one; a lower rate can overshoot further.
        Assert.True(GameLoop.RunUntil(() => stand.angle <= wanted, 3, 1.0 / rate));
        Input.Keyboard.Release(KeyCode.D);
        Hold(KeyCode.L, 0.06, rate);
        Assert.True(GameLoop.RunUntil(() => bell.IsActivated, 2, 1.0 / rate));
        GameLoop.RunFor(1);
        AssertIsHimself();
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void TheBarrelMakesBorrakRiseAndTheCrestLetsYestinFly(int rate)
    {
        Open(Borrak);
        var barrel = Scenes.FindFirst<BorrakSpecificTrigger>();
        StandAt(barrel, -5);
        float ground = Hero.GetPosition().Y;
        Hold(KeyCode.L, 0.06, rate);
        Assert.True(GameLoop.RunUntil(() => Hero.isTransformation && Hero.GetPosition().Y > ground + 15, 8, 1.0 / rate));
        Hold(KeyCode.J, 0.06, rate);
        GameLoop.RunFor(3, 1.0 / rate);
        AssertIsHimself();
        Assert.Equal(0, ((PlayerControllerCustom)Hero).TransformationManager.TransformationIndex);
    }

    [Fact]
    public void ThePoleStaysForTheNextHeroAndCanBePlantedAgain()
    {
        Open(Rasko);
        var can = Scenes.FindAll<RaskoSpecificTrigger>()[0];
        StandAt(can);
        Hold(KeyCode.L, 0.06);
        Assert.True(GameLoop.RunUntil(can.IsActivated, 3));
        Hold(KeyCode.E, 0.06);
        GameLoop.RunFor(2);
        Assert.True(Hero.IsPlayerPrefabType(PlayerPrefabType.Yestin) && can.rkPlatform.Active);
        // The same key takes the platform away further down, but must leave it standing while the
        // player is Yestin.
        Hold(KeyCode.J, 0.06);
        GameLoop.RunFor(1);
        Assert.True(can.rkPlatform.Active);

        Hold(KeyCode.Q, 0.06);
        GameLoop.RunFor(2);
        Hold(KeyCode.J, 0.06);
        GameLoop.RunFor(1.5);
        Assert.False(can.rkPlatform.Active);
        StandAt(can);
        Hold(KeyCode.L, 0.06);
        // Planting takes a moment. If the can were activated right after the tap, that would be
        // left over from the first planting.
        Assert.False(can.IsActivated());
        Assert.True(GameLoop.RunUntil(can.IsActivated, 3));
        AssertIsHimself();
    }
}
