using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The Digger is woken, and later falls asleep again.
public sealed partial class BurrowArena
{
    const float WakingTime = 2.4f, ShoutTime = 2.6f, EndingTime = 5; // seconds
    const float UpstairsY = 300;                                     // units above the room: the part of the cutscene in which he sleeps is played up there, away from the heroes
    const string DiggerArtWorld = "creatures/digger";

    // Before the fight, four seedlings tiptoe over his belly, and a clock that hung by a hair falls and wakes him.
    // With `isKnown`, players did all that themselves in the level, and see only what follows.
    static CinematicZoneTrigger OpeningScene(bool isKnown)
    {
        float woken = isKnown ? 0 : WakingTime;
        var story = new Storyboard("Who woke him", woken + ShoutTime);
        var room = SceneryMiddle;
        if (!isKnown) In(room + new Vector2(0, UpstairsY), () => SleepingUpstairs(story));

        var shouting = new Plane("Shouting", -0.5f).PutCharacter(nameof(Digger), "Taunt", 1200, 850, flip: true);
        story.At(woken).MoveCamera(room).Show(shouting).Sound("Digger_Clock").Sound("Digger_Roar");
        story.At(woken + 1.3f).Play(shouting, "Joke").Sound(Creature.SoundOf("digger", Cry.Jeer));
        story.At(woken + ShoutTime).Hide(shouting);
        shouting.Off();
        return TriggerWithCuts(story);
    }

    static void SleepingUpstairs(Storyboard story)
    {
        new Plane("Wall upstairs", 30, world: ArtWorld).Put("wall", 0, 0, 1);
        var sleeper = new Plane("Sleeper", 2).PutCharacter(nameof(Digger), "Asleep", 560, 980, 1.25f);
        var bed = new Plane("Quilt", 1, world: ArtWorld).Put("quilt-bed", 1160, 1030, 1.36f);
        var clock = new Plane("Clock", -3, world: DiggerArtWorld).Put("clock", 1560, 160, 1.1f);
        story.At(0).MoveCamera(SceneryMiddle).Sound(Creature.SoundOf("digger", Cry.Snore));
        var folk = new Plane("On tiptoe", 0.5f);
        foreach (var (i, name) in Cast.Heroes.Index())
        {
            var seedling = folk.PutCharacter(name + "Seedling", "Walk", 850 + 140 * i, 462 + 16 * i * i - 20 * i, 2.2f);
            story.At(0, 1.1f).MoveBy(seedling, new(5, 1.5f));
            story.At(1.1f).Play(seedling, "Idle");
            story.At(1.7f, WakingTime).MoveBy(seedling, new(4, -1.5f));
        }
        story.At(0, 1.1f).MoveBy(bed, new(0, 1.5f)).MoveBy(sleeper, new(0, 0.6f));
        story.At(1.1f, WakingTime).MoveBy(bed, new(0, -1.5f)).MoveBy(sleeper, new(0, -0.6f));
        foreach (var (from, way) in new[] { (0.2f, 8f), (0.8f, -8), (1.4f, 6) }) story.At(from, from + 0.5f).Turn(clock, way);
        story.At(2, WakingTime).MoveBy(clock, new(0, -30), Ease.In).Sound("Opening_Cork");
    }

    // After the fight, the Digger's night light comes out from under his bed, and the glasses slip onto his nose.
    static CinematicZoneTrigger EndingScene(SceneObject beaten)
    {
        var story = new Storyboard("Good night", EndingTime + 0.4f);
        var room = SceneryMiddle;
        Plane him = new("Good old Digger", 0.3f), light = new("Night light", -0.5f, world: ArtWorld), door = new("Cupboard", 2.2f, world: ArtWorld);
        SceneObject digger = him.PutCharacter(nameof(Digger), "Sees", 1300, 850, flip: true), lamp = light.Put("night-light", 1090, 820, 0.5f),
            cupboard = door.Put("cupboard", 1660, 850, 0.9f);

        story.At(0).MoveCamera(room).Hide(beaten).Show(digger, lamp, cupboard).Sound("Bluebell_Ring").GatherHeroes(World(-10, 0));
        story.At(0.2f, 0.9f).MoveBy(lamp, new(-9, 6), Ease.Out).Grow(lamp, 1.6f, Ease.Out);
        story.At(2.6f, EndingTime).MoveCamera(room + new Vector2(4, -4), width: 70);
        story.At(2.6f).Play(digger, "Hug").Sound(Creature.SoundOf("digger", Cry.Arrival));
        story.At(2.6f, 3.2f).MoveBy(digger, new(-12, 0)).MoveBy(lamp, new(0, -4));
        story.At(3.6f).Sound(Creature.SoundOf("digger", Cry.Snore));
        foreach (var thing in new[] { digger, lamp, cupboard }) thing.Off();
        return TriggerWithCuts(story);
    }

    static CinematicZoneTrigger TriggerWithCuts(Storyboard story) => story.Trigger(there: 0, back: 0).Tuned(t => t.cutTransitionsIn = t.cutTransitionsOut = true);
}
