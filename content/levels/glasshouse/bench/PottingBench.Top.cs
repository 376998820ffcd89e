namespace Brondelix.Content;

// The top of the bench, to the right: things that ride on belts, and things that come down on them.
public sealed partial class PottingBench
{
    // Heroes who stand still on the belt are carried into the moss. A row of pips leads them the other way.
    void Sill()
    {
        new Belt(44, 104, TopStorey, way: -1);
        Moss(37, TopStorey);
        pips.Arc(6, (50, TopStorey), (98, TopStorey)).Large(36, 134);
    }

    static void Moss(float x, float y) => Put(Template("Moss").Child("Art", o => o.At(0, -0.2f, -0.5f).Drawn("bench/things/moss-bed")), x, y);

    // Saucers go round on two belts, with a pip each. So do two beetles, snoring.
    void Saucers()
    {
        const float from = 118, to = 194, up = 10, speed = 12;
        new Belt(116, 196, TopStorey, way: 1, speed);
        new Belt(116, 196, TopStorey + up, way: -1, speed, oneWay: true);
        (float x, float y)[] corners = [(from, 0), (to, 0), (to, up), (from, up)];
        const float along = (to - from) / speed, rise = up / speed, round = 2 * (along + rise);
        float[] reached = [0, along, along + rise, 2 * along + rise, round];
        const int saucers = 8;
        for (int i = 0; i < saucers; i++)
        {
            float ahead = round * i / saucers;
            var times = reached[..4].Select(time => (time - ahead + round) % round).Append(0).Append(round).Distinct().Order();
            var riding = new ObjectClip("Rides", round, true).Place("Saucer", [.. times.Select(time => (time, Place(time + ahead).x, Place(time + ahead).y))]);
            bool isBed = i % 4 == 2;
            var saucer = Template("Saucer").Child("Saucer", o => o.Child("Art", art => art.At(0, 0.1f, 0.25f).Drawn("bench/things/saucer")));
            if (!isBed) saucer.Transform.Find("Saucer").Object.Child(Pickups.Pip(pips.TakePipNumber()), pip => pip.At(0, 3.4f));
            saucer = Put(saucer.With<ClipPlayer>(p => p.clip = riding), 0, TopStorey + Belt.Height);
            if (isBed) Sleepers.PutAboard("Beetle", saucer.Transform.Find("Saucer"), wakesWithin: 10);
        }
        Put(Refills.Heart(), 205, TopStorey + 4);
        pips.Large(114, 138).Large(198, 138);

        (float x, float y) Place(float time)
        {
            time %= round;
            int side = Math.Max(0, Array.FindLastIndex(reached, 3, each => each <= time + 1e-4f));
            float share = (time - reached[side]) / (reached[side + 1] - reached[side]);
            var (a, b) = (corners[side], corners[(side + 1) % 4]);
            return (Blend(a.x, b.x, share), Blend(a.y, b.y, share));
        }
    }

    // The stampers are as far apart as the belt runs in one beat: whoever gets past the first gets past all, and so does a pot.
    void StamperRow()
    {
        const float beat = 1.6f;
        new Belt(212, 318, TopStorey, way: 1, speed: 20);
        foreach (float x in new[] { 232f, 264, 296 }) Put(Stampers.Stamper(), x, TopStorey + Belt.Height);
        Chute(216, 143, every: 3 * beat, most: 1, FlowerPots.Passing(6.4f));
        Sleepers.At("Beetle", 224, TopStorey + 1, wakesWithin: 5);
        Stampers.SoftAt(312, TopStorey + Belt.Height);
        When(Place("From the chute to the end").Add<LongRideSwitchCondition>(c => c.neededDistance = 80)).Then(Put(Pickups.Key(4), 322, 126).SwitchedOn(), stays: true);
        Riddles.At(204, TopStorey + 34, 1, [new("glasshouse/things/pot", 0.55f, Up: -1.9f), Riddles.Hero with { Size = 1.2f, Up = 1.1f }]);
        pips.Arc(6, (222, TopStorey + 4), (306, TopStorey + 4)).Large(248, 134).Large(280, 134).Large(308, 142);
        Put(Refills.Heart(), 327, TopStorey + 4);
    }

