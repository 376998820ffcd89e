namespace ScriptActions;

/// Gives the heroes the level's first key.
public class UnlockScroll : OneShotAction
{
    protected override void Act() => Find.WinKey(0);
}
