using static SpecialRules;

/// Some heroes can't be played here. Takes one flag for each of the four, and a fifth that is ignored.
public class BlockPlayerRule : SpecialRule
{
    public const int Values = 5;

    public override void OnApplyRule(SpecialRuleParameters parameters)
    {
        if (parameters.boolValues is not { Length: >= Values } blocked) return;
        Block(new() { rasko = blocked[0], yestin = blocked[1], borrak = blocked[2], pellwin = blocked[3] }, true);
    }

    /// Unlocks the heroes. Players with a stand-in get the real one: at once if the first flag is on, or else a bit later.
    public override void OnDisableRule(SpecialRuleParameters parameters) => Block(new(), parameters.boolValues is [true, ..]);

    static void Block(PlayerNetSpawner.RuntimePlayerBlocked blocked, bool endsStandIns)
    {
        if (!PlayerNetSpawner.MyInstance.Is(out var roster)) return;
        roster.runtimePlayerBlocked = blocked;
        PlayerNetSpawner.ResetLockedAndAvailablePlayers(endsStandIns);
    }
}
