namespace Brondelix.Content;

// The way to the centipede's gate: he lurks under the path, and there is a hedge that only he can clip.
public sealed partial class LongHedge
{
    const float LittleHedgeX = -34;             // x of a small hedge in a niche, in units

    // The centipede's hook snaps at a small hedge first, so that players see what it does to hedges.
    void SomethingRustles()
    {
        var hedge = Put(ClippedHedge("LittleHedge", size: 0.5f, z: 2), LittleHedgeX, FloorAt(LittleHedgeX));
        When(Hook(-46, reach: 13, hedge.Transform, within: 30)).Then(hedge.Get<ClipActivable>());
    }

    // A hedge too high for any hero. Heroes who stand in front of it lure the hook there, and it clips the hedge.
    void BoxHedge()
    {
        const float x = -10;
        var hedge = Put(ClippedHedge("BoxHedge", size: 1, z: 1), x, FloorAt(x));
        hedge.Transform.Find("Wall").Object.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(9, 26), new(0, 13)));
        When(Hook(x - 14, reach: 11, hedge.Transform)).Then(hedge.Get<ClipActivable>());
        pips.Large(x, 7);
    }

    // A hedge in the shape of a box, until it is activated: then it is clipped into a hen.
    static SceneObject ClippedHedge(string name, float size, float z)
    {
        var hedge = Template(name).Scaled(size, size).Child("Wall", _ => { })
            .Child("Box", o => o.At(0, -0.3f, z).Drawn("hedge/things/box-hedge"))
            .Child("Hen", o => o.At(0, -0.3f, z + 0.05f).Drawn("hedge/things/topiary-hen-looks").Off())
            .Child("Cuttings", o => o.At(0, 12, -0.2f).Cloud(9, size: 3).Pieces("effects/leaf-2", 24, size: 1.5f).Off());
        var clipping = new ObjectClip("On", 1.6f).Scale("Box", (0, 1, 1), (0.1f, 0.8f, 1.06f), (0.25f, 1.1f, 0.8f))
            .Switch("Box", (0, true), (0.3f, false)).Switch("Wall", (0, true), (0.3f, false))
            .Switch("Cuttings", (0, false), (0.12f, true), (1.5f, false)).Switch("Hen", (0, false), (0.3f, true))
            .Scale("Hen", (0, 0.7f, 1.2f), (0.3f, 0.7f, 1.2f), (0.45f, 1.12f, 0.85f), (0.62f, 0.95f, 1.06f), (0.8f, 1, 1));
        hedge.WithOnOffClips(clipping, "Centipede_Leaves", new ObjectClip("Off", 0), "");
        return hedge;
    }

    /// The centipede's hook, which reaches up through the path.
    static LurkingHook Hook(float x, float reach, Transform prey, float within = 11)
    {
        const float open = 38;                      // degrees
        var hook = LevelPart.At("Hook", x);
        var leaves = Template("Leaves");
        var heap = new SceneObject("Rustling", leaves.Transform).With<ClipPlayer>(p => p.clip = Rustling);
        foreach (var (i, at) in new[] { -2.6f, -1.5f, -0.4f, 0.7f, 1.8f, 2.7f }.Index())
            heap.Child("Leaf", o => o.At(at, 0.4f + 0.5f * (i % 2), -0.3f - 0.01f * i).Turned(50 * i).Scaled(0.8f, 0.8f).Drawn($"effects/leaf-{1 + i % 3}"));
        var snapping = new ObjectClip("Snap", 0.8f).Place("Jaws", (0, 0, -9), (0.1f, 0, 0), (0.5f, 0, 0), (0.75f, 0, -10))
            .Turn("Jaws/Left", (0, -90 + open), (0.08f, -90 + open), (0.17f, -96), (0.8f, -96))
            .Turn("Jaws/Right", (0, -90 - open), (0.08f, -90 - open), (0.17f, -84), (0.8f, -84))
            .Switch("Bite", (0, false), (0.08f, true), (0.3f, false));
        var jaws = Template("Snapping").With<ClipPlayer>(p => p.clip = snapping)
            .Child("Jaws", o => o.Child("Left", finger => finger.At(-2.2f, -0.5f, 0.9f).Scaled(0.9f, -0.9f).Drawn("creatures/centipede/hook"))
                .Child("Right", finger => finger.At(2.2f, -0.5f, 0.91f).Scaled(0.9f, 0.9f).Drawn("creatures/centipede/hook")))
            .Child("Bite", o => o.Stings(new(5, 7), new(0, 3.5f), damage: 8, force: new(220, 0)).Off());
        hook.Child(leaves, o => o.Off()).Child(jaws, o => o.Off());
        return hook.Add<LurkingHook>(h =>
        {
            (h.reach, h.prey, h.preyRange) = (reach, prey, within);
            (h.leaves, h.hook) = (h.Transform.Find("Leaves").Object, h.Transform.Find("Snapping").Object);
            (h.rustleSound, h.snapSound) = ("Centipede_Leaves", "Centipede_March");
        });
    }

    static Clip Rustling => new ObjectClip("Rustle", 0.3f, loops: true).Turn("", (0, -7), (0.15f, 7), (0.3f, -7))
        .Place("", (0, 0, 0), (0.07f, 0, 0.5f), (0.15f, 0, 0), (0.22f, 0, 0.5f), (0.3f, 0, 0));

    void Step()
    {
        Put(Pickups.Key(1), 135, 12);
        pips.Large(154, 4);
        Thickets.Grow(154, 0);

        // A snail checks that this piece of ground is even. It reaches the far end at about the time when heroes win the level.
        At("Leveller", 131, 8, 0.2f).Child("Snail", o => o.Scaled(0.42f, 0.42f).Drawn("hedge/things/leveller"))
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Creeps", 150).Place("Snail", (0, 0, 0), (150, 15, 0)));
        PolishedFloor(98, 107);
    }

    // Ground so smooth that heroes who run onto it slide on.
    void PolishedFloor(float from, float to)
    {
        float middle = (from + to) / 2;
        Zone("Polished", middle, FloorAt(middle) + 1, to - from, 2).OnLayer(Layers.SlideZone).Tagged("SlideTrigger").With<SlideTrigger>(s => s.speedConserv = 1);
        At("Shine", middle, FloorAt(middle), 0.1f).Drawn("hedge/things/shine");
        At("Tin", from - 2.5f, FloorAt(from), 0.35f).Scaled(0.4f, 0.4f).Drawn("hedge/things/polish");
    }

    // The centipede's gate. Two pairs of eyes watch heroes come, and its bars walk up into the arch in red boots.
    void CentipedesGate()
    {
        const float x = 196, rise = 25;
        Heroes.Lantern(1, 176, FloorAt(176));
        var gate = Put(Template("HisGate")
            .Child("Back", o => o.At(0, -0.4f, 1.3f).Scaled(1.44f, 1.44f).Drawn("hedge/things/gate-back"))
            .Child("Eyes", o => o.At(0, 22, 1.25f).Scaled(1.2f, 1.2f).Drawn("hedge/things/eyes")
                .Child("Pupils", p => p.At(0, 0, -0.01f).Drawn("hedge/things/pupils"))
                .With<WatchfulEyes>(w => (w.pupils, w.pupilRange) = ([w.Transform.Find("Pupils")], 0.35f)))
            .Child("Bars", o => o.At(0, -0.4f, 1.2f).Scaled(1.44f, 1.44f).Drawn("hedge/things/gate-bars"))
            .Child("Front", o => o.At(0, -0.4f, 1.1f).Scaled(1.44f, 1.44f).Drawn("hedge/things/gate-front")
                .Child("Pupils", p => p.At(0, 0, -0.01f).Drawn("hedge/things/gate-pupils"))
                .With<WatchfulEyes>(w => (w.pupils, w.pupilRange) = ([w.Transform.Find("Pupils")], 0.2f)))
            .Child("Mat", o => o.At(-14, 0, 0.3f).Drawn("hedge/things/doormat")), x, FloorAt(x));
        var walking = new ObjectClip("On", 0.8f)
            .Place("Bars", (0, 0, -0.4f), (0.2f, 0, 5), (0.3f, 0, 4.6f), (0.5f, 0, 13), (0.6f, 0, 12.6f), (0.8f, 0, rise))
            .Switch("Eyes", (0, true), (0.6f, false)).Switch("Bars", (0, true), (0.8f, false));
        var shutting = new ObjectClip("Off", 0.4f).Switch("Bars", (0, true)).Place("Bars", (0, 0, rise), (0.3f, 0, -0.4f), (0.35f, 0, 0.6f), (0.4f, 0, -0.4f));
        gateOpening = gate.WithOnOffClips(walking, "Centipede_March", shutting, "Centipede_March");
        When(HeroPassed(180)).Then(gateOpening);
    }

    ClipActivable gateOpening;                  // opens the centipede's gate
}
