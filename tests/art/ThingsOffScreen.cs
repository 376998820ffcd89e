using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Things off screen take no computing time, and players never notice that they rest.
public class ThingsOffScreen : GameTest
{
    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];

    static void Visit(float x)
    {
        var place = new Vector3(x, 30, 0);
        Hero.SetPosition(place);
        PlayerCamera.singleton.SetPosition(place with { Z = PlayerCamera.singleton.GetPosition().Z });
        GameLoop.RunFor(0.3);
    }

    static void BeginTheOrchard()
    {
        Scenes.Load("Orchard");
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0));
        GameLoop.RunFor(2);
    }

    [Fact]
    public void Washing_hangs_still_while_heroes_are_elsewhere()
    {
        BeginTheOrchard();
        var sheet = Scenes.FindAll<ClothVerlet>().First(cloth => cloth.isCullingGrid);
        Assert.True(sheet.Get<UpdateOnVisibleChild>() == null);
        var mesh = sheet.Get<MeshRenderer>().SharedMesh;
        float home = sheet.Transform.Position.X;
        foreach (float away in new[] { 0, 500f, 0 })
        {
            Visit(home + away);
            var before = mesh.Vertices.ToArray();
            GameLoop.RunFor(0.5);
            Assert.Equal(away == 0, !mesh.Vertices.SequenceEqual(before));
        }
    }

    [Fact]
    public void Distant_sleepers_do_nothing_but_wake_when_called()
    {
        BeginTheOrchard();
        var sleeper = Scenes.FindAll<SleepsUnseen>().MaxBy(each => each.Transform.Position.X).Get<AI2DController>();
        Assert.True(sleeper.Object.IsResting);
        EnemySleep.End(sleeper, StateNames.NormalMovement);
        Assert.True(GameLoop.RunUntil(() => !sleeper.IsIn(StateNames.WaitForTrigger), 4));
        GameLoop.RunFor(1);
        Assert.False(sleeper.Object.IsResting);
    }

    [Fact]
    public void Listed_parts_are_switched_off_only_while_off_screen()
    {
        var eye = Place("Camera", 0, 0, -30).Tagged("MainCamera").With<Camera>().Transform;
        var template = Template("Thing").Drawn("finds/oil").With<Flutter>().Child("Off", o => o.With<Flutter>(f => f.Enabled = false)).Child("Light")
            .With<RigidBody>(b => b.GravityScale = 0).With<UpdateOnVisibleComponents>();
        template.Tuned<UpdateOnVisibleComponents>(u => (u.autoRegisterChildsComponents, u.gameObjects) = (true, [template.Transform.Find("Light").Object]));
        template.Get<UpdateOnVisibleComponents>().BeforeStoring();
        var thing = EngineObject.Copy(template);
        GameLoop.RunFrames(3);

        foreach (bool isSeen in new[] { true, false, true })
        {
            eye.Position = new(isSeen ? 0 : 1000, 0, -30);
            GameLoop.RunFrames(3);
            Assert.Equal((isSeen, isSeen, isSeen), (thing.Get<Flutter>().Enabled, thing.Transform.Find("Light").Object.Active, thing.Get<RigidBody>().Simulated));
            if (!isSeen) continue;
            thing.Transform.Find("Off").Get<Flutter>().Enabled = false;         // when the thing is first seen, it switches on all its parts, even this one
        }
        Assert.False(thing.Transform.Find("Off").Get<Flutter>().Enabled);
    }

    [Fact]
    public void Parts_first_seen_during_a_pause_work_afterwards()
    {
        var eye = Place("Camera", 0, 0, -30).Tagged("MainCamera").With<Camera>().Transform;
        var template = Template("Thing").Drawn("finds/oil").With<Flutter>().With<UpdateOnVisibleComponents>(u => u.autoRegisterChildsComponents = true);
        template.Get<UpdateOnVisibleComponents>().BeforeStoring();
        eye.Position = new(1000, 0, -30);
        var flutter = EngineObject.Copy(template).Get<Flutter>();
        GameLoop.RunFrames(3);
        Assert.False(flutter.Enabled);

        PauseManager.IsPaused = true;
        Clock.Scale = 0;
        eye.Position = new(0, 0, -30);
        GameLoop.RunFrames(3);
        PauseManager.IsPaused = false;
        Clock.Scale = 1;
        foreach (bool isSeen in new[] { false, true })
        {
            eye.Position = new(isSeen ? 0 : 1000, 0, -30);
            GameLoop.RunFrames(3);
            Assert.Equal(isSeen, flutter.Enabled);
        }
    }

    [Fact]
    public void Effects_pause_in_place_and_release_their_spheres_once()
    {
        var eye = Place("Camera", 0, 0, -30).Tagged("MainCamera").With<Camera>().Transform;
        Place("Spheres").With<CullingGroupManager>();
        var effect = Place("Sparks").With<ParticleSystem>().With<CustomParticleCulling>(c => c.target = c.Get<ParticleSystem>()).Get<ParticleSystem>();
        foreach (bool isSeen in new[] { true, false, true })
        {
            eye.Position = new(isSeen ? 0 : 1000, 0, -30);
            GameLoop.RunFrames(2);
            Assert.Equal((isSeen, !isSeen), (effect.IsPlaying, effect.IsPaused));
        }
        CullingGroupManager.ClearAll(null);
        Assert.Empty(CullingGroupManager.singleton.allCul);
        eye.Position = new(1000, 0, -30);
        GameLoop.RunFrames(2);
        Assert.True(effect.IsPlaying);
        EngineObject.DestroyNow(effect.Object);
    }
}
