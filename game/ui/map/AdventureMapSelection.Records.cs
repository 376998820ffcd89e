// A world of the garden and the places in it. What they hold is built with the map; how far players got is read when it opens.
public partial class AdventureMapSelection
{
    public class WorldInfos
    {
        public string Name = "";
        public int index;
        [I2Term] public string displayedName = "";
        public LockCameraActivable worldLockCam;    // frames it
        public SceneObject allLevelsHolder;
        public LevelInfos[] allLevelsInfos = [];    // as they follow each other
        public float[] levelsCamOffset = [];        // where the camera's panel stands for each
        public SceneObject shutSign;                // while nobody has got there
    }

    public class LevelInfos
    {
        public string Name = "";                    // by which saves know its playbills
        public int index;
        public bool isABoss;
        public SceneObject graphic;                 // gone as soon as it is known whether the place is open
        public SceneObject graphicFinished;         // its picture
        public SceneObject graphicScroll;           // its playbill was found
        public SceneObject nextLevelTransitionGraphic;      // the path that leads on
        public Transform vfxHolder;                 // where the cursor's light stands
        public CanvasGroup progressionGroup;
        [I2Term] public string displayedName = "";
        public Texture[] pictures = [];             // of each of its parts
        public Button button;
        public SceneObject holder;
        public Destination destination = new();
        public GlobalGameplayManager.GameMode gameMode;
        [AudioEvent] public string selectLevelSound = "", unlockLevelSound = "";
        public float bossSoundDuration = 2;         // real seconds in which no other place is heard
        public SubLevelSet subLevelSet;             // for a level in parts
        public bool changeNextLevel;                // in a demo, to:
        public Destination nextLevelChanged = new();

        public Animator HolderAnimator { get; set; }
        public Animator ScrollAnimator { get; set; }
        public Animator LockVFXAnimator { get; set; }
        public LevelInfos PreviousLevel { get; set; }
        public LevelInfos NextLevel { get; set; }
        public int AssociatedWorldIndex { get; set; }
        public AdventureMapSelection AssociatedAdventureMapCmp { get; set; }
        public LevelProgressionUI ProgressionInfo { get; set; }
        public bool Unlocked { get; set; }
        public bool Finished { get; set; }
        public int TotalCoinValueCollected { get; set; }

        bool IsInParts => subLevelSet != null && subLevelSet.subLevels.Count > 0;

        /// Where players begin.
        public Destination Start => IsInParts ? subLevelSet.subLevels[0].subLevelDestination : destination;

        /// Where they have been through all of it.
        public Destination LastPart => IsInParts ? subLevelSet.subLevels[^1].subLevelDestination : destination;

        public bool Owns(string scene) => destination.scene == scene || PartOf(scene) >= 0;

        /// -1 for a level that isn't in parts.
        public int PartOf(string scene) => subLevelSet != null ? subLevelSet.subLevels.FindIndex(part => part.subLevelDestination.scene == scene) : -1;

        /// Shows it shut, or opens it before one's eyes. Only a level in parts writes down here that it is open: others are reached at a level's end.
        public void UnlockLevel(bool lockState, bool unlockAllSubLevels, bool forceSave)
        {
            var map = AssociatedAdventureMapCmp;
            Unlocked = lockState;
            graphicFinished.SetActive(true);
            button.interactable = lockState;
            if (!lockState)
            {
                if (HolderAnimator != null) HolderAnimator.Enabled = false;
                graphic.SetActive(false);
                if (Picture != null) Picture.color = map.lockColor;
                return;
            }
            if (Picture != null) map.Run(CrossFadeColor(Picture, Color.White, 1));
            if (HolderAnimator != null)
            {
                HolderAnimator.Enabled = true;
                HolderAnimator.Play("Unlock");
            }
            if (LockVFXAnimator != null) LockVFXAnimator.Play("Stop");
            UpdateProgressionInfo();
            map.Run(() => graphic.SetActive(false), 2, unscaled: true);
            PreviousLevel?.UpdateTransitionInfo();
            if (!IsInParts) return;
            foreach (var part in unlockAllSubLevels ? subLevelSet.subLevels : [subLevelSet.subLevels[0]])
                if (IsThere(part.subLevelDestination)) SaveManager.SaveCheckPoint(part.subLevelDestination, forceSave);
        }

        Image Picture => graphicFinished != null ? graphicFinished.Get<Image>() : null;

        public void MarkAsFinished()
        {
            Finished = true;
            graphicFinished.SetActive(true);
            if (HolderAnimator != null) HolderAnimator.Play("Finish");
            AssociatedAdventureMapCmp.PlayOnCursor("Click");
        }

        public void InstantiateProgressionInfo()
        {
            if (AssociatedAdventureMapCmp.levelProgressionPrefab == null || progressionGroup == null) return;
            ProgressionInfo = Copy(AssociatedAdventureMapCmp.levelProgressionPrefab, progressionGroup.Transform).Get<LevelProgressionUI>();
            UpdateProgressionInfo();
        }

        public void UpdateProgressionInfo()
        {
            if (ProgressionInfo == null) return;
            if (subLevelSet == null)
            {
                if (!GetMapLevelDescriptor(this).Is(out var level)) return;
                ProgressionInfo.Show(level);
                AssociatedAdventureMapCmp.ShowRank(ProgressionInfo, level);
            }
            else
            {
                var parts = subLevelSet.subLevels.ConvertAll(static part => GetLevelDescriptor(part.subLevelDestination));
                ProgressionInfo.coinsCompleteInfo.SetActive(parts.TrueForAll(GetCoinsCompleted));
                ProgressionInfo.keyCompleteInfo.SetActive(parts.TrueForAll(GetKeyCollected));
                ProgressionInfo.bestTimeCompleteInfo.SetActive(parts.TrueForAll(GetBestTimeBeaten));
            }
            progressionGroup.alpha = Unlocked ? 1 : 0;
            UpdateTransitionInfo();
        }

        public void UpdateTransitionInfo() => nextLevelTransitionGraphic.SetActive(NextLevel is { Unlocked: true });

        public static IEnumerator<Wait> CrossFadeColor(Image image, Color targetColor, float duration) =>
            TavikAnimation.FadeColor(image, image.color, targetColor, duration, realTime: true);
    }
}
