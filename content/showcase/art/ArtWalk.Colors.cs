/*
 * Builds stations that set an effect against the same thing without it. Each method claims its
 * stretch through `Station` and places everything from the x it gets back. Where a bell is useful,
 * `AddSwitchBell` turns the effect off, and it can show plain objects on the same spot instead;
 * the clipped signs wire their own bell, because they need one move for each direction. The ponds
 * also add points to the shared `land`, which the yard turns into lawn after the last station has
 * run.
 */
using Tavik.Visual;

namespace Brondelix.Content;

// Stations for effects such as painted meshes, clouds, a mirroring pond and smeared limbs. Beside each effect stands the same thing without it.
public sealed partial class ArtWalk
{
    Action[] ColorStations => [PaintedMeshes, Clouds, Pond, FastLimbs, NearLights, Veils, Rubble, CutOff, HotAir, Clockwork];

    void PaintedMeshes()
    {
        const string art = "orchard/things/sign";
        float x = Station(152, "Colours", "ring for plain ones");
        // This sign stands at place 0 and goes into neither list, so it stays in view as the
        // measure for the others, whatever the bell does.
        AddMesh<MeshCreator_ProceduralGrid>(x + 18, 3, art, Fine);
        List<EngineObject> painted = [], plain = [];
        void Show<T>(int place, Action<T> set) where T : Component, new()
        {
            // Places are 14 apart: place 1 is at x + 32 and place 8 at x + 130, inside the 152
            // claimed. The plain and the painted sign share the spot, which works because the bell
            // shows one list at a time. A new effect needs a place of its own.
            float at = x + 18 + 14 * place;
            plain.Add(AddMesh<MeshCreator_ProceduralGrid>(at, 3, art, Fine));
            painted.Add(AddMesh<MeshCreator_ProceduralGrid>(at, 3, art, Fine).With(set));
        }
        var sunset = new Gradient(new(0, Color.Hex("#ffe07a")), new(0.5f, Color.Hex("#ff5a8a")), new(1, Color.Hex("#3a2a9a")));
        Show<VertexColorGradient>(1, g => (g.type, g.gradient, g.start, g.end) = (VertexColorGradient.eGradientType.Linear, sunset, new(0, 7, 0), default));
        Show<VertexColorGradient>(2, g => (g.gradient, g.start, g.end, g.ellipsoideWidth) = (sunset, new(0, 6, 0), new(6, 6, 0), 1.6f));
        // Both ends of this gradient have an alpha of 0, so adding it brings in colour but no
        // opacity.
        Show<VertexColorGradient>(3,
            g => (g.mode, g.gradient, g.start, g.end, g.ellipsoideWidth) =
                (VertexColorGradient.eModeType.Add, Gradient.Between(Color.Clear, Color.Hex("#ffd04a00")), new(0, 6, 0), new(5, 6, 0), 1));
        Show<MeshAlphaModifier>(4, m => (m.start, m.end, m.contrast) = (new(0, 1, 0), new(0, 8, 0), 1.4f));
        Show<AlphaModifierV3>(5, m => (m.uniDirectionnal, m.distanceBlendAlpha) = (true, 8));
        Show<AlphaModifier>(8, m =>
        {
            (m.uniDirectionnal, m.distanceBlendAlpha) = (true, 8);
            m.Object.With<MeshBuilder>(b => b.color = Color.White.WithAlpha(0.6f));      // only here because `AlphaModifier` reads its colour
        });
        Show<VertexColorModifier>(7, m => (m.colorAdd, m.colorMul) = (new(0.2f, 0, 0, 0), Color.Hex("#80c0ff")));
        Show<ColorNoiseModifier>(6, n => (n.min, n.max, n.seed) = (0.4f, 1.5f, 3));
        // Has to come after the last `Show`, since the spreads copy the lists as they are now.
        AddSwitchBell(x + 8, [.. painted], [.. plain]);

        // The grid is split 12 by 12 because effects that work on vertices need points inside the
        // sign, not just at its corners.
        static void Fine(MeshCreator_ProceduralGrid grid) => (grid.sprite, grid.resolutionX, grid.resolutionY) = (Drawings.Art(art), 12, 12);
    }

    void Clouds()
    {
        float x = Station(86, "Clouds", "ring for their shape");
        // The bare dome has the same spot and the same 12 and 5 as the cloud below, so that it
        // fits the cloud's outline when the bell swaps them. Keep these numbers alike.
        var shape = At("Shape", x + 26, 18, 0.5f).With<MeshRenderer>().With<MeshCreator_FromMeshParameter>(m => m.meshLinked = Cloud.Dome(12, 5))
            .With<MeshBuilderV3>(b => (b.meshBuilderGenericParameters.material, b.myColor) = (new("Sprite") { Name = "Plain" }, Color.Hex("#ffd9b0")));
        var cloud = Cloud.At(x + 26, 18, 0.4f, 12, 5);
        // Not given to the bell, so this larger cloud stays as it is.
        Cloud.At(x + 62, 21, 0.4f, 15, 6);
        AddSwitchBell(x + 10, [cloud], shape);
    }

