namespace Brondelix.Engine;

/// An action that does its part at once, as its state is entered. One that repeats does it in each frame from then on, until the state is left.
public abstract class OneShotAction : ScriptAction
{
    protected virtual bool Repeats => false;

    protected abstract void Act();

    // One that fails has done its part too: the story goes on.
    public override void OnEnter()
    {
        try { Act(); }
        finally
        {
            if (!Repeats) Finish();
        }
    }

    public override void OnFrame() => Act();
}
