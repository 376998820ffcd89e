namespace Brondelix.Content.Puppets;

/// Everyone who moves.
public static class Cast
{
    public static readonly string[] Heroes = ["Rasko", "Yestin", "Borrak", "Pellwin"];
    public static readonly string[] Creatures = ["Beetle", "Caller", "Fry", "FryDotted", "FryStriped", "Guard", "Snail", "Thistle", "Wasp"];

    public static IEnumerable<string> Everyone => Heroes.Concat(Creatures);

    public static Puppet Make(string name) => name.ToLowerInvariant() switch
    {
        "rasko" => new Rasko(),
        "yestin" => new Yestin(),
        "borrak" => new Borrak(),
        "pellwin" => new Pellwin(),
        "beetle" => new Beetle(),
        "fry" => new Fry("torso", size: 1),
        "frystriped" => new Fry("torso-striped", size: 1.15f),
        "frydotted" => new Fry("torso-dotted", size: 0.88f),
        "wasp" => new Wasp(),
        "snail" => new Snail(),
        "guard" => new Guard(),
        "thistle" => new Thistle(),
        "caller" => new Caller(),
        _ => throw new ArgumentException($"There is no \"{name}\" on this stage"),
    };
}
