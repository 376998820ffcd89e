using Brondelix.Content;

/// A hero on wide ground, with things to take hold of.
public abstract class GrabTest : HeroTest
{
    protected const KeyCode Grab = KeyCode.L;

    protected GrabTest()
    {
        Floor(-300, 300);
        PlayerNetSpawner.PutInPlay(hero);
        Wait(1.5f);
    }

    /// The second player, with a pad.
    protected static (PlayerControllerCustom friend, Pad pad) Friend(float x)
    {
        var pad = new Pad("Pad");
        Input.Plug(pad);
        Input.Player(1).AddDevice(pad);
        var friend = Make("Yestin", new(x, 0, 0));
        friend.UpdatePlayerInput(1);
        PlayerNetSpawner.PutInPlay(friend);
        Wait(1.5f);
        return (friend, pad);
    }

    protected static SceneObject Put(SceneObject template, float x, float y = Props.Radius)
    {
        var thing = EngineObject.Copy(template, new Vector3(x, y, 0), Quaternion.Identity);
        Wait(0.1f);
        return thing;
    }

    protected static bool IsIn(Custom2DController who, string state) => who.stateMachine.IsStateActive(state);

    protected static bool IsBlocked(Custom2DController who, InputType button) => who.inputHandler.GetDisabledInputValue(button, DisabledType.none);

    protected static void Hammer(KeyCode key, int times) => Repeat(times, () => Tap(key));

    protected static void Hammer(Pad pad, PadElement button, int times) => Repeat(times, () =>
    {
        pad.Press(button);
        Wait(0.05f);
        pad.Release(button);
    });

    static void Repeat(int times, Action press)
    {
        for (int i = 0; i < times; i++)
        {
            press();
            Wait(0.05f);
        }
    }

    protected static void Lift()
    {
        Tap(Grab);
        Wait(0.6f);
    }

    protected static void HitOn(Custom2DController victim) => EventManager.SendMessage(new FightComponent.HitInfo(null, victim.Object), CustomMessage.PlayerHit);

    /// Puts the hero into the pool and takes him out again, which must leave no old state.
    protected static void Recycle(Custom2DController who)
    {
        var template = who.Get<PrefabPool.PooledObject>().model;
        PrefabPool.Release(who.Object);
        Wait(0.2f);
        PrefabPool.Instantiate(template, new Vector3(-50, 0, 0), Quaternion.Identity);
        Wait(1.5f);
    }
}
