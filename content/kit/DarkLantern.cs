using Tavik.Visual;

namespace Brondelix.Content;

/// A lantern that any blow or thrown thing lights: `When(lantern.IsLit).Then(gate)`. Its place is that of its middle, in level coordinates, as in `LevelPart`.
/// Without `burns`, the lantern burns for good.
/// `burns` lists seconds: first for one hero, then for two, and so on. The last number is also for larger teams.
public sealed class DarkLantern
{
    const float Size = 0.95f, MiddleY = -2.7f;      // scale of the drawings; units from the lantern's top
    const float PostHeight = 5.5f;                  // units from the ground to its middle
    const float GlowDepth = 0.55f;                  // units: the glow is farther back than the light behind each hero, or it would wash out that light
    const float GutterTime = 2;                     // seconds of flickering before it goes out

    /// The object's place is the lantern's top, where it hangs.
    public SceneObject Object { get; }

    public SwitchCondition IsLit { get; }

    /// Activated while the lantern burns.
    public ClipActivable Light { get; }

    /// Pulses at each blow.
    public SwitchCondition Struck { get; }

    /// Once activated, the lantern burns for good.
    public ToggleActivable BurnForGood { get; }

    /// A lantern on a rope; the rope's length is in units.
    public static DarkLantern OnRope(float x, float y, float rope = 0, params float[] burns)
    {
        var lantern = new DarkLantern(x, y, burns);
        lantern.Object.Child("Cord", o => o.At(0, -0.1f).Scaled(0.5f, 1).Rope(rope));
        return lantern;
    }

    public static DarkLantern OnPost(float x, float ground, params float[] burns)
    {
        var lantern = new DarkLantern(x, ground + PostHeight, burns);
        lantern.Object.Child("Post", o => o.At(-2.6f, MiddleY - PostHeight - 0.2f, 0.4f).Scaled(0.82f, 0.82f).Drawn("souls/post"));
        return lantern;
    }

    DarkLantern(float x, float y, float[] burns)
    {
        Object = LevelPart.Put(MakeTemplate(), x, y - MiddleY);
        Struck = Object.Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
        BurnForGood = Object.Add<ToggleActivable>();
        ToggleActivable[] flames = [BurnForGood];
        if (burns is []) When(Struck).Then(BurnForGood);
        else flames = [BurnForGood, BurnTimer(burns)];
        IsLit = Object.Add<ToggleActivableSwitchCondition>(c => (c.onlyOneIsOk, c.needToBeActivated) = (true, flames));
        When(IsLit).Then(Light = Object.WithOnOffClips(Lighting, "Lantern_Light", GoingOut, "Lantern_Out")).Then(Object.Add<LightLanternsAroundActivable>(), stays: true);
        When(Struck).Then(Object.Add<SpawnFxActivable>(f => (f.toSpawn, f.positionToSpawn) = (FightEffects.Knock, Object.Transform.Find("Spark"))));
    }

    ToggleActivable BurnTimer(float[] burns)
    {
        ToggleActivable burning = TimerAfter(Struck, burns), bright = TimerAfter(Struck, [.. burns.Select(seconds => MathF.Max(seconds - GutterTime, seconds / 2))]);
        var isLow = Object.Add<ToggleActivableSwitchCondition>(c => (c.needToBeActivated, c.needToBeDeactivated) = ([burning], [bright, BurnForGood]));
        When(isLow).Then(Object.Transform.Find("Husk").Object.WithOnOffClips(Guttering, "", Steady, ""));
        return burning;
    }

    static SceneObject MakeTemplate() => Template("DarkLantern").OnLayer(Layers.EnemyDamageReceiver)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(4, 7), new(0, MiddleY - 1), true))    // reaches down far enough for low thrusts
        .Child("Husk", husk => husk.At(0, 0, 0.3f).Scaled(Size, Size)
            .Child("Glow", o => o.At(0, MiddleY / Size, GlowDepth).Scaled(0, 0).Glows())
            .Child("Asleep", asleep => asleep.Drawn("finds/lantern-asleep").With<Sway>(s => (s.degrees, s.seconds) = (7, 2.2f)).With<RestsUnseen>()
                .Child("Halo", o => o.At(0, MiddleY / Size, 0.005f).Drawn("finds/lantern-halo").With<ClipPlayer>(p => p.clip = Breathing)))
            .Child("Yawning", o => o.Drawn("finds/lantern-yawning").Off())
            .Child("Awake", o => o.Drawn("finds/lantern-awake").Off()))
        .Child("Spark", o => o.At(0, MiddleY, -0.2f).Flare("spark", 5).Off());

    /// The slow pulse of the halo around things that players should hit.
    public static ObjectClip Breathing => new ObjectClip("Breathe", 1.6f, true).Scale("", (0, 0.85f, 0.85f), (0.8f, 1.1f, 1.1f), (1.6f, 0.85f, 0.85f));

    static ObjectClip Lighting => new ObjectClip("On", 1.6f)
        .Switch("Spark", (0, true), (0.4f, false)).Switch("Husk/Asleep", (0, false))
        .Switch("Husk/Yawning", (0, true), (1.1f, false)).Switch("Husk/Awake", (0, false), (1.1f, true))
        .Turn("Husk", (0, 0), (0.12f, 26), (0.42f, -16), (0.75f, 9), (1.15f, -4), (1.6f, 0))
        .Scale("Husk", (0, Size, Size), (0.08f, 1.25f * Size, 0.85f * Size), (0.7f, 0.92f * Size, 1.2f * Size), (1.1f, 1.1f * Size, 0.92f * Size),
            (1.35f, Size, Size))
        .Scale("Husk/Glow", (0, 0, 0), (0.15f, 3.2f, 3.2f), (0.7f, 2, 2));

    static ObjectClip GoingOut => new ObjectClip("Off", 0.4f)
        .Switch("Spark", (0, false)).Switch("Husk/Asleep", (0, true)).Switch("Husk/Yawning", (0, false)).Switch("Husk/Awake", (0, false))
        .Turn("Husk", (0, 0)).Scale("Husk", (0, Size, Size)).Scale("Husk/Glow", (0, 2, 2), (0.4f, 0, 0));

    static ObjectClip Guttering => new ObjectClip("On", 0.3f, true)
        .Tint("Awake", (0, Color.White), (0.15f, Color.Hex("#a8809a")), (0.3f, Color.White))
        .Tint("Glow", (0, Color.White), (0.15f, Color.White.WithAlpha(0.2f)), (0.3f, Color.White));

    static ObjectClip Steady => new ObjectClip("Off", 0.1f).Tint("Awake", (0, Color.White)).Tint("Glow", (0, Color.White));
}
