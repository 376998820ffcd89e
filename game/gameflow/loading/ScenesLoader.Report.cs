using System.Text;

// Writes to the log what is in memory.
public partial class ScenesLoader
{
    const string Separator = "\n__________________________\n";

    /// Writes skins, animators and statistics as one entry.
    public static void LogLoadedResources(string log)
    {
        if (singleton == null) return;
        var report = new StringBuilder(log);
        report.Append("»»» Loaded skins (").Append(LoadedSkins.allData.Count).Append(") :");
        foreach (string skin in LoadedSkins.allData.Keys) report.Append('\n').Append(skin);

        var animators = CustomAnimator.AllAnimators.allAnimators;
        Section("Loaded animators", animators.Count);
        foreach (var (key, animator) in animators)
            report.Append('\n').Append(key).Append(" - ").Append(animator.initialMesh != null ? animator.initialMesh.Name : "");

        var skeletons = CustomAnimator.AllAnimators.skeletonDataAssetLoading;
        Section("Loaded animator Skeletons", skeletons.Count);
        foreach (string skeleton in skeletons) report.Append('\n').Append(skeleton);

        var clips = CustomAnimator.AllAnimators.allAnimClipNames;
        Section("Loaded anim clip names", clips.Count);
        foreach (var clip in clips) report.Append('\n').Append(clip);

        Section("Disabled animators", PlayerNetSpawner.disabledAnimators.Count);
        foreach (var animator in PlayerNetSpawner.disabledAnimators.Values)
            if (animator != null) AddPath(animator.Transform);

        Section("Map stats", StatisticsManager.lastCheckpointStatsValues.Count);
        foreach (var stats in StatisticsManager.lastCheckpointStatsValues.Values)
            if (stats is not null) report.Append('\n').Append(stats);
        TavikDebug.LogLoading(report.Append(Separator));

        void Section(string title, int count) => report.Append(Separator).Append("»» ").Append(title).Append(" (").Append(count).Append(") :");

        void AddPath(Transform at)
        {
            report.Append('\n').Append(at.Name);
            for (int above = 0; above < 3 && at.Parent != null; above++) report.Append('-').Append((at = at.Parent).Name);
        }
    }
}
