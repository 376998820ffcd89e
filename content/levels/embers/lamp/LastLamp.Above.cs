namespace Brondelix.Content;

// Back above the stage, to a false ending, and down into the wing.
public sealed partial class LastLamp
{
    const float TrapWidth = 12, TrapOffset = 24;        // units: the trap's width, and its distance from the end of the cardboard
    const float TrapX = 250 - TrapOffset - TrapWidth / 2;

    void Gridiron()
    {
        foreach (float x in new[] { 390f, 339, 304 }) Sandbag(x);
        // the bomber takes off out of sight, and flies 18 units above its start
        When(Reached(Zone("Watch", 408, GridironY + 14, 8, 28))).Then(Fight.Spawner((340, GridironY + 8), (340, GridironY + 8), _ => ["Bomber"]));
        pips.Arc(5, (376, GridironY), (296, GridironY)).Large(330, GridironY + 12).Large(290, GridironY + 12);
        Put(Refills.Heart(), 282, GridironY + 4);
        Moon(352, GridironY + 14, Torch.At(368, GridironY));
        Winches();
    }

    // A sandbag whose shadow grows for a second before it falls. Where it hung, heroes find a rope to swing on.
    static void Sandbag(float x)
    {
        const float high = 26, falls = 1;
        var bag = Template("Sandbag").Child("Rope", o => o.At(0, high + 8, 0.5f).Turned(90).Scaled(4, 0.5f).Drawn("lamp/rope"))
            .Child("Hangs", o => o.At(0, high + 8, 0.4f).Drawn("lamp/sandbag")).Child("Mark", o => o.At(0, 0.1f, -0.1f).Drawn("lamp/fall-mark").Off())
            .Child("Falls", o => o.At(0, high).Child("Art", art => art.At(0, 6, 0.1f).Drawn("lamp/sandbag-falling"))
                .Child("Bite", bite => bite.Stings(new(5, 6), new(0, 3), damage: 12, force: new(240, 0))).Off())
            .Child("Burst", o => o.At(0, 0, 0.2f).Drawn("lamp/sandbag-burst").Off()).Child(Handholds.Rope(), o => o.At(0, 12).Off());
        var drop = new ObjectClip("On", 2).Switch("Mark", (0, true), (falls + 0.3f, false))
            .Scale("Mark", (0, 0.2f, 0.2f), (0.6f, 1, 1), (0.7f, 0.8f, 0.8f), (0.8f, 1, 1), (0.9f, 0.8f, 0.8f), (falls, 1, 1))
            .Turn("Hangs", (0, 0), (0.3f, 6), (0.6f, -6), (falls, 0)).Switch("Hangs", (0, true), (falls, false))
            .Switch("Falls", (0, false), (falls, true), (falls + 0.34f, false))
            .Place("Falls", (0, 0, high), (falls, 0, high), (falls + 0.3f, 0, 0)).Switch("Burst", (0, false), (falls + 0.3f, true))
            .Scale("Burst", (falls + 0.3f, 1.4f, 0.5f), (falls + 0.45f, 1, 1))
            .Switch("SwingRope", (0, false), (falls + 0.3f, true));
        When(Reached(Zone("Under a sandbag", x + 6, GridironY + 8, 6, 16)))
            .Then(Put(bag, x, GridironY).WithOnOffClips(drop, "GPE_Rock_Huge_Hit_Hvy", new ObjectClip("Off", 0.1f), ""), stays: true);
    }

    // A moon that is painted on one side. Light turns it round.
    static void Moon(float x, float y, Torch torch)
    {
        var moon = Put(Template("Moon").Child("Ropes", o => o.At(0, 7, 1.3f).Turned(90).Scaled(8, 0.3f).Drawn("lamp/rope"))
            .Child("Face", o => o.At(0, 0, 1.2f).Drawn("lamp/moon")).Child("Back", o => o.At(0, 0, 1.2f).Scaled(0, 1).Drawn("lamp/moon-back")), x, y);
        var turns = new ObjectClip("On", 0.8f).Scale("Face", (0, 1, 1), (0.35f, 0, 1)).Scale("Back", (0, 0, 1), (0.35f, 0, 1), (0.65f, 1.05f, 1), (0.8f, 1, 1));
        When(torch.Struck).Then(moon.WithOnOffClips(turns, "Rope_Creak", new ObjectClip("Off", 0.1f), ""), stays: true)
            .Then(Put(Pickups.Key(2), x, y).SwitchedOn(), after: 0.5f, stays: true);
    }

