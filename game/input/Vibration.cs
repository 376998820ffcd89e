/// Makes the pads rumble.
// later: the motors.
public class Vibration : SingletonTavik<Vibration>
{
    public static void StartVibration(float strength, float duration, InputPlayer player, bool checkRealPlayer) { }
}
