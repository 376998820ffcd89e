using static AdventureMapSelection;

/// The parts of a level in a row, with a light that glides to the selected one.
public class SubLevelUIContainer : Behaviour
{
    const float LinkFillTime = 3, PartFadeTime = 0.5f;  // real seconds

    public SubLevelUI[] SubLevelUIs = [];               // one for each part of a level; there are more than any level needs
    public Image[] LevelLinks = [];                     // each joins two neighbours
    public Animator[] LevelLinksAnimator = [];
    public Transform selectionCursor;
    public Animator levelSphereAnimator;
    [NotStored] public Vector3 selectionFollowSphereTarget;
    [NotStored] public int selectedLevelIndex, currentSubLevelCount;    // index of the selected part; number of open parts
    public AdventureMapSelection adventureMapSelection;

    SubLevelUI Selected => SubLevelUIs[selectedLevelIndex];

    public override void OnEnabled()
    {
        foreach (var part in SubLevelUIs) part.DisplayHideInputCallToAction(false);
    }

    public void UpdateContainer(SubLevelSet set, MenuSource source)
    {
        if (adventureMapSelection == null) adventureMapSelection = GetAbove<AdventureMapSelection>();
        selectionCursor.Object.Active = false;
        foreach (var part in SubLevelUIs) part.Object.Active = false;
        foreach (var link in LevelLinks) link.Object.Active = false;
        int target = Fill(set);
        bool isNews = source == MenuSource.FinishLevel && !adventureMapSelection.LastLevelAlreadyUnlock;
        if (!isNews)
        {
            if (!adventureMapSelection.IsLevelSelectedTheLastUnlocked() && target == set.subLevels.Count - 1) target = 0;
            selectionCursor.Object.Active = true;
        }
        foreach (var part in SubLevelUIs) part.DisplayHideInputCallToAction(false);
        selectedLevelIndex = target;
        Selected.DisplayHideInputCallToAction(true);
        selectionCursor.Position = selectionFollowSphereTarget = Selected.currentLevelSphere.Transform.Position;
        if (!isNews || !adventureMapSelection.IsLevelSelectedTheLastUnlocked()) return;
        Audio.Fire(adventureMapSelection.unlockSubLevelSound, adventureMapSelection.Object);
        Run(PlaySubLevelUnlockedFeedback(target, LinkFillTime, PartFadeTime));
    }

    // Shows the parts and returns the one to select first: the last part that players can continue with.
    int Fill(SubLevelSet set)
    {
        int target = currentSubLevelCount = 0;
        for (int i = 0; i < Math.Min(set.subLevels.Count, SubLevelUIs.Length); i++)
        {
            SubLevelUIs[i].Object.Active = true;
            SubLevelUIs[i].UpdateSubLevelUI(set.subLevels[i], i + 1);
            if (i > 0 && i <= LevelLinks.Length)
            {
                LevelLinks[i - 1].Object.Active = true;
                (LevelLinks[i - 1].color, LevelLinks[i - 1].fillAmount) = (SubLevelUIs[i - 1].Unlocked && SubLevelUIs[i].Unlocked ? Color.White : Color.Clear, 1);
            }
            if (SubLevelUIs[i].IsNextLevel()) target = i;
            if (SubLevelUIs[i].Unlocked) currentSubLevelCount++;
        }
        return target;
    }

    /// A light runs along the link, and the next part wakes up. Both times are real seconds.
    public IEnumerator<Wait> PlaySubLevelUnlockedFeedback(int entry, float linkFillTime, float fadeTime)
    {
        var part = SubLevelUIs[entry];
        part.FakeLockedState();
        if (entry > 0 && entry <= LevelLinks.Length)
        {
            var link = LevelLinks[entry - 1];
            for (float elapsed = 0; elapsed < linkFillTime; elapsed += Clock.UnscaledDelta)
            {
                link.fillAmount = elapsed / linkFillTime;
                yield return Wait.NextFrame;
            }
            link.fillAmount = 1;
        }
        part.PlayUnlockFeedback(fadeTime);
        selectionCursor.Position = part.currentLevelSphere.Transform.Position;
        selectionCursor.Object.Active = true;
        if (levelSphereAnimator != null) levelSphereAnimator.Play("StartLevel");
    }

    public override void OnFrame()
    {
        selectionFollowSphereTarget = Selected.currentLevelSphere.Transform.Position;
        selectionCursor.Position = Blend(selectionCursor.Position, selectionFollowSphereTarget, adventureMapSelection.selectionFollowSphereSpeed * Clock.UnscaledDelta);
    }

    public void SelectSubLevel(int index)
    {
        if (index == selectedLevelIndex || (uint)index >= SubLevelUIs.Length) return;
        Selected.DisplayHideInputCallToAction(false);
        selectedLevelIndex = index;
        Selected.DisplayHideInputCallToAction(true);
        Selected.PlaySelectionSound();
        if (PlayerUI.Current.Is(out var hud)) hud.lastSelectedSubLevelInMenu = index;
    }

    public void SelectNextSubLevel() => SelectSubLevel(Math.Max(Math.Min(selectedLevelIndex + 1, currentSubLevelCount - 1), 0));
    public void SelectPreviousSubLevel() => SelectSubLevel(Math.Max(selectedLevelIndex - 1, 0));
    public void SelectCurrentSubLevel() => Selected.OnButtonPressed();
}
