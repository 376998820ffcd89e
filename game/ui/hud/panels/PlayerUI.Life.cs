using static PlayerUIData;

// When a hero is hurt, his life bar gets shorter at once. The lost part stays visible for a moment, then shrinks and fades.
public partial class PlayerUI
{
    const float LostLifeShowTime = 1, LostLifeSlideTime = 0.25f;    // seconds
    const float TIME_BEFORE_DELETE_GAIN_FX = 3;                     // seconds
    const int LostLifeChildIndex = 2, LifeChildIndex = 3;           // child numbers in the life bar over a character

    public PlayerUIFxToSpawn playerUIFxToSpawn = new();

    public static void UpdateLifeBar(float newRatio, int index, Custom2DController controller)
    {
        if (!IsInterfaceUp || Panel(index) is not { initialLifeBarWidth: > 0 } panel || newRatio == panel.lastLifeRatio) return;
        instance.ShowLostLife(panel.hitBarImg, FillOf(panel.lastLifeRatio), FillOf(newRatio), ref panel.lifeBarHitoutine);
        panel.ShowLife(newRatio);
        SetBarOverCharacter(controller, LifeChildIndex, newRatio);
    }

    /// Changes the gauge without showing any lost life, because nobody was hurt: the hero was revived, or gets on or off an enemy that he steers.
    public static void UpdateLifeBarInstant(float newRatio, int index, Custom2DController controller)
    {
        if (!IsInterfaceUp || Panel(index) is not { } panel) return;
        panel.lifeBarHitoutine.Stop();
        if (panel.hitBarImg != null) SetLostPart(panel.hitBarImg, FillOf(newRatio), gone: 1);
        panel.ShowLife(newRatio);
        SetBarOverCharacter(controller, LifeChildIndex, newRatio);
        SetBarOverCharacter(controller, LostLifeChildIndex, newRatio);
    }

    static void SetBarOverCharacter(Custom2DController character, int part, float ratio)
    {
        if (character != null && character.LifeBar.Is(out var bar) && part < bar.Transform.ChildCount) SetLength(bar.Transform.Child(part), Math.Clamp(ratio, 0, 1));
    }

    static void SetLength(Transform bar, float share) => bar.LocalScale = bar.LocalScale with { X = share };

    // Shows the part of the gauge that this hit took. If the part that an earlier hit took is still shown, it stays visible too.
    void ShowLostLife(Image lost, float from, float to, ref Routine running)
    {
        running.Stop();
        if (lost == null) return;
        SetLostPart(lost, float.Max(lost.fillAmount, from), gone: 0);
        running = Run(UpdateHitLifeBar(LostLifeShowTime, to, LostLifeSlideTime, lost));
    }

    // Fades the lost part by its canvas group, because the image's own alpha belongs to the fades of the boss's bar.
    static void SetLostPart(Image lost, float fill, float gone)
    {
        lost.fillAmount = fill;
        if (lost.Get<CanvasGroup>().Is(out var group)) group.alpha = 1 - gone * gone;
    }

    public static IEnumerator<Wait> UpdateHitLifeBar(float firstWaitTime, float desiredFillAmount, float timeToGoToDesiredWidth, Image toChange) =>
        Slide(toChange, static image => image.fillAmount, SetLostPart, firstWaitTime, desiredFillAmount, timeToGoToDesiredWidth);

    public static IEnumerator<Wait> UpdateHitLifeBarScale(float firstWaitTime, float desiredScale, float timeToGoToDesired, Transform toChange) =>
        Slide(toChange, static bar => bar.LocalScale.X, static (bar, scale, _) => SetLength(bar, scale), firstWaitTime, desiredScale, timeToGoToDesired);

    // `write` gets the new value, and the share of the way covered so far.
    static IEnumerator<Wait> Slide<T>(T gauge, Func<T, float> read, Action<T, float, float> write, float wait, float goal, float seconds) where T : EngineObject
    {
        yield return Wait.Seconds(wait);
        float start = gauge != null ? read(gauge) : 0;
        for (float time = 0; time < seconds && gauge != null; time += Clock.Delta)
        {
            write(gauge, Blend(start, goal, time / seconds), time / seconds);
            yield return Wait.NextFrame;
        }
        if (gauge != null) write(gauge, goal, 1);
    }

    public void LifeGain(int index) => ShowGain(playerUIFxToSpawn.lifeFx, Panel(index)?.lifeBar);

    static void ShowGain(SceneObject effect, SceneObject gauge)
    {
        if (effect == null || gauge == null) return;
        Destroy(Copy(effect, gauge.Transform), TIME_BEFORE_DELETE_GAIN_FX);
        SetPlayerInfoVisibility(true, false);
    }

    public void UpdateLifeCount(int id, int newCount)
    {
        if (SlotDataOf(id) is { } signs && signs.livesInstance != null && signs.livesText != null) (signs.livesInstance.Active, signs.livesText.text) = (true, newCount.ToString());
    }
}
