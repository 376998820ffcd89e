/// The animation states that a hero goes through while a player steers him.
public class Shows : HeroTest
{
    readonly List<string> seen = new();
    readonly SceneObject floor;

    public Shows()
    {
        floor = Floor(-300, 300);
        Play(1.5f);
        Assert.Equal("Birth Idle", Seen());
    }

    string Seen()
    {
        string all = string.Join(' ', seen);
        seen.RemoveRange(0, seen.Count - 1);
        return all;
    }

    void Play(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++)
        {
            Wait(1 / 60f);
            string now = hero.Animator.State().Name;
            if (seen.Count == 0 || seen[^1] != now) seen.Add(now);
        }
    }

    void Hold(KeyCode key, float seconds)
    {
        Press(key);
        Play(seconds);
        Release(key);
    }

    [Fact]
    public void HeRunsTurnsAndStops()
    {
        Hold(KeyCode.D, 1);
        Hold(KeyCode.A, 1);
        Assert.Equal("Idle Run Uturn Run", Seen());
        Assert.Equal(-1, hero.GetSpriteDirection());
        Play(1);
        Assert.Equal("Run Walk Idle", Seen());
        Hold(KeyCode.D, 0.5f);
        Assert.Equal("Idle Turn Run", Seen());
        Assert.Equal(1, hero.GetSpriteDirection());
    }

    [Fact]
    public void HeJumpsTurnsInTheAirAndLands()
    {
        Hold(KeyCode.Space, 0.1f);
        Play(1.5f);
        Assert.Equal("Idle Jump Crest Fall Landing Idle", Seen());
        Hold(KeyCode.Space, 0.3f);
        Play(0.2f);
        Hold(KeyCode.A, 0.3f);
        Assert.Equal(-1, hero.GetSpriteDirection());
        Assert.Contains("AirTurn", Seen());
        Play(2);
        Seen();
        Hold(KeyCode.Space, 0.3f);
        Play(0.1f);
        Hold(KeyCode.Space, 0.9f);
        Assert.Equal("Idle Jump DoubleJump Glide", Seen());
    }

    [Fact]
    public void HePushesAgainstAWallAndClingsToIt()
    {
        var wall = new SceneObject("Wall") { Layer = Layers.Ground };
        wall.Transform.Position = new(At.X + 6, 0, 0);
        wall.Add<BoxCollider>().size = new(2, 40);
        Hold(KeyCode.D, 1.5f);
        Assert.EndsWith("WallFront_Grounded", Seen());
        Play(0.5f);
        Assert.EndsWith("Idle", Seen());
        Press(KeyCode.Space);
        Hold(KeyCode.D, 0.8f);
        Assert.EndsWith("Jump Wall_GrabIdle", Seen());
    }

    [Fact]
    public void HeSlidesOnIce()
    {
        floor.Add<GroundSlipperyInfo>().isSlippery = true;
        Hold(KeyCode.Space, 0.1f);                      // the hero feels the ice after landing on it
        Play(1);
        Hold(KeyCode.D, 1);
        Play(1);
        Assert.EndsWith("Run Slide", Seen());
        Hold(KeyCode.D, 0.3f);
        Play(5);
        Assert.Equal("Slide Run Slide Idle", Seen());
    }

    /// Once the hero has landed and got up, he runs as usual again.
    [Fact]
    public void HeCanHardlySteerWhileThrownByAHit()
    {
        hero.SetPosition(new(0, 15, 0));
        Play(0.1f);
        hero.AnimatorPlay("Hit");
        Play(0.05f);
        hero.Ejected = true;
        Press(KeyCode.D);
        for (int i = 0; i < 120 && hero.Animator.State().Name != "LandingHit"; i++) Play(1 / 60f);
        Play(0.3f);
        Assert.InRange(hero.RigidB2D.Velocity.X, 5, 0.4f * hero.MaxRunSpeedX);
        Play(1);
        Assert.InRange(hero.RigidB2D.Velocity.X, 0.85f * hero.MaxRunSpeedX, hero.MaxRunSpeedX);
        Assert.EndsWith("Hit FallingHit LandingHit Run", Seen());
    }

    [Fact]
    public void EachStepAndEachLeapIsHeard()
    {
        var heard = new List<string>();
        Audio.EventFired += (name, _, _) => heard.Add(name);
        Hold(KeyCode.D, 1);
        Assert.InRange(heard.Count(name => name == "FootStep_Run_Default"), 4, 6);
        Play(1);
        heard.Clear();
        Hold(KeyCode.Space, 0.1f);
        Play(1);
        Assert.Equal(["PC_Jump", "FootStep_Land_Lgt_Default"], heard);
    }

    [Fact]
    public void StepsAreStillHeardWhenHeSlowsToAWalk()
    {
        var heard = new List<string>();
        Audio.EventFired += (name, _, _) => heard.Add(name);
        hero.PlayerInput = null;                        // the test itself sets the stick
        hero.inputHandler.SetInputValue(InputType.horizontal, 1);
        Play(1);
        hero.inputHandler.SetInputValue(InputType.horizontal, 0.3f);
        Play(0.5f);
        heard.Clear();
        Play(2);
        Assert.EndsWith("Run Walk", Seen());
        Assert.InRange(heard.Count(name => name == "FootStep_Walk_Default"), 3, 12);
    }
}
