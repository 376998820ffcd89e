using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The way over the sleeping Digger, until a clock rings, and the fight that follows.
public sealed partial class QuietPlease
{
    const float RoomX = 256;                    // middle of the bedroom, in units

    // Everything that heroes walk on here is gone once the Digger gets up.
    void OverTheDigger()
    {
        // the ledges at x = 230.5 and 242 lie below the Digger's knee, one on each side: they catch heroes who jump too short or fall off the knee
        foreach (var (x, y, width) in new[] { (217f, RailY, 18f), (230.5f, 19, 5), (236, 24, 8), (242, 20, 5), (267, 24, 5), (290, RailY, 28) })
            shownWhileAsleep.Add(Shelf("Ledge", x, y, width));
        // the Digger's cap leads from his glasses up to the shelf, so that nobody falls behind his head
        shownWhileAsleep.Add(Shelf("Cap", 271.8f, 27.1f, 11.3f).Turned(32));
        var belly = Moving(Shelf("Belly", 251, 17.5f, 18).Tagged(GroundTags.MovingPlatform), new(0, 5), 2.4f, wait: 0.1f).With<RegisterControllers>()
            .With<ApplySimilarForces>(a => a.preventsSlipping = true);
        belly.Child("Quilt", o => o.At(0, 0.4f, 0.3f).Scaled(2, 2).Drawn($"{ArtWorld}/quilt-belly"));
        var slipper = Zone("Slipper", RoomX, 9, 94, 3).Add<ThrowsBack>(t => (t.left, t.right, t.sound) = (World(216, RailY), World(216, RailY), "Carp_Throw"));
        var tickled = At("Tickled", 252, 21).Add<RestlessSleeper>(r => (r.thrower, r.earshot) = (slipper, 11.5f));
        shownWhileAsleep.AddRange([belly, slipper.Object, tickled.Object]);
        pips.Arc(2, (212, RailY), (222, RailY)).Arc(2, (234, 24), (238, 24)).Arc(2, (266, 25), (272, 29)).Large(246, 32).Large(258, 32);
        Put(Pickups.Key(1), 252, 27);

        shownWhileAsleep.Add(At("He sleeps", RoomX, 10).Add<LightSleeper>(s =>
        {
            (s.whileListening, s.nearby, s.noiseFx) = (isDiggerListening, [.. cushions, tickled], FoeEffects.Noise);
            (s.snoreSound, s.heartbeatSound) = (Creature.SoundOf("digger", Cry.Snore), "Heart_Beat");
        }).Object);
        Sleeper();
        TheClock();
        When(Reached(Zone("On his floor", RoomX, 1, 90, 2))).Then(diggerUpToggle, stays: true);
    }

    // The sleeping Digger, who fills the room.
    void Sleeper()
    {
        Plane wall = new("His wall", 7, true, ArtWorld), bed = new("His bed", 0.7f, true, ArtWorld), shelf = new("His shelf", 0.4f, true, ArtWorld);
        wall.AddMist("#16205c", 60, 800, 0.3f, 0.5f);
        foreach (float top in wallTops)
            for (float x = 202; x < 330; x += 48) wall.Put("wall/whole", X(x), Y(top), 0.8f);
        wall.Put("books-standing", X(293), Y(RailY), 0.5f);
        wall.Put("stamp", X(226), Y(50), 0.6f);
        wall.Put("cobweb", X(300), Y(60), 0.8f);
        shownWhileAsleep.Add(At("Sleeper", 273, 1, 1.2f).Scaled(-1.25f, 1.25f).Shows(nameof(Digger), "Asleep"));
        bed.Put("quilt-knees", X(236), Y(24), 1);
        shelf.AddRimLight("#ffe8c0", 0.45f, -2, 2);
        shelf.Put("pencil", X(207.5f), Y(RailY - 0.8f), 0.34f);
        shelf.Put("book-3", X(276), Y(RailY)).Transform.LocalScale *= new Vector3(0.85f, 0.4f, 1);
        shownWhileAsleep.AddRange([wall.Root, bed.Root, shelf.Root]);
    }

