using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// A pen for each creature, with a bank between them that heroes jump and foes don't. Page down leads to the next.
public sealed partial class EnemyPens() : Showground("EnemyPens")
{
    const float Width = 84, Bank = 6, BankHeight = 7;       // units

    readonly List<string> penned = [];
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
        Pen("Sleepers", "come near", "Beetle", "Snail").asleep = true;
        Pen("Three", "one at a time", "Beetle", "Beetle", "Beetle");
        Arena();
        Pen("Sunbeam", "keep moving", TrialCreatures.Glass);
        Pen("Reflex", "mind the horn", TrialCreatures.Touchy);
        Pen("Counting", "lure them off", "Fry", "FryDotted", TrialCreatures.Counting);
        Pen("Porter", "get behind him", "Porter");
        Paddock();
        foreach (string newcomer in Cast.Creatures.Except(penned)) Pen(newcomer, "who is that?", newcomer);
    }

    protected override void Make()
    {
        Managers.Make();
        Pens();
        Background(length);
        Lawn([.. land, [(length, BankHeight), (length + 80, BankHeight)]]);
        Fence(-8, BankHeight);
        Fence(length + 8, BankHeight);
        Tour(length);
    }

    /// Answers where its middle is.
    float Plot(string title, string hint, float width = Width)
    {
        float left = length, right = left + width;
        length = right + Bank;
        land.AddRange([[(left, 0), (right, 0)], [(right, BankHeight), (length, BankHeight)]]);
        Station(left + 24, 0, title, hint);
        Lantern(left + width / 2, 22);
        return left + width / 2;
    }

    Pen Pen(string title, string hint, params string[] creatures) => PenAt(Plot(title, hint), Width, creatures);

    Pen PenAt(float middle, float width, params string[] creatures)
    {
        penned.AddRange(creatures);
        return At("Pen of " + creatures[0], middle, 0, 0.05f).With<Pen>(p => (p.creatures, p.reach) = ([.. creatures.Select(Creatures.Reference)], width / 2 + Bank)).Get<Pen>();
    }
}
