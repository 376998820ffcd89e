// Hints: when one may come, and how it is shown.
public partial class PlayerUI
{
    const string HintForPrewarming = "Coins";
    const float DeathHintDuration = 8;                          // seconds; enough to read for a player who goes on alone

    public SceneObject hintPrefab;
    public Transform hintFolder;

    [NotStored] public HintTextUI hintText;

    void StartHints()
    {
        if (hintPrefab == null) return;
        hintText = Copy(hintPrefab, hintFolder).Get<HintTextUI>();
        bool wasShown = interfaceGO.Active;
        interfaceGO.Active = true;
        ApplyHint(HintForPrewarming, Clock.Delta);
        RemoveHint();
        (hintText.Object.Active, interfaceGO.Active) = (false, wasShown);
    }

    static Hint HintNamed(string hintID) => GlobalParam.HintList.Is(out var hints) ? hints.GetHint(hintID) : null;

    // ---- may a hint come now?

    /// Whether a hint is shown, or about to be.
    public bool HintActive => hintText != null && (hintText.HintInProgress || hintText.IsAppearing);

    public bool IsShowingHint(string hintID) => HintActive && HintNamed(hintID) is { } named && named == hintText.NewestHint;

    float warnsUntil = float.NegativeInfinity;

    /// Whether an urgent hint is being shown. No other hint may come meanwhile.
    public bool IsWarning => HintActive && Clock.Now < warnsUntil;

    /// Whether a hint may come that helps a hero at once, even in a fight.
    public bool CanShowHelpHint => !DialogActive && !IsWarning;

    /// Whether a hint on how to beat a foe may come. It waits until no name card is shown.
    public bool CanShowFoeHint => CanShowHelpHint && panelNameInstance == null;

    /// Whether there is no speech, name card or boss bar for players to watch.
    bool NothingDistractsPlayers => !DialogActive && panelNameInstance == null && !bossLifeBarActivated;

    /// Whether players would notice a hint now. Less important hints wait for this, and so do hints that are shown only once for each save.
    public bool CanShowHint => !CinematicManager.isInCinematic && !HintActive && NothingDistractsPlayers;

    /// Seconds of play since players last had something to read or watch, such as a hint, a speech or a cutscene.
    public float QuietFor { get; private set; }

    void CountQuietTime() => QuietFor = AreHeroesInView && CanShowHint && !HintActivable.AnyIsUrgent ? QuietFor + Clock.Delta : 0;

    // ---- showing hints

    /// Without a duration, the hint stays until it is removed. It shows the buttons of the reader, or of the first player; a hint for all shows everybody's in turn.
    /// It keeps clear of the thing that it is about.
    public void ApplyHint(string hintID, float duration, InputPlayer reader = null, Transform about = null, bool isForAll = false, bool isUrgent = false)
    {
        if (!CinematicManager.isInCinematic && !IsWarning && hintText != null && HintNamed(hintID) is { } hint) hintText.ApplyHint(hint, duration, reader, about, isForAll, isUrgent);
    }

    /// Calls back once the hint has been shown long enough to be read. If it is removed or replaced before that, nothing is called.
    public void CallWhenRead(string hintID, Action told) => Run(Stand(hintID, told));

    IEnumerator<Wait> Stand(string hintID, Action told)
    {
        for (float stood = 0; stood < HintTextUI.ReadingTime; stood += hintText.HintInProgress ? Clock.Delta : 0)
        {
            if (!IsShowingHint(hintID)) yield break;
            yield return Wait.NextFrame;
        }
        told();
    }

    /// Shows an urgent hint every time, in place of any other.
    public static void Warn(string hintID, Custom2DController hero, float seconds)
    {
        if (string.IsNullOrEmpty(hintID) || !Current.Is(out var hud)) return;
        hud.warnsUntil = float.NegativeInfinity;
        hud.ApplyHint(hintID, seconds, hero.PlayerInput, isUrgent: true);
        hud.warnsUntil = Clock.Now + seconds;
    }

    /// Shows the hint once per visit of the level, and never during a dialogue.
    public static void ShowHintOnce(string hintID, Custom2DController hero, float duration = 5)
    {
        if (!string.IsNullOrEmpty(hintID) && Current.Is(out var hud) && hud.CanShowHelpHint && !hud.IsShowingHint(hintID)) hud.ShowHintOnce(hintID, hintID, hero, duration);
    }

    /// Shows the hint, unless one was already shown for this `occasion` during this visit of the level.
    public void ShowHintOnce(string hintID, string occasion, Custom2DController hero, float duration, Transform about = null)
    {
        var telling = new ShownMessages.Message(Scenes.Active.Name, occasion, Vector3.Zero);
        if (ShownMessages.Has(telling)) return;
        ApplyHint(hintID, duration, hero.PlayerInput, about);
        CallWhenRead(hintID, () => ShownMessages.Add(telling));
    }

    public void RemoveHint()
    {
        if (hintText != null) hintText.RemoveHint();
    }

    /// Does nothing if another hint has taken its place.
    public void RemoveHint(string hint)
    {
        if (hintText != null && HintNamed(hint) is { } named && named == hintText.NewestHint) hintText.RemoveHint();
    }

    /// Removes the hint only if it was for this player: a friend can go on reading.
    public void RemoveHint(string hint, InputPlayer reader)
    {
        if (hintText != null && hintText.IsFor(reader)) RemoveHint(hint);
    }

    // ---- a friend is beaten for the first time

    /// Returns false while another hint is shown, or where heroes can't stop.
    public static bool TryFirstDeathHint()
    {
        if (PlayerCamera.KillsOffScreen || !Current.Is(out var hud) || !hud.CanShowHint || !GlobalParam.HintList.Is(out var hints)) return false;
        hud.ApplyHint(hints.firstDeathTutorial, DeathHintDuration);
        return true;
    }

    public static void RemoveFirstDeathHint()
    {
        if (Current.Is(out var hud) && GlobalParam.HintList.Is(out var hints)) hud.RemoveHint(hints.firstDeathTutorial);
    }

    /// Call it when the friend is back. Removes the hint, but only once it has been shown long enough to be read.
    public static void EndFirstDeathHint()
    {
        if (!Current.Is(out var hud) || hud.hintText == null || hud.hintText.IsRead) RemoveFirstDeathHint();
        else if (GlobalParam.HintList.Is(out var hints)) hud.CallWhenRead(hints.firstDeathTutorial, RemoveFirstDeathHint);
    }
}
