// Loads a skeleton's data once for all characters that show it.
public partial class CustomAnimator
{
    static readonly HashSet<string> unreadable = new();         // skeletons whose data can't be loaded

    /// The name of a skeleton's bundle, and of the asset in it.
    public static string AssetNameOf(string skeleton) => (skeleton + AllAnimators.fileExtension).Replace(".asset", "").ToLowerInvariant();

    static bool IsCached(string skeleton) => AllAnimators.allAnimators.ContainsKey(Animator.Hash(skeleton));

    // The first baked animator of a template or a scene object, and those that `ICustomAnimatorReferences` adds.
    static List<CustomAnimator> AnimatorsOf(SceneObject go)
    {
        var found = new List<CustomAnimator>();
        if (go == null) return found;
        if (go.GetBelow<CustomAnimator>(inactiveToo: true) is { } first) found.Add(first);
        foreach (var references in go.GetAllBelow<ICustomAnimatorReferences>())
            foreach (var other in references.AdditionnalCustomAnimatorRefs)
                if (other != null) found.Add(other);
        return found;
    }

    public static void Sync_FillAnimationData(SceneObject go)
    {
        foreach (var animator in AnimatorsOf(go)) animator.Sync_FillAnimData();
    }

    public static void FillAnimationData(SceneObject go) => Sync_FillAnimationData(go);

    public static IEnumerator<Wait> Async_FillAnimationData(SceneObject go)
    {
        foreach (var animator in AnimatorsOf(go)) yield return Wait.For(animator.Async_FillAnimData());
    }

    public static void UnFillAnimationData(SceneObject go)
    {
        foreach (var animator in AnimatorsOf(go))
            if (IsCached(animator.skeletonDataAssetName)) animator.UnFillAnimData();            // a character with the same skeleton may have released it already
    }

    /// Whether any object in a scene shows a skeleton of this template.
    public static bool IsShown(SceneObject template) =>
        AnimatorsOf(template).Exists(own => Scenes.FindAll<CustomAnimator>().Any(shown => shown.skeletonDataAssetName == own.skeletonDataAssetName));

    public void Sync_FillAnimData()
    {
        if (skeletonDataAssetName == "") return;
        initDone = false;
        InitCustomAnimator();
        if (!AllAnimators.skeletonDataAssetLoading.Contains(skeletonDataAssetName))
        {
            AllAnimators.skeletonDataAssetLoading.Add(skeletonDataAssetName);
            Sync_LoadAnimDataAsset();
        }
        EndOfInit(true);
    }

    public IEnumerator<Wait> Async_FillAnimData()
    {
        if (IsMissing(this) || skeletonDataAssetName == "") yield break;
        initDone = false;
        InitCustomAnimator();
        bool isTemplate = Object.IsTemplate;
        yield return Wait.For(Preload());
        if (!isTemplate) yield return Wait.For(GetAnimatorDataFromAllAnimatorWhenReady());
    }

    /// Loads the data of a character that comes later: a template, or a body that waits switched off.
    public static IEnumerator<Wait> Preload(SceneObject later)
    {
        if (later == null) yield break;
        foreach (var animator in later.GetAllBelow<CustomAnimator>(inactiveToo: true)) yield return Wait.For(animator.Preload());
    }

    public IEnumerator<Wait> Preload()
    {
        if (skeletonDataAssetName == "" || IsCached(skeletonDataAssetName) || AllAnimators.skeletonDataAssetLoading.Contains(skeletonDataAssetName)) yield break;
        TavikDebug.LogCustomAnimatorWarning("!#A! runtime load of anim " + Object.Name + " ; " + skeletonDataAssetName);
        AllAnimators.skeletonDataAssetLoading.Add(skeletonDataAssetName);
        yield return Wait.For(Async_LoadAnimDataAsset());
    }

    IEnumerator<Wait> GetAnimatorDataFromAllAnimatorWhenReady()
    {
        skelDataCode = Animator.Hash(skeletonDataAssetName);
        while (!IsMissing(this))
        {
            if (AllAnimators.allAnimators.ContainsKey(skelDataCode))
            {
                EndOfInit(true);
                yield break;
            }
            TavikDebug.LogAnimData(">> GetAnimatorDataFromAllAnimatorWhenReady for : " + skeletonDataAssetName);
            yield return waitForS;
        }
    }

    public void Sync_LoadAnimDataAsset()
    {
        if (!BeginLoading(out string name)) return;
        var bundle = AssetBundleCustomManager.GetResource(AssetBundleCustomManager.AssetBundleType.animData, name);
        if (!CheckLoaded(bundle, name)) return;
        var asset = Read(bundle, name);
        TavikDebug.LogAnimData(">> loaded animdata bundle : " + skeletonDataAssetName);
        if (CheckLoaded(asset))
        {
            Sync_LoadScriptableObject(asset);
            TavikDebug.LogAnimData("Parsed loaded animdata bundle : " + skeletonDataAssetName + " !");
        }
        EndLoading(name);
    }

    static AnimData Read(Bundle bundle, string name)
    {
        try { return bundle.Get<AnimData>(name); }
        catch (BundleException error) { TavikDebug.LogAnimDataError(error.Message); }
        return null;
    }

