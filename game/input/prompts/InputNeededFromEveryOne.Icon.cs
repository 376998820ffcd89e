// The button on the HUD, pinned to a place in the level. Heroes' presses count even if it isn't shown.
public partial class InputNeededFromEveryOne
{
    public SceneObject iconGameObject;
    public Text missingPressesText;                             // says how many presses are still missing

    const float ButtonShownTime = 0.7f;                         // seconds for which each player's button is shown in turn

    Canvas canvas;
    Animator iconAnimator;
    Image iconImg;
    Text iconText;
    float iconHeight;
    int lastAnim;                                               // hash of the animator state that played before the pause

    public override void OnStart()
    {
        canvas = GetAbove<Canvas>();
        if (PlayerUI.alwaysHideUI) return;
        if (iconGameObject == null)
        {
            TavikDebug.DebugLogAssertion("iconGameObject not set in InputNeededFromEveryOne (PlayerUI)");
            return;
        }
        (iconAnimator, iconImg) = (iconGameObject.GetBelow<Animator>(true), iconGameObject.GetBelow<Image>(true));
        if (iconImg != null) (iconText, iconHeight) = (InputVisual.MakeKeyText(iconImg), iconImg.Box.Height);
        if (iconText != null) iconText.size = iconHeight / 2;
    }

    void ShowIcon()
    {
        PlaceIcon();
        if (iconImg == null || iconAnimator == null) return;
        ShowButton();
        iconAnimator.ResetTrigger("FadeOut");
        PlayIcon("Idle");
        ShowMissingPresses();
    }

    int ShownButtonIndex => (int)(startedSince / ButtonShownTime);

    // Shows each player's button in turn, because keyboards and pads have different ones.
    void ShowButton()
    {
        if (iconImg == null || Heroes.Count == 0 || Heroes[ShownButtonIndex % Heroes.Count] is not { } hero) return;
        InputVisual.GetGlyph(out var glyph, hero.PlayerInput, parameters.actionNeeded, parameters.axisParam is not null, parameters.glyphType);
        InputVisual.ChangeImageSpriteAndSize(glyph, iconImg, iconText, iconHeight);
    }

    void ShowMissingPresses()
    {
        if (missingPressesText != null) missingPressesText.text = $"×{Math.Max(0, neededInputs - inputsDone)}";
    }

    void PlaceIcon()
    {
        if (iconGameObject == null) return;
        iconGameObject.Active = started && !PlayerUI.alwaysHideUI;
        if (!started || canvas == null || parameters.neededInputGraphicPosition == null || !PlayerCamera.singleton.Is(out var camera)) return;
        iconGameObject.Get<CanvasRect>().AnchoredPosition =
            TavikGeometry.WorldToCanvasPosition(canvas, camera.cameraCompPlayground, parameters.neededInputGraphicPosition.Position);
    }

    void PlayIcon(string state)
    {
        if (iconAnimator != null) iconAnimator.Play(state);
    }

    public void Pause()
    {
        if (!started || iconAnimator == null || iconAnimator.State().IsName("Empty")) return;
        lastAnim = iconAnimator.State().Hash;
        PlayIcon("Empty");
    }

    public void UnPause()
    {
        if (started && iconAnimator != null) iconAnimator.Play(lastAnim);
    }

    public void CinematicStart(object payload)
    {
        if (iconImg != null) InputVisual.ChangeImageSpriteAndSizeToHiden(iconImg, iconText);
    }

    /// Does nothing: one icon serves all heroes.
    public void OldWayMultiPlayerStart(Sprite sprite) { }
}
