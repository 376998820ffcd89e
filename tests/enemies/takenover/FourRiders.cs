using Xunit.Abstractions;
using static Brondelix.Engine.PadElement;

/// Four players get on and off beasts at random, even under a low roof, while they and their beasts are hit, beaten, changed, unplugged and removed.
/// RIDERS_MINUTES sets how long they play, RIDERS_SEED what they do.
public class FourRiders(ITestOutputHelper output) : TakeOverTest
{
    const float Tick = 0.1f;
    const float LongestWithoutCharacter = 30;                   // seconds that a player who keeps pressing may be without a hero or beast while a hero is free
    const float LongestLost = 1;                                // seconds for which a hero may be hidden without a beast, or a beast obey without a hero

    static readonly string[] kinds = ["hound", "hound", "porter", "wingedbeetle"];
    static readonly PadElement[] buttons = [East, East, East, South, South, West, North, RightShoulder, LeftShoulder, DpadUp, DpadDown];

    readonly Dice dice = new(Setting("RIDERS_SEED", 13));        // with this seed, heroes ride under the low roof, and their own hidden bodies get into it
    readonly Dictionary<Custom2DController, float> secondsLost = new();
    readonly float[] without = new float[4];
    int rides, ends;

    static int Setting(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out int value) ? value : usual;

    [Fact]
    public void NoHeroBeastOrSlotGetsStuck()
    {
        Join(1, 2, 3);
        var roof = new SceneObject("Roof") { Layer = Layers.Ground };
        roof.Transform.Position = new(-40, Floor + 8.6f, 0);
        roof.Add<BoxCollider>().size = new(30, 2);
        EventManager.AddListener(CustomMessage.StartOfControlNPC, _ => rides++);
        EventManager.AddListener(CustomMessage.EndOfControlNPC, _ => ends++);
        int ticks = (int)(Setting("RIDERS_MINUTES", 2) * 60 / Tick);
        for (int tick = 0; tick < ticks; tick++)
        {
            if (tick % 20 == 0) SendBeast();
            for (int player = 0; player < 4; player++) Act(player);
            if (PauseManager.IsPaused) PlayerUI.Current.PauseUnPause();
            Wait(Tick);
            Check(tick * Tick);
        }
        output.WriteLine($"{rides} rides, {ends} ended");
        Assert.True(rides > ticks / 100 && rides - ends < 8);
    }

    // Makes sure that there is always a beast to ride.
    void SendBeast()
    {
        if (PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers.Count > 3 || Living.Count == 0) return;
        var foe = Spawn(Math.Clamp(Living[0].GetPosition().X + dice.Int(-8, 9), -90, 30), Kind(kinds[dice.Int(0, kinds.Length)]));
        Wait(0.1f);
        foe.HealthManager.SetLifeTo(0);
    }

    void Act(int player)
    {
        var pad = pads[player];
        if (dice.Chance(pad.IsConnected ? 0.001f : 0.02f))
        {
            if (pad.IsConnected) Input.Unplug(pad);
            else Input.Plug(pad);
        }
        if (Slot(player).spawnedPlayer.Is(out var character)) MakeTrouble(character);
        if (!pad.IsConnected) return;
        foreach (var button in buttons) pad.Release(button);
        if (dice.Chance(0.6f)) pad.Press(buttons[dice.Int(0, buttons.Length)]);
        if (dice.Chance(0.1f)) pad.Set(LeftStickX, dice.Int(-1, 2));
        // turns back anybody who runs too far away from the hounds, or into the fire
        if (character != null && character.GetPosition().X is < -90 or > 30) pad.Set(LeftStickX, character.GetPosition().X > 0 ? -1 : 1);
    }

    void MakeTrouble(Custom2DController character)
    {
        if (!dice.Chance(0.02f)) return;
        bool isBeast = character.isControlled;
        switch (dice.Int(0, 8))
        {
            case 0: character.HealthManager.SetLifeTo(0); break;
            case 1 when isBeast: PrefabPool.Release(character.Object); break;
            case 2 when isBeast: EngineObject.Destroy(character.Object); break;
            case 3 when isBeast: character.Object.Active = false; break;
            case 4 when isBeast: ((ControlledStateMachine)character.stateMachine).playerController.Death(null); break;
            case 5: character.stateMachine.TransitionTo(StateNames.Stun, new Stunner.StunParameters { physicFreezeDuration = 0.3f, animFreezeDuration = 0.3f }); break;
            case 6 when isBeast: character.stateMachine.TransitionTo(StateNames.DisableTemporarily, 0.5f); break;
            case 7 when isBeast: character.SetPosition(new(-40, Floor + 0.2f, 0)); break;
        }
    }

    void Check(float time)
    {
        foreach (var hero in Scenes.FindAll<PlayerControllerCustom>())
            Watch(hero, hero.Hidden && !hero.isTransformation && !hero.IsDead && !Living.Exists(other => other != hero && other.playerIdInputs == hero.playerIdInputs), time);
        foreach (var beast in Scenes.FindAll<AI2DController>())
            if (beast.isControlled && !beast.Hidden) Watch(beast, !beast.IsIn(StateNames.WaitForControl) && !((ControlledStateMachine)beast.stateMachine).HasRider, time);
        Assert.InRange(PlayerNetSpawner.ActiveHardwareCount, 1, 4);
        foreach (var slot in PlayerNetSpawner.hardwareController)
        {
            bool hasNothingToTake = Living.Count > 0 && PlayerNetSpawner.ChooseAvailablePlayerId() == -1 && (slot.IsJoining || slot.respawnInfo.deadSoul != null);
            bool waits = slot.activated && pads[slot.index].IsConnected && !slot.HasLivingCharacter && !hasNothingToTake;
            without[slot.index] = waits ? without[slot.index] + Tick : 0;
            Assert.True(without[slot.index] < LongestWithoutCharacter, $"Slot {slot.index} is stuck at {time} s");
        }
    }

    void Watch(Custom2DController body, bool isLost, float time)
    {
        secondsLost[body] = isLost ? secondsLost.GetValueOrDefault(body) + Tick : 0;
        Assert.True(secondsLost[body] <= LongestLost, $"{body.Name}, {body.stateMachine.GetLowestActiveStateTag()}, is lost at {time} s");
    }
}
