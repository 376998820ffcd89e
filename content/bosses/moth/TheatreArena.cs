using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The Lamp Moth's own stage: two balconies for heroes only, a torch on each side, and a full house.
public sealed partial class TheatreArena() : BossArena("Moth")
{
    const string ArtWorld = "theatre";
    const float BowMarkSpacing = 10, PaintedDoubleSpacing = 12; // units between his bowing marks; units between painted doubles. No mark or double is near a torch: heroes must leave it to hit him
    const float MaxEmergeX = 36;                    // units from the middle of the stage: the Moth never bursts up through the boards farther out
    const float HallViewMargin = 12;                // units left of the stage at which heroes already see the hall. On the right they don't see it yet: there, they climb up behind the stage
    const float HotSpotTime = 8;                    // seconds for which the hot spot, a burning beam, stays on

    public override string Music => "Moth";
    public override Sounding.Recording AmbientSound => new Sounding.BehindTheScenery();
    protected override GroundKit Kit => GroundKit.Embers with { Plants = [] };          // nothing grows on a stage

    /// Heroes may enter from either side: one who starts at a later act can come from the right.
    protected override SwitchCondition HeroesEntered() => Reached(Zone("Entrance", 0, (Ceiling ?? ZoneHeight) / 2, -2 * EntranceX, Ceiling ?? ZoneHeight));

    protected override void Distance()
    {
        var sky = new Plane("Sky", 120, world: ArtWorld);
        foreach (int side in new[] { -1, 0, 1 }) sky.Put("sky", side * 1920, 0, 1);
        sky.Put("moon", 790, 430, 1);
        sky.Put("clouds", 0, 0, 1);
        var garden = new Plane("Garden", 60, world: ArtWorld);
        foreach (float x in new[] { 120f, -1800 }) garden.Put("garden", x, 240, 1);
    }

    protected override void Furnish()
    {
        hall = Theatre();
        if (Ceiling is { } high)
        {
            Backdrop();
            var plays = Place("He plays").Add<ToggleActivable>();
            DuringFight.Then(plays);
            WhenAny(AnybodyIn(Zone("Sees the hall", -HallViewMargin / 2, high / 2, 2 * Half + HallViewMargin, high)), plays.IsOn()).Then(hall.SwitchedOn()); // players below mustn't see the hall
        }
        foreach (int side in new[] { -1, 1 }) PlaceBalcony(side);
        for (int i = -3; i <= 3; i++) At("Mark", i * BowMarkSpacing).With<TeleportMark>();

        var moth = Put(Creatures.Make(nameof(Moth)), 12);
        At("In view", 0).Add<StaysInView>(v => (v.fight, v.halfWidth) = (Fight, MaxEmergeX));
        moth.GetBelow<CallsHands>().stage = At("Middle of the stage", 0).Transform;
        var doubles = moth.Get<Doubles>();
        var painted = new Plane("Pictures", 0.6f);
        doubles.hatFliesAfter = Moth.HatWindUp;
        (doubles.spots, doubles.paintedDoubles) = ([.. Enumerable.Range(-3, 7).Select(i => At("Pose", i * PaintedDoubleSpacing).Transform)], [.. Enumerable.Range(0, 5).Select(_ => PaintedDouble(painted))]);
        // Only heroes' blows light these torches: the Moth's hat must not light them when it flies past.
        foreach (int side in new[] { -1, 1 })
            Torch.At(side * TorchX, 0, FoeEffects.TorchRing).Object.Get<CollisionSwitchCondition>().options.layers =
                LayerMask.Of(Layers.PlayerFightCollider);
        moth.GetBelow<CallsHands>().lighting = HotSpot();
        ThrowTomatoes();

        (Fight.opening, Fight.musicEvent) = (EmptyHall(), "Music_Moth");
        Won.Then(At("Silence", 0).With<SoundOnEnable>(s => s.sound = "Music_Moth_Beaten").SwitchedOn());
        var asks = Hints.Show(Hints.Clap).Tuned(a => a.duration = 0);
        Won.Then(RealApplause(moth), after: 2.4f).Then(Applause(asks), after: ClapDelay).Then(asks);
        Applauded.Then(Fight.afterLastScene, after: 1);
        Fight.afterLastScene = null;

        var interval = Interval();
        AddStep(moth);
        moth.Tuned<HealthManager>(h => h.twoPlayersLifeFactor = h.threePlayersLifeFactor = h.fourPlayersLifeFactor = 4 / 3f);        // more life for teams only: a lone player takes long enough
        AddStep(life: 0.667f, layers: 1, kept: true).beforeEnter = interval;
        AddStep(life: 0.334f, layers: 2, kept: true).beforeEnter = interval;
    }

