// Loads and closes bundles a little at a time, so that the game doesn't stall. This happens at the first load, and later whenever no level is loading.
public partial class AssetBundleCustomManager
{
    public const float c_LoadingFrameMaxDuration_Background = 0.015f, c_LoadingFrameMaxDuration_Active = 0.06f;     // seconds of work per frame

    // What to load during the first load and right after it. These bundles stay loaded until the game is closed.
    public List<AssetBundleAction> m_FirstLoadActionsAuto = new(), m_FirstLoadActions = new(),
        m_AfterFirstLoadActionsAuto = new(), m_AfterFirstLoadActions = new();
    public bool m_SkipPreloading;                       // skips the automatic actions after the first load

    /// Runs the queued actions one after the other. When none is left, it closes bundles that are no longer needed.
    public IEnumerator<Wait> BackgroundOperations()
    {
        while (App.IsPlaying)
        {
            if (ScenesLoader.LoadingInProgress || PoolingInProgress) yield return NonRedeemableWait.Instance;
            else if (s_ActionQueue.TryDequeue(out var action)) yield return Wait.For(action.Run(false));
            else
            {
                bool hasUnneeded = s_AssetBundleToUnload.Count > 0;
                yield return NonRedeemableWait.Instance;
                if (!hasUnneeded || !s_AssetBundleToUnload.TryPop(out var unneeded)) continue;
                unneeded.UnloadNow(unneeded.NeedUnloadAssets);
                yield return NonRedeemableWait.Instance;
            }
        }
    }

    /// Leaves `PoolingInProgress` on. `LoadDependancies` switches it off once the pools of the first level are full.
    public IEnumerator<Wait> RunFirstLoadActions()
    {
        PoolingInProgress = true;
        TavikDebug.LogAssetBundle("Start running BEFORE first load actions !");
        foreach (var action in m_FirstLoadActionsAuto) yield return Wait.For(action.Run(true));
        foreach (var action in m_FirstLoadActions) yield return Wait.For(action.Run(true));
        TavikDebug.LogAssetBundle("Finished running BEFORE first load actions !");
    }

    public IEnumerator<Wait> RunAfterFirstLoadActions()
    {
        PoolingInProgress = true;
        TavikDebug.LogAssetBundle("Start running AFTER first load actions !");
        if (!m_SkipPreloading)
            foreach (var action in m_AfterFirstLoadActionsAuto) yield return Wait.For(action.Run(true));
        foreach (var action in m_AfterFirstLoadActions) yield return Wait.For(action.Run(true));
        TavikDebug.LogAssetBundle("Finished running AFTER first load actions !");
        PoolingInProgress = false;
    }
}
