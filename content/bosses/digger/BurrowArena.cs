using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The Old Digger's bedroom: two beams that he can't reach, and a springy mushroom under each.
public sealed partial class BurrowArena() : BossArena("Digger")
{
    const string ArtWorld = "burrow";
    const float BeamHeight = 28;                    // units over the ground
    const int RockPlaceCount = 8;                   // number of places at which rocks may fall
    const float Hidden = 7;                         // units from the middle: his night light lies there, under the bed

    /// What wakes the Digger. If null, he wakes when heroes come in.
    public SwitchCondition wakeCondition;

    /// On once the Digger has his light again, and sleeps.
    public ToggleActivable DiggerSleeps { get; private set; }

    /// The scenery of the Digger's room, with its mushrooms and beams.
    public readonly List<SceneObject> furniture = [];

    public override string Music => "Digger";
    protected override GroundKit Kit => GroundKit.Roots;

    protected override void Distance()
    {
        var wall = new Plane("Wall", 60, world: ArtWorld);
        foreach (int side in new[] { -1, 0, 1 }) wall.Put("wall", side * 1920, 0, size: 1.0f);
    }

    protected override bool IsDeadEnd => wakeCondition != null;

    protected override SwitchCondition HeroesEntered() => wakeCondition == null ? base.HeroesEntered() : wakeCondition;

    protected override void Furnish()
    {
        int before = Scenes.Active.Roots.Count;
        if (wakeCondition != null) Distance();          // `wakeCondition` is set only in a level. The level's background doesn't suit the room, so the room gets its own
        BuildRoom();
        // the mushrooms throw cornered heroes up to the beams, and never off screen
        BouncingPlatform Cap(int side) => Put(Boughs.SpringyCap(), side * (Half - 8.5f)).Get<BouncingPlatform>()
            .Tuned(b => (b.tolerance, b.canMaxJumpAfterBump) = (-1, -1));
        Rafter[] rafters = [Beam(-40, 1, Cap(-1)), Beam(40, -1, Cap(1))];
        furniture.AddRange(Scenes.Active.Roots.Skip(before));

        // walls just inside the edges of the screen: the boss can't chase heroes past them, so cornered heroes stay on screen
        foreach (int side in new[] { -1, 1 }) DuringFight.Then(Solid("Side", side * (Half - 4.5f), 9, 1, 18).SwitchedOn());

        var digger = Put(Creatures.Make(nameof(Digger)), 12);
        digger.Get<ShakeDownStateHolder>().rafters = rafters;
        digger.GetBelow<ShakesTheRoof>().shakenThings =
            [At("Quake", 0).Add<ShakeCamActivable>(), Place("Pads")
                .Add<VibrationActivable>(v =>
                    (v.references, v.duration, v.vibrationValue) = ([Place("Heroes").Add<PlayersReference>()], 0.8f, 0.6f))];
        digger.GetBelow<ShakesTheRoof>().roof = At("Roof", 0).Add<SpawnGameObjectRandomActivable>(s =>
            (s.triggerOnlyOnce, s.toSpawn, s.whereToSpawn) =
                (true, [.. Enumerable.Range(1, 3).Select(Rock)],
                    [.. Enumerable.Range(0, RockPlaceCount).Select(i => At("Place", -42 + 84f * i / (RockPlaceCount - 1)).Transform)]));

        Fight.opening = OpeningScene(isKnown: wakeCondition != null);
        DiggerSleeps = Place("He sleeps").Add<ToggleActivable>();
        var found = When().Then(EndingScene(digger)).Then(DiggerSleeps, after: EndingTime + 0.4f, stays: true).Then(Fight.afterLastScene, stays: true);
        Fight.afterLastScene = null;
        var asks = Hints.Show(Hints.Bed).Tuned(a => a.duration = 0);
        Won.Then(UnderTheBed(found), after: 2.4f, stays: true).Then(asks, after: 2.4f, stays: true);
        found.ThenOff(asks, stays: true);
        GateSwitch = found;                             // the gates stay shut until the heroes have found the night light: all of them must stay, and press a button to find it

        AddStep(digger);
        digger.Tuned<HealthManager>(h => h.twoPlayersLifeFactor = h.threePlayersLifeFactor = h.fourPlayersLifeFactor = 4 / 3f);     // more life for teams only: a lone player takes long enough
        AddStep(life: 0.667f, layers: 1, kept: true, comes: Hearts());
        AddStep(life: 0.334f, layers: 2, kept: true, comes: Hearts());
    }

    // All heroes reach for the night light. They have all the time they want, and each press counts.
    static Activable UnderTheBed(Activable found)
    {
        const int reaches = 2;                      // for each player
        return Place("Under the bed").Add<InputNeededFromEveryOneActivable>(a =>
        {
            (a.actionNeeded, a.maxTimeToReact, a.positionGraphic) = (ActionId.Grab, float.MaxValue, At("Glimmer", Hidden, 9).Transform);
            a.numberOfInputDependingOnPlayerCount.onePlayerInputsNeeded = reaches;
            a.CopyAll();
            a.toActivateIfSuccess = [found];
        });
    }

