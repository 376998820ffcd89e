using Tavik.Visual;

/// Appears for a while when light falls on it, or disappears for a while if `hideWhenReceivingScan` is on. It blinks before it changes back.
public partial class Scannable : Behaviour
{
    const float FirstHideDelay = 0.5f;                      // seconds at the start until a thing with `startHiden` hides
    const float BlinkingTime = 1, HalfBlinkTime = 0.125f;   // seconds of blinking before the thing changes by itself; seconds of half a blink
    const float BlinkDepth = 0.6f;                          // how far each blink fades it towards its other state, 0 to 1

    public float fadeShowTime = 1, fadeHideTime = 1;    // seconds
    public bool hideWhenReceivingScan;
    public bool autoHideAfterShow;
    public float autoHideAfterShowDelay = 3;            // seconds, the blinking included
    public bool autoShowAfterHide;
    public float autoShowAfterHideDelay = 3;            // seconds, including the blinking
    public bool startHiden = true;

    Routine fadeR, afterActionR;
    bool hiden, hasStartedCountdown;

    public bool IsHidden => hiden;

    public override void OnWake() => shaderId = Shader.PropertyId(shaderParamName);

    // Being switched off had stopped the fade and the countdown.
    public override void OnEnabled()
    {
        SetMatToValue(hiden ? hideValue : showValue);
        if (startHiden) Run(hiden ? DisableDamageReceiverIfNeeded : Hide, hiden ? 0 : FirstHideDelay);
        else if (hiden && autoShowAfterHide) SwitchBackLater();
    }

    public void ReceiveScan()
    {
        if (hideWhenReceivingScan) Hide();
        else Show();
    }

    /// If it is already visible, it stays longer.
    public void Show() => Switch(hide: false);

    public void Hide() => Switch(hide: true);

    void Switch(bool hide)
    {
        bool comesBack = hide ? autoShowAfterHide : autoHideAfterShow;
        if (hiden == hide)
        {
            if (comesBack && hasStartedCountdown && !fadeR.IsRunning) SwitchBackLater(); // during a fade, the end of the fade restarts the countdown
            return;
        }
        hiden = hide;
        afterActionR.Stop();
        fadeR.Stop();
        SwitchDependents();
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
        if (hiden ? autoShowAfterHide : autoHideAfterShow) SwitchBackLater();
    }

    void SwitchBackLater()
    {
        hasStartedCountdown = true;
        afterActionR.Stop();
        afterActionR = Run(BlinkAndSwitchBack());
    }

    // Blinks first, to warn heroes who stand on it.
    IEnumerator<Wait> BlinkAndSwitchBack()
    {
        float delay = hiden ? autoShowAfterHideDelay : autoHideAfterShowDelay, blinks = float.Min(BlinkingTime, delay);
        float now = hiden ? hideValue : showValue, other = hiden ? showValue : hideValue;
        SetMatToValue(now);
        yield return Wait.Seconds(delay - blinks);
        for (float elapsed = 0; elapsed < blinks; elapsed += Clock.Delta)
        {
            SetMatToValue(elapsed % (2 * HalfBlinkTime) < HalfBlinkTime ? Blend(now, other, BlinkDepth) : now);
            yield return Wait.NextFrame;
        }
        Switch(!hiden);
    }
}
