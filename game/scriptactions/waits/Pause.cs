namespace ScriptActions;

/// Lets some time pass.
public class Pause : ScriptAction
{
    public ScriptVariable<float> seconds = 1f;

    public override void OnEnter() => Run(WaitAndFinish());

    IEnumerator<Wait> WaitAndFinish()
    {
        yield return Wait.Seconds(seconds.value);
        Finish();
    }
}
