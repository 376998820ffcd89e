/// One part of a level, shown in a row with the others.
public class SubLevelUI : Behaviour
{
    static readonly Color shutColor = new(0, 0, 0, 0.5f);

    public Image SubLevelTypeImage;
    public SceneObject SubLevelNumber, SubLevelUnlockVFX;
    public LevelProgressionUI SubLevelProgression;
    public CanvasGroup SubLevelProgressionCanvasGroup;
    public SceneObject onPressButtonVFX;
    public SceneObject currentLevelSphere;              // where the cursor stands while this part is selected
    public Animator levelSphereAnimator;
    public Sprite ClassicLevelSprite, MidBossLevelSprite;
    public Animator SubLevelAnimator;
    public SceneObject inputCallToAction;
    [NotStored] public bool Unlocked;
    public AdventureMapSelection AssociatedAdventureMapCmp;
    [NotStored] public int subLevelId;                  // counted from 1
    public Button button;
    [NotStored] public SubLevel associatedSubLevel;

    public void UpdateSubLevelUI(SubLevel sub, int number)
    {
        if (AssociatedAdventureMapCmp == null) AssociatedAdventureMapCmp = GetAbove<AdventureMapSelection>();
        if (button == null) button = Get<Button>();
        (associatedSubLevel, subLevelId) = (sub, number);
        TavikDebug.LogUI($"UpdateSubLevelUI ID = {number} - associatedSubLevel : {sub.subLevelDestination.scene} - {sub.subLevelDestination.descriptor}");
        SubLevelTypeImage.sprite = sub.subLevelType == SubLevelType.MidBoss ? MidBossLevelSprite : ClassicLevelSprite;
        UpdateLockState();
        UpdateProgression();
    }

    public void UpdateLockState()
    {
        var start = associatedSubLevel.subLevelDestination;
        Unlocked = associatedSubLevel.forceUnlocked || AssociatedAdventureMapCmp.everythingIsUnlocked || AdventureMapSelection.IsReached(start);
        if (Unlocked) TavikDebug.LogUI("Unlocking level : " + start.scene);
        button.interactable = Unlocked;
        SubLevelNumber.SetActive(Unlocked);
        if (SubLevelProgression != null) SubLevelProgression.Object.Active = Unlocked;
        SubLevelUnlockVFX.SetActive(Unlocked);
        if (SubLevelAnimator != null) SubLevelAnimator.Enabled = Unlocked;
        SubLevelTypeImage.color = Unlocked ? Color.White : shutColor;
        if (SubLevelProgressionCanvasGroup != null) SubLevelProgressionCanvasGroup.alpha = 1;           // players may have left the page while it was fading in
    }

    /// If the part has no `LevelDescriptor`, its coin badge turns red.
    public void UpdateProgression()
    {
        if (SubLevelProgression == null) return;
        if (AdventureMapSelection.GetLevelDescriptor(associatedSubLevel.subLevelDestination).Is(out var level))
        {
            SubLevelProgression.Show(level);
            AssociatedAdventureMapCmp.ShowRank(SubLevelProgression.rankCompleteInfo, level);
            return;
        }
        SubLevelProgression.coinsCompleteInfo.SetActive(true);
        if (SubLevelProgression.coinsCompleteInfo != null && SubLevelProgression.coinsCompleteInfo.Get<Image>().Is(out var coin)) coin.color = Color.Red;
    }

    public void OnButtonPressed()
    {
        if (!Unlocked) return;
        AssociatedAdventureMapCmp.OpenMapDescriptor(true, associatedSubLevel.subLevelDestination, subLevelId);
        onPressButtonVFX.SetActive(false);
        onPressButtonVFX.SetActive(true);
        AssociatedAdventureMapCmp.subLevelContainer.SelectSubLevel(subLevelId - 1);
    }

    /// Right after a level, this is true only for the part that comes next; otherwise, for every open part.
    public bool IsNextLevel() => AssociatedAdventureMapCmp.OpenMenuFrom != AdventureMapSelection.MenuSource.FinishLevel ? Unlocked
        : GlobalGameplayManager.singleton.adventureBehavior.NextMapDestination is { } next && next.scene == associatedSubLevel.subLevelDestination.scene;

    public void PlaySelectionSound() => Audio.Fire(GlobalGameParam.singleton.menu_switchMediumSoundEvent);
    public void DisplayCurrentLevelSphere() => currentLevelSphere.SetActive(true);
    public void DisplayHideInputCallToAction(bool show) => inputCallToAction.SetActive(show);

    public void FakeLockedState()
    {
        SubLevelTypeImage.color = shutColor;
        if (SubLevelProgressionCanvasGroup != null) SubLevelProgressionCanvasGroup.alpha = 0;
    }

    /// Lights the part up. The fade is in real seconds.
    public void PlayUnlockFeedback(float fadeTime)
    {
        AssociatedAdventureMapCmp.Run(AdventureMapSelection.LevelInfos.CrossFadeColor(SubLevelTypeImage, Color.White, fadeTime));
        if (SubLevelProgressionCanvasGroup != null) AssociatedAdventureMapCmp.Run(AssociatedAdventureMapCmp.FadeCanvasGroup(SubLevelProgressionCanvasGroup, 1, fadeTime));
    }
}
