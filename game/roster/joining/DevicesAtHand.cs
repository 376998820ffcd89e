/// Tells one player who changes between two devices from two people, each at one of them.
public class DevicesAtHand
{
    const float ChangesAfter = 10;              // seconds for which he has steered by the other one alone
    const float AtOnce = 0.5f;                  // seconds from one to the other: nobody changes so fast

    double ownAt, otherAt, otherAloneSince;

    /// With which he began to steer in this level, or has gone on to steer, or that he chose in the options.
    public InputDevice Own { get; private set; }

    public InputDevice Other { get; private set; }

    /// Of the two.
    public InputDevice Last { get; private set; }

    /// The other one steers in this frame, and might be somebody else's.
    public bool HasChanged => Other is { IsAssigned: false, IsUsed: true } && Last == Other;

    public bool AreUsedByTwo => Own is not null && Other is not null && Clock.UnscaledNow - double.Min(ownAt, otherAt) < AtOnce;

    /// It steers his hero in this frame.
    public void Steer(InputDevice device)
    {
        double now = Clock.UnscaledNow;
        (Last, Own) = (device, Own ?? device);
        if (device == Own)
        {
            ownAt = now;
            return;
        }
        if (device != Other || ownAt >= otherAloneSince) otherAloneSince = now;
        (Other, otherAt) = (device, now);
        if (now - otherAloneSince >= ChangesAfter || Other.IsAssigned && !Own.IsAssigned) (Own, Other, ownAt, otherAt) = (device, Own, now, ownAt);
    }

    /// It is somebody else's now, or gone.
    public void LetGo(InputDevice device)
    {
        if (device == Own) (Own, ownAt, Other) = (Other, otherAt, null);
        if (device == Other) Other = null;
        if (device == Last) Last = Own;
    }
}
