namespace Brondelix.Content.Puppets;

/// The motions of a character without its skeleton: enough for a character whose frames are baked.
public sealed class Repertoire
{
    [KeepOnReset] static readonly Dictionary<string, Repertoire> all = new();

    readonly Motion[] motions;
    readonly float unit;
    readonly string puppetName;

    Repertoire(Puppet puppet) => (motions, unit, puppetName) = ([.. puppet.Motions], puppet.Unit, puppet.GetType().Name);

    public static Repertoire Of(string name)
    {
        if (!all.TryGetValue(name, out var repertoire)) all[name] = repertoire = new(Cast.Make(name));
        return repertoire;
    }

    Motion Find(string name) => Array.Find(motions, motion => motion.Name == name);

    public bool Has(string name) => Find(name) != null;

    /// Whether a motion moves the character along.
    public bool HasRootMotion(string name) => Find(name).TravelPath.Count > 0;

    /// New clips each time. They have their names, lengths, paces and calls, but move nothing.
    public IEnumerable<Clip> Clips => motions.Select(Describe);

    public Clip Clip(string name) => Describe(Find(name) ?? throw new ContentException($"{puppetName} has no motion \"{name}\"{Spelling.Hint(name, motions.Select(motion => motion.Name))}"));

    Clip Describe(Motion motion) => motion.Describe(new Clip(motion.Name, motion.Length, motion.Loops), unit);
}
