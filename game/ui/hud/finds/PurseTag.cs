/// Shows the total in the purse, and what has just come in. It appears for a while when the purse gets pips that the level doesn't count.
public class PurseTag : Behaviour
{
    public CanvasGroup group;
    public Text total, gain;
    public FlightGoal goal;
    public float showTime = 4, fadeTime = 0.25f;        // seconds

    float timeLeft;
    int purseBefore, shownPurse;

    static int Purse => SaveManager.GetSavedData().savedGameValues.GetAvalaibleCoinsCount();

    /// Call it before the pips are paid in.
    public void Show()
    {
        if (timeLeft <= 0) Write(purseBefore = Purse);
        timeLeft = showTime;
    }

    public override void OnDisabled() => timeLeft = group.alpha = 0;

    public override void OnFrame()
    {
        timeLeft -= Clock.Delta;
        group.alpha = PauseManager.IsPaused ? 0 : Approach(group.alpha, timeLeft > 0 ? 1 : 0, Clock.Delta / fadeTime);
        if (timeLeft > 0 && Purse != shownPurse) Write(Purse);
    }

    void Write(int purse) => (shownPurse, total.text, gain.text) = (purse, purse.Digits(), purse > purseBefore ? $"+{purse - purseBefore}" : "");
}
