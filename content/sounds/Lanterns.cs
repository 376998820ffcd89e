using static Brondelix.Content.Sounding.Instrument;

namespace Brondelix.Content.Sounding;

/// The title's tune: a slow round dance, as the first lanterns are lit.
sealed class Lanterns() : Tune(beatsInMinute: 104, beatsInBar: 3, bars: 56)
{
    const string Verse =
        "D5:2 B4:1 | A4:1 B4:1 D5:1 | E5:2 D5:1 | B4:3 | D5:2 B4:1 | A4:1 G4:1 A4:1 |";
    const string Open = "B4:2 A4:1 | A4:3 |";
    const string Close = "B4:1 A4:1 F#4:1 | G4:3 |";
    const string Bridge =
        "C5:1.5 D5:.5 E5:1 | G5:2 E5:1 | D5:1.5 E5:.5 D5:1 | B4:3 | C5:1.5 B4:.5 A4:1 | E5:2 C5:1 | B4:1 A4:1 B4:1 | D5:3 |";
    const string Under = "G Em C G Em Am";
    const string BridgeUnder = "C C G/B Em Am Am D D7";

    protected override void Perform()
    {
        Instrument marimba = Marimba, kalimba = Kalimba, bells = Bells, glasses = Glasses, whistle = Whistle, bass = Bass;
        Instrument drum = Drum, hand = HandDrum, leaves = Leaves, wind = Instrument.Wind;

        // One light, then a second.
        Hold(wind, 0, 4, "E5", 0.16f);
        Pluck(bells, 0, "G Em C D", "2..", 5, 0.3f, 0.4f);
        Pluck(kalimba, 2, "C D", "012", 4, 0.25f, 0.35f);

        // The verse, sung by glass.
        Sing(glasses, 4, Verse + Open, 0.75f);
        Pluck(kalimba, 4, Under + " D D", "0.1232", 4, 0.36f);
        Walk(bass, 4, Under + " D D", "x..", 0.5f);

        // The dance begins.
        Sing(marimba, 12, Verse + Close, 0.8f);
        Sing(glasses, 12, "G4:3 | G4:3 | G4:3 | G4:3 | B4:3 | C5:3 | A4:3 | B4:3 |", 0.35f);
        Pluck(kalimba, 12, Under + " D G", ".12", 4, 0.4f);
        Walk(bass, 12, Under + " D G", "x..", 0.65f);
        Dance(12, 8, 0.35f, 0.5f);

        // It swells.
        Sing(whistle, 20, Bridge, 0.55f, 0.85f);
        Pluck(marimba, 20, BridgeUnder, "012321", 4, 0.4f, 0.6f);
        Walk(bass, 20, BridgeUnder, "x.5", 0.6f, 0.8f);
        Dance(20, 8, 0.45f, 0.8f);
        Sing(bells, 24, "E6:3 | -:3 | F#6:3 | A6:3 |", 0.3f, 0.45f);

        // Breath.
        Hold(wind, 28, 4, "D5", 0.16f);
        Sing(bells, 28, "B5:3 | G5:3 | D6:3 | -:3 |", 0.42f, 0.3f);
        Pluck(glasses, 28, "Em C G D", "1", 4, 0.35f);

        // All of them, around the biggest tree.
        Sing(marimba, 32, Verse + Open + Verse + Close, 0.95f);
        Sing(whistle, 32, Verse + Open + Verse + Close, 0.45f, 0.6f);
        Pluck(kalimba, 32, $"{Under} D D {Under} D G", "0.1232", 4, 0.45f);
        Walk(bass, 32, $"{Under} D D {Under} D G", "x.5", 0.8f);
        Dance(32, 16, 0.7f, 0.9f);
        Sing(bells, 40, "B5:3 | G5:3 | E6:3 | D6:3 | B5:3 | C6:3 | F#6:3 | G6:3 |", 0.35f);

        // The lights stay.
        Sing(glasses, 48, "D5:2 B4:1 | A4:1 B4:1 D5:1 | B4:3 | -:3 |", 0.55f, 0.4f);
        Pluck(kalimba, 48, "G Em C D G G G D", "0.12..", 4, 0.35f, 0.15f);
        Walk(bass, 48, "G Em C D G", "x..", 0.55f, 0.35f);
        Beat(leaves, 48, 6, "o.o", 0.3f, 0.1f);
        Sing(bells, 53, "G5:3 | D5:3 | -:3 |", 0.3f, 0.2f);

        void Dance(int bar, int count, float loud, float loudAtEnd)
        {
            Beat(drum, bar, count, "X.....", loud, loudAtEnd);
            Beat(hand, bar, count, "..x.xo", loud * 0.7f, loudAtEnd * 0.7f);
            Beat(leaves, bar, count, "o.x.x.", loud * 0.7f, loudAtEnd * 0.7f);
        }
    }
}
