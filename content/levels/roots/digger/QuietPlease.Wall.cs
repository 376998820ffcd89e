using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// From the doorstep through the wall to the gap.
public sealed partial class QuietPlease
{
    readonly List<RestlessSleeper> cushions = [];

    // Heroes are still big here. One bite from the berries on a saucer, and they all sneeze themselves small.
    void Doorstep()
    {
        const float low = 4.4f;                     // units: height of the door, which lets only small heroes through
        Solid("Wall", DoorX + 2, low + 100, 4, 200).Tagged(GroundTags.NotWall);
        pips.Arc(4, (-4, 0), (20, 0));
        var saucer =
            Put(Template("Saucer").Child("Full", o => o.At(0, 0, 0.3f).Drawn("quiet/saucer"))
                .Child("Bitten", o => o.At(0, 0, 0.3f).Drawn("quiet/saucer-bitten").Off())
            .Child("Sneeze", o => o.At(6, 4, -0.7f).Drawn("quiet/sneeze").Off()), SaucerX, FloorAt(SaucerX));
        var bite = new ObjectClip("On", 0.8f).Switch("Full", (0, false)).Switch("Bitten", (0, true)).Switch("Sneeze", (0.2f, true), (0.7f, false))
            .Scale("Sneeze", (0.2f, 0.2f, 0.2f), (0.4f, 1.6f, 1.6f), (0.7f, 2, 2)).Turn("Sneeze", (0.2f, 0), (0.7f, 30));
        When(HeroPassed(SaucerX)).Unless(diggerUpToggle.IsOn()).Then(saucer.WithOnOffClips(bite, "Seedling_Sneeze", new ObjectClip("Off", 0.1f), ""), stays: true);
        Put(Pickups.Playbill(0), DoorX - 4, FloorAt(DoorX - 4) + 4);

        // Only Borrak can reach this key: the fizzy barrel lifts him up to it.
        Put(FizzyBarrel.Make(), 8, FloorAt(8));
        Put(Pickups.Key(3), 10, 41);

        var worm = Template("Doorkeeper").Child(MrWorm.In("nightcap"), o => o.Scaled(-1, 1));
        MrWorm.PutScene(worm, 27, 0, new ObjectClip("On", 1.6f).Turn("Worm", (0, 0), (0.2f, 14), (1.2f, 14), (1.6f, 0))
            .Faces("Worm", (0, "cross"), (1.3f, "content")), "", Reached(Zone("Psst", 20, 10, 6, 40)));
        Dialogs.At(Dialogs.Psst, 12, 0);
    }

    // Nobody sleeps in this first stretch, but heroes who move while the Digger listens can already wake the fry ahead.
    void InTheWall()
    {
        pips.Arc(5, (52, 0), (66, 0)).Arc(5, (72, 0), (88, 0)).Large(80, 5).Large(96, 13);
        Thickets.Grow(80, 0);
    }

    void Cushions()
    {
        foreach (float x in new[] { 102f, 124, 152 }) cushions.Add(Cushion(x, FloorAt(x)));
        pips.Arc(3, (94, 6), (98, 6)).Arc(3, (115, 12), (120, 12)).Arc(2, (140, 18), (146, 18));
        Hints.At(Hints.Hush, 86, 0);
        Hints.At(Hints.Hum, 136, 18);

        // A sign for the key that heroes win if they let all fry sleep.
        Riddles.At(69, 19, 0.7f, [new("quiet/cushion", 0.34f, Up: -1.4f)]);
        var woken = Place("Somebody woke").Add<ToggleActivable>();
        foreach (var cushion in cushions) ((Switch)cushion.whileAngry).Then(woken, stays: true);
        When(Reached(Zone("Quietly past", 187, 26, 4, 20))).Unless(woken.IsOn())
            .Then(Put(Fight.Falling(Pickups.Key(4)), 206, RailY + 4).SwitchedOn(), stays: true);
    }

