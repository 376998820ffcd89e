namespace Brondelix.Content;

// Things that depend on who plays, where and on what, and things that bring players together.
public sealed partial class Toolshed
{
    Action[] PlayerStations => [WhoPlays, Gathering, AlwaysEnabledLight, NestedTemplates, ButtonCombination, Talk, Buoy];

    /// Lanterns that answer yes: each one is there only if the words above it are true.
    void WhoPlays()
    {
        float x = Station(98, "Who plays?", "a light means yes") + 10;
        int count = 0;
        SceneObject[] Answer(string words)
        {
            float at = x + 11 * count++;
            Caption(at, 16, words);
            return [Drawn("Answer", at, 10, "orchard/things/lantern")];
        }
        void Asks<T>(Action<T> set) where T : Component, new() => Place(typeof(T).Name).With(set);

        Asks<DisableDependingOnController>(d =>
            (d.targets, d.disableCondition) = (Answer("on keys"), DisableDependingOnController.DisableCondition.AtLeastOneController));
        Asks<DisableDependingOnController>(d => d.targets = Answer("on pads"));
        Asks<DisableDependingOnPlayerCount>(d => (d.targets, d.playerCount, d.conditionToEnable) = (Answer("alone"), 1, TavikMath.FloatConditionType.Equals));
        Asks<DisableDependingOnPlayerCount>(d => (d.targets, d.playerCount) = (Answer("in company"), 1));
        Asks<DisableDependingOnMapType>(d => (d.targets, d.enableIfInThisType) = (Answer("in a level"), [CustomSceneManager.MapType.GameMap]));
        Asks<DisableDependingOnMode>(d => (d.targets, d.onlyEnableInThisModes) = (Answer("running"), [GlobalGameplayManager.GameMode.Runner]));
        Answer("at a desk")[0]
            .With<DeviceDependant>(d => (d.condition, d.platforms) = (DeviceDependant.DeviceDependantContidion.Out, [Platform.WindowsDesktop]));
    }

    /// Once a hero is up on the ledge, all others appear beside him, the players' panels show, and a pad rumbles.
    void Gathering()
    {
        float x = Station(60, "Gathering", "hop up: all come") + 24;
        WithArt(Shelf("Ledge", x, 9, 14), "things/ledge", x - 5, 9);
        var rumble = Place("Rumble").With<VibrationOnEnable>();
        var ledge = Zone("Gathering", x, 12, 10, 5).With<MultiplayerTeleportTrigger>().With<ShowPlayerUIOnTrigger>(s => s.mask = LayerMask.Of(Layers.Player));
        When(AnybodyIn(ledge)).Then(Enabler(rumble)).Then(Lamp(x, 24));
    }

    /// Step on the plate: the wheels stop together, and one of two lanterns won't be put out.
    void AlwaysEnabledLight()
    {
        float x = Station(72, "Stubborn", "one light stays") + 10;
        ClipPlayer Wheel(float at) => At("Wheel", at, 9, 0.5f).Child("Art", o => o.Drawn("orchard/things/star-slice"))
            .Add<ClipPlayer>(p => p.clip = new ObjectClip("Turn", 2, true).Turn("Art", (0, 0), (2, 360)));
        var (first, second) = (Wheel(x + 12), Wheel(x + 22));
        Place("Same").With<CopyEnabledComponent>(c => (c.from, c.to) = (first, [second]));
        var (stubborn, meek) =
            (Drawn("Stubborn light", x + 34, 10, "orchard/things/lantern").With<AlwaysEnabled>(),
                Drawn("Meek light", x + 44, 10, "orchard/things/lantern"));
        var lit = Place("Lit").Add<EnableActivable>(e => (e.references, e.startActive) = ([first, stubborn, meek], true));
        When(Plate(x)).ThenOff(lit);
    }

    /// One template holds another.
    void NestedTemplates()
    {
        float x = Station(50, "Potted light", "one holds the other") + 20;
        Drawn("Outer", x, 10, "orchard/things/lantern")
            .With<NestedPrefab>(n => n.prefab = Template("Inner").Child("Art", o => o.At(0, -6, -0.1f).Drawn("grabs/pot")));
    }

    /// A player who holds the right buttons turns a pot into a lantern, and back.
    void ButtonCombination()
    {
        float x = Station(56, "A secret", "hold Q, I, U: press E") + 22;
        var (pot, lantern) = (Drawn("Pot", x, 6, "grabs/pot"), Drawn("Lantern", x, 8, "orchard/things/lantern").Off());
        Place("Secret").With<EnableDisableOnInputs>(e => (e.toDisable, e.toEnable) = ([pot], [lantern]));
    }

    /// The lamp burns as long as somebody talks.
    void Talk()
    {
        float x = Station(48, "Small talk", "ring, and listen") + 22;
        When(Bell(x - 12)).Then(Dialogs.Play(Dialogs.Soup).Tuned(d => d.onlyOnce = false));
        When(Place("On air").Add<DialogSwitchCondition>()).Then(Lamp(x));
    }

    /// The buoy floats up to its stop, and sinks under heroes who stand on it.
    void Buoy()
    {
        float x = Station(50, "A buoy", "it sinks under you") + 22;
        WithArt(Shelf("Buoy", x, 6, 12).Tagged(GroundTags.MovingPlatform), "things/swing", x, 6)
            .With<RigidBody>(b => (b.Mass, b.GravityScale, b.Drag, b.Frozen, b.Interpolated) = (2, -0.15f, 2, Freeze.X | Freeze.Rotation, true))
            .With<RegisterControllers>().With<FollowPhysic>();
        foreach (float stop in new[] { 0, 9 }) Solid("Stop", x, stop, 12, 1, Layers.SecondaryGround);
    }
}
