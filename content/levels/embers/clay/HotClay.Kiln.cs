using static Brondelix.Content.CameraMarks;

namespace Brondelix.Content;

// The great kiln, from its foot to its brim.
public sealed partial class HotClay
{
    const float ChimneyX = 759, BrimHeight = 187; // units: x of the chimney's middle, and the height to which the clay rises

    void KilnsFoot()
    {
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 700, 67);
        Thickets.Grow(700, 67, 0.8f);
        Heroes.HungryLantern(3, 716, 67);
        foreach (float x in new[] { 706f, 710, 723, 727, 731, 735 }) Put(GlowBuds.GlowBud(), x, 67);
        Put(Refills.Heart(), 712, 73);
        Bomber(738, 93, watch: 674);
        Put(Sparks.Vent(), 738, 67);
        pips.Arc(2, (702, 75), (706, 77)).Large(733, 84).Web(722, 73);
    }

    // Beside each ledge, heroes cool a column of clay until it is stone, and climb on it to the next ledge.
    // The clay at the bottom starts to rise once a hero has reached the first ledge.
    void UpTheKiln()
    {
        const float half = 15, first = 81, storey = 28;
        float left = ChimneyX - half;
        FourthWorld.GlazedWall(KilnWallX, 67, RoofHeight);
        Solid("Chimney", left - 2.5f, 149, 5, 140).Tagged(GroundTags.NotWall);
        for (int i = 0; i < 4; i++)
        {
            float ledge = first + storey * i;
            Put(Template("KilnLedge").OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(10, 0.8f), new(0, -0.4f)))
                .With<PlatformEffector>(p => p.arc = 150).With<GroundFXInfo>(g => g.type = "Stone")
                .Child("Art", o => o.At(-5, 0, 0.4f).Drawn("clay/ledge")), left + 5, ledge);
            WaitingColumn(KilnWallX, ledge + 9, way: Columns.Left, stone: 5);
            pips.Arc(2, (left + 13, ledge + 5), (left + 18, ledge + 10)).Large(i % 2 == 0 ? left + 4 : KilnWallX - 5, ledge + (i % 2 == 0 ? 8 : 22));
        }
        Hints.Remind(Reached(Zone("On the second ledge", ChimneyX, first + storey + 10, 2 * half, 20)), Hints.Blow,
            Zone("Under the first ledges", ChimneyX, 67 + storey / 2, 2 * half, storey + 10));
        pips.Large(ChimneyX, 116).Large(ChimneyX, 172);
        ClayRises(half);
        CracksInTheWall(half);
        KilnCamera(half);
    }

    // Sparks pop out of a crack in the wall above heroes who climb.
    static void CracksInTheWall(float half)
    {
        foreach (float y in new[] { 120f, 160 })
        {
            var pops = Place("Pops").Add<SpawnFxActivable>(f => (f.toSpawn, f.positionToSpawn) = (PickupEffects.Spark, At("Crack", ChimneyX, y).Transform));
            When(AnybodyIn(Zone("Under a crack", ChimneyX, y - 14, 2 * half, 6))).Then(pops);
        }
    }

    // The camera stays in the middle of the chimney, and shows both the clay below and the next ledge. A hero who gets off screen is soon beside a friend again.
    static void KilnCamera(float half)
    {
        const float eyes = 5;                       // units over the heroes' feet
        var rail = Rail((ChimneyX, 78), (ChimneyX, RoofHeight + 12)).Tuned(r => (r.coordinateCheck, r.offset) = (RailCamera.Coordinate.y, new(0, eyes)));
        var fetches = Place("Fetches soon")
            .Add<ChangeCameraParametersActivable>(c => (c.changeCameraKillOrTeleportPlayerOffCam, c.timeToKillPlayerOffCam) = (true, 0.8f));
        When(AnybodyIn(Zone("Up the kiln", ChimneyX, (79 + BrimHeight) / 2, 2 * half, BrimHeight - 79))).Then(rail).Then(fetches);
    }

    // The clay chases the heroes up the chimney. At the brim it stops hurting them: it sees the stars for the first time, and forgets everybody.
    static void ClayRises(float half)
    {
        const float asleep = 61, deep = 150, drowns = 16;       // units: height of the sleeping clay; its depth; depth that kills, which nobody reaches unless a block over his head holds him down
        var clay = At("Rising clay", ChimneyX, asleep).With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true))
            .Child("Heat", o => o.Stings(new(2 * half, 3), new(0, -1.5f), damage: 10, force: default)
                .Tuned<DamageTrigger>(t => (t.targetType, t.overrideHitFx) = (DamageTrigger.TargetType.Players, ClayEffects.HotTrousers))
                // throws heroes up to the next ledge, but not up the whole chimney
                .ThrowsUp([new(-half, -BrimHeight + 68), new(half, -BrimHeight + 68), new(half, 0), new(-half, 0)], strength: 640))
            .Child("Depth", o => o.At(0, -(drowns + deep) / 2).OnLayer(Layers.LevelDesign)
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(2 * half, deep - drowns), true))
                .With<DamageTrigger>(d => (d.killInstantly, d.layers, d.cooldown) = (true, LayerMask.Of(Layers.Player), 0)))
            .Child("Face", face => face.At(0, 0, 0.74f).Child("Awake", o => o.Scaled(1.1f, 1.1f).Drawn("clay/growl"))
                .Child("Growl", o => o.Off().With<SoundOnEnable>(s => s.sound = "Clay_Break")));
        var surface = new Plane("Rising clay", 0.78f, true, FourthWorld.World);
        foreach (var part in new[] { surface.Fill("ground/fill", surface.Area($"M{X(ChimneyX - half)} {Y(asleep - 6)}H{X(ChimneyX + half)}V{Y(asleep - deep)}H{X(ChimneyX - half)}Z"), own: ClayBeds.Molten),
            surface.Band("things/clay-pool", $"M{X(ChimneyX - half)} {Y(asleep)}H{X(ChimneyX + half)}", step: 100) }) part.Transform.SetParent(clay.Transform);
        var growling = new ObjectClip("Growls", 1.6f, true).Switch("Growl", (0, true))
            .Scale("Awake", (0, 1, 0.4f), (0.4f, 1.1f, 1.15f), (0.8f, 1.1f, 0.9f), (1.2f, 1.1f, 1.15f), (1.6f, 1.1f, 0.9f));
        var rising = new ObjectClip("Rises", 1.6f, true).Scale("Awake", (0, 1.1f, 1), (0.8f, 1.05f, 1.35f), (1.6f, 1.1f, 1));
        var content = new ObjectClip("Gazes", 4, true).Scale("Awake", (0, 1.2f, 0.8f), (2, 1.1f, 1.2f), (4, 1.2f, 0.8f));
        clay.Transform.Find("Face").Object.With<ClipPlayer>(p => (p.clips, p.autoplay) = ([growling, rising, content], false));
        clay.With<RisingClay>(r =>
        {
            (r.wakeHeight, r.end, r.halfWidth) = (World(0, 80).Y, World(0, BrimHeight).Y, half);
            (r.speed, r.followDistance) = (4.2f, 19); // if a hero stays on a ledge, the clay reaches him within five seconds
            (r.face, r.growling, r.rising) = (r.Transform.Find("Face").Get<ClipPlayer>(), growling.Name, rising.Name);
            r.heat = r.Transform.Find("Heat").Get<DamageTrigger>();
            (r.content, r.growlSound, r.endSound) = (content.Name, "Clay_Break", "Mint_Wave");
        });
    }
}
