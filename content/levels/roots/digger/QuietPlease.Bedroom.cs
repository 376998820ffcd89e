using ScriptActions;
using static Brondelix.Content.Scripting;
using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// Over him, until a clock rings; and what follows.
public sealed partial class QuietPlease
{
    const float Room = 256;                     // its middle
    const float Clock = 284;

    // All that one walks on is gone once he gets up.
    void OverHim()
    {
        List<SceneObject> bed = [Ledge(217, Rail, 18), Ledge(236, 24, 8), Ledge(266, 24, 5), Ledge(272, 28, 5), Ledge(290, Rail, 28)];
        var belly = Moving(Shelf("Belly", 252, 17.5f, 20).Tagged(GroundTags.MovingPlatform), new(0, 5), 2.4f, wait: 0.1f).With<RegisterControllers>().With<ApplySimilarForces>(a => a.grips = true);
        var slipper = Zone("Slipper", Room, 8, 94, 4).Put<ThrowsBack>(t => (t.left, t.right) = (World(214, Rail), World(214, Rail)));
        var tickled = At("Tickled", 252, 20).Put<Restless>(r => r.throws = slipper);
        bed.AddRange([belly, slipper.Object, tickled.Object]);
        pips.Arc(2, (212, Rail), (222, Rail)).Arc(2, (234, 24), (238, 24)).Arc(2, (266, 24), (272, 28)).Large(246, 32).Large(258, 32);
        Put(Pickups.Key(1), 252, 28);

        var listening = When();
        var sleeper = At("He sleeps", Room, 10).Put<LightSleeper>(s =>
        {
            (s.listening, s.nearby, s.earshot, s.noise) = (listening, [.. cushions, tickled], CushionReach, FoeEffects.Noise);
            (s.snore, s.heart) = (Puppets.Creature.SoundOf("digger", Puppets.Cry.Snore), "");
        });
        bed.Add(sleeper.Object);

        var rings = Reached(Zone("Plate", Clock, Rail + 3, 3, 6));
        When(rings).Then(isUp, after: 0.8f, stays: true);
        When(Reached(Zone("On his floor", Room, 1, 90, 2))).Then(isUp, stays: true);
        When(isUp.IsOn()).ThenOff(Place("Bed").Put<EnableActivable>(e => (e.references, e.startActive) = ([.. bed], true)), stays: true);
    }

    static SceneObject Ledge(float x, float y, float width) => Shelf("Ledge", x, y, width);

    void Bedroom()
    {
        var lantern = Heroes.Lantern(2, 226, 0);
        lantern.Get<CheckPoint>().autoUnlocked = false;
        var arena = new BurrowArena { wakes = isUp.IsOn() };
        arena.Lay(Room);
        When(isUp.IsOn()).Then(Place("Room").Put<EnableActivable>(e => e.references = [.. arena.furniture]), stays: true);
        var steps = Scenes.FindFirst<BossFight>().steps;
        steps[0].lantern = lantern.Get<CheckPoint>();
        foreach (var (step, x) in new[] { (1, Room - 14), (2, Room + 14) })
        {
            var comes = When();
            if (steps[step].comes is { } before) comes.Then(before);
            Rain(comes, 5, 4, x);
            steps[step].comes = comes;
        }
        var cheer = Script(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        var harvest = When().Then(cheer.Object.Switched(), after: 0.3f);
        When(arena.Sleeps.IsOn()).Then(harvest, stays: true);
        Rain(harvest, 8, 7, Room);
        When(arena.Sleeps.IsOn()).Then(Heroes.Exit(296, 0).Switched(), after: 0.5f, stays: true);
    }

    // They fall around that place, one after the other.
    void Rain(Switch when, int small, int large, float x)
    {
        const float apart = 2.2f;                   // units
        for (int i = 0; i < small + large; i++)
        {
            bool isLarge = i % 2 == 1 && i / 2 < large;
            var pip = isLarge ? Pickups.LargePip(pips.TakeLargeNumber()) : Pickups.Pip(pips.TakeNumber());
            when.Then(Put(Fight.Falling(pip), x + apart * (i - (small + large) / 2f), 3.8f).Switched(), after: 0.06f);
        }
    }
}
