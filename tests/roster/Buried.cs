/// Heroes who have got into the middle of something solid. Physics would leave them there.
public class Buried : RosterTest
{
    /// A pile of crates, each 4 units wide and high. Only several crates hold a hero: physics pushes him out of a single one.
    static void Crates(float x, float height = 0, int columns = 4, int rows = 3, bool letThrough = false)
    {
        for (int i = 0; i < columns * rows; i++)
        {
            var crate = new SceneObject("Crate") { Layer = Layers.Ground };
            crate.Transform.Position = new(x + 4 * (i % columns) - 2 * (columns - 1), Floor + height + 2 + 4 * (i / columns), 0);
            crate.Add<BoxCollider>().size = new(4, 4);
            if (letThrough) crate.Add<PlatformEffector>();
        }
    }

    void AssertFreedOnce()
    {
        Assert.Single(Errors);
        Errors.Clear();
    }

    /// A hero who got in from nearby returns to where he was. A hero who was set down there from afar comes to his friend, or he would be set down there again.
    [Theory, InlineData(-8, -20), InlineData(50, 26)]
    public void A_hero_between_crates_is_soon_free(float crates, float freeAt)
    {
        Join(1);
        Put(0, -20);
        Put(1, 26);
        Crates(crates);
        Wait(1.5f);
        Put(0, crates, 4);
        Wait(1);
        AssertFreedOnce();
        Assert.InRange(HeroOf(0).GetPosition().X, freeAt - 5, freeAt + 5);
        Assert.Equal(Floor, HeroOf(0).GetPosition().Y, 0.2f);
    }

    /// A way back through half the level would be worse than the crates.
    [Fact]
    public void A_hero_who_is_alone_gets_out_nearby()
    {
        Put(0, -20);
        Crates(50);
        Wait(1.5f);
        Put(0, 50, 4);
        Wait(1);
        AssertFreedOnce();
        Assert.Equal(50, HeroOf(0).GetPosition().X, 1f);
        Assert.Equal(Floor + 12, HeroOf(0).GetPosition().Y, 0.2f);
    }

    /// He leans back against the steep slope, and would be brought to his friend if that counted as being in it.
    [Fact]
    public void A_hero_between_two_slopes_is_left_alone()
    {
        Join(1);
        Put(1, 26);
        foreach (Vector2 top in (Vector2[])[new(20, 9.3f), new(-10, 17.3f)])
        {
            var slope = new SceneObject("Slope") { Layer = Layers.Ground };
            slope.Transform.Position = new(50, Floor, 0);
            slope.Add<PolygonCollider>().points = [Vector2.Zero, top, new(top.X, 0)];
        }
        Put(0, 51, 2);
        Wait(1.5f);
        Assert.Equal(51, HeroOf(0).GetPosition().X, 2f);
    }

    [Fact]
    public void A_hero_around_whom_crates_appear_stands_beside_them()
    {
        Put(0, 0);
        Wait(1.5f);
        Crates(0);
        Wait(1);
        AssertFreedOnce();
        Assert.InRange(MathF.Abs(HeroOf(0).GetPosition().X), 8, 16);
        Assert.Equal(Floor, HeroOf(0).GetPosition().Y, 0.2f);
    }

    /// No ground is near, and the last free place is doubtful once he is stuck again. But it's still better than the rock.
    [Fact]
    public void A_hero_who_is_put_deep_into_rock_again_and_again_gets_out_each_time()
    {
        const float height = 14;                                // units from the floor to the rock
        Wait(1);
        Crates(0, height, columns: 45, rows: 6);
        for (int i = 0; i < 3; i++)
        {
            Put(0, 0, height + 6);
            Wait(0.6f);
            AssertFreedOnce();
            Assert.InRange(HeroOf(0).GetPosition().Y, Floor - 1, Floor + 4);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Heroes_may_be_carried_through_crates_and_jump_through_boards(bool isCarried)
    {
        if (isCarried) HeroOf(0).HollywoodMode = HeroOf(0).DisabledGravity = true;
        Crates(20, letThrough: !isCarried);
        Put(0, 20);
        Wait(1);
        Assert.Equal(20, HeroOf(0).GetPosition().X, 0.5f);
    }
}
