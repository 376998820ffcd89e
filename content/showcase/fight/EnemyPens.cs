/*
 * Lays out a row of pens from left to right and fills them with foes. MakeRoomForPen claims the
 * next stretch by moving length on and adding to land, and PenAt puts the CreaturePen there and
 * notes its creatures in penned. Make must therefore run Pens before the background, lawn, fences
 * and tour, which use the final length. Most pens are finished by setting fields on the
 * CreaturePen that comes back.
 */
using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// A pen for each creature, with a bank between them that heroes can jump and foes can't. Page down leads to the next.
public sealed partial class EnemyPens() : Showground("EnemyPens")
{
    const float Width = 84, BankWidth = 6, BankHeight = 7;  // units
    const float LedgeOffset = 57, LedgeHeight = 4.5f;       // units from the beginning of a pen; units high

    /// <summary>
    /// Filled by PenAt, and read at the end of Pens to find the creatures that still have no pen.
    /// </summary>
    readonly List<string> penned = [];
    /// <summary>
    /// Each entry is one level stretch. Where two meet at the same x with different heights, the
    /// ground makes an upright step.
    /// </summary>
    readonly List<(float x, float y)[]> land = [[(-120, BankHeight), (0, BankHeight)]];
    float length;                                           // units that the pens take so far

    void Pens()
    {
        Pen("Beetle", "strike as it scrapes", "Beetle");
        Pen("Fry", "many at a time", "Fry", "FryStriped", "FryDotted", "Fry");
        Pen("Wasp", "she bows first", "Wasp").height = 10;
        Pen("Snail", "get behind it", "Snail");
        Pen("Guard", "mind the cap", "Guard");
        Pen("Thistle", "come close", "Thistle");
        Pen("Caller", "him first", "Caller");
        Pen("Sleepers", "come near", "Beetle", "Snail").startsAsleep = true;
        Pen("Three", "one at a time", "Beetle", "Beetle", "Beetle");
        Arena();
        GrowingGroups("Charger", "show him a wall");
        GrowingGroups("Roller", "only on his back");
        GrowingGroups("Lurker", "wait beside it");
        GrowingGroups("BurningGlass", "mind the beam", "Burning glass");
        GrowingGroups("EmberSlug", "they mean well", "Ember slugs").maxCreatures = 6;
        GrowingGroups("Poppy", "put it out, throw it");
        GrowingGroups("Bomber", "strike the burr back");
        GrowingGroups("WingedBeetle", "step aside", "Winged beetle").height = 12;
        GrowingGroups("Diver", "as he shakes his head").height = 12;
        GrowingGroups("WaspSergeant", "jump, get behind him", "Wasp sergeant").height = 12;
        Pen("Six", "watch them all", "Charger", "Poppy", "Lurker", "Diver", "WaspSergeant", "Bomber").exitOffset = -12;
        Pen("Reflex", "mind the horn", TrialCreatures.Touchy);
        Pen("Leap", "don't jump over it", TrialCreatures.Leaping);
        Pen("Counting", "lure them off", "Fry", "FryDotted", TrialCreatures.Counting);
        Pen("Porter", "get behind him", "Porter");
        Paddock();
        // Has to stay last, so that penned is complete. Except reads penned once, when the loop
        // starts, so the pens added meanwhile don't disturb it. A new creature in the cast gets a
        // pen here without further work.
        foreach (string newcomer in Cast.Creatures.Except(Cast.Bosses).Except(penned)) Pen(newcomer, "who is that?", newcomer);
    }

    protected override void Make()
    {
        Managers.Make();
        Pens();
        Background(length);
        Lawn([.. land, [(length, BankHeight), (length + 80, BankHeight)]]);
        Fence(-8, BankHeight);
        Fence(length + 8, BankHeight);
        SetUpTour(length);
    }

    /// Makes room for a pen, and returns the x of its middle.
    float MakeRoomForPen(string title, string hint, float width = Width, bool hasLedge = false)
    {
        // From length 0 and the usual width, the pen spans 0 to 84, its bank ends at 90, and 42 is
        // returned; the next pen starts at 90.
        float left = length, right = left + width;
        length = right + BankWidth;
        // The ledge fills the far end: floor from 0 to 57, then 27 units at 4.5.
        if (hasLedge) land.AddRange([[(left, 0), (left + LedgeOffset, 0)], [(left + LedgeOffset, LedgeHeight), (right, LedgeHeight)]]);
        else land.Add([(left, 0), (right, 0)]);
        land.Add([(right, BankHeight), (length, BankHeight)]);
        Station(left + 24, 0, title, hint);
        Lantern(left + width / 2, 22);
        return left + width / 2;
    }

    /// A pen with a ledge. It holds one foe at first, and one more each time all are beaten.
    CreaturePen GrowingGroups(string creature, string hint, string title = null)
    {
        var pen = PenAt(MakeRoomForPen(title ?? creature, hint, hasLedge: true), Width, creature);
        // Only a starting value: callers may raise it on the pen returned, as for Ember slugs.
        pen.maxCreatures = 3;
        return pen;
    }

    CreaturePen Pen(string title, string hint, params string[] creatures) => PenAt(MakeRoomForPen(title, hint), Width, creatures);

    CreaturePen PenAt(float middle, float width, params string[] creatures)
    {
        // Needs at least one creature, as the first one names the pen. The width must be the one
        // that room was made for.
        penned.AddRange(creatures);
        // The reach covers the bank on both sides too: 42 + 6 = 48 for a usual pen.
        return At("Pen of " + creatures[0], middle, 0, 0.05f)
            .With<CreaturePen>(p => (p.creatures, p.reach) = ([.. creatures.Select(Creatures.Reference)], width / 2 + BankWidth)).Get<CreaturePen>();
    }
}
