// The banners that show when players find a playbill or a key.
public partial class PlayerUI
{
    const float BannerTime = 3, BannerHideTime = 1;         // real seconds

    public Animator scrollUnlockAnimator, keyUnlockAnimator;

    Routine displayScrollUnlockCoroutine, displayKeyUnlockCoroutine;

    public void DisplayScrollUnlock()
    {
        RemoveScrollUnlock();
        displayScrollUnlockCoroutine = Run(DisplayHideScrollUnlock());
    }

    public void DisplayKeyUnlock()
    {
        RemoveKeyUnlock();
        displayKeyUnlockCoroutine = Run(DisplayHideKeyUnlock());
    }

    public void RemoveScrollUnlock() => RemoveBanner(scrollUnlockAnimator, displayScrollUnlockCoroutine);
    public void RemoveKeyUnlock() => RemoveBanner(keyUnlockAnimator, displayKeyUnlockCoroutine);

    public IEnumerator<Wait> DisplayHideScrollUnlock() => ShowBanner(scrollUnlockAnimator);
    public IEnumerator<Wait> DisplayHideKeyUnlock() => ShowBanner(keyUnlockAnimator);

    static IEnumerator<Wait> ShowBanner(Animator banner)
    {
        if (banner == null) yield break;
        banner.Object.Active = true;
        yield return Wait.RealSeconds(BannerTime);
        banner.Play("HidePanel");
        yield return Wait.RealSeconds(BannerHideTime);
        banner.Object.Active = false;
    }

    static void RemoveBanner(Animator banner, Routine showing)
    {
        showing.Stop();
        if (banner != null) banner.Object.Active = false;
    }
}