    // Two ponds: the first mirrors what is above it, the second is plain water.
    void Pond()
    {
        const float deep = 4, bank = 3, width = 34;
        float x = Station(110, "Still water", "the second is plain");
        GrowTree(x + 12, 0);
        foreach (var (from, mirrors) in new[] { (x + 18, true), (x + 64, false) })
        {
            // Digs a pit with sloping banks into the current stretch of ground. The first goes
            // from (x + 18, 0) down to (x + 21, -4), along to (x + 49, -4) and up to (x + 52, 0).
            // The points extend one running line, so they must be added from left to right.
            land[^1].AddRange([(from, 0), (from + bank, -deep), (from + width - bank, -deep), (from + width, 0)]);
            // Made inside the loop, so that the two ponds share no material and a change to one
            // can't show in the other.
            var water = new Material("Mirror") { Name = "Water", Color = Color.Hex("#4656a866") };
            // The surface lies at y -1, where the pit is 32.5 wide, so a sheet of 33 reaches
            // slightly into both banks. The last argument is 2 × 3 × 3 / 4 = 4.5, which is how
            // much the pit narrows from there to its bottom, 28 wide.
            var pond = At("Pond", from + width / 2, -1, -0.7f)
                .With<MeshRenderer>(m =>
                    (m.SharedMesh, m.SharedMaterial, m.color) =
                        (Cloud.Sheet(width - 1, deep, 2 * bank * (deep - 1) / deep), water, Color.White.WithAlpha(0.8f)))
                .With<MirrorSurfaceSetup>();
            if (mirrors) pond.With<MirrorMaterial>();
        }
    }

    // Two heroes who kick all day: only the first one's limbs are smeared.
    void FastLimbs()
    {
        float x = Station(70, "Fast limbs", "ring to see him plain");
        SceneObject Kicker(float at) => Actor(at, "Stand4");
        var fast = Kicker(x + 24).Add<MotionBlur>(blur =>
        {
            blur.velocityMultiplier = 0.35f;
            blur.boneChainsToBlur = [Limb("shin", "foot"), Limb("thigh", "shin"), Limb("arm-lower", "hand")];
        });
        Kicker(x + 46);
        // Only the blur is handed over, so the hero keeps kicking when it is off.
        AddSwitchBell(x + 10, [fast]);

        static BoneChain Limb(string from, string to) => new() { ChainName = from, boneNames = [from, to], witdh = 1.6f, blendOffset = 1.6f };
    }

    /// Rasko with a full skeleton, repeating one motion.
    static SceneObject Actor(float x, string motion)
    {
        var skeleton = Puppets.Characters.SkeletonOf("Rasko");
        // The whole skeleton is drawn with the texture of its first attachment, so the first skin
        // must have at least one.
        var skin = new Material("Sprite") { Name = "Skin", Texture = Drawings.Art(skeleton.skins[0].attachments[0].art).texture };
        // A copy, because `loops` is set on it next, and the skeleton's own clip must not change
        // for others who play it.
        var clip = EngineObject.Copy(skeleton.FindClip(motion));
        clip.loops = true;
        // Returns the child that carries the renderers, not the root, so that callers add effects
        // such as `MotionBlur` right beside them.
        return At(motion, x, 0, 0.3f)
            .Child("Looks", o => o.With<MeshRenderer>(m => m.SharedMaterial = skin).With<SkeletonRenderer>(s => s.skeleton = skeleton)
                .With<ClipPlayer>(p => p.clip = clip)).Transform.Find("Looks").Object;
    }

    void NearLights()
    {
        float x = Station(70, "Fireflowers", "they feel you come");
        SpriteRenderer Flower(float at) => At("Flower", at, 9, 0.4f).Drawn("orchard/things/lantern").Get<SpriteRenderer>();
        Flower(x + 14);
        var flower = Flower(x + 40);
        // Centred below the flower and given this one renderer only, so the flower at x + 14 keeps
        // its colour.
        At("Near", x + 40, 5).OnLayer(Layers.LevelDesign).With<CircleCollider>().With<AnimateColorByDistance>(near =>
        {
            (near.main, near.blend, near.spriteRenderers) = (3, 16, [flower]);
            near.gradient = Gradient.Between(Color.Hex("#4a3a7a"), Color.White);
            near.always = true;
        });
    }

    void Veils()
    {
        float x = Station(70, "Thicket", "it lets you be seen");
        // Three canopies at -4, 0 and 4 from the middle. The middle one is flipped, so that
        // neighbours don't look alike.
        SpriteRenderer[] Thicket(float at) =>
            [.. Enumerable.Range(-1, 3).Select(i => front.Put("trees/canopy", X(at + 4 * i), Y(4.5f), 0.36f, flip: i == 0).Get<SpriteRenderer>())];
        Thicket(x + 16);
        var leaves = Thicket(x + 44);
        // The zone is 18 wide around x + 44, and the canopies stand at x + 40 to x + 48, so it
        // reaches past them on both sides. Only `leaves` is faded; the first thicket stays.
        Zone("Thicket", x + 44, 5, 18, 12)
            .With<AnimateColorByTrigger>(veil => (veil.spriteRenderers, veil.alphaAnimationSpeed, veil.always) = (leaves, 3, true));
    }

