/// The moves that are allowed right now.
public class AbilitySet
{
    public Dictionary<int, bool> abilitySet = new();

    /// Allows all moves. The argument is only there for the message bus.
    public void InitAbilitySet(object ignored)
    {
        abilitySet.Clear();
        foreach (var ability in GlobalAbilitySet.allAbilityValues) abilitySet.Add((int)ability, true);
    }

    /// Moves that `edition` doesn't contain stay as they are.
    public void ApplyAbilitySet(AbilitySetEdition edition)
    {
        for (int i = 0; i < edition.allValues.Length; i++) EnableAbility((AbilityType)i, edition.allValues[i]);
    }

    public void EnableAbility(AbilityType type, bool enable)
    {
        if (abilitySet.ContainsKey((int)type)) abilitySet[(int)type] = enable;
    }

    public bool IsAbilityAvailable(AbilityType type) => abilitySet[(int)type];
}

/// The moves that a level designer allows: one flag for each `AbilityType`, in that order.
public class AbilitySetEdition
{
    public bool[] allValues = [];
}
