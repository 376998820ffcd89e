using Brondelix.Content;

/// Heroes who turn into something else, and back.
public class Changes : GameTest
{
    const int Borrak = 2, Pellwin = 3;

    static PlayerControllerCustom Live => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];
    static TransformationManager Forms => Live.TransformationManager;

    /// With a full gauge.
    static void Enter(int hero)
    {
        GlobalParam.GlobalGameParam = null;                     // it loads its own, and the effects
        Scenes.Load("FightYard");
        GameLoop.RunFor(1);
        for (int i = 0; i < hero; i++)
        {
            Tap(KeyCode.E);
            GameLoop.RunFor(1);
        }
        Live.FightP.CurrentPowerUpRessource = 100;
    }

    static void Tap(KeyCode key, double seconds = 0.05)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFor(seconds);
        Input.Keyboard.Release(key);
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
    public void InEachFrameOneSeesOneBody(int which)
    {
        Enter(which);
        var forms = Forms;
        Input.Keyboard.Press(KeyCode.I);
        for (int frame = 0; frame < 12 * 60; frame++)
        {
            GameLoop.Frame(1 / 60.0);
            int seen = forms.Controllers.Count(IsSeen);
            Assert.True(seen == 1, $"{seen} bodies in frame {frame}: {string.Join(", ", forms.Controllers.Select(body => (body.Name, IsSeen(body), body.Animator.State().Name)))}");
        }
        Assert.False(forms.IsTransformed);
    }

    static bool IsSeen(PlayerControllerCustom body) =>
        body.customAnimator.MeshRenderer is var mesh && mesh.IsOnAndActive && mesh.SharedMesh != null && mesh.SharedMesh.Vertices.Length > 0;
}
