namespace Brondelix.Content;

// Quakes, leaves to see through, and a cutscene that speaks to a script.
public sealed partial class Toolshed
{
    Action[] ViewStations => [Quake, SeenThrough, ScriptedCutscene];

    /// The left bell starts a quake that doesn't end by itself. The right bell stops it.
    void Quake()
    {
        float x = Station(56, "A quake", "left on, right off") + 14;
        When(Bell(x))
            .Then(At("Quake", x)
                .Add<ShakeCamActivable>(a =>
                    (a.shakeCamType, a.shakeCamPreset) = (ShakeCam.ShakeCamType.infinite, ShakeCam.ShakeCamPreset.ultraHeavy)),
                stays: true);
        When(Bell(x + 18)).Then(Place("Calm").Add<ResetCameraActivable>());
    }

    /// Only Rasko can see through the leaves.
    void SeenThrough()
    {
        float x = Station(60, "Seen through", "by Rasko only: E") + 26;
        Scenes.FindFirst<AllPowersLearned>().morePowers = [SkillType.scenaryMask];
        Drawn("Secret", x, 7, "finds/piggy-pot");
        SpriteRenderer[] leaves =
            [.. new[] { -4, 0, 4 }.Select(side => At("Leaves", x + side, -0.3f, -0.5f).Scaled(1.7f, 1.9f).Drawn("orchard/plants/fern")
                .Get<SpriteRenderer>())];
        var thicket = Zone("Thicket", x, 5, 4, 4)
            .Add<AnimateColorByTrigger>(veil => (veil.spriteRenderers, veil.alphaAnimationSpeed, veil.always) = (leaves, 3, true));
        thicket.Object.With<SceneryMaskSkillActivator>(s => s.animateColorByTrigger = thicket);
    }

    /// The cutscene looks at the gate, tells the gate's script to open it, and rings.
    void ScriptedCutscene()
    {
        float x = Station(80, "A scene", "it opens the gate") + 12;
        var gate = BudGate.At(x + 40, 0);
        var script = Scripting.AddScript(At("Gatekeeper", x + 40)).State("It is shut").On("It is open", "It is open")
            .State("It is open", Scripting.Activated(gate));
        var story = new Storyboard("Opening", 4);
        story.At(0).MoveCamera(World(x + 40, 11), 60);
        story.At(1).AddEvent<CineEvent_FSM_Event>(e => (e.targets, e.eventName) = ([script], "It is open"))
            .AddEvent<CineEvent_PlayCustomEvents>(e => (e.target, e.toPlay) = (gate.Transform, ["Bluebell_Ring"]));
        story.Trigger(zone: PlateZone("Plate", x));
    }
}
