/*
 * Keeps a list of active looks and rebuilds the material's values from it each frame. Once a
 * material and the default look can be found, its own values are read into `initialPreset`. While
 * looks are active, `OnFrame` copies those values to `currentPreset`, blends the looks over them
 * in list order and writes the result to both renderers. Adding, blending or removing a look by
 * name changes just the list, so the material follows in a later `OnFrame`. Once the list is
 * empty, the own values are written back one time.
 */
using Preset = PixelShaderPresetsData.Preset;

/// Changes a character's material by named looks. Several may show at once: where they clash, the one of higher priority wins.
public class PixelShaderPresets : Behaviour
{
    public enum SpecialPreset { Hit = 0, Invisible = 1, Dash = 2 }

    /// Replaces one named look with another, for this character only.
    public class OverridePreset
    {
        public string normalPreset, overridePreset;
    }

    record struct PresetToApply(Preset preset, float priority, float blend);

    public const string Hit = "Hit", Invisible = "Invisible", Dash = "Dash";

    public string defaultPresetName = "Normal";                 // the look that lists all values that can change
    public OverridePreset[] overridePresets = [];
    /// <summary>
    /// Values with these names are neither read from the material nor written to it, whatever a
    /// look says.
    /// </summary>
    public string[] noChanges = ["_IdColor"];
    /// <summary>
    /// Gets the same values as `mesh`. Its own are not read, so it ends up with those of `mesh`
    /// when the looks are gone.
    /// </summary>
    public MeshRenderer additionnalMeshRender;

    readonly List<PresetToApply> allPresetsToApply = new(3);    // by rising priority
    MeshRenderer mesh;
    Preset initialPreset, currentPreset;                        // the material's own values, and those to show now; both are null until there is a material to read
    bool nothingToDo = true;                                    // the material shows its own values

    public override void OnStart()
    {
        mesh = Get<MeshRenderer>();
        ReadOwnValues();
    }

    void ReadOwnValues()
    {
        if (mesh == null || mesh.SharedMaterial == null || GetPresetWithName(defaultPresetName) is not { } model) return;
        initialPreset = GetChange(model);
        // Needs its own entries, because blending overwrites them while `initialPreset` has to
        // keep the material's values.
        currentPreset = new(initialPreset);
    }

    public override void OnFrame()
    {
        if (initialPreset is null) ReadOwnValues();
        // While the renderer is off, the list can still change; the material catches up once it is
        // on again.
        if (initialPreset is null || !mesh.Enabled) return;
        if (allPresetsToApply.Count == 0)
        {
            ShowOwnValues();
            return;
        }
        nothingToDo = false;
        BlendAllPresetToApply();
        ApplyChange(currentPreset);
    }

    void BlendAllPresetToApply()
    {
        for (int i = 0; i < currentPreset.allChanges.Length; i++)
        {
            var value = currentPreset.allChanges[i];
            // Starts from the own values each frame, or the blends would pile up from frame to
            // frame. The indexes match because `currentPreset` was copied from `initialPreset`.
            value.CopyValues(initialPreset.allChanges[i]);
            // Looks of higher priority come later and blend over the result so far. A value that
            // the default look doesn't list is not visited here, so a look can't change it.
            foreach (var active in allPresetsToApply)
                if (active.preset.Find(value.Name) is { } goal && goal.paramType == value.paramType) value.BlendTo(goal, active.blend);
        }
    }

    void ShowOwnValues()
    {
        if (!nothingToDo) ApplyChange(initialPreset);
        // Has to come after `ApplyChange`, which sets the flag to false.
        nothingToDo = true;
    }

    public override void OnDestroyed()
    {
        DropOwnMaterial(mesh);
        DropOwnMaterial(additionnalMeshRender);
    }

    static void DropOwnMaterial(MeshRenderer renderer)
    {
        // A shared material may serve other objects, so just the renderer's own one is destroyed.
        if (renderer == null || !renderer.HasOwnMaterial) return;
        DestroyNow(renderer.Material);
        renderer.SharedMaterial = null;
    }

    /// Does nothing if the look already shows.
    public void ApplyChange(string presetName, float priority = 1, float blend = 1)
    {
        if (IsApplied(presetName) || GetPresetWithName(CheckOverridePreset(presetName)) is not { } preset) return;
        // Searches from the end for the place that keeps priorities rising. Among equals the
        // newest goes last and so wins: adding 2 to 1, 2, 3 gives index 2, between the old 2 and
        // the 3.
        int place = allPresetsToApply.Count;
        while (place > 0 && allPresetsToApply[place - 1].priority > priority) place--;
        allPresetsToApply.Insert(place, new(preset, priority, blend));
    }

