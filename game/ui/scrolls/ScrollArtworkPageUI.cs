/// A page on the wall of playbills: either a picture, or the playbills of a level, with a bare nail for each one still missing.
/// If players opened the page with keys, a faded playbill hangs on each bare nail.
/// Each key that players put into a lock is saved at once. They can take it out again, and they get it back when they finish the level.
public class ScrollArtworkPageUI : Behaviour
{
    const int ShadeOpacity = 200;           // opacity (0 to 255) of the shade behind the window that asks whether to use keys
    const float CoverFadeTime = 0.6f;       // real seconds
    const float MissingAlpha = 0.4f;        // alpha of playbills that players haven't found

    public Image background, artworkImage;
    public SceneObject frame;               // around the picture
    public Transform wall;                  // where the playbills hang
    public SceneObject nail;                // a template
    public SceneObject[] locksLayout = [];  // the first for one lock, the next for two
    public CanvasGroup lockImageCanvasGroup, locksObjectsCanvasGroup;
    public LocalizedText unlockLocalizeParamManager;            // how to open the page
    [I2Term] public string confirmUnlockScrollTermTitle = "", confirmUnlockScrollTermText = "";
    public float playbillSpacing = 400, playbillTilt = 2;       // units; degrees

    [NotStored] public string artworkName = "", levelName = "";
    readonly List<int> unlockedKeys = new();
    readonly List<(SceneObject bill, SceneObject nail)> missing = new();
    ScrollArtworkLockUI[] artworkLocks = [];
    int nbLocks;
    bool showsNewPlaybill;                  // one of its playbills has just been found and is being shown
    ScrollViewerUI viewer;

    static SavedData Saved => SaveManager.GetSavedData();

    /// Whether the level is done, or every lock has its key.
    public bool IsUnlocked => showsNewPlaybill || Saved.GetLevelIsDone(artworkName) || HasAllKeys;

    bool HasAllKeys => unlockedKeys.Count >= nbLocks;

    public bool areLocksUsable { set => locksObjectsCanvasGroup.takesInput = value; }

    public void SetImage(ScrollViewerUI owner, ScrollViewerUI.WorldInfo world, ScrollViewerUI.ScrollInfo entry, float offset, float width)
    {
        (viewer, artworkName, levelName) = (owner, entry.associatedScrollmap, entry.levelName);
        Transform.LocalPosition = new(offset, 0, 0);
        Get<CanvasRect>().Width = width;
        unlockLocalizeParamManager.Term = entry.lockedTerm;
        background.color = world.wallColor;
        artworkImage.sprite = entry.scrollImage;
        frame.Active = entry.scrollImage != null;
        HangPlaybills(entry);
        ChooseLocksLayout(entry);
        if (Saved.buyableArtworkSaveData.GetSavedArtwork(artworkName) is { } saved) unlockedKeys.AddRange(saved._unlockedKeys);
        (lockImageCanvasGroup.Object.Active, locksObjectsCanvasGroup.Object.Active) = (!IsUnlocked, !IsUnlocked);
        ShowLocks();
        if (HasAllKeys) ShowMissingPlaybills();
    }

    void HangPlaybills(ScrollViewerUI.ScrollInfo entry)
    {
        for (int i = 0; i < entry.playbills.Length; i++)
        {
            bool isFound = GlobalParam.CollectibleList.Is(out var list) && Saved.CollectibleSaveData.IsCollected(list.GetCollectible(artworkName, i, CollectibleData.CollectibleType.Scroll));
            showsNewPlaybill |= isFound && viewer.OpenMenuFrom == ScrollViewerUI.MenuSource.UnlockScroll;
            var hung = Copy(isFound ? entry.playbills[i] : nail, wall);
            hung.Transform.LocalPosition = new((i - (entry.playbills.Length - 1) / 2f) * playbillSpacing, 0, 0);
            hung.Transform.LocalAngle = i % 2 == 0 ? playbillTilt : -playbillTilt;
            if (!isFound) missing.Add((entry.playbills[i], hung));
        }
    }