    // Heroes must throw three pots into this crate. They can walk through its sides, but pots can't fly through them.
    void TheCrate()
    {
        const float x = 362, box = 10, from = 369, to = 390, wide = 13, drawer = 398, drawerEnds = 430;
        Solid("Box", (from + to) / 2, TopStorey + box / 2, to - from, box).With<GroundFXInfo>(g => g.type = "Wood");
        Put(Template("Box").Child("Art", o => o.At(0, 0, 0.5f).Scaled((to - from) / 24.5f, 1).Drawn("bench/things/box")), (from + to) / 2, TopStorey);
        var chute = Chute(334, 143, every: 1.6f, most: 4, FlowerPots.Pot());
        When(Reached(Zone("Wants pots", 338, TopStorey + 10, 32, 20))).Then(chute);
        CameraMarks.Shift(334, TopStorey + 10, 36, new(18, 0, 0), height: 40); // players see where to throw
        Sleepers.At("Fry", 383, TopStorey + box + 1, wakesWithin: 7);          // they wake late, or they would jump onto a hero's hat and spoil every throw
        Sleepers.At("FryDotted", 387, TopStorey + box + 1, wakesWithin: 7);

        // as far from the chute as heroes can throw; the crate's front fades when a hero stands inside
        var crate = Put(Template("Crate").Child("Back", o => o.At(0, 0, 0.35f).Drawn("bench/things/crate"))
            .Child("Front", o => o.At(0, 0, -0.35f).Drawn("bench/things/crate")), x, TopStorey);
        List<SpriteRenderer> front = [.. crate.Transform.Find("Front").Object.GetAllBelow<SpriteRenderer>(true)];
        foreach (float side in new[] { -wide / 2, wide / 2 })
            crate.Child("Side", o => o.At(side, 2).OnLayer(Layers.IgnoreRaycast).With<BoxCollider>(c => c.size = new(0.8f, 4)));
        var inside = Zone("In the crate", x, TopStorey + 1.75f, wide - 2, 2.5f); // low, so that a pot that only touches the rim on its way out doesn't count
        var isFull = Place("The crate is full").Add<ToggleActivable>();
        // players who haven't filled the crate after 40 seconds get through anyway
        var givesIn = new DoorApproach(from: 327, door: 440, TopStorey, isFull.IsOn(), tall: 50).Reminds(Hints.Crate).IsStuck(after: 40);
        SwitchCondition full = null;
        for (int i = 0; i < 3; i++)
        {
            int wanted = i + 1;
            full = inside.Add<ObjectCountInZoneSwitchCondition>(c =>
                (c.options.layers, c.conditionType, c.valueToCompare, c.triggerOnlyOnce) =
                    (LayerMask.Of(Layers.Projectile), TavikMath.FloatConditionType.SuperiorOrEquals, wanted, true));
            var mark = Template("Mark").Child("Pale", o => o.At(0, 0, -0.4f).Drawn("bench/things/crate-mark"))
                .Child("Lit", o => o.At(0, 0, -0.41f).Drawn("bench/things/crate-mark-lit").Off());
            var lit =
                mark.WithOnOffClips(new ObjectClip("On", 0.5f).Switch("Pale", (0, false)).Switch("Lit", (0, true))
                    .Place("Lit", (0, 0, 0), (0.16f, 0, 2.2f), (0.34f, 0, 0), (0.42f, 0, 0.4f), (0.5f, 0, 0)), "Bluebell_Ring",
                    new ObjectClip("Off", 0), "");
            var shown = Put(mark, x - 3.8f + 3.8f * i, TopStorey + 2);
            WhenAny(full, givesIn).Then(shown.Get<ClipActivable>(), stays: true);
            front.AddRange(shown.GetAllBelow<SpriteRenderer>(true));
        }
        Zone("Behind the front", x, TopStorey + 3, wide, 6).With<AnimateColorByTrigger>(v => (v.spriteRenderers, v.alphaAnimationSpeed, v.always) = ([.. front], 3, true));

        WhenAny(full, givesIn).Then(isFull, stays: true);
        var knob =
            Put(Template("Knob").Child("Down", o => o.At(0, 0, 0.3f).Drawn("bench/things/knob-down"))
                .Child("Up", o => o.At(0, 0, 0.3f).Drawn("bench/things/knob-up").Off()), 394, TopStorey);
        var rising =
            knob.WithOnOffClips(new ObjectClip("On", 0.4f).Switch("Down", (0, false)).Switch("Up", (0, true))
                .Scale("Up", (0, 1, 0.4f), (0.14f, 0.9f, 1.3f), (0.28f, 1.05f, 0.9f), (0.4f, 1, 1)), "Drawer_Stop", new ObjectClip("Off", 0.1f), "");
        When(isFull.IsOn()).Then(rising, stays: true);
        When(isFull.IsOn(), AnybodyIn(Zone("On the knob, or waiting", (390 + drawerEnds) / 2, TopStorey + 3, drawerEnds - 390, 6)))
            .Then(FloorDrawer(drawer, drawerEnds), stays: true);
        pips.Arc(3, (342, TopStorey), (352, TopStorey)).Arc(2, (384, TopStorey + box), (388, TopStorey + box)).Large(358, 139).Large(378, 144).Web(349, 134);
        Put(Pickups.Key(1), 383, 134);
    }

    // A drawer that looks like part of the floor. It slides open under the heroes who stand on it.
    static Activable FloorDrawer(float from, float to)
    {
        const float thick = 4;
        float wide = to - from;
        var drawer =
            Put(Template("FloorDrawer")
                .Child("Floor", o => o.At(wide / 2, -thick / 2).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(wide, thick))
                    .With<GroundFXInfo>(g => g.type = "Wood"))
            .Child("Art", o => o.At(0, 0, 0.6f).Drawn("bench/things/floor-drawer")), from, TopStorey);
        return drawer.WithOnOffClips(new ObjectClip("On", 0.9f).Place("Art", (0, 0, 0), (0.1f, 0.6f, 0), (0.75f, -wide, 0), (0.9f, -wide + 0.5f, 0))
            .Switch("Floor", (0, true), (0.3f, false)), "Drawer_Run", new ObjectClip("Off", 0), "");
    }
}