    void Rubble()
    {
        float x = Station(70, "Rubble", "ring to calm it");
        SceneObject Heap(float at)
        {
            var heap = At("Heap", at, 0);
            // The stones land at x -5, -1.6, 1.8 and 5.2, and at y 2, 4.5, 2 and 4.5. Steps of 3.4
            // exceed the 3 units of a stone's collider, so none overlap at the start.
            for (int i = 0; i < 4; i++)
                heap.Child("Stone", o => o.At(i * 3.4f - 5, 2 + i % 2 * 2.5f).OnLayer(Layers.SecondaryGround).Drawn("orchard/things/crate")
                    .With<CircleCollider>(c => c.radius = 1.5f).With<RigidBody>(b => (b.Mass, b.GravityScale) = (1, 6)).With<AnimateCollapse>());
            return heap;
        }
        Heap(x + 24);
        // Stones in both heaps have `AnimateCollapse`, but just this heap has the manager, and the
        // bell switches that manager alone.
        AddSwitchBell(x + 10,
            [Heap(x + 50)
                .Add<AnimateCollapseManager>(m => (m.bounceProbabilityPerSecond, m.bouncePower, m.torquePower) = (0.0006f, new(900, 1500), 400))]);
    }

    // One sign is cut off at a line. Two others share a material, so both are cut off at the same line, which rises.
    void CutOff()
    {
        float x = Station(80, "Cut off", "ring: two grow");
        SceneObject Sign(float at) => At("Sign", at, 3, 0.4f).Drawn("orchard/things/sign");
        Sign(x + 22);
        var line = At("Line", x + 36, 8);
        Sign(x + 36).With<ClippingMatSetting>(c => c.clipping = line.Transform);
        var skin = new Material("Clipped") { Name = "Growing" };
        // Starts at the height that "Down" returns to, so that the first ring raises the line from
        // its lowest place. If you change one 5, change the other. `World` turns the station's
        // height into the one that the material uses.
        skin.Set("_yClip", World(0, 5).Y);
        foreach (float at in new[] { x + 50, x + 62 }) Sign(at).Tuned<SpriteRenderer>(s => s.SharedMaterial = skin);
        // Writes to the shared material rather than to a sign, which is why one move serves both
        // signs.
        SceneObject Moves(string name, float to) => Place(name)
            .With<ChangeSharedMaterialValue>(c =>
                (c.sharedMaterial, c.paramName, c.desiredValue, c.timeToGoToValue) = (skin, "_yClip", World(0, to).Y, 1.5f));
        When(Bell(x + 10)).Tuned(s => s.toggle = true).Then(Moves("Up", 14).SwitchedOn()).ThenOff(Moves("Down", 5).SwitchedOn());
    }

    void HotAir()
    {
        float x = Station(60, "Hot air", "it bends the view");
        back.Put("things/sign", X(x + 14), Y(3));
        back.Put("things/sign", X(x + 36), Y(3));
        var air = new Material("Shimmer") { Name = "Hot air" };
        // With a rate of 0 and a single burst, there is one particle that doesn't travel. Its
        // lifetime equals the duration of 2, so it lasts for the whole cycle. `FadeNormalValue`
        // gets the same `air`, so what it sets reaches the particle.
        At("Hot air", x + 36, 8, -0.4f).With<ParticleSystem>(p =>
        {
            (p.duration, p.rate, p.bursts, p.lifetime, p.startSpeed) = (2, 0, [new(0, 1)], 2, 0);
            (p.startSize, p.sprites, p.SharedMaterial) = (16, [Drawings.Art("orchard/things/glow")], air);
        }).With<FadeNormalValue>(f => (f.mat, f.distorsion) = (air, 0.012f));
    }

    void Clockwork()
    {
        float x = Station(50, "Sweep", "round and round");
        void Round(float at, Action<AnimateImageMaterialParamDuringTime> turn)
        {
            // Each image has its own material, so that the turning one doesn't drag the still one
            // along.
            var sweep = new Material("Sweep") { Name = "Sweep" };
            sweep.Set("_UVoffsetX", 0.7f);
            var image = At("Sweep", at, 9, 0.3f).With<CanvasRect>(r => r.Size = new(9, 9))
                .Add<Image>(i => (i.SharedMaterial, i.color) = (sweep, Color.Hex("#ffe07a")));
            // `turn` is written before the image exists, so `toAnimate` is filled in afterwards.
            // With null, the image stays at the offset of 0.7.
            if (turn is not null)
                image.Object.With<AnimateImageMaterialParamDuringTime>(turn).Tuned<AnimateImageMaterialParamDuringTime>(a => a.toAnimate = image);
        }
        Round(x + 14, null);
        Round(x + 32, a => (a.paramName, a.periodTime, a.valueDuringTime) = ("_UVoffsetX", 1.5f, Curve.Line(0, 0, 1, 1.45f)));
    }
}
