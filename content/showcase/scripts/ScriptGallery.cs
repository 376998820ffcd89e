/*
 * Lines up the stations of the gallery and builds the two that open it, a lift and a fight for a
 * bell. Stations joins these two with the lists from the other parts of the class, and each entry
 * is a method that sets up one scene with its script. A script is a chain of named states: actions
 * raise events that name the next state, and Then passes on without waiting for one. Those names
 * are plain strings, so a state must be renamed wherever an event leads to it.
 */
namespace Brondelix.Content;

/// A walk past small stories, each told by a script.
public sealed partial class ScriptGallery() : Yard("ScriptGallery")
{
    protected override Action[] Stations =>
    [
        TheLift, TheBell, .. StoryStations, .. PromptStations, .. GiftStations, .. FoeStations,
        .. MotionStations, .. HeroStations, .. CameraStations, .. WaitStations, .. SightStations,
    ];

    // A lift waits until all heroes stand on it, and comes down again when they have left it.
    void TheLift()
    {
        const float top = 18;
        float x = Station(70, "A lift", "it waits for everybody") + 25;
        WithArt(Shelf("Ledge", x + 16, top, 16), "things/swing", x + 16, top);
        // Aboard is a child of the lift, so the zone rides along and tells who is on the deck at
        // any height. It is half as wide as the deck: heroes at the very edge don't count as
        // aboard.
        var lift = Deck("Lift", x, 0.2f)
            .Child("Aboard", o => o.At(0, 3).OnLayer(Layers.LevelDesign)
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(Planks.Width / 2, 5), true)));

        // The lift rises to the height of the ledge, as both use top. On the way down, it has
        // arrived as soon as it is within 0.25 of its target.
        AddScript(lift.Transform.Find("Aboard").Object)
            .State("It waits below", AllAreThere("It rises"))
            .State("It rises", new MovePlatform { platform = lift, target = At("Up", x, top), speed = 12, reachTargetEvent = "It waits above" })
            .State("It waits above", NobodyIsThere("It sinks"))
            .State("It sinks",
                new MovePlatform { platform = lift, target = At("Down", x), speed = 12, reachTargetDistance = 0.25f, reachTargetEvent = "It waits below" });
    }

    // Fries guard a bell. Once they are beaten, the hero who rings it opens the gate, sets a bough rocking, and can't be beaten any more.
    void TheBell()
    {
        float x = Station(130, "A story", "the fries guard a bell");
        var clearing = Zone("Clearing", x + 30, 3, 10, 6);
        var view = Zone("View", x + 38, 16, 12, 4);
        var burrow = At("Burrow", x + 58).Drawn("fight/mound");
        // The chain ends in Find, so this variable holds the child above the bell, where the
        // button is shown, and not the bell.
        var button = At("Bell", x + 40, 0, 0.3f).Drawn("switches/bell")
            .Child("Button", o => o.At(0, 11, -1).Scaled(2.6f, 2.6f)).Transform.Find("Button").Object;
        var bough = Deck("Bough", x + 70, 7);
        var gate = BudGate.At(x + 86, 0);

        var story = AddScript(clearing);
        var fries = story.Variable<List<SceneObject>>("fries");
        var ringer = story.Variable<SceneObject>("ringer");
        // The fries must have come before GetEnemies lists them, and the list must be filled
        // before WaitForControllersDeath reads it. If nobody rings in time, "The bell waits" leads
        // back to itself and asks again. The first to press three times is stored as ringer, and
        // the last state changes only his canDie.
        story
            .State("The clearing is quiet", HeroComes("Fries rush out"))
            .State("Fries rush out", Wave(burrow, clearing, "Fry", "Fry")).Then("They fight")
            .State("They fight",
                new SetBoxCamera { boxCameraObject = view },
                new GetEnemies { storeEnemies = fries },
                new WaitForControllersDeath { enemies = fries, onDeath = "The bell waits" })
            .State("The bell waits", new LaunchQTE
            {
                inputs = [new(InputType.attack, times: 3)],
                inputDuration = 5,
                disableInputs = LaunchQTE.DisableInputs.NeededInput,
                glyphGameObject = button,
                stopOnFirstSuccess = true,
                storePlayer = ringer,
                onPlayerSuccess = "The way is free",
                onQTEEnd = "The bell waits",
            })
            .State("The way is free",
                Activated(gate),
                new EditControllerProperties { targetObject = ringer, properties = [new(typeof(PlayerControllerCustom), nameof(PlayerControllerCustom.canDie), false)] },
                new OscillatingRotation { objectToRotate = bough, LowerAngle = -12, UpperAngle = 12, time = 1.6f, easeType = EaseType.InOutSine });
    }
}
