/// The gallery as it was built, with all its drawings and effects.
public class GalleryRides : GameTest
{
    /// <summary>
    /// Looked up anew at each use; it needs at least one spawned player, which is why the
    /// constructor waits for one before any test runs.
    /// </summary>
    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];

    public GalleryRides()
    {
        GlobalParam.GlobalGameParam = null;                     // makes the scene load the game's settings and effects itself
        Scenes.Load("GalleryOfThings");
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, 5));
        GameLoop.RunFor(1.5);
    }

    /// <summary>
    /// Puts the hero one unit above the first T in the scene, shifted sideways by aside and at
    /// depth 0, so that he falls onto it.
    /// </summary>
    static T DropOn<T>(float aside = 0) where T : Component
    {
        var thing = Scenes.FindFirst<T>();
        Hero.SetPosition((thing.Transform.Position.Flat() + new Vector2(aside, 1)).WithZ(0));
        return thing;
    }

    [Fact]
    public void BrushwoodBlocksTheWayUntilTheSecondBlow()
    {
        var block = Scenes.FindAll<DestructibleGPE>().First(each => each.Name == "Brushwood");
        float x = block.Transform.Position.X;
        Hero.SetPosition(block.Transform.Position with { X = x - 8, Z = 0 });
        // Three walks against two blows: he must still be short of x after 0 and 1 blows, and past
        // it after 2.
        for (int blows = 0; blows <= 2; blows++)
        {
            Hold(KeyCode.D, 1);
            Assert.Equal(blows == 2, Hero.GetPosition().X > x);
            Hold(KeyCode.J, 0.05);
            GameLoop.RunFor(0.8);
        }
    }

    [Fact]
    public void AThrownCrateHurtsTheBeetleAndBreaks()
    {
        var crate = Scenes.FindAll<Grabbable>().First(each => each.Name == "Crate");
        Hero.SetPosition(Hero.GetPosition() with { X = crate.Transform.Position.X - 4 });
        for (int presses = 0; presses < 2; presses++)
        {
            GameLoop.RunFor(0.8);
            Hold(KeyCode.L, 0.05);
        }
        GameLoop.RunFor(1.6);
        // First never returns null here and crate isn't assigned again, so this holds only because
        // the engine's == treats a destroyed object as null.
        Assert.True(crate == null);
        Assert.Contains(Scenes.FindAll<DummyMachine>(), beetle => beetle.Get<HealthManager>().CurrentLifeRatio < 1);
    }

    static void Hold(KeyCode key, double seconds)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFor(seconds);
        Input.Keyboard.Release(key);
    }

    [Fact]
    public void EveryRideWorksAndSounds()
    {
        var fired = new HashSet<string>();
        // Listens before the first ride starts, because the names are checked only at the end; a
        // set ignores repeats, and order doesn't matter.
        Audio.EventFired += (name, _, _) => fired.Add(name);

        var ferry = DropOn<PlatformMoverActivable>();
        GameLoop.RunFor(5);
        // Compares the hero, not the ferry, with the target, which shows that he was carried
        // along.
        Assert.Equal(ferry.target.Position.X, Hero.GetPosition().X, 1f);
        DropOn<UnstablePlatform>(aside: 9);
        GameLoop.RunFor(3);
        DropOn<FallWarning>();
        GameLoop.RunFor(6.5);
        DropOn<BouncingPlatform>();
        GameLoop.RunFor(1);

        string[] wanted = ["Rope_Creak", "Pulley_Run", "Pulley_Stop", "Bough_Tip", "Bough_Rest", "Twig_Creak", "Twig_Break", "Grow_Again", "Spring_Bounce"];
        Assert.All(wanted, name => Assert.Contains(name, fired));
    }
}
