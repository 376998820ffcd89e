using Brondelix.Content;

/// The roster's yard, with a pad for each of four players. The first player has already joined.
public abstract class RosterTest : PlayTest
{
    protected const int Rasko = 0, Yestin = 1, Borrak = 2, Pellwin = 3;
    protected static readonly float Floor = LevelPart.World(0, 0).Y;

    protected readonly Pad[] pads;

    protected RosterTest(int padCount = 4)
    {
        GlobalParam.LoadAll();
        pads = [.. Enumerable.Range(0, padCount).Select(i => new Pad("pad " + i))];
        foreach (var pad in pads) Input.Plug(pad);
        Scenes.Load("Roster");
        Wait(1);
    }

    protected static ReadOnlyView<Custom2DController> Living => PlayerNetSpawner.SpawnedPlayers;
    protected static HardwareControllerAndInfo Slot(int player) => PlayerNetSpawner.hardwareController[player];
    protected static PlayerControllerCustom HeroOf(int player) => Slot(player).spawnedPlayer as PlayerControllerCustom;
    protected static float LifeOf(int hero) => PlayerNetSpawner.availablePlayers[hero].spawningInfo.lastLifeRatio;
    protected static bool Lives(int player) => Slot(player).HasLivingCharacter;

    protected static long BytesOf(float seconds)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        Wait(seconds);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    protected void Tap(int player, PadElement button) => Tap(pads[player], button, then: 0.05);

    /// Presses twice: once to join, and once to take the hero on offer.
    protected void Join(params int[] players)
    {
        foreach (int player in players)
        {
            Tap(player, PadElement.South);
            Tap(player, PadElement.South);
        }
    }

    protected static void Put(int player, float x, float y = 0.2f)
    {
        HeroOf(player).SetPosition(new(x, Floor + y, 0));
        HeroOf(player).RigidB2D.Velocity = Vector2.Zero;
    }

    protected static bool Hangs(int player) => HeroOf(player).stateMachine.IsStateActive(StateNames.GrabCorner);

    /// Lets the hero fall past a handhold from the right and catch it. The moving platform is switched off, or he might land on it.
    protected static void Catch(int player, SceneObject handhold, float x)
    {
        Scenes.FindFirst<Shuttle>().Object.Active = false;
        EngineObject.Copy(handhold, new Vector3(x, Floor, 0), Quaternion.Identity);
        Put(player, x + 1.3f, -2);
        if (HeroOf(player).GetSpriteDirection() > 0) HeroOf(player).FlipCharacter(true);
        Until(() => Hangs(player), 1);
    }

    protected static void Beat(int player) => HeroOf(player).HealthManager.SetLifeTo(0);

    /// The player is beaten, waits, and takes the next free hero.
    protected void GoOnWithNext(int player)
    {
        Beat(player);
        Wait(2.1f);
        Tap(player, PadElement.South);
        Until(() => Lives(player));
    }

    protected static void AssertApart(float units)
    {
        float[] places = [.. Living.Select(hero => hero.GetPosition().X).Order()];
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First >= units, string.Join(", ", places)));
    }
}
