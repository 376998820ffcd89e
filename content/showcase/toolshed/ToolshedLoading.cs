using static AssetBundleCustomManager;

namespace Brondelix.Content;

// Stations that load something during play, and stations with effects that wear off.
public sealed partial class Toolshed
{
    Action[] LoadingStations => [LoadedCards, AddedStates, DeadlyThrow, BorrowedBeast, GrowthPlates, AfterImages, OffThePegs, NextDoor];

    /// Two cards that aren't part of the scene: one is loaded by its bundle, the other by its name.
    /// The lantern doesn't wait for the cards: it lights up once the scene itself has loaded.
    void LoadedCards()
    {
        float x = Station(64, "Parcels", "ring: a card comes") + 14;
        When(Bell(x))
            .Then(Enabler(Place("From a bundle")
                .With<LoadAndInstantiateAssetBundle>(l =>
                    (l.type, l.assetBundleName, l.objectName) = (AssetBundleType.Gpe, Cards.BundledName.ToLowerInvariant(), Cards.BundledName))
                .Off()));
        When(Bell(x + 14)).Then(Enabler(Place("By name").With<LoadAndInstantiateResourcesFile>(l => l.path = Cards.ResourceName).Off()));
        var light = Drawn("Ready", x + 32, 10, "orchard/things/lantern").Off();
        Place("Waits").With<EnableGameObjectOnLoadingEnded>(e => e.toEnable = [light]);
    }

    /// A state machine put together from three states. The number shows how often the last lantern came on.
    void AddedStates()
    {
        float x = Station(56, "By turns", "three states of one") + 14;
        SceneObject[] lanterns = [.. Enumerable.Range(0, 3).Select(i => Drawn("Turn", x + 10 * i, 10, "orchard/things/lantern").Off())];
        string[] turns = [StateNames.Base, StateNames.Attack, StateNames.AfterAttack];
        var machine = Place("Turns").With<EmptyStateMachine>(m => (m.cheapStateMachine, m.firstState) = (true, turns[0]));
        StateHolder Turn(int i) =>
            machine.Add<LanternStateHolder>(h =>
                (h.myTag, h.lantern, h.seconds, h.next) = (turns[i], lanterns[i], 0.5f + 0.5f * i, turns[(i + 1) % turns.Length]));
        machine.With<AdditionalStates>(a => a.allNewStates = [Turn(0), Turn(1), Turn(2)]);
        At("Count", x + 20, 15, 0.5f).With<Text>(t => (t.text, t.size, t.color) = ("0", 2, Color.Hex("#fff3cf")))
            .With<TimesSwitchedOn>(c => c.watched = [lanterns[2]]);
    }

    void DeadlyThrow()
    {
        float x = Station(56, "Thrown up", "ring: it lands badly") + 14;
        var victim = Put(Dummy.Make(), x + 18);
        When(Bell(x)).Then(Place("Throw").Add<FatalThrow>(t => t.victim = victim.Get<Custom2DController>()));
    }

    void BorrowedBeast()
    {
        float x = Station(90, "Lent", "ride for ten seconds") + 20;
        PlateZone("Plate", x).With<LentBeast>(l => l.beast = Creatures.Reference(Mounts.NameOf("Hound")));
    }

    void GrowthPlates()
    {
        float x = Station(56, "Out of size", "left big, right small") + 16;
        PlateZone("Plate", x).With<GrowthPlate>();
        PlateZone("Plate", x + 18).With<GrowthPlate>(p => p.size = 0.6f);
    }

    void AfterImages()
    {
        float x = Station(60, "After-images", "run through") + 30;
        var (pale, dark) = (Color.Hex("#ffd98a"), Color.Hex("#c04a7a"));
        Zone("Trail", x, 8, 40, 16)
            .With<TrailZone>(t =>
                t.looks =
                    new() { spawnRate = 0.08f, fadeDuration = 0.6f, maximumGhosts = 8, color = Gradient.Between(pale.WithAlpha(0.7f), dark.WithAlpha(0.4f)) });
    }

    /// All treats that help for a while, and a peg that always has another one.
    void OffThePegs()
    {
        float x = Station(80, "Off the pegs", "each helps a while") + 8;
        foreach (var (i, art) in Treats.LastingKinds.Index()) Put(Treats.Of(art), x + 10 * i, 6);
        Put(Treats.Peg(), x + 60, 7);
    }

    void NextDoor()
    {
        float x = Station(40, "Next door", "ring, and leave") + 16;
        When(Bell(x)).Then(Enabler(Place("Leaves").With<ClassicLoadScene>(l => (l.async, l.toLoad) = (true, "ArtWalk")).Off()));
    }

    /// Cards that show for a moment, wherever the heroes are.
    sealed class Cards : ContentPart
    {
        public const string BundledName = "ParcelCard", ResourceName = "Toolshed/Card";

        public override void Add(Pack pack)
        {
            pack.Bundle(EnsureBundlePath(AssetBundleType.Gpe, BundledName.ToLowerInvariant()), Card(BundledName, "Out of a bundle", -220));
            pack.AddResource(ResourceName, Card(ResourceName, "By its name", 220));
        }

        static SceneObject Card(string name, string words, float x)
        {
            var card = Template(name).With<Canvas>(c => c.sortingLayer = 9).With<CanvasScaler>(s => s.fitsWholePage = true);
            card.Part("Paper").Put(x, 120, 380, 130).Stretched("menu/paper").Part("Words").Words(null, 34).Get<Text>().text = words;
            AddScript(card).State("It is read", new Pause { seconds = 3 }).Then("It goes").State("It goes", new DestroyObjectCustom());
            return card;
        }
    }
}
