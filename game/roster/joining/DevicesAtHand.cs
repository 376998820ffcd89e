/// Tells apart one player who switches between two devices and two people with one device each.
public class DevicesAtHand
{
    const float SwitchDelay = 10;               // seconds for which a player must steer with only the other device before it counts as his own
    const float SimultaneousTime = 0.5f;        // seconds between presses on both devices: no single player switches so fast

    double ownUsedAt, otherUsedAt, otherSteersAloneSince;

    /// The player's main device: the first to steer in this level, until the other one has steered long enough or was chosen in the options.
    public InputDevice Own { get; private set; }

    public InputDevice Other { get; private set; }

    /// The one of the two devices that steered last.
    public InputDevice LastSteeringDevice { get; private set; }

    /// Whether the other device steers in this frame: somebody else might hold it.
    public bool IsOtherSteering => Other is { IsAssigned: false, IsBeingUsed: true } && LastSteeringDevice == Other;

    public bool AreUsedByTwo => Own is not null && Other is not null && Clock.UnscaledNow - double.Min(ownUsedAt, otherUsedAt) < SimultaneousTime;

    /// Call it in each frame in which this device steers the player's hero.
    public void RecordSteering(InputDevice device)
    {
        double now = Clock.UnscaledNow;
        // Fingers always steer the first player's hero, so it's the other device with which a friend may join.
        if (device is TouchControls && device != Own) (Own, Other, otherUsedAt) = (device, Own, ownUsedAt);
        (LastSteeringDevice, Own) = (device, Own ?? device);
        if (device == Own)
        {
            ownUsedAt = now;
            return;
        }
        if (device != Other || ownUsedAt >= otherSteersAloneSince) otherSteersAloneSince = now;
        (Other, otherUsedAt) = (device, now);
        if (now - otherSteersAloneSince >= SwitchDelay || Other.IsAssigned && !Own.IsAssigned) (Own, Other, ownUsedAt, otherUsedAt) = (device, Own, now, ownUsedAt);
    }

    /// Call it when the device now belongs to somebody else or is gone.
    public void RemoveDevice(InputDevice device)
    {
        if (device == Own) (Own, ownUsedAt, Other) = (Other, otherUsedAt, null);
        if (device == Other) Other = null;
        if (device == LastSteeringDevice) LastSteeringDevice = Own;
    }
}
