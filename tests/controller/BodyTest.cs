/*
 * Builds the small world in which bodies are tested: the managers, an empty effects list and one
 * walker at the origin. There is no ground until a test calls Floor. Stick and Jump write into the
 * hero's input handler, and the hero reacts when frames run. Jump runs one frame itself; after
 * Stick the test must run them.
 */
using Brondelix.Content;

/// A walker on a piece of ground. Tests press buttons in its input handler.
public abstract class BodyTest : PlayTest
{
    protected readonly Custom2DController hero;

    protected BodyTest()
    {
        AnimToHashCode.Init();
        var managers = new SceneObject("Managers");
        managers.Add<DelayableManager>();
        managers.Add<TavikTimerManager>();
        managers.Add<GlobalAbilitySet>();
        managers.Add<GlobalGameplayManager>();
        managers.Add<EventManager>();
        GlobalParam.FxList = new();
        hero = Make();
    }

    protected static Custom2DController Make(Vector3 at = default, Action<Custom2DController> set = null)
    {
        var template = Walker.Body(-1);             // no player: the test writes its input
        // Changes the template, not the copy that is returned.
        set?.Invoke(template.Get<Custom2DController>());
        return EngineObject.Copy(template, at, Quaternion.Identity).Get<Custom2DController>();
    }

    /// The floor's upper side is at height `top`.
    protected static SceneObject Floor(float from, float to, float top = 0, float turned = 0)
    {
        var floor = new SceneObject("Floor") { Layer = Layers.Ground };
        floor.Transform.Position = new((from + to) / 2, top, 0);
        floor.Transform.Angle = turned;
        // The box is 2 high and its middle lies 1 below the object, so the object's position is on
        // the upper side, and `turned` tilts the floor about that point.
        var box = floor.Add<BoxCollider>();
        (box.size, box.offset) = (new(to - from, 2), new(0, -1));
        return floor;
    }

    protected Vector2 At => hero.GetRigidPosition();

    protected void Stick(float horizontal, float vertical = 0)
    {
        hero.inputHandler.SetInputValue(InputType.horizontal, horizontal);
        hero.inputHandler.SetInputValue(InputType.vertical, vertical);
    }

    protected void Jump(bool held)
    {
        // The press lasts one frame, but jumpHold keeps its value until it is written again.
        hero.inputHandler.SetInputValue(InputType.jump, true);
        hero.inputHandler.SetInputValue(InputType.jumpHold, held);
        Frame();
        hero.inputHandler.SetInputValue(InputType.jump, false);
    }

    protected static void Frame(int count = 1)
    {
        for (int i = 0; i < count; i++) GameLoop.RunFrame(1 / 60f);
    }
}
