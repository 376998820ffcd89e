/// Lets animation clips switch activables on and off by their aliases.
/// The activables must be on its own object or below it in the hierarchy.
public class ActivateOnAnimatorEvent : Behaviour
{
    Activable[] allActivables = [];

    public override void OnEnabled() => allActivables = Object.GetAllBelow<Activable>();

    public void ActivateFromAnimation(string alias) => Activable.Set(FindByAlias(alias), true);
    public void DesactivateFromAnimation(string alias) => Activable.Set(FindByAlias(alias), false);

    Activable FindByAlias(string alias)
    {
        foreach (var each in allActivables)
            if (each != null && each.Alias == alias) return each;
        return null;
    }
}
