/// The moves that the level allows to everybody, and those that it replaces with others. Every level begins with all moves allowed.
public class GlobalAbilitySet : SingletonNoEdit<GlobalAbilitySet>
{
    [KeepOnReset] public static readonly AbilityType[] allAbilityValues = Enum.GetValues<AbilityType>();

    [NotStored] public AbilitySet abilities;
    [NotStored] public OverideSet overidesAbilities;

    public override void OnEnabled()
    {
        abilities = new();
        abilities.InitAbilitySet(null);
        EventManager.AddListener(CustomMessage.AllScenesLoaded, abilities.InitAbilitySet);
        overidesAbilities = new();
        overidesAbilities.InitOverideSet(null);
    }

    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.AllScenesLoaded, abilities.InitAbilitySet);

    public static void InitAbilitySet() => singleton.abilities.InitAbilitySet(null);
    public static void EnableAbility(AbilityType type, bool enable) => singleton.abilities?.EnableAbility(type, enable);
    public static bool IsAbilityAvailable(AbilityType type) => singleton.abilities.IsAbilityAvailable(type);

    public static void InitOverideSet() => singleton.overidesAbilities.InitOverideSet(null);
    public static void SetOveride(AbilityType type, OverideAbilityType overideType) => singleton.overidesAbilities?.SetOveride(type, overideType);
    public static bool IsAbilityOveride(AbilityType type) => singleton.overidesAbilities.IsOveride(type);
    public static OverideAbilityType GetOverideType(AbilityType type) => singleton.overidesAbilities.GetOveride(type);
}