    // Builds the room from back to front. The heights come from a painting with a lower floor.
    // `down` makes up for that: being below 0, it moves things at the back wall up a little.
    static void BuildRoom()
    {
        const float down = Horizon - 866;
        var back = new Plane("Back of the room", 12, world: ArtWorld);
        back.AddMist("#2a6a86", 300, 900, 0.2f, 0.34f);
        back.Put("crystals", 690, 872 + down, 0.7f);
        back.Put("picture", 1080, 400 + down, 0.7f, angle: 5);
        back.Put("bed", 1110, 804 + down, 0.85f);
        back.Put("mushrooms", 320, 872 + down, 0.7f);
        var roots = new Plane("Hanging roots", 6, world: ArtWorld);
        roots.AddMist("#1f3a6a", 0, 900, 0.2f, 0.1f);
        roots.Put("root", 650, 90, 0.7f);
        roots.Put("root", 1240, 60, 0.6f, flip: true);
        const float drawn = 64, wide = 2110, high = 1000;          // pixels: size of the drawing; width and height to which it is stretched, enough for a tall window
        new Plane("Earth over the room", 4.3f).Put("sky/sheet", 960, 10 - high / 2, 1)
            .Tuned<SpriteRenderer>(s => s.color = Color.Hex("#1c2558")).Transform.LocalScale *= new Vector3(wide / drawn, high / drawn, 1);
        var roof = new Plane("Roof of the room", 4, world: ArtWorld);
        roof.Put("roof", 960, 0, 1);
        var lamps = new Plane("Lamps", 2.9f, atPlay: true, world: ArtWorld);
        foreach (int side in new[] { -1, 1 })
        {
            lamps.Put("lamp", X(side * 33), 292, 0.6f);
            lamps.Put("lamp-glow", X(side * 33), 370, 0.8f, alpha: 0.8f);
        }
        var before = new Plane("Before the room", -12, world: ArtWorld);
        before.Put("front-rock", 80, 1110, 0.8f);
        before.Put("front-rock", 1850, 1120, 0.8f, flip: true);
    }

    // The post stands under the beam's middle; the Digger shakes it from the side that faces the middle of the room.
    static Rafter Beam(float x, int inward, BouncingPlatform cap)
    {
        const float width = 17;
        var post = new Plane("Post", 1.6f, atPlay: true, world: ArtWorld).Put("prop", X(x), Y(0), 0.87f, flip: inward < 0);
        return Shelf("Beam", x, BeamHeight, width)
            .Add<Rafter>(r =>
                (r.width, r.post, r.visual, r.sound, r.soundEnd, r.spring) =
                    (width, At("Foot of the post", x + 10 * inward).Transform, post.Transform, "Bough_Tip", "Bough_Rest", cap));
    }

    static readonly float[] rockSizes = [1.5f, 1.9f, 1.2f];      // sizes: even the smallest is easy to see

    static SceneObject Rock(int kind)
    {
        var rock = Template("Rockfall").With<FallingRock>();
        var mark = new SceneObject("Mark", rock.Transform).At(0, 0.2f, -0.5f).Child("Ring", o => o.Scaled(1.25f, 1.6f).Drawn(ArtWorld + "/mark"))
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Warn", 0.4f, true).Scale("Ring", (0, 1.25f, 1.6f), (0.2f, 1.5f, 1.9f), (0.4f, 1.25f, 1.6f)));
        var dust = new SceneObject("Dust", mark.Transform).At(0, 46, 0.1f).With<ParticleSystem>(p =>
        {
            (p.inWorldSpace, p.rate, p.sprites) = (true, 26, [Drawings.Art("effects/dust-1")]);
            (p.startSpeed, p.gravity) = (0, new(0, -60, 0));
            (p.lifetime, p.startSize, p.startAngle, p.radius) = (new(0.8f, 1.1f), new(0.7f, 1.6f), new(0, 360), 1.8f);
        });
        var stone = Props.Rock($"{ArtWorld}/rock-{kind}", rockSizes[kind - 1]);
        stone.Transform.SetParent(rock.Transform);
        var edge = new SceneObject("Edge", stone.Transform).OnLayer(Layers.DamageToPlayer).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (2.2f, true))
            .With<DamageTrigger>(t =>
                (t.layers, t.damage, t.forceApplied, t.forceDependsOnDir) = (LayerMask.Of(Layers.PlayerDamageReceiver), 10, new(260, 0), true))
            .Child("Wind", o => o.At(0, 1, 0.1f).Scaled(1.3f, 0.7f).Drawn(ArtWorld + "/fall"));
        return rock.Tuned<FallingRock>(f =>
        {
            (f.landingMark, f.rock, f.damageZone) = (mark, stone.Get<RigidBody>(), edge);
            (f.crumbleFx, f.fallSound, f.landSound) = (FoeEffects.RockBreak, "Rock_Warning", "Rock_Land");
        });
    }
}
