namespace ScriptActions;

/// The heroes have won the level's first key.
public class UnlockScroll : OneShotAction
{
    protected override void Act() => Find.WinKey(0);
}
