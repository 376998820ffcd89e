namespace Brondelix.Engine;

/// Finds out which cameras see which renderer, and keeps the renderers in drawing order. This also works in a game without a window.
internal static class Visibility
{
    const int MostCameras = 64, InsertionSortLimit = 64;
    const int FramesAwake = 60;             // how long a renderer is still checked after it was last seen or changed

    static VisibilityEntry[] entries = new VisibilityEntry[256];
    static int count, sortedCount, overScreenCount;
    static readonly ViewVolume[] viewVolumes = new ViewVolume[MostCameras];
    static readonly int[] masks = new int[MostCameras];
    static readonly List<Renderer> changed = new();
    static readonly List<Component> newcomers = new();
    static readonly Comparer<VisibilityEntry> order = Comparer<VisibilityEntry>.Create(static (a, b) => a.SortKey != b.SortKey ? a.SortKey.CompareTo(b.SortKey) : a.GroupKey.CompareTo(b.GroupKey));

    /// What each camera in play sees in this frame, indexed by `Camera.Slot`.
    public static ReadOnlySpan<ViewVolume> ViewVolumes => viewVolumes.AsSpan(0, Math.Min(Cameras.All.Count, MostCameras));

    public static void Add(Renderer renderer)
    {
        if (renderer.IsVisibilityTested) return;
        renderer.RestingNode.List?.Remove(renderer.RestingNode);
        renderer.IsVisibilityTested = true;
        if (count == entries.Length) Array.Resize(ref entries, count * 2);
        entries[count++] = new(renderer);
    }

    /// A renderer that leaves play is out of view at once.
    public static void Left(Renderer renderer)
    {
        renderer.RestingNode.List?.Remove(renderer.RestingNode);
        SetInView(renderer, false);
    }

    /// Checks a resting renderer in every frame again, because it has changed or may soon be seen.
    public static void Wake(Renderer renderer)
    {
        if (renderer.RestingNode.List is not null) Add(renderer);
    }

    public static void Update()
    {
        int cameras = UpdateCameras();
        RestingRenderers.Wake(viewVolumes.AsSpan(0, cameras));
        TestRenderers(cameras);
        Sort();
        for (int i = 0; i < changed.Count; i++)
            if (changed[i].IsOn) SetInView(changed[i], !changed[i].IsInView);
        changed.Clear();
        for (int i = 0; i < newcomers.Count; i++) NotifyIfInView(newcomers[i]);
        newcomers.Clear();
    }

    static int UpdateCameras()
    {
        var all = Cameras.All;
        int cameras = Math.Min(all.Count, MostCameras);
        for (int i = 0; i < all.Count; i++)
        {
            all[i].Slot = i < cameras ? i : -1;
            if (i >= cameras) continue;
            viewVolumes[i] = new(all[i]);
            masks[i] = all[i].mask.Value;
        }
        return cameras;
    }

    static void TestRenderers(int cameras)
    {
        int kept = 0, keptSorted = 0;
        overScreenCount = 0;
        for (int i = 0; i < count; i++)
        {
            var entry = entries[i];
            var renderer = entry.Renderer;
            if (!renderer.IsOn)
            {
                renderer.IsVisibilityTested = false;
                continue;
            }
            entry.Refresh();
            entry.SeenBy = 0;
            for (int c = 0; c < cameras; c++)
                if (entry.IsIn(viewVolumes[c], masks[c])) entry.SeenBy |= 1ul << c;
            bool isOverScreen = renderer.LiesOverScreen, isSeen = entry.SeenBy != 0 || isOverScreen;
            if (isOverScreen) overScreenCount++;
            if (renderer.IsInView != isSeen) changed.Add(renderer);
            if (isSeen || renderer.IsInView) entry.LastActiveFrame = Clock.Frame;
            else if (Clock.Frame - entry.LastActiveFrame > FramesAwake)
            {
                if (RestingRenderers.At(entry.Bounds.Center).TryAdd(renderer, entry.Bounds, viewVolumes.AsSpan(0, cameras)))
                {
                    renderer.IsVisibilityTested = false;
                    continue;
                }
                entry.LastActiveFrame = Clock.Frame; // a camera is near, so the renderer must still be checked in every frame
            }
            entries[kept++] = entry;
            if (i < sortedCount) keptSorted = kept;
        }
        Array.Clear(entries, kept, count - kept);
        (count, sortedCount) = (kept, keptSorted);
    }

