using Brondelix.Content;
using static Brondelix.Content.SoulRoom;

/// The room under the roots, played with the keys.
public class UnderworldTests : GameTest
{
    static readonly float Floor = LevelPart.World(0, 0).Y;

    static PlayerControllerCustom Hero => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];
    static SoulReferences Soul => Hero.underworldSoul;
    static Vector2 At => Hero.GetRigidPosition() - new Vector2(0, Floor);

    static void Enter(int hero = 0)
    {
        GlobalParam.LoadAll();
        Scenes.Load("SoulRoom");
        Wait(1);
        for (int i = 0; i < hero; i++)
        {
            Hold(0.05f, KeyCode.E);
            Wait(1);
        }
    }

    static void Wait(float seconds) => GameLoop.Frames((int)MathF.Round(seconds * 60), 1 / 60.0);

    static void Hold(float seconds, params KeyCode[] keys)
    {
        foreach (var key in keys) Input.Keyboard.Press(key);
        Wait(seconds);
        foreach (var key in keys) Input.Keyboard.Release(key);
    }

    static void Put(float x, float y)
    {
        var feet = LevelPart.World(x, y);
        Hero.TeleportSoulPlayerTo(feet + new Vector2(0, 17), feet);
        PlayerCamera.singleton.SetPosition(feet.At(PlayerCamera.singleton.GetPosition().Z));
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void Trace(int hero)
    {
        Enter(hero);
        var text = new System.Text.StringBuilder();
        void T(string what, float s, params KeyCode[] keys)
        {
            foreach (var key in keys) Input.Keyboard.Press(key);
            text.AppendLine(what);
            for (float t = 0; t < s - 0.01f; t += 0.2f) { Wait(0.2f); var d = Soul.rigid.Position - Hero.GetRigidPosition(); text.AppendLine($" {At.X:0.0},{At.Y:0.00} soul {d.X:0.0},{d.Y:0.0} m{Soul.rigid.Mass:0.00} g{Hero.IsGrounded} e{Soul.isElasticJumping} p{Soul.isPullingElastic} gl{Soul.glidingRatio:0.0} {Hero.Animator.State().Name}"); }
            foreach (var key in keys) Input.Keyboard.Release(key);
        }
        T("stand", 0.6f); T("run", 1, KeyCode.D); T("stop", 0.8f); T("jump", 0.6f, KeyCode.Space); T("fall", 1.2f);
        Put(64, 0); T("to web", 1.2f, KeyCode.D); T("hang", 1); T("pull", 1, KeyCode.Space, KeyCode.S); T("release", 0.2f, KeyCode.S); T("fly", 1.4f, KeyCode.D);
        Put(144, 22); T("air", 1, KeyCode.D); T("float", 1.6f); T("on", 3.6f, KeyCode.D);
        Put(Pier + 9, 32); T("pod", 5);
        File.WriteAllText($"/tmp/powers/trace{hero}.txt", text.ToString());
    }
}
