/// The numbers of all player actions. Levels, prompts and saved controls contain them.
public static class ActionId
{
    public const int Move_Horizontal = 0;
    public const int Move_Vertical = 1;
    public const int Jump = 2;
    public const int Dash = 3;                       // second stick, horizontal
    public const int Attack = 4;
    public const int PowerUp = 5;
    public const int Grab = 6;
    public const int Start = 12;
    public const int Special_Attack = 13;
    public const int Select = 14;
    public const int Change_Player = 15;
    public const int Zoom = 16;
    public const int Move = 17;
    public const int Choose_PowerUp = 18;
    public const int Go_Down = 19;
    public const int RightStickClick = 20;
    public const int Change_Player_Left = 21;
    public const int Heavy_Attack = 22;
    public const int VerticalDash = 23;              // second stick, vertical
    public const int enterDoor = 24;
    public const int CrossUp = 25;
    public const int CrossDown = 26;
    public const int PowerUp_Double_Input_1 = 27;
    public const int PowerUp_Double_Input_2 = 28;
    public const int Controlled_Action = 29;
    public const int Prototype_Action_A = 30;
    public const int Prototype_Action_B = 31;
    public const int MenuValidate = 32;
    public const int MenuCancel = 33;
    public const int MenuTriggerLeft = 34;
    public const int MenuTriggerRight = 35;
    public const int DashButton = 36;
    public const int CloudButton = 37;
}