    // Little changes from frame to frame, so moving single entries is quicker than sorting them all.
    static void Sort()
    {
        if (count - sortedCount > InsertionSortLimit) Array.Sort(entries, 0, count, order);
        else
            for (int i = 1; i < count; i++)
            {
                if (entries[i - 1].IsBefore(entries[i])) continue;
                var entry = entries[i];
                int to = i;
                for (; to > 0 && !entries[to - 1].IsBefore(entry); to--) entries[to] = entries[to - 1];
                entries[to] = entry;
            }
        sortedCount = count;
    }

    /// Draws everything that the camera sees, back to front.
    public static void Draw(Camera camera, Painter painter)
    {
        camera.SawNothing = true;
        if (camera.Slot >= 0 && camera.IsOn)
        {
            ulong bit = 1ul << camera.Slot;
            for (int i = 0; i < count; i++)
            {
                if ((entries[i].SeenBy & bit) == 0 || !entries[i].Renderer.IsOn) continue;
                entries[i].Renderer.DrawUnlessOnCanvas(painter);
                camera.SawNothing = false;
            }
            return;
        }
        var space = new ViewVolume(camera);
        int before = count;
        RestingRenderers.Wake(new(in space));
        for (int i = before; i < count; i++) entries[i].Refresh();
        if (count > before) Sort();
        for (int i = 0; i < count; i++)
        {
            if (!entries[i].Renderer.IsOn) continue;
            entries[i].Refresh();
            if (!entries[i].IsIn(space, camera.mask.Value)) continue;
            entries[i].Renderer.DrawUnlessOnCanvas(painter);
            camera.SawNothing = false;
        }
    }

    public static void DrawOverScreen(Painter painter)
    {
        for (int i = 0; i < count && overScreenCount > 0; i++)
            if (entries[i].Renderer.LiesOverScreen && entries[i].Renderer.IsOn) entries[i].Renderer.DrawUnlessOnCanvas(painter);
    }

    static void SetInView(Renderer renderer, bool seen)
    {
        if (renderer.IsInView == seen) return;
        renderer.IsInView = seen;
        var components = renderer.Object.components;
        for (int i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if ((component.TypeInfo.OverriddenHooks & Hooks.Seen) == 0 || !component.HasWoken || component.IsGone) continue;
            if (seen) NotifySeen(component);
            else if (component.ReportedRendererCount > 0) NotifyUnseen(component);
        }
    }

    static void NotifySeen(Component component)
    {
        component.ReportedRendererCount++;
        Life.Call(component, static each => each.OnSeen());
    }

    static void NotifyUnseen(Component component)
    {
        component.ReportedRendererCount--;
        Life.Call(component, static each => each.OnUnseen());
    }

    /// Call it when a component with `OnSeen` or `OnUnseen` wakes, because its object may be in view already.
    public static void AddNewcomer(Component component) => newcomers.Add(component);

    static void NotifyIfInView(Component component)
    {
        if (component.IsGone) return;
        var components = component.Object.components;
        for (int i = 0, seen = 0; i < components.Count; i++)
            if (components[i] is Renderer { IsInView: true } && ++seen > component.ReportedRendererCount) NotifySeen(component);
    }

    public static bool IsSeen(SceneObject at)
    {
        foreach (var component in at.components)
            if (component is Renderer { IsInView: true }) return true;
        foreach (var child in at.Transform.children)
            if (IsSeen(child.Object)) return true;
        return false;
    }
}
