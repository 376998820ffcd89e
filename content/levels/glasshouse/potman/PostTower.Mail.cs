namespace Brondelix.Content;

// Three shelves, and the tubes between them. Everything that comes out of a tube is stamped.
public sealed partial class PostTower
{
    const float ShelvesStartX = 17;             // x where the shelves begin
    const float FlapDelay = 11;                 // seconds from when heroes leave the first tube until the flap shuts

    static readonly Vector2 first = new(115, 4), firstTubeThrow = new(-16, 48);

    void PostOffice()
    {
        Put(PostTubes.Tube(firstTubeThrow), first.X, first.Y);
        ALetterGoesFirst();
        pips.Arc(4, (2, 0), (32, 0)).Large(84, 12);

        // the shelf for returned mail
        const float ledge = 40;
        Put(PostTubes.Tube(new(10, 44)), -54, 4);
        Boards.Lay(-44, -14, ledge, "post/mail-shelf");
        Put(Pickups.Key(2), -21, ledge + 5).BehindLeaves();
        Put(Pickups.Playbill(1), -32, ledge + 5).BehindLeaves();
    }

    // A letter in a hurry goes through the tube before the heroes, and comes out cross-eyed.
    static void ALetterGoesFirst()
    {
        const float stands = -8;                // units from the tube's mouth to the waiting letter
        Vector2 mouth = new(-stands, 4), exit = mouth + firstTubeThrow;
        var letter =
            Put(Template("Letter").Child("Waits", o => o.Drawn("glasshouse/post/letter").Sways(degrees: 5, seconds: 0.7f))
                .Child("Flies", o => o.Drawn("glasshouse/post/letter-flying").Off())
            .Child("Out", o => o.Drawn("glasshouse/post/letter-out").Off()), first.X + stands, 0);
        var post = new ObjectClip("On", 3.4f).Switch("Waits", (0, true), (0.5f, false)).Switch("Flies", (0, false), (0.5f, true), (1.9f, false))
            .Switch("Out", (0, false), (1.9f, true))
            .Place("Waits", (0, 0, 0), (0.12f, -0.6f, 0), (0.3f, 4, 5), (0.5f, mouth.X, mouth.Y))
            .Place("Flies", (0.5f, mouth.X, mouth.Y), (1.7f, exit.X, exit.Y), (1.9f, exit.X - 2, exit.Y + 5)).Turn("Flies", (0.5f, 20), (1.7f, 20), (1.9f, 90))
            .Place("Out", (1.9f, exit.X - 2, exit.Y + 5), (2.4f, exit.X - 9, FirstShelfHeight), (2.5f, exit.X - 9, FirstShelfHeight + 1.6f), (2.65f, exit.X - 10, FirstShelfHeight))
            .Turn("Out", (1.9f, 90), (2.4f, 360), (3.4f, 360));
        When(Reached(Zone("He comes to the tube", 74, 10, 6, 30))).Then(letter.WithOnOffClips(post, "Tube_Spit", new ObjectClip("Off", 0.1f), ""), stays: true);
    }

    void Shelves()
    {
        // The shelves begin with a pane of glass. It stops heroes who keep running after a tube has spat them out.
        foreach (float y in new[] { FirstShelfHeight, SecondShelfHeight }) Boards.Lay(ShelvesStartX, WallX - 1, y, "post/mail-shelf");
        Boards.Glass(ShelvesStartX, FirstShelfHeight - 4, BenchHeight + 60, width: 3);
        Put(PostTubes.Tube(new(18, 48)), 21.5f, FirstShelfHeight + 4);
        Put(PostTubes.Tube(new(15, 48)), 114, SecondShelfHeight + 4);
        AParcel();
        foreach (float x in new[] { 62f, 86 }) Sleepers.At("Beetle", x, SecondShelfHeight + 0.5f, wakesWithin: 16);
        Sleepers.At("Thistle", 74, SecondShelfHeight + 0.5f, wakesWithin: 26);
        Put(Refills.Heart(), 94, FirstShelfHeight + 5);
        Put(Refills.Heart(), 40, SecondShelfHeight + 5);
        pips.Arc(3, (82, FirstShelfHeight), (70, FirstShelfHeight)).Arc(3, (54, SecondShelfHeight), (70, SecondShelfHeight)).Large(56, FirstShelfHeight + 14).Large(30, FirstShelfHeight + 14).Large(88, SecondShelfHeight + 12);
        Put(Pickups.Key(1), 76, SecondShelfHeight + 9);
        Put(FizzyBarrel.Make(ceiling: 28), 48, FirstShelfHeight);
        Put(Pickups.Key(3), 48, FirstShelfHeight + 25);
        Flap();
    }

