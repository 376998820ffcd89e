namespace Brondelix.Content;

// The drying yard, the falling tiles behind it and the shutter at their end; also the eggshell room above the tiles.
public sealed partial class HotClay
{
    // A column of hot clay comes down into the fight again and again. While the column is down, it stops the burning glass's beam. Cold air turns the column
    // to stone for a moment: then it burns nobody. Heroes get past the column by climbing over its pipe.
    void DryingYard()
    {
        const float pipe = 422, mouth = 87;
        Put(Columns.Pipe(), pipe, mouth);
        Put(Columns.Column(2, Columns.Down, stone: 1), pipe, mouth);        // stays stone only briefly, or it would keep heroes from their foes
        Chain($"M{X(pipe)} {Y(180)}V{Y(mouth + 9)}");
        var fight = new Fight(392, 452, FloorAt).Wave("Guard", "Guard", "EmberSlug", "EmberSlug")
            .Wave("BurningGlass", "Guard", "EmberSlug", "EmberSlug", "EmberSlug", "EmberSlug").Rains(pips, small: 6, large: 1);
        fight.Won.Then(Put(Refills.Heart(), 440, 71).SwitchedOn(), stays: true);
        fight.SkippedFrom(Heroes.Lantern(2, 464, 67));
    }

    // One hit beats any hero in the eggshell room. An egg that breaks at its door shows this. Nobody can join or come back in there.
    // Once all heroes in play are beaten, another hero who has life left starts at the lantern below.
    void EggshellRoom()
    {
        const float left = 476, right = 612, floor = 97, ceiling = 121;
        Bough(GroundKit.Embers, 464, 77, 12);
        Bough(GroundKit.Embers, 470, 87, 12);
        Boards(left, right, floor);
        Boards(left + 6, right - 6, ceiling + 4);

        var isInside = Place("In the eggshell room").Add<ToggleActivable>();
        When(AnybodyIn(Zone("Its door", left + 8, floor + 10, 6, 18))).Then(isInside, stays: true);
        foreach (var (x, y, width, height) in new[] { (455f, 85f, 36f, 50f), (550, 78, 160, 28), (630, 90, 30, 60) })
            When(AnybodyIn(Zone("Out of it", x, y, width, height))).ThenOff(isInside, stays: true);
        var rules = When(isInside.IsOn());
        Activable Rule(SpecialRules.RuleType rule) => Place("Rule " + rule).With<SpecialRuleHolder>(h => h.rule = rule).SwitchedOn();
        rules.Then(Rule(SpecialRules.RuleType.OneShotSpecialRule)).Then(Rule(SpecialRules.RuleType.AutoResetSpecialRule));
        // only while a hero is in the room, or nobody could come back once all are beaten
        When(AnybodyIn(Zone("Eggshell room", (left + right) / 2, floor + 11, right - left, 21)))
            .Then(Rule(SpecialRules.RuleType.NoRespawnSpecialRule));
        rules.Then(Place("Back to the lantern").Add<SetRespawnModeActivable>(r => r.targetIndex = Array.IndexOf(safePlaces, (470, 68)) + 1));

        var egg = Template("Egg").Child("Whole", o => o.At(0, 0.2f, 0.2f).Drawn("clay/egg").Sways(degrees: 5, seconds: 2))
            .Child("Broken", o => o.At(4, 0.2f, 0.2f).Drawn("clay/egg-broken").Off());
        var breaking = new ObjectClip("On", 1.2f).Place("Whole", (0, 0, 0.2f), (0.5f, 3, 1.5f), (0.8f, 4, 0.2f))
            .Switch("Whole", (0, true), (0.8f, false)).Switch("Broken", (0, false), (0.8f, true));
        MrWorm.PutScene(egg, left + 5, floor, breaking, "Pot_Break", Reached(Zone("Its doorstep", left - 6, 92, 16, 16)));

        Put(Hazards.Crusher(height: 14, rope: 10, look: "clay/stamp"), 500, floor);
        foreach (float x in new[] { 524f, 540 })
        {
            Put(Columns.Pipe(), x, ceiling - 10);
            Put(Columns.Column(1, Columns.Down), x, ceiling - 10);
        }
        Scenes.FindAll<LavaToStoneGroup>(true).Last().hiddenDuration = 3;       // so that the columns don't all move at the same time
        Put(Hazards.SpearBush("clay/potted-bush"), 564, floor);
        Put(Spoon(), 584, ceiling);
        Put(Template("Nest").Child("Art", o => o.At(0, -0.2f, 0.3f).Drawn("clay/nest")), 602, floor);
        Put(Pickups.Key(4), 602, floor + 5);
        Put(Template("Chute").Child("Art", o => o.At(0, -1, 0.4f).Drawn("clay/chute")), right - 1, floor);
        pips.Arc(2, (508, floor), (514, floor)).Arc(2, (530, floor), (534, floor)).Arc(2, (548, floor), (552, floor)).Large(488, 104).Large(574, 104)
            .Large(594, 112);
    }

    static SceneObject Spoon() => Template("Spoon").Child("Handle", handle => handle.Child("Art", o => o.At(0, 0, -0.1f).Drawn("clay/spoon"))
        .Child("Bowl", o => o.At(0, -12.6f).Stings(new(3, 4.4f), default, damage: 8, force: new(400, 100))))
        .With<ClipPlayer>(p => p.clip = new ObjectClip("Swing", 2.4f, true).Turn("Handle", (0, -55), (1.2f, 55), (2.4f, -55)));

