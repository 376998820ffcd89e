namespace Brondelix.Engine;

// A character can play other clips in place of its graph's own. A state that is already playing changes to the new clip and carries on.
public partial class Animator
{
    /// Fills the list with every clip of the graph and its replacement.
    public void GetReplacements(List<ClipPair> into)
    {
        into.Clear();
        if (!TryPrepare()) return;
        foreach (var layer in graph!.layers)
            foreach (var state in layer.states)
                foreach (var mixed in state.clips)
                    if (mixed.clip is { } clip && !into.Exists(pair => pair.Original == clip)) into.Add(new(clip, ReplacementOf(clip)));
    }

    /// Sets these replacements and keeps all others. A pair without a replacement restores the graph's own clip.
    public void SetReplacements(List<ClipPair> pairs)
    {
        foreach (var pair in pairs)
        {
            replacements.RemoveAll(known => known.Original == pair.Original);
            if (pair.Replacement != null) replacements.Add(pair);
        }
    }

    /// Switches to another graph. Parameters keep their values and running states carry on, as far as the new graph has them too.
    public void SwitchGraph(AnimatorGraph other)
    {
        if (other == graph) return;
        var known = TryPrepare() ? graph!.parameters.ToArray() : [];
        var (held, shown) = (values, Array.ConvertAll(layers, static layer => layer.Current.Info));
        graph = other;
        for (int i = 0; i < known.Length; i++) SetFloat(known[i].name, held[i]);
        for (int i = 0; i < shown.Length; i++) Play(shown[i].Hash, i, shown[i].NormalizedTime);
    }

    Clip? ReplacementOf(Clip clip)
    {
        foreach (var pair in replacements)
            if (pair.Original == clip) return pair.Replacement;
        return null;
    }

    internal Clip? ClipToPlay(Clip? clip) => replacements.Count == 0 || clip == null ? clip : ReplacementOf(clip) is { } other ? other : clip;
}
