using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// Nobody had ever clapped for him.
public sealed partial class TheatreArena
{
    const float Ends = 5;                           // seconds

    // He bows to the left and to the right, and turns the crank of his applause himself. Then four heads come up in the third row.
    static CinematicZoneTrigger EmptyHall()
    {
        var story = new Storyboard("Empty hall", Ends);
        var him = new Plane("Rehearsing", -0.4f).Living(nameof(Moth), "Stunned", 960, 850);
        var seats = new Plane("Third row", -11);
        story.At(0).Look(Middle, width: 66).Show(him).Sound("Theatre_Tin");
        story.At(0, 2.4f).Look(Middle);
        story.At(1.2f).Sound("Theatre_Tin");
        foreach (var (i, name) in Cast.Heroes.Index())
        {
            var head = seats.Living(name, "Idle", 560 + 260 * i, 1240, 2.4f);
            story.At(2.4f).Show(head);
            story.At(2.4f + 0.15f * i, 2.7f + 0.15f * i).Push(head, new(0, 6), Ease.Out);
            story.At(Ends).Hide(head);
            head.Off();
        }
        story.At(2.9f).Play(him, "Taunt").Sound(Creature.SoundOf("moth", Cry.Arrival));
        story.At(4.1f).Play(him, "Joke");
        story.At(Ends).Hide(him);
        him.Off();
        return Cut(story);
    }

    // All the light flies out of his hat, and one old glove begins.
    static CinematicZoneTrigger RealApplause(SceneObject beaten)
    {
        var story = new Storyboard("Real applause", Ends + 1);
        var him = new Plane("Clapped for", 0.3f).Living(nameof(Moth), "Sits", 960, 850);
        var lights = new Plane("Light", -1, world: Drawn);
        story.At(0).Look(Middle).Hide(beaten).Show(him).Gather(World(-26, 0));
        for (int i = 0; i < 4; i++)
        {
            var light = lights.Put($"lantern-{i + 1}", 960, 640, 0.3f);
            story.At(0).Show(light);
            story.At(0.5f + 0.35f * i, 2.4f + 0.35f * i).Push(light, new(-36 + 24 * i, 14 + 5 * (i % 2)), Ease.Out).Grow(light, 2.2f, Ease.Out);
            story.At(0.5f + 0.35f * i).Sound("Bluebell_Ring");
            light.Off();
        }
        story.At(2.6f).Sound("Theatre_Clap");
        story.At(3.2f, Ends).Look(Middle + new Vector2(0, -6), width: 66);
        story.At(3.4f).Sound("Theatre_Applause");
        him.Off();
        return Cut(story);
    }

    static CinematicZoneTrigger Cut(Storyboard story) => story.Told(there: 0, back: 0).Tuned(t => t.cutTransitionsIn = t.cutTransitionsOut = true);
}