    void Boards(float from, float to, float y)
    {
        Solid("Boards", (from + to) / 2, y - 2, to - from, 4).With<GroundFXInfo>(g => g.type = "Wood");
        new Plane("Boards", 0.34f, true, "clay").Band("shelf", $"M{X(from)} {Y(y)}H{X(to)}", step: 100);
    }

    // Tiles that tumble. The first one does so over firm ground, beside Mr Worm's deckchair.
    void Tiles()
    {
        ClayBeds.Lay(480, 560, 64, 55);
        TumblingTiles.Lay((474, 70.5f));
        TumblingTiles.Lay((488, 67), (504, 70), (520, 72), (536, 70), (552, 67));
        Put(Template("Deckchair").Child("Art", o => o.At(0, 0, 0.5f).Drawn("clay/deckchair").Sways(degrees: 2, seconds: 3)), 457, 67);
        foreach (float x in new[] { 574f, 590 }) Put(Hazards.Crusher(rope: 14, look: "clay/stamp"), x, 67);
        Put(Hazards.SpearBush("clay/potted-bush"), 606, 67);
        pips.Arc(2, (494, 72), (498, 73)).Arc(2, (510, 75), (514, 76)).Arc(2, (526, 76), (530, 75)).Arc(2, (542, 73), (546, 72)).Large(520, 86).Large(582, 72);
    }

    // A stack of pots hangs on the shutter's chain. Once heroes smash the clay under the stack, it falls and pulls the shutter open.
    void ShutterWeight()
    {
        const float column = 642, surface = 52, shutter = 690;
        ClayBeds.Lay(634, 650, surface, 44);
        var foot = WaitingColumn(column, surface, blocks: 2, stone: 30, cracked: true);
        var isSmashed = Place("Smashed foot").Add<ColumnSwitchCondition>(c => (c.columns, c.whenSmashed) = ([foot], true));
        foreach (float x in new[] { 659f, 669 }) Sleepers.At("Guard", x, 55.5f, wakesWithin: 10);

        Solid("Over the shutter", shutter, 139, 8, 120).Tagged(GroundTags.NotWall);
        Brickwork("Gatehouse", shutter, 8, from: 79, to: 199);
        var gate =
            Put(Template("Shutter")
                .Child("Wall", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
                    .With<BoxCollider>(c => (c.size, c.offset) = (new(7, 13), new(0, 6.5f))))
            .Child("Shut", o => o.At(0, 0, 0.32f).Drawn("clay/shutter")).Child("Open", o => o.At(0, 11, 0.32f).Drawn("clay/shutter-open").Off()), shutter, 67);
        var rolling = new ObjectClip("On", 0.6f).Scale("Shut", (0, 1, 1), (0.1f, 1, 1.04f), (0.4f, 1, 0.1f)).Switch("Shut", (0, true), (0.4f, false))
            .Switch("Open", (0, false), (0.4f, true)).Switch("Wall", (0, true), (0.3f, false))
            .Scale("Open", (0.4f, 1, 1.4f), (0.5f, 1, 0.8f), (0.6f, 1, 1));
        var opens = gate.WithOnOffClips(rolling, "Drawer_Run", new ObjectClip("Off", 0), "");

        var weight =
            Put(Template("Weight").Child("Pots", o => o.At(0, 0, 0.31f).Drawn("clay/weight-pots"))
                .Child("Fallen", o => o.At(21, -17, 0.31f).Drawn("clay/weight-fallen").Off())
            .Child("Hit", o => o.At(21, -14).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(26, 8), true))
                .With<DamageTrigger>(d =>
                    (d.killInstantly, d.layers, d.cooldown, d.targetType) = (true, LayerMask.Of(Layers.Enemy), 0, DamageTrigger.TargetType.Enemies))
                .Off()),
                    column, surface + 20);
        var falling = new ObjectClip("On", 1.4f).Turn("Pots", (0, 0), (0.4f, -6), (0.9f, -84)).Place("Pots", (0, 0, 0), (0.4f, 2, 0), (0.9f, 14, -12))
            .Switch("Pots", (0, true), (0.9f, false))
            .Switch("Fallen", (0, false), (0.9f, true)).Scale("Fallen", (0.9f, 1.2f, 0.7f), (1.1f, 0.95f, 1.1f), (1.4f, 1, 1))
            .Switch("Hit", (0, false), (0.85f, true), (1.3f, false));
        new DoorApproach(from: 622, shutter, 67, isSmashed).ShowsHint(Hints.Smash);
        When(isSmashed).Then(weight.WithOnOffClips(falling, "Pot_Break", new ObjectClip("Off", 0), ""), after: 0.6f, stays: true)
            .Then(opens, after: 0.8f, stays: true).Then(Put(Pickups.Key(2), column, 66).SwitchedOn(), stays: true);
        // opens the shutter for players who begin at the lantern behind it, and then walk back to it
        When(Reached(Zone("Behind the shutter", shutter + 30, 75, 40, 20))).Then(opens, stays: true);
        Chain($"M{X(column)} {Y(83)}V{Y(104)}L{X(shutter)} {Y(104)}V{Y(79)}");
        pips.Arc(3, (622, 55), (630, 55)).Arc(2, (674, 55), (678, 55)).Large(627, 70).Large(664, 74);
    }
}
