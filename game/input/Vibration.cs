/// Lets the pads of a player rumble for a while. It counts real time: slow motion and pauses make no rumble longer.
public class Vibration : SingletonTavik<Vibration>
{
    public enum VibrationType { None = 0, Small = 1, Medium = 2, Strong = 3, Extreme = 4 }

    public class PlayerAndTime
    {
        public InputPlayer player;
        public float time;                                        // seconds left
    }

    const float INFINITE_CHECK_EVERY = 5;                         // seconds
    const float Finished = -100, MaxDuration = 10;

    // Null until this component has started: before that, nothing could stop the rumble.
    static List<PlayerAndTime> timeRemainingPerPlayer, timeRemainingPerPlayerLeftTrigger;
    static float lastTimeCheckInfinite;

    public float switchAmplitudeRatio = 1.5f;

    public override void OnStart()
    {
        StopAllVibration();
        (timeRemainingPerPlayer, timeRemainingPerPlayerLeftTrigger) = (new(), new());
    }

    public override void OnFrame()
    {
        CountDown(timeRemainingPerPlayer);
        CountDown(timeRemainingPerPlayerLeftTrigger);
    }

    public override void OnDestroyed()
    {
        if (singleton == this) StopAllVibration();
    }

    static void CountDown(List<PlayerAndTime> entries)
    {
        foreach (var entry in entries)
        {
            if (entry.time > 0) entry.time -= Clock.UnscaledDelta;
            else if (entry.time > Finished)
            {
                entry.time = Finished;
                StopVibration(entry.player);
            }
        }
    }

    public static void StartVibration(VibrationType type, InputPlayer player, bool checkRealPlayer)
    {
        var (strength, duration) = type switch
        {
            VibrationType.Small => (0.1f, 0.25f),
            VibrationType.Medium => (0.25f, 0.5f),
            VibrationType.Strong => (0.5f, 0.5f),
            VibrationType.Extreme => (1f, 1f),
            _ => default,
        };
        if (duration > 0) StartVibration(strength, duration, player, checkRealPlayer);
    }

    /// Replaces any rumble that is still going on, even a longer one.
    public static void StartVibration(float strength, float duration, InputPlayer player, bool checkRealPlayer)
    {
        if (!MayRumble(player) || checkRealPlayer && !IsRealPlayer(player)) return;
        foreach (var pad in player.Pads) pad.SetMotors(strength);
        SetTime(timeRemainingPerPlayer, player, duration);
    }

    public static void StartLeftTriggerVibration(float strength, float duration, InputPlayer player)
    {
        if (!MayRumble(player)) return;
        foreach (var pad in player.Pads)
        {
            if (!pad.HasTriggerMotors) continue;
            pad.SetMotor(PadMotor.LeftTrigger, strength);
            SetTime(timeRemainingPerPlayerLeftTrigger, player, duration);
        }
    }

    static bool MayRumble(InputPlayer player) =>
        player is not null && singleton != null && timeRemainingPerPlayer is not null && SaveManager.GetSavedData().optionsGameValues.vibration;

    static void SetTime(List<PlayerAndTime> entries, InputPlayer player, float duration)
    {
        if (EntryOf(entries, player) is { } entry) entry.time = duration;
        else entries.Add(new() { player = player, time = duration });
    }

    static PlayerAndTime EntryOf(List<PlayerAndTime> entries, InputPlayer player)
    {
        for (int i = 0; i < entries?.Count; i++)
            if (entries[i].player == player) return entries[i];
        return null;
    }

    /// Whether a person plays a hero with these devices.
    public static bool IsRealPlayer(InputPlayer player)
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (slot.activated && slot.spawnedPlayer.Is(out var hero) && hero.PlayerInput == player && !hero.GetIsPlayerIA()) return true;
        return false;
    }

    public static void StopVibration(InputPlayer player)
    {
        if (player is null) return;
        foreach (var pad in player.Pads) pad.StopMotors();
    }

    public static void StopAllVibration()
    {
        foreach (var player in Input.Players) StopVibration(player);
    }

    /// Stops all pads every few seconds, so that none can rumble forever. Call it in each frame.
    public static void InfiniteVibrationCheck()
    {
        lastTimeCheckInfinite += Clock.UnscaledDelta;
        if (lastTimeCheckInfinite <= INFINITE_CHECK_EVERY) return;
        lastTimeCheckInfinite = 0;
        StopAllVibration();
    }

    /// Stops pads that still rumble although no time is left for them.
    public static void StopAllVibrationOnLeakedOnes()
    {
        foreach (var player in Input.Players)
        {
            if (EntryOf(timeRemainingPerPlayer, player) is { time: > 0 and < MaxDuration }) continue;
            foreach (var pad in player.Pads)
                if (pad.MotorStrength(PadMotor.Heavy) > 0) pad.StopMotors();
        }
    }

    /// Does nothing: it is for pads with another kind of motor, and there are no such pads on a desktop.
    public static void SwitchEffectiveVibration(float strength, InputPlayer player) { }
}
