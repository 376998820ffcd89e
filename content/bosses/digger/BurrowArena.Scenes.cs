using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The Digger is woken, and later falls asleep again.
public sealed partial class BurrowArena
{
    const float Woken = 2.4f, Shouts = 2.6f, Ends = 5;       // seconds
    const float Upstairs = 300;                     // units above the room: there he still sleeps
    const string Figure = "creatures/digger";

    // Four seedlings tiptoe over his belly; a clock hangs by a hair. With `isKnown`, players did all that themselves in the level, and see only what follows.
    static CinematicZoneTrigger WhoWokeHim(bool isKnown)
    {
        float woken = isKnown ? 0 : Woken;
        var story = new Storyboard("Who woke him", woken + Shouts);
        var room = Middle;
        if (!isKnown) In(room + new Vector2(0, Upstairs), () => Asleep(story));

        var shouting = new Plane("Shouting", -0.5f).Living(nameof(Digger), "Taunt", 1200, 850, flip: true);
        story.At(woken).Look(room).Show(shouting).Sound("Digger_Clock").Sound("Digger_Roar");
        story.At(woken + 1.3f).Play(shouting, "Joke").Sound(Creature.SoundOf("digger", Cry.Jeer));
        story.At(woken + Shouts).Hide(shouting);
        shouting.Off();
        return Cut(story);
    }

    static void Asleep(Storyboard story)
    {
        new Plane("Wall upstairs", 30, world: Drawn).Put("wall", 0, 0, 1);
        var sleeper = new Plane("Sleeper", 2).Living(nameof(Digger), "Asleep", 560, 980, 1.25f);
        var bed = new Plane("Quilt", 1, world: Drawn).Put("quilt-bed", 1160, 1030, 1.36f);
        var clock = new Plane("Clock", -3, world: Figure).Put("clock", 1560, 160, 1.1f);
        story.At(0).Look(Middle).Sound(Creature.SoundOf("digger", Cry.Snore));
        var folk = new Plane("On tiptoe", 0.5f);
        foreach (var (i, name) in Cast.Heroes.Index())
        {
            var seedling = folk.Living(name + "Seedling", "Walk", 850 + 140 * i, 462 + 16 * i * i - 20 * i, 2.2f);
            story.At(0, 1.1f).Push(seedling, new(5, 1.5f));
            story.At(1.1f).Play(seedling, "Idle");
            story.At(1.7f, Woken).Push(seedling, new(4, -1.5f));
        }
        story.At(0, 1.1f).Push(bed, new(0, 1.5f)).Push(sleeper, new(0, 0.6f));
        story.At(1.1f, Woken).Push(bed, new(0, -1.5f)).Push(sleeper, new(0, -0.6f));
        foreach (var (from, way) in new[] { (0.2f, 8f), (0.8f, -8), (1.4f, 6) }) story.At(from, from + 0.5f).Turn(clock, way);
        story.At(2, Woken).Push(clock, new(0, -30), Ease.In).Sound("Opening_Cork");
    }

    // Out comes the night light from under his bed, and the glasses slip onto his nose.
    static CinematicZoneTrigger GoodNight(SceneObject beaten)
    {
        var story = new Storyboard("Good night", Ends + 0.4f);
        var room = Middle;
        Plane him = new("Good old Digger", 0.3f), light = new("Night light", -0.5f, world: Drawn), door = new("Cupboard", 2.2f, world: Drawn);
        SceneObject digger = him.Living(nameof(Digger), "Sees", 1300, 850, flip: true), lamp = light.Put("night-light", 1090, 820, 0.5f),
            cupboard = door.Put("cupboard", 1660, 850, 0.9f);

        story.At(0).Look(room).Hide(beaten).Show(digger, lamp, cupboard).Sound("Bluebell_Ring").Gather(World(-10, 0));
        story.At(0.2f, 0.9f).Push(lamp, new(-9, 6), Ease.Out).Grow(lamp, 1.6f, Ease.Out);
        story.At(2.6f, Ends).Look(room + new Vector2(4, -4), width: 70);
        story.At(2.6f).Play(digger, "Hug").Sound(Creature.SoundOf("digger", Cry.Arrival));
        story.At(2.6f, 3.2f).Push(digger, new(-12, 0)).Push(lamp, new(0, -4));
        story.At(3.6f).Sound(Creature.SoundOf("digger", Cry.Snore));
        foreach (var thing in new[] { digger, lamp, cupboard }) thing.Off();
        return Cut(story);
    }

    static CinematicZoneTrigger Cut(Storyboard story) => story.Told(there: 0, back: 0).Tuned(t => t.cutTransitionsIn = t.cutTransitionsOut = true);
}
