using static Brondelix.Content.Sounding.Instrument;

namespace Brondelix.Content.Sounding;

/// The tune of the opening, with a bar for each picture. At supper, a flute plays and fades away; in the dark, the Moth hums his motif;
/// and when the heroes run out of the door, the drums of the orchard begin.
sealed class FirstNight() : Tune(PictureCount / StoryTime * 60 * 4, beatsInBar: 4, "D Bm Bm Bm A7 D D Bm")
{
    const float StoryTime = 9.8f, PictureCount = 5;         // seconds until the heroes run; pictures, with a bar each

    protected override void Perform()
    {
        Instrument reed = Reed, harp = Harp, organ = Organ, lute = Lute, marimba = Marimba, whistle = Whistle, bass = Bass, drum = Drum, hand = HandDrum;

        Sing(reed, 0, "F#4:1 E4:.5 F#4:1 B4:.5 A4:1 | F#4:.5 E4:.5 D4:.5 C#4:.5 B3:1 -:1 |", (0.8f, 0.25f));
        Pluck(harp, 0, 1, "0.2.3.2.", "D3", 0.45f);

        Sing(organ, 3, "F#4:.5 F4:.5 F#4:.5 C5:.5 B4:1 -:1 |", 0.55f);

        Beat(drum, 4, 1, "......xX", 0.8f);
        Sing(marimba, 5, "F#4:1 E4:.5 F#4:1 B4:.5 A4:1 | D5:1 B4:.5 F#4:1.5 -:1 | F#4:1 E4:.5 F#4:1 C#5:.5 B4:1 |", 0.95f);
        Accompany(lute, 5, "F#4:1 E4:.5 F#4:1 B4:.5 A4:1 | D5:1 B4:.5 F#4:1.5 -:1 |", 0.5f);
        Sing(whistle, 6, "-:2 A4:.5 F#5:.5 E5:.5 F#5:.5 | A5:2 -:2 |", 0.7f);
        WalkBass(bass, 5, 3, "x..x..5.|x..x..>.", 0.75f);
        Beat(drum, 5, 3, "X.x.X.x.", 0.8f);
        Beat(hand, 5, 3, "..x...xx", 0.6f);
    }
}
