/// Plays the story scene before a new game, once the loading screen has gone. Then it leads on to the supper table, where players choose their heroes.
/// Players can fast-forward it like any cinematic, or skip it by holding any button for a moment.
public class Prologue : Behaviour
{
    [Needed] public Cutscene story;
    public float storyDuration = 12;            // seconds of the story that are shown; the rest plays on while the curtain falls
    public float skipHoldTime = 0.6f;           // real seconds
    public CanvasGroup prompt;                  // tells how to skip; appears when a button is pressed
    public Image gauge;                         // fills while a button is held

    const float PromptDuration = 2;             // real seconds

    float heldFor, promptTimeLeft;
    bool hasBegun, isOver;

    // Stops at the story's first frame until the loading screen has gone.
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
        heldFor = isHeld ? heldFor + Clock.UnscaledDelta : 0;
        promptTimeLeft = isHeld ? PromptDuration : promptTimeLeft - Clock.UnscaledDelta;
        ShowPrompt();
        if (heldFor >= skipHoldTime || story.ElapsedTime >= storyDuration) Finish();
    }

    void Begin()
    {
        hasBegun = true;
        CinematicManager.StartFastCinematic(false, canSkip: true);
        story.Resume();
    }

    public void Finish()
    {
        if (isOver) return;
        isOver = true;
        CinematicManager.StopCurrentFastCine();
        NewGame.MarkOpeningSeen();
        if (ScenesLoader.singleton != null) PlayerNetSpawner.LoadLastCheckPoint();
    }

    void ShowPrompt()
    {
        if (prompt != null) prompt.alpha = Math.Clamp(promptTimeLeft, 0, 1);
        if (gauge != null) gauge.fillAmount = heldFor / skipHoldTime;
    }

    static bool IsAnythingHeld()
    {
        foreach (var player in Input.Players)
            if (player.HeldAny()) return true;
        return false;
    }
}
