namespace Brondelix.Content;

/// All that the game sounds like, in one bank.
public sealed class Sounds
{
    public static IEnumerable<Effect> Effects => [.. Steps.All, .. Moves.All, .. Fights.All, .. Things.All, .. Menus.All];

    public static IEnumerable<Tune> Tunes => [new Lanterns(), new Orchard()];
}
