/// Where heroes come back.
// later: saving and coming back.
public class CheckPoint : Behaviour
{
    public static void ReInit() { }
}
