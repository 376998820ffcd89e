/// Shows a hint for a while, or until it is deactivated.
public class HintActivable : Activable
{
    [Needed, HintName] public string hintID = "";
    public float duration;                          // seconds that it is shown; 0: until deactivated
    public float repeatAfter;                       // seconds until it is shown again, while activated; 0: never
    public float hesitationTime;                    // seconds that players who already know the hint must hesitate here, in total, before it is shown
    public bool isForHesitant;                      // players who have never seen the hint must hesitate too, because most of them don't need it
    public Transform about;                         // the thing that the hint explains; the banner avoids covering it
    [RaskoToTavikLib.StateName] public string readerState = "";     // if set, only players whose heroes are in this state see the hint, with their own buttons

    const float WarningCheckInterval = 0.5f;        // seconds between two checks whether a warning is still shown
    const float LeastTime = 3;                      // least seconds until it can be shown again

    static readonly List<HintActivable> loaded = new();

    Routine pending;
    float hesitatedFor;                             // seconds of hesitating so far

    ShownMessages.Message MessageFor(InputPlayer reader) => new(Scenes.Active.Name, $"{hintID} with {InputVisual.ButtonStyleOf(reader)}", Vector3.Zero);

    List<HardwareControllerAndInfo> Readers => PlayerNetSpawner.PlayerSlots.FindAll(slot =>
        readerState == "" || slot.spawnedPlayer.Is(out var hero) && hero.stateMachine.IsStateActive(readerState));

    // Players who join later with another kind of device haven't seen their buttons yet.
    bool WasShown => Readers is { Count: > 0 } readers && readers.TrueForAll(reader => ShownMessages.Has(MessageFor(reader.Player)));

    /// Whether players need a hint where they are now. Less important hints then wait.
    public static bool AnyIsUrgent => loaded.Exists(static hint => hint.pending.IsRunning);

    public override void OnEnabled() => loaded.Add(this);
    public override void OnDisabled() => loaded.Remove(this);

    public override void Activate()
    {
        pending.Stop();
        if (hesitationTime > 0 && (isForHesitant || WasShown)) pending = Run(Hesitate());
        else ShowHint();
    }

    // Running to and fro in front of a door counts as hesitating too.
    IEnumerator<Wait> Hesitate()
    {
        for (; hesitatedFor < hesitationTime; hesitatedFor += Clock.Delta) yield return Wait.NextFrame;
        hesitatedFor = 0;
        ShowHint();
    }

    void ShowHint()
    {
        var hud = PlayerUI.GetPlayerUI();
        if (hud != null && hud.IsWarning) pending = Run(RetryAfter(WarningCheckInterval));
        else
        {
            var readers = Readers;
            bool isForAll = readers.Count == PlayerNetSpawner.PlayerSlots.Count;
            if (!isForAll && readers.Count > 1) readers = [readers.Find(reader => !ShownMessages.Has(MessageFor(reader.Player))) ?? readers[0]];       // one after the other, each with his own buttons
            if (hud != null && (isForAll || readers.Count > 0))
            {
                hud.ApplyHint(hintID, duration, isForAll ? null : readers[0].Player, about, isForAll);
                var messages = readers.ConvertAll(reader => MessageFor(reader.Player));
                hud.CallWhenRead(hintID, () => messages.ForEach(static message => ShownMessages.Add(message)));
            }
            if (repeatAfter > 0) pending = Run(RepeatHint());
        }
    }

    // If something replaced the hint before anybody had read it, it is shown again without the pause of `repeatAfter`.
    IEnumerator<Wait> RepeatHint()
    {
        yield return Wait.Seconds(MathF.Max(duration, LeastTime));
        if (WasShown) yield return Wait.Seconds(repeatAfter);
        ShowHint();
    }

    IEnumerator<Wait> RetryAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        ShowHint();
    }

    public override void Deactivate()
    {
        pending.Stop();
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.RemoveHint(hintID);
    }
}
