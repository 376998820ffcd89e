/// A count on the HUD that shows for a while after it has changed, and hops when something lands in it.
public class HungTag : Behaviour
{
    public CanvasGroup group;
    public Transform icon;
    public Transform inLevel;                   // kept behind the icon, for what flies to it
    public float showTime = 4, fadeInTime = 0.2f, fadeOutTime = 2;      // seconds

    const float BumpSize = 0.4f, BumpTime = 0.2f;

    float timeLeft, bump;

    public void Show(bool instant)
    {
        timeLeft = showTime;
        if (instant) group.alpha = 1;
    }

    public void Hide() => (timeLeft, group.alpha) = (0, 0);

    public void Bump() => bump = 1;

    public override void OnLateFrame()
    {
        PlayerUI.PutBehind(icon, inLevel);
        if (timeLeft <= 0 && group.alpha == 0) return;
        if (PlayerUI.Current.InfoAlpha == 0) Hide();
        timeLeft -= Clock.Delta;
        group.alpha = timeLeft > 0 ? Approach(group.alpha, 1, Clock.Delta / fadeInTime) : Approach(group.alpha, 0, Clock.Delta / fadeOutTime);
        bump = Approach(bump, 0, Clock.Delta / BumpTime);
        icon.LocalScale = new(1 + BumpSize * bump * bump);
    }
}