    // Three fry sleep on it. Woken, they are cross for a while, and lie down again.
    static RestlessSleeper Cushion(float x, float y)
    {
        string[] fry = ["Fry", "FryStriped", "FryDotted"];
        var bed = Template("Cushion").Child("Asleep", o => o.At(0, 0, 0.35f).Scaled(0.84f, 0.84f).Drawn("quiet/cushion"))
            .Child("Awake", o => o.At(0, 0, 0.35f).Scaled(0.84f, 0.84f).Drawn("quiet/cushion-awake").Off())
            .Child("Blanket", o => o.At(0, 2.9f, 0.1f).Scaled(0.84f, 0.84f).Drawn("quiet/blanket")
                .With<Sway>(s => (s.degrees, s.bobHeight, s.seconds) = (1, 0.2f, 2.5f)));
        var folk = new SceneObject("Folk", bed.Transform);
        foreach (var (i, kind) in fry.Index())
            folk.Child("Sleeper", o => o.At(2.4f * (i - 1), 3.4f + 0.3f * (i % 2), 0.2f + 0.01f * i).Scaled(0.9f, 0.9f).Shows(kind, "Asleep"));
        var up = new ObjectClip("On", 0.6f).Switch("Asleep", (0, false)).Switch("Awake", (0, true)).Switch("Folk", (0, false))
            .Place("Blanket", (0, 0, 2.9f), (0.3f, 3, 10), (0.6f, 6, 0)).Turn("Blanket", (0, 0), (0.6f, -160));
        var down = new ObjectClip("Off", 0.4f).Switch("Asleep", (0, true)).Switch("Awake", (0, false)).Switch("Folk", (0, true))
            .Place("Blanket", (0, 0, 6), (0.3f, 0, 2.9f)).Turn("Blanket", (0, 0));
        var cushion = Put(bed, x, y);
        var looks = cushion.WithOnOffClips(up, Creature.SoundOf("fry", Cry.Arrival), down, "");

        var comes = Fight.Spawner((x, y + 3), (x, y + 3), _ => fry);
        var beds = Place("Back to bed")
            .Add<UnspawnActivable>(u =>
                (u.unspawnAction, u.references) = (UnspawnActivable.UnspawnAction.Destroy, [comes.Object.Add<SpawnerReference>()]));
        return cushion.Add<RestlessSleeper>(r => (r.whileAngry, r.whileCalm) = (When().Then(comes).Then(looks), beds));
    }

    // Too wide for a jump: heroes must hum to float across.
    void Gap()
    {
        const float bottom = 4;
        Put(Refills.PowerLight(), 161, FloorAt(161) + 4);
        var thimble =
            Put(Template("Thimble").Child("Up", o => o.At(0, 0, 0.3f).Drawn("quiet/thimble"))
                .Child("Down", o => o.At(0, 0, 0.3f).Drawn("quiet/thimble-down").Off()), 175, bottom);
        var springs = new ObjectClip("Springs", 0.6f).Switch("Up", (0, false), (0.1f, true)).Switch("Down", (0, true), (0.1f, false))
            .Scale("Up", (0.1f, 0.8f, 1.4f), (0.25f, 1.1f, 0.85f), (0.6f, 1, 1));
        thimble.With<ClipPlayer>(p => (p.clips, p.autoplay) = ([springs], false));
        Zone("Thimble", 175, bottom + 5.5f, 13, 2)
            .Add<ThrowsBack>(t =>
                (t.left, t.right, t.thrower, t.clip, t.sound) =
                    (World(163, 18), World(186, 18), thimble.Get<ClipPlayer>(), springs.Name, "Carp_Throw"));
        // A mouse lives down there. Heroes who fall in find what she has saved.
        new Plane("Larder", 0.8f, true, ArtWorld).Put("mouse-larder", X(172), Y(bottom + 5), 0.4f);
        Put(Pickups.Key(2), 171, bottom + 8).BehindLeaves();
        pips.Arc(4, (171, 20), (179, 20)).Large(175, 27);
        Hints.Whenever(AnybodyIn(Zone("Before the gap", 164, 24, 10, 16)), Hints.Float);          // shows again for a friend who comes later
        // reminds players to stand still while the Digger listens: he throws back everybody he hears
        Hints.Remind(Reached(Zone("Past his bed's foot", 246, RailY + 8, 6, 40)), Hints.Hush, Zone("On the way over him", 210, 30, 56, 50), after: 15).Unless(diggerUpToggle.IsOn());
        Heroes.Lantern(1, 203, RailY);
        Put(Refills.Heart(), 200, RailY + 4);
    }
}
