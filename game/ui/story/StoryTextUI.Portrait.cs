using static AssetBundleCustomManager;

// The speaker's face.
public partial class StoryTextUI
{
    const float PortraitFadeTime = 0.1f;            // real seconds

    public SceneObject portraitRef;

    Image portraitImage;

    IEnumerator<Wait> ShowPortrait(DialogData line)
    {
        if (portraitImage == null || string.IsNullOrWhiteSpace(line.portraitBundleName) || line.portraitSprite == null)
        {
            portraitRef.SetActive(false);
            yield break;
        }
        bool wasVisible = portraitRef.Active;
        portraitRef.Active = true;
        if (wasVisible) portraitImage.sprite = line.portraitSprite;         // show the new face at once: the name has changed already, and the bundle takes a moment to load
        else portraitImage.color.A = 0;

        yield return Wait.For(LoadResource(AssetBundleType.Specific, line.portraitBundleName));
        var picture = GetResource(AssetBundleType.Specific, line.portraitBundleName)?.Get<Sprite>(line.portraitSprite.Name);
        ReleaseResource(AssetBundleType.Specific, line.portraitBundleName);
        if (line != CurrentLine) yield break;
        portraitImage.sprite = picture != null ? picture : line.portraitSprite;
        if (portraitImage.color.A < 1) yield return Wait.For(TavikAnimation.FadeAlpha(portraitImage, 0, 1, PortraitFadeTime, realTime: true));
    }
}
