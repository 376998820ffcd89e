namespace Brondelix.Engine;

/// An action that acts once, as its state is entered. If it repeats, it acts again in each frame until the state is left.
public abstract class OneShotAction : ScriptAction
{
    protected virtual bool ActsEachFrame => false;

    protected abstract void Act();

    // An action that throws counts as finished too, so that the script goes on.
    public override void OnEnter()
    {
        try { Act(); }
        finally
        {
            if (!ActsEachFrame) Finish();
        }
    }

    public override void OnFrame() => Act();
}
