using Brondelix.Content;

/// Heroes at the stations of the yard, played with the keyboard.
public abstract class YardTest : PlayTest
{
    protected const int Rasko = 0, Yestin = 1, Borrak = 2, Pellwin = 3;

    protected static PlayerControllerCustom Live => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers.Find(hero => hero != null && !hero.Invisible);

    /// Enters the yard as that hero, the given number of units into a station.
    protected static void Enter(int hero, string station, float ahead = 0)
    {
        GlobalParam.GlobalGameParam = null;                     // makes the scene load the game's settings and effects itself
        Scenes.Load("FightYard");
        GameLoop.RunFor(1);
        for (int i = 0; i < hero; i++)
        {
            Tap(KeyCode.E);
            GameLoop.RunFor(1);
        }
        var guide = Scenes.FindFirst<YardGuide>();
        guide.GoTo(Array.IndexOf(guide.names, station));
        GameLoop.RunFor(1);
        if (ahead != 0) Live.SetPosition(Live.GetPosition() + new Vector3(ahead, 0, 0));
    }

    protected static void Press(KeyCode key) => Input.Keyboard.Press(key);
    protected static void Release(KeyCode key) => Input.Keyboard.Release(key);

    protected static Vector2 At => Live.GetRigidPosition();

    protected static bool Is(string state) => Live.stateMachine.IsStateActive(state);

    /// Everything that a change of form may have taken from the hero.
    protected static object Condition(PlayerControllerCustom hero) => (hero.EnableInputs, hero.GetDamageReceiverActivated(), hero.CanFlipCharacter, hero.CanPerformUturn, hero.DisabledGravity,
        hero.RigidB2D.Drag, hero.RigidB2D.Frozen, hero.customGravity, hero.Invisible, hero.graphics.Active, hero.PhysicColComp.All(each => each.Enabled && !each.IsTrigger), hero.maxSpeedY, hero.ScaleRatio.value);
}
