using static Brondelix.Content.Sounding.Instrument;

namespace Brondelix.Content.Sounding;

/// The level's tune: out at dusk, quick feet, lanterns between the trees.
sealed class Orchard() : Tune(beatsInMinute: 114, beatsInBar: 4, bars: 56, lilt: 0.07f)
{
    const string Call =
        "A4:1 F#4:.5 A4:1 B4:.5 A4:1 | B4:1 D5:.5 B4:1 A4:.5 F#4:1 | D5:1 B4:.5 D5:1 E5:.5 D5:1 | C#5:1.5 B4:.5 A4:2 |" +
        "A4:1 F#4:.5 A4:1 B4:.5 D5:1 | E5:1 D5:.5 B4:1.5 G4:1 |";
    const string Home = "A4:.5 B4:.5 A4:.5 G4:.5 F#4:1 E4:1 | D4:2 -:1 A4:.5 G4:.5 |";
    const string Away = "A4:.5 B4:.5 D5:.5 E5:.5 F#5:1 E5:1 | D5:3 -:1 |";
    const string Dream =
        "D5:2 B4:1 D5:1 | E5:3 C#5:1 | A5:2 F#5:1 E5:1 | F#5:3 -:1 | G5:1.5 F#5:.5 E5:1 D5:1 | F#5:1.5 E5:.5 D5:1 A4:1 | B4:1 D5:1 G5:1 F#5:1 | E5:3 -:1 |";
    const string Under = "D G Bm A D G Em D";
    const string DreamUnder = "G A F#m Bm G D/F# Em A";

    protected override void Perform()
    {
        Instrument marimba = Marimba, kalimba = Kalimba, bells = Bells, glasses = Glasses, whistle = Whistle, bass = Bass;
        Instrument drum = Drum, hand = HandDrum, blocks = Blocks, leaves = Leaves, wind = Instrument.Wind;

        // The garden wakes.
        Pluck(kalimba, 0, "D D G A", "0.2.3.2.", 4, 0.25f, 0.5f);
        Beat(leaves, 0, 4, "o.x.o.x.", 0.1f, 0.4f);
        Sing(bells, 2, "A5:4 | F#5:2 E5:2 |", 0.3f);

        // The tune, alone with its bass.
        Sing(marimba, 4, Call + Home, 0.8f);
        Pluck(kalimba, 4, Under, "..2.3.2.", 4, 0.32f);
        Walk(bass, 4, Under, "x..x..5.", 0.6f);
        Beat(leaves, 4, 8, "o.x.o.x.", 0.4f);
        Beat(drum, 8, 4, "x.......", 0.5f);

        // Everybody joins.
        Sing(marimba, 12, Call + Away, 0.85f);
        Sing(bells, 12, "-:4 | -:2 D6:2 | -:4 | -:2 E6:1 C#6:1 | -:4 | -:2 B5:2 | -:4 | F#6:.5 E6:.5 D6:3 |", 0.35f);
        Pluck(kalimba, 12, Under, "0.2.3121", 4, 0.34f);
        Walk(bass, 12, Under, "x..x..5.", 0.7f);
        Rhythm(12, 8, 0.65f, 0.75f);

        // A dream between the leaves.
        Sing(glasses, 20, Dream, 0.75f, 0.9f);
        Pluck(kalimba, 20, DreamUnder, "01234321", 4, 0.34f);
        Walk(bass, 20, DreamUnder, "x.....5.", 0.6f);
        Beat(hand, 20, 8, "..o...x.", 0.4f);
        Beat(leaves, 20, 8, "oooo", 0.3f);

        // Rest.
        Sing(bells, 28, "F#5:2 B5:2 | D5:2 G5:2 | A4:2 D5:2 | C#5:4 |", 0.4f, 0.3f);
        Pluck(glasses, 28, "Bm G D A", "2", 4, 0.35f);
        Hold(wind, 28, 4, "A5", 0.14f);
        Walk(bass, 28, "Bm G D A", "x", 0.4f);

        // Something stirs: it grows from the drums up.
        Beat(drum, 32, 8, "X..x..x.", 0.25f, 0.8f);
        Beat(hand, 32, 8, "..x.xx.x", 0.15f, 0.65f);
        Beat(blocks, 34, 6, "x..x..x.x..xx.x.", 0.15f, 0.5f);
        Pluck(marimba, 32, "Bm Bm G G D D A A", "02.20232", 3, 0.3f, 0.75f);
        Walk(bass, 34, "G G D D A A", "x.x.x.x.", 0.35f, 0.75f);
        Sing(whistle, 36, "F#5:1 -:.5 F#5:.5 A5:1 F#5:1 | E5:1 -:.5 D5:.5 E5:2 | E5:1 -:.5 E5:.5 A5:1 G5:1 | F#5:1 G5:1 A5:2 |", 0.4f, 0.75f);
        Beat(leaves, 36, 4, "xoxoxoxo", 0.3f, 0.6f);

        // The whole orchard sings.
        Sing(marimba, 40, Call + Away, 0.95f);
        Sing(whistle, 40, Up(Call + Away), 0.42f);
        Sing(glasses, 40, "F#4:4 | G4:4 | F#4:4 | E4:4 | F#4:4 | G4:4 | G4:2 A4:2 | A4:4 |", 0.4f);
        Pluck(kalimba, 40, Under, "0.2.3121", 4, 0.4f);
        Walk(bass, 40, Under, "x..x5.x.", 0.8f);
        Rhythm(40, 8, 0.85f, 0.9f);
        Beat(blocks, 40, 8, "x..x..x.", 0.4f);

        // And goes home, one after the other.
        Sing(marimba, 48, "G4:1 B4:.5 D5:1 B4:.5 G4:1 | A4:1 F#4:.5 A4:1 F#4:.5 D4:1 | E4:1 G4:.5 B4:1 G4:.5 E4:1 | A4:2 -:2 |", 0.75f, 0.5f);
        Sing(marimba, 52, "A4:1 F#4:.5 A4:1 B4:.5 A4:1 | -:4 | A4:1 F#4:.5 A4:2.5 | -:4 |", 0.45f, 0.25f);
        Pluck(kalimba, 48, "G D Em A D D D A", "0.2.3.2.", 4, 0.38f, 0.22f);
        Walk(bass, 48, "G D Em A D D", "x..x..5.", 0.7f, 0.35f);
        Beat(leaves, 48, 8, "o.x.o.x.", 0.5f, 0.1f);
        Beat(drum, 48, 4, "x...x...", 0.6f, 0.3f);

        void Rhythm(int bar, int count, float loud, float loudAtEnd)
        {
            Beat(drum, bar, count, "X..x..x.", loud, loudAtEnd);
            Beat(hand, bar, count, "..x...xo", loud * 0.8f, loudAtEnd * 0.8f);
            Beat(leaves, bar, count, "xoxoxoxo", loud * 0.7f, loudAtEnd * 0.7f);
        }
    }

    /// The same an octave higher.
    static string Up(string notes) => notes.Replace("5:", "6:").Replace("4:", "5:");
}
