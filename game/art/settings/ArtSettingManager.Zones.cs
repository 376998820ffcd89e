namespace Tavik.Visual;

// Which zones the camera is in, and whether anything has changed since the last frame.
public partial class ArtSettingManager
{
    const int MostZones = 10;                       // at one place

    struct LayerArtsetting
    {
        public ArtSetting artsetting;
        public float blend;
    }

    readonly Hit[] hits = new Hit[MostZones];
    readonly List<LayerArtsetting> lastArtsettingLayers = new();        // the looks that the last check found, from back to front

    void FindZones(Vector2 at)
    {
        artsettings.Clear();
        blends.Clear();
        int count = Physics.RayCast(at, Vector2.Zero, 0, layerArt, hits);
        SortByDepth(count);
        for (int i = 0; i < count; i++)
        {
            if (!hits[i].Collider.Get<ArtSettingSphere>().Is(out var zone) || zone.artsetting == null) continue;
            artsettings.Add(zone.artsetting);
            blends.Add(zone.GetIntensity(at.X, at.Y));
        }
        Array.Clear(hits, 0, count);
    }

    // Sorts from back to front. Zones at the same depth keep their order.
    void SortByDepth(int count)
    {
        for (int i = 1; i < count; i++)
        {
            var hit = hits[i];
            int to = i;
            for (; to > 0 && SortHitsPredicate(hits[to - 1]) < SortHitsPredicate(hit); to--) hits[to] = hits[to - 1];
            hits[to] = hit;
        }
    }

    static float SortHitsPredicate(Hit hit) => hit.Collider == null ? float.MaxValue : hit.Transform.Position.Z;

    // Finds the frontmost look that hides all looks behind it, or else the level's own look. Returns the index in `artsettings` at which blending starts.
    // Only a look with its own haze and camera drift counts. Without them, the haze and drift of the looks behind it would change with a jolt.
    int FindCoveringLook(out ArtSetting ground)
    {
        for (int i = artsettings.Count - 1; i >= 0; i--)
        {
            if (blends[i] != 1 || !artsettings[i].CoversEverything) continue;
            ground = artsettings[i];
            return i;
        }
        ground = CurrentDefaultArtSetting;
        return 0;
    }

    bool HaveLayersChanged(ArtSetting ground, int first)
    {
        int count = artsettings.Count - first;
        bool changed = lastArtsettingLayers.Count != count + 1 || directArtsettings.Count > 0 || IsLookOutdated;
        while (lastArtsettingLayers.Count > count + 1) lastArtsettingLayers.RemoveAt(lastArtsettingLayers.Count - 1);
        while (lastArtsettingLayers.Count < count + 1) lastArtsettingLayers.Add(default);
        changed |= RecordLayerChange(0, ground, 1);
        for (int i = 0; i < count; i++) changed |= RecordLayerChange(i + 1, artsettings[first + i], blends[first + i]);
        IsLookOutdated = false;
        return changed;
    }

    bool RecordLayerChange(int layer, ArtSetting setting, float blend)
    {
        var last = lastArtsettingLayers[layer];
        lastArtsettingLayers[layer] = new() { artsetting = setting, blend = blend };
        bool calls = setting.callUpdate;
        setting.callUpdate = false;
        return calls || last.artsetting != setting || last.blend != blend;
    }
}
