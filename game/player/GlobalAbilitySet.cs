/// Which moves the level allows to everybody.
// later: moves that turn into others.
public class GlobalAbilitySet : SingletonNoEdit<GlobalAbilitySet>
{
    public AbilitySet abilities;

    public override void OnEnabled()
    {
        abilities = new();
        abilities.InitAbilitySet(null);
        EventManager.AddListener(CustomMessage.AllScenesLoaded, abilities.InitAbilitySet);
    }

    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.AllScenesLoaded, abilities.InitAbilitySet);

    public static bool IsAbilityAvailable(AbilityType type) => singleton.abilities.IsAbilityAvailable(type);
    public static bool IsAbilityOveride(AbilityType type) => false;
}
