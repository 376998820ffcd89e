// later: the presets.
public class PixelShaderPresets : Behaviour
{
    readonly List<string> applied = new();

    public void ResetToDefault() => applied.Clear();

    /// Nothing changes when it shows already.
    public void ApplyChange(string presetName, float priority = 1, float blend = 1) => applied.AddUniqueList(presetName);
    public void RemoveChanges(string presetName) => applied.Remove(presetName);
    public bool IsApplied(string presetName) => applied.Contains(presetName);
}
