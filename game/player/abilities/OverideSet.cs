/// Moves that are replaced with others. For example, a controlled enemy howls instead of making its heavy attack.
public class OverideSet
{
    public Dictionary<AbilityType, OverideAbilityType> overideSet = new();

    /// Undoes all replacements. The argument is only there for the message bus.
    public void InitOverideSet(object ignored)
    {
        overideSet = new();
        foreach (var ability in GlobalAbilitySet.allAbilityValues) overideSet.Add(ability, OverideAbilityType.None);
    }

    public void SetOveride(AbilityType type, OverideAbilityType overideType)
    {
        if (overideSet.ContainsKey(type)) overideSet[type] = overideType;
    }

    public OverideAbilityType GetOveride(AbilityType type) => overideSet.GetValueOrDefault(type);
    public bool IsOveride(AbilityType type) => overideSet[type] != OverideAbilityType.None;
}

public enum OverideAbilityType { None = 0, Howl = 1 }
