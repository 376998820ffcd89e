namespace Brondelix.Content;

// Four stories as levels tell them.
public sealed partial class ScriptGallery
{
    Action[] StoryStations => [TheSiege, TheBoulder, TheFerry, TheDoor];

    // The gates shut behind heroes who walk in. Three waves later, everybody cheers, the gates open, and there is a key.
    void TheSiege()
    {
        float middle = Station(90, "A siege", "three waves, a key") + 34;         // 34 units from the sign: beaten heroes come back at the sign, so it must be between the gates
        SceneObject garden = Zone("Garden", middle, 15, 6, 30), burrow = At("Burrow", middle + 30).Drawn("fight/mound");
        Activable[] gates = [BudGate.At(middle - 42, 0, startsOpen: true), BudGate.At(middle + 42, 0, startsOpen: true)];

        var siege = AddScript(garden);
        siege
            .State("It is quiet", HeroComes("The gates shut"))
            .State("The gates shut", Deactivated(gates)).Then("Fries come")
            .State("Fries come", Wave(burrow, garden, "Fry", "Fry")).Then("They fight fries")
            .State("They fight fries", siege.FoesAreBeaten("A beetle comes"))
            .State("A beetle comes", Wave(burrow, garden, "Beetle")).Then("They fight a beetle")
            .State("They fight a beetle", siege.FoesAreBeaten("All come"))
            .State("All come", Wave(burrow, garden, "Fry", "Beetle", "Fry")).Then("They fight them all")
            .State("They fight them all", siege.FoesAreBeaten("It is won"))
            .State("It is won", Activated(gates), new EndOfFight(), new UnlockScroll());
    }

    // All heroes push, each with his own button. The first to push five times leaps for joy.
    void TheBoulder()
    {
        float x = Station(90, "A boulder", "who is strongest?") + 30;
        SceneObject grass = Zone("Grass", x, 6, 22, 12), glyph = Glyph(x + 14, 15);
        var boulder = At("Boulder", x + 18, 5).Movable().OnLayer(Layers.Ground).Tagged(GroundTags.NotWall).With<CircleCollider>(c => c.radius = 5)
            .Child("Art", o => o.Scaled(3.6f, 3.6f).Drawn("grabs/apple"));

        var story = AddScript(grass);
        var strongest = story.Variable<SceneObject>("strongest");
        story
            .State("It lies in the way", AllAreThere("All push"))
            .State("All push", new LaunchQTE
            {
                inputs = [new(InputType.attack, times: 5)],
                inputDuration = 4,
                disableInputs = LaunchQTE.DisableInputs.NeededInput,
                glyphGameObject = glyph,
                stopOnFirstSuccess = true,
                storePlayer = strongest,
                onPlayerSuccess = "It rolls away",
                onQTEEnd = "It lies in the way",
            })
            .State("It rolls away",
                new PerformAction { controllerTarget = strongest, actionType = PerformAction.ActionType.Jump, holdButtonTimeRatio = 1 },
                new MovePlatform { platform = boulder, target = At("Hollow", x + 46, 5), speed = 16 });
    }

    // The ferry leaves when all are on board, and waits on the other side until they want to come back.
    void TheFerry()
    {
        const float gap = 46, depth = 9, half = Planks.Width / 2;
        float left = Station(120, "A ferry", "it waits for you") + 30, right = left + gap;
        land[^1].Add((left, 0));
        land.AddRange([[(left, -depth), (right, -depth)], [(right, 0)]]);
        var ferry = Deck("Ferry", left + half, 0)
            .Child("On board", o => o.At(0, 3).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(half, 5), true)));
        MovePlatform Sails(float to, string next) =>
            new() { platform = ferry, target = At("Bank", to), speed = 14, reachTargetDistance = 0.25f, reachTargetEvent = next };

        AddScript(ferry.Transform.Find("On board").Object)
            .State("It waits on the left", AllAreThere("It sails to the right"))
            .State("It sails to the right", Sails(right - half, "They land on the right"))
            .State("They land on the right", NobodyIsThere("It waits on the right"))
            .State("It waits on the right", AllAreThere("It sails to the left"))
            .State("It sails to the left", Sails(left + half, "They land on the left"))
            .State("They land on the left", NobodyIsThere("It waits on the left"));
    }

    // One lamp lights up for each friend in front of the door. The third friend opens it for good.
    void TheDoor()
    {
        float x = Station(70, "A door", "for three friends") + 20;
        SignalLamp[] lamps = [Lamp(x - 5), Lamp(x), Lamp(x + 5)];
        var door = At("Door", x + 22, 0, 0.6f).Child("Light", o => o.At(0, 5, 0.1f).Drawn("orchard/things/glow"))
            .Child("Leaf", o => o.Drawn("orchard/things/door"))
            .WithOnOffClips(new ObjectClip("On", 0.9f).Scale("Leaf", (0, 1, 1), (0.9f, 0.2f, 1)), "Bud_Open", new ObjectClip("Off", 0.1f), "");

        AddScript(PlateZone("Doorstep", x, width: 16, height: 12))
            .State("Nobody is there", Deactivated(lamps), HeroComes("One is there"))
            .State("One is there", Activated(lamps[0]), Deactivated(lamps[1]), HeroComes("Two are there"), HeroLeaves("Nobody is there"))
            .State("Two are there", Activated(lamps[1]), Deactivated(lamps[2]), HeroComes("All three are there"), HeroLeaves("One is there"))
            .State("All three are there", Activated(lamps[2], door));
    }
}
