/// Tells the scene before a new game, once the curtain is up, and leads on to the supper table. It can be fast-forwarded like any cinematic,
/// and whoever holds any button for a moment goes on at once.
public class Prologue : Behaviour
{
    [Needed] public Cutscene story;
    public float told = 12;                     // seconds of it: the rest runs on while the curtain falls
    public float holdToSkip = 0.6f;             // real seconds
    public CanvasGroup prompt;                  // tells how to skip, from a press on
    public Image gauge;                         // fills while a button is held

    const float PromptStays = 2;                // real seconds

    float held, promptLeft;
    bool hasBegun, isOver;

    // The first picture waits.
    public override void OnStart()
    {
        story.Play();
        story.Pause();
        ShowPrompt();
    }

    public override void OnFrame()
    {
        if (isOver || PlayerUI.IsLoadingScreenUp) return;
        if (!hasBegun) Begin();
        bool isHeld = Input.Touches.Count > 0 || IsAnythingHeld();
        held = isHeld ? held + Clock.UnscaledDelta : 0;
        promptLeft = isHeld ? PromptStays : promptLeft - Clock.UnscaledDelta;
        ShowPrompt();
        if (held >= holdToSkip || story.RunningTime >= told) LeadOn();
    }

    void Begin()
    {
        hasBegun = true;
        CinematicManager.StartFastCinematic(false, canSkip: true);
        story.GoOn();
    }

    public void LeadOn()
    {
        if (isOver) return;
        isOver = true;
        CinematicManager.StopCurrentFastCine();
        NewGame.OpeningIsOver();
        if (ScenesLoader.singleton != null) PlayerNetSpawner.LoadLastCheckPoint();
    }

    void ShowPrompt()
    {
        if (prompt != null) prompt.alpha = Math.Clamp(promptLeft, 0, 1);
        if (gauge != null) gauge.fillAmount = held / holdToSkip;
    }

    static bool IsAnythingHeld()
    {
        foreach (var player in Input.Players)
            if (player.HeldAny()) return true;
        return false;
    }
}
