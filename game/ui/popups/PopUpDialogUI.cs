using static AssetBundleCustomManager;

namespace Tavik.UI;

/// A small box with a face and one line. The bundle with the face stays loaded as long as any box needs it.
public class PopUpDialogUI : Behaviour
{
    public enum PopUpAnimationType { FromTop = 0, FromDown = 1, CustomPosition = 2 }

    public Animator animator;
    public Image portrait;
    public LocalizedText dialogText;
    public string openFromTopTrigger = "", openFromDownTrigger = "", openCustomPositionTrigger = "", closeTrigger = "";
    // Overridden in content/menus/hud/StoryHud.cs.
    public float timeBeforeUnload = 1.5f;           // seconds from closing until the box can be used again

    bool autoClose, isClosing;
    float timeBeforeHide;
    PopUpDialogData popUpData;
    Bundle popUpAssetBundle;

    /// On from when the box opens until it has closed and can be used again.
    public bool Open { get; private set; }

    public void OpenDialog(PopUpDialogData data, PopUpAnimationType animType, float autoCloseAfter)
    {
        (popUpData, dialogText.Term) = (data, data.localizeId);
        Run(EffectiveOpenPopUpDialog(animType));
        (Open, isClosing, autoClose, timeBeforeHide) = (true, false, autoCloseAfter > 0, autoCloseAfter);
    }

    public IEnumerator<Wait> EffectiveOpenPopUpDialog(PopUpAnimationType animType)
    {
        yield return Wait.For(EffectiveLoadPopUpAsset());
        if (isClosing) yield break;
        animator.SetTrigger(animType switch
        {
            PopUpAnimationType.FromDown => openFromDownTrigger,
            PopUpAnimationType.CustomPosition => openCustomPositionTrigger,
            _ => openFromTopTrigger,
        });
    }

    public IEnumerator<Wait> EffectiveLoadPopUpAsset()
    {
        yield return Wait.NextFrame;
        popUpAssetBundle = GetResource(AssetBundleType.Specific, popUpData.bundle);
        if (popUpAssetBundle is null) Log.Error("PopUpDialogUI : No Bundle found for {0} data.", popUpData.name);
        else portrait.sprite = popUpAssetBundle.Get<Sprite>(popUpData.portraitTextureName);
    }

    public override void OnFrame()
    {
        if (!autoClose) return;
        timeBeforeHide -= Clock.Delta;
        if (timeBeforeHide <= 0) HideDialog();
    }

    /// Works only once for each line: a second call would release the bundle of another box.
    public void HideDialog()
    {
        if (!Open || isClosing) return;
        (autoClose, isClosing) = (false, true);
        animator.SetTrigger(closeTrigger);
        TavikUtility.RunAfterWithCoroutine(this, UnloadPopUpAsset, timeBeforeUnload);
    }

    public void UnloadPopUpAsset() => Run(EffectiveUnloadPopUpAsset());

    public IEnumerator<Wait> EffectiveUnloadPopUpAsset()
    {
        yield return Wait.NextFrame;
        Open = false;
        var inUse = PopUpDialogManager.singleton.LoadedBundle;
        inUse.Remove(popUpData.bundle);
        if (!inUse.Contains(popUpData.bundle))
        {
            popUpAssetBundle?.Close(withAssets: true);
            ReleaseResource(AssetBundleType.Specific, popUpData.bundle);
        }
        Object.Active = false;
    }
}
