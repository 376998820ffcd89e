/// Which moves a character may make now.
// later: applying the set that a level hands over.
public class AbilitySet
{
    public Dictionary<int, bool> abilitySet = new();

    [Lasting] static readonly AbilityType[] all = Enum.GetValues<AbilityType>();

    /// All of them. The argument is there for the message bus.
    public void InitAbilitySet(object ignored)
    {
        abilitySet.Clear();
        foreach (var ability in all) abilitySet.Add((int)ability, true);
    }

    public void EnableAbility(AbilityType type, bool enable)
    {
        if (abilitySet.ContainsKey((int)type)) abilitySet[(int)type] = enable;
    }

    public bool IsAbilityAvailable(AbilityType type) => abilitySet[(int)type];
}