    // Three fry carry a parcel the wrong way, until they see heroes come.
    void AParcel()
    {
        const float from = 40, way = 20;
        var troop = At("Parcel", from, FirstShelfHeight).With<ClipPlayer>(p => p.clip = new ObjectClip("March", 9).Place("All", (0, 0, 0), (9, way, 0)))
            .Child("All", all => all.Child("Carried", o =>
            {
                for (int i = 0; i < 3; i++) o.Child("Fry", fry => Puppets.PuppetLooks.Shows(fry.At(3.4f * (i - 1), 0, 0.02f * i), "Fry", "Run"));
                o.Child("Box", box => box.At(0, 2.6f, 0.1f).Drawn("glasshouse/post/parcel").Sways(degrees: 3, seconds: 0.4f));
            }).Child("Dropped", o => o.At(0, 0, 0.3f).Drawn("glasshouse/post/parcel-cross")));
        var all = troop.Transform.Find("All");
        var seen = Zone("They see him", from, FirstShelfHeight + 5, 26, 10).With<RigidBody>(b => b.Kind = BodyKind.Kinematic);
        var fry = Fight.Spawner((from, FirstShelfHeight + 3), (from + 1, FirstShelfHeight + 3), players => [.. Enumerable.Repeat("Fry", 2 + players)]);
        foreach (var part in new[] { seen.Transform, fry.Transform, fry.target }) part.SetParent(all);
        When(Reached(seen)).Then(fry, stays: true).Then(all.Find("Dropped").Object.SwitchedOn(), stays: true)
            .ThenOff(Place("They let go").Add<EnableActivable>(e => (e.references, e.startActive) = ([all.Find("Carried").Object], true)), stays: true);
    }

    // A flap that shuts soon after heroes leave the first tube. Those who reach it in time get a key.
    void Flap()
    {
        const float x = 138;
        var key = Put(Pickups.Key(4), x, BenchHeight + 3.2f);
        var flap =
            Put(Template("Flap").Child("Open", o => o.At(0, 0, 0.4f).Drawn("glasshouse/post/flap"))
                .Child("Shut", o => o.At(0, 0, 0.4f).Drawn("glasshouse/post/flap-shut").Off()), x, BenchHeight);
        var shutting = new ObjectClip("On", 0.3f).Switch("Open", (0, false)).Switch("Shut", (0, true))
            .Scale("Shut", (0, 1.1f, 0.7f), (0.12f, 0.95f, 1.1f), (0.3f, 1, 1));
        When(Reached(Zone("Out of the first tube", first.X + firstTubeThrow.X - 2, FirstShelfHeight + 6, 22, 12)))
            .Then(flap.WithOnOffClips(shutting, "Drawer_Stop", new ObjectClip("Off", 0.1f), ""), after: FlapDelay, stays: true)
            .ThenOff(Place("Too late").Add<EnableActivable>(e => (e.references, e.startActive) = ([key], true)), stays: true);

        // The bell opens the flap again for a while: players who were late ring it, and run back through the cupboard.
        const float opensFor = 7;                       // seconds
        var bell = Put(Bell(), 230, BenchHeight);
        When(TimerAfter(bell.Get<CollisionSwitchCondition>(), opensFor).IsOn()).ThenOff(flap.Get<ClipActivable>()).Then(bell.Get<ClipActivable>())
            .Then(Place("Once more").Add<EnableActivable>(e => (e.references, e.useStartActiveOnInit) = ([key], false)));
    }

    static SceneObject Bell()
    {
        var bell = Template("PostBell").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(5, 7), new(0, 3.5f), true))
            .With<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false))
            .Child("Post", o => o.At(0, -0.1f, 0.4f).Drawn("glasshouse/bell/sign")).Child("Dome", o => o.At(0, 3.4f, 0.38f).Drawn("glasshouse/bell/dome"));
        var ringing = new ObjectClip("On", 0.9f).Turn("Dome", (0, 0), (0.08f, 24), (0.24f, -20), (0.4f, 14), (0.56f, -9), (0.72f, 5), (0.9f, 0))
            .Scale("Dome", (0, 1.2f, 0.8f), (0.12f, 0.94f, 1.08f), (0.3f, 1, 1));
        bell.WithOnOffClips(ringing, "Potman_Bell", new ObjectClip("Off", 0.1f), "");
        return bell;
    }
}
