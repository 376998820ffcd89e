namespace ScriptActions;

/// Gives the heroes the level's first key.
public class UnlockScroll : OneShotAction
{
    protected override void Act() => CollectedPickup.AwardKey(0);
}
