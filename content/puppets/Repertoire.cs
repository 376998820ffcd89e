namespace Brondelix.Content.Puppets;

/// The motions of a character, but not its skeleton. Characters whose frames are baked need no more than that.
public sealed class Repertoire
{
    [KeepOnReset] static readonly Dictionary<string, Repertoire> all = new();

    readonly Motion[] motions;
    readonly float drawingScale;
    readonly string puppetName;

    Repertoire(Puppet puppet) => (motions, drawingScale, puppetName) = ([.. puppet.Motions], puppet.DrawingScale, puppet.GetType().Name);

    public static Repertoire Of(string name)
    {
        if (!all.TryGetValue(name, out var repertoire)) all[name] = repertoire = new(Cast.Make(name));
        return repertoire;
    }

    Motion Find(string name) => Array.Find(motions, motion => motion.Name == name);

    public bool Has(string name) => Find(name) != null;

    /// Whether a motion moves the character along.
    public bool HasRootMotion(string name) => Find(name).TravelPath.Count > 0;

    /// Makes new clips each time. They have the names, lengths, paces and calls of the motions, but move nothing.
    public IEnumerable<Clip> Clips => motions.Select(ToClip);

    public Clip Clip(string name) => ToClip(Find(name) ?? throw new ContentException($"{puppetName} has no motion \"{name}\"{Spelling.Hint(name, motions.Select(motion => motion.Name))}"));

    Clip ToClip(Motion motion) => motion.WriteInto(new Clip(motion.Name, motion.Length, motion.Loops), drawingScale);
}