    SceneObject hall;                               // footlights and audience

    // Returns what lies in front of the stage, audience included.
    static SceneObject Theatre()
    {
        const float down = Horizon - 870;
        var hall = At("Hall", 0);
        var lanterns = new Plane("Lanterns", 12, world: ArtWorld);
        foreach (var (name, x, y, size) in new[] { ("lantern-1", 420f, 265f, 0.62f), ("lantern-3", 1250, 225, 0.56f), ("lantern-4", 1470, 195, 0.62f) })
        {
            lanterns.Put("lantern-glow", x, y + 60, 0.7f, alpha: 0.8f);
            lanterns.Put(name, x, y, size);
        }
        var curtain = new Plane("Curtain", 5, world: ArtWorld);
        curtain.AddRimLight("#bfe8ff", 0.4f, -3, 3);
        curtain.Put("curtain", -40, 0, 0.95f);
        curtain.Put("curtain", 1960, 0, 0.95f, flip: true);
        curtain.Put("pelmet", 960, 0, 1);
        PutInHall(hall, new("Front", 0.37f, atPlay: true, world: ArtWorld)).Band("front", $"M{X(-Half)} {880 + down}H{X(Half)}", 0.75f);
        new Plane("Boards", 0.35f, atPlay: true, world: ArtWorld).Band("boards", $"M{X(-Half)} {870 + down}H{X(Half)}", 0.7f);
        var lights = PutInHall(hall, new("Footlights", -0.9f, atPlay: true, world: ArtWorld));
        foreach (float x in new[] { 520f, 960, 1400 })
        {
            lights.Put("footlight-glow", x, 880 + down, 0.8f, alpha: 0.7f);
            lights.Put("footlight", x, 900 + down, 0.6f);
        }
        PutInHall(hall, new("Audience", -8, world: ArtWorld)).Put("audience", 0, 1080, 1);
        return hall;
    }

    static Plane PutInHall(SceneObject hall, Plane row)
    {
        row.Root.Transform.SetParent(hall.Transform);
        return row;
    }

    // Indoors the garden behind the stage is painted on cloth.
    static void Backdrop()
    {
        var cloth = new Plane("Painted garden", 13, true, ArtWorld);
        cloth.Put("sky", -30, -30, 1.04f);
        cloth.Put("moon", 790, 430, 1);
        cloth.Put("clouds", 0, 0, 1);
        foreach (float x in new[] { 120f, -1800 }) cloth.Put("garden", x, 240, 1);
    }

    const float BalconyX = 35, BalconyHeight = 12, BalconyWidth = 14;      // units; each balcony reaches to the arena's edge, as no hero would fit into a gap there
    const float TorchX = 44;

    // Only heroes can stand on a balcony.
    static void PlaceBalcony(int side)
    {
        Shelf("Balcony", side * BalconyX, BalconyHeight, BalconyWidth).OnLayer(Layers.OnlyPlayerGround);
        PaintBalcony(side);
    }

    static void PaintBalcony(int side) =>
        new Plane("Balcony", 0.3f, true, "lamp").Put("balcony", X(side * BalconyX - BalconyWidth / 2), Y(BalconyHeight));

    // The painted doubles have no shadow, which gives the real one away.
    static Scannable PaintedDouble(Plane painted) => painted.PutCharacter(nameof(Moth), "Idle", 960, 850).Off()
        .Child("Hat", o => o.At(4, 12.5f, -0.1f).Plays(hatFlight).Child("Flies", hat => hat.Scaled(0.8f, 0.8f).Drawn("creatures/moth/hat")).Off())
        .Child("Sight", o => o.At(0, 10).OnLayer(Layers.LevelDesign).Tagged("ScanPower").With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(4, 16), true)))
        .Add<Scannable>(Moth.VanishInLight);

    [KeepOnReset]
    static readonly Clip hatFlight = new ObjectClip("Flies", 1.2f).Place("Flies", (0, 0, 0), (0.5f, 34, 0), (1.2f, 0, 2)).Turn("Flies", (0, 0), (1.2f, -1080));

    // Makes the hot spot, a swinging lamp whose beam burns heroes. Only the balconies give shade.
    static Switch HotSpot()
    {
        var lamp = Put(Beams.HotSpot(sweep: 34, near: 200), 0, 47);
        var shines = Place("Switch of the hot spot")
            .Add<EnableActivable>(e => e.references = [lamp.Get<ThrowLaser>().Tuned(t => t.raycastMask |= LayerMask.Of(Layers.OnlyPlayerGround))]);
        return When().Then(shines).ThenOff(shines, after: HotSpotTime);
    }
}
