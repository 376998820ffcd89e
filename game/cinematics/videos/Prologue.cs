/// Tells the scene before a new game, once the curtain is up, and leads on to the supper table. Whoever holds any button for a moment goes on at once.
public class Prologue : Behaviour
{
    [Needed] public Cutscene story;
    public float told = 12;                     // seconds of it: the rest runs on while the curtain falls
    public float holdToSkip = 0.6f;

    float held;
    bool isOver;

    // The first picture waits.
    public override void OnStart()
    {
        story.Play();
        story.Pause();
    }

    public override void OnFrame()
    {
        if (isOver || PlayerUI.IsLoadingScreenUp) return;
        if (!story.IsPlaying) story.GoOn();
        held = IsAnythingHeld() ? held + Clock.UnscaledDelta : 0;
        if (held >= holdToSkip || story.RunningTime >= told) LeadOn();
    }

    void LeadOn()
    {
        isOver = true;
        if (ScenesLoader.singleton != null) PlayerNetSpawner.LoadLastCheckPoint();
    }

    static bool IsAnythingHeld()
    {
        foreach (var player in Input.Players)
            if (player.HeldAny()) return true;
        return false;
    }
}
