namespace ScriptActions;

/// The heroes have won the level's first key.
public class UnlockScroll : ScriptAction
{
    public override void OnEnter()
    {
        Find.WinKey(0);
        Finish();
    }
}