    public void UpdateBlend(string presetName, float blend)
    {
        if (IndexOf(presetName) is >= 0 and var index) allPresetsToApply[index] = allPresetsToApply[index] with { blend = blend };
    }

    public void RemoveChanges(string presetName)
    {
        if (IndexOf(presetName) is >= 0 and var index) allPresetsToApply.RemoveAt(index);
    }

    public void ApplyChange(SpecialPreset specialPreset, float priority = 1, float blend = 1) => ApplyChange(SpecialPresetToName(specialPreset), priority, blend);
    public void UpdateBlend(SpecialPreset specialPreset, float blend) => UpdateBlend(SpecialPresetToName(specialPreset), blend);
    public void RemoveChanges(SpecialPreset specialPreset) => RemoveChanges(SpecialPresetToName(specialPreset));

    public bool IsApplied(string presetName) => IndexOf(presetName) >= 0;

    public void RemoveAllChanges() => allPresetsToApply.Clear();

    /// Restores the material's own look at once, not in the next frame.
    public void ResetToDefault()
    {
        RemoveAllChanges();
        ShowOwnValues();
    }

    /// Fades a look that already shows.
    public Routine BlendPresetValueDuringTime(string preset, float time, float min, float max, bool removeWhenZero) => Run(Fade(preset, time, min, max, removeWhenZero));

    IEnumerator<Wait> Fade(string preset, float time, float from, float to, bool removeWhenZero)
    {
        // If the look is removed meanwhile, the updates find nothing and the fade just runs out. A
        // time of 0 skips the loop.
        for (float elapsed = 0; elapsed < time; elapsed += Clock.Delta)
        {
            UpdateBlend(preset, Blend(from, to, elapsed / time));
            yield return Wait.NextFrame;
        }
        // The loop stops short of the end, so the exact target is set here.
        UpdateBlend(preset, to);
        if (removeWhenZero && to == 0) RemoveChanges(preset);
    }

    public static string SpecialPresetToName(SpecialPreset specialP) => specialP switch
    {
        SpecialPreset.Hit => Hit,
        SpecialPreset.Invisible => Invisible,
        SpecialPreset.Dash => Dash,
        _ => "",
    };

    /// Writes the look's values into the material at once.
    public void ApplyChange(Preset preset)
    {
        if (preset is null) return;
        // Marks the material as changed, so that an `OnFrame` without active looks puts the own
        // values back.
        nothingToDo = false;
        Write(preset, mesh);
        Write(preset, additionnalMeshRender);
    }

    void Write(Preset preset, MeshRenderer renderer)
    {
        if (renderer == null || !renderer.Material.Is(out var material)) return;
        foreach (var change in preset.allChanges)
            if (IsManaged(change)) change.WriteTo(material);
    }

    /// Returns a copy of the look with the material's current values.
    public Preset GetChange(Preset model)
    {
        // `mesh` must exist and have a material; `ReadOwnValues` checks both before it calls this.
        var copy = new Preset(model);
        foreach (var change in copy.allChanges)
            if (IsManaged(change)) change.ReadFrom(mesh.HasOwnMaterial ? mesh.Material : mesh.SharedMaterial);
        return copy;
    }

    bool IsManaged(Preset.ParamChanges change) => Array.IndexOf(noChanges, change.Name) < 0;

    /// Returns null if there is no look of that name.
    public static Preset GetPresetWithName(string presetName)
    {
        if (GlobalParam.ShaderPresetList == null) return null;
        foreach (var preset in GlobalParam.ShaderPresetList.presets)
            if (preset.Name == presetName) return preset;
        return null;
    }

    /// <summary>
    /// The first match counts, and replacements don't chain: with A to B and B to C, A gives B.
    /// </summary>
    public string CheckOverridePreset(string name)
    {
        foreach (var each in overridePresets)
            if (each.normalPreset == name) return each.overridePreset;
        return name;
    }

    int IndexOf(string presetName)
    {
        // The list holds the replacing looks, so the name is translated first. If "Hit" is
        // replaced by "Burn", `RemoveChanges("Hit")` finds and removes "Burn".
        string name = CheckOverridePreset(presetName);
        for (int i = 0; i < allPresetsToApply.Count; i++)
            if (allPresetsToApply[i].preset.Name == name) return i;
        return -1;
    }
}
