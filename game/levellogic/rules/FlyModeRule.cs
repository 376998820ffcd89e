using static SpecialRules;

/// All heroes fly, for as long as they like.
public class FlyModeRule : SpecialRule
{
    public override void OnApplyRule(SpecialRuleParameters parameters) => ForHeroes(static hero =>
    {
        AllowFlying(hero, true);
        hero.stateMachine.TransitionTo(StateNames.FlyMode);
    });

    public override void OnUpdate() => ForHeroes(static hero => AllowFlying(hero, true));

    public override void OnDisableRule(SpecialRuleParameters parameters) => ForHeroes(static hero =>
    {
        AllowFlying(hero, false);
        hero.UnspawnFlyModeObject();
    });

    static void AllowFlying(PlayerControllerCustom hero, bool can) => (hero.MaxFlyModeTime, hero.CanEnterFlyMode) = (0, can);

    static void ForHeroes(Action<PlayerControllerCustom> act)
    {
        var spawned = PlayerNetSpawner.SpawnedPlayers;
        for (int i = 0; i < spawned.Count; i++)
            if (spawned[i] != null && spawned[i].GetIsPlayer() && spawned[i].PlayerController.Is(out var hero)) act(hero);
    }
}