    public IEnumerator<Wait> Async_LoadAnimDataAsset()
    {
        if (!BeginLoading(out string name)) yield break;
        yield return Wait.For(AssetBundleCustomManager.LoadResource(AssetBundleCustomManager.AssetBundleType.animData, name));
        var bundle = AssetBundleCustomManager.GetResource(AssetBundleCustomManager.AssetBundleType.animData, name);
        if (!CheckLoaded(bundle, name)) yield break;
        var loading = bundle.GetOverFrames<AnimData>(name);
        yield return Wait.For(loading);
        TavikDebug.LogAnimData(">> loaded animdata bundle : " + skeletonDataAssetName);
        if (CheckLoaded(loading.Result))
        {
            yield return Wait.For(Async_LoadScriptableObject(loading.Result));
            TavikDebug.LogAnimData("Parsed loaded animdata bundle : " + skeletonDataAssetName + " !");
        }
        EndLoading(name);
    }

    bool BeginLoading(out string name)
    {
        name = AssetNameOf(skeletonDataAssetName);
        TavikDebug.LogAnimData(">> LoadDataAsset for : " + skeletonDataAssetName);
        if (skeletonDataAssetName == "")
        {
            TavikDebug.LogAnimDataError(Object.Name + " is missing skeletonDataAssetName", Object);
            return false;
        }
        ClearAnimData();
        return !unreadable.Contains(skeletonDataAssetName);
    }

    bool CheckLoaded(Bundle bundle, string name)
    {
        if (bundle != null)
        {
            TavikDebug.LogAnimData(">> start loading animdata : " + skeletonDataAssetName);
            return true;
        }
        TavikDebug.LogAnimDataError("Anim Data AssetBundle not loaded : " + name);
        EndLoading(name);
        AbortLevel();
        return false;
    }

    bool CheckLoaded(AnimData asset)
    {
        if (asset != null)
        {
            TavikDebug.LogAnimData("Parsing loaded animdata bundle : " + skeletonDataAssetName);
            return true;
        }
        TavikDebug.LogAnimDataError("Anim Data loaded but no data for " + skeletonDataAssetName);
        AbortLevel();
        return false;
    }

    // Ends the level, because nobody can play with characters that can't be seen.
    void AbortLevel()
    {
        unreadable.Add(skeletonDataAssetName);
        ScenesLoader.AbortLevel($"The animations of {skeletonDataAssetName} can't be loaded. {Folders.RepairAdvice}");
    }

    /// Lets the next level try to load these skeletons again, because the content may have been rebuilt.
    public static void ForgetUnreadableSkeletons()
    {
        foreach (string skeleton in unreadable) AllAnimators.skeletonDataAssetLoading.Remove(skeleton);
        unreadable.Clear();
    }

    void EndLoading(string name)
    {
        TavikDebug.LogAnimData(">> release animdata bundle : " + skeletonDataAssetName);
        AssetBundleCustomManager.ReleaseResource(AssetBundleCustomManager.AssetBundleType.animData, name);
    }

    public void Sync_LoadScriptableObject(AnimData asset)
    {
        Sync_DeserializeAllMeshes(asset.data);
        PutIntoCache(asset);
    }

    public IEnumerator<Wait> Async_LoadScriptableObject(AnimData asset)
    {
        yield return Wait.For(Async_DeserializeAllMeshes(asset.data));
        PutIntoCache(asset);
    }

    void PutIntoCache(AnimData asset)
    {
        asset.data.asset = asset;
        AllAnimators.allAnimators[Animator.Hash(skeletonDataAssetName)] = asset.data;
    }

    public static void Sync_DeserializeAllMeshes(AllAnimatorData data)
    {
        foreach (var clip in data.data.Values) MakeMeshes(data, clip);
    }

    /// Makes the meshes clip by clip, with a break after each.
    public static IEnumerator<Wait> Async_DeserializeAllMeshes(AllAnimatorData data)
    {
        foreach (var clip in data.data.Values)
        {
            MakeMeshes(data, clip);
            yield return Wait.FrameUnlessRunAtOnce;
        }
    }

    static void MakeMeshes(AllAnimatorData data, AnimationData clip)
    {
        foreach (var frame in clip.allFramesData)
        {
            if (frame.triangleModifiedMesh == null && frame.serializedMeshVertices is { Length: > 0 }) MakeMesh(frame);
            if (frame.triangleModifiedMesh is { } mesh) (data.mostPoints, data.mostCorners) = (Math.Max(data.mostPoints, mesh.VertexCount), Math.Max(data.mostCorners, mesh.IndexCount));
        }
    }

    static void MakeMesh(FrameData frame)
    {
        var mesh = frame.triangleModifiedMesh = new Mesh();
        mesh.SetVertices(frame.serializedMeshVertices);
        mesh.SetUv(frame.serializedMeshUvs);
        mesh.SetTriangles(frame.serializedMeshTriangles);
        mesh.FitBounds();
        frame.serializedMeshVertices = [];
        frame.serializedMeshUvs = [];
        frame.serializedMeshTriangles = [];
    }

    /// Releases the skeleton's data, also for all other characters that show it.
    public void UnFillAnimData()
    {
        int key = Animator.Hash(skeletonDataAssetName);
        if (AllAnimators.allAnimators.Remove(key, out var data))
        {
            data.boneNamesIndex.Clear();
            foreach (var clip in data.data.Values)
                foreach (var frame in clip.allFramesData) DestroyNow(frame.triangleModifiedMesh);
            data.data.Clear();
            DestroyNow(data.initialMesh);
            DestroyNow(data.asset);                                // or the next character to load the asset would get it empty
        }
        else TavikDebug.LogCustomAnimatorError("> No animator with corresponding hash for : " + skeletonDataAssetName + " (" + key + ")");
        AllAnimators.skeletonDataAssetLoading.Remove(skeletonDataAssetName);
    }

    public void ClearAnimData() => allAnimsData = new();
}
