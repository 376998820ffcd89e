using Xunit.Abstractions;
using static Brondelix.Engine.PadElement;

/// Players at four pads and the keyboard join, leave, are beaten, change heroes and lose their pads at random.
/// ROSTER_MINUTES sets how long, ROSTER_SEED the random numbers.
public class RandomPlay(ITestOutputHelper output) : RosterTest
{
    const float Tick = 0.1f;
    const float LongestWithout = 30;            // seconds that a player who keeps pressing may have neither a hero nor a soul

    static readonly PadElement[] buttons = [South, South, South, DpadLeft, DpadRight, DpadRight, West, East, LeftShoulder, RightShoulder];

    static readonly KeyCode[] keys = [KeyCode.Space, KeyCode.Space, KeyCode.A, KeyCode.D, KeyCode.J, KeyCode.Backspace, KeyCode.E];

    readonly Dice dice = new(Setting("ROSTER_SEED", 7));
    readonly float[] without = new float[4], leavingTime = new float[4];

    static int Setting(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out int value) ? value : usual;

    [Fact]
    public void NoSlotIsStuckNoHeroIsThereTwiceAndMemoryStaysFlat()
    {
        int deaths = 0, arrivals = 0, reloads = 0, ticks = (int)(Setting("ROSTER_MINUTES", 2) * 60 / Tick);
        EventManager.AddListener(CustomMessage.PlayerDead, _ => deaths++);
        EventManager.AddListener(CustomMessage.PlayerSpawned, hero => arrivals += hero is null ? 0 : 1);
        EventManager.AddListener(CustomMessage.BeforeSceneLoading, _ => reloads++);
        long early = 0;
        for (int tick = 0; tick < ticks; tick++)
        {
            for (int player = 0; player < 4; player++) Act(player);
            foreach (var key in keys) Input.Keyboard.Release(key);
            if (tick / 300 % 2 == 0 && dice.Chance(0.5f)) Input.Keyboard.Press(keys[dice.Int(0, keys.Length)]);         // the keyboard rests now and then
            if (PauseManager.IsPaused) PlayerUI.Current.PauseUnPause();
            Wait(Tick);
            Check(tick * Tick);
            if (tick == ticks / 4) early = MemoryInUse();
        }
        long late = MemoryInUse();
        output.WriteLine($"{arrivals} arrivals, {deaths} deaths, {reloads} reloads; {early >> 10} KB after a quarter, {late >> 10} KB at the end");
        Assert.True(deaths > 5 && arrivals > 20);
        Assert.InRange(late - early, long.MinValue, 8 << 20);
    }

    // Frees unused assets first, or they would count until the next frame, with everything that they refer to.
    static long MemoryInUse()
    {
        Resources.FreeUnused();
        return GC.GetTotalMemory(true);
    }

    void Act(int player)
    {
        var pad = pads[player];
        if (dice.Chance(pad.IsConnected ? 0.002f : 0.012f))
        {
            if (pad.IsConnected) Input.Unplug(pad);
            else Input.Plug(pad);
        }
        if (Lives(player) && dice.Chance(0.01f)) Beat(player);
        if (!pad.IsConnected || (leavingTime[player] -= Tick) > 0) return;
        foreach (var button in buttons) pad.Release(button);
        if (dice.Chance(0.003f))
        {
            leavingTime[player] = 2.3f;
            pad.Press(RightShoulder);
        }
        else if (dice.Chance(0.5f)) pad.Press(buttons[dice.Int(0, buttons.Length)]);
    }

    void Check(float time)
    {
        var inLevel = Scenes.FindAll<PlayerControllerCustom>().Where(hero => !hero.IsDead && !hero.Invisible).ToArray();
        Assert.Equal(Living.Select(hero => hero.UniquePlayerPrefabID).Order(), inLevel.Select(hero => hero.UniquePlayerPrefabID).Distinct().Order());
        Assert.Equal(inLevel.Length, Living.Count);
        Assert.All(Living, hero => Assert.False(PlayerNetSpawner.isPlayerAvailable(hero.UniquePlayerPrefabID)));
        Assert.All(PlayerNetSpawner.DeadSouls, soul => Assert.Equal(0, LifeOf(soul.HeroIndex)));
        Assert.InRange(PlayerNetSpawner.ActiveHardwareCount, 1, 4);
        foreach (var slot in PlayerNetSpawner.hardwareController)
        {
            bool hasNothingToTake = Living.Count > 0 && PlayerNetSpawner.ChooseAvailablePlayerId() == -1 && (slot.IsJoining || slot.respawnInfo.deadSoul != null);
            var hands = slot.Player.Devices.FindAll(static device => device is Keyboard or Pad);
            Assert.True(!slot.activated || PlayerNetSpawner.GetHardWarePlayerCount() == 1 || slot.devicesAtHand.LastSteeringDevice is null || hands.Count < 2, $"Slot {slot.index} holds {hands.Count} at {time} s");
            bool waits = slot.activated && hands.Exists(static device => device is Pad) && !slot.HasLivingCharacter && !hasNothingToTake;
            without[slot.index] = waits ? without[slot.index] + Tick : 0;
            Assert.True(without[slot.index] < LongestWithout, $"Slot {slot.index} is stuck at {time} s");
        }
    }
}
