using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The cutscenes before and after the fight with Long Fingers.
public sealed partial class LoftArena
{
    static readonly string[] fallingThings = ["umbrella", "shoe-boot", "shoe-sock"];

    // The tongs come down, take an umbrella away, and hang it up with a label.
    Activable Opening()
    {
        var tongs = At("Tongs at work", -6, 100, -0.4f).Turned(-90).Shows(nameof(LongTongs), "Looking for you");
        var umbrella = At("Umbrella", -6, 5, -0.2f).Turned(8).Child("Art", o => o.Drawn(ArtWorld + "/umbrella"))
            .Child("Label", o => o.At(1, 0.5f, -0.02f).Off().Scaled(0.8f, 0.8f).Drawn(ArtWorld + "/label")
                .Child("String", line => line.At(-1.2f, 3, 0.05f).Scaled(1.2f, 4).Drawn(RoofArtWorld + "/string")));

        var story = new Storyboard("He tidies up", seconds: 4);
        story.At(0).MoveCamera(World(-6, 12), width: 58).GatherHeroes(World(-13, 0), apart: 3.6f).Sound("Fingers_Creak");
        story.At(0.4f, 1.2f).Move(tongs, World(-6, 40), Ease.Flow);
        story.At(1.3f).Play(tongs, "Catching").Sound("Fingers_Snip");
        story.At(1.7f, 2.8f).Move(tongs, World(-6, 100)).Move(umbrella, World(-6, 28)).MoveCamera(World(0, 26), width: 66);
        story.At(2.9f).Show(umbrella.Transform.Find("Label").Object).Sound("Fingers_Snip");
        story.At(3.2f).Sound(Creature.SoundOf("thief", Cry.Jeer));
        return story.Trigger();
    }

    // Everything that Long Fingers has stolen falls down into the arena. The last thing to fall is a duck.
    void AddEnding()
    {
        var story = new Storyboard("Lost and found", seconds: 4.2f);
        story.At(0).MoveCamera(World(0, 14), width: 76).Sound("Fingers_Snap");
        foreach (var (i, art) in fallingThings.Concat(fallingThings).Append("duck").Index())
        {
            float x = 9 * (i - 3), lands = 0.8f + 0.35f * i;
            var thing = At("Lost " + art, x, 50, -0.2f).Child("Art", o => o.Scaled(0.9f, 0.9f).Drawn(art == "duck" ? "folk/duck" : $"{ArtWorld}/{art}"));
            story.At(lands - 0.5f, lands).Move(thing, World(x, 2.2f), Ease.Linear);
            story.At(lands, lands + 0.15f).Turn(thing, i % 2 == 0 ? 14 : -20);
            story.At(lands).Sound(art == "duck" ? "Fingers_Snip" : "Potman_Chink");
        }
        story.At(3.4f).Sound(Creature.SoundOf("thief", Cry.Beaten));
        Won.Then(story.Trigger());
    }
}