    // Two winches, each of which winds back in eight seconds. Turned together, they open the dewdrop with the key.
    static void Winches()
    {
        const float back = 8;
        ToggleActivable[] turned = [.. new[] { 394f, 262 }.Select(x =>
        {
            var winch =
                Put(Template("Winch").OnLayer(Layers.EnemyDamageReceiver)
                    .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(7, 7), new(0, 3.5f), true))
                .Child("Still", o => o.At(-1, 0, 0.4f).Drawn("lamp/winch"))
                .Child("Turning", o => o.At(-1, 0, 0.4f).Drawn("lamp/winch-turning").Sways(degrees: 2, seconds: 0.2f).Off()), x, GridironY);
            var struck = winch.Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
            var winds = TimerAfter(struck, back);
            When(winds.IsOn())
                .Then(winch.WithOnOffClips(new ObjectClip("On", 0.1f).Switch("Still", (0, false)).Switch("Turning", (0, true)), "Pulley_Run",
                    new ObjectClip("Off", 0.1f).Switch("Still", (0, true)).Switch("Turning", (0, false)), "Pulley_Stop"));
            return winds;
        })];
        When([.. turned.Select(each => each.IsOn())]).Then(Put(Hoards.Dewdrop(Pickups.Key(5)), 328, GridironY + 10).Get<ClipActivable>(), stays: true);
    }

    // Applause comes from a tin, and cardboard heroes bow. A hero who bows with them falls through a trap.
    void TheEnd()
    {
        var here = Zone("The end", 219, GridironY + 16, 60, 30);
        When(AnybodyIn(here)).Then(Place("No signs").With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.AlwaysHideUISpecialRule).SwitchedOn());

        var shut =
            Put(Template("Trap").OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(TrapWidth, 2), new(0, -1)))
                .With<GroundFXInfo>(g => g.type = "Wood")
            .Child("Art", o => o.At(0, 0, 0.3f).Scaled(1.5f, 1).Drawn("lamp/trap")), TrapX, GridironY);
        var show = Put(EmptyHouse(), TrapX, GridironY);
        var begins = When(Reached(here)).Then(show.Transform.Find("Show").Object.SwitchedOn(), stays: true)
            .Then(LevelPart.At("Fanfare", TrapX, GridironY + 8).With<SoundOnEnable>(s => s.sound = "Theatre_Tin").SwitchedOn());

        // The sign asks players to press down, as if to bow. The trapdoor opens when one of them does so.
        var bows = Zone("Bows", 219, GridironY + 6, 56, 12).Child("Glyph", o => o.At(0, 13, -1)).Add<InputSwitchCondition>(c =>
        {
            (c.actionNeeded, c.isAxisInput, c.glyphType, c.collisionOptions) =
                (ActionId.Move_Vertical, true, InputVisual.GlyphEntry.GlyphType.Negative, CollisionOptions.Heroes);
            (c.axisParam, c.disableNeededInput) = (new(-0.5f), false);
            (c.UIButtonHolder, c.glyphSize) = (c.Transform.Find("Glyph"), 3.4f);
        });
        WhenAny(bows, HeldFor(begins, 14)).Then(show.Get<ClipActivable>(), stays: true)
            .ThenOff(Place("Trap opens").Add<EnableActivable>(e => (e.references, e.startActive) = ([shut], true)), after: 1, stays: true)
            .ThenOff(Place("Enough bows").Add<EnableActivable>(e => (e.references, e.startActive) = ([bows.Object], true)), after: 1.2f, stays: true);

        Place("Chute").OnLayer(Layers.Ground)
            .With<PolygonCollider>(c => c.points = [.. new (float, float)[] { (206, 73), (262, 44), (262, 36), (206, 36) }.Select(World)])
            .With<GroundFXInfo>(g => g.type = "Wood");
        Wall(204, 36, GridironY - BoardThickness);
        Zone("Slide", 234, 66, 52, 50).OnLayer(Layers.SlideZone).Tagged("SlideTrigger")
            .With<SlideTrigger>(s => (s.alwaysRightForce, s.forceRight, s.speedConserv) = (true, 2.4f, 0.14f));
        pips.Large(198, GridironY + 5).Large(TrapX, GridironY + 15).Large(242, GridironY + 5);
        Put(Pickups.Playbill(1), 190, GridironY + 4).BehindLeaves();
    }

    // A card, hung upside down, says that the game is over.
    static SceneObject EmptyHouse()
    {
        var house = Template("TheEnd").Child("Show", o => o.Off()).Child("Open", o => o.At(0, 0, 0.32f).Scaled(1.5f, 1).Drawn("lamp/trap-open").Off());
        var show = house.Transform.Find("Show").Object;
        show.Child("Card", o => o.At(0, 27, 1).Scaled(1.2f, 1.2f).Drawn("lamp/the-end").WithWords("TheEnd", 0, -2.75f, 11.5f, 3, "#5a1c58", angle: 180))
            .Child("Fanfare", o => o.At(-28, 18, 1.1f).Drawn("lamp/fanfare"))
            .Child("Flowers", o => o.At(10, 0, 0.5f).Drawn("lamp/flowers")).Child("Awake", o => o.At(10, 0, 0.5f).Drawn("lamp/flowers-awake").Off())
            .Child("Tin", o => o.At(24, 0, 0.6f).Drawn("lamp/applause-tin-open").Sways(degrees: 3, seconds: 0.3f))
            .Child("Arrow", o => o.At(0, 0.4f, -0.2f).Plays(new ObjectClip("Beckons", 0.8f, true).Place("Art", (0, 0, 1), (0.4f, 0, 0), (0.8f, 0, 1)))
                .Child("Art", art => art.Drawn("lamp/floor-arrow")));
        foreach (var (i, hero) in new[] { "rasko", "yestin", "borrak" }.Index())
            show.Child(hero, o => o.At(-24 + 7.5f * i, 0, 0.8f + 0.01f * i).Drawn("lamp/card-" + hero)
                .With<ClipPlayer>(p => p.clip = new ObjectClip("Bows", 2, true).Turn("", (0, 0), (0.5f, -38), (0.9f, -38), (1.4f, 0), (2, 0))));
        var over = new ObjectClip("On", 3).Switch("Show/Arrow", (0, false)).Turn("Show/Card", (0, 0), (1, 0), (1.3f, 24), (1.6f, -90))
            .Place("Show/Card", (0, 0, 27), (1.3f, 0, 27), (2, 6, -6))
            .Switch("Show/Flowers", (0, true), (0.8f, false)).Switch("Show/Awake", (0, false), (0.8f, true), (2.8f, false))
            .Place("Show/Awake", (0, 10, 0), (1.2f, 10, 0), (2.8f, 34, 0)).Switch("Open", (0, false), (1, true));
        house.WithOnOffClips(over, "Theatre_Curtain", new ObjectClip("Off", 0.1f), "");
        return house;
    }
}
