using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The end of the story: the garden is lit for good, and there is soup, with a bowl for the Moth, too.
public sealed partial class LastLamp
{
    const float GardenEndTime = 7, TableEndTime = 15; // seconds at which each of the two scenes is over

    static CinematicZoneTrigger Epilogue()
    {
        var story = new Storyboard("Epilogue", TableEndTime);
        TheGardenIsLit(story, Stills.Hang("end-garden", 9));
        ThereIsSoup(story, Stills.Hang("end-room", 10));
        return story.Trigger(there: 0, back: 0).Tuned(t => t.cutTransitionsIn = t.cutTransitionsOut = true);
    }

    // A plane in front of a painted picture. It appears at the time `from` and disappears at the time `until`, in seconds.
    static Plane Stand(Storyboard story, Vector2 picture, string name, float depth, float from, float until, string world = "orchard")
    {
        var plane = new Plane(name, -depth, world: world);
        plane.Root.At(picture.X, picture.Y).Off();
        story.At(from).Show(plane.Root);
        if (until < story.Cutscene.length) story.At(until).Hide(plane.Root);
        return plane;
    }

    // The Moth hangs up the last lantern. It burns, with far too much smoke, and everybody who ever stood in the way is there to cheer.
    static void TheGardenIsLit(Storyboard story, Vector2 picture)
    {
        const float burns = 1.6f, cheers = 2.2f;
        Plane crowd = Stand(story, picture, "Old foes", 1.5f, 0, GardenEndTime), friends = Stand(story, picture, "New friends", 2.5f, 0, GardenEndTime),
            things = Stand(story, picture, "Last lantern", 3.5f, 0, GardenEndTime, "epilogue"),
            glow = Stand(story, picture, "Its light", 4.5f, 0, GardenEndTime), him = Stand(story, picture, "On the ladder", 5.5f, 0, GardenEndTime),
                heroes = Stand(story, picture, "Neighbours", 6.5f, 0, GardenEndTime);
        foreach (var plane in new[] { crowd, friends, him, heroes }) plane.AddRimLight("#ffe0a0", 0.6f, 2, 3);

        foreach (var (i, (who, x)) in new[]
        {
            ("Fry", 90f), ("Beetle", 190), ("Guard", 440), ("Thistle", 545), ("Snail", 700), ("Wasp", 860), ("Hound", 1110), ("Roller", 1190),
            ("Caller", 1320), ("WaspSergeant", 1500), ("Lurker", 1830),
        }.Index())
        {
            var each = crowd.PutCharacter(who, "Idle", x, 848 - (who.StartsWith("Wasp") ? 130 : 0), 1.1f, flip: x > 960);
            for (float hop = cheers + 0.13f * i; hop < GardenEndTime - 0.6f; hop += 0.7f)
            {
                story.At(hop, hop + 0.2f).MoveBy(each, new(0, 2.4f), Ease.Out);
                story.At(hop + 0.2f, hop + 0.4f).MoveBy(each, new(0, -2.4f), Ease.In);
            }
        }
        friends.PutCharacter("Potman", "Idle", 335, 866, 0.62f);
        friends.PutCharacter("Digger", "Idle", 1640, 866, 0.62f, flip: true);
        things.Put("ladder", 985, 866, 0.8f);
        var moth = him.PutCharacter(nameof(Moth), "Idle", 985, 560, 0.62f);
        SceneObject light = glow.Put("things/glow", 1215, 330, 2.6f), lantern = glow.Put("things/lantern", 1215, 300, 0.66f);
        var soot = things.Put("soot", 1235, 300, 0.3f);
        story.At(0).Hide(light, soot).Tint(lantern, Color.Hex("#5a4a86"));
        story.At(burns).Show(light, soot).Tint(lantern, Color.White).Sound("Bluebell_Ring").Play(moth, "Joke");
        story.At(burns, burns + 0.3f).Grow(soot, 2.2f, Ease.Out);
        story.At(burns + 0.3f, burns + 4).MoveBy(soot, new(9, 9), Ease.Linear).Fade(soot, 0);

        foreach (var (i, (who, x)) in new[] { ("Rasko", 640f), ("Borrak", 790), ("Yestin", 1250), ("Pellwin", 1400) }.Index())
        {
            var hero = heroes.PutCharacter(who, "Idle", x, 872, 1.75f, flip: x > 960);
            story.At(cheers + 0.16f * i).Play(hero, "Victory");
        }
        story.At(cheers).Sound("Theatre_Applause");
        story.At(0).MoveCamera(picture + new Vector2(4, 8), width: 46);
        story.At(burns, cheers + 1.6f).MoveCamera(picture, width: 95);
        story.At(cheers + 1.6f, GardenEndTime).MoveCamera(picture + new Vector2(0, 1), width: 90, ease: Ease.Linear);
    }

    // The Moth is a guest at supper for the first time, and tastes the soup. Mr Worm bathes in a bowl.
    static void ThereIsSoup(Storyboard story, Vector2 picture)
    {
        Plane folk = Stand(story, picture, "At the table", 7.5f, GardenEndTime, TableEndTime), guest = Stand(story, picture, "The guest", 8.5f, GardenEndTime, TableEndTime),
            table = Stand(story, picture, "Supper table", 9.5f, GardenEndTime, TableEndTime, "supper"),
                laid = Stand(story, picture, "Bowls", 10.5f, GardenEndTime, TableEndTime, "epilogue"),
                steam = Stand(story, picture, "Steam", 11.5f, GardenEndTime, TableEndTime, "epilogue");
        foreach (var plane in new[] { folk, guest }) plane.AddRimLight("#ffd48a", 0.6f, 2, 4);
        var moth = guest.PutCharacter(nameof(Moth), "Sits", 960, 960, 1.05f);
        SceneObject[] heroes =
            [.. new[] { ("Rasko", 260f), ("Borrak", 560), ("Yestin", 1330), ("Pellwin", 1630) }.Select(hero =>
                folk.PutCharacter(hero.Item1, "Idle", hero.Item2, 1010, 3.2f, flip: hero.Item2 > 960))];
        table.Put("table", 960, 905, 1.3f);
        foreach (var (i, x) in new[] { 260f, 560, 960, 1330, 1630 }.Index())
        {
            laid.Put("bowl", x, 940, 0.8f);
            var wisp = steam.Put("steam", x, 850, 0.7f, flip: i % 2 == 0);
            for (float time = GardenEndTime + 0.3f * i; time < TableEndTime - 1.6f; time += 1.6f)
            {
                story.At(time, time + 0.8f).MoveBy(wisp, new(0, 1.4f), Ease.Linear);
                story.At(time + 0.8f, time + 1.6f).MoveBy(wisp, new(0, -1.4f), Ease.Linear);
            }
        }
        laid.Put("bowl", 1150, 946, 0.62f);
        var worm = guest.ToWorld(1150, 900);
        guest.Root.Child(MrWorm.In("towel"), o => o.At(worm.X, worm.Y, -9).Scaled(1.5f, 1.5f).Sways(degrees: 5, seconds: 1.4f));
        const float tastes = GardenEndTime + 2.4f;
        story.At(GardenEndTime).MoveCamera(picture + new Vector2(0, -6), width: 62).Sound("Opening_Spoon");
        story.At(GardenEndTime, tastes + 2.4f).MoveCamera(picture, width: 95);
        story.At(tastes).Sound("Opening_Spoon");
        foreach (var (i, hero) in heroes.Index()) story.At(tastes + 1.2f + 0.2f * i).Play(hero, "Pleased");
        story.At(tastes + 1.2f).Sound(Creature.SoundOf("moth", Cry.Arrival));
    }
}
