/// A developer tool that shows at a glance whether all pads work: each player steers a lantern, and every button makes a sound.
public class GamepadCheck : Behaviour
{
    const float Speed = 14, Height = 5, JumpTime = 0.35f;
    static readonly (int action, string sound)[] actionSounds =
    {
        (ActionId.Jump, "PC_Jump"), (ActionId.Attack, "HitBy_PC_RK"), (ActionId.Heavy_Attack, "HitBy_PC_RK_Heavy"), (ActionId.Grab, "EVT_PlayerGrabCorner"),
        (ActionId.DashButton, "PC_Dash"), (ActionId.Special_Attack, "PC_SpecialSkill_4"), (ActionId.PowerUp, "PC_PowerUp_L2"),
        (ActionId.Controlled_Action, "Spring_Bounce"), (ActionId.Change_Player, "UI_PlayerInfo_Switch"), (ActionId.Change_Player_Left, "UI_PlayerInfo_Select"),
        (ActionId.Start, "Menu_Pause_Enter"), (ActionId.Select, "Menu_Pause_Exit"),
    };

    public int player;
    public string ground = "Grass";          // type of ground whose footsteps are heard

    float jumped = -1, nextStep;
    Vector3 home;

    public override void OnWake() => home = Transform.LocalPosition;

    public override void OnFrame()
    {
        var input = Input.Player(player);
        var way = new Vector2(input.Axis(ActionId.Move_Horizontal), input.Axis(ActionId.Move_Vertical));
        foreach (var (action, sound) in actionSounds)
            if (input.Pressed(action)) Audio.Fire(sound, Object);

        if (input.Pressed(ActionId.Jump)) jumped = Clock.Now;
        float rise = Math.Clamp((Clock.Now - jumped) / JumpTime, 0, 1);
        home += new Vector3(way * Speed * Clock.Delta, 0);
        Transform.LocalPosition = home + new Vector3(0, Height * 4 * rise * (1 - rise), 0);
        Transform.LocalScale = input.HeldAny() ? new(1.2f, 1.2f, 1) : Vector3.One;

        if (way.LengthSquared() < 0.1f || Clock.Now < nextStep) return;
        nextStep = Clock.Now + 0.24f;
        Audio.Fire($"FootStep_Run_{ground}", Object);
    }
}
