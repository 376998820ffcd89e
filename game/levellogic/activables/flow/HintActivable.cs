/// Shows a hint for a while, or until it is deactivated.
public class HintActivable : Activable
{
    [Needed, HintName] public string hintID = "";
    public float duration;                          // seconds that it is shown; 0: until deactivated
    public float tellsAgain;                        // seconds until it is shown again, while activated; 0: never
    public float patience;                          // seconds that players who already know the hint must hesitate here, in total, before it is shown
    public bool isKnown;                            // players know the hint from an earlier level
    public Transform about;                         // the banner never hides it

    const float AfterWarnings = 0.5f;               // seconds between two checks whether a warning is still shown
    const float LeastTime = 3;                      // least seconds until it can be shown again

    static readonly List<HintActivable> loaded = new();

    Routine rest;
    float hesitated;                                // seconds of hesitating so far

    ToldInThisVisit.Telling ToldWith(InputPlayer reader) => new(Scenes.Active.Name, $"{hintID} with {InputVisual.LooksOf(reader)}", Vector3.Zero);

    // Players who join later with another kind of device haven't seen their buttons yet.
    bool IsTold => PlayerNetSpawner.PlayersHardwareController is { Count: > 0 } readers && readers.TrueForAll(reader => ToldInThisVisit.Has(ToldWith(reader.Player)));

    /// Whether players need a hint where they are now. Less important hints then wait.
    public static bool AnyIsUrgent => loaded.Exists(static hint => hint.rest.IsRunning);

    public override void OnEnabled() => loaded.Add(this);
    public override void OnDisabled() => loaded.Remove(this);

    public override void Activate()
    {
        rest.Stop();
        if (patience > 0 && (isKnown || IsTold)) rest = Run(Hesitate());
        else Tell();
    }

    // Running to and fro in front of a door counts as hesitating too.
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
            if (hud != null)
            {
                hud.ApplyHint(hintID, duration, about: about, isForAll: true);
                var readers = PlayerNetSpawner.PlayersHardwareController.ConvertAll(reader => ToldWith(reader.Player));
                hud.OnceRead(hintID, () => readers.ForEach(static reader => ToldInThisVisit.Add(reader)));
            }
            if (tellsAgain > 0) rest = Run(TellAgain());
        }
    }

    // If something replaced the hint before anybody had read it, it is shown again at once.
    IEnumerator<Wait> TellAgain()
    {
        yield return Wait.Seconds(MathF.Max(duration, LeastTime));
        if (IsTold) yield return Wait.Seconds(tellsAgain);
        Tell();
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
