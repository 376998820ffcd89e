/// Shows a hint for a while, or until it is deactivated.
public class HintActivable : Activable
{
    [Needed, HintName] public string hintID = "";
    public float duration;                          // seconds
    public float tellsAgain;                        // seconds after it has gone, while it is activated; 0 is never
    public float patience;                          // seconds in all that players hesitate before they are told, who were in this level, here or elsewhere
    public bool isKnown;                            // or in an earlier one
    public Transform about;                         // the banner never hides it

    const float AfterWarnings = 0.5f;               // seconds from one look to the next whether one has been read

    Routine rest;
    float hesitated;                                // seconds

    public override void Activate()
    {
        if (patience > 0 && (isKnown || !ToldInThisVisit.Add(new(Scenes.Active.Name, hintID, Vector3.Zero)))) rest = Run(Hesitate());
        else Tell();
    }

    // Also who runs to and fro before a door.
    IEnumerator<Wait> Hesitate()
    {
        for (; hesitated < patience; hesitated += Clock.Delta) yield return Wait.NextFrame;
        hesitated = 0;
        Tell();
    }

    void Tell()
    {
        var hud = PlayerUI.GetPlayerUI();
        if (hud != null && hud.IsWarning) rest = Run(Rest(AfterWarnings));
        else
        {
            if (hud != null) hud.ApplyHint(hintID, duration, about: about);
            if (tellsAgain > 0) rest = Run(Rest(duration + tellsAgain));
        }
    }

    IEnumerator<Wait> Rest(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Tell();
    }

    public override void Deactivate()
    {
        rest.Stop();
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.RemoveHint(hintID);
    }
}
