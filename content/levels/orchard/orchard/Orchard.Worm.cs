/*
 * Builds small comic scenes, each played by a clip when its cue comes. A method makes a template
 * with the worm from In, hides props or the worm himself at size zero where they must appear
 * later, and keys an "On" clip that moves them. PutScene then joins template, clip, faces, sound
 * and cue; Judge uses Act instead, and hooks it to a switch from its caller. Clips find their
 * targets by path, such as "Peg/Worm", so a renamed or moved child needs its keys changed too.
 */
using static Brondelix.Content.MrWorm;

namespace Brondelix.Content;

// Mr Worm would like a quiet evening. He is at every station, and good for nothing but a smile.
public sealed partial class Orchard
{
    // Mr Worm sleeps in a sock, until somebody runs by.
    void WashingLine(float from, float y)
    {
        const float length = 44, sock = 27, sag = 2.6f;
        // A curve of this kind comes only halfway to its control point, which therefore lies 2 *
        // sag below the line to make it hang by about sag in the middle.
        back.Band("things/rope", $"M{X(from)} {Y(y + 4)}Q{X(from + length / 2)} {Y(y - 2 * sag + 4)} {X(from + length)} {Y(y + 3.5f)}", 0.24f);
        back.Put("worm/bloomers", X(from + 14), Y(y + 1.7f), angle: -3).With<Sway>(s => s.degrees = 4);
        back.Put("worm/sock", X(from + 6.5f), Y(y + 3.1f), 0.3f, flip: true).With<Sway>(s => s.degrees = 7);

        // Height of the line at a distance from its left end, for pinning cloth to it. At 22, the
        // middle, it gives y + 1.4. The sheet's corners at 33 and 39.5 get about y + 2.05 and y +
        // 3.05, so its top edge slants up to the right.
        float LineAt(float along) => y + 4 - 4 * sag * along / length * (1 - along / length);
        foreach (var (piece, along, width, deep) in new[] { ("towel", 18.5f, 3.5f, 5f), ("sheet", 33, 6.5f, 6) })
            Put(Cloths.Hung(piece, new(width, LineAt(along + width) - LineAt(along)), deep), from + along,
                LineAt(along)).Transform.Position += new Vector3(0, 0, BehindZ);

        var bed = Template("Sock")
            .Child("Peg", peg => peg.Child(In("nightcap"), o => o.At(0, -3.4f, 0.02f).Scaled(0.75f, 0.75f))
                .Child("Sock", o => o.Drawn("orchard/worm/sock")));
        // 1080 degrees are three whole turns, so he ends as he began, after swinging past that
        // angle and back in ever smaller steps.
        var spin = new ObjectClip("On", 3.6f).Turn("Peg", (0, 0), (0.25f, 300), (0.9f, 1120), (1.3f, 1050), (1.7f, 1098), (2.1f, 1072), (2.6f, 1080));
        PutScene(bed, from + sock, y + 1.4f, spin.Faces("Peg/Worm", (0, "shocked"), (1.1f, "dizzy"), (3.4f, "cross")), "Worm_Whirl", HeroPassed(from + sock - 9));
    }

    // Mr Worm fishes in the dry gap. At last something bites: it is his own tail.
    static void Angler(float x, float y)
    {
        // The negative width mirrors the whole scene: the tail at x = 5 appears about 5 units to
        // the left. The clip scales only the children, so the mirroring stays.
        var angler = Template("Angler").Scaled(-1.05f, 1.05f)
            .Child(In("straw-hat"), worm => worm.Child("Rod", o => o.At(0.4f, 2, -0.03f).Scaled(0.7f, 0.7f).Drawn("orchard/worm/rod")))
            .Child("Tail", o => o.At(5, -0.5f, 0.02f).Scaled(0.6f, 0.3f).Drawn("orchard/worm/tail"));
        // Two small nibbles come first, while the tail lies still. From 0.6 seconds he pulls and
        // the tail stretches with him; at 1.35 it gives way, and he is squashed to about a third
        // of his height.
        var bite = new ObjectClip("On", 3.2f)
            .Turn("Worm", (0, 0), (0.15f, -7), (0.3f, 0), (0.45f, -7), (0.6f, 0), (0.9f, 22), (1.2f, 26), (1.35f, -10), (1.6f, 0))
            .Scale("Tail", (0, 0.6f, 0.3f), (0.6f, 0.6f, 0.3f), (0.9f, 0.55f, 0.9f), (1.2f, 0.5f, 1.15f), (1.4f, 0.8f, 0.7f))
            .Scale("Worm", (0, 1, 1), (1.2f, 1, 1), (1.35f, 1.2f, 0.35f), (1.8f, 1.2f, 0.4f), (2.1f, 0.95f, 1.1f), (2.3f, 1, 1));
        PutScene(angler, x, y, bite.Faces("Worm", (0, "content"), (0.9f, "shocked"), (1.4f, "dizzy"), (3, "cross")), "Worm_Bite", HeroPassed(x - 26));
    }

