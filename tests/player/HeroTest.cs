using Brondelix.Content;
using Brondelix.Content.Puppets;

/// A hero on a piece of ground, played with the keyboard.
public abstract class HeroTest : PlayTest
{
    protected readonly PlayerControllerCustom hero;

    protected HeroTest()
    {
        AnimToHashCode.Init();
        Managers.Make();
        GlobalParam.FxList = new();
        GlobalParam.LevelDescriptorList = new() { levels = { new(Scenes.Active.Name, new()) } };
        hero = Make("Rasko");
    }

    protected static PlayerControllerCustom Make(string name, Vector3 at = default, Action<PlayerControllerCustom> set = null)
    {
        var template = Body(name);
        set?.Invoke(template.Get<PlayerControllerCustom>());
        return PrefabPool.Instantiate(template, at, Quaternion.Identity).Get<PlayerControllerCustom>();
    }

    /// A hero's body with an animator, but without drawings.
    internal static SceneObject Body(string name)
    {
        var template = Hero.Body(name);
        template.Child("Graphics", looks =>
        {
            looks.With<Animator>(a => a.graph = HeroAnimator.For(name)).With<AnimationEventsHandler>(e => e.eventSound = e.Transform).With<AnimatorWatcher>();
            template.Get<PlayerControllerCustom>().graphics = looks;
            template.AddAttacks(looks);
        });
        return template;
    }

    /// A floor whose top is at the given height.
    protected static SceneObject Floor(float from, float to, float top = 0, float thick = 2)
    {
        var floor = new SceneObject("Floor") { Layer = Layers.Ground };
        floor.Transform.Position = new((from + to) / 2, top, 0);
        var box = floor.Add<BoxCollider>();
        (box.size, box.offset) = (new(to - from, thick), new(0, -thick / 2));
        return floor;
    }

    protected Vector2 At => hero.GetRigidPosition();

    protected static void Press(KeyCode key) => Input.Keyboard.Press(key);
    protected static void Release(KeyCode key) => Input.Keyboard.Release(key);

    /// Tells the hero what his animator plays. In the game, `CustomAnimator` does that.
    protected class AnimatorWatcher : Behaviour
    {
        public override void OnAnimated() => GetAbove<CustomBehavior>().UpdateAnimatorData();
    }
}
