// The icon that shows while the game saves.
public partial class PlayerUI
{
    const float SaveIconFadeTime = 1;               // real seconds

    public SceneObject saveIcon;
    public string[] saveAnimState = [];             // one of these plays at random

    CanvasGroup saveIconCanvasGroup;
    Animator saveIconAnimator;
    Routine fadeSaveIcon;

    void StartSaveIcon()
    {
        if (saveIcon != null) (saveIcon.Active, saveIconCanvasGroup, saveIconAnimator) = (false, saveIcon.Get<CanvasGroup>(), saveIcon.Get<Animator>());
    }

    public static void StartSavingUI()
    {
        if (!Current.Is(out var hud) || hud.saveIcon == null || hud.hideSave) return;
        hud.saveIcon.Active = true;
        hud.FadeSaveIcon(1, null);
        if (hud.saveIconAnimator != null && hud.saveAnimState is [_, ..] states) hud.saveIconAnimator.Play(states[Dice.Shared.Int(0, states.Length)]);
    }

    public static void EndSavingUI()
    {
        if (Current.Is(out var hud) && hud.saveIcon != null && hud.saveIcon.Active) hud.FadeSaveIcon(0, hud.saveIcon);
    }

    void FadeSaveIcon(float alpha, SceneObject hiddenAtEnd)
    {
        fadeSaveIcon.Stop();
        fadeSaveIcon = TavikAnimation.CrossFadeAlphaCanvasGroup(this, saveIconCanvasGroup, alpha, SaveIconFadeTime, true, hiddenAtEnd);
    }
}
