/// A maker flies through the level, and nothing holds him or the camera.
// later: the flight, and the counting.
public class PlayerState_GodMode : State
{
    public static int playersInGodMode;
}
