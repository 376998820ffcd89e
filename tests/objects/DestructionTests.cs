/*
 * Checks when destroyed objects, components and scenes stop existing, and what their last hooks
 * may do meanwhile. Destroy only marks its target, which goes at the end of the frame or after a
 * delay, so tests run a frame before looking; DestroyNow and Scenes.Unload are checked without
 * that wait. Diary notes each hook in Told and runs the act stored under its name, which lets a
 * test interfere in the middle of a destruction.
 */
using System.Runtime.CompilerServices;

public class DestructionTests : GameTest
{
    [Fact]
    public void ADestroyedObjectExistsUntilTheFrameEnds()
    {
        var thing = new SceneObject("thing") { Tag = "Prey" };
        var component = thing.Add<Diary>();
        var members = new HashSet<EngineObject> { thing };
        EngineObject.Destroy(thing);
        Assert.True(thing && Scenes.FindTagged("Prey") == thing);
        GameLoop.RunFrames(1);
        Assert.False(thing);
        // The variables still hold their C# objects; it is the engine's == that reports a
        // destroyed one as null.
        Assert.True(thing == null && component == null && EngineObject.IsMissing(component));
        Assert.Null(Scenes.FindTagged("Prey"));
        // Hash and equality must not change on destruction, or sets and dictionaries could no
        // longer drop dead entries.
        Assert.True(members.Remove(thing), "identity outlives destruction");
    }

    [Fact]
    public void ADelayCountsInScaledTime()
    {
        var thing = new SceneObject();
        EngineObject.Destroy(thing, 0.1f);
        Clock.Scale = 0;
        // At scale 0 no game time passes, so the whole 0.1 s is still to run when the scale
        // returns to 1, and it ends in the fifth frame.
        GameLoop.RunFrames(20);
        Assert.True(thing != null);
        Clock.Scale = 1;
        GameLoop.RunFrames(4);
        Assert.True(thing != null);
        GameLoop.RunFrames(1);
        Assert.True(thing == null);
    }

    [Fact]
    public void GetOrAddIgnoresADestroyedComponent()
    {
        var thing = new SceneObject();
        var old = thing.Add<Diary>();
        EngineObject.Destroy(old);
        // The old component is still attached until the frame ends, so the search must skip what
        // is marked, or the caller would get one about to vanish.
        var fresh = thing.GetOrAdd<Diary>();
        Assert.NotSame(old, fresh);
        GameLoop.RunFrames(1);
        Assert.Same(fresh, thing.Get<Diary>());
    }

    [Fact]
    public void AChildThatLeftADestroyedParentLivesOn()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent.Transform);
        EngineObject.Destroy(parent);
        // Which children go with the parent is settled at the end of the frame, not at the call to
        // Destroy, so leaving in between saves the child.
        child.Transform.Parent = null;
        GameLoop.RunFrames(1);
        Assert.True(parent == null && child != null);
    }

    [Fact]
    public void AComponentIsDestroyedOnceWhateverItsLastHooksDo()
    {
        var diary = new SceneObject().Add<Diary>();
        // Switching off and on again inside the hook must not bring further "off" or "on" entries.
        diary.acts["off"] = () => (diary.Enabled, diary.Enabled) = (false, true);
        diary.acts["gone"] = () =>
        {
            // Both calls reach a component already being destroyed and must not run its hooks
            // again.
            EngineObject.DestroyNow(diary);
            EngineObject.DestroyNow(diary.Object);
        };
        EngineObject.DestroyNow(diary);
        GameLoop.RunFrames(1);
        Assert.Equal("wake on off gone", diary.Told);
    }

    [Fact]
    public void AReferenceToAPartDoesNotKeepTheWholeInMemory()
    {
        var (part, others) = Make();
        GC.Collect();
        // The door's component stays referenced, yet the level and house above it and the handle
        // below must be collectable, so destruction has to cut the links between them.
        Assert.All(others, other => Assert.False(other.IsAlive));
        GC.KeepAlive(part);

        // Kept out of line so that no local of Make lingers on the test's stack and keeps the
        // objects alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static (Diary, WeakReference[]) Make()
        {
            var level = new SceneObject("level");
            SceneObject house = new("house", level.Transform), door = new("door", house.Transform), handle = new("handle", door.Transform);
            var part = door.Add<Diary>();
            EngineObject.DestroyNow(level);
            return (part, [new(level), new(house), new(handle)]);
        }
    }

    /// <summary>
    /// Overrides OnFocus, so a reference left behind with whatever delivers focus changes would
    /// keep it in memory.
    /// </summary>
    class Watchful : Behaviour
    {
        public override void OnFocus(bool focused) { }
    }

    [Fact]
    public void AComponentThatWaitsForTheWindowIsFreedToo()
    {
        var gone = Make();
        GameLoop.RunFrames(1);
        GC.Collect();
        Assert.False(gone.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Make()
        {
            var thing = new SceneObject().Add<Watchful>();
            EngineObject.Destroy(thing.Object);
            return new(thing);
        }
    }

    [Fact]
    public void ALastHookMayAskForTheNextScene()
    {
        var level = Scenes.Make("Level");
        var boss = new SceneObject("boss").Add<Diary>();
        var rest = new SceneObject("rest");
        // The hook runs while the frame's destructions are under way and unloads the very scene
        // its object is in; the rest of that scene must still go in the same frame.
        boss.acts["gone"] = () =>
        {
            Scenes.Make("Victory");
            Scenes.Unload(level);
        };
        EngineObject.Destroy(boss.Object);
        GameLoop.RunFrames(1);
        Assert.True(boss == null && rest == null);
        Assert.Equal("Victory", Assert.Single(Scenes.All).Name);
    }

    [Fact]
    public void ObjectsMadeWhileASceneUnloadsAreDestroyedWithIt()
    {
        var level = Scenes.Make("Level");
        // New objects go into the active scene, so both "old" and "made" belong to the level.
        Scenes.Active = level;
        var diary = new SceneObject("old").Add<Diary>();
        SceneObject made = null;
        diary.acts["gone"] = () => made = new SceneObject("made");
        Scenes.Make("Next");
        Scenes.Unload(level);
        Assert.True(made == null);
        Assert.Equal("Next", Scenes.Active.Name);
        // An empty root list shows that "made" did not slip into the scene that became active.
        Assert.Empty(Scenes.Active.Roots);
    }
}
