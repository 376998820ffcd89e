using static AssetBundleCustomManager;

/// One of the heroes, with a template for each of his forms.
public class PlayerAndPrefabs
{
    public string Name = "";
    public int index;
    public PlayerPrefab[] prefabs = [];
    public bool blocked, adventureAvailable = true;
    public PlayerSubType overridePlayerSubTypeIndex = PlayerSubType.Normal;     // the form that this hero must take

    /// If the hero has fewer forms than this number, counting starts again at the first one.
    public PlayerSubType AvailableFormFor(PlayerSubType form) => prefabs.Length == 0 ? form : (PlayerSubType)((int)form % prefabs.Length);

    /// The template of one form. A level loads only the forms that are played in it.
    public class PlayerPrefab
    {
        public PlayerSubType subType;
        public SceneObject prefab;
        public string prefabAssetBundle = "";

        /// Loads the template in the background and makes one hero in advance, so that nobody waits for the first one.
        public void Load()
        {
            if (prefab != null) Prepare();
            else PreloadPrefab(AssetBundleType.Player, prefabAssetBundle, () =>
            {
                prefab = GetPrefab(AssetBundleType.Player, prefabAssetBundle);
                Prepare();
            });
        }

        /// Returns the template, and loads it first if necessary.
        public SceneObject LoadNow()
        {
            if (prefab == null && prefabAssetBundle != "") prefab = GetPrefab(AssetBundleType.Player, prefabAssetBundle);
            return prefab;
        }

        void Prepare()
        {
            if (prefab == null) return;                 // the reason is already in the log
            LoadAnims();
            PrefabPool.Release(PrefabPool.Instantiate(prefab, ScenesLoader.GetPoolingRoot(AssetBundleType.Player, false)));
        }

        public void LoadAnims()
        {
            if (prefab == null) return;
            CustomAnimator.Sync_FillAnimationData(prefab);
            CustomAnimator.Sync_FillAnimationData(PowerUp);
        }

        public void Unload()
        {
            try
            {
                if (prefab == null) return;
                CustomAnimator.UnFillAnimationData(prefab);
                CustomAnimator.UnFillAnimationData(PowerUp);
            }
            catch (Exception error) { TavikDebug.LogNetworkError("error unloading : " + prefab + " error" + error.Message + error.StackTrace); }
            finally { prefab = null; }
        }

        // The template of the copies that the hero makes of himself with his power.
        SceneObject PowerUp => prefab.Get<PlayerStateMachine>().Is(out var states) ? states.powerUp?.toSpawn : null;
    }
}
