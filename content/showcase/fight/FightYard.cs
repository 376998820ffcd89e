namespace Brondelix.Content;

/// A showground for trying every way of hitting and being hit. The page down key leads to the next station.
public sealed partial class FightYard() : Yard("FightYard")
{
    protected override Action[] Stations =>
    [
        Dummies,
        Armour,
        Shield,
        Brawl,
        Apple,
        Throwers,
        Traps,
        Beam,
        Seekers,
        Powers,
        Humming,
        Pumpkin,
        Cat,
        Lifting,
        Friend,
        Fan,
        Pot,
        LedgeAndRoots,
        Flytrap,
        Harvest,
        Dashes,
        Vaults,
        Slide,
        Frost,
        Haunting,
        Clocks,
        Fizz,
        Folded,
        Children,
        Company,
    ];

    protected override float Station(float width, string title, string hint)
    {
        float x = base.Station(width, title, hint);
        Lantern(x + width / 2, 20);
        return x;
    }
}