    // The clock hangs by a hair over a plate that rocks. It falls and rings, of course: the Digger gets up, and heroes are big again.
    void TheClock()
    {
        const float x = 286, rings = 0.9f;          // x; seconds of ringing until the Digger is up
        var clock = Put(Template("AlarmClock").Child("Plate", o => o.At(0, 0, 0.25f).Drawn("quiet/saucer").With<Sway>(s => (s.degrees, s.seconds) = (5, 1.2f)))
            .Child("Clock", o => o.At(3, 18, 0.2f).Scaled(0.9f, 0.9f).Drawn("creatures/digger/clock")
                .With<Sway>(s => (s.degrees, s.seconds) = (7, 1.9f))),
                x, RailY);
        var falls = new ObjectClip("On", rings)
            .Place("Clock", (0, 3, 18), (0.25f, 3, 5), (0.32f, 3, 7), (0.4f, 3, 5), (0.5f, 2.5f, 6), (0.6f, 3.5f, 5), (0.7f, 2.5f, 6),
                (0.8f, 3.5f, 5), (rings, 3, 6));
        var touched = Reached(Zone("Plate", x, RailY + 3, 4, 6));
        When(touched).Then(clock.WithOnOffClips(falls, "Digger_Clock", new ObjectClip("Off", 0.1f), ""), stays: true)
            .Then(Place("All jump").Add<ActionActivable>(a => a.references = [Place("Heroes").Add<PlayersReference>()]), after: 0.3f)
            .Then(diggerUpToggle, after: rings - 0.3f, stays: true);
        shownWhileAsleep.Add(clock);
    }

    void Bedroom()
    {
        var lantern = Heroes.Lantern(2, 226, 0);
        lantern.Get<CheckPoint>().autoUnlocked = false;
        var arena = new BurrowArena { wakeCondition = diggerUpToggle.IsOn() };
        arena.PlaceAt(RoomX);
        var fight = Scenes.FindFirst<BossFight>();
        fight.steps[0].lantern = lantern.Get<CheckPoint>();
        diggerAppears = arena.StepBegins(0).Then(Place("Room").Add<EnableActivable>(e => e.references = [.. arena.furniture, Portrait()]));
        fight.opening.Object.Add<CineEvent_ActivableAction_Actor>(e => e.toActivate = [diggerAppears]);
        When(BegunAt(lantern)).Then(diggerAppears, stays: true);        // heroes who start at his bed never see him asleep
        foreach (var (step, x) in new[] { (1, RoomX - 14), (2, RoomX + 14) })
        {
            var comes = arena.StepBegins(step);
            pips.Rain(comes, 5, 4, x, _ => 0);
            foreach (float side in new[] { -6f, 6 }) comes.Then(Put(Fight.Falling(Refills.Heart()), x + side, 7).SwitchedOn(), after: 0.5f);
        }
        var cheer = AddScript(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        var harvest = When().Then(cheer.Object.SwitchedOn(), after: 0.3f);
        When(arena.DiggerSleeps.IsOn()).Then(harvest, stays: true);
        pips.Rain(harvest, 8, 7, RoomX, _ => 0);
        When(arena.DiggerSleeps.IsOn()).Then(Heroes.Exit(289, 0).SwitchedOn(), after: 0.5f, stays: true);
    }

    // Any blow turns it round.
    static SceneObject Portrait()
    {
        const float x = 276, y = 22;
        var portrait = Put(Template("Portrait").OnLayer(Layers.EnemyDamageReceiver).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(7, 9), true))
            .Child("Art", o => o.At(0, 5, 1.5f).Scaled(1.3f, 1.3f).Drawn("quiet/stamp")), x, y);
        var struck = portrait.Add<CollisionSwitchCondition>(c => c.options.layers = Hoards.BlowLayers);
        var turns = new ObjectClip("On", 0.5f).Scale("Art", (0, 1.3f, 1.3f), (0.2f, 0.05f, 1.3f), (0.5f, -1.3f, 1.3f)).Turn("Art", (0.2f, 0), (0.5f, 12));
        When(struck).Then(portrait.WithOnOffClips(turns, "Twig_Creak", new ObjectClip("Off", 0.1f), ""), stays: true)
            .Then(Put(Pickups.Playbill(1), x, y).SwitchedOn(), after: 0.3f, stays: true);
        return portrait;
    }
}
