/// Activates some activables and deactivates others. Each subclass picks the moment.
public abstract class ActivationDriver : Behaviour, IChecked
{
    public Activable[] toActivate = [], toDeactivate = [];

    /// <summary>
    /// Uses only the two lists, because subclasses hand it to delayed calls that may come after
    /// this was destroyed. An activable in both lists is switched on first and then off.
    /// </summary>
    public void ActivateAll()
    {
        Activable.SetAll(toActivate, true);
        Activable.SetAll(toDeactivate, false);
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        // One empty list is fine, two are a mistake.
        if (toActivate.Length + toDeactivate.Length == 0) yield return new(nameof(toActivate), $"is empty, and so is {nameof(toDeactivate)}: it drives nothing");
        if (toActivate.Contains(null)) yield return new(nameof(toActivate), "has an empty entry");
        if (toDeactivate.Contains(null)) yield return new(nameof(toDeactivate), "has an empty entry");
    }
}
