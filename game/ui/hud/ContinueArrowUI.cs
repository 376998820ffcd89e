/// The arrow that invites players to go on after a fight.
public class ContinueArrowUI : Behaviour
{
    const float FadeTime = 1;               // seconds

    public enum arrowDirection { Right = 0, Left = 1 }

    public SceneObject leftArrow, rightArrow;

    CanvasGroup canvasGroup;
    float lastAlpha;
    Routine fadeArrow;

    // Runs the fade on the HUD, so that it ends even if a cutscene or a menu hides the arrow. Otherwise the arrow would come back and stay.
    Component Host => PlayerUI.Current.Is(out var hud) ? hud : this;

    public override void OnWake() => canvasGroup = Get<CanvasGroup>();

    /// The offset is the arrow's height on the screen.
    public void DisplayContinueArrow(arrowDirection direction, float offset)
    {
        Transform.LocalPosition = new(0, offset, 0);
        leftArrow.SetActive(direction == arrowDirection.Left);
        rightArrow.SetActive(direction != arrowDirection.Left);
        if (!Object.Active && canvasGroup != null) canvasGroup.alpha = 0;       // the last arrow may have been hidden before it had faded
        Object.Active = true;
        fadeArrow.Stop();
        fadeArrow = TavikAnimation.CrossFadeAlphaCanvasGroup(Host, canvasGroup, 1, FadeTime);
    }

    public void HideContinueArrow(bool forceHide)
    {
        if (!Object.Active) return;
        fadeArrow.Stop();
        if (forceHide) Object.Active = false;
        else fadeArrow = TavikAnimation.CrossFadeAlphaCanvasGroup(Host, canvasGroup, 0, FadeTime, desactivateAtEnd: Object);
    }

    /// Hides the arrow until `UnPause`. It is called again when players come back from a menu to the pause, and must then still know how visible the arrow was.
    public void Pause()
    {
        if (canvasGroup != null && canvasGroup.alpha > 0) (lastAlpha, canvasGroup.alpha) = (canvasGroup.alpha, 0);
    }

    public void UnPause()
    {
        if (canvasGroup != null) canvasGroup.alpha = lastAlpha;
    }
}
