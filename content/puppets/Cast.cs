namespace Brondelix.Content.Puppets;

/// Everyone who moves: heroes and creatures, each with the name of its class.
public static class Cast
{
    static readonly Type[] puppets = [.. Subclasses.Of<Puppet>()];

    public static readonly string[] Heroes = ["Rasko", "Yestin", "Borrak", "Pellwin"];
    public static readonly string[] Creatures = [.. Subclasses.Of<Creature>().Select(kind => kind.Name)];

    /// The creatures that have an arena of their own.
    public static readonly string[] Bosses = [.. Subclasses.Of<Boss>().Select(kind => kind.Name)];

    public static IEnumerable<string> Everyone => Heroes.Concat(Creatures);

    public static Puppet Make(string name) => Array.Find(puppets, kind => kind.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } kind
        ? (Puppet)Activator.CreateInstance(kind)
        : throw new ContentException($"There is no \"{name}\" on this stage: choose one of {string.Join(", ", Everyone)}");
}