    // Mr Worm lives in the log. When a hero comes near, he looks out, shakes his broom and scolds.
    static void Tenant(float x, float y)
    {
        // A half turn with a negative width leaves him upside down but not mirrored. Height zero
        // hides him, and the broom with him.
        var tenant = Template("Tenant").Child(In("nightcap"), worm => worm.Turned(180).Scaled(-0.9f, 0)
            .Child("Broom", o => o.At(0.9f, 2.6f, -0.03f).Turned(-110).Scaled(0.7f, 0.7f).Drawn("orchard/worm/broom")
                .With<Sway>(s => (s.degrees, s.seconds) = (26, 0.35f))));
        // Scale keys set both directions, so each must repeat the negative width. The last key
        // brings the height back to zero, and he is hidden again.
        var scolding = new ObjectClip("On", 4.4f)
            .Scale("Worm", (0, -0.9f, 0), (0.15f, -0.8f, 1.15f), (0.3f, -0.9f, 0.9f), (4, -0.9f, 0.9f), (4.15f, -0.8f, 1.1f), (4.4f, -0.9f, 0));
        PutScene(tenant, x, y + 0.8f, scolding.Faces("Worm", (0, "cross")), "Worm_Scold", Reached(Zone("Doorstep", x + 4, y + 6, 14, 8)));
    }

    // Mr Worm shows how gliding isn't done.
    static void Aviator(float x, float y, (float x, float y) lands)
    {
        var worm = In("goggles");
        // The outer object mirrors the wing and the inner one sways, so that with equal phases
        // both wings beat together as mirror images.
        foreach (int side in new[] { -1, 1 })
            worm.Child("Wing", o => o.At(0.4f * side, 2.2f, 0.03f).Scaled(-side, 1)
                .Child("Leaf", leaf => leaf.Drawn("orchard/worm/wing").With<Sway>(s => (s.degrees, s.seconds, s.phase) = (34, 0.3f, 0))));
        // Keys are measured from the start at x, y, so the landing place is turned into an offset;
        // deep is negative when he lands lower down.
        var (far, deep) = (lands.x - x, lands.y - y);
        // He crouches until 0.25 seconds, leaps, and hangs in the air above the landing place
        // until 1.6. He lands head down, so his own place ends 3 units above the ground and his
        // body reaches down from it.
        var flight = new ObjectClip("On", 2.8f)
            .Place("Worm", (0, 0, 0), (0.25f, 0, 0), (0.6f, 0.7f * far, 7), (0.9f, far, 6), (1.6f, far, 6.5f), (1.75f, far, 3), (2.15f, far, deep + 3))
            .Scale("Worm", (0, 1, 1), (0.22f, 1.25f, 0.65f), (0.35f, 0.85f, 1.2f), (0.6f, 1, 1), (1.6f, 1, 1), (2.1f, 0.7f, 1.4f), (2.2f, 1.3f, 0.6f),
                (2.5f, 1, 1))
            .Turn("Worm", (0, 0), (0.5f, -30), (0.9f, 0), (1.7f, 0), (2.1f, -180));
        PutScene(Template("Aviator").Child(worm), x, y, flight.Faces("Worm", (0, "content"), (1.15f, "shocked"), (2.2f, "dizzy")), "Worm_Fall", HeroPassed(x - 17));
    }

    // Mr Worm gives the fight nine out of ten, and then finds that he holds his card upside down.
    static void Judge(float x, float y, Switch won)
    {
        var judge = Template("Judge").Child(In("straw-hat"), worm => worm.At(0, -2.5f, 0.6f).Scaled(-1, 1)
            .Child("Mark", o => o.At(0, 8.4f, -0.03f).Scaled(0, 0).Drawn("orchard/worm/mark")));
        // The mark's negative width undoes the mirroring of the worm who holds it, so it can be
        // read. It stays upright until 2.2 seconds, then swings a little too far and rests at a
        // half turn.
        var verdict = new ObjectClip("On", 3.4f).Scale("Worm/Mark", (0, 0, 0), (0.2f, -1.15f, 1.15f), (0.35f, -1, 1))
            .Turn("Worm/Mark", (0, 0), (2.2f, 0), (2.5f, 195), (2.7f, 180));
        won.Then(Act(judge, x, y, verdict.Faces("Worm", (0, "content"), (1.6f, "shocked"), (2.6f, "cross")), "Worm_Verdict"));
    }

    // The dreadful eyes in the dark are Mr Worm's: he is having a bath.
    static void Bather(float x, float y, SwitchCondition isLit)
    {
        var bath = Template("Bath").Child("Bather", bather => bather.Scaled(0, 0)
                .Child(In("bath-cap"), o => o.At(0, 2, 0.02f).Scaled(-1, 1)).Child("Tub", o => o.Scaled(0.85f, 0.85f).Drawn("orchard/worm/tub")))
            .Child("Glare", o => o.At(-0.4f, 7.5f, -2.4f).Drawn("orchard/worm/glare").With<Sway>(s => (s.degrees, s.bobHeight, s.seconds) = (4, 0.4f, 3)));
        // At time zero the glare goes off and the bather gets his full size, so eyes and bath
        // change places at once. He leaps up, ducks into the tub at 1.05, and peers out again from
        // 2.6, when his face turns cross.
        var caught = new ObjectClip("On", 4).Switch("Glare", (0, false)).Scale("Bather", (0, 1, 1))
            .Place("Bather/Worm", (0, 0, 2), (0.15f, 0, 3.4f), (0.9f, 0, 3.2f), (1.05f, 0, 0.6f), (2.6f, 0, 0.6f), (3.4f, 0, 1.2f))
            .Scale("Bather/Worm", (0, -1, 1), (0.15f, -0.9f, 1.15f), (0.9f, -0.9f, 1.1f), (1.05f, -1, 0.4f), (2.6f, -1, 0.4f), (3.4f, -1, 0.95f));
        PutScene(bath, x, y, caught.Faces("Bather/Worm", (0, "shocked"), (2.6f, "cross")), "Worm_Shriek", isLit);
    }
}
