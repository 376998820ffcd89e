namespace Brondelix.Content.Puppets;

/// Everyone who moves.
public static class Cast
{
    public static readonly string[] Heroes = ["Rasko", "Yestin", "Borrak", "Pellwin"];
    public static readonly string[] Creatures = ["Beetle"];

    public static IEnumerable<string> Everyone => Heroes.Concat(Creatures);

    public static Puppet Make(string name) => name.ToLowerInvariant() switch
    {
        "rasko" => new Rasko(),
        "yestin" => new Yestin(),
        "borrak" => new Borrak(),
        "pellwin" => new Pellwin(),
        "beetle" => new Beetle(),
        _ => throw new ArgumentException($"There is no \"{name}\" on this stage"),
    };
}
