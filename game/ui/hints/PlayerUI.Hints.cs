// Hints: when one may come, and how one is told.
public partial class PlayerUI
{
    const string WarmUpHint = "Coins";
    const float DeathHintStays = 8;                             // seconds: who goes on alone has read it

    public SceneObject hintPrefab;
    public Transform hintFolder;

    [Runtime] public HintTextUI hintText;

    void StartHints()
    {
        if (hintPrefab == null) return;
        hintText = Copy(hintPrefab, hintFolder).Get<HintTextUI>();
        bool wasShown = interfaceGO.Active;
        interfaceGO.Active = true;
        ApplyHint(WarmUpHint, Clock.Delta);
        RemoveHint();
        (hintText.Object.Active, interfaceGO.Active) = (false, wasShown);
    }

    static Hint HintNamed(string hintID) => GlobalParam.HintList.Is(out var hints) ? hints.GetHint(hintID) : null;

    // ---- may one come now?

    /// From the moment in which one is asked for.
    public bool HintActive => hintText != null && (hintText.HintInProgress || hintText.IsComing);

    public bool Shows(string hintID) => HintActive && HintNamed(hintID) is { } named && named == hintText.NewestHint;

    float warnsUntil = float.NegativeInfinity;

    /// Something that can't wait is being told, and nothing else until it has been read.
    public bool IsWarning => HintActive && Clock.Now < warnsUntil;

    /// What helps a hero at once, in a fight too.
    public bool MayHelp => !DialogActive && !IsWarning;

    /// How to get at a foe: first his name is read.
    public bool MayTellOfFoe => MayHelp && panelNameInstance == null;

    /// Neither speech nor a name nor a boss has the players' eyes.
    bool IsCalm => !DialogActive && panelNameInstance == null && !bossLifeBarActivated;

    /// What is only good to know, or comes only once in a save: it would be seen.
    public bool IsFree => !CinematicManager.isInCinematic && !HintActive && IsCalm;

    /// Seconds of play in which nothing has been told, nor had to be.
    public float QuietFor { get; private set; }

    void ListenForQuiet() => QuietFor = AreHeroesInView && IsFree && !HintActivable.AnyIsUrgent ? QuietFor + Clock.Delta : 0;

    // ---- telling

    /// Without a duration it stays until it is removed. Its buttons are those of the reader, or of the first who plays; one that is for all shows everybody's in turn.
    /// It keeps clear of what it is about.
    public void ApplyHint(string hintID, float duration, InputPlayer reader = null, Transform about = null, bool isForAll = false, bool isUrgent = false)
    {
        if (!CinematicManager.isInCinematic && !IsWarning && hintText != null && HintNamed(hintID) is { } hint) hintText.ApplyHint(hint, duration, reader, about, isForAll, isUrgent);
    }

    /// Only once it has stood long enough to be read. One that is taken away, or gives way to another before that, isn't told yet.
    public void OnceRead(string hintID, Action told) => Run(Stand(hintID, told));

    IEnumerator<Wait> Stand(string hintID, Action told)
    {
        for (float stood = 0; stood < HintTextUI.ReadingTime; stood += hintText.HintInProgress ? Clock.Delta : 0)
        {
            if (!Shows(hintID)) yield break;
            yield return Wait.NextFrame;
        }
        told();
    }

    /// Each time, and in the place of whatever is shown.
    public static void Warn(string hintID, Custom2DController hero, float seconds)
    {
        if (string.IsNullOrEmpty(hintID) || !Current.Is(out var hud)) return;
        hud.warnsUntil = float.NegativeInfinity;
        hud.ApplyHint(hintID, seconds, hero.PlayerInput, isUrgent: true);
        hud.warnsUntil = Clock.Now + seconds;
    }

    /// In a visit of the level, and never into a dialog.
    public static void TellOnce(string hintID, Custom2DController hero, float duration = 5)
    {
        if (!string.IsNullOrEmpty(hintID) && Current.Is(out var hud) && hud.MayHelp && !hud.Shows(hintID)) hud.TellOnce(hintID, hintID, hero, duration);
    }

    /// In a visit of the level for each occasion.
    public void TellOnce(string hintID, string occasion, Custom2DController hero, float duration, Transform about = null)
    {
        var telling = new ToldInThisVisit.Telling(Scenes.Active.Name, occasion, Vector3.Zero);
        if (ToldInThisVisit.Has(telling)) return;
        ApplyHint(hintID, duration, hero.PlayerInput, about);
        OnceRead(hintID, () => ToldInThisVisit.Add(telling));
    }

    public void RemoveHint()
    {
        if (hintText != null) hintText.RemoveHint();
    }

    /// Nothing happens once another has taken its place.
    public void RemoveHint(string hint)
    {
        if (hintText != null && HintNamed(hint) is { } named && named == hintText.NewestHint) hintText.RemoveHint();
    }

    /// Only if it was for him: a friend reads on.
    public void RemoveHint(string hint, InputPlayer reader)
    {
        if (hintText != null && hintText.IsFor(reader)) RemoveHint(hint);
    }

    // ---- a friend is beaten for the first time

    /// False while something else is being told, or where nobody can stop.
    public static bool TryFirstDeathHint()
    {
        if (PlayerCamera.NobodyMayWait || !Current.Is(out var hud) || !hud.IsFree || !GlobalParam.HintList.Is(out var hints)) return false;
        hud.ApplyHint(hints.firstDeathTutorial, DeathHintStays);
        return true;
    }

    public static void RemoveFirstDeathHint()
    {
        if (Current.Is(out var hud) && GlobalParam.HintList.Is(out var hints)) hud.RemoveHint(hints.firstDeathTutorial);
    }

    /// The friend is back: it goes, unless it has only just come.
    public static void EndFirstDeathHint()
    {
        if (!Current.Is(out var hud) || hud.hintText == null || hud.hintText.IsRead) RemoveFirstDeathHint();
        else if (GlobalParam.HintList.Is(out var hints)) hud.OnceRead(hints.firstDeathTutorial, RemoveFirstDeathHint);
    }
}
