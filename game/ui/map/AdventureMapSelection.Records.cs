// A world of the garden and the places in it. The fields are filled when the map is built; players' progress is read when it opens.
public partial class AdventureMapSelection
{
    public class WorldInfos
    {
        public string Name = "";
        public int index;
        [I2Term] public string displayedName = "";
        public LockCameraActivable worldLockCam;    // keeps the camera on this world
        public SceneObject allLevelsHolder;
        public LevelInfos[] allLevelsInfos = [];    // in playing order
        public float[] levelsCamOffset = [];        // units that the camera moves sideways to show each level
        public SceneObject shutSign;                // shown until the world's first place is open
    }

    public class LevelInfos
    {
        public string Name = "";                    // the name under which saves know its playbills
        public int index;
        public bool isABoss;
        public SceneObject graphic;                     // a glow, hidden when the map opens
        public SceneObject graphicFinished;             // the place's own image, tinted while it is shut
        public SceneObject graphicScroll;               // shown once its first playbill is found
        public SceneObject nextLevelTransitionGraphic;  // the path to the next place
        public Transform vfxHolder;                     // where the cursor's light stands
        public CanvasGroup progressionGroup;
        [I2Term] public string displayedName = "";
        public Texture[] pictures = [];             // one for each part of the level
        public Button button;
        public SceneObject holder;
        public Destination destination = new();
        public GlobalGameplayManager.GameMode gameMode;
        [AudioEvent] public string selectLevelSound = "", unlockLevelSound = "";
        public float bossSoundDuration = 2;         // real seconds for which a boss speaks when players select him; other places make no sound meanwhile
        public SubLevelSet subLevelSet;             // for a level in parts
        public bool changeNextLevel;                // whether `nextLevelChanged` is the next level in a demo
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

        /// Where players begin the level.
        public Destination Start => IsInParts ? subLevelSet.subLevels[0].subLevelDestination : destination;

        /// The last part of the level, or the whole level if it isn't in parts.
        public Destination LastPart => IsInParts ? subLevelSet.subLevels[^1].subLevelDestination : destination;

        public bool Owns(string scene) => destination.scene == scene || PartIndex(scene) >= 0;

        /// -1 if the scene isn't one of its parts.
        public int PartIndex(string scene) => subLevelSet != null ? subLevelSet.subLevels.FindIndex(part => part.subLevelDestination.scene == scene) : -1;

        /// Shows the place shut, or opens it with a little show.
        /// Only a level in parts is saved as open here; others are saved when the level before them is won.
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
                if (LevelExists(part.subLevelDestination)) SaveManager.SaveCheckPoint(part.subLevelDestination, forceSave);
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
