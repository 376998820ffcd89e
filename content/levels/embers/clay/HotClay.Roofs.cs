namespace Brondelix.Content;

// Over the towers to the slide.
public sealed partial class HotClay
{
    const float FlueClayY = 179, WaitingClayY = 173; // heights in units: the clay that players see in the flues; the clay bridges before they rise

    // The cold wind up here turns clay into bridges. Guards cross them, but fall when a hero comes down hard on a bridge and smashes it.
    void ThreeTowers()
    {
        Heroes.Lantern(4, 781, RoofHeight);
        ClayBeds.Lay(808.8f, 819.2f, FlueClayY, 165);
        ClayBeds.Lay(840.8f, 851.2f, FlueClayY, 165);
        LavaToStoneGroup[] bridges = [.. new[] { 814f, 846 }.Select(x =>
        {
            DeadlyFlue(x);
            return Bridge(x);
        })];
        When(AnybodyIn(Zone("On the towers", 830, RoofHeight + 25, 128, 60))).Then(Place("Cold wind").With<KeepsCold>(k => k.columns = bridges).SwitchedOn());
        var fight = new Fight(790, 870, _ => RoofHeight).Wave("Guard", "WaspSergeant").AddToNextWave("BurningGlass", 830, RoofHeight)
            .Wave("Guard", "EmberSlug", "EmberSlug").Rains(pips, small: 6, large: 1).WinsKey();
        fight.DuringFight.Then(Place("High fight").With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.HighFightZonesSpecialRule).SwitchedOn());
        fight.Won.Then(Put(Refills.Heart(), 830, RoofHeight + 5).SwitchedOn(), stays: true);
    }

    // A bridge of clay. While it can't carry foes, they stop at the edges of the roofs beside it.
    static LavaToStoneGroup Bridge(float x)
    {
        var clay = WaitingColumn(x, WaitingClayY, blocks: 2, stone: 30, level: true).Tuned(c => c.isBridge = true);
        SceneObject[] ledges = [.. Scenes.FindAll<BoxCollider>(true).Select(each => each.Object)
            .Where(each => each.Tag == GroundTags.CliffCorner && Vector2.Distance(each.Transform.Position.Flat(), World(x, RoofHeight)) < 9)];
        When(Place("It bears").Add<ColumnSwitchCondition>(c => c.columns = [clay]))
            .ThenOff(Place("Ends of the roofs").Add<EnableActivable>(e => (e.references, e.startActive) = ([.. ledges], true)));
        return clay;
    }

    // A foe that falls through a bridge dies at once, because no blow could reach it down there.
    static void DeadlyFlue(float x) => Zone("Flue", x, WaitingClayY + 8, 10, 8)
        .With<DamageTrigger>(d =>
            (d.killInstantly, d.layers, d.cooldown, d.targetType) =
                (true, LayerMask.Of(Layers.Enemy, Layers.Water), 0, DamageTrigger.TargetType.Enemies));

    // Half of the bean can is missing. Once the can is whole, Rasko can plant his pole in it. The pole falls over as a bridge, with a gong at its end.
    void LastRoof()
    {
        const float can = 880, gong = 942;
        ClayBeds.Lay(886, 926, FlueClayY, 165);
        var beans = Put(BeanCans.Halves(new(830 - can, 0), length: 58), can, RoofHeight);
        var falls = new SceneObject("Falls", beans.Transform.Find("Pole/Stem/Board")).Add<TimedSwitchCondition>(t => t.timer = new(0.05f, 0.05f));
        var ringing =
            Put(Template("Gong").Child(MrWorm.In("towel"), o => o.At(0.4f, 2, 0.4f)).Child("Still", o => o.At(0, 0, 0.6f).Drawn("clay/gong"))
                .Child("Rings", o => o.At(0, 0, 0.6f).Drawn("clay/gong-ringing").Off()), gong, RoofHeight);
        var swing = new ObjectClip("On", 4).Switch("Still", (0, false), (1.5f, true)).Switch("Rings", (0, true), (1.5f, false))
            .Turn("Rings", (0, 0), (0.15f, 5), (0.45f, -4), (0.8f, 3), (1.1f, -2), (1.5f, 0))
            .Faces("Worm", (0, "shocked"), (2.4f, "cross"))
            .Scale("Worm", (0, 1, 1), (0.1f, 0.8f, 1.3f), (0.2f, 1.15f, 0.85f), (0.3f, 0.85f, 1.2f), (0.4f, 1.1f, 0.9f), (0.6f, 0.92f, 1.1f),
                (0.8f, 1.05f, 0.95f), (1.2f, 1, 1))
            .Place("Worm", (0, 0.4f, 2), (2.6f, 0.4f, 2), (3, 5, 5), (3.3f, 8, 2), (4, 16, -3)).Turn("Worm", (0, 0), (2.6f, 0), (4, -20));
        var rings = ringing.WithOnOffClips(swing, "Bluebell_Ring", new ObjectClip("Off", 0), "");
        var dew = Put(Hoards.Dewdrop(Pickups.Key(3)), gong, RoofHeight + 16).Get<ClipActivable>();
        ToggleActivable lies = Place("The pole lies").Add<ToggleActivable>(), struck = Place("The gong is struck").Add<ToggleActivable>();
        When(falls).Then(lies, stays: true);
        When(lies.IsOn(), AnybodyIn(Zone("On the pole", 912, RoofHeight + 1, 30, 2))).Then(struck, stays: true);   // the gong rings once a hero is on the pole: before that, players don't see it
        When(struck.IsOn()).Then(rings, stays: true).Then(dew, after: 0.4f, stays: true);
        pips.Large(894, RoofHeight + 17).Large(903, RoofHeight + 15).Large(912, RoofHeight + 12).Large(920, RoofHeight + 8);
        Put(Pickups.Playbill(0), 932, RoofHeight + 4);

        LavaToStoneGroup[] puffs = [.. new[] { 954f, 986 }.Select(x =>
        {
            Put(Template("ChimneyPot").Child("Art", o => o.At(0, -1, -0.4f).Drawn("clay/chimney-pot")), x, RoofHeight);
            var column = Put(Columns.Column(1), x, RoofHeight).GetBelow<LavaToStoneGroup>(true);
            column.Object.With<HarmlessInPot>();
            return column;
        })];
        Put(MintLeaf.InPot(), 970, RoofHeight);
        When(Place("Both pots").Add<ColumnSwitchCondition>(c => c.columns = puffs))
            .Then(Put(Hoards.Dewdrop(Pickups.Key(5)), 970, RoofHeight + 14).Get<ClipActivable>(), stays: true);
        Put(Template("Slide").Child("Art", o => o.At(0, -0.2f, 0.5f).Scaled(1.3f, 1.3f).Drawn("clay/slide")), End + 4, RoofHeight);
        Heroes.Exit(End, RoofHeight);
    }
}
