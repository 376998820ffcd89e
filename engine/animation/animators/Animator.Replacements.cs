namespace Brondelix.Engine;

// A character can play other clips in place of its graph's. The playing states go on with them.
public partial class Animator
{
    /// Replaces the list's contents by every clip of the graph with its replacement.
    public void GetReplacements(List<ClipPair> into)
    {
        into.Clear();
        if (!Ready()) return;
        foreach (var layer in graph!.layers)
            foreach (var state in layer.states)
                foreach (var mixed in state.clips)
                    if (mixed.clip is { } clip && !into.Exists(pair => pair.Original == clip)) into.Add(new(clip, ReplacementOf(clip)));
    }

    /// Takes over each pair; a pair without replacement gives the graph's own clip back.
    public void SetReplacements(List<ClipPair> pairs)
    {
        foreach (var pair in pairs)
        {
            replacements.RemoveAll(known => known.Original == pair.Original);
            if (pair.Replacement != null) replacements.Add(pair);
        }
    }

    Clip? ReplacementOf(Clip clip)
    {
        foreach (var pair in replacements)
            if (pair.Original == clip) return pair.Replacement;
        return null;
    }

    internal Clip? Replaced(Clip? clip) => replacements.Count == 0 || clip == null ? clip : ReplacementOf(clip) is { } other ? other : clip;
}
