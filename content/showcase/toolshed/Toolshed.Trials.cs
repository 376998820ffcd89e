namespace Brondelix.Content;

// Developer tools for trying things out, and menus that stand in a level.
public sealed partial class Toolshed
{
    const float ChoiceTime = 1;                     // seconds, but menus count them down five times as fast: the choice can move every 0.2 seconds

    Action[] TrialStations => [EffectOnRelease, CrateSpawner, LogEntries, Wishes, Choir, LabelledCrate];

    /// Each time you let go of J, the effect plays again.
    void EffectOnRelease()
    {
        float x = Station(44, "Once more", "press J, let go") + 24;
        var burst = Fountain(x).Get<ParticleSystem>();
        (burst.loops, burst.duration, burst.rate) = (false, 0.3f, 80);
        Place("Again").With<PlayAnimOnKeyUp>(p => (p.mainProjectile, p.mainParticleSystem) = (burst.Object, burst));
    }

    /// One crate a second, as long as somebody is on the plate.
    void CrateSpawner()
    {
        float x = Station(56, "Many crates", "stay on the plate") + 14;
        var bough = At("Bough", x + 16, 26).With<PrefabSpawnerPrototypage>(s => s.prefab = Fleeting(Props.Crate()));
        When(Plate(x)).Then(bough.SwitchedOn());
    }

    /// The log tells who walks through here, when the bell rings, and which scripts of this scene switch things on or off.
    void LogEntries()
    {
        float x = Station(56, "Written down", "look into the log") + 12;
        Zone("Fern", x, 2, 1, 4).Child("Art", o => o.At(0, -2, 0.3f).Drawn("orchard/things/puff")).With<LogContacts>();
        When(Bell(x + 18)).Then(Place("Entry").Add<DebugLogActivable>(d => d.message = "the bell"));
        Place("List").With<DebugHelp>();
    }

    /// Heroes on the plate choose a thing with up and down. Any button drops it.
    void Wishes()
    {
        float x = Station(70, "Three wishes", "up, down, press") + 14;
        SceneObject[] wishes = [Props.Crate(), Props.AimedPot(), Props.Apple()];
        var menu = At("Wishes", x);
        menu.With<GenericMenuCustom>(m =>
            (m.navigationType, m.changeFieldCD, m.menuFieldData) =
                (ChoiceMenu.NavigationType.Vertical, ChoiceTime, [.. wishes.Select((wish, i) => Wish(menu, x + 14, 8 + 7 * i, wish))]));
        When(Plate(x)).Then(menu.SwitchedOn());
    }

    static GenericMenuCustom.MenuFieldData Wish(SceneObject menu, float x, float y, SceneObject wish)
    {
        var star = Drawn("Star", x, y, "orchard/things/star-slice");
        star.Transform.SetParent(menu.Transform);
        var shown = Enabler(star);
        return new()
        {
            Name = wish.Name,
            toActivateOnSelect = [shown],
            toActivateOnUnselect = [Place("Star off").Add<LatchActivable>(s => (s.activable, s.activate) = (shown, false))],
            toActivateOnValidate =
                [Place("Fall")
                    .Add<SpawnGameObjectRandomActivable>(a =>
                        (a.toSpawn, a.toSpawnCount, a.whereToSpawn, a.triggerOnlyOnce) = ([wish], 1, [At("Wish", x + 12, y).Transform], true))],
        };
    }

    /// A menu of lamps: the chosen one is lit, and any button makes its singer hop.
    void Choir()
    {
        float x = Station(70, "A choir", "up, down, press") + 14;
        var menu = At("Choir", x).Add<GenericMenuCustomButton>(m => (m.navigationType, m.changeFieldCD) = (ChoiceMenu.NavigationType.Vertical, ChoiceTime));
        menu.menuFieldData = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var lamp = Lamp(x + 12 + 12 * i);
            var singer = AnimatedAppleSlice(x + 12 + 12 * i).Add<AnimateActivable>(a => (a.references, a.stateToPlay) = ([a.Object], "Hop"));
            return new GenericMenuCustomButton.MenuFieldData
            {
                Name = $"Singer {i + 1}",
                toActivateOnSelect = [new(lamp, nameof(lamp.Activate))],
                toActivateOnUnselect = [new(lamp, nameof(lamp.Deactivate))],
                toActivateOnValidate = [new(singer, nameof(singer.Activate))],
            };
        })];
        When(Plate(x)).Then(menu.Object.SwitchedOn());
    }

    /// The crate's label is drawn on the screen, not in the level, and follows the crate everywhere.
    void LabelledCrate()
    {
        float x = Station(60, "Labelled", "throw the crate") + 20;
        var crate = Crate(x, Props.Radius);
        var tag = Place("Tags").With<Canvas>().With<CanvasScaler>().Part("Tag").Put(0, 0, 0, 0);
        tag.Part("Paper").Put(0, 70, 170, 48).Stretched("hud/label").Part("Words").Inset(12, 8, 12, 8).Words(null, 24).Get<Text>().text = "a crate";
        tag.With<MoveInFrontOfUICamera>(m => (m.worldPosition, m.toMove) = (crate.Transform, m.Transform));
    }
}
