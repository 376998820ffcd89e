namespace ScriptActions;

/// Lets some time pass.
public class Pause : ScriptAction
{
    public ScriptVariable<float> seconds = 1f;

    public override void OnEnter() => Run(Rest());

    IEnumerator<Wait> Rest()
    {
        yield return Wait.Seconds(seconds.value);
        Finish();
    }
}
