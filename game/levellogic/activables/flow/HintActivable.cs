/// Shows a hint for a while, or until it is deactivated.
public class HintActivable : Activable
{
    [Needed, HintName] public string hintID = "";
    public float duration;                          // seconds
    public float tellsAgain;                        // seconds after it has gone, while it is activated; 0 is never

    Routine rest;

    public override void Activate()
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.ApplyHint(hintID, duration);
        if (tellsAgain > 0) rest = Run(Rest());
    }

    IEnumerator<Wait> Rest()
    {
        yield return Wait.Seconds(duration + tellsAgain);
        Activate();
    }

    public override void Deactivate()
    {
        rest.Stop();
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.RemoveHint();
    }
}
