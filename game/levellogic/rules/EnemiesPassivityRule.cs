// later: the rule itself.
public class EnemiesPassivityRule
{
    public enum PasivityCondition { Always = 0, AtLeastOneControlled = 1, NobodyInControlled = 2 }
}
