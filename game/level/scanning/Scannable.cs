using Tavik.Visual;

/// It is there only for a while after light has fallen on it, or only while none does. It blinks before it goes.
public partial class Scannable : Behaviour
{
    const float BeginsAfter = 0.5f;                     // seconds for which a level shows what will hide
    const float BlinksFor = 1, Blink = 0.125f;          // seconds: before it goes by itself, and each half of a blink
    const float BlinksTo = 0.6f;                        // of the way to being gone

    public float fadeShowTime = 1, fadeHideTime = 1;    // seconds
    public bool hideWhenReceivingScan;
    public bool autoHideAfterShow;
    public float autoHideAfterShowDelay = 3;            // seconds, the blinking included
    public bool autoShowAfterHide;
    public float autoShowAfterHideDelay = 3;            // likewise
    public bool startHiden = true;

    Routine fadeR, afterActionR;
    bool hiden, hasAfterAction;

    public bool IsHidden => hiden;

    public override void OnWake() => shaderId = Shader.Property(shaderParamName);

    public override void OnEnabled()
    {
        if (!startHiden)
        {
            if (hiden && autoShowAfterHide) ActLater();         // it was switched off meanwhile
            return;
        }
        if (hiden) SetMatToValue(hideValue);
        Run(hiden ? DisableDamageReceiverIfNeeded : Hide, hiden ? 0 : BeginsAfter);
    }

    public void ReceiveScan()
    {
        if (hideWhenReceivingScan) Hide();
        else Show();
    }

    /// One that is there already stays longer.
    public void Show() => Switch(hide: false);

    public void Hide() => Switch(hide: true);

    void Switch(bool hide)
    {
        bool comesBack = hide ? autoShowAfterHide : autoHideAfterShow;
        if (hiden == hide)
        {
            if (comesBack && hasAfterAction && !fadeR.IsRunning) ActLater();       // else the end of the fade begins it anew
            return;
        }
        hiden = hide;
        afterActionR.Stop();
        fadeR.Stop();
        SwitchWhatHangsOnIt();
        fadeR = Run(Fade());
    }

    IEnumerator<Wait> Fade()
    {
        float seconds = hiden ? fadeHideTime : fadeShowTime, from = hiden ? showValue : hideValue, to = hiden ? hideValue : showValue;
        for (float elapsed = 0; elapsed < seconds;)
        {
            elapsed += Clock.Delta;
            SetMatToValue(Blend(from, to, elapsed / seconds));
            yield return Wait.NextFrame;
        }
        SetMatToValue(to);
        if (hiden ? autoShowAfterHide : autoHideAfterShow) ActLater();
    }

    void ActLater()
    {
        hasAfterAction = true;
        afterActionR.Stop();
        afterActionR = Run(BlinkAndSwitch());
    }

    // What carries somebody warns him.
    IEnumerator<Wait> BlinkAndSwitch()
    {
        float delay = hiden ? autoShowAfterHideDelay : autoHideAfterShowDelay, blinks = float.Min(BlinksFor, delay);
        float now = hiden ? hideValue : showValue, other = hiden ? showValue : hideValue;
        SetMatToValue(now);
        yield return Wait.Seconds(delay - blinks);
        for (float elapsed = 0; elapsed < blinks; elapsed += Clock.Delta)
        {
            SetMatToValue(elapsed % (2 * Blink) < Blink ? Blend(now, other, BlinksTo) : now);
            yield return Wait.NextFrame;
        }
        Switch(!hiden);
    }
}
