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
    const float LeastTime = 3;                      // seconds, of one that stays until it is deactivated

    static readonly List<HintActivable> loaded = new();

    Routine rest;
    float hesitated;                                // seconds

    ToldInThisVisit.Telling ToldWith(InputPlayer reader) => new(Scenes.Active.Name, $"{hintID} with {InputVisual.LooksOf(reader)}", Vector3.Zero);

    // A friend who comes later with another kind of device hasn't seen his buttons.
    bool IsTold => PlayerNetSpawner.PlayersHardwareController is { Count: > 0 } readers && readers.TrueForAll(reader => ToldInThisVisit.Has(ToldWith(reader.Player)));

    /// Somebody is where he needs to be told something: what is only good to know waits.
    public static bool AnyIsUrgent => loaded.Exists(static hint => hint.rest.IsRunning);

    public override void OnEnabled() => loaded.Add(this);
    public override void OnDisabled() => loaded.Remove(this);

    public override void Activate()
    {
        rest.Stop();
        if (patience > 0 && (isKnown || IsTold)) rest = Run(Hesitate());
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
            if (hud != null)
            {
                hud.ApplyHint(hintID, duration, about: about, isForAll: true);
                var readers = PlayerNetSpawner.PlayersHardwareController.ConvertAll(reader => ToldWith(reader.Player));
                hud.OnceRead(hintID, () => readers.ForEach(static reader => ToldInThisVisit.Add(reader)));
            }
            if (tellsAgain > 0) rest = Run(TellAgain());
        }
    }

    // At once if something else took its place before anybody had read it.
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
