/// <summary>
/// Builds small hierarchies of scene objects and checks the helpers and components that search,
/// scale, destroy, collide and follow within them. Many effects are spread over time: a test starts
/// a routine on a `Host` or adds a component, lets `GameLoop` run some frames, and only then looks
/// at the result. Where a check comes directly after a call, with no frame between them, the
/// immediate effect is part of what is tested. Destruction in particular has two stages, since an
/// object can be inactive or detached before it compares equal to null.
/// </summary>
public class ObjectTests : GameTest
{
    class Host : Behaviour;
    class Follower : FollowPosition;
    class Hero : Custom2DController;

    static SceneObject Child(SceneObject parent, string name, string tag = "") => new(name, parent.Transform) { Tag = tag };

    [Fact]
    public void Children_are_found_by_their_tag()
    {
        var root = new SceneObject("root") { Tag = "Player" };
        var first = Child(root, "first");
        var icon = Child(first, "icon", "Icon");
        var second = Child(root, "second", "Icon");
        var host = second.Add<Host>();
        // `icon` has the tag too but is a grandchild, so this search, which looks at direct
        // children, comes to `second`.
        Assert.Same(host, root.FindComponentInChildWithTag<Host>("Icon"));
        Assert.Same(host, root.FindComponentInChildWithTagRecursive<Host>("Icon"));     // the first child's icon has no `Host`
        // A tagged direct child without a `Host` now stands in front, and the recursive search
        // gives null although `second` still has one. The order of siblings therefore matters.
        Child(root, "third", "Icon").Transform.SetAsFirstSibling();
        Assert.Null(root.FindComponentInChildWithTagRecursive<Host>("Icon"));

        Assert.Same(root, icon.FindParentWithTag("Player"));
        // The search begins at the parent, so an object's own tag doesn't count.
        Assert.Null(root.FindParentWithTag("Player"));
        Child(first, "second");
        // A direct child wins over the deeper object of the same name, although that one comes
        // earlier in the depth-first order listed below.
        Assert.Same(second.Transform, root.Transform.FindChildRecursive("second"));
        Assert.Equal("third first icon second second", string.Join(' ', root.Transform.FindAllChildren().Select(x => x.Name)));
        Assert.Same(icon.Transform, first.Transform.FindChildWithTagRecursive("Icon"));
    }

    [Fact]
    public void Scales_in_the_world()
    {
        var root = new SceneObject("root");
        root.Transform.LocalScale = new(2, -2, 1);
        var child = Child(root, "child").Transform;
        child.ChangeGlobalScaleTo(Vector3.One);
        // The parent's scale is divided out by size alone: 1 / 2 and 1 / |-2|. The child stays
        // mirrored in Y, as the parent's sign isn't undone.
        Assert.Equal(new(0.5f, 0.5f, 1), child.LocalScale);
        child.LocalPosition = new(1, 1, 0);
        root.Transform.SetLocalscaleWithoutAffectingChildrens(new(4, -4, 1));
        // The child stood at (1 * 2, 1 * -2) before the change and has to stay there. Its scale
        // makes up for the doubled parent: 0.5 * 2 / 4 = 0.25.
        Assert.Equal(new(2, -2, 0), child.Position);
        Assert.Equal(new(0.25f, 0.25f, 1), child.LocalScale);
    }

    [Fact]
    public void Screen_objects_vanish_at_once()
    {
        var root = new SceneObject("root");
        var button = Child(root, "button");
        Child(root, "a");
        Child(root, "b");
        TavikGameObject.DestroyUIObject(button);
        // The button is switched off at once but only compares equal to null after the next frame.
        Assert.False(button.Active);
        TavikGameObject.DestroyAllChildren(root);
        // The count is 0 without a frame in between, so the children don't linger under the parent
        // until they are destroyed.
        Assert.Equal(0, root.Transform.ChildCount);
        GameLoop.RunFrames(1);
        Assert.True(button == null);
        Assert.True(SceneObject.Template("t").IsPrefab() && !root.IsPrefab() && !button.IsPrefab());
    }

