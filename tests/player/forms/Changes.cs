using Brondelix.Content;

/// Heroes who turn into something else, and back.
public class Changes : PlayTest
{
    const int Borrak = 2, Pellwin = 3;

    static PlayerControllerCustom Live => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];
    static TransformationManager Forms => Live.TransformationManager;

    /// Enters the fight yard as that hero, with a full gauge.
    static void Enter(int hero)
    {
        GlobalParam.GlobalGameParam = null;                     // makes the scene load the game's settings and effects itself
        Scenes.Load("FightYard");
        GameLoop.RunFor(1);
        for (int i = 0; i < hero; i++)
        {
            Tap(KeyCode.E);
            GameLoop.RunFor(1);
        }
        Live.FightP.CurrentPowerUpRessource = 100;
    }

    [Theory]
    [InlineData(Borrak), InlineData(Pellwin)]
    public void TheFormLastsTenSecondsAndItsHeroIsWhole(int which)
    {
        Enter(which);
        var hero = Live;
        Tap(KeyCode.I);
        Assert.True(GameLoop.RunUntil(() => Forms.IsTransformed, 1));
        GameLoop.RunFor(0.5);
        Assert.Equal((true, true, true), (Live.isTransformation, Live.EnableInputs, hero.Invisible));
        Assert.True(GameLoop.RunUntil(() => !Forms.IsTransformed, 11));
        GameLoop.RunFor(0.5);
        Assert.Equal((hero, true, true, true), (Live, hero.EnableInputs, hero.GetDamageReceiverActivated(), hero.CanPerformUturn));
    }

    [Theory]
    [InlineData(Borrak), InlineData(Pellwin)]
    public void OnlyOneBodyIsShownInEachFrame(int which)
    {
        Enter(which);
        var forms = Forms;
        Input.Keyboard.Press(KeyCode.I);
        for (int frame = 0; frame < 12 * 60; frame++)
        {
            GameLoop.RunFrame(1 / 60.0);
            int seen = forms.Controllers.Count(IsSeen);
            Assert.True(seen == 1, $"{seen} bodies in frame {frame}: {string.Join(", ", forms.Controllers.Select(body => (body.Name, IsSeen(body), body.Animator.State().Name)))}");
        }
        Assert.False(forms.IsTransformed);
    }

    static bool IsSeen(PlayerControllerCustom body) =>
        body.customAnimator.MeshRenderer is var mesh && mesh.IsOnAndActive && mesh.SharedMesh != null && mesh.SharedMesh.Vertices.Length > 0;

    public enum Spot { Flat, WallAhead, WallBehind, LowRoof, Slope }

    [Theory]
    [InlineData(Borrak, Spot.Flat), InlineData(Borrak, Spot.WallAhead), InlineData(Borrak, Spot.WallBehind), InlineData(Borrak, Spot.LowRoof), InlineData(Borrak, Spot.Slope)]
    [InlineData(Pellwin, Spot.WallAhead), InlineData(Pellwin, Spot.LowRoof), InlineData(Pellwin, Spot.Slope)]
    public void EachFormFindsAPlaceWhereItFits(int which, Spot spot)
    {
        Enter(which);
        var (hero, forms) = (Live, Forms);
        Build(hero, spot);
        GameLoop.RunFor(0.3);
        var from = hero.GetRigidPosition();
        Tap(KeyCode.I);
        Assert.True(GameLoop.RunUntil(() => forms.IsTransformed, 1));
        AssertFits(forms.Form);
        Assert.InRange(Vector2.Distance(from, forms.Form.GetRigidPosition()), 0, which == Pellwin ? 22 : 4);
        GameLoop.RunFor(0.6);
        forms.TransformBackNow();
        AssertFits(hero);
        Assert.InRange(hero.GetPosition().Y, forms.Form.GetPosition().Y - 1.6f, forms.Form.GetPosition().Y + 0.4f);
    }

    static void Build(PlayerControllerCustom hero, Spot spot)
    {
        var at = hero.GetRigidPosition();
        switch (spot)
        {
            case Spot.WallAhead: Block(at + new Vector2(2.3f, 5), new(2, 12)); break;
            case Spot.WallBehind: Block(at + new Vector2(-2.3f, 5), new(2, 12)); break;
            case Spot.LowRoof: Block(at + new Vector2(0, 8.6f), new(200, 2)); break;
            case Spot.Slope:
                var guide = Scenes.FindFirst<YardGuide>();
                guide.GoTo(Array.IndexOf(guide.names, "Giant pumpkin"));
                GameLoop.RunFor(0.3);
                hero.SetPosition(hero.GetPosition() + new Vector3(73, 10, 0));
                GameLoop.RunFor(1);
                hero.FightP.CurrentPowerUpRessource = 100;
                break;
        }
    }

    static void Block(Vector2 middle, Vector2 size)
    {
        var block = new SceneObject("Block") { Layer = Layers.Ground };
        block.Transform.Position = middle.WithZ(0);
        block.Add<BoxCollider>().size = size;
    }

    static void AssertFits(PlayerControllerCustom body)
    {
        var (shape, found) = (body.GetPhysCol(), new Collider[16]);
        foreach (var ground in found.Take(shape.Overlap(LayerMask.Of(Layers.Ground), found, triggers: false)))
            if (!ground.UsesEffector) Assert.InRange(Physics.Distance(shape, ground).Distance, -0.1f, 1);
    }
}