    void ShowMissingPlaybills()
    {
        foreach (var (bill, nail) in missing) Copy(bill, nail.Transform).GetOrAdd<CanvasGroup>().alpha = MissingAlpha;
        missing.Clear();
    }

    void ChooseLocksLayout(ScrollViewerUI.ScrollInfo entry)
    {
        nbLocks = Math.Max(1, entry.GetNumberOfLocks());
        if (nbLocks > locksLayout.Length)
        {
            TavikDebug.LogUIError($"Number of locks found for {levelName} above the maximum {locksLayout.Length} and so set to 1");
            nbLocks = 1;
        }
        for (int i = 0; i < locksLayout.Length; i++) locksLayout[i].Active = i == nbLocks - 1;
        artworkLocks = [.. locksLayout[nbLocks - 1].GetAllBelow<ScrollArtworkLockUI>(true)];
    }

    void ShowLocks()
    {
        for (int i = 0; i < artworkLocks.Length; i++) artworkLocks[i].SetLockState(!unlockedKeys.Contains(i));
    }

    public void SelectFirstLock()
    {
        if (!IsUnlocked) Selection.Select(artworkLocks[0].button.Object);
    }

    /// Puts a key in or takes it out. The last key can't be taken back, so players are asked first.
    public void TryToggleLock(int lockIndex)
    {
        if (viewer.menuDisable || IsUnlocked) return;
        if (unlockedKeys.Remove(lockIndex)) Pay(-1);
        else if (unlockedKeys.Count == nbLocks - 1) AskToUnlock([lockIndex]);
        else if (Saved.savedGameValues.GetAvalaibleKeysCount() <= 0) viewer.ShowTooFewKeys();
        else
        {
            unlockedKeys.Add(lockIndex);
            Pay(1);
        }
    }

    // Stores the keys and the locks they are in with a single save.
    void Pay(int keys)
    {
        Saved.savedGameValues.SpendCollectedKeys(keys);
        Saved.buyableArtworkSaveData.SaveArtworkUnlockProgression(artworkName, unlockedKeys);
        SaveManager.SaveNormalSave();
        ShowLocks();
        viewer.UpdateCollectibleText();
        if (IsUnlocked) Run(Open());
    }

    /// Offers to put a key into each lock that is still empty.
    public void BuyArtwork()
    {
        if (!viewer.menuDisable && !IsUnlocked) AskToUnlock([.. Enumerable.Range(0, nbLocks).Except(unlockedKeys)]);
    }

    void AskToUnlock(int[] locks)
    {
        if (Saved.savedGameValues.GetAvalaibleKeysCount() < locks.Length)
        {
            viewer.ShowTooFewKeys();
            return;
        }
        Audio.Fire(viewer.artworkSelBuy, viewer.Object);
        Input.ConsumePresses();
        var window = InGameConfirmWindow.InstantiateConfirmWindow(viewer.confirmationWindowPrefab, viewer.confirmWindowParent);
        if (window == null) return;
        viewer.menuDisable = window.IgnoresHastyPresses = true;
        window.ConfirmAction += () =>
        {
            viewer.menuDisable = false;
            unlockedKeys.AddRange(locks);
            Pay(locks.Length);
        };
        window.CancelAction += () => viewer.menuDisable = false;
        window.Init(confirmUnlockScrollTermTitle, confirmUnlockScrollTermText, null, null, ShadeOpacity, true);
        window.SetDescriptionLockParameterValue("KEY_COUNT", locks.Length.ToString());
    }

    // The locks and the cover fade away.
    IEnumerator<Wait> Open()
    {
        Audio.Fire(viewer.artworkSelUnlock, viewer.Object);
        ShowMissingPlaybills();
        viewer.ShowCurrent();
        Run(TavikAnimation.FadeAlpha(locksObjectsCanvasGroup, 1, 0, CoverFadeTime, realTime: true));
        yield return Wait.For(TavikAnimation.FadeAlpha(lockImageCanvasGroup, 1, 0, CoverFadeTime, realTime: true));
        (lockImageCanvasGroup.Object.Active, locksObjectsCanvasGroup.Object.Active) = (false, false);
    }
}
