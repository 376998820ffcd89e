namespace Brondelix.Content;

/// Stories, sights and sounds: a cutscene that waits for its speakers, a tour, a film on a sheet between the trees, and things that
/// answer with sounds.
public sealed partial class Cinema() : Yard("Cinema")
{
    protected override Action[] Stations => [Supper, Sights, Sheet, Ball, Greeting, Chimes, Tumbler, Singers, Haze, InTime, LeftBehind];

    void Supper()
    {
        float x = Station(120, "Cutscene", "step on the plate");
        var borrak = things.PutCharacter("Borrak", "Idle", X(x + 45), Y(0));
        var light = back.Put("things/glow", X(x + 78), Y(10), 1.6f).Off();
        back.Put("things/lantern", X(x + 78), Y(14), 0.6f);
        var gate = Solid("Gate", x + 92, 6, 2, 12);
        WithArt(gate, "things/gate", x + 92, 0);

        var story = new Storyboard("Supper", 7);
        story.At(0).MoveCamera(World(x + 45, 11), 72).Play(borrak, "Idle");
        story.At(1.5f).Say(Dialogs.Soup);
        story.At(2).Play(borrak, "Run");
        story.At(2.6f).GatherHeroes(World(x + 62, 0));
        story.At(2, 4).Move(borrak, World(x + 74, 0), Ease.Linear).MoveCamera(World(x + 72, 11), 72);
        story.At(4).Play(borrak, "Idle").Show(light).Sound("Bluebell_Ring");
        story.At(5, 6.5f).MoveBy(gate, new(0, 38)).Sound("Rope_Creak");
        story.Trigger(zone: PlateZone("Supper plate", x + 26)).Tuned(t => (t.playersGoToThisTarget, t.offsetPerPlayer) = (At("Audience", x + 34).Transform, -5));
    }

    void Sights()
    {
        float x = Station(150, "Tour", "step on the plate");
        (float x, float y)[] sights = [(x + 60, 14), (x + 100, 24), (x + 130, 12)];
        foreach (var sight in sights) Lantern(sight.x, sight.y + 5);
        PlateZone("Tour plate", x + 15).With<FastCineTrigger>(t =>
        {
            (t.triggerOnlyOnce, t.allTargets) =
                (false, [.. sights.Select(sight => new FastCineTrigger.FastCineTarget { target = CameraMarks.Viewpoint(sight.x, sight.y) })]);
            (t.targetAllPlayers, t.offsetPerPlayer) = (At("Meeting", x + 26).Transform, -5);
        });
    }

    // The ball waits on its plank for the bell. Then it rolls, falls, and rubs along the grass.
    void Ball()
    {
        const float radius = 2.2f, slope = 16, length = 30, height = 15;
        float x = Station(90, "Ball", "ring, and listen") + 42;
        Vector2 along = Angles.ToDirection(slope);
        Solid("Plank", x, height, length, 0.8f).Turned(slope);
        foreach (float share in new[] { -0.3f, 0, 0.3f })
        {
            var (px, py) = (x + length * share * along.X, height + length * share * along.Y);
            if (share != 0) back.Band("things/rope", $"M{X(px)} {Y(70)}V{Y(py)}", 0.3f);
            front.Put("things/swing", X(px), Y(py + 0.4f), 0.5f, angle: slope);
        }
        var top = At("Top", x + 13 * along.X, height + 13 * along.Y + radius + 0.8f);
        var ball = At("Ball", x - 24, radius).OnLayer(Layers.Projectile)
            .With<CircleCollider>(c => (c.radius, c.Material) = (radius, new() { Name = "Ball", friction = 0.8f, bounce = 0.4f }))
            .With<RigidBody>(b => (b.GravityScale, b.AngularDrag, b.Interpolated) = (9, 3, true))
            .Child("Skin", o => o.Scaled(1.4f, 1.4f).Drawn("grabs/apple"));
        AddSounds(ball);
        When(Bell(x - 30)).Then(ball.Add<MovingObjectActivable>(m => (m.references, m.destination) = ([ball], top.Transform)));
    }

    static void AddSounds(SceneObject ball)
    {
        PlaySoundAndChangeVolume Loop(string group, PlaySoundAndChangeVolume.SpeedType speed, float loudestAt) => ball.Add<PlaySoundAndChangeVolume>(s =>
            (s.soundGroup, s.speedToCheck, s.volumeDependingOnSpeed, s.inertia, s.fadeOutTime) = (group, speed, Curve.Line(0, 0, loudestAt, 1), 12, 0.15f));

        var (roll, fall, rub) =
            (Loop("BallRoll", PlaySoundAndChangeVolume.SpeedType.AngularVelocity, 700), Loop("BallFall", default, 70), Loop("BallRub", default, 40));
        ball.With<PlaySoundDependingAngularVelocity>(s => s.soundLoops = [new() { soundLoop = roll, stopWhenAngularVelocityUnder = 40 }])
            .With<PlaySoundOnMovement>(s => s.soundLoops = [new() { soundLoop = fall, stopWhenVelocityUnder = 30 }])
            .With<PlaySoundOnCollision>(s =>
            {
                (s.isCollision, s.cooldown, s.duringContact) = (true, 0.12f, [new() { soundLoop = rub, stopWhenVelocityUnder = 2 }]);
                s.collisionEnter = [new() { soundName = "Apple_Land", speed = 6 }, new() { soundName = "Crate_Land", speed = 35 }];
            });
    }

    void Sheet()
    {
        const float width = 48, height = 27, above = 7;
        float x = Station(90, "Film", "step on the plate") + 45;
        var middle = World(x, above + height / 2);
        Sheet("Sheet", middle, width, height).Get<MeshRenderer>().color = Color.Hex("#d8c4b8");
        foreach (float side in new[] { -0.5f, 0.5f }) back.Band("things/rope", $"M{X(x + side * width)} {Y(70)}V{Y(above)}", 0.3f);
        Lantern(x - 30, 20);
        Lantern(x + 30, 20);
        var film = Sheet("Film", middle, width - 2, height - 1.125f);
        film.Transform.LocalPosition -= new Vector3(0, 0, 0.01f);
        film.With<AudioSource>(s => s.isHeardEverywhere = false).WithMusicVolume().With<FilmPlayer>(p => (p.film, p.autoplay) = (Films.Called("play"), true));
        When(Plate(x - 14)).Then(film.SwitchedOn());
    }

    static SceneObject Sheet(string name, Vector2 middle, float width, float height)
    {
        var mesh = new Mesh { Name = name };
        mesh.SetQuad(0, Rect.Around(default, new(width, height)), new(0, 0, 1, 1), Color.White);
        mesh.FitBounds();
        return Place(name, middle.X, middle.Y, 0.8f).With<MeshRenderer>(m => (m.SharedMesh, m.SharedMaterial) = (mesh, new Material("Sprite") { Name = name }));
    }
}
