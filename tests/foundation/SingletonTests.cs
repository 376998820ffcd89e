/// <summary>
/// Checks two opposite rules for several instances of one kind. With `SingletonTavik` the instance
/// that woke last is current, and after its destruction `FindInstanceInScene` has to look for
/// another. With `SingletonVar` the first instance is kept and a later one is destroyed.
/// </summary>
public class SingletonTests : GameTest
{
    class Manager : SingletonTavik<Manager>
    {
        public int wakes;
        public override void OnWake() { base.OnWake(); wakes++; }
    }

    class Conductor : Singleton;

    [Fact]
    public void The_last_manager_to_wake_counts_until_it_is_gone()
    {
        Assert.Null(Manager.singleton);
        var first = new SceneObject().Add<Manager>();
        var second = new SceneObject().Add<Manager>();
        Assert.Same(second, Manager.singleton);
        EngineObject.DestroyNow(second.Object);
        // Uses the engine's own comparison, which treats a destroyed object as null even where a
        // reference remains.
        Assert.True(Manager.singleton == null);
        Manager.FindInstanceInScene();
        Assert.Same(first, Manager.singleton);
        // One wake comes from `Add`, the second from `FindInstanceInScene`, so `OnWake` must bear
        // being called twice.
        Assert.Equal(2, first.wakes);

        EngineObject.DestroyNow(first.Object);
        Manager.FindInstanceInScene();
        Assert.Equal("singleton >  SingletonTests+Manager : NOT FOUND, in scenes.", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void In_a_singleton_variable_the_first_instance_stays()
    {
        new SceneObject().Add<DelayableManager>();
        var first = new SceneObject().Add<Conductor>();
        var second = new SceneObject().Add<Conductor>();
        var held = new SingletonVar<Conductor>(first);
        // Created for its effect alone: registering `second` is what leads to its removal.
        new SingletonVar<Conductor>(second);
        Assert.Same(first, held.GetInstance());
        GameLoop.RunFor(0.2);
        Assert.Same(first, Singleton.singleton);
        Assert.True(first != null && second == null);
    }
}
