public partial class AssetBundleCustomManager
{
    /// A bundle from which all assets of one type are read.
    public class CustomAssetBundle<TContent>(string _BundlePath, AssetBundleType _BundleType) : CustomAssetBundle(_BundlePath, _BundleType)
        where TContent : EngineObject
    {
        EngineObject[] m_Contents;

        /// The first asset; null before it is read and after it is destroyed.
        public TContent Content => IsContentLoaded && m_Contents[0] is TContent first && first != null ? first : null;
        public EngineObject[] Contents => m_Contents;
        public bool IsContentLoaded => m_Contents is { Length: > 0 };
        public override bool IsLoaded => IsBundleLoaded && IsContentLoaded;

        public override void Load()
        {
            base.Load();
            Try("Load", Sync_LoadContent);
        }

        public override void Sync_Load()
        {
            base.Sync_Load();
            Try("Sync_Load", Sync_LoadContent);
        }

        public override IEnumerator<Wait> Async_Load()
        {
            yield return Wait.For(base.Async_Load());
            yield return Wait.For(Async_LoadContent());
        }

        public void Sync_LoadContent()
        {
            if (Bundle is null) return;
            try { SetContents(Bundle.GetAll<TContent>()); }
            catch (Exception error) { Fail("Error during Sync_LoadContent : " + error.Message); }
        }

        public IEnumerator<Wait> Async_LoadContent()
        {
            if (Bundle is null) yield break;
            var reading = Bundle.GetAllOverFrames<TContent>();
            yield return Wait.For(reading);
            if (reading.Error is null) SetContents(reading.Result);
            else Fail("Error during Async_LoadContent : " + reading.Error.Message);
        }

        void SetContents(TContent[] contents)
        {
            m_Contents = contents;
            if (IsContentLoaded)
            {
                TavikDebug.LogAssetBundle("Success to load ASSET : " + typeof(TContent).Name + ": URL:" + BundlePath);
                return;
            }
            HasError = true;
            TavikDebug.LogAssetBundleError("Fail to load ASSET : " + typeof(TContent).Name + ": URL:" + BundlePath);
        }
    }
}
