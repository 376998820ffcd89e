/// <summary>
/// Checks the life of pooled objects: how PrefabPool hands out copies of a template, takes them
/// back and reuses them, and what remains after a change of scene. The tests spawn a template that
/// carries a Spark, whose hooks note when it goes out and comes back. Pools are kept by the
/// template's name, and the latest instance returned is the first to go out again. Other tests
/// cover destroyed instances, filling a pool in advance, running without pooling, and the number a
/// template asks for.
/// </summary>
public class PrefabPoolTests : GameTest
{
    /// <summary>
    /// Notes each hook with the object's active state at that moment, and the position it had on
    /// waking. The list is static, so the constructor clears it before each test.
    /// </summary>
    class Spark : Behaviour, PrefabPool.IPooled
    {
        public static readonly List<string> heard = new();
        public Action onRelease;
        public Vector3 wokeAt;
        public override void OnWake() => wokeAt = Transform.Position;
        public void OnInstantiate() => heard.Add("out " + Object.Active);
        public void OnRelease()
        {
            heard.Add("back " + Object.Active);
            onRelease?.Invoke();
        }
    }

    readonly SceneObject template;

    public PrefabPoolTests()
    {
        new SceneObject("managers").Add<DelayableManager>();
        template = SceneObject.Template("Spark");
        template.Add<Spark>();
        Spark.heard.Clear();
    }

    [Fact]
    public void The_last_instance_returned_is_used_first()
    {
        var parent = new SceneObject("parent").Transform;
        parent.Position = new(3, 0, 0);
        var a = PrefabPool.Instantiate(template, new Vector3(1, 2, 0), parent);
        var b = PrefabPool.Instantiate(template, Vector3.Zero, Quaternion.Identity);
        // The position passed to Instantiate is relative to the parent: 3 + 1 = 4.
        Assert.Equal(new(4, 2, 0), a.Transform.Position);
        Assert.Equal(("Spark1", "Spark2", false), (a.Name, b.Name, PrefabPool.IsGameObjectPooled(template)));
        PrefabPool.Release(a);
        PrefabPool.Release(b);
        // Releasing twice must have no effect, or the same object could be handed out to two
        // users. The hooks confirm it with two "back" entries for three calls.
        PrefabPool.Release(a);
        Assert.False(a.Active);
        Assert.Equal(["out True", "out True", "back True", "back True"], Spark.heard);
        // The last one returned is b, but a preferred instance goes before that order.
        Assert.Same(a, PrefabPool.Instantiate(template, preferedGameObject: a));
        PrefabPool.Release(a);
        Assert.Same(a, PrefabPool.Instantiate(template));
        Assert.Same(b, PrefabPool.Instantiate(template));
    }

    [Fact]
    public void An_instance_wakes_in_its_new_place_without_its_old_parent()
    {
        var giant = new SceneObject("giant").Transform;
        giant.LocalScale = new(-2, 2, 1);
        var spark = PrefabPool.InstantiateAtPos(template, new(5, 6, 0), Quaternion.Identity, giant);
        // InstantiateAtPos takes a world position, even under a mirrored and scaled parent, and it
        // must be in place before OnWake runs. The later copy shows that no scale of the old
        // parent remains.
        Assert.Equal(new(5, 6, 0), spark.Get<Spark>().wokeAt);
        PrefabPool.Release(spark);
        Assert.Equal(Vector3.One, PrefabPool.Instantiate(template).Transform.LocalScale);
    }

    [Fact]
    public void An_instance_that_spawns_its_own_kind_gets_another()
    {
        SceneObject second = null;
        var first = PrefabPool.Instantiate(template);
        // The hook runs in the middle of the release, when first isn't available yet, so the pool
        // has to supply another object.
        first.Get<Spark>().onRelease = () => second = PrefabPool.Instantiate(template);
        PrefabPool.Release(first);
        Assert.NotSame(first, second);
        Assert.True(second.Active && !first.Active);
    }

