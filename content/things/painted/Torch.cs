namespace Brondelix.Content;

/// A lamp on a stand. A blow makes it throw a ring of light, in which painted things become real.
/// `Torch.At(40, 0)` puts a torch into a level. Its foot stands at x = 40, y = 0.
public sealed class Torch
{
    const float LampHeight = 8.6f;                          // units
    const float Radius = 30, GrowTime = 1, FadeTime = 0.4f; // the ring of light: its radius in units; seconds in which it grows; seconds in which it fades
    const float GlowTime = 3;                               // seconds that the lamp stays lit; painted things stay real for the same time

    public SceneObject Object { get; }

    /// Pulses at a blow, unless the ring of light from the last blow is still growing.
    public SwitchCondition Struck { get; }

    /// When activated, the torch throws its ring of light. Only a blow also lights the lamp itself.
    public Activable Flare { get; }

    public static Torch At(float x, float ground) => new(x, ground, PickupEffects.LightRing);

    /// A torch that throws another kind of ring: `ring` is the name of that effect.
    public static Torch At(float x, float ground, string ring) => new(x, ground, ring);

    Torch(float x, float ground, string ring)
    {
        Object = LevelPart.Put(MakeTemplate(), x, ground);
        // While a ring of light is still growing, more blows don't make the torch throw another one.
        Struck = Object.Add<CollisionSwitchCondition>(c =>
            (c.options.layers, c.onlyActivateFirstTime, c.globalCooldown, c.cooldown) = (Hoards.BlowLayers, false, true, GrowTime));
        Flare = Object.Add<SpawnFxActivable>(f => (f.toSpawn, f.positionToSpawn) = (ring, Object.Transform.Find("Lamp")));
        When(Struck).Then(Flare);
        When(TimerAfter(Struck, GlowTime).IsOn()).Then(Object.WithOnOffClips(Lighting, "", GoingOut, ""));
    }

    static SceneObject MakeTemplate() => Template("Torch").OnLayer(Layers.EnemyDamageReceiver)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(4.4f, LampHeight + 2), new(0, LampHeight / 2 + 1), true))
        .Child("Stand", stand => stand.At(0, 0, 0.3f).Child("Asleep", o => o.Drawn("painted/torch")
            .Child("Halo", halo => halo.At(0, LampHeight, 0.005f).Scaled(1.1f, 1.1f)
                .Child("Light", light => light.Drawn("finds/lantern-halo").With<ClipPlayer>(p => p.clip = DarkLantern.Breathing))))
            .Child("Lit", o => o.Drawn("painted/torch-lit").Off()))
        .Child("Lamp", o => o.At(0, LampHeight, 0.2f));

    static ObjectClip Lighting => new ObjectClip("On", 0.5f).Switch("Stand/Asleep", (0, false)).Switch("Stand/Lit", (0, true))
        .Turn("Stand", (0, 0), (0.07f, 11), (0.2f, -7), (0.34f, 4), (0.5f, 0));
    static ObjectClip GoingOut => new ObjectClip("Off", 0.1f).Switch("Stand/Asleep", (0, true)).Switch("Stand/Lit", (0, false));

    /// The ring of light, as an effect.
    public static SceneObject MakeLightRing(string name, float radius = Radius)
    {
        var square = new Mesh { Name = name };
        Vector2[] corners = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];
        square.SetVertices([.. corners.Select(corner => (2 * corner - Vector2.One).WithZ(0))]);
        square.SetUv(corners);
        square.SetTriangles([0, 1, 2, 0, 2, 3]);
        square.FitBounds();
        return Template(name).OnLayer(Layers.LevelDesign).With<SoundOnEnable>(s => s.sound = "Torch_Flare")
            .With<RigidBody>(b => b.Kind = BodyKind.Kinematic).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1, true))
            .With<MeshRenderer>(m => (m.SharedMesh, m.SharedMaterial, m.order) = (square, new("LightRing") { Name = name, Color = Color.Hex("#ffe6a0") }, 4))
            .With<ScanCircle>(s =>
            {
                (s.meshRenderer, s.scanMask) = (s.Get<MeshRenderer>(), LayerMask.Of(Layers.LevelDesign));
                (s.minScale, s.maxScale, s.timeToScaleUp) = (1, radius, GrowTime);
                (s.fadeInTime, s.fadeOutTime) = (0.1f, FadeTime);
            });
    }
}
