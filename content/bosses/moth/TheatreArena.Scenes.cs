using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The cutscenes before and after the fight with the Lamp Moth. Nobody had ever clapped for him.
public sealed partial class TheatreArena
{
    const float EndingTime = 5;                     // seconds
    const float UpstairsY = 300;                    // units above his stage: the rehearsal is played up there, away from the players' heroes

    static CinematicZoneTrigger EmptyHall()
    {
        var story = new Storyboard("Empty hall", EndingTime);
        In(SceneryMiddle + new Vector2(0, UpstairsY), () => Rehearsal(story));
        return TriggerWithCuts(story);
    }

    // He bows to the left and to the right. Nobody claps, so he plays recorded applause. Then the four heroes' heads come up in the third row.
    static void Rehearsal(Storyboard story)
    {
        Theatre();
        Backdrop();
        FarScenery.ExtendWithColour(new("Dark house", 14, true), "#17143f", -1000, 2080); // because a tall game window shows more than the curtain and the seats
        foreach (int side in new[] { -1, 1 })
        {
            PaintBalcony(side);
            Torch.At(side * TorchX, 0);
        }
        var him = new Plane("Rehearsing", -0.4f).PutCharacter(nameof(Moth), "Stunned", 960, 850);
        var seats = new Plane("Third row", -11);
        story.At(0).MoveCamera(SceneryMiddle, width: 66).Show(him).Sound("Theatre_Tin");
        story.At(0, 2.4f).MoveCamera(SceneryMiddle, width: 95); // no wider, as the stage ends there
        story.At(1.2f).Sound("Theatre_Tin");
        foreach (var (i, name) in Cast.Heroes.Index())
        {
            var head = seats.PutCharacter(name, "Idle", 560 + 260 * i, 1580, 2.4f).Off();       // off screen at first, below its lower edge
            story.At(2.4f).Show(head);
            story.At(2.4f + 0.15f * i, 2.7f + 0.15f * i).MoveBy(head, new(0, 20), Ease.Out);
        }
        story.At(2.9f).Play(him, "Taunt").Sound(Creature.SoundOf("moth", Cry.Arrival));
        story.At(4.1f).Play(him, "Joke");
        him.Off();
    }

    // All the light flies out of his hat, and home to four worlds. Then it is dark and still, until one old glove begins to clap.
    static CinematicZoneTrigger RealApplause(SceneObject beaten)
    {
        const float flies = 2.4f, each = 1.5f, home = flies + 4 * each, silence = 1.8f;
        var story = new Storyboard("Real applause", home + EndingTime);
        var him = new Plane("Clapped for", 0.3f).PutCharacter(nameof(Moth), "Sits", 960, 850);
        var lights = new Plane("Light", -1, world: ArtWorld);
        story.At(0).MoveCamera(SceneryMiddle).Hide(beaten).Show(him).GatherHeroes(World(-26, 0)).Sound("Music_Curtain");
        for (int i = 0; i < 4; i++)
        {
            var light = lights.Put($"lantern-{i + 1}", 960, 640, 0.3f).Off();
            story.At(0.4f).Show(light);
            story.At(0.8f + 0.2f * i, flies).MoveBy(light, new(-36 + 24 * i, 24 + 5 * (i % 2)), Ease.In).Grow(light, 2.2f, Ease.Out);
            story.At(0.8f + 0.2f * i).Sound("Bluebell_Ring");
            story.At(flies).Hide(light);
        }
        foreach (var (i, world) in new[] { "end-3", "end-4", "end-5", "end-6" }.Index())
        {
            var still = Stills.Hang(world, i);
            story.At(flies + each * i).MoveCamera(still + new Vector2(-5, 0), width: 84).Sound("Bluebell_Ring");
            story.At(flies + each * i, flies + each * (i + 1) - 0.05f).MoveCamera(still + new Vector2(5, 1), width: 84, ease: Ease.Linear);
        }
        story.At(home).MoveCamera(SceneryMiddle, width: 92);
        story.At(home, home + silence).MoveCamera(SceneryMiddle + new Vector2(0, -4), width: 74);
        foreach (float beat in new[] { 0, 0.7f, 1.4f }) story.At(home + silence + beat).Sound("Theatre_Clap");
        story.At(home + silence + 2).Play(him, "Sits").Sound(Creature.SoundOf("moth", Cry.Arrival));
        him.Off();
        return TriggerWithCuts(story);
    }

    static CinematicZoneTrigger TriggerWithCuts(Storyboard story) => story.Trigger(there: 0, back: 0).Tuned(t => t.cutTransitionsIn = t.cutTransitionsOut = true);
}