    [Fact]
    public void A_collider_comes_back_when_the_way_is_clear()
    {
        var host = new SceneObject("host").Add<Host>();
        var gate = new SceneObject("gate").Add<BoxCollider>();
        var visitor = new SceneObject("visitor") { Layer = Layers.Player };
        visitor.Add<BoxCollider>();
        // Gate and visitor both stand at the origin, so they overlap and the gate has to stay off.
        host.Run(TavikGameObject.TurnOnCollisionIfNotTouchingLayer(gate, Layers.Player));
        GameLoop.RunFor(0.5);
        Assert.False(gate.Enabled);
        bool clear = false;
        host.Run(TavikGameObject.ApplyActionIfCollisionIfNotTouchingLayer(gate, Layers.Player, () => clear = true));
        visitor.Transform.Position = new(5, 0, 0);
        // Moving the visitor isn't enough by itself; the waiting routine notices it when the loop
        // runs on.
        Assert.False(clear);
        GameLoop.RunFor(0.25);
        Assert.True(gate.Enabled && clear);

        var visitors = visitor.Get<BoxCollider>();
        host.Run(TavikGameObject.IgnoreCollisionBetweenTwoCollider(gate, visitors, 0.1f));
        // The pair is ignored as soon as the routine starts, before any frame.
        Assert.True(Physics.IsIgnored(gate, visitors));
        GameLoop.RunFor(0.15);
        Assert.False(Physics.IsIgnored(gate, visitors));
    }

    [Fact]
    public void An_effect_is_bound_to_its_character_as_a_whole()
    {
        var hero = new SceneObject("hero").Add<Hero>();
        hero.Transform.Position = new(5, 0, 0);
        var effect = new SceneObject("effect");
        var outer = effect.Add<Follower>();
        // Sits two levels down below an object without a follower, so linking has to search the
        // whole tree.
        var inner = Child(Child(effect, "middle"), "inner").Add<Follower>();
        RaskoToTavikLib.RaskoToTavikGameObject.RecursiveLink(effect.Transform, hero, new(0, 1, 0));
        GameLoop.RunFrames(1);
        Assert.Equal((hero.Transform, new Vector3(5, 1, 0)), (outer.followThis, outer.Transform.Position));
        Assert.Equal(new(5, 1, 0), inner.Transform.Position);

        // With X locked just the height is checked: 3 from the hero plus the offset of 1.
        inner.isXLocked = true;
        hero.Transform.Position = new(7, 3, 0);
        GameLoop.RunFrames(1);
        Assert.Equal(4, inner.Transform.Position.Y);
        hero.Object.Active = false;
        GameLoop.RunFrames(2);
        Assert.True(effect == null);                    // destroyed, because it came from no pool
    }

    [Fact]
    public void Followers_of_a_parent()
    {
        new SceneObject("managers").Add<DelayableManager>();
        var parent = new SceneObject("parent");
        parent.Transform.LocalScale = new(-2, 1, 1);
        var mirrored = Child(parent, "mirrored").Transform;
        mirrored.LocalScale = new(0.5f, 0.5f, 1);
        mirrored.Object.Add<FollowParentSign>();
        var loose = Child(parent, "loose");
        loose.Transform.LocalPosition = new(1, 1, 0);
        loose.Add<FollowPositionOfParent>().timeBeforeDetach = 0.1f;
        GameLoop.RunFrames(1);
        // The child takes the sign of its parent's X scale: -2 * -0.5 = 1, so it no longer looks
        // mirrored in the world.
        Assert.Equal(new(-0.5f, 0.5f, 1), mirrored.LocalScale);
        // Eight frames of 0.02 s make 0.16 s, which is past the detach time of 0.1 s.
        GameLoop.RunFrames(7);
        Assert.Null(loose.Transform.Parent);
        parent.Transform.Position = new(10, 0, 0);
        GameLoop.RunFrames(1);
        // The offset kept is the local position, unscaled: 10 + 1 = 11, where the parent's scale
        // of -2 would have given 8.
        Assert.Equal(new(11, 1, 0), loose.Transform.Position);
        EngineObject.Destroy(parent);
        GameLoop.RunFrames(2);
        // Although it is detached, the follower goes away together with its former parent.
        Assert.True(loose == null);
    }

    [Fact]
    public void Small_components()
    {
        var lamp = new SceneObject("lamp") { Layer = Layers.Enemy };
        var from = lamp.Add<Host>();
        var to = lamp.Add<FollowRigidbody>();
        var copy = lamp.Add<CopyEnabledComponent>();
        (copy.from, copy.to) = (from, [null, to]);
        lamp.Add<AlwaysEnabled>();
        var memory = lamp.Add<LockMemLayer>();
        from.Enabled = false;
        GameLoop.RunFrames(1);
        Assert.False(to.Enabled);
        lamp.Active = false;
        // Checked without a frame in between: the object switches itself on again within the
        // assignment.
        Assert.True(lamp.Active);
        Assert.Equal(Layers.IgnoreRaycast, lamp.Layer);
        // `DestroyNow` takes effect before the next line, which expects the layer that the lamp
        // had before `memory` was added.
        EngineObject.DestroyNow(memory);
        Assert.Equal(Layers.Enemy, lamp.Layer);
    }
}
