namespace ScriptActions;

/// Lets some time pass.
public class Pause : ScriptAction
{
    public ScriptVariable<float> seconds = 1f;

    public override void OnEnter()
    {
        Looks = false;
        Run(Rest());
    }

    IEnumerator<Wait> Rest()
    {
        yield return Wait.Seconds(seconds.value);
        Finish();
    }
}