    [Fact]
    public void Only_persistent_pools_outlive_a_change_of_scene()
    {
        var other = SceneObject.Template("Flame");
        var kept = PrefabPool.Instantiate(other, isPersistent: true);
        var gone = PrefabPool.Instantiate(template);
        var dead = PrefabPool.Instantiate(other);
        // Destroyed behind the pool's back, so the pool still has to get through the scene change
        // with a dead entry.
        EngineObject.DestroyNow(dead);
        PrefabPool.OnNewSceneStartToLoad();
        GameLoop.RunFrames(1);
        // The persistent instance isn't destroyed but returned to its pool, which is why it is
        // inactive.
        Assert.True(gone == null && kept != null && !kept.Active);
        Assert.True(PrefabPool.IsForPersistentPool(other) && PrefabPool.IsGameObjectPooled(other));
        Assert.DoesNotContain("Spark", PrefabPool.GetInstance().Keys);
        Assert.NotNull(PrefabPool.Instantiate(template));
    }

    [Fact]
    public void Destroying_an_unpooled_namesake_leaves_the_pool_alone()
    {
        var pooled = PrefabPool.Instantiate(template);
        // This object shares the pool's name but never came from it. Releasing it must not make
        // the pool lose track of the real instance, which the scene change still has to destroy.
        PrefabPool.Release(new SceneObject(template.Name));
        PrefabPool.OnNewSceneStartToLoad();
        GameLoop.RunFrames(1);
        Assert.True(pooled == null);
    }

    [Fact]
    public void Filling_in_advance_lets_each_instance_live_a_moment()
    {
        var first = PrefabPool.Instantiate(template, disableAfterSpawn: true);
        PrefabPool.Instantiate(template, disableAfterSpawn: true, instantDisable: true);
        // The template already counts as pooled thanks to the second copy, which was returned at
        // once. The first stays active for a moment and is back within 0.14 s.
        Assert.True(first.Active && PrefabPool.IsGameObjectPooled(template));
        GameLoop.RunFor(0.14);
        Assert.False(first.Active);
        Assert.Equal(2, PrefabPool.GetInstance()["Spark"].available.Count);
    }

    [Fact]
    public void A_destroyed_instance_is_replaced_and_a_fixed_pool_complains()
    {
        var first = PrefabPool.Instantiate(template);
        PrefabPool.Release(first);
        // The instance dies while it lies in the pool. The pool must notice and make a new one
        // without an error.
        EngineObject.DestroyNow(first);
        var second = PrefabPool.Instantiate(template);
        Assert.True(second != null && second.Active);
        Assert.Empty(Errors);
        // The second instance is still out, so a pool of fixed size has nothing left to give and
        // reports it.
        PrefabPool.Instantiate(template, fixedSizePool: true);
        Assert.Equal("(Pooling)Shouldn't spawn additionnal in the pool for Spark as its size is fixed", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void Without_pooling_copies_come_and_go()
    {
        GlobalParam.GlobalEditorParam.desactivateAllPooling = true;
        var copy = PrefabPool.Instantiate(template);
        Assert.Equal("Spark(Clone)", copy.Name);
        // With pooling off, Release destroys the copy, which shows after the next frame.
        PrefabPool.Release(copy);
        GameLoop.RunFrames(1);
        Assert.True(copy == null);
        Assert.Null(PrefabPool.Instantiate(null));
    }

    [Fact]
    public void Trails_start_where_the_instance_appears()
    {
        template.Add<TrailRenderer>();
        var trail = PrefabPool.Instantiate(template).Get<TrailRenderer>();
        // The trail begins to emit only after a short delay, so it draws no streak from the place
        // where the instance was before.
        Assert.False(trail.emitting);
        GameLoop.RunFor(0.1);
        Assert.True(trail.emitting);
    }

    [Fact]
    public void Templates_say_how_many_a_level_needs()
    {
        var below = new SceneObject("below", template.Transform) { Active = false };
        Assert.Equal(1, PoolPrewarmer.GetPrewarmNumber(template));
        // The number is found on a child too, even an inactive one. Without the component, or
        // without a template, the answer is 1.
        below.Add<PoolPrewarmer>().prewarmNumber = 7;
        Assert.Equal((7, 1), (PoolPrewarmer.GetPrewarmNumber(template), PoolPrewarmer.GetPrewarmNumber(null)));
    }
}
