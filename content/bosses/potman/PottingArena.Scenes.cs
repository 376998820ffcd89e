using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The cutscenes before and after the fight.
public sealed partial class PottingArena
{
    // The cutscene before the fight: wind shakes six old pots. The Potman, who hides inside them, can't bear the draught.
    Activable Opening(SceneObject[] pots)
    {
        SceneObject belly = pots[Array.IndexOf(Potware.Bones, Potware.Pot)], head = pots[0];
        var eyes = new SceneObject("Eyes", belly.Transform.Find("Looks")).At(0.5f, -5.25f, -0.02f).Off().Drawn("creatures/potman/peek");
        var thought = At("Thought", 14, 17, -0.5f).Off().Child("Cloud", o => o.Drawn(ArtWorld + "/thought"))
            .Child("Door", o => o.At(4, 4.7f, -0.02f).Scaled(0.8f, 0.8f).Drawn(ArtWorld + "/no-door"));
        var wind = Gusts("Wind at the door");

        var story = new Storyboard("Six old pots", seconds: 5);
        story.At(0).MoveCamera(World(-4, 14), width: 76).Show(wind).GatherHeroes(World(-26, 0)).Sound("Fan_Wave");
        foreach (var (i, pot) in pots.Index())
        {
            var looks = pot.Transform.Find("Looks").Object;
            story.At(0.9f + 0.1f * i, 1 + 0.1f * i).Turn(looks, 5);
            story.At(1 + 0.1f * i, 1.15f + 0.1f * i).Turn(looks, -4);
            story.At(1.15f + 0.1f * i, 1.3f + 0.1f * i).Turn(looks, 0);
            story.At(1 + 0.1f * i).Sound("Potman_Chink");
        }
        story.At(1.8f).Show(eyes).Sound(Creature.SoundOf("potman", Cry.Arrival));
        story.At(2.2f, 3).MoveCamera(World(2, 15), width: 58);
        story.At(2.9f).Show(thought).Sound(Creature.SoundOf("potman", Cry.Jeer));
        story.At(4.3f).Hide(thought, eyes).Sound("Potman_Sneeze");
        story.At(4.3f, 5).MoveCamera(World(0, 14), width: 96);
        story.At(4.9f).Hide(wind);
        return story.Trigger();
    }

    // Shows how small the seedling is, and the wind that blows at it.
    static Activable SeedlingShivers()
    {
        var story = new Storyboard("It shivers", seconds: 3.4f);
        story.At(0).MoveCamera(World(SeedlingX, 6), width: 40).Sound("Potman_Sneeze");
        story.At(1.3f, 2.3f).MoveCamera(World(-16, 10), width: 66).Sound("Fan_Wave");
        story.At(2.7f, 3.4f).MoveCamera(World(-4, 12), width: 90);
        return story.Trigger();
    }

    // The seedling hurries back into its pots. A stamped mark then shows that it is now a friend.
    void Ending(SceneObject seedling, SceneObject[] pots)
    {
        var friend = At("Friend", SeedlingX + 8, 0, 0.04f).Off().Shows(nameof(Potman), "Wave");
        var stamp = At("Stamp", SeedlingX + 8.4f, 9, -0.4f).Off().Child("Mark", o => o.Scaled(2.2f, 2.2f).Turned(-6).Drawn(ArtWorld + "/friend"));
        var looks = pots.Select(pot => pot.Transform.Find("Looks").Object).ToArray();

        var story = new Storyboard("Friend", seconds: 5.5f);
        story.At(0).Show(seedling).MoveCamera(World(0, 12), width: 70).Sound(Creature.SoundOf("potman", Cry.Snore));
        story.At(0.4f, 1).MoveBy(seedling.Transform.Find("Saucer").Object, new(-2, -3.6f));
        story.At(1.2f, 2).MoveCamera(World(8, 14), width: 66);
        foreach (var (i, pot) in looks.Index()) story.At(1.9f + 0.12f * i).Hide(pot).Sound("Potman_Chink");
        story.At(2.6f).Hide(seedling).Show(friend).Sound("Potman_Bell");
        story.At(3.5f).Show(stamp).Sound("Potman_Ring");
        story.At(3.5f, 3.7f).Grow(stamp, 0.7f);
        Won.Then(story.Trigger());
        Won.Then(Place("It waves while levels load")
            .Add<ChangeLoadingScreenActivable>(c =>
                c.newParams = new() { changeObjectToInstantiate = true, newObjectToInstantiate = PotmanWavesGoodbye.LoadingAnimation }),
            stays: true);
    }
}
